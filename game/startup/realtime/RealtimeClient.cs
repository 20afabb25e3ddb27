using Corvane.Server.Contract;

namespace Corvane;

/// <summary>
/// The game's connection to the rooms. Requests return at once; what comes of them arrives as an event, on the main thread in a later frame
/// and in the order in which it happened. After <see cref="Leave"/> nothing more is reported of the old room or request but its end.
/// </summary>
public sealed class RealtimeClient
{
    readonly RoomObjects objects;
    ServerLink? link;

    public RealtimeClient() => objects = new RoomObjects(this);

    /// <summary>Connected and in no room: after connecting, and after each room left.</summary>
    public event Action? Ready;

    public event Action? Joined;
    public event Action<string>? RandomJoinFailed;
    public event Action<string>? JoinFailed;
    public event Action<string>? CreateFailed;
    public event Action? Left;
    public event Action<DisconnectCause>? Disconnected;
    public event Action<RealtimePlayer>? PlayerEntered;
    public event Action<RealtimePlayer>? PlayerLeft;

    /// <summary>The keys that a player has written, null for removed ones. The writer gets the event too, and equal values raise it as well.</summary>
    public event Action<RealtimePlayer, IReadOnlyDictionary<string, object?>>? PlayerPropertiesChanged;

    /// <summary>The keys that somebody has written on the room, null for removed ones.</summary>
    public event Action<IReadOnlyDictionary<string, object?>>? RoomPropertiesChanged;

    public RealtimeState State { get; private set; }
    public bool IsConnected => State > RealtimeState.Connecting;
    public RealtimeRoom? Room { get; private set; }
    public bool IsMaster => Room?.Master == LocalPlayer;

    /// <summary>The player of this device. Its properties stay with it from room to room and from connection to connection.</summary>
    public RealtimePlayer LocalPlayer { get; } = new(isLocal: true);

    /// <summary>The version it last connected with. Players of different versions never meet.</summary>
    public string GameVersion { get; private set; } = "";

    /// <summary>The name that others see, from the next connection on.</summary>
    public string Nickname
    {
        get => LocalPlayer.Nickname;
        set => LocalPlayer.Nickname = value;
    }

    /// <summary>The server's address, as the login found it.</summary>
    public string Server { get; set; } = "";

    /// <summary>The login's proof of who connects.</summary>
    public string Ticket { get; set; } = "";

    public void Connect(string gameVersion)
    {
        if (State != RealtimeState.Disconnected)
            throw new InvalidOperationException($"The real-time client is {State} already.");
        State = RealtimeState.Connecting;
        GameVersion = gameVersion;
        link = new ServerLink(Server + IRoomServer.Path, Ticket);
        link.Ended += End;
        ListenForAnswers(link);
        ListenToRoom(link);
        link.Open(nameof(IRoomServer.Enter), Nickname, gameVersion, LocalPlayer.Properties.ToDictionary(p => p.Key, p => (object?)p.Value));
    }

    /// <summary>Ends the connection; everything that belonged to the room goes.</summary>
    public void Disconnect()
    {
        objects.DestroyAll(_ => true);
        if (link is null)
            return;
        link.Close();
        (link, Room, State) = (null, null, RealtimeState.Disconnected);
        App.Mailbox.Post(() => Disconnected.Raise(DisconnectCause.Requested));
    }

    /// <summary>Ends the connection, which is not to come back by itself.</summary>
    public void GiveUp(DisconnectCause cause)
    {
        link?.Close();
        End(cause);
    }

    /// <summary>Waits, briefly, until everything sent so far has left this machine.</summary>
    public void Flush() => link?.Flush();

    /// <summary>Looks for a room of exactly this size and exactly these lobby properties.</summary>
    public void JoinRandom(RoomFilter filter) => AskForRoom(nameof(IRoomServer.JoinRandom), filter);

    public void Join(string roomName) => AskForRoom(nameof(IRoomServer.Join), roomName);

    public void Create(RoomOptions options) => AskForRoom(nameof(IRoomServer.Create), RealtimeLimits.Options(options));

