/*
 * Matches players with rooms under one lock, which covers the list of rooms, who is online and the
 * moves into and out of a room. Connect lists a player; JoinRandom, Join and Create then either
 * enter a room or send the reason for refusing. A search in vain is remembered in Wanted, which
 * Create reads. When the last player leaves, the room stays listed for a while, and
 * RemoveUnlessVisited takes it out unless somebody has come in meanwhile.
 */
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>
/// All rooms and who is connected to them: finds, creates, keeps and removes rooms. A player has one connection; a newer one takes the place of the older.
/// </summary>
public sealed class Rooms
{
    const int KeptEmptyPerCreator = 4;

    readonly Lock gate = new();
    /// <summary>
    /// In order of creation, since rooms are added at the end: both Find methods return the oldest
    /// match, and ForgetOldest relies on this too.
    /// </summary>
    readonly List<Room> rooms = [];
    readonly Dictionary<string, RoomPlayer> online = [];

    public void Connect(RoomPlayer player)
    {
        lock (gate)
        {
            // The older connection leaves its room before the newer is listed, so a user is not in
            // two rooms at once.
            if (online.GetValueOrDefault(player.UserId) is { } older)
            {
                LeaveRoom(older);
                older.Outbox.Send(client => client.Replaced());
            }
            online[player.UserId] = player;
            player.Outbox.Send(client => client.Ready(player.UserId));
        }
    }

    public void Disconnect(RoomPlayer player)
    {
        lock (gate)
        {
            if (!IsOnline(player))
                return;
            LeaveRoom(player);
            online.Remove(player.UserId);
        }
    }

    public void JoinRandom(RoomPlayer player, RoomFilter filter)
    {
        lock (gate)
        {
            var room = Find(player.GameVersion, filter);
            player.Wanted = room is null ? filter : null;
            // Busy comes first, then the result of the search. No refusal therefore means that a
            // room was found, which is why room! holds below.
            if ((Busy(player) ?? (room is null ? "No room is free." : null)) is { } refusal)
                player.Outbox.Send(client => client.RandomJoinFailed(refusal));
            else
                room!.Enter(player);
        }
    }

    public void Join(RoomPlayer player, string name)
    {
        lock (gate)
        {
            var room = Find(player.GameVersion, name);
            if ((Busy(player) ?? (room is null ? "There is no such room." : room.Refusal)) is { } refusal)
                player.Outbox.Send(client => client.JoinFailed(refusal));
            else
                room!.Enter(player);
        }
    }

    /// <summary>
    /// Whoever opens a room because none was free gets into the one that somebody else has opened for the same reason meanwhile:
    /// two who arrive at the same moment would each wait for the other alone.
    /// </summary>
    public void Create(RoomPlayer player, RoomOptions options)
    {
        lock (gate)
        {
            var name = options.Name ?? Guid.NewGuid().ToString("N");
            // Names are unique within one game version only; two versions may each have a room of
            // the same name.
            if ((Busy(player) ?? (Find(player.GameVersion, name) is null ? null : "The room exists already.")) is { } refusal)
            {
                player.Outbox.Send(client => client.CreateFailed(refusal));
                return;
            }
            var room = new Room(name, player.GameVersion, player, options);
            // The new room is not listed yet, so Find can only return somebody else's. If A and B
            // both searched in vain and A has created a room, B's Create enters A's and drops its
            // own. A room that was given a name, or would not suit the player's own search, is
            // opened regardless.
            if (options.Name is null && player.Wanted is { } wanted && room.Matches(wanted) && Find(player.GameVersion, wanted) is { } opened)
            {
                opened.Enter(player);
                return;
            }
            // Must run before the new room is added, which is still empty and would be counted
            // among the kept ones.
            ForgetOldest(player.UserId);
            rooms.Add(room);
            room.Enter(player, created: true);
        }
    }

    /// <summary>Brings the player back among the rooms, also when it was in none.</summary>
    public void Leave(RoomPlayer player)
    {
        lock (gate)
        {
            if (LeaveRoom(player))
                player.Outbox.Send(client => client.Left());
            player.Outbox.Send(client => client.Ready(player.UserId));
        }
    }

    /// <summary>
    /// Compares the connection's own player object, not the user id, so a replaced connection no
    /// longer counts as online.
    /// </summary>
    bool IsOnline(RoomPlayer player) => online.GetValueOrDefault(player.UserId) == player;

    string? Busy(RoomPlayer player) => !IsOnline(player) ? "The player is not connected." : player.Room is not null ? "The player is in a room already." : null;

    Room? Find(string gameVersion, RoomFilter filter) => rooms.Find(r => r.GameVersion == gameVersion && r.Matches(filter));

    Room? Find(string gameVersion, string name) => rooms.Find(r => r.GameVersion == gameVersion && r.Name == name);

    bool LeaveRoom(RoomPlayer player)
    {
        if (player.Room is not { } room)
            return false;
        room.Leave(player);
        if (room.IsEmpty)
            _ = RemoveUnlessVisited(room);
        return true;
    }

    async Task RemoveUnlessVisited(Room room)
    {
        // Read before the first await, so still under the caller's lock: nobody can enter between
        // the room's emptying and this count.
        var visits = room.Visits;
        await Task.Delay(room.KeptEmptyMilliseconds);
        lock (gate)
        {
            // Asking only whether the room is empty would not do. If it emptied at 3 visits and a
            // fourth player came and went, this wait finds 4 and does nothing; the wait begun by
            // that later leaving decides.
            if (room.Visits == visits)
                rooms.Remove(room);
        }
    }

    void ForgetOldest(string creatorId)
    {
        // With four empty rooms of this creator, the one created first goes. Its pending wait
        // later finds nothing to remove, which does no harm.
        var kept = rooms.Where(r => r.IsEmpty && r.CreatorId == creatorId).ToArray();
        if (kept.Length >= KeptEmptyPerCreator)
            rooms.Remove(kept[0]);
    }
}
