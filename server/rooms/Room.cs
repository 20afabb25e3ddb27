/*
 * Keeps the state of one room and passes each change on to the outboxes of the players in it.
 * Rooms calls Enter and Leave while it holds its own lock, and RoomHub calls the rest directly, so
 * the room's lock is taken inside that of Rooms; code in here must not call back into Rooms, or
 * two threads could wait for each other. The public methods that change something take the lock,
 * check the sender, change the state and then tell the players. Appoint, TellAll and TellOthers
 * rely on their caller holding the lock.
 */
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>
/// One room: its players, properties and networked objects. Every change and the notice of it happen under one lock,
/// so that all players hear everything in the same order and a newcomer's first picture fits the notices that follow it.
/// </summary>
public sealed class Room(string name, string gameVersion, RoomPlayer creator, RoomOptions options)
{
    readonly Lock gate = new();
    readonly List<RoomPlayer> players = [];
    readonly Dictionary<string, object?> properties = new(options.Properties);
    readonly Dictionary<int, ObjectState> objects = [];
    bool open = options.Open;
    bool visible = options.Visible;
    RoomPlayer? master;
    /// <summary>
    /// Whoever last handed the role on may still redirect it, until it leaves or the role changes
    /// hands without it.
    /// </summary>
    RoomPlayer? formerMaster;

    public string Name => name;
    public string GameVersion => gameVersion;
    public string CreatorId => creator.UserId;
    public int KeptEmptyMilliseconds => options.KeptEmptyMilliseconds;
    public bool IsEmpty => players.Count == 0;

    /// <summary>How many players have ever entered; the last one's number.</summary>
    public int Visits { get; private set; }

    /// <summary>Why nobody can enter now, or nothing.</summary>
    public string? Refusal => !open ? "The room is closed." : players.Count >= options.MaxPlayers ? "The room is full." : null;

    /// <summary>
    /// A filter key outside LobbyKeys rules the room out, and so does a lobby key whose values
    /// differ; one missing on both sides counts as equal. Equals compares types too: an int 2 does
    /// not match a long 2.
    /// </summary>
    public bool Matches(RoomFilter filter)
    {
        lock (gate)
        {
            return visible && Refusal is null && options.MaxPlayers == filter.MaxPlayers
                && filter.Properties.Keys.All(options.LobbyKeys.Contains)
                && options.LobbyKeys.All(key => Equals(properties.GetValueOrDefault(key), filter.Properties.GetValueOrDefault(key)));
        }
    }

    public void Enter(RoomPlayer player, bool created = false)
    {
        lock (gate)
        {
            // Numbers are not reused: when players 1 and 2 have been here and 1 has left, the next
            // is 3. Object ids carry their owner's number, so it must be set before State is read
            // below.
            player.Number = ++Visits;
            player.Room = this;
            var newcomer = player.State;
            // Told before the newcomer joins the list, so it does not hear of itself; it finds
            // itself in the picture sent by Joined.
            TellAll(client => client.PlayerEntered(newcomer));
            players.Add(player);
            master ??= player;
            var state = new RoomState(name, options.MaxPlayers, open, visible, master.Number,
                new(properties), [.. players.Select(p => p.State)], [.. objects.Values]);
            player.Outbox.Send(client => client.Joined(state, newcomer.Number, created));
        }
    }

    public void Leave(RoomPlayer player)
    {
        lock (gate)
        {
            player.Room = null;
            players.Remove(player);
            // The leaver's objects go without a notice of their own: the others hear only
            // PlayerLeft. The ids are gathered first, so the table is not changed while it is
            // being walked.
            foreach (var id in objects.Keys.Where(id => ObjectState.OwnerOf(id) == player.Number).ToArray())
                objects.Remove(id);
            TellAll(client => client.PlayerLeft(player.Number));
            if (player == formerMaster)
                formerMaster = null;
            // The list is in order of entry, so the role falls to whoever has been here longest:
            // of 1, 2 and 3, when 1 leaves, it is 2. With nobody left, the master becomes null and
            // the next to enter takes the role.
            if (player == master)
                Appoint(players.FirstOrDefault(), by: null);
        }
    }

