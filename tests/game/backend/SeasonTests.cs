/*
 * Takes a player through season levels, leaderboards and reward tracks, with the real server
 * keeping the results. The constructor logs in with the tutorial done; RiseTo earns levels, Wait
 * lets requests go and answers come, and one frame of Season seconds moves the clock past the end
 * of the season. A running game notices the change through a SeasonWatcher in the scene, a closed
 * one at its next start. Several tests break requests, play on, repair them and then check that
 * nothing was lost, doubled or carried over. The season version is 49 before the change and 50
 * after it.
 */
using Corvane.Enums;
using Corvane.Server.Contract;
using static Corvane.Enums.LeaderboardTypeHelper;

namespace Corvane.Tests;

/// <summary>Seasons and reward tracks as a player meets them, against the real server.</summary>
public sealed class SeasonTests : BackendTest
{
    /// <summary>
    /// Thirty days in seconds, 2,592,000, given to a single frame.
    /// </summary>
    const float Season = 30 * 24 * 3600;

    public SeasonTests()
    {
        StartGame();
        Gateway.SetTutorialCompleted();
    }

    static TimelineManager Tracks => TimelineManager.Instance;
    static PlayerManager Players => PlayerManager.Instance;
    static int Bots => PlayfabManager.GetConsumableItemCount("rare_lootbot") ?? 0;

    /// <summary>
    /// Adds just the experience that is missing for the next level, turn by turn, and adds none for
    /// a player who is already there. The push and the three seconds after it bring the result to
    /// the server, unless a test has broken the requests.
    /// </summary>
    static void RiseTo(int seasonLevel)
    {
        while (Players.GetSeasonLevel() < seasonLevel) Players.AddSeasonXP(Players.LocalPlayer.LevelData.GetXpRemaining());
        Players.Push();
        Wait(3);
    }

    /// <summary>
    /// Goes in steps of 0.1 seconds and not in one long frame, so that requests, answers and
    /// retries get frames of their own; 3 seconds are about thirty.
    /// </summary>
    static void Wait(float seconds)
    {
        for (var time = 0f; time < seconds; time += 0.1f) App.RunFrame(0.1f);
    }

    /// <summary>
    /// Asks the server and not the client's memory of results. An error fails the test; null means
    /// that there is no value, or that no answer came within the one frame.
    /// </summary>
    static int? Best(LeaderboardType board)
    {
        int? best = null;
        Gateway.Client.Send(new ReadStatistic($"{board}", 0), answer => best = answer.Value, error => Assert.Fail(error.Message));
        App.RunFrame(0.01f);
        return best;
    }

    /// <summary>
    /// Finds the step by its reward id and anew at each call, so it also gives the current data
    /// after a restart.
    /// </summary>
    static TimelinePrizeData Step(TimelineViewType track, int id) => Tracks.GetTimelinePrizeData(track).Find(step => step.PrizeData.rewardId == id)!;

    /// <summary>
    /// The level has to show in three places: as trophies on the server, as the client's best of
    /// the season, and on the leaderboard, where the player is the sole entry.
    /// </summary>
    [Fact]
    public void Season_levels_bring_trophies_and_are_noted_for_the_end_of_the_season()
    {
        RiseTo(5);
        Assert.Equal(20, InventoryOnServer().Balances["TR"]);
        Assert.Equal((5, 49), (Players.HighestCurrentSeasonPlayerLevel, PlayfabManager.CurrentSeasonLBVersion));
        Gateway.GetTopTenLeaderboardSeason(() => { });
        App.RunFrame(0.01f);
        Assert.Equal((Gateway._playfabId, 5), Gateway.seasonLeaderboardTopTen!.Entries.Select(entry => (entry.PlayerId, entry.Value)).Single());
    }

    /// <summary>
    /// A result of 70 moves the focus from operation 10 to 62. The restart shows that the result is
    /// not just held in memory.
    /// </summary>
    [Fact]
    public void The_end_game_opens_by_the_best_level_of_the_season_also_after_a_restart()
    {
        Assert.Equal(10, OperationManager.Instance.FocussedOperationID());
        Gateway.UpdateRiftLeaderboardStatistic(70, () => { });
        Wait(0.3f);
        Assert.Equal(62, OperationManager.Instance.FocussedOperationID());
        RestartGame();
        Assert.Equal((70, 62), (Players.HighestCurrentSeasonOperationLevel, OperationManager.Instance.FocussedOperationID()));
    }

