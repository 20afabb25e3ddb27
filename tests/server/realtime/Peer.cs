using System.Threading.Channels;
using Microsoft.AspNetCore.SignalR.Client;
using Microsoft.Extensions.DependencyInjection;

namespace Corvane.Server.Tests;

/// <summary>A real connection that writes down every notice of <typeparamref name="TClient"/> in the order in which it came.</summary>
public sealed class Peer<TClient> : IAsyncDisposable
{
    readonly Channel<(string Name, object?[] Values)> notices = Channel.CreateUnbounded<(string, object?[])>();
    readonly HubConnection connection;

    public Peer(string address, string? ticket)
    {
        connection = new HubConnectionBuilder()
            .WithUrl(address, options => options.AccessTokenProvider = () => Task.FromResult(ticket))
            .AddMessagePackProtocol()
            .Build();
        foreach (var notice in typeof(TClient).GetMethods())
        {
            var types = notice.GetParameters().Select(p => p.ParameterType).ToArray();
            connection.On(notice.Name, types, (values, _) => notices.Writer.WriteAsync((notice.Name, values)).AsTask(), this);
        }
        connection.Closed += _ =>
        {
            notices.Writer.TryComplete();
            return Task.CompletedTask;
        };
    }

    public Task Open() => connection.StartAsync();

    public Task Send(string request, params object?[] values) => connection.SendCoreAsync(request, values);

    /// <summary>The values of the very next notice, which must be the one named.</summary>
    public async Task<object?[]> Next(string name)
    {
        var notice = await Any();
        Assert.Equal(name, notice.Name);
        return notice.Values;
    }

    public async Task<(string Name, object?[] Values)> Any()
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(60));
        return await notices.Reader.ReadAsync(patience.Token);
    }

    /// <summary>Waits until the server has ended the connection; notices before it are skipped.</summary>
    public async Task Ended()
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(60));
        await foreach (var _ in notices.Reader.ReadAllAsync(patience.Token))
        {
        }
    }

    public ValueTask DisposeAsync() => connection.DisposeAsync();
}
