using Corvane.UI;

namespace Corvane;

/// <summary>What the player can spend, beside the ways into the screens. Outside of the base, where it is fought, the target has this room.</summary>
sealed class HubBalances : UIPanel
{
    const float LeftOfMenu = 388, Width = 640, Height = 60;

    static readonly ViewPart Part = new(() => new HubBalances().Build(), viewName.mainView);

    readonly SceneObject balances = new("balances", new Element { Spot = Spot.All, Flow = new Row { Gap = 14, Along = Align.End } });

    SceneObject Build() => Screens.Display(this, Spot.TopRight, new(-LeftOfMenu, 40), new(Width, Height), null,
        balances.With(new EnergyPanel().Build(), new CoinsPanel().Build(), new GemPanel().Build()));

    protected override void OnStart()
    {
        base.OnStart();
        AreaManager.E_OnPlayerLocationChanged += ShowAt;
        ShowAt(AreaManager.CurrentLocation);
    }

    protected override void OnDestroyed() => AreaManager.E_OnPlayerLocationChanged -= ShowAt;

    void ShowAt(AreaManager.PlayerLocation location) => balances.IsActive = location == AreaManager.PlayerLocation.Base;
}
