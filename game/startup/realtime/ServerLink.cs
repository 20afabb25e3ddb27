using System.Net;
using System.Threading.Channels;
using Corvane.Server.Contract;
using Microsoft.AspNetCore.Http.Connections;
using Microsoft.AspNetCore.SignalR.Client;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Logging;

namespace Corvane;

/// <summary>
/// One connection to a real-time address of the server, from opening to its end. Requests leave in the order of the calls;
/// notices reach the main thread through the mailbox, in the order in which they came.
/// </summary>
sealed class ServerLink
{
    static readonly TimeSpan FlushPatience = TimeSpan.FromSeconds(0.5);

    readonly HubConnection connection;
    readonly Mailbox mailbox = App.Mailbox;
    readonly Channel<Func<Task>> outgoing = Channel.CreateUnbounded<Func<Task>>(new UnboundedChannelOptions { SingleReader = true });
    readonly Lock gate = new();
    int awaited;
    bool isOver;
    bool isClosed;

    public ServerLink(string address, string ticket)
    {
        connection = new HubConnectionBuilder()
            .WithUrl(address, HttpTransportType.WebSockets, options =>
            {
                options.AccessTokenProvider = () => Task.FromResult<string?>(ticket);
                options.Proxy = BackendClient.ProxyTo(address);
            })
            .WithServerTimeout(RealtimeLimits.Timeout)
            .WithKeepAliveInterval(RealtimeLimits.KeepAlive)
            .AddMessagePackProtocol()
            .ConfigureLogging(logging => logging.AddProvider(new NoticeLog()))
            .Build();
    }

    /// <summary>Raised on the main thread when the connection could not be opened or was lost; not after <see cref="Close"/>.</summary>
    public event Action<DisconnectCause>? Ended;

    public void On(string notice, Action handler) => connection.On(notice, () => Deliver(handler));
    public void On<T>(string notice, Action<T> handler) => connection.On<T>(notice, a => Deliver(() => handler(a)));
    public void On<T1, T2>(string notice, Action<T1, T2> handler) => connection.On<T1, T2>(notice, (a, b) => Deliver(() => handler(a, b)));

    public void On<T1, T2, T3>(string notice, Action<T1, T2, T3> handler) => connection.On<T1, T2, T3>(notice, (a, b, c) => Deliver(() => handler(a, b, c)));

    public void On<T1, T2, T3, T4>(string notice, Action<T1, T2, T3, T4> handler) =>
        connection.On<T1, T2, T3, T4>(notice, (a, b, c, d) => Deliver(() => handler(a, b, c, d)));

    /// <summary>
    /// Listens to the states of things, of which only the last counts: while nobody empties the mailbox, it takes the place of those before it.
    /// </summary>
    public void OnState(string notice, Action<int, byte[]> handler)
    {
        var latest = new Dictionary<int, byte[]>();
        connection.On<int, byte[]>(notice, (id, state) =>
        {
            lock (latest)
            {
                var isAnnounced = latest.ContainsKey(id);
                latest[id] = state;
                if (isAnnounced) return;
            }
            Deliver(() =>
            {
                byte[]? last;
                lock (latest) latest.Remove(id, out last);
                handler(id, last!);
            });
        });
    }

    /// <summary>Listens to a notice that answers one <see cref="Ask"/>.</summary>
    public void OnAnswer<T>(string notice, Action<T> handler) => connection.On<T>(notice, a => Answer(() => handler(a)));

    public void OnAnswer<T1, T2, T3>(string notice, Action<T1, T2, T3> handler) =>
        connection.On<T1, T2, T3>(notice, (a, b, c) => Answer(() => handler(a, b, c)));

    /// <summary>Opens the connection and sends its first request, which the server answers.</summary>
    public void Open(string firstRequest, params object?[] values)
    {
        connection.Closed += error =>
        {
            End(DisconnectCause.Lost);
            return Task.CompletedTask;
        };
        Ask(firstRequest, values);
        _ = Task.Run(Run);
    }

    public void Send(string request, params object?[] values) => outgoing.Writer.TryWrite(() => connection.SendCoreAsync(request, values));

    /// <summary>Sends a request that the server will answer, so that a game without a window waits for the answer.</summary>
    public void Ask(string request, params object?[] values)
    {
        lock (gate)
        {
            if (isOver)
                return;
            awaited++;
            mailbox.Expect();
        }
        Send(request, values);
    }

    /// <summary>Waits, briefly, until everything asked for so far is on its way.</summary>
    public void Flush()
    {
        using var sent = new ManualResetEventSlim();
        var marked = outgoing.Writer.TryWrite(() =>
        {
            sent.Set();
            return Task.CompletedTask;
        });
        if (marked)
            sent.Wait(FlushPatience);
    }

    /// <summary>Ends the connection after what is still to be sent. Nothing is delivered from here on.</summary>
    public void Close()
    {
        isClosed = true;
        outgoing.Writer.TryComplete();
        End(DisconnectCause.Requested);
    }

    async Task Run()
    {
        try
        {
            await connection.StartAsync();
            await foreach (var send in outgoing.Reader.ReadAllAsync())
                await send();
        }
        catch (HttpRequestException refused) when (refused.StatusCode == HttpStatusCode.Unauthorized)
        {
            End(DisconnectCause.Refused);
        }
        catch (Exception)
        {
            // Whatever broke the connection, the game handles its loss.
            End(DisconnectCause.Lost);
        }
        await connection.DisposeAsync();
    }

    void End(DisconnectCause cause)
    {
        lock (gate)
        {
            if (isOver)
                return;
            isOver = true;
            outgoing.Writer.TryComplete();
            mailbox.Post(() => Handle(() => Ended.Raise(cause)));
            for (; awaited > 0; awaited--)
                mailbox.Answer(() => { });
        }
    }

    void Deliver(Action letter) => mailbox.Post(() => Handle(letter));

    void Answer(Action letter)
    {
        lock (gate)
        {
            if (awaited == 0)
                return;
            awaited--;
            mailbox.Answer(() => Handle(letter));
        }
    }

    void Handle(Action letter)
    {
        if (!isClosed)
            letter();
    }
}
