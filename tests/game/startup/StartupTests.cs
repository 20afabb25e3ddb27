/*
 * Plays the whole game against local servers, from the start into a hub room, and checks what the
 * player then has: room, view, gear, health and money. The game keeps its state in statics such as
 * PhotonManager and ViewManager, so the constructor and Dispose set them up and back around each
 * test. Time passes only through App.RunFrame and App.RunFor; the test with two players also
 * drives a SecondCopy, which needs frames of its own.
 */
using System.Net;

namespace Corvane.Tests;

public sealed class StartupTests : BackendTest
{
    public StartupTests() => PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;

    static void EnterHub()
    {
        WayIntoHub.Play();
        FinishLogin();
    }

    public override void Dispose()
    {
        // One test leaves the mode at Operation, and being static it would reach the next test.
        // The game quits before the base class clears up beneath it.
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        App.Quit();
        base.Dispose();
    }

    [Fact]
    public void The_game_leads_from_its_start_into_a_hub_room_and_back_there_after_a_restart()
    {
        EnterHub();
        Gateway.UpdateDisplayName("Rover12");
        App.RunFrame(0.01f);
        Assert.Equal(("Core", 12), (App.Scenes.Current.Name, PhotonManager.Client.Room!.MaxPlayers));
        Assert.Equal(Gateway._playfabId, PhotonManager.Client.LocalPlayer.UserId);
        // Remembered to compare after the restart: the same id and the name "Rover12", which
        // nobody sets again, show that the player was recognised.
        var player = Gateway._playfabId;

        App.Quit();
        RestartServer();
        // The same options mean the same data folder, so the game starts as a returning player.
        App.Start(App.Options);
        App.Load(typeof(PlayfabManager).Assembly);
        // As it is when the program starts; a player's first minute is free of offers.
        PurchaseHelper.hasShownWelcomeOffer = false;
        EnterHub();
        Assert.Equal((player, "Rover12"), (PhotonManager.Client.LocalPlayer.UserId, PhotonManager.Client.Nickname));
        Assert.NotNull(PhotonManager.Client.Room);

        // Twice, since a second return to the launcher meets what the first one left behind.
        for (var time = 0; time < 2; time++)
        {
            App.RunFor(2);
            PhotonManager.Instance.LoadLauncherScene();
            App.RunFrame(0.01f);
            App.RunFrame(0.01f);
            Assert.True(MasterCanvas.Instance.Get<Element>()!.IsHidden);
            WayIntoHub.GoOn();
        }
        // From here the views must come in this order, each after the one before is closed: daily
        // rewards, perhaps an offer, news, main view. The time run in between lets the next one
        // open.
        App.RunFor(2);
        Assert.False(MasterCanvas.Instance.Get<Element>()!.IsHidden);
        Assert.Equal(viewName.dailyLoginRewardsView, ViewManager.instance.CurrentView!.name);
        ViewManager.instance.GoToPreviousView();
        App.RunFor(1);
        // An offer may come before the news.
        if (ViewManager.instance.CurrentView!.name == viewName.purchaseHelperView) ViewManager.instance.GoToPreviousView();
        App.RunFor(1);
        Assert.Equal(viewName.newsView, ViewManager.instance.CurrentView!.name);
        ViewManager.instance.GoToPreviousView();
        App.RunFor(1);
        Assert.Equal(viewName.mainView, ViewManager.instance.CurrentView!.name);
    }

    [Fact]
    public void No_proxy_of_the_system_stands_before_a_server_on_this_machine()
    {
        var proxy = HttpClient.DefaultProxy;
        // A proxy address on this machine that is not meant to answer: any request sent through it
        // would fail and the hub would not be reached. The setting holds for the whole process, so
        // it is put back even if the test fails.
        HttpClient.DefaultProxy = new WebProxy("http://127.0.0.1:9");
        try
        {
            EnterHub();
        }
        finally
        {
            HttpClient.DefaultProxy = proxy;
        }
        Assert.NotNull(PhotonManager.Client.Room);
    }

