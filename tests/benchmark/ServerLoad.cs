/*
 * Builds the game server in this process on a temporary data folder and keeps 64 clients busy,
 * each sending its next request as soon as the last one is answered. Measure is called for one
 * kind of request after the other and prints how many were answered in a second. Between the
 * logins and the later measurements every client gets a ticket, which its further requests carry.
 */
using System.Diagnostics;
using System.Net.Http.Headers;
using System.Net.Http.Json;
using Corvane.Server;
using Corvane.Server.Contract;

namespace Corvane.Benchmark;

/// <summary>How much the server does in a second over loopback, with its data written to disk as in play.</summary>
static class ServerLoad
{
    const int Players = 64;
    static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(1);
    static readonly TimeSpan Measured = TimeSpan.FromSeconds(5);

    public static async Task<int> Run()
    {
        var folder = Directory.CreateTempSubdirectory("corvane-load-").FullName;
        // The block disposes of the server before its folder is deleted below.
        await using (var server = GameServer.Build(new ServerSettings { DataFolder = folder, Address = "http://127.0.0.1:0", RequestsPerSecond = 1_000_000 }))
        {
            await server.StartAsync();
            var clients = Enumerable.Range(0, Players).Select(_ => new HttpClient { BaseAddress = new Uri(server.Urls.First()) }).ToArray();
            var devices = clients.Select(_ => Guid.NewGuid().ToString()).ToArray();

            // A new id with every request, whereas the logins below repeat one id for each client.
            await Measure("registrations", player => Send(clients[player], new LogIn(Guid.NewGuid().ToString(), true)));
            await Measure("logins", player => Send(clients[player], new LogIn(devices[player], true)));
            foreach (var (client, device) in clients.Zip(devices))
                client.DefaultRequestHeaders.Authorization = new AuthenticationHeaderValue("Bearer", (await Send(client, new LogIn(device, true))).Ticket);
            await Measure("function calls that change a balance", player => Send(clients[player], new RunFunction
            {
                FunctionName = "addCurrencySafe",
                FunctionParameter = new { addValue = 1, currency = "CO" },
            }));
            await Measure("inventories read", player => Send(clients[player], new ReadInventory()));
            await server.StopAsync();
        }
        Directory.Delete(folder, true);
        return 0;
    }

    static async Task Measure(string what, Func<int, Task> request)
    {
        var done = 0;
        using var end = new CancellationTokenSource(WarmUp + Measured);
        var work = Enumerable.Range(0, Players).Select(player => Task.Run(async () =>
        {
            // Counts a request only after its answer. One that fails ends its loop, and the
            // exception comes out where Measure awaits all the work.
            for (; !end.IsCancellationRequested; Interlocked.Increment(ref done))
                await request(player);
        })).ToArray();
        await Task.Delay(WarmUp);
        // Leaves out what was done in the warm-up. The clock is read again only after the last
        // answers, so requests that outlast the end are counted with the time they took: 50,000 in
        // 5.02 seconds are 9,960 a second.
        var (before, start) = (done, Stopwatch.GetTimestamp());
        await Task.WhenAll(work);
        Console.WriteLine($"{(done - before) / Stopwatch.GetElapsedTime(start).TotalSeconds,8:N0} {what} a second");
    }

    static async Task<TAnswer> Send<TAnswer>(HttpClient client, IRequest<TAnswer> request)
    {
        // The request's type name is the path. The cast makes the serializer go by the actual
        // type, where the interface would limit it to the interface's own members.
        using var response = await client.PostAsJsonAsync(request.GetType().Name, (object)request, Wire.Json);
        response.EnsureSuccessStatusCode();
        return (await response.Content.ReadFromJsonAsync<TAnswer>(Wire.Json))!;
    }
}
