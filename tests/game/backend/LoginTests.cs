/*
 * Checks the login from its first request to the loaded game, and how it copes with faults,
 * silence, bans and restarts. StartGame runs the first login; ResetConnection with FinishLogin
 * runs another in the same program, and RestartGame one in a program started anew. The tests judge
 * by the requests from TakeSent, the codes in LoginErrors and the static data of PlayfabManager.
 * Some go past the game and open the server's database or the identity files directly. Who the
 * player is depends on the data folder, so another folder means another player.
 */
using Corvane.Server;
using Corvane.Server.Contract;

namespace Corvane.Tests;

public sealed class LoginTests : BackendTest
{
    /// <summary>
    /// A request that the server has no answer for; the log line must give its name.
    /// </summary>
    sealed record ReadWeather : IRequest<Done>;

    [Fact]
    public void A_new_player_logs_in_and_has_everything_loaded()
    {
        var profiles = 0;
        StartGame(new PlayfabManager { E_GetPlayerProfileSuccess = () => profiles++ });

        Assert.Equal((false, 1, 0), (Gateway.isInitializing, profiles, LoginErrors.Count));
        // Compares the first 18 requests in their order: nine single ones, one for each of the
        // eight stores, and the loot tables. What follows them is left open. A function called
        // without parameters is recorded with a space after its name.
        Assert.Equal(
            [
                "LogIn", """compareAppVersion {"userVersion":"1.1.0"}""", "ReadUserData", "ReadInventory", "WriteUserData", "ReadServerTime",
                "checkDailyReward ", "ReadTitleData", "ReadCatalog",
                .. Enumerable.Repeat("ReadStore", 8), """getLootTableData {"CatalogVersion":"Catalog_v2"}""",
            ],
            TakeSent()[..18]);
        Assert.Equal(PlayfabManager.STORE_ID_LIST, PlayfabManager.StoreDictionary.Keys);
        Assert.Equal((500, 50, 140), (Currency.LocalCoins, Currency.LocalGems, Currency.LocalEnergy));
        Assert.Equal(4, PlayfabManager.DropPercentages.BasicEnemyDrop);
        Assert.Equal(Gateway._playfabId, PlayfabManager.PlayerProfile!.PlayerId);
        Assert.True(Gateway.CanAdvertiseForFirstPurchaseExtras);
        Assert.False(Gateway.HasCompletedTutorial);

        Gateway.SetTutorialCompleted();
        App.RunFrame(0.01f);
        Gateway.ResetConnection();
        FinishLogin();
        Assert.True(Gateway.HasCompletedTutorial);
        Assert.Equal("true", PlayfabManager.userData["TutorialCompletion"].Value);
    }

    [Fact]
    public void A_data_folder_is_a_player()
    {
        StartGame();
        var first = Gateway._playfabId;
        Gateway.ResetConnection();
        FinishLogin();
        Assert.Equal(first, Gateway._playfabId);

        // The server stays the same and only the data folder changes, which must be enough to make
        // a new player.
        App.Start(App.Options with { DataFolder = Path.Combine(DataFolder, "second") });
        App.Load(typeof(PlayfabManager).Assembly);
        StartGame();
        Assert.NotEqual(first, Gateway._playfabId);
    }

    [Fact]
    public void Games_that_are_started_at_once_for_a_new_player_play_for_the_same()
    {
        // Repeated because a clash between the four readers depends on timing and may not show in
        // one try.
        for (var tries = 0; tries < 50; tries++)
        {
            var folder = Path.Combine(DataFolder, $"new {tries}");
            var read = new string[4];
            Parallel.For(0, read.Length, game => read[game] = DeviceIdentifier.Read(folder));
            // All four must get the same 32 characters, and nothing but the identity and its copy
            // may be left in the folder.
            Assert.Equal((1, 32), (read.Distinct().Count(), read[0].Length));
            Assert.Equal(["device", "device.copy"], Directory.GetFiles(folder).Select(Path.GetFileName).Order());
        }
    }

