/*
 * Runs the whole game against a server: EnterHub loads the launcher scene, pumps frames until a
 * local player exists and then finishes the login. The tests start from there and look at the
 * room, the account or the currency. The room type is set in the constructor, before a scene
 * loads, and Dispose restores the game mode and quits the app before the base class cleans up.
 */
namespace Corvane.Tests;

public sealed class StartupTests : BackendTest
{
    public StartupTests() => PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;

    static void EnterHub()
    {
        App.Scenes.Load("Launcher");
        App.RunFrame(0.01f);
        // Frames alone pass almost at once, so the sleep gives the connection real time to answer.
        // The cap of 1000 ends the wait if no player appears.
        for (var frames = 0; !PhotonManager.localPlayer.Exists() && frames < 1000; frames++)
        {
            App.RunFrame(0.01f);
            Thread.Sleep(1);
        }
        FinishLogin();
    }

    public override void Dispose()
    {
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
        // Kept in a local because the second login may set the field again, and the test must
        // compare with the earlier account.
        var player = Gateway._playfabId;

        App.Quit();
        RestartServer();
        App.Start(App.Options);
        App.Load(typeof(PlayfabManager).Assembly);
        EnterHub();
        Assert.Equal((player, "Rover12"), (PhotonManager.Client.LocalPlayer.UserId, PhotonManager.Client.Nickname));
        Assert.NotNull(PhotonManager.Client.Room);
    }

    [Fact]
    public void A_second_copy_with_another_data_folder_meets_the_first_in_its_hub_room()
    {
        EnterHub();
        var room = PhotonManager.Client.Room!;
        var copy = new SecondCopy(Path.Combine(DataFolder, "second"), PlayfabManager.ServerAddress);
        var seenByCopy = copy.EnterHub();

        var players = PhotonManager.Instance.photonPlayerList;
        for (var tries = 0; players.Count < 2 && tries < 1000; tries++)
        {
            Thread.Sleep(5);
            App.RunFrame(0.01f);
        }
        // Distinct matters: two copies on one account would count as one player here.
        Assert.Equal(2, room.Players.Select(p => p.UserId).Distinct().Count());
        Assert.Equal(room.Players.Select(p => p.UserId).Order(), seenByCopy.Order());
        Assert.Equal(room.Players, players.Select(p => p.photonPlayer));
        copy.End();
    }

    [Fact]
    public void Coins_of_an_operation_arrive_when_it_is_left()
    {
        EnterHub();
        Game.SetCurrentGameMode(GameMode.Operation);
        Currency.AddLootCoins(25);
        Currency.AddCurrency("SD", 3, "", instantPush: true, logAnalytics: false);
        App.RunFor(5);
        // The 25 looted coins show only in LocalCoins (500 + 25 = 525) until PushCoins, while the
        // 3 pushed instantly are already in Gems.
        Assert.Equal((500, 525, 53), (Currency.Coins, Currency.LocalCoins, Currency.Gems));
        Currency.PushCoins();
        App.RunFor(0.1f);
        Assert.Equal((525, 525), (Currency.Coins, Currency.LocalCoins));
    }
}