    /// <summary>
    /// Runs once with the game open over the change and once with it closed. Season level, trophies
    /// and the paragon track start again, while coins and the meteor track stay.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void When_a_season_ends_what_belongs_to_it_begins_anew(bool isPlaying)
    {
        var watcher = new SeasonWatcher();
        App.Scenes.Add(new SceneObject("watcher", watcher));
        RiseTo(11);
        Tracks.Collect([Step(TimelineViewType.paragon, 1), Step(TimelineViewType.meteor, 1)]);
        Wait(0.3f);
        Assert.Equal(2000, Currency.LocalCoins);

        App.RunFrame(Season);
        if (isPlaying) Wait(60);
        else RestartGame();
        Assert.Equal((50, 1, 0, true),
            (PlayfabManager.CurrentSeasonLBVersion, Players.GetSeasonLevel(), Currency.LocalTrophies, PlayfabManager.PlayerChangedSeason));
        Assert.Equal((false, true),
            (Step(TimelineViewType.paragon, 1).ServerData.standardCollected, Step(TimelineViewType.meteor, 1).ServerData.standardCollected));
        Assert.True(PlayfabManager.PlayerHasCollectableLeaderboardRewards);
        if (isPlaying) Assert.Equal(8, watcher.DaysUntilNextSeasonReset);

        // Claimed twice for season 49: 2000 coins become 3000 and there is one bot, so the reward
        // is paid once.
        Players.ClaimSeasonRewards(49);
        App.RunFrame(0.01f);
        Players.ClaimSeasonRewards(49);
        RestartGame();
        Assert.Equal((3000, 1), (Currency.LocalCoins, Bots));
        Assert.True(Players.LocalPlayer.PlayerSeasonData.Find(49)!.RewardCollected);
    }

    /// <summary>For so long that the player has gone on, and what it has won was saved, before the answer comes.</summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void The_old_level_does_not_get_into_the_new_season_when_its_beginning_is_not_answered(bool isPlaying, bool hasArrived)
    {
        // This is the set itself and no copy, so broken.Clear() further down repairs the
        // connection. With Unanswered the server has begun the new season without the game
        // knowing; with Failing the request has not got there.
        var broken = hasArrived ? Unanswered : Failing;
        RiseTo(5);
        broken.Add("setPlayerSeason");
        App.RunFrame(Season);
        if (!isPlaying) RestartGame();
        App.Scenes.Add(new SceneObject("watcher", new SeasonWatcher()));
        Wait(55);
        // The game still plays in the old season here. Level 7 must go when the change comes
        // through, whereas the metal, which belongs to no season, must stay.
        RiseTo(7);
        Gateway.GrantResource("metal", 1);
        Wait(1);
        broken.Clear();
        Wait(50);
        Assert.Equal((50, 1, 1), (PlayfabManager.CurrentSeasonLBVersion, Players.GetSeasonLevel(), PlayfabManager.GetConsumableItemCount("metal")));
        Assert.DoesNotContain(Gateway.seasonLeaderboardTopTen!.Entries, entry => entry.Value > 1);
        RestartGame();
        Assert.Equal((50, 1), (Players.LocalPlayer.PlayerSeasonData.currentSeasonVersion, Players.GetSeasonLevel()));
    }

    [Fact]
    public void The_old_level_does_not_get_into_the_new_season_when_the_game_is_closed_before_it_has_heard_of_it()
    {
        // The server is in season 50 while the client rises to 7 in season 49, and the game closes
        // in that state. The next login must not bring the 7 along; the rise to 3 and the second
        // restart show that levels of the new season are kept.
        RiseTo(5);
        Unanswered.Add("setPlayerSeason");
        App.RunFrame(Season);
        App.Scenes.Add(new SceneObject("watcher", new SeasonWatcher()));
        Wait(55);
        RiseTo(7);
        Unanswered.Clear();
        RestartGame();
        Assert.Equal((50, 1, 0), (PlayfabManager.CurrentSeasonLBVersion, Players.GetSeasonLevel(), InventoryOnServer().Balances["TR"]));
        RiseTo(3);
        RestartGame();
        Assert.Equal(3, Players.GetSeasonLevel());
    }

