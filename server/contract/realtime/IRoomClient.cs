namespace Corvane.Server.Contract;

/// <summary>What the server tells a player about the rooms. Everybody in a room gets the same notices in the same order.</summary>
public interface IRoomClient
{
    /// <summary>The player may ask for a room: after entering, and after each room left.</summary>
    Task Ready(string userId);

    /// <summary>The same player has connected again elsewhere; this connection does nothing any more.</summary>
    Task Replaced();

    Task RandomJoinFailed(string reason);
    Task JoinFailed(string reason);
    Task CreateFailed(string reason);

    /// <summary>The player is in a room. The state holds everybody and everything there, the player itself included.</summary>
    Task Joined(RoomState room, int self, bool created);

    Task Left();
    Task PlayerEntered(PlayerState player);

    /// <summary>A player is gone, and its networked objects with it.</summary>
    Task PlayerLeft(int player);

    Task MasterSwitched(int player);
    Task AccessChanged(bool open, bool visible);

    /// <summary>The keys that a player wrote, equal values included. The writer gets the notice too.</summary>
    Task PlayerPropertiesChanged(int player, Dictionary<string, object?> changes);

    /// <summary>The keys that somebody wrote, equal values included. The writer gets the notice too.</summary>
    Task RoomPropertiesChanged(Dictionary<string, object?> changes);

    Task ObjectCreated(ObjectState created);
    Task ObjectDestroyed(int id);
    Task Called(int sender, int id, string name, string[] arguments);
    Task Streamed(int id, byte[] state);
}
