using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>A player connected to the chat.</summary>
public sealed class ChatUser(string userId, Outbox<IChatClient> outbox)
{
    public string UserId => userId;
    public Outbox<IChatClient> Outbox => outbox;

    /// <summary>Empty until the player has entered.</summary>
    public string GameVersion { get; set; } = "";

    public string Name { get; set; } = "";
}
