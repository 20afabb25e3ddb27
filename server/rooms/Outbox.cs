using System.Threading.Channels;

namespace Corvane.Server;

/// <summary>
/// The notices on their way to one connection, in order. Whoever tells something only puts it in here and never waits for the network;
/// a connection that lets too many pile up is cut off.
/// </summary>
public sealed class Outbox<TClient>
{
    const int Capacity = 4096;

    readonly Channel<Func<TClient, Task>> waiting = Channel.CreateBounded<Func<TClient, Task>>(
        new BoundedChannelOptions(Capacity) { SingleReader = true });
    readonly Action cutOff;

    public Outbox(TClient client, Action cutOff)
    {
        this.cutOff = cutOff;
        _ = SendAll(client);
    }

    public void Send(Func<TClient, Task> notice)
    {
        if (!waiting.Writer.TryWrite(notice))
            cutOff();
    }

    /// <summary>Accepts nothing more. Called when the connection is gone.</summary>
    public void Close() => waiting.Writer.TryComplete();

    async Task SendAll(TClient client)
    {
        await foreach (var notice in waiting.Reader.ReadAllAsync())
            await notice(client);
    }
}
