namespace Corvane.Server.Contract;

/// <summary>What a player may ask of the chat. The ticket that opened the connection says who speaks.</summary>
public interface IChatServer
{
    /// <summary>The path under which the server offers this.</summary>
    const string Path = "/realtime/chat";

    /// <summary>The first request of every connection. Players of different game versions do not hear each other.</summary>
    Task Enter(string gameVersion);

    Task Subscribe(string[] channels);
    Task Unsubscribe(string[] channels);

    /// <summary>Says something to everybody on a channel; the speaker hears it too. Who is not on the channel is not heard there.</summary>
    Task Publish(string channel, string text);

    /// <summary>Says something to one player; the speaker gets an echo.</summary>
    Task SendPrivate(string userId, string text);

    /// <summary>Announces the own status to everybody who watches it.</summary>
    Task SetStatus(int status, bool? message);

    /// <summary>Adds players whose status changes are wanted.</summary>
    Task Watch(string[] userIds);
}
