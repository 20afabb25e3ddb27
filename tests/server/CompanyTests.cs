/*
 * Tests when a server that runs beside the game ends itself: after its last player has gone, after
 * it was told to end, and after signals from the system. The first two tests run the server inside
 * the test and move its clock by hand; the third starts a real process, because signals need one.
 */
using Corvane.Server.Contract;

namespace Corvane.Server.Tests;

public sealed class CompanyTests
{
    [Fact]
    public async Task A_server_beside_the_game_ends_half_a_minute_after_its_last_player()
    {
        using var server = new RunningServer(settings => settings with { EndsWhenAloneFor = TimeSpan.FromSeconds(30) });
        var first = await server.NewPlayer();
        var second = await server.NewPlayer();
        // The first player goes and an hour passes, far more than the 30 s, but the second
        // player's request keeps the server up.
        first.Dispose();
        server.Clock.Now += TimeSpan.FromHours(1);
        await second.Send(new ReadServerTime());
        Assert.False(server.Stopped.IsCancellationRequested);

        second.Dispose();
        // The server may notice a little later that the player has gone, so each turn moves its
        // clock by 30 s and gives it 10 ms of real time. After 1000 turns, about ten seconds, the
        // test gives up.
        for (var i = 0; i < 1000 && !server.Stopped.IsCancellationRequested; i++)
        {
            server.Clock.Now += TimeSpan.FromSeconds(30);
            await Task.Delay(10);
        }
        Assert.True(server.Stopped.IsCancellationRequested);
    }

    [Fact]
    public async Task A_server_that_is_told_to_end_waits_for_its_players_but_not_for_those_who_still_come()
    {
        using var server = new RunningServer(settings => settings with { EndsWhenAloneFor = TimeSpan.FromSeconds(30) });
        using var first = await server.NewPlayer();
        // Once told to end, the server does not wait the full 30 s. It is still up after 3 s and
        // has stopped after 6 s, although a new player came in between and would have kept it
        // going otherwise.
        server.SeeOff();
        server.Clock.Now += TimeSpan.FromSeconds(3);
        using var second = await server.NewPlayer();
        Assert.False(server.Stopped.IsCancellationRequested);
        server.Clock.Now += TimeSpan.FromSeconds(3);
        Assert.True(server.Stopped.IsCancellationRequested);
    }

    [Fact]
    public async Task A_server_beside_the_game_outlives_the_terminal_of_both_and_ends_with_the_machine_after_its_players()
    {
        // Windows has no such signals, so the test passes there without checking anything.
        if (OperatingSystem.IsWindows()) return;
        var folder = Directory.CreateTempSubdirectory("corvane-data-").FullName;
        using (var server = await ServerProcess.Start(folder, "--companion", "true"))
        {
            using (var player = await Player.LogIn(server.Address, Guid.NewGuid().ToString()))
                foreach (var signal in new[] { "INT", "HUP", "HUP", "TERM" })
                {
                    server.Signal(signal);
                    // A signal takes effect at some moment after it is sent, so 50 requests follow
                    // each one to show that the server still answers.
                    for (var saved = 0; saved < 50; saved++) Assert.Null(await player.ErrorOf(new SetLanguage("en")));
                }
            // The player is disposed by now, so the server may follow the TERM signal; exit code 0
            // shows that it ended in good order.
            Assert.Equal(0, await server.End());
        }
        Directory.Delete(folder, true);
    }
}
