using Corvane.Server.Contract;

namespace Corvane;

/// <summary>
/// Makes an object one that everybody in the room has a copy of; it lasts as long as the room, whatever scene is loaded.
/// Calls by name and the state of its <see cref="IStreamed"/> components reach all copies. Without a room the object plays alone: calls to everyone then run
/// here only.
/// </summary>
public sealed class RoomObject : Component
{
    const float SecondsBetweenStates = 0.1f;

    readonly Dictionary<string, (int Arguments, Action<RemoteCall> Handler)> handlers = [];
    readonly List<IStreamed> streamed = [];
    readonly MemoryStream buffer = new();
    readonly BinaryWriter writer;
    byte[] lastState = [];
    double nextState;
    RealtimeClient? client;

    public RoomObject() => writer = new BinaryWriter(buffer);

    /// <summary>Raised once, when the object stands in a room: the moment to dress it as its owner's.</summary>
    public event Action? Entered;

    /// <summary>Whose object it is; nobody's without a room.</summary>
    public RealtimePlayer? Owner { get; private set; }

    public bool IsMine => Owner is { IsLocal: true };
    internal int Id { get; private set; }

    /// <summary>Names what may be called on this object from afar, and with how many arguments. Nothing else can be.</summary>
    public void Handle(string name, int arguments, Action<RemoteCall> handler) => handlers.Add(name, (arguments, handler));

    /// <summary>Runs a call on every copy. The one here does not wait for the server.</summary>
    public void CallEveryone(string name, params string[] arguments)
    {
        CallOthers(name, arguments);
        Receive(name, new RemoteCall(client?.LocalPlayer, arguments));
    }

    public void CallOthers(string name, params string[] arguments)
    {
        RealtimeLimits.Call(name, arguments);
        client?.Call(this, name, arguments);
    }

    internal void Enter(RealtimeClient client, int id, RealtimePlayer owner)
    {
        (this.client, Id, Owner) = (client, id, owner);
        Object.CollectBelow(streamed, withInactive: true);
        Entered.Raise();
    }

    /// <summary>A call that no copy of the game would send is ignored.</summary>
    internal void Receive(string name, RemoteCall call)
    {
        if (handlers.TryGetValue(name, out var known) && known.Arguments == call.Arguments.Length)
            known.Handler(call);
    }

    internal void Read(byte[] state)
    {
        using var reader = new BinaryReader(new MemoryStream(state));
        try
        {
            foreach (var part in streamed)
                part.Read(reader);
        }
        catch (EndOfStreamException)
        {
            Log.Warning($"{Owner?.UserId} sent a state of {Object} that is too short");
        }
    }

    protected override void OnCreated() => Object.IsKept = true;

    protected override void OnFrame()
    {
        if (!IsMine || streamed.Count == 0 || App.Time.RealNow < nextState)
            return;
        nextState = App.Time.RealNow + SecondsBetweenStates;
        buffer.SetLength(0);
        foreach (var part in streamed)
            part.Write(writer);
        if (buffer.GetBuffer().AsSpan(0, (int)buffer.Length).SequenceEqual(lastState))
            return;
        lastState = buffer.ToArray();
        client!.Stream(this, lastState);
    }
}
