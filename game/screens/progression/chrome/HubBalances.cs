using Corvane.UI;

namespace Corvane;

/// <summary>
/// What the player can spend and how the season stands, beside the ways into the screens. Outside of the base, where it is fought, the target has this room.
/// </summary>
sealed class HubBalances : UIPanel
{
    const float LeftOfMenu = 388, Width = 640, Height = 134;

    static readonly ViewPart Part = new(() => new HubBalances().Build(), viewName.mainView);

    readonly SceneObject balances = new("balances", new Element { Spot = Spot.All, Flow = new Column { Gap = 14 } }, new CoversSigns());

    SceneObject Build() => Screens.Display(this, Spot.TopRight, new(-LeftOfMenu, 40), new(Width, Height), null,
        balances.With(Line(new EnergyPanel().Build(), new CoinsPanel().Build(), new GemPanel().Build()),
            Line(new SeasonInfoButton().Build().With(new SeasonLevelDisplay().Build()))));

    static SceneObject Line(params ReadOnlySpan<SceneObject> signs) =>
        new SceneObject("line", new Element { Size = new(0, 60), Flow = new Row { Gap = 14, Along = Align.End } }).With(signs);

    protected override void OnStart()
    {
        base.OnStart();
        AreaManager.E_OnPlayerLocationChanged += ShowAt;
        ShowAt(AreaManager.CurrentLocation);
    }

    protected override void OnDestroyed() => AreaManager.E_OnPlayerLocationChanged -= ShowAt;

    void ShowAt(AreaManager.PlayerLocation location) => balances.IsActive = location == AreaManager.PlayerLocation.Base;
}
