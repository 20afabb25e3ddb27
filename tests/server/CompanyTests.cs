using Corvane.Server.Contract;

namespace Corvane.Server.Tests;

public sealed class CompanyTests
{
    [Fact]
    public async Task A_server_beside_the_game_ends_some_time_after_its_last_player()
    {
        await using var server = new RunningServer(settings => settings with { Clock = TimeProvider.System, EndsWhenAloneFor = TimeSpan.FromSeconds(0.5) });
        var first = await server.NewPlayer();
        var second = await server.NewPlayer();
        first.Dispose();
        await Task.Delay(TimeSpan.FromSeconds(1));
        Assert.False(server.Stopped.IsCancellationRequested);
        await second.Send(new ReadServerTime());

        second.Dispose();
        await Assert.ThrowsAsync<TaskCanceledException>(() => Task.Delay(TimeSpan.FromSeconds(10), server.Stopped));
    }
}
