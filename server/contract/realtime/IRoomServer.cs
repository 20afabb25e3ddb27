namespace Corvane.Server.Contract;

/// <summary>
/// What a player may ask of the rooms. Every request is handled in the order in which it was sent and answered, if at all,
/// by a notice of <see cref="IRoomClient"/>. The ticket that opened the connection says who asks.
/// </summary>
public interface IRoomServer
{
    /// <summary>The path under which the server offers this.</summary>
    const string Path = "/realtime/rooms";

    /// <summary>The first request of every connection. Players of different game versions never meet.</summary>
    Task Enter(string nickname, string gameVersion, Dictionary<string, object?> properties);

    Task JoinRandom(RoomFilter filter);
    Task Join(string roomName);
    Task Create(RoomOptions options);
    Task Leave();

    /// <summary>Opens or closes the room to newcomers and shows or hides it from random joins. Only the master can.</summary>
    Task SetAccess(bool open, bool visible);

    /// <summary>Merges into the properties of the player who asks; null removes a key.</summary>
    Task SetPlayerProperties(Dictionary<string, object?> changes);

    /// <summary>Merges into the properties of the room; null removes a key.</summary>
    Task SetRoomProperties(Dictionary<string, object?> changes);

    /// <summary>Hands the master role on. Only the master can, and the one who has just given it away may still correct the choice.</summary>
    Task GiveMaster(int player);

    /// <summary>Creates a networked object. Its id comes from <see cref="ObjectState.IdOf"/>.</summary>
    Task CreateObject(int id, string template, float x, float y, float z);

    Task DestroyObject(int id);

    /// <summary>Runs a named call on an object at everybody else in the room.</summary>
    Task Call(int id, string name, string[] arguments);

    /// <summary>Sends the observed state of an own object to everybody else; late joiners get the last one.</summary>
    Task Stream(int id, byte[] state);
}