    /// <summary>The server begins the season anew, and the game goes on in the old one until it hears of that.</summary>
    [Fact]
    public void A_prize_taken_at_the_end_of_the_old_season_is_not_missing_in_the_new_one()
    {
        RiseTo(11);
        Unanswered.Add("setPlayerSeason");
        App.RunFrame(Season);
        App.Scenes.Add(new SceneObject("watcher", new SeasonWatcher()));
        Wait(55);
        // Collected while the server is already in the new season and the client is not. The claim
        // must not mark the step as taken there, or the player could not have it in season 50.
        Tracks.Collect([Step(TimelineViewType.paragon, 1)]);
        Wait(1);
        Unanswered.Clear();
        // Level 1 is the sign that the game has heard of the change; the restart after it reads
        // the track from the server.
        Patience.Until(() => Players.GetSeasonLevel() == 1, () => App.RunFrame(0.1f));
        Wait(1);
        RestartGame();
        Assert.False(Step(TimelineViewType.paragon, 1).ServerData.standardCollected);
    }

    /// <summary>
    /// Here the season request fails although no season has ended. Level 5 is therefore rightly
    /// won, and must reach the board once the request goes through.
    /// </summary>
    [Fact]
    public void A_level_won_before_the_season_could_be_asked_for_counts_in_it()
    {
        Failing.Add("setPlayerSeason");
        RestartGame();
        Wait(15);
        App.Scenes.Add(new SceneObject("watcher", new SeasonWatcher()));
        RiseTo(5);
        Failing.Clear();
        Wait(60);
        Assert.Equal((5, 5), (Best(GetSeasonLeaderboardType()), Players.HighestCurrentSeasonPlayerLevel));
    }

    /// <summary>
    /// The answer to the result is held back while levels are won, so two changes to the season's
    /// numbers are under way at once, and neither may overwrite the other.
    /// </summary>
    [Fact]
    public void What_is_won_while_the_result_of_an_operation_is_on_its_way_stays_and_so_does_the_result()
    {
        Unanswered.Add("updatePlayerRiftStatisticsSafe");
        Gateway.UpdateRiftLeaderboardStatistic(70, () => { });
        RiseTo(7);
        Unanswered.Clear();
        Wait(3);
        Gateway.Save();
        App.RunFrame(0.01f);
        // The restart sits in the loop's step, so the values are checked once as they are and once
        // after a login.
        for (var start = 0; start < 2; start++, RestartGame())
            Assert.Equal((7, 70), (Players.HighestCurrentSeasonPlayerLevel, Players.HighestCurrentSeasonOperationLevel));
    }

    /// <summary>
    /// The boards are read before the change, so that the client has met the old results.
    /// Afterwards 12 must count although it is less than 70, and 30 is the score of one win, so the
    /// win of the old season is not added.
    /// </summary>
    [Fact]
    public void What_is_reached_after_a_change_of_season_counts_though_it_is_less_than_before()
    {
        var run = new RiftManager();
        App.Scenes.Add(new SceneObject("season", new SeasonWatcher(), run));
        Reach(70);
        Gateway.GetAroundLeaderboardRift(() => { });
        Gateway.GetTop100LeaderboardVersus(() => { });
        Gateway.GetAroundLeaderboardArena(() => { });
        Wait(0.3f);
        App.RunFrame(Season);
        Wait(60);
        Reach(12);
        Assert.Equal(12, Players.HighestCurrentSeasonOperationLevel);
        Assert.Equal((12, 90, 30), (Best(GetRiftLeaderboardType()), Best(GetArenaLeaderboardType()), Best(GetVersusLeaderboardType())));

        // Sets up a finished run by hand and lets ShowRiftStatistics report it; the arena and
        // versus results are sent directly. The level applies to the operation alone, the other
        // two are the same in both seasons.
        void Reach(int level)
        {
            (run.currentOperationStatistics.Completed, run.currentRiftLevel) = (true, level);
            run.StartRoutine(run.ShowRiftStatistics());
            Gateway.UpdateArenaLeaderboardStatistic(90, () => { });
            Gateway.UpdateVersusLeaderboardStatistic(new(PlayerWon: true, 0, 0), _ => { });
            Wait(0.3f);
        }
    }