    [Theory]
    [InlineData("device", 20)]
    [InlineData("device", 0)]
    [InlineData("device.copy", 20)]
    public void A_player_whose_identity_was_cut_off_in_one_file_is_still_the_same(string file, int length)
    {
        var known = DeviceIdentifier.Read(DataFolder);
        // The same file is damaged twice. The second round shows that the first read left the
        // other file whole.
        for (var start = 0; start < 2; start++)
        {
            File.WriteAllText(Path.Combine(DataFolder, file), known[..length]);
            Assert.Equal(known, DeviceIdentifier.Read(DataFolder));
        }
        // Windows has no Unix file modes, and asking for them there throws.
        if (OperatingSystem.IsWindows()) return;
        foreach (var kept in Directory.GetFiles(DataFolder, "device*"))
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(kept));
    }

    [Fact]
    public void A_player_comes_along_in_a_file_that_an_editor_has_written()
    {
        var (known, folder) = (DeviceIdentifier.Read(DataFolder), Directory.CreateDirectory(Path.Combine(DataFolder, "other")).FullName);
        // This folder has no copy to fall back on, so the line end that an editor adds must not
        // make the identity count as damaged.
        File.WriteAllText(Path.Combine(folder, "device"), known + "\r\n");
        Assert.Equal(known, DeviceIdentifier.Read(folder));
    }

    [Fact]
    public void Who_plays_is_not_kept_in_a_file_that_was_cut_off_and_a_disk_that_takes_none_is_named()
    {
        // A fragment without a copy: no identity can be recovered from it, yet the player must get
        // in without an error.
        File.WriteAllText(Path.Combine(DataFolder, "device"), "3f");
        StartGame();
        Assert.Empty(LoginErrors);

        // A file stands where the data folder should be, so no identity can be stored. The login
        // must end with NoIdentity and a message that contains the path.
        File.WriteAllText(Path.Combine(DataFolder, "blocked"), "");
        App.Start(App.Options with { DataFolder = Path.Combine(DataFolder, "blocked") });
        App.Load(typeof(PlayfabManager).Assembly);
        StartGame();
        Assert.Equal([ErrorCode.NoIdentity], LoginErrors);
        Assert.Contains("blocked", Gateway.LastError!.Message);
    }

    [Theory]
    [InlineData("ReadTitleData")]
    [InlineData("ReadCatalog")]
    [InlineData("ReadStore")]
    [InlineData("getLootTableData")]
    [InlineData("WriteUserData")]
    public void A_step_that_fails_does_not_hold_up_the_login_and_what_the_game_lacks_comes_later(string request)
    {
        (PlayfabManager.LootTables, PlayfabManager.DropPercentages, PlayfabManager.catalogItems) = (null, default, []);
        // These data are static and may still be there from an earlier login, which would hide
        // that a step has failed.
        PlayfabManager.StoreDictionary.Clear();
        Failing.Add(request);
        StartGame();
        Assert.False(Gateway.isInitializing);
        Assert.NotNull(PlayfabManager.PlayerProfile);
        Assert.Empty(LoginErrors);

        // The request fails for 3 more seconds. Once it works again, 2.1 seconds must be enough
        // for the game to fetch what it lacks.
        App.RunFor(3);
        Failing.Clear();
        App.RunFor(2.1f);
        Assert.Equal((4, 8, true), (LootManager.Instance.GetDropTable(EnemyRarity.Basic)?.DropPercentage, PlayfabManager.StoreDictionary.Count,
            Gateway.IAPService?.GetProduct("gem_pack_1") is not null));
        // What has arrived must not be asked for again: 5 seconds would leave room for further
        // tries.
        TakeSent();
        App.RunFor(5);
        Assert.DoesNotContain(TakeSent(), sent => sent.StartsWith(request, StringComparison.Ordinal));
    }

    [Fact]
    public void A_server_that_falls_silent_during_the_login_is_waited_for_once()
    {
        // Late holds the answer back and Unanswered breaks the connection once it is let go, so
        // the server stays silent for as long as the test wants.
        Late.Add("ReadStore");
        Unanswered.Add("ReadStore");
        // Frames must run on while the answer is held; otherwise the game would wait for something
        // that comes only later in this test.
        App.Mailbox.WaitsForAnswers = false;
        StartGame();
        Patience.Until(() => LateAnswers == 1, () => App.RunFrame(0.01f));
        App.RunFrame(20);
        Assert.Empty(LoginErrors);
        // Must be cleared before the answer goes, or the next ReadStore would be held as well and
        // the login would not end. ReadStore still gets no answers after that, but one NoAnswer is
        // all that may be reported.
        Late.Clear();
        LetLateAnswerGo();
        Patience.Until(() => !Gateway.isInitializing, () => App.RunFrame(0.01f));
        Assert.Equal([ErrorCode.NoAnswer], LoginErrors);
    }

    [Fact]
    public void What_the_server_refuses_is_not_asked_for_again()
    {
        StartGame();
        // Bans the player directly in the database while the game is running. The server then
        // refuses the read, and unlike after a fault the game must not repeat it within the 5
        // seconds.
        using (var database = new Database(ServerData)) Accounts.SetBanned(database, Gateway._playfabId, true);
        TakeSent();
        Gateway.GetUserInventory();
        App.RunFor(5);
        Assert.Equal(["ReadInventory"], TakeSent());
    }

    [Fact]
    public void After_an_outage_the_inventory_is_read_once_for_all_who_wait_for_it()
    {
        StartGame();
        var served = 0;
        Failing.Add("ReadInventory");
        // Five callers ask during the outage. Afterwards a single request must serve all five
        // callbacks.
        for (var i = 0; i < 5; i++) Gateway.GetUserInventory(whenRead: () => served++);
        App.RunFor(3);
        Failing.Clear();
        TakeSent();
        App.RunFor(5);
        Assert.Equal(["ReadInventory"], TakeSent());
        Assert.Equal(5, served);
    }

    /// <summary>
    /// Each row names the request that fails and a later one that must then not be sent.
    /// </summary>
    [Theory]
    [InlineData("compareAppVersion", "ReadUserData")]
    [InlineData("ReadUserData", "ReadInventory")]
    [InlineData("ReadInventory", "ReadCatalog")]
    [InlineData("ReadProfile", "ReadFriends")]
    public void Without_the_players_data_nobody_enters_also_not_at_a_later_login(string request, string next)
    {
        // A first login succeeds, so the game holds data from it. These must not let the player in
        // when the later login fails.
        StartGame();
        Failing.Add(request);
        TakeSent();
        Gateway.ResetConnection();
        FinishLogin();
        Assert.Equal([ErrorCode.ServerFault], LoginErrors);
        Assert.False(Gateway.isInitializing);
        Assert.DoesNotContain(next, TakeSent());

        Failing.Clear();
        Gateway.ResetConnection();
        FinishLogin();
        Assert.Contains("ReadProfile", TakeSent());
        // Still the one error from the failed login; the one that succeeded adds none.
        Assert.Single(LoginErrors);
    }

    [Fact]
    public void A_banned_player_learns_it_and_a_silent_server_is_no_ban()
    {
        StartGame();
        using (var database = new Database(ServerData))
            Assert.True(Accounts.SetBanned(database, Gateway._playfabId, true));
        Gateway.ResetConnection();
        App.RunFrame(0.01f);
        Assert.Equal([ErrorCode.AccountBanned], LoginErrors);
        // The ban must also work with the reference made from the device's identity in place of
        // the player's id.
        using (var database = new Database(ServerData))
            Assert.True(Accounts.SetBanned(database, DeviceIdentifier.Reference(DeviceIdentifier.Read(DataFolder)), true));

        // The player is still banned, but a stopped server can't say so. The game must report
        // NoAnswer and not repeat the ban.
        StopServer();
        Gateway.ResetConnection();
        App.RunFrame(0.01f);
        Assert.Equal([ErrorCode.AccountBanned, ErrorCode.NoAnswer], LoginErrors);
    }

    [Fact]
    public void An_older_server_that_does_not_know_a_request_is_not_taken_for_a_silent_one()
    {
        StartGame();
        var lines = new List<string>();
        void Note(string line, bool isError) => lines.Add(line);
        Log.Written += Note;
        Gateway.Ask(new ReadWeather(), _ => { });
        App.RunFrame(0.01f);
        Log.Written -= Note;
        // One line only: the game must give the server's reply as the reason.
        Assert.Contains("1000: The server does not know ReadWeather", Assert.Single(lines));
    }

    [Fact]
    public void An_old_game_is_told_to_update_and_loads_nothing()
    {
        var notices = 0;
        // StartGame is not used here. No frame runs, and the result of the version check is handed
        // over directly.
        App.Scenes.Add(new SceneObject("managers", new CurrencyManager(), new PlayfabManager { E_IncorrectAppVersion = () => notices++ }));
        Gateway.OnVersionChecked(new Models.Playfab.VersionCheckInfo(true, "2.0.0"));
        Assert.Equal((1, false), (notices, Gateway.isInitializing));
        Assert.DoesNotContain("ReadUserData", TakeSent());
    }

    [Fact]
    public void A_server_that_was_started_again_still_knows_its_players()
    {
        StartGame();
        Call("addCurrencySafe", new { addValue = 5, currency = "CO" });
        // The new server uses the same address and data folder, so the game can go on, and the 500
        // + 5 coins must come from what was stored.
        RestartServer();
        Assert.Equal(505, InventoryOnServer().Balances["CO"]);
    }

    [Fact]
    public void In_the_tutorial_every_login_starts_with_an_empty_inventory()
    {
        StartGame();
        // The player has not finished the tutorial, so the next login must clear all of these
        // items, in the game as well as on the server.
        for (var i = 0; i < 30; i++)
            Call("addPlayerLoot", new { itemList =
                new[] { new { CustomId = "helmet_tin_bonnet", Level = 1, Stats = "{}", State = "none", PlayfabItemId = "helmet_tin_bonnet" } } });
        Gateway.ResetConnection();
        FinishLogin();
        Assert.Empty(PlayfabManager.InventoryItems);
        Assert.Empty(InventoryOnServer().Items);
    }

    [Fact]
    public void The_end_of_the_tutorial_is_told_until_the_server_has_heard_of_it()
    {
        StartGame();
        // The server doesn't get to know that the tutorial is over. The game must remember it
        // across the new login in the same program.
        Failing.Add("WriteUserData");
        Gateway.SetTutorialCompleted();
        App.RunFrame(0.01f);
        Gateway.ResetConnection();
        FinishLogin();
        Assert.True(Gateway.HasCompletedTutorial);

        Failing.Clear();
        // Starts the timed saves, which must send the news again within 2.2 seconds.
        Gateway.OnCoreSceneLoaded();
        App.RunFor(2.2f);
        // A program started anew has no memory of its own, so the answer must now come from the
        // server.
        RestartGame();
        Assert.True(Gateway.HasCompletedTutorial);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_has_played_on_after_the_tutorial_loses_nothing_although_its_end_was_not_saved(bool hasBought)
    {
        StartGame();
        Call("addPlayerLoot", new { itemList =
            new[] { new { CustomId = "helmet_tin_bonnet", Level = 1, Stats = "{}", State = "none", PlayfabItemId = "helmet_tin_bonnet" } } });
        // A purchase or an added operation shows that the player has gone beyond the tutorial,
        // though its end was never reported. Either one must keep the login from emptying the
        // inventory.
        if (hasBought)
        {
            var offer = PlayfabManager.StoreDictionary["CHEST_STORE"].First(sold => sold.Prices.ContainsKey("SD"));
            // Adds enough SD to pay for the offer chosen above.
            Call("addCurrencySafe", new { addValue = 100, currency = "SD" });
            Gateway.Client.Send(new BuyItem(offer.ItemId, "SD", (int)offer.Prices["SD"], "CHEST_STORE", GameSettingsData.CatalogVersion,
                Guid.NewGuid().ToString("N")), _ => { }, error => Assert.Fail(error.Message));
        }
        else OperationManager.Instance.AddOperation(new Floor().operationData[1], isDebug: false);
        App.RunFrame(0.01f);
        RestartGame();
        Assert.True(Gateway.HasCompletedTutorial);
        Assert.Contains(InventoryOnServer().Items, item => item.ItemId == "helmet_tin_bonnet");
    }

    [Fact]
    public void The_servers_clock_goes_on_while_the_device_sleeps()
    {
        StartGame();
        Assert.Equal(App.Time.Utc, PlayfabManager.GetReliableTime(), TimeSpan.FromSeconds(0.1));
        App.Time.Request(0);
        // A single frame of eight hours, as after a long sleep. The game's idea of the server's
        // time must still be within a tenth of a second.
        App.RunFrame(8 * 3600);
        Assert.Equal(App.Time.Utc, PlayfabManager.GetReliableTime(), TimeSpan.FromSeconds(0.1));
    }

    [Fact]
    public void One_timed_save_runs_however_often_the_hub_was_loaded()
    {
        StartGame();
        var saves = 0;
        Gateway.TimedSaves.Add(() => saves++);
        Gateway.OnCoreSceneLoaded();
        App.RunFor(1);
        // The second load starts the wait anew: 1.9 seconds later nothing has been saved, although
        // 2.9 have passed since the first.
        Gateway.OnCoreSceneLoaded();
        App.RunFor(1.9f);
        Assert.Equal(0, saves);
        // 6.1 seconds after the second load there are three saves, one for every 2 seconds. A
        // timer left over from the first load would add more.
        App.RunFor(4.2f);
        Assert.Equal(3, saves);
        // Quitting saves once more, so that what changed since the last timed save is kept.
        App.Quit();
        Assert.Equal(4, saves);
    }
}
