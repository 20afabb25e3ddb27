/*
 * Checks that the player's level, season history and artifacts survive restarts, failed writes and
 * new logins. Play puts a profile text on an account and starts the game again so that it is read;
 * Stored fetches what the server holds afterwards. In between, the tests change PlayerManager's
 * player and call Push, or break calls through Failing and Late. The profile is compared as text,
 * so the order and spelling of its members count as well.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

/// <summary>The player's profile and loadouts, against the real server.</summary>
public sealed class PlayerProfileTests : BackendTest
{
    /// <summary>
    /// Level 12, highest level 15 and highest rift 7 differ on purpose, so that a mixed-up value
    /// shows. Tests replace parts such as ":12," by text, so each such part must occur once.
    /// </summary>
    const string Saved = """{"levelServerData":{"paragonLevel":12,"ProgressPercent":50},"playerInfoStats":{"totalParagonLevels":11,"questsCompleted":3,"timePlayed":0,"currencyAquired":0,"currecnySpent":0,"itemsCollected":0,"itemsFused":0},"seasonData":{"currentSeasonVersion":49,"seasonHistory":[{"SeasonVersion":49,"HighestPlayerLevel":15,"HighestRiftLevel":7,"RewardCollected":false,"HasPremiumPass":true}]}}""";

    static PlayerManager Players => PlayerManager.Instance;
    static Player Profile => Players.LocalPlayer;

    /// <summary>Starts the game anew on an account whose save slot holds a text.</summary>
    void Play(string profile, bool hasDoneTutorial = true)
    {
        // The text can only be uploaded by a running game, and the login has read the profile by
        // then. The restart at the end makes the game read the new text.
        StartGame();
        if (hasDoneTutorial) Gateway.SetTutorialCompleted();
        Gateway.UpdateUserData(new Dictionary<string, string> { [UserDataKeys.PlayerData] = profile });
        App.RunFrame(0.01f);
        RestartGame();
        TakeSent();
    }

    static string Stored(string key = UserDataKeys.PlayerData)
    {
        var text = "";
        // The answer comes with the next frame; without one the text stays empty.
        Gateway.GetUserData([key], slots => text = slots[key].Value);
        App.RunFrame(0.01f);
        return text;
    }

    [Fact]
    public void The_profile_is_saved_as_it_was_read_and_what_was_not_written_is_written_next()
    {
        Play(Saved);
        // Reading and writing must lose nothing, not even members whose value is zero.
        Assert.Equal(Saved, Stored());
        Assert.Equal((12, 7, 15), (Players.GetSeasonLevel(), Players.HighestCurrentSeasonOperationLevel, Players.HighestCurrentSeasonPlayerLevel));

        while (Players.GetSeasonLevel() < 16) Players.AddSeasonXP(Profile.LevelData.GetXpRemaining());
        // The write fails, and nothing changes before the second Push. It must still write, so a
        // failed attempt may not count as saved.
        Failing.Add("WriteUserData");
        Players.Push();
        App.RunFrame(0.01f);
        Failing.Clear();
        Players.Push();
        App.RunFrame(0.01f);
        // Four levels were gained, 12 to 16 and 11 to 15 in total. Each was filled exactly, so the
        // progress is 0, and 16 passes the old highest of 15.
        Assert.Equal(Saved.Replace(":12,", ":16,").Replace(":50}", ":0}").Replace(":11,", ":15,")
            .Replace("\"HighestPlayerLevel\":15", "\"HighestPlayerLevel\":16"), Stored());
    }

    [Theory]
    [InlineData("""{"levelServerData":{"paragonLevel":"twelve"}}""")]
    [InlineData("null")]
    public void What_cannot_be_read_is_never_written_over(string text)
    {
        Play(text);
        // Gives the game something to save, so that it would write if it did not hold back.
        Players.AddSeasonXP(5000);
        Players.Push();
        App.RunFrame(0.01f);
        // The server may have added the season to it.
        Assert.StartsWith(text[..^1], Stored());
    }

    [Fact]
    public void Until_the_tutorial_is_done_every_login_begins_anew()
    {
        Play(Saved, hasDoneTutorial: false);
        Assert.Equal(1, Players.GetSeasonLevel());
        // The fresh profile has also replaced the old one on the server.
        Assert.Contains("\"paragonLevel\":1,", Stored());
    }

    [Fact]
    public void Of_two_entries_for_a_season_the_first_counts_and_its_reward_is_taken_once()
    {
        // Season 3 appears twice, first without a collected reward and then with one. As the first
        // counts, the reward is still to be had.
        Play(Saved.Replace("\"seasonHistory\":[", "\"seasonHistory\":[{\"SeasonVersion\":3},{\"SeasonVersion\":3,\"RewardCollected\":true},"));
        Assert.Equal([(3, false), (49, false)], Profile.PlayerSeasonData.seasonHistory.Select(entry => (entry.SeasonVersion, entry.RewardCollected)));
        Profile.PlayerSeasonData.Find(3)!.HighestPlayerLevel = 5;
        // The second call finds the reward taken and season 9 has no entry, so neither may raise
        // the balance above 1500.
        Players.ClaimSeasonRewards(3);
        Players.ClaimSeasonRewards(3);
        Players.ClaimSeasonRewards(9);
        App.RunFrame(0.01f);
        Assert.Equal(1500, InventoryOnServer().Balances["CO"]);
        Assert.Contains("\"RewardCollected\":true", Stored());
    }

    /// <summary>The server has answered already when the player takes the reward, and that is granted first.</summary>
    [Fact]
    public void A_profile_that_was_read_before_a_reward_was_taken_does_not_offer_it_again()
    {
        Play(Saved);
        // Frames must go on while an answer is held back; otherwise the game would stand still
        // until it came.
        App.Mailbox.WaitsForAnswers = false;
        Late.Add(nameof(ReadUserData));
        Players.RefreshSeasonData();
        // From here the server has read the profile with the reward still open, but the game has
        // not got it.
        Until(() => LateAnswers == 1);
        var season = Profile.PlayerSeasonData.Find(49)!;
        // Serves as a mark: once it is 7 again, the late answer has been taken over.
        season.HighestRiftLevel = 0;
        var coins = Currency.LocalCoins;
        Players.ClaimSeasonRewards(49);
        Until(() => Currency.LocalCoins > coins);
        Late.Clear();
        LetLateAnswerGo();
        // The server alone writes this one.
        Until(() => Profile.PlayerSeasonData.Find(49)!.HighestRiftLevel == 7);
        // The late answer says the reward is open. Taking it over as it is would let the player
        // claim twice.
        Assert.True(Profile.PlayerSeasonData.Find(49)!.RewardCollected);

        static void Until(Func<bool> condition) => Patience.Until(condition, () => App.RunFrame(0.01f));
    }

    [Fact]
    public void What_was_won_before_logging_in_again_stays_though_the_game_would_save_it_meanwhile()
    {
        Play(Saved);
        // Raises the level to 13 in the game alone, while the server still has 12.
        Players.AddSeasonXP(Profile.LevelData.GetXpRemaining());
        Gateway.E_CheckInProgress += part =>
        {
            // From then on what is saved has been read, but not taken over.
            if (part > 0) Gateway.Save();
        };
        // The new login reads the older profile, and the saves in the middle must not make that
        // one win.
        Gateway.ResetConnection();
        FinishLogin();
        Assert.Equal(13, Players.GetSeasonLevel());
        RestartGame();
        // After a restart the level can only come from what was saved, so 13 was not just kept in
        // memory.
        Assert.Equal(13, Players.GetSeasonLevel());
    }

    [Fact]
    public void What_is_won_in_a_run_is_saved_after_it_but_outlives_a_lost_connection()
    {
        Play(Saved);
        var run = new RiftManager { riftInProgress = true };
        App.Scenes.Add(new SceneObject("run", run));
        Players.AddSeasonXP(Profile.LevelData.GetXpRemaining());
        Players.Push();
        // During a run Push holds the profile back, so the server stays at level 12.
        Assert.Empty(TakeSent());
        Gateway.ResetConnection();
        FinishLogin();
        // What the login reads is older than what was won, and must not replace it.
        Assert.Equal(13, Players.GetSeasonLevel());
    }

    [Fact]
    public void The_rewards_of_a_season_are_all_those_up_to_the_level_reached()
    {
        StartGame();
        Players.SeasonRewards = new() { [5] = Prize.BuildPrize("CO", 100), [10] = Prize.BuildPrize("CO", 200), [15] = Prize.BuildPrize("SD", 5) };
        // Level 10 takes in 100 and 200 coins, joined into one prize, but not the entry at 15. The
        // second round shows that joining did not change the table's own prizes.
        for (var i = 0; i < 2; i++) Assert.Equal([("CO", 300)], Players.GetSeasonRewards(10).Select(prize => (prize.ID, prize.quantity)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_chosen_artifacts_are_there_after_the_next_start(bool isKilled)
    {
        StartGame();
        Gateway.SetTutorialCompleted();
        ArtifactManager.EquipArtifact(ArtifactManager.ArtifactSlotType.SEASON_LOADOUT, "artifact_12", 4);
        // The first write is lost, so the choice must be kept as unsaved until it gets through.
        Failing.Add("WriteUserData");
        ArtifactManager.PushArtifactState(forcePush: false);
        App.RunFrame(0.01f);
        Failing.Clear();
        // A killed game has only what Save left behind for the next start, while Quit can still
        // send the choice itself.
        if (isKilled) Gateway.Save();
        else App.Quit();
        App.RunFrame(0.01f);
        RestartGame();
        Assert.Equal("artifact_12", ArtifactManager.GetArtifactIDInSlot(ArtifactManager.ArtifactSlotType.SEASON_LOADOUT, 4));
        // Compared whole, so that slots nobody touched are known to be unchanged and empty ones to
        // stay in the text.
        Assert.Equal("""{"l":{"0":"artifact_55","1":"artifact_45","2":"","3":"","4":"artifact_66","5":"artifact_68","6":"","7":""},"sl":{"0":"","1":"","2":"","3":"","4":"artifact_12","5":""}}""", Stored(UserDataKeys.ArtifactData));
    }
}
