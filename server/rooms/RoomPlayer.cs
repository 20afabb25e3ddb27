using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>A connected player as the rooms see it. The properties stay with the player from room to room.</summary>
public sealed class RoomPlayer(string userId, Outbox<IRoomClient> outbox)
{
    public string UserId => userId;
    public Outbox<IRoomClient> Outbox => outbox;
    public string Nickname { get; set; } = "";

    /// <summary>Empty until the player has entered.</summary>
    public string GameVersion { get; set; } = "";

    public Dictionary<string, object?> Properties { get; set; } = [];
    public Room? Room { get; set; }

    /// <summary>What the player has last looked for in vain.</summary>
    public RoomFilter? Wanted { get; set; }

    public int Number { get; set; }

    public PlayerState State => new(Number, userId, Nickname, new(Properties));
}
