/*
 * Receives the requests of one connection, checks their content through RealtimeLimits and passes
 * them to Rooms, or straight to the player's room for what happens inside it. SignalR makes a new
 * hub for each request, so the RoomPlayer lives in Context.Items from OnConnectedAsync on. Enter
 * must come first, and once only: the other requests go through Player, which throws before that.
 * An ArgumentException from here or further in makes RequestGuard end the connection.
 */
using Corvane.Server.Contract;
using Microsoft.AspNetCore.SignalR;

namespace Corvane.Server;

/// <summary>The door to the rooms: checks what comes in and hands it on. Where accounts are kept, everybody is called what its own says.</summary>
public sealed class RoomHub(Rooms rooms, Accounts? accounts = null) : Hub<IRoomClient>, IRoomServer
{
    RoomPlayer Connected => (RoomPlayer)Context.Items[nameof(RoomHub)]!;

    RoomPlayer Player => Connected.GameVersion.Length > 0 ? Connected : throw new ArgumentException("The player has not entered yet.");

    public override Task OnConnectedAsync()
    {
        Context.Items[nameof(RoomHub)] = new RoomPlayer(Context.UserIdentifier!, new(Clients.Caller, Context.Abort));
        return Task.CompletedTask;
    }

    public override Task OnDisconnectedAsync(Exception? exception)
    {
        // A connection that never entered, or was replaced by a newer one, is not the one listed
        // as online, so this leaves the rooms as they are.
        rooms.Disconnect(Connected);
        Connected.Outbox.Close();
        return Task.CompletedTask;
    }

    public Task Enter(string nickname, string gameVersion, Dictionary<string, object?> properties)
    {
        RealtimeLimits.Text(nickname, RealtimeLimits.NameLength, "The nickname");
        RealtimeLimits.Name(gameVersion, "The game version");
        if (Connected.GameVersion.Length > 0)
            throw new ArgumentException("The player has entered already.");
        // With accounts, the nickname sent is checked but not used; a user without a name there
        // gets an empty one.
        Connected.Nickname = accounts is null ? nickname : accounts.NameOf(Connected.UserId) ?? "";
        Connected.GameVersion = gameVersion;
        Connected.Properties.Merge(RealtimeLimits.Properties(properties));
        // Comes last, because it lists the player as online and sends Ready: version, name and
        // properties must be set by then.
        rooms.Connect(Connected);
        return Task.CompletedTask;
    }

    public Task JoinRandom(RoomFilter filter)
    {
        rooms.JoinRandom(Player, filter with { Properties = RealtimeLimits.Properties(filter.Properties) });
        return Task.CompletedTask;
    }

    public Task Join(string roomName)
    {
        RealtimeLimits.Name(roomName, "The room name");
        rooms.Join(Player, roomName);
        return Task.CompletedTask;
    }

    public Task Create(RoomOptions options)
    {
        rooms.Create(Player, RealtimeLimits.Options(options));
        return Task.CompletedTask;
    }

    public Task Leave()
    {
        rooms.Leave(Player);
        return Task.CompletedTask;
    }

    public Task SetAccess(bool open, bool visible)
    {
        // Outside a room this does nothing and is no error, as with the other requests meant for a
        // room: one may arrive just after the player has left.
        Player.Room?.SetAccess(Player, open, visible);
        return Task.CompletedTask;
    }

    public Task SetPlayerProperties(Dictionary<string, object?> changes)
    {
        changes = RealtimeLimits.Properties(changes);
        // In a room the change runs under its lock and is announced. Outside one there is nobody
        // to tell, and the values go along when the player next enters.
        if (Player.Room is { } room)
            room.SetPlayerProperties(Player, changes);
        else
            Player.Properties.Merge(changes);
        return Task.CompletedTask;
    }

    public Task SetRoomProperties(Dictionary<string, object?> changes)
    {
        Player.Room?.SetProperties(Player, RealtimeLimits.Properties(changes));
        return Task.CompletedTask;
    }

    public Task GiveMaster(int player)
    {
        Player.Room?.GiveMaster(Player, player);
        return Task.CompletedTask;
    }

    public Task CreateObject(int id, string template, float x, float y, float z)
    {
        RealtimeLimits.Name(template, "The template");
        RealtimeLimits.Position(x, y, z);
        // Whether the id belongs to this player and is unused is decided by the room. The null is
        // the streamed state, which stays empty until the first Stream.
        Player.Room?.Create(Player, new ObjectState(id, template, x, y, z, null));
        return Task.CompletedTask;
    }

    public Task DestroyObject(int id)
    {
        Player.Room?.Destroy(Player, id);
        return Task.CompletedTask;
    }

    public Task Call(int id, string name, string[] arguments)
    {
        RealtimeLimits.Call(name, arguments);
        Player.Room?.Call(Player, id, name, arguments);
        return Task.CompletedTask;
    }

    public Task Stream(int id, byte[] state)
    {
        RealtimeLimits.Stream(state);
        Player.Room?.Stream(Player, id, state);
        return Task.CompletedTask;
    }
}
