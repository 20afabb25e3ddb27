/*
 * Opens pages that lie a click or more behind the main screens and pictures them at each screen
 * size. Every size begins its game anew, and the waits after each click give the page time to
 * settle before it is drawn.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The further pages of seasons, boards, reward tracks and results.</summary>
sealed class SeasonScreens : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.BeginInMiddle(screen);
            Player.Open(viewName.seasonInfoView);
            Turn<SeasonInfoPanel>();
            if (Next("badges")) yield return Player.Look();
            Player.Open(viewName.riftLeaderboardView);
            Find<RiftLeaderboardDisplay>().riftLeaderboard.TogglePrizeAndEntries();
            App.RunFor(0.5f);
            if (Next("prizes of the board")) yield return Player.Look();
            Player.Open(viewName.timelineView);
            Turn<TimelinePanel>();
            if (Next("hero track")) yield return Player.Look();

            Player.Open(viewName.inventoryView);
            Find<LevelUpScreen>().SeasonLevelUp();
            App.RunFor(3);
            if (Next("season level")) yield return Player.Look();
            // The level screen is advanced whether or not it was pictured, before the results are
            // opened.
            Find<LevelUpScreen>().Advance();
            App.RunFor(1);
            ExampleSubjects.Open(viewName.riftCompletedView);
            App.RunFor(1);
            RiftCompletedView.Instance.ProgressClicked();
            App.RunFor(8);
            if (Next("place after an operation")) yield return Player.Look();
        }
    }

    /// <summary>
    /// Takes the first match and fails if there is none, so the view holding it has to be opened
    /// first.
    /// </summary>
    static T Find<T>() where T : class => App.Scenes.FindAll<T>()[0];

    /// <summary>Opens the second page of a screen.</summary>
    static void Turn<T>() where T : Component
    {
        // Index 1 is the second tab; the panel needs a tab menu below it with at least two.
        Find<T>().Object.GetBelow<TabMenu>()!.tabButtons[1].OnButtonPressed(changeContent: true);
        App.RunFor(2);
    }
}