    [Fact]
    public void Two_players_see_all_that_the_other_does_and_a_restart_of_the_server_brings_both_back()
    {
        EnterHub();
        var me = PhotonManager.Client.LocalPlayer;
        // A data folder of its own makes the copy another player; the shared server address brings
        // both together.
        var copy = new SecondCopy(Path.Combine(DataFolder, "second"), PlayfabManager.ServerAddress);
        copy.EnterHub();
        // On a busy machine that takes so long that this game has lost its connection meanwhile, and comes back.
        PlayBoth(() => copy.See(me.UserId) is not null && PhotonManager.Instance.photonPlayerList.Count == 2);
        var player = PhotonManager.localPlayerManager!;

        var helmet = DataStore.EquippableLookup.itemDataList.Last(item => item.type == EquippableSlotType.Helmet);
        player.Character.CharacterGear.TrySetPartData(EquippableSlotType.Helmet, helmet);
        player.Character.CharacterGear.IsDirty = true;
        // The copy shows the helmet from the gear state it receives, so setting the part here is
        // not enough until it is pushed.
        player.Character.CharacterGear.PushGearState();
        player.Place.Position = HeroManager.HOME_TELEPORT_LOCATION;
        PlayBoth(() => Distance() < 0.1f && copy.See(me.UserId)!.Value.Helmet == helmet.localItemID);
        PhotonManager.Client.SetPlayerProperty("l", 7);
        PlayBoth(() => copy.See(me.UserId)!.Value.Plate == $"7 {me.Nickname}");

        // It walks evenly there, without a jump. The network takes real time, so the game does too; a busy machine makes it jump now and then, but not each
        // time.
        var longestSteps = new List<float>();
        // Up to five walks, back and forth so that the player stays near; one even walk is enough.
        // With steps of 0.1, a longest seen step above 0.05 shows that it moved at all, and one
        // below 0.3 that it did not leap.
        while (longestSteps.Count < 5 && !longestSteps.Exists(step => step is > 0.05f and < 0.3f))
            longestSteps.Add(Walk(longestSteps.Count % 2 == 0 ? 0.1f : -0.1f));
        Assert.Contains(longestSteps, step => step is > 0.05f and < 0.3f);
        player.Roll();
        PlayBoth(() => copy.See(me.UserId)!.Value.Action == "rolls");
        player.PlayEmote("emote_wave");
        PlayBoth(() => copy.See(me.UserId)!.Value.Action == "waves");
        player.SuperVehicle.Activate(resuming: false, overrideRank: 0);
        PlayBoth(() => copy.See(me.UserId)!.Value.Action == "rides");
        player.SuperVehicle.DeactivateInstantly();

        // Health and place are noted before the server goes, because the new player object must
        // take over both.
        HeroManager.localHero!.SetCurrentHealthRaw(31);
        var place = player.Place.Position;
        RestartServer();
        PlayBoth(() => player.IsGone && PhotonManager.Client.Room is not null && copy.See(me.UserId) is not null);
        // The old object is gone. Distance() reads this same variable, so from here on it measures
        // against the new one.
        player = PhotonManager.localPlayerManager!;
        Assert.InRange(Vector3.Distance(place, player.Place.Position), 0, 0.5f);
        Assert.Equal((31, false), (HeroManager.localHero!.CurrentHealth, HeroManager.localHero.restrictMovement));
        PlayBoth(() => Distance() < 0.5f);
        copy.End();

        float Walk(float step)
        {
            var longest = 0f;
            var last = copy.See(me.UserId)!.Value.Position;
            // A hundred frames with 10 ms of sleep take at least a second, which gives the network
            // real time to deliver positions between them.
            for (var frame = 0; frame < 100; frame++)
            {
                player.CharacterController.Move(new Vector3(step, 0, 0));
                Play();
                Thread.Sleep(10);
                var now = copy.See(me.UserId)!.Value.Position;
                longest = MathF.Max(longest, Vector3.Distance(last, now));
                last = now;
            }
            return longest;
        }

        // See() reports a height of 0, so the own height is dropped too. While the copy does not
        // see the player the distance is huge, which keeps a wait going instead of throwing.
        float Distance() => copy.See(me.UserId) is { } seen ? Vector3.Distance(seen.Position, player.Place.Position with { Y = 0 }) : float.MaxValue;

        void PlayBoth(Func<bool> until) => Patience.Until(until, Play);

        void Play()
        {
            App.RunFrame(0.01f);
            copy.Play();
        }
    }

    [Fact]
    public void A_developer_begins_on_any_view_with_something_to_see_there()
    {
        App.Scenes.Load("Launcher");
        App.Scenes.Add(new SceneObject("start", new ViewStart(viewName.stashView)) { IsKept = true });
        // OrNone and the null checks cover the first frames, when there may be no ViewManager or
        // no view yet.
        Patience.Until(() => ViewManager.instance.OrNone()?.CurrentView?.name == viewName.stashView, () => App.RunFrame(0.01f));
        Assert.NotEmpty(StashManager.Instance.bag);
        Assert.Contains(PlayfabManager.InventoryItems, item => item.ItemId == DataStore.Artifacts.itemDataList[0].localItemID);
    }

    [Fact]
    public void Coins_of_an_operation_arrive_when_it_is_left()
    {
        EnterHub();
        Game.SetCurrentGameMode(GameMode.Operation);
        Currency.AddLootCoins(25);
        Currency.AddCurrency("SD", 3, "", instantPush: true, logAnalytics: false);
        // Five seconds show that time alone does not push the coins: Coins stays at 500 while
        // LocalCoins is 525. The gems, added with instantPush, are already up by 3 to 53.
        App.RunFor(5);
        Assert.Equal((500, 525, 53), (Currency.Coins, Currency.LocalCoins, Currency.Gems));
        // Only now do the 25 coins arrive, and both counts meet at 525.
        Currency.PushCoins();
        App.RunFor(0.1f);
        Assert.Equal((525, 525), (Currency.Coins, Currency.LocalCoins));
    }
}