    /// <summary>
    /// With isNoted the server keeps the results and the answers are lost, so a retry must not
    /// count again; without it the retry is what brings them there. A versus win counted twice
    /// would show as 60 and not 30.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_reached_counts_once_though_the_server_did_not_answer(bool isNoted)
    {
        // Two callbacks, of the rift and the arena result, count this down to 0. They must run
        // although the requests are broken, so that the game can go on, and must not run again
        // with the retry, which would make it negative.
        var (broken, waiting) = (isNoted ? Unanswered : Failing, 2);
        broken.UnionWith(["updatePlayerRiftStatisticsSafe", "updateArenaStatisticSafe", "updatePlayerVersusStatistic", "updatePlayerSeasonStatisticsSafe"]);
        RiseTo(5);
        Gateway.UpdateRiftLeaderboardStatistic(70, () => waiting--);
        Gateway.UpdateArenaLeaderboardStatistic(90, () => waiting--);
        Gateway.UpdateVersusLeaderboardStatistic(new(PlayerWon: true, 0, 0), _ => { });
        Wait(1);
        Assert.Equal(0, waiting);
        broken.Clear();
        Wait(3);
        Assert.Equal((70, 90, 30, 5),
            (Best(GetRiftLeaderboardType()), Best(GetArenaLeaderboardType()), Best(GetVersusLeaderboardType()), Best(GetSeasonLeaderboardType())));
        Assert.Equal((70, 0), (Players.HighestCurrentSeasonOperationLevel, waiting));
    }

    /// <summary>
    /// A claim whose exchange fails must not be kept as taken over the restart. Then steps 3 and 4
    /// are collected twice in a row: step 3 gives one bot, and step 4 stays open at level 13.
    /// </summary>
    [Fact]
    public void A_prize_of_a_track_is_taken_once_and_not_lost_with_a_request()
    {
        RiseTo(13);
        Assert.True(Tracks.ShouldShowSeasonUINotification());
        Failing.Add("exchange");
        Tracks.Collect([Step(TimelineViewType.paragon, 3)]);
        RestartGame();
        Failing.Clear();
        Assert.False(Step(TimelineViewType.paragon, 3).ServerData.standardCollected);

        for (var i = 0; i < 2; i++) Tracks.Collect([Step(TimelineViewType.paragon, 3), Step(TimelineViewType.paragon, 4)]);
        App.RunFrame(0.01f);
        RestartGame();
        Assert.Equal((1, true, false),
            (Bots, Step(TimelineViewType.paragon, 3).ServerData.standardCollected, Step(TimelineViewType.paragon, 4).ServerData.standardCollected));
    }

    /// <summary>
    /// At level 9 the first round takes what needs no pass and leaves nothing to collect on step 1.
    /// With the pass in the client's inventory, the second round pays the rest of the steps already
    /// reached, 2000 coins on top of 1500.
    /// </summary>
    [Fact]
    public void The_season_pass_pays_what_was_reached_before_it_was_bought()
    {
        RiseTo(9);
        Tracks.ColletAllAvailableSeasonPrizes();
        Wait(0.3f);
        Assert.Equal((1500, (false, false)), (Currency.LocalCoins, TimelineManager.GetCollectableStates(Step(TimelineViewType.paragon, 1))));
        PlayfabManager.InventoryItems.Add(new ItemInstance { ItemId = PlayfabManager.PremiumPassID, ItemInstanceId = "pass" });
        Tracks.ColletAllAvailableSeasonPrizes();
        Wait(0.3f);
        Assert.Equal((3500, 5), (InventoryOnServer().Balances["CO"], PlayfabManager.GetConsumableItemCount("sapphite")));
    }

    /// <summary>
    /// Stores a short record with two entries of id 1, the first taken and the second not. After
    /// the login step 1 is taken and step 2 open, and the paragon track, which the record does not
    /// mention, has its 50 steps.
    /// </summary>
    [Fact]
    public void Claims_from_before_there_were_more_prizes_stay()
    {
        Gateway.UpdateUserData(new Dictionary<string, string>
            { [UserDataKeys.TimelineData] =
            """{"classTimelineRewards":[{"rewardId":1,"standardCollected":true},{"rewardId":1,"standardCollected":false}]}""" });
        App.RunFrame(0.01f);
        RestartGame();
        Assert.Equal((true, false),
            (Step(TimelineViewType.meteor, 1).ServerData.standardCollected, Step(TimelineViewType.meteor, 2).ServerData.standardCollected));
        Assert.False(Tracks.ShouldShowPlayerUINotification());
        Assert.Equal(50, Tracks.GetTimelinePrizeData(TimelineViewType.paragon).Count);
    }
}
