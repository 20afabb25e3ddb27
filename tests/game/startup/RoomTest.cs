using Corvane.Engine.Tests;
using Corvane.Server.Tests;

namespace Corvane.Tests;

/// <summary>A test that plays against a real server in its own process.</summary>
public abstract class RoomTest : HeadlessTest
{
    readonly List<RealtimeClient> clients = [];

    protected RealtimeHost Server { get; } = new();

    public override void Dispose()
    {
        foreach (var client in clients)
            client.Disconnect();
        Server.Dispose();
        base.Dispose();
    }

    /// <summary>Another player, ready to join a room.</summary>
    protected RealtimeClient Connect(string userId)
    {
        var client = new RealtimeClient { Nickname = userId, Server = Server.Address, Ticket = Server.Tickets.Issue(userId) };
        clients.Add(client);
        client.Connect("1");
        App.RunFrame(0.01f);
        Assert.Equal(RealtimeState.Ready, client.State);
        return client;
    }

    /// <summary>Lets the game run until what others do has arrived.</summary>
    protected static void RunUntil(Func<bool> condition) => Patience.Until(condition, () =>
    {
        Thread.Sleep(4);
        App.RunFrame(0.01f);
    });
}