    /// <summary>Gives up the room, or the request for one. <see cref="Ready"/> follows.</summary>
    public void Leave()
    {
        if (!IsConnected || State == RealtimeState.Leaving)
            return;
        State = RealtimeState.Leaving;
        link!.Ask(nameof(IRoomServer.Leave));
    }

    /// <summary>Opens or closes the room for newcomers and shows or hides it from random joins. Counts from the master only.</summary>
    public void SetAccess(bool isOpen, bool isVisible) => link?.Send(nameof(IRoomServer.SetAccess), isOpen, isVisible);

    /// <summary>Asks that a player become master. Counts from the master, and from who has just given the role away.</summary>
    public void GiveMaster(RealtimePlayer player) => link?.Send(nameof(IRoomServer.GiveMaster), player.Number);

    /// <summary>Writes a property of the local player; null removes it. Without a connection the next one brings it along.</summary>
    public void SetPlayerProperty(string key, object? value)
    {
        var changes = RealtimeLimits.Properties(new() { [key] = value });
        LocalPlayer.Merge(changes);
        link?.Send(nameof(IRoomServer.SetPlayerProperties), changes);
    }

    /// <summary>Writes a property of the room; null removes it. It has its new value once the server announces it.</summary>
    public void SetRoomProperty(string key, object? value) =>
        link?.Send(nameof(IRoomServer.SetRoomProperties), RealtimeLimits.Properties(new() { [key] = value }));

    /// <summary>Makes an object that everybody in the room gets a copy of. The one here is complete when the call returns.</summary>
    public RoomObject CreateObject(Template template, Vector3 position)
    {
        if (Room is null || template.Get<RoomObject>() is null)
            throw new InvalidOperationException($"{template} needs a room and a {nameof(RoomObject)} to be shared.");
        var id = objects.FreeId(LocalPlayer);
        // Sent before the object begins, so that the others have it before anything that it publishes.
        link!.Send(nameof(IRoomServer.CreateObject), id, template.Name, position.X, position.Y, position.Z);
        return objects.Create(template, position, id, LocalPlayer);
    }

    public void DestroyObject(RoomObject shared)
    {
        link?.Send(nameof(IRoomServer.DestroyObject), shared.Id);
        objects.Destroy(shared.Id);
    }

    internal void Call(RoomObject shared, string name, string[] arguments) => link?.Send(nameof(IRoomServer.Call), shared.Id, name, arguments);

    internal void Stream(RoomObject shared, byte[] state)
    {
        RealtimeLimits.Stream(state);
        // What is written on the way out belongs to the next room already.
        if (State == RealtimeState.InRoom) link?.Send(nameof(IRoomServer.Stream), shared.Id, state);
    }

    void AskForRoom(string request, object value)
    {
        if (State != RealtimeState.Ready)
            throw new InvalidOperationException($"No room can be asked for while the real-time client is {State}.");
        State = RealtimeState.Joining;
        link!.Ask(request, value);
    }

    void ListenForAnswers(ServerLink link)
    {
        link.OnAnswer<string>(nameof(IRoomClient.Ready), OnReady);
        link.OnAnswer<RoomState, int, bool>(nameof(IRoomClient.Joined), OnJoined);
        link.OnAnswer<string>(nameof(IRoomClient.RandomJoinFailed), reason => OnFailed(RandomJoinFailed, reason));
        link.OnAnswer<string>(nameof(IRoomClient.JoinFailed), reason => OnFailed(JoinFailed, reason));
        link.OnAnswer<string>(nameof(IRoomClient.CreateFailed), reason => OnFailed(CreateFailed, reason));
        link.On(nameof(IRoomClient.Replaced), () => GiveUp(DisconnectCause.Replaced));
    }

