/*
 * Starts the realtime server in this process and connects 200 clients to it over loopback, each of
 * which streams a small state ten times a second. The sender writes its timestamp into the first
 * eight bytes and the receiver subtracts it from its own, which works because both share one
 * process and one clock. Run lets everybody join before anybody moves, ignores the delays of the
 * first three seconds, and sorts the rest to read off the shares.
 */
using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Diagnostics;
using Corvane.Server;
using Corvane.Server.Contract;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.SignalR.Client;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Logging;

namespace Corvane.Benchmark;

/// <summary>How long a hero's movement takes to the others in its room: a full server of hub rooms over loopback, everybody moving.</summary>
static class RoomDelay
{
    /// <summary>
    /// In rooms of 12, 200 players fill 16 rooms and leave 8 for one more, if no place stays empty.
    /// </summary>
    const int Players = 200;
    const int PlayersPerRoom = 12;
    const int UpdatesPerSecond = 10;
    const int StateBytes = 32;
    static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(3);
    static readonly TimeSpan Measured = TimeSpan.FromSeconds(10);

    public static async Task<int> Run()
    {
        var tickets = new Tickets();
        await using var server = await StartServer(tickets);
        var delays = new ConcurrentQueue<double>();
        // The receiving handlers of all clients capture this variable, so setting it once starts
        // the recording everywhere.
        var measuring = false;
        // Keyed by the room's name, so that twelve players who report the same room count it once.
        var rooms = new ConcurrentDictionary<string, int>();
        var players = new List<(HubConnection Connection, int Object)>();
        for (var i = 0; i < Players; i++)
            players.Add(await Join(server.Urls.First(), tickets.Issue($"player{i}"), rooms, state =>
            {
                if (measuring)
                    delays.Enqueue(Stopwatch.GetElapsedTime(BinaryPrimitives.ReadInt64LittleEndian(state)).TotalMilliseconds);
            }));

        // Covers warm-up and measurement together: the senders stop by themselves 13 seconds from
        // here, 10 seconds after the recording began.
        using var end = new CancellationTokenSource(WarmUp + Measured);
        var moving = players.Select((p, i) => Move(p.Connection, p.Object, i, end.Token)).ToArray();
        await Task.Delay(WarmUp);
        measuring = true;
        await Task.WhenAll(moving);

        var sorted = delays.Order().ToArray();
        Console.WriteLine($"{Players} players in {rooms.Count} rooms at {UpdatesPerSecond} updates a second: {sorted.Length / Measured.TotalSeconds:N0} messages delivered a second");
        Console.WriteLine($"delay: half within {At(sorted, 0.5):N2} ms, 99 of 100 within {At(sorted, 0.99):N2} ms, 999 of 1000 within {At(sorted, 0.999):N2} ms");
        foreach (var (connection, _) in players)
            await connection.DisposeAsync();
        await server.StopAsync();
        return 0;
    }

    /// <summary>
    /// Cuts the position down to a whole index: of 1000 delays, a share of 0.99 gives 999 * 0.99 =
    /// 989.01 and so index 989. Needs at least one delay.
    /// </summary>
    static double At(double[] sorted, double share) => sorted[(int)((sorted.Length - 1) * share)];

    static async Task<WebApplication> StartServer(Tickets tickets)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        // Port 0 lets the system choose a free one; the real address is in the server's Urls once
        // it has started.
        builder.WebHost.UseUrls("http://127.0.0.1:0");
        // The server gets the same instance from which Run issues the tickets, so both sides know
        // the same ones.
        builder.Services.AddSingleton(tickets);
        Realtime.AddServices(builder.Services);
        var app = builder.Build();
        Realtime.Map(app);
        await app.StartAsync();
        return app;
    }

    static async Task<(HubConnection, int)> Join(string address, string ticket, ConcurrentDictionary<string, int> rooms, Action<byte[]> streamed)
    {
        var connection = new HubConnectionBuilder()
            .WithUrl(address + IRoomServer.Path, options => options.AccessTokenProvider = () => Task.FromResult<string?>(ticket))
            .AddMessagePackProtocol()
            .Build();
        // Without this option the rest of Join could run inside the handler that sets the result,
        // and hold up the connection's further messages.
        var joined = new TaskCompletionSource<int>(TaskCreationOptions.RunContinuationsAsynchronously);
        // The first player finds no room and creates one. The handlers are registered before the
        // connection starts, so that no answer arrives without one.
        connection.On<string>(nameof(IRoomClient.RandomJoinFailed), _ => connection.SendAsync(nameof(IRoomServer.Create), new RoomOptions(PlayersPerRoom)));
        connection.On<RoomState, int, bool>(nameof(IRoomClient.Joined), (room, self, _) =>
        {
            rooms[room.Name] = room.Players.Length;
            // SetResult may succeed only once, so this counts on a single Joined for each
            // connection.
            joined.SetResult(ObjectState.IdOf(self, 0));
        });
        connection.On<int, byte[]>(nameof(IRoomClient.Streamed), (_, state) => streamed(state));
        await connection.StartAsync();
        await connection.SendAsync(nameof(IRoomServer.Enter), "Hero", "1", new Dictionary<string, object?>());
        await connection.SendAsync(nameof(IRoomServer.JoinRandom), new RoomFilter(PlayersPerRoom, []));
        var id = await joined.Task;
        await connection.SendAsync(nameof(IRoomServer.CreateObject), id, "Player", 0f, 0f, 0f);
        return (connection, id);
    }

    static async Task Move(HubConnection connection, int id, int index, CancellationToken end)
    {
        // Spreads the players over one interval of 100 ms: number 0 starts at once, number 100
        // after 50 ms, number 199 after 99 ms. Otherwise all would send in the same moment and the
        // delay would show the queue.
        await Task.Delay(1000 / UpdatesPerSecond * index / Players);
        using var timer = new PeriodicTimer(TimeSpan.FromSeconds(1.0 / UpdatesPerSecond));
        try
        {
            // When the time is up the wait throws, and the catch below takes that as the normal
            // end.
            while (await timer.WaitForNextTickAsync(end))
            {
                var state = new byte[StateBytes];
                BinaryPrimitives.WriteInt64LittleEndian(state, Stopwatch.GetTimestamp());
                // Not cancelled with the rest, so that a message already on its way is still sent
                // whole.
                await connection.SendAsync(nameof(IRoomServer.Stream), id, state, CancellationToken.None);
            }
        }
        catch (OperationCanceledException)
        {
        }
    }
}
