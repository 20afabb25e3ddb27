namespace Corvane.Server;

/// <summary>The real-time half of the server: rooms and chat. The host adds it once, beside its own requests, on the same port.</summary>
public static class Realtime
{
    /// <summary>Adds everything that rooms and chat need. The host registers <see cref="Tickets"/>.</summary>
    public static void AddServices(IServiceCollection services)
    {
        services.AddSignalR().AddMessagePackProtocol();
    }

    /// <summary>Opens the real-time addresses.</summary>
    public static void Map(WebApplication app)
    {
    }
}
