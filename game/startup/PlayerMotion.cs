using Corvane.Server.Contract;

namespace Corvane;

/// <summary>
/// Lets everybody in a room see a player's object move. The owner sends where it is, where it looks and how fast it goes; the copies play that a moment later,
/// from one state to the next, so that they move as evenly as the original.
/// </summary>
public sealed class PlayerMotion : Component, IStreamed
{
    /// <summary>How far the copies are behind, in seconds: a little more than the time between two states.</summary>
    const double Lag = 0.16;

    /// <summary>After a rest the first state shows a step that has only just been made.</summary>
    const double LongestStep = 0.12;

    /// <summary>For how long a copy runs on when the next state is late.</summary>
    const double LongestGuess = 0.15;

    /// <summary>Whoever is farther away than this from one state to the next was put there.</summary>
    const float LongestWay = 18;

    readonly record struct State(double Time, Vector3 Position, float Yaw, float Speed)
    {
        public bool IsSound => double.IsFinite(Time) && float.IsFinite(Yaw + Speed) && RealtimeLimits.IsInWorld(Position.X, Position.Y, Position.Z);
    }

    readonly Queue<State> coming = [];

    /// <summary>What the owner's clock was behind the one here with each of the last messages, and the way that they took.</summary>
    readonly double[] delays = [.. Enumerable.Repeat(double.PositiveInfinity, 10)];

    int messages;
    RoomObject shared = null!;
    CharacterMover mover = null!;
    State last, sent;
    bool hasState;

    /// <summary>The least of the delays: that of the fastest message.</summary>
    double clock;

    void IStreamed.Write(BinaryWriter state)
    {
        // Only a change gets a new time, so that nothing is sent while the player stands.
        var now = new State(sent.Time, Place.Position, Place.Yaw, mover.Velocity.Length());
        if (now != sent) sent = now with { Time = App.Time.RealNow };
        state.Write(sent.Time);
        state.Write(sent.Position.X);
        state.Write(sent.Position.Y);
        state.Write(sent.Position.Z);
        state.Write(sent.Yaw);
        state.Write(sent.Speed);
    }

    void IStreamed.Read(BinaryReader state)
    {
        var next = new State(state.ReadDouble(), new Vector3(state.ReadSingle(), state.ReadSingle(), state.ReadSingle()), state.ReadSingle(),
            state.ReadSingle());
        if (!next.IsSound) return;
        if (!hasState)
        {
            // The server may have kept this one for long, so it tells nothing about the clock.
            hasState = true;
            Jump(next, isSeen: false);
            return;
        }
        delays[messages++ % delays.Length] = App.Time.RealNow - next.Time;
        clock = delays.Min();
        coming.Enqueue(next);
    }

    protected override void OnCreated() => (shared, mover) = (Get<RoomObject>()!, Get<CharacterMover>()!);

    protected override void OnFrame()
    {
        if (!hasState || shared.IsMine) return;
        var now = App.Time.RealNow - clock - Lag;
        while (coming.TryPeek(out var next) && next.Time <= now)
        {
            coming.Dequeue();
            if (IsFar(next)) Jump(next, isSeen: true);
            last = next;
        }
        if (coming.TryPeek(out var ahead) && !IsFar(ahead)) Approach(ahead, now);
        else RunOn(now);
    }

    bool IsFar(State next) => Vector3.Distance(last.Position, next.Position) > LongestWay;

    void Approach(State next, double now)
    {
        var from = Math.Max(last.Time, next.Time - LongestStep);
        var part = (float)Math.Clamp((now - from) / (next.Time - from), 0, 1);
        Place.Position = Vector3.Lerp(last.Position, next.Position, part);
        Place.Yaw = last.Yaw + Turn.Difference(last.Yaw, next.Yaw) * part;
    }

    void RunOn(double now)
    {
        Place.Yaw = last.Yaw;
        Place.Position = last.Position + Place.Forward * (last.Speed * (float)Math.Clamp(now - last.Time, 0, LongestGuess));
    }

    void Jump(State to, bool isSeen)
    {
        if (isSeen) ShowTeleport();
        last = to;
        (Place.Position, Place.Yaw) = (to.Position, to.Yaw);
        if (isSeen) ShowTeleport();
    }

    void ShowTeleport() => GetBelow<HeroUnit>()?.teleportEffect.Create(Place.Position);
}
