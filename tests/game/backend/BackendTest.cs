using System.Collections.Concurrent;
using System.Text.Json;
using Corvane.Engine.Tests;
using Corvane.Server;
using Corvane.Server.Contract;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Hosting;

namespace Corvane.Tests;

/// <summary>
/// Plays against the real server, which runs in the test's process and reads the game's clock.
/// A test can make requests fail before the server has seen them, or lose their answers.
/// </summary>
public abstract class BackendTest : HeadlessTest
{
    sealed class GameTime : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => App.Time.Utc;
    }

    readonly ConcurrentQueue<string> sent = new();
    readonly ConcurrentQueue<TaskCompletionSource> late = new();
    WebApplication server;

    protected BackendTest()
    {
        App.Load(typeof(PlayfabManager).Assembly);
        server = StartServer("http://127.0.0.1:0");
        PlayfabManager.ServerAddress = server.Urls.Single();
        PlayfabManager.LoginFailed = LoginErrors.Add;
    }

    protected static PlayfabManager Gateway => PlayfabManager.Instance;
    protected static CurrencyManager Currency => CurrencyManager.Instance;

    /// <summary>Requests and functions that the server answers with a fault.</summary>
    protected HashSet<string> Failing { get; } = [];

    /// <summary>Requests and functions that the server carries out, but whose answer never arrives.</summary>
    protected HashSet<string> Unanswered { get; } = [];

    /// <summary>
    /// Requests and functions that the server carries out, but whose answers it keeps until the test lets them go. The game must not wait for them.
    /// </summary>
    protected HashSet<string> Late { get; } = [];

    protected int LateAnswers => late.Count;

    protected List<int> LoginErrors { get; } = [];

    /// <summary>What was sent since the last look: requests by name, function calls with their parameters.</summary>
    protected string[] TakeSent()
    {
        var all = sent.ToArray();
        sent.Clear();
        return all;
    }

    protected void LetLateAnswerGo()
    {
        if (late.TryDequeue(out var answer)) answer.SetResult();
    }

    /// <summary>Starts the game up to the end of its first login attempt.</summary>
    protected static void StartGame(PlayfabManager? gateway = null)
    {
        App.Scenes.Add(new SceneObject("balance", new GameBalancer()));
        App.Scenes.Add(new SceneObject("managers", new CurrencyManager(), gateway ?? new PlayfabManager(), new HeroManager(), new PlayerManager(),
            new OperationManager(), new UnitManager(), new _SCRIPTS.Quest.QuestManager(),
            new TimelineManager(), new DailyLoginRewardManager(),
            new InventoryManager(), new StashManager(), new LootManager(), new PrizeManager()));
        FinishLogin();
    }

    /// <summary>Ends the program as a power cut would, and starts it again for the same player.</summary>
    protected void RestartGame()
    {
        App.Start(App.Options with { StartsAt = App.Time.Utc });
        App.Load(typeof(PlayfabManager).Assembly);
        StartGame();
    }

    protected static void FinishLogin()
    {
        App.RunFrame(0.01f);
        for (var frames = 0; Gateway.isInitializing && frames < 200; frames++)
            App.RunFrame(0.01f);
        App.RunFrame(0.01f);
    }

    /// <summary>Asks the server itself what the player has.</summary>
    protected static Inventory InventoryOnServer()
    {
        Inventory? inventory = null;
        Gateway.Client.Send(new ReadInventory(), answer => inventory = answer, error => Assert.Fail(error.Message));
        App.RunFrame(0.01f);
        return inventory!;
    }

    protected static void Call(string function, object parameters)
    {
        Gateway.Client.Send(PlayfabManager.CloudScriptRequest(function, parameters), answer => Assert.Null(answer.Error), error => Assert.Fail(error.Message));
        App.RunFrame(0.01f);
    }

    protected string ServerData => Path.Combine(DataFolder, "server");

    /// <summary>Ends the server; its players' games notice it at their next request.</summary>
    protected void StopServer()
    {
        server.StopAsync().Wait();
        server.DisposeAsync().AsTask().Wait();
    }

    protected void RestartServer()
    {
        StopServer();
        StartServer();
    }

    protected void StartServer() => server = StartServer(PlayfabManager.ServerAddress);

    public override void Dispose()
    {
        StopServer();
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        PlayfabManager.LoginFailed = null;
        base.Dispose();
    }

    WebApplication StartServer(string address)
    {
        var app = GameServer.Build(new ServerSettings { DataFolder = ServerData, Address = address, Clock = new GameTime(), AcceptsTestPurchases = true });
        app.Use(Interfere);
        app.Start();
        return app;
    }

    async Task Interfere(HttpContext http, RequestDelegate next)
    {
        http.Request.EnableBuffering();
        var name = http.Request.Path.Value!.TrimStart('/');
        var entry = name;
        if (name == nameof(RunFunction))
        {
            var call = await JsonSerializer.DeserializeAsync<RunFunction>(http.Request.Body, Wire.Json);
            http.Request.Body.Position = 0;
            name = call!.FunctionName;
            entry = $"{name} {call.FunctionParameter}";
        }
        sent.Enqueue(entry);
        if (Failing.Contains(name))
        {
            http.Response.StatusCode = StatusCodes.Status500InternalServerError;
            await http.Response.WriteAsJsonAsync(new RequestError(ErrorCode.ServerFault, "Made to fail"), Wire.Json);
            return;
        }
        if (Unanswered.Contains(name))
            http.Response.Body = Stream.Null;
        await next(http);
        if (Late.Contains(name))
        {
            var goes = new TaskCompletionSource();
            late.Enqueue(goes);
            await goes.Task;
        }
        if (Unanswered.Contains(name))
            http.Abort();
    }
}
