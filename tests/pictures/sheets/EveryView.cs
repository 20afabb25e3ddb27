using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Every view that has a screen of its own, on every shape of screen, as somebody finds it in the middle of the game.</summary>
sealed class EveryView : Sheet
{
    const float SecondsToLook = 1, SecondsToWait = 3.2f, Step = 0.1f;

    /// <summary>What comes in one thing after another.</summary>
    static readonly viewName[] slow =
    [
        viewName.bossEntryView, viewName.buffSelectView, viewName.riftShopView, viewName.newSeasonView, viewName.upgradeLegendaryEffectView, viewName.PvPIntro,
        viewName.PvPEndPanel,
        viewName.levelUpView, viewName.deathOptionsView, viewName.riftDetailScreen, viewName.riftCompletedView, viewName.arenaCompletedView,
        viewName.lootBotView, viewName.fullMenuView,
    ];

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.BeginInMiddle(screen);
            foreach (var view in ViewManager.instance.views)
            {
                if (view.elements.Count == 0) continue;
                if (!Next(view.name.ToString())) continue;
                ViewManager.instance.ClearViewStack();
                ExampleSubjects.Open(view.name);
                App.RunFor(slow.Contains(view.name) ? SecondsToWait : SecondsToLook, Step);
                yield return Player.Look();
            }
        }
    }
}
