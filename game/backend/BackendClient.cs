using System.Diagnostics;
using System.Net;
using System.Net.Http.Headers;
using System.Text.Json;
using Corvane.Server.Contract;

namespace Corvane;

/// <summary>
/// The game's way to its server. A request leaves at once, beside all others; what comes of it arrives on the main thread in a later frame,
/// either as the answer or as an error. A function that ran and refused has answered: its error stands inside the answer.
/// </summary>
public sealed class BackendClient(string address)
{
    static readonly TimeSpan patience = TimeSpan.FromSeconds(20), patienceWithEnding = TimeSpan.FromSeconds(10);

    /// <summary>The connections stay open while the game runs: by them the server knows that somebody is there.</summary>
    readonly HttpClient http = new(new SocketsHttpHandler { PooledConnectionIdleTimeout = Timeout.InfiniteTimeSpan, Proxy = ProxyTo(address) })
    {
        BaseAddress = new Uri(address),
        Timeout = patience,
    };

    readonly CompanionServer companion = new(new Uri(address));
    readonly SemaphoreSlim renewing = new(1);
    readonly List<Task> underWay = [];
    Task lastWrite = Task.CompletedTask;
    byte[]? login;

    public string Address => address;

    /// <summary>Proves who this player is. There is none before the login.</summary>
    public string? Ticket { get; private set; }

    /// <summary>Raised on the main thread with each new ticket: the rooms ask for it too.</summary>
    public event Action<string>? TicketIssued;

    /// <summary>Sends a request. Those that write saved records go in turn: the last one has to be the one that stays.</summary>
    public void Send<TAnswer>(IRequest<TAnswer> request, Action<TAnswer> answered, Action<RequestError> failed, bool writesRecords = false)
    {
        var mailbox = App.Mailbox;
        var name = request.GetType().Name;
        var body = JsonSerializer.SerializeToUtf8Bytes(request, request.GetType(), Wire.Json);
        if (request is LogIn begun)
            login = JsonSerializer.SerializeToUtf8Bytes(begun with { GoesOn = true }, Wire.Json);
        mailbox.Expect();
        underWay.RemoveAll(task => task.IsCompleted);
        var before = writesRecords ? lastWrite : Task.CompletedTask;
        var task = Task.Run(async () =>
        {
            await before;
            var (answer, error) = await Exchange<TAnswer>(name, body);
            mailbox.Answer(error is null ? () => answered(answer!) : () => failed(error));
        });
        underWay.Add(task);
        if (writesRecords) lastWrite = task;
    }

    /// <summary>
    /// The system's, but none to a server on this machine: a proxy leads away from it, and Windows can look for one longer than a request may take.
    /// </summary>
    public static IWebProxy? ProxyTo(string address) => new Uri(address).IsLoopback ? new WebProxy() : null;

    /// <summary>The next request but a login will be refused.</summary>
    public void ForgetCredentials() => (Ticket, login) = (null, null);

    /// <summary>Waits, briefly, until everything sent has been answered. For the last moments of the program.</summary>
    public void Finish(TimeSpan time) => Task.WaitAll([.. underWay], time);

    async Task<(TAnswer? Answer, RequestError? Error)> Exchange<TAnswer>(string name, byte[] body)
    {
        var ticket = Ticket;
        var (answer, error) = await Post<TAnswer>(name, body, ticket);
        if (error?.Code == ErrorCode.NotLoggedIn && ticket is not null)
            (answer, error) = await RenewTicket(ticket) is { } refusal ? (default, refusal) : await Post<TAnswer>(name, body, Ticket);
        if (answer is LoggedIn loggedIn)
        {
            companion.IsUnwanted = loggedIn.HasOperator;
            Keep(loggedIn.Ticket);
        }
        return (answer, error);
    }

    /// <summary>
    /// A server that was started again knows the player but no longer the ticket. It gives no other one to a game whose player has gone on in another: then
    /// its refusal comes back.
    /// </summary>
    async Task<RequestError?> RenewTicket(string old)
    {
        await renewing.WaitAsync();
        try
        {
            if (Ticket != old || login is null) return null;
            var (again, refusal) = await Post<LoggedIn>(nameof(LogIn), login, null);
            if (again is not null) Keep(again.Ticket);
            return refusal;
        }
        finally
        {
            renewing.Release();
        }
    }

    void Keep(string ticket)
    {
        Ticket = ticket;
        App.Mailbox.Post(() => TicketIssued.Raise(ticket));
    }

    /// <summary>A server that has lost its data has done nothing and ends, soon without a word. The next one is asked again.</summary>
    async Task<(TAnswer? Answer, RequestError? Error)> Post<TAnswer>(string name, byte[] body, string? ticket)
    {
        var isEnding = false;
        for (var start = Stopwatch.GetTimestamp(); ; await Task.Delay(50))
        {
            var (answer, error) = await PostOnce<TAnswer>(name, body, ticket);
            isEnding |= error?.Code == ErrorCode.DataLost;
            if (!isEnding || error?.Code is not (ErrorCode.DataLost or ErrorCode.NoAnswer) || Stopwatch.GetElapsedTime(start) > patienceWithEnding)
                return (answer, error);
        }
    }

    async Task<(TAnswer? Answer, RequestError? Error)> PostOnce<TAnswer>(string name, byte[] body, string? ticket)
    {
        try
        {
            using var response = await Reach(name, body, ticket);
            if (response.StatusCode == HttpStatusCode.NotFound)
                return (default, new RequestError(ErrorCode.InvalidRequest, $"The server does not know {name}. It may be older than this game."));
            await using var content = await response.Content.ReadAsStreamAsync();
            return response.IsSuccessStatusCode
                ? (await JsonSerializer.DeserializeAsync<TAnswer>(content, Wire.Json), null)
                : (default, await JsonSerializer.DeserializeAsync<RequestError>(content, Wire.Json));
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException or IOException or JsonException)
        {
            return (default, e is HttpRequestException { HttpRequestError: HttpRequestError.ConnectionError } && companion.Fault is { } fault
                ? new RequestError(ErrorCode.NotStarted, fault) : new RequestError(ErrorCode.NoAnswer, $"The server does not answer: {e.Message}"));
        }
    }

    async Task<HttpResponseMessage> Reach(string name, byte[] body, string? ticket)
    {
        try
        {
            return await Send(name, body, ticket);
        }
        catch (HttpRequestException e) when (e.HttpRequestError == HttpRequestError.ConnectionError && companion.IsAvailable)
        {
            await companion.Start();
            return await Send(name, body, ticket);
        }
    }

    Task<HttpResponseMessage> Send(string name, byte[] body, string? ticket)
    {
        var message = new HttpRequestMessage(HttpMethod.Post, name) { Content = new ByteArrayContent(body) };
        if (ticket is not null)
            message.Headers.Authorization = new AuthenticationHeaderValue("Bearer", ticket);
        return http.SendAsync(message);
    }
}
