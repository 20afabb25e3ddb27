/*
 * Runs the screens of seasons, boards, tracks and levels in a started game and checks both what
 * they show and what the server holds afterwards. The constructor fills the data store, starts the
 * game, completes the tutorial, adds the season watcher and the canvas, and opens the main view.
 * The tests then act on the panels and let time run, so that requests are answered and views
 * change. One very long frame stands for a minute or a month going by, and the seconds after it
 * let the game take in a new season. Failing and Unanswered disturb the requests named in them.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

/// <summary>What a player sees of seasons, boards, tracks and new levels, against the real server.</summary>
public sealed class SeasonScreenTests : BackendTest
{
    public SeasonScreenTests()
    {
        DataStore.Initialise();
        StartGame();
        Gateway.SetTutorialCompleted();
        App.Scenes.Add(new SceneObject("watcher", new SeasonWatcher()));
        App.Scenes.Add(GameCanvas.Template.Build());
        App.RunFrame(0.01f);
        Open(viewName.mainView);
    }

    static viewName? Current => ViewManager.instance.CurrentView?.name;

    static T Find<T>() where T : class => App.Scenes.FindAll<T>()[0];

    /// <summary>
    /// The view stack is left alone, so GoToPreviousView leads back to whatever was open before.
    /// </summary>
    static void Open(viewName view)
    {
        ViewManager.instance.ChangeView(view);
        App.RunFor(0.8f);
    }

    static LeaderboardEntry Entry(int position, int value, string id = "") => new(id, $"Pilot {position}", position, value);

    /// <summary>
    /// Positions count from zero: 3 is written as 4 and 1234 as 1,235, while 0 gets the medal
    /// instead of a number. A score of 0 is written as a dash.
    /// </summary>
    [Theory]
    [InlineData(0, 7, "", "7")]
    [InlineData(3, 0, "4", "-")]
    [InlineData(1234, 12480, "1,235", "12,480")]
    public void A_row_has_a_medal_or_a_place(int position, int value, string place, string score)
    {
        var row = new LeaderboardModule();
        App.Scenes.Add(row.Build());
        row.Setup(Entry(position, value), LeaderboardKind.Season, isPlayer: false);
        Assert.Equal((place, score), (row.positionLabel.IsHidden ? "" : row.positionLabel.Text, row.score.Text));
        Assert.NotEqual(row.positionLabel.IsHidden, row.positionIcon.IsHidden);
    }

    [Fact]
    public void A_board_follows_its_list_and_asks_for_news_once_a_minute()
    {
        Open(viewName.riftLeaderboardView);
        var board = Find<RiftLeaderboardDisplay>().riftLeaderboard;
        // Nobody has a score yet, so the player's own row shows a dash and no row of the list is
        // active.
        Assert.Equal(("-", 0), (board.playerModule.positionLabel.Text, board.lbModuleList.Count(row => row.Object.IsActive)));

        Gateway.UpdateRiftLeaderboardStatistic(12, () => { });
        App.RunFrame(0.01f);
        // This empties the record of sent requests, so the check below sees only what the second
        // visit sends.
        TakeSent();
        Open(viewName.mainView);
        Open(viewName.riftLeaderboardView);
        Assert.DoesNotContain(TakeSent(), request => request.Contains("Leaderboard"));
        Open(viewName.mainView);
        // A single frame of 60 seconds makes the list old enough to be asked for again, and only
        // now does the 12 appear.
        App.RunFrame(60);
        Open(viewName.riftLeaderboardView);
        Assert.Equal(("12", 1), (board.playerModule.score.Text, board.lbModuleList.Count(row => row.Object.IsActive)));
        // Alone on a board, one is not listed twice.
        Assert.False(board.playerModule.Object.IsActiveInScene);
    }

    /// <summary>It says that nobody stands on it.</summary>
    [Fact]
    public void A_board_whose_list_did_not_come_asks_for_it_when_it_is_opened_again()
    {
        // The failed read must not count as this minute's list. Less than a minute passes between
        // the two visits, so the one row can only come from a second request.
        Failing.Add(nameof(ReadLeaderboard));
        Open(viewName.riftLeaderboardView);
        Failing.Clear();
        Gateway.UpdateArenaLeaderboardStatistic(5000, () => { });
        Open(viewName.mainView);
        Open(viewName.riftLeaderboardView);
        Assert.Single(Find<RiftLeaderboardDisplay>().arenaLeaderboard.lbModuleList);
    }

    /// <summary>Else a shorter visit would be the longest so far.</summary>
    [Fact]
    public void Whoever_leaves_the_results_at_once_is_measured_by_them_next_time()
    {
        Gateway.UpdateArenaLeaderboardStatistic(40_000, () => { });
        App.RunFrame(0.01f);
        Open(viewName.arenaCompletedView);
        var results = _SCRIPTS.Arena.ArenaCompletedView.Instance;
        results.Show(new(), null);
        // No frame runs between Show and these clicks, so the results are left before an answer
        // can arrive. The entry of 40,000 must reach the gateway all the same, as the measure for
        // next time.
        for (var i = 0; i < 2; i++) results.ProgressClicked();
        App.RunFor(1);
        Assert.Equal([40_000], Gateway.arenaLeaderboardAroundPlayer!.Entries.Select(entry => entry.Value));
    }

    /// <summary>Whoever looks at the prizes at once does so before the list has come.</summary>
    [Theory]
    [InlineData(3, "6,000")]
    [InlineData(12, "25,000")]
    public void The_prizes_are_those_of_the_board_as_soon_as_its_list_is_there(int players, string coins)
    {
        Open(viewName.riftLeaderboardView);
        var board = Find<RiftLeaderboardDisplay>().riftLeaderboard;
        // Without a list the first prize is 25,000, the same as with 12 players. With only 3 it
        // drops to 6,000, so prizes already on display have to be written anew when the list
        // comes.
        Gateway.riftLeaderboardTop100 = null;
        board.TogglePrizeAndEntries();
        Assert.Contains("25,000", FirstPrize());
        Gateway.riftLeaderboardTop100 = new([.. Enumerable.Range(0, players).Select(place => Entry(place, 100 - place))], 1, null);
        board.UpdateLeaderboardDisplay();
        App.RunFrame(0.01f);
        Assert.Contains(coins, FirstPrize());

        // The first module is looked up at each call, so the second check reads what stands there
        // after the update.
        IEnumerable<string> FirstPrize()
        {
            var texts = new List<Label>();
            board.prizesParent.GetBelow<LeaderboardPrizeModule>()!.Object.CollectBelow(texts);
            return texts.Select(label => label.Text);
        }
    }

    [Fact]
    public void Seasons_stand_newest_first_and_only_one_that_is_over_pays()
    {
        // The history knows only seasons 3 and 5, yet the panel lists every one from the current 5
        // down to 1 and chooses the current one, which cannot be claimed while it runs.
        PlayfabManager.CurrentSeasonLBVersion = 5;
        PlayerManager.Instance.LocalPlayer.PlayerSeasonData = new()
        {
            currentSeasonVersion = 5,
            seasonHistory = [new() { SeasonVersion = 3, HighestPlayerLevel = 12 }, new() { SeasonVersion = 5, HighestPlayerLevel = 30 }],
        };
        Open(viewName.seasonInfoView);
        var panel = Find<SeasonInfoPanel>();
        Assert.Equal([5, 4, 3, 2, 1], panel.seasonInfoGridButtons.Select(button => button.seasonHistory.SeasonVersion));
        Assert.Equal((5, false), (panel.selectedSeason!.seasonHistory.SeasonVersion, panel.claimRewardsButton.Object.IsActive));

        // Index 2 is season 3, which is over and not yet paid.
        panel.seasonInfoGridButtons[2].button.Clicked.Raise();
        Assert.True(panel.claimRewardsButton.Object.IsActive);
        panel.OnClaimSeasonRewardClicked();
        App.RunFor(0.5f);
        Assert.Equal(1500, InventoryOnServer().Balances["CO"]);
        // Opened again, the panel chooses season 5 once more, and the button has to go with it.
        Open(viewName.seasonInfoView);
        Assert.False(panel.claimRewardsButton.Object.IsActive);
        // Season 3 gives false here whatever it holds; the line shows that the claim did not mark
        // the running season 5 as collected.
        Assert.Equal([false, false],
            PlayerManager.Instance.LocalPlayer.PlayerSeasonData.seasonHistory.Select(season => season.SeasonVersion == 5 && season.RewardCollected));
    }

    [Fact]
    public void While_no_season_is_chosen_none_pays()
    {
        PlayfabManager.CurrentSeasonLBVersion = 4;
        // The history has no entry for the current season 4, so nothing is chosen when the panel
        // opens.
        PlayerManager.Instance.LocalPlayer.PlayerSeasonData = new() { seasonHistory = [new() { SeasonVersion = 3, HighestPlayerLevel = 12 }] };
        // The second visit shows that the choice made by the click in the first one is forgotten.
        for (var visit = 0; visit < 2; visit++)
        {
            Open(viewName.seasonInfoView);
            var panel = Find<SeasonInfoPanel>();
            Assert.Equal((null, false), (panel.selectedSeason, panel.claimRewardsButton.Object.IsActive));
            panel.seasonInfoGridButtons[0].button.Clicked.Raise();
            ViewManager.instance.GoToPreviousView();
            App.RunFor(0.8f);
        }
    }

    [Fact]
    public void Badges_stand_by_rank_and_a_used_up_one_hides_no_other()
    {
        ItemInstance Badge(string id, int uses) => new() { ItemId = id, ItemClass = "LbBadge", RemainingUses = uses };
        // The badge with no uses left and the id that names no rank are both dropped. The season
        // badge comes before the one of the operation, although it was given after it.
        var badges = SeasonInfoPanel.GetBadges([Badge("lbBadge_operation_top_1", 1), Badge("lbBadge_season_top_10", 2), Badge("lbBadge_season_top_2", 0),
            Badge("badge_of_old", 3)]);
        Assert.Equal([(LeaderboardRewardType.SeasonTop10, 2), (LeaderboardRewardType.LeaderboardTop1, 1)],
            badges.Select(badge => (badge.Type, badge.Badge.RemainingUses!.Value)));
    }

    /// <summary>
    /// Seconds are cut off, a time already past is held at zero, and an unknown end is written as
    /// two dashes.
    /// </summary>
    [Theory]
    [InlineData("2.03:04:59", " 2D 3H 4M")]
    [InlineData("-00:00:20", " 0D 0H 0M")]
    [InlineData(null, " --")]
    public void The_end_of_a_season_is_told_in_days_hours_and_minutes(string? left, string shown) =>
        Assert.Equal(CVLocalization.GetTranslation("ends_in") + shown, SeasonInfoButton.Write(left is null ? null : TimeSpan.Parse(left)));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_end_of_a_season_is_told_in_the_hub_and_its_chests_are_opened_once(bool isAnswerLost)
    {
        PlayerManager.Instance.AddSeasonXP(9000);
        App.RunFor(3);
        Open(viewName.inventoryView);
        // One frame carries the clock past the end of the season; the 45 seconds after it let the
        // game find out. The news must not break into the inventory and waits for the main view.
        App.RunFrame(30 * 24 * 3600);
        App.RunFor(45);
        Assert.Equal(viewName.inventoryView, Current);
        Open(viewName.mainView);
        App.RunFor(1);
        Assert.Equal(viewName.newSeasonView, Current);
        Assert.True(Find<NewSeasonPanel>().goToLeaderboardRewardsButton.IsActive);

        // "Later" is no farewell to them.
        ViewManager.instance.GoToPreviousView();
        App.RunFor(1);
        Open(viewName.seasonInfoView);
        var way = Find<SeasonInfoPanel>().goToLeaderboardRewardsButton;
        Assert.True(way.IsActive);
        way.Get<Button>()!.Clicked.Raise();
        App.RunFor(1);
        Assert.Equal(viewName.leaderboardPrizesView, Current);
        var chests = Find<LeaderboardPrizesPanel>();
        // OpenContainer stays without an answer for the first second. Once answers come again,
        // four more seconds leave time for another try, which must end without an alert.
        if (isAnswerLost) Unanswered.Add("OpenContainer");
        // Two presses in a row, like a lost answer, must not open the chests twice: 6500 coins and
        // a single badge are what one opening gives.
        for (var i = 0; i < 2; i++) chests.OpenPrizes();
        App.RunFor(1);
        Unanswered.Clear();
        App.RunFor(isAnswerLost ? 4 : 0);
        Assert.Equal((viewName.prizeView, ""), (Current, AlertModule.Instance.textMessage.Text));
        Assert.Equal((6500, 1), (InventoryOnServer().Balances["CO"], PlayfabManager.GetConsumableItemCount("lbBadge_season_top_1")));
        Open(viewName.seasonInfoView);
        // With the chests opened, the way to them is gone.
        Assert.False(way.IsActive);
    }

    /// <summary>Whoever looks at the points or the rewards of a season when it ends would go on with what is gone.</summary>
    [Fact]
    public void An_open_screen_shows_the_new_season_at_once()
    {
        PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, default);
        PlayerManager.Instance.AddSeasonXP(9000);
        App.RunFor(3);
        Open(viewName.paragonView);
        var points = Find<ParagonPanel>().unspentPointsText;
        Assert.NotEqual("1", points.Text);
        // 60 TR are enough for the first marker, so there is something to collect when the season
        // ends.
        CurrencyManager.Instance.AddCurrency("TR", 60, "", instantPush: true, logAnalytics: false);
        App.RunFor(0.5f);
        Open(viewName.timelineView);
        var track = Find<TimelinePanel>().currentView!;
        Assert.True(track.timelineMarkers[0]._collectButton.IsInteractive);
        App.RunFrame(30 * 24 * 3600);
        App.RunFor(45);
        // Nothing was reopened: the marker on the visible track can no longer be collected, and
        // the points on the paragon screen, which is not in front, are back at 1.
        Assert.Equal((viewName.timelineView, false, "1"), (Current, track.timelineMarkers[0]._collectButton.IsInteractive, points.Text));
    }

    [Fact]
    public void Whoever_buys_the_pass_beside_its_track_hears_no_more_of_it()
    {
        Open(viewName.timelineView);
        var panel = Find<TimelinePanel>();
        Assert.Contains(CVLocalization.GetTranslation("TrackOfSeason_line"), Texts());
        Gateway.Client.Send(new RedeemPurchase(PlayfabManager.PremiumPassID, $"{Guid.NewGuid():N}", GameSettingsData.CatalogVersion),
            bought => Gateway.TakeInPurchase(new(PlayfabManager.PremiumPassID, bought.Items)),
            error => Assert.Fail(error.Message));
        // The frame lets the answer in, so the pass is owned before BuyCallback tells the panel of
        // it.
        App.RunFrame(0.01f);
        panel.GetBelow<PremiumModule>()!.BuyCallback(true);
        Assert.Contains(CVLocalization.GetTranslation("TrackWithPass_line"), Texts());

        IEnumerable<string> Texts()
        {
            var texts = new List<Label>();
            panel.Object.CollectBelow(texts);
            return texts.Select(label => label.Text);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_season_takes_the_pass_of_the_old_one_and_leaves_what_was_bought_since(bool isNew)
    {
        // The month passes either before the purchase or after it, and the 45 seconds in which the
        // game takes in the new season come last in both cases. A pass bought after the change
        // must survive them, an older one must not.
        if (isNew) App.RunFrame(30 * 24 * 3600);
        Gateway.Client.Send(new RedeemPurchase(PlayfabManager.PremiumPassID, $"{Guid.NewGuid():N}", GameSettingsData.CatalogVersion),
            bought => Gateway.TakeInPurchase(new(PlayfabManager.PremiumPassID, bought.Items)),
            error => Assert.Fail(error.Message));
        App.RunFrame(0.01f);
        Assert.True(PlayfabManager.PlayerHasPremiumPass);
        if (!isNew) App.RunFrame(30 * 24 * 3600);
        App.RunFor(45);
        // The player's own flag, the property on the network player and the season history have to
        // agree.
        Assert.Equal((isNew, isNew), (PlayfabManager.PlayerHasPremiumPass, PhotonManager.Client.LocalPlayer.Properties[PhotonPlayerManager.PremiumKey]));
        Assert.Equal(isNew, PlayerManager.Instance.LocalPlayer.GetCurrentSeasonHistory()!.HasPremiumPass);
    }

    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.Enter)]
    [InlineData(null)]
    public void On_the_page_of_a_level_a_key_takes_the_prize_and_goes_on_after_that_but_a_touch_beside_it_goes_on(Key? key)
    {
        PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, default);
        Open(viewName.inventoryView);
        // Exactly the experience missing for the next level, so that one level page comes up.
        HeroManager.Instance.AddXP(HeroManager.Instance.GetNextLevelXp());
        App.RunFor(2.5f);
        Assert.Equal(viewName.levelUpView, Current);
        if (key is null)
        {
            // A touch in the corner, beside the prize, leaves the page and claims nothing.
            App.Touches.Press(new(App.Canvas.ScreenSize.X - 4, 4)).Lift();
            App.RunFor(1);
            Assert.Equal((viewName.inventoryView, 0), (Current, Claimed()));
            return;
        }
        // The first key press claims the prize. Back on the page there is nothing left to take, so
        // the second one goes on and the count stays at 1.
        Press();
        Assert.Equal((viewName.prizeView, 1), (Current, Claimed()));
        ViewManager.instance.GoToPreviousView();
        App.RunFor(1);
        Assert.Equal(viewName.levelUpView, Current);
        Press();
        Assert.Equal((viewName.inventoryView, 1), (Current, Claimed()));

        // The key is held for a tenth of a second so that frames see it down; the second after
        // that covers the change of view.
        void Press()
        {
            App.Touches.Keys.Press(key.Value);
            App.RunFor(0.1f);
            App.Touches.Keys.Lift(key.Value);
            App.RunFor(1);
        }

        static int Claimed() => TimelineManager.Instance.GetTimelinePrizeData(TimelineViewType.meteor).Count(step => step.ServerData.standardCollected);
    }

    [Fact]
    public void A_tap_on_the_road_takes_a_prize_and_the_next_one_waits_for_the_reveal()
    {
        CurrencyManager.Instance.Trophies = 60;
        Open(viewName.timelineView);
        var track = Find<TimelinePanel>().currentView!;
        Assert.Equal([true, true, true, false], track.timelineMarkers.Take(4).Select(marker => marker._collectButton.IsInteractive));
        track.timelineMarkers[2].OnGoalClicked();
        // No frame has run since the tap: all markers are locked at once, so a second prize cannot
        // be taken before the first is revealed.
        Assert.DoesNotContain(track.timelineMarkers, marker => marker._collectButton.IsInteractive);
        App.RunFor(0.5f);
        Assert.Equal(viewName.prizeView, Current);
        ViewManager.instance.GoToPreviousView();
        App.RunFor(0.5f);
        // With the trophies at 60 again, the third marker is closed because it was taken, not
        // because it is out of reach.
        CurrencyManager.Instance.Trophies = 60;
        track.UpdateTimelineUi();
        Assert.Equal([true, true, false, false], track.timelineMarkers.Take(4).Select(marker => marker._collectButton.IsInteractive));
        Assert.Equal(1, PlayfabManager.GetConsumableItemCount("rare_lootbot"));
    }
}
