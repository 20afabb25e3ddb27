using Corvane.UI;

namespace Corvane;

/// <summary>What the player can spend, beside the ways into the screens.</summary>
static class HubBalances
{
    const float LeftOfMenu = 388, Width = 640, Height = 60;

    static readonly ViewPart Part = new(() => Screens.Display(new UIPanel(), Spot.TopRight, new(-LeftOfMenu, 40), new(Width, Height), new Row { Gap = 14, Along = Align.End },
        new EnergyPanel().Build(), new CoinsPanel().Build(), new GemPanel().Build()), viewName.mainView);
}