    public void SetAccess(RoomPlayer sender, bool open, bool visible)
    {
        lock (gate)
        {
            if (sender != master)
                return;
            this.open = open;
            this.visible = visible;
            TellAll(client => client.AccessChanged(open, visible));
        }
    }

    public void SetProperties(RoomPlayer sender, Dictionary<string, object?> changes)
    {
        lock (gate)
        {
            // The hub has read the sender's room before this lock was taken, and a newer
            // connection of the same user may have removed the sender since.
            if (sender.Room != this)
                return;
            // Merge checks the limit before it writes, so when it throws, the table is unchanged
            // and no notice goes out.
            properties.Merge(changes);
            TellAll(client => client.RoomPropertiesChanged(changes));
        }
    }

    public void SetPlayerProperties(RoomPlayer sender, Dictionary<string, object?> changes)
    {
        lock (gate)
        {
            sender.Properties.Merge(changes);
            TellAll(client => client.PlayerPropertiesChanged(sender.Number, changes));
        }
    }

    public void GiveMaster(RoomPlayer sender, int number)
    {
        lock (gate)
        {
            var heir = players.Find(p => p.Number == number);
            // If 1 gives the role to 2, 1 may still pass it to 3. Once 2 gives it away, 2 is the
            // former master and 1 has no say any more.
            if (heir is not null && heir != master && (sender == master || sender == formerMaster))
                Appoint(heir, by: sender);
        }
    }

    public void Create(RoomPlayer sender, ObjectState created)
    {
        lock (gate)
        {
            if (sender.Room != this)
                return;
            // The exception reaches RequestGuard, which disconnects the player; the other refusals
            // in this class are silent.
            if (ObjectState.OwnerOf(created.Id) != sender.Number || !objects.TryAdd(created.Id, created))
                throw new ArgumentException($"Object {created.Id} is not free for player {sender.Number}.");
            TellOthers(sender, client => client.ObjectCreated(created));
        }
    }

    public void Destroy(RoomPlayer sender, int id)
    {
        lock (gate)
        {
            if (Owns(sender, id) && objects.Remove(id))
                TellOthers(sender, client => client.ObjectDestroyed(id));
        }
    }

    public void Call(RoomPlayer sender, int id, string call, string[] arguments)
    {
        lock (gate)
        {
            // Ownership is not asked for: whoever is in the room may call on an object that
            // exists.
            if (sender.Room == this && objects.ContainsKey(id))
                TellOthers(sender, client => client.Called(sender.Number, id, call, arguments));
        }
    }

    public void Stream(RoomPlayer sender, int id, byte[] state)
    {
        lock (gate)
        {
            if (!Owns(sender, id) || !objects.TryGetValue(id, out var streamed))
                return;
            // The last state is kept with the object, so that a newcomer receives it in the room's
            // picture.
            objects[id] = streamed with { Stream = state };
            TellOthers(sender, client => client.Streamed(id, state));
        }
    }

    bool Owns(RoomPlayer sender, int id) => sender.Room == this && ObjectState.OwnerOf(id) == sender.Number;

    void Appoint(RoomPlayer? heir, RoomPlayer? by)
    {
        master = heir;
        formerMaster = by;
        if (heir is not null)
            TellAll(client => client.MasterSwitched(heir.Number));
    }

    void TellAll(Func<IRoomClient, Task> notice) => TellOthers(null, notice);

    /// <summary>
    /// A null sender equals no player in the list, which is how TellAll reaches everybody.
    /// </summary>
    void TellOthers(RoomPlayer? sender, Func<IRoomClient, Task> notice)
    {
        foreach (var player in players)
        {
            if (player != sender)
                player.Outbox.Send(notice);
        }
    }
}
