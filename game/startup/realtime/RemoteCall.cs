namespace Corvane;

/// <summary>A call that arrived at a <see cref="RoomObject"/>: who sent it (nobody, when the game plays without a room) and its arguments.</summary>
public readonly record struct RemoteCall(RealtimePlayer? Sender, string[] Arguments)
{
    public string this[int index] => Arguments[index];
}
