/*
 * Runs the game with the companion server that it starts itself, and takes the data folder or the
 * address away in between. The constructor stops the running server, chooses the program to start
 * and puts its data under the test's folder; Dispose undoes this.
 */
namespace Corvane.Tests;

/// <summary>The server that the game starts beside itself, when somebody moves its data away while it runs, and when another one has its address.</summary>
public sealed class MovedDataTests : BackendTest
{
    readonly string program = CompanionServer.Program;
    readonly string? home = Environment.GetEnvironmentVariable("XDG_DATA_HOME");
    DisconnectCause? told;

    public MovedDataTests()
    {
        StopServer();
        CompanionServer.Program = Path.Combine(AppContext.BaseDirectory, "Corvane.Server");
        Environment.SetEnvironmentVariable("XDG_DATA_HOME", DataFolder);
        PhotonManager.E_OnGaveUpReconnecting += Hear;
    }

    string Data => Path.Combine(DataFolder, "Corvane", "server");

    /// <summary>
    /// The program, the variable and the event are shared by the whole process, so a later test
    /// would meet these settings if they were not put back.
    /// </summary>
    public override void Dispose()
    {
        PhotonManager.E_OnGaveUpReconnecting -= Hear;
        CompanionServer.Program = program;
        Environment.SetEnvironmentVariable("XDG_DATA_HOME", home);
        base.Dispose();
    }

    void Hear(DisconnectCause cause) => told = cause;

    /// <summary>
    /// A fresh Guid keeps several moves in one test from colliding. The move throws if no server
    /// has made the folder yet.
    /// </summary>
    void MoveAway() => Directory.Move(Data, Path.Combine(DataFolder, Guid.NewGuid().ToString()));

    [Fact]
    public void A_game_that_only_starts_goes_on_with_the_next_server_and_one_in_play_says_what_has_happened()
    {
        // On Windows the test ends here, with nothing checked.
        if (OperatingSystem.IsWindows()) return;
        StartGame();
        var first = Gateway._playfabId;
        MoveAway();
        RestartGame();
        Assert.Empty(LoginErrors);
        Assert.NotEqual(first, Gateway._playfabId);
        Assert.True(File.Exists(Path.Combine(Data, "corvane.db")));

        WayIntoHub.Play();
        MoveAway();
        Patience.Until(() => told is not null, () => App.RunFrame(0.03f));
        Assert.Equal(DisconnectCause.Forgotten, told);

        // Its server ends with this.
        CompanionServer.Program = program;
        MoveAway();
        Gateway.GetServerTime(() => { });
        App.RunFrame(0.01f);
    }

    /// <summary>
    /// The second StartServer is the check: it needs the address that the game has turned to while
    /// the server was away.
    /// </summary>
    [Fact]
    public void Whoever_runs_the_server_finds_its_address_free_while_a_game_plays_on_there()
    {
        StartServer();
        StartGame();
        StopServer();
        Gateway.GetServerTime(() => { });
        App.RunFrame(0.01f);
        StartServer();
    }
}
