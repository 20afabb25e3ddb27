/*
 * Lets two games share one account and checks which of them keeps its connection and whose
 * progress counts. The test plays one game itself and steers the second through SecondCopy,
 * passing it methods to run there. When the other game takes over, this one hears the cause
 * through an event; StartAnew then reloads it, and the tests compare operations and coins with
 * what was won on each side.
 */
namespace Corvane.Tests;

/// <summary>One player with two games: the same identity in two data folders.</summary>
public sealed class OtherGameTests : BackendTest
{
    readonly SecondCopy other;
    /// <summary>
    /// Null until the game gives up reconnecting, so the tests can wait on it.
    /// </summary>
    DisconnectCause? told;

    public OtherGameTests()
    {
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
        PhotonManager.E_OnGaveUpReconnecting += Hear;
        EnterHub();
        var folder = Directory.CreateDirectory(Path.Combine(DataFolder, "second")).FullName;
        // The copied file gives the second game the same identity. It can be copied only after
        // EnterHub, when it is there.
        File.Copy(Path.Combine(DataFolder, "device"), Path.Combine(folder, "device"));
        other = new SecondCopy(folder, PlayfabManager.ServerAddress);
    }

    public override void Dispose()
    {
        PhotonManager.E_OnGaveUpReconnecting -= Hear;
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        App.Quit();
        base.Dispose();
    }

    void Hear(DisconnectCause cause) => told = cause;

    static void EnterHub()
    {
        WayIntoHub.Play();
        FinishLogin();
    }

    static void Run() => App.RunFrame(0.03f);

    static void Complete(int operation)
    {
        OperationManager.Instance.AddOperation(new Floor().operationData[operation], isDebug: false);
        // 100 frames of 0.03 seconds give three seconds for the completion to go out.
        for (var frame = 0; frame < 100; frame++) Run();
    }

    static void DeleteAccount() => PlayfabManager.Instance.Finale();

    static void WinElsewhere()
    {
        // Each win adds 700 coins, pushed at once instead of later.
        CurrencyManager.Instance.AddCurrency("CO", 700, "", instantPush: true, logAnalytics: false);
        Complete(20);
    }

    static IEnumerable<int> Completed() => OperationManager.Instance.serverData.OperationDatas.Select(operation => operation.OperationID);

    /// <summary>
    /// The answer depends on where it runs: called directly it tells of this game, passed to the
    /// second copy it tells of that one.
    /// </summary>
    static bool IsInRoom() => PhotonManager.Client.Room is not null;

    /// <summary>As the window does when the program asks for it.</summary>
    static void StartAnew()
    {
        App.Scenes.FindAll<ConnectionErrorPopup>().Single().TryReloadGame();
        Assert.True(App.IsStartingAnew);
        App.Start(App.Options);
        App.Load(typeof(PlayfabManager).Assembly);
        EnterHub();
    }

    [Fact]
    public void What_was_won_elsewhere_is_there_on_coming_back_and_nothing_is_written_over_it()
    {
        Game.SetCurrentGameMode(GameMode.Operation);
        PhotonManager.TransitionToSoloRoom();
        Patience.Until(() => PhotonManager.Client.Room is { MaxPlayers: 1 }, Run);
        other.EnterHub();
        other.Do(WinElsewhere);
        other.End();

        // Finished here after the other game had its win. The check for 20 alone shows that this
        // completion neither replaced the other nor joined it.
        Complete(10);
        Patience.Until(() => told == DisconnectCause.Replaced, Run);
        StartAnew();
        Assert.Equal([20], Completed());
        // 500 coins at the start and one win of 700 make 1200.
        Assert.Equal((1200, GameMode.FreeRoam, 12), (Currency.LocalCoins, Game.CurrentGameMode, PhotonManager.Client.Room!.MaxPlayers));
        Complete(10);
        RestartGame();
        Assert.Equal([10, 20], Completed().Order());
    }

    [Fact]
    public void What_was_under_way_is_not_asked_for_for_ever_once_the_player_has_gone_on_elsewhere()
    {
        // Both requests fail, so they remain under way while the other game takes over.
        Failing.UnionWith(["exchange", "GrantResource"]);
        Gateway.GrantResource("metal", 1);
        Gateway.Settle(new Exchange { currencies = { ["CO"] = 1 } }, _ => { });
        Run();
        other.EnterHub();
        Failing.Clear();
        Patience.Until(() => told == DisconnectCause.Replaced, Run);
        App.RunFor(3);
        // Three seconds let stragglers pass, then the record is emptied, so the check covers only
        // the five seconds that follow.
        TakeSent();
        App.RunFor(5);
        Assert.DoesNotContain(TakeSent(), sent => sent.StartsWith("exchange", StringComparison.Ordinal) || sent.StartsWith("Grant", StringComparison.Ordinal));
        other.End();
    }

    [Fact]
    public void A_device_that_slept_does_not_throw_out_the_game_that_is_played()
    {
        other.EnterHub();
        RestartServer();
        other.Do(WinElsewhere);
        // Only the other game's frames are played, so it is back in a room before this one notices
        // anything.
        Patience.Until(() => other.Ask(IsInRoom), () => other.Play(0.03f));

        Patience.Until(() => told is not null, Run);
        // 30 seconds of play in which this game could try to return; it must not push the other
        // one out.
        for (var frame = 0; frame < 1000; frame++) Run();
        Assert.Equal((DisconnectCause.Replaced, false), (told, IsInRoom()));
        other.Do(WinElsewhere);
        Assert.True(other.Ask(IsInRoom));
        other.End();
        StartAnew();
        // 500 coins at the start and two wins of 700 make 1900.
        Assert.Equal(1900, Currency.LocalCoins);
    }

    [Fact]
    public void An_account_that_was_deleted_elsewhere_does_not_come_back_with_what_this_game_knows()
    {
        Complete(20);
        other.EnterHub();
        other.Do(DeleteAccount);
        other.Play();

        // A completion that is reported after the deletion must not bring the account back to
        // life.
        Complete(10);
        Patience.Until(() => told == DisconnectCause.Forgotten, Run);
        StartAnew();
        Assert.Empty(Completed());
    }
}