    void ListenToRoom(ServerLink link)
    {
        link.On(nameof(IRoomClient.Left), OnLeft);
        link.On<PlayerState>(nameof(IRoomClient.PlayerEntered), OnPlayerEntered);
        link.On<int>(nameof(IRoomClient.PlayerLeft), OnPlayerLeft);
        link.On<int>(nameof(IRoomClient.MasterSwitched), OnMasterSwitched);
        link.On<bool, bool>(nameof(IRoomClient.AccessChanged), OnAccessChanged);
        link.On<int, Dictionary<string, object?>>(nameof(IRoomClient.PlayerPropertiesChanged), OnPlayerPropertiesChanged);
        link.On<Dictionary<string, object?>>(nameof(IRoomClient.RoomPropertiesChanged), OnRoomPropertiesChanged);
        link.On<ObjectState>(nameof(IRoomClient.ObjectCreated), OnObjectCreated);
        link.On<int>(nameof(IRoomClient.ObjectDestroyed), objects.Destroy);
        link.On<int, int, string, string[]>(nameof(IRoomClient.Called), (sender, id, name, arguments) =>
            objects.Find(id)?.Receive(name, new RemoteCall(Room?.Find(sender), arguments)));
        link.OnState(nameof(IRoomClient.Streamed), OnStreamed);
    }

    void OnReady(string userId)
    {
        LocalPlayer.UserId = userId;
        State = RealtimeState.Ready;
        Ready.Raise();
    }

    void OnJoined(RoomState state, int self, bool _)
    {
        if (State != RealtimeState.Joining)
            return;
        // What a lost connection left standing makes room for its successor.
        objects.DestroyAll(_ => true);
        State = RealtimeState.InRoom;
        Room = new RealtimeRoom(state, LocalPlayer, self);
        Joined.Raise();
        foreach (var existing in state.Objects)
            OnObjectCreated(existing);
    }

    void OnFailed(Action<string>? failed, string reason)
    {
        if (State != RealtimeState.Joining)
            return;
        State = RealtimeState.Ready;
        failed.Raise(reason);
    }

    void OnLeft()
    {
        if (Room is null)
            return;
        objects.DestroyAll(_ => true);
        Room = null;
        Left.Raise();
    }

    /// <summary>The own object stays where it stood until the next room, so that a short loss looks like one.</summary>
    void End(DisconnectCause cause)
    {
        objects.DestroyAll(shared => !shared.IsMine);
        (link, Room, State) = (null, null, RealtimeState.Disconnected);
        Disconnected.Raise(cause);
    }

    void OnPlayerEntered(PlayerState state)
    {
        if (Room is { } room)
            PlayerEntered.Raise(room.Add(new RealtimePlayer(isLocal: false), state));
    }

    void OnPlayerLeft(int number)
    {
        if (Room?.Find(number) is not { } player)
            return;
        Room.Remove(player);
        PlayerLeft.Raise(player);
        objects.DestroyAll(shared => shared.Owner == player);
    }

    void OnMasterSwitched(int number)
    {
        if (Room?.Find(number) is { } player)
            Room.Master = player;
    }

    void OnAccessChanged(bool isOpen, bool isVisible)
    {
        if (Room is { } room)
            (room.IsOpen, room.IsVisible) = (isOpen, isVisible);
    }

    void OnPlayerPropertiesChanged(int number, Dictionary<string, object?> changes)
    {
        if (Room?.Find(number) is not { } player)
            return;
        changes = RealtimeLimits.Properties(changes);
        // The own table is ahead of the server's notices.
        if (!player.IsLocal)
            player.Merge(changes);
        PlayerPropertiesChanged.Raise(player, changes);
    }

    void OnRoomPropertiesChanged(Dictionary<string, object?> changes)
    {
        if (Room is not { } room)
            return;
        changes = RealtimeLimits.Properties(changes);
        room.Merge(changes);
        RoomPropertiesChanged.Raise(changes);
    }

    void OnObjectCreated(ObjectState state)
    {
        if (State == RealtimeState.InRoom && Room!.Find(ObjectState.OwnerOf(state.Id)) is { } owner)
            objects.Copy(state, owner);
    }

    /// <summary>On the way out the game reads states as the next room has them: those of a duel hold more than those of a hub.</summary>
    void OnStreamed(int id, byte[] state)
    {
        if (State == RealtimeState.InRoom) objects.Find(id)?.Read(state);
    }
}
