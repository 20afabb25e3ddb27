namespace Corvane.Server.Contract;

/// <summary>What the chat tells a player. The server stamps every sender.</summary>
public interface IChatClient
{
    Task Ready(string userId);
    /// <summary>The same player has connected again elsewhere; this connection does nothing any more.</summary>
    Task Replaced();

    /// <summary>The name is that of the sender's account, whatever the text says.</summary>
    Task Published(string channel, string sender, string name, string text);
    Task PrivateReceived(string sender, string text);

    /// <summary>A watched player has announced its status, or is gone (<see cref="ChatStatus.Offline"/>).</summary>
    Task StatusChanged(string userId, int status, bool? message);
}
