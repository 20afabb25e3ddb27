namespace Corvane.Engine;

/// <summary>Walks its object over the ground to a destination, around obstacles and other walkers.</summary>
public sealed class Walker : Component
{
    /// <summary>A target that moves every frame does not make a new search every frame.</summary>
    const float SearchPause = 0.15f;

    /// <summary>Whoever has not come <see cref="Advancement"/> farther in so many seconds is held up.</summary>
    const float Patience = 1;

    const float Advancement = 0.5f;

    readonly List<Vector3> path = [];
    int nextCorner;
    int groundVersion;
    float sinceSearch = SearchPause;
    float sinceLook;
    Vector3 lookedAt;
    Vector3 written;
    bool isOnGround;

    public float Speed { get; set; } = 10;
    public float Acceleration { get; set; } = 60;

    /// <summary>Degrees a second.</summary>
    public float TurnSpeed { get; set; } = 540;

    public float StoppingDistance { get; set; } = 0.5f;

    /// <summary>How much room the walker wants among others.</summary>
    public float Radius { get; set; } = 1.5f;

    /// <summary>Stands still and keeps its path.</summary>
    public bool IsStopped { get; set; }

    /// <summary>Switched off, the walker only computes <see cref="NextPosition"/>, and somebody else (an animation, say) moves the object.</summary>
    public bool MovesObject { get; set; } = true;

    /// <summary>Something else moves it. It goes nowhere by itself and gives way to nobody, but others keep away from it.</summary>
    public bool IsCarried { get; set; }

    /// <summary>Where the walker is on the ground. Setting it goes on from there.</summary>
    public Vector3 NextPosition { get; set; }

    public Vector3 Velocity { get; private set; }
    public Vector3 Destination { get; private set; }
    public PathKind PathKind { get; private set; }

    /// <summary>A way is wanted that has not been searched yet.</summary>
    public bool IsPathPending { get; private set; }

    public bool HasPath => nextCorner < path.Count;
    public bool IsOnGround => IsOn && isOnGround;

    /// <summary>The way still to go, around the corners.</summary>
    public float RemainingDistance
    {
        get
        {
            if (IsPathPending) return Vector3.Distance(NextPosition, Destination);
            if (!HasPath) return 0;
            var distance = Vector3.Distance(NextPosition, path[nextCorner]);
            for (var i = nextCorner + 1; i < path.Count; i++) distance += Vector3.Distance(path[i - 1], path[i]);
            return distance;
        }
    }

    internal override void EnterWorld()
    {
        App.Ground.Add(this);
        ClearPath();
        Velocity = default;
        SettleAt(Place.Position);
    }

    internal override void LeaveWorld() => App.Ground.Remove(this);

    /// <summary>Sets out for a point. Refused without ground under the walker or anywhere near the point.</summary>
    public bool GoTo(Vector3 destination)
    {
        if (!IsOnGround || !App.Ground.TryNearest(destination, out var reachable)) return false;
        Destination = reachable;
        IsPathPending = true;
        return true;
    }

    public void ClearPath()
    {
        path.Clear();
        nextCorner = 0;
        IsPathPending = false;
        PathKind = PathKind.None;
    }

    /// <summary>Puts the walker to a point at once. Fails, and changes nothing, when one cannot stand there.</summary>
    public bool Warp(Vector3 point)
    {
        if (!App.Ground.TryNearest(point, out var nearest, within: Radius)) return false;
        ClearPath();
        Velocity = default;
        NextPosition = written = Place.Position = nearest;
        isOnGround = true;
        return true;
    }

    internal void Advance(float seconds, List<Walker> others)
    {
        if (IsCarried)
        {
            NextPosition = Place.Position;
            return;
        }
        if (MovesObject && Place.Position != written) SettleAt(Place.Position);
        if (!isOnGround) SettleAt(Place.Position);
        if (!isOnGround) return;

        Search(seconds);
        var wanted = IsStopped ? default : WantedVelocity(seconds);
        var change = wanted - Velocity;
        var most = Acceleration * seconds;
        Velocity = change.Length() <= most ? wanted : Velocity + Vector3.Normalize(change) * most;

        var step = (Velocity + Elbows(others)) * seconds;
        if (step != default && App.Ground.TryNearest(NextPosition + step, out var next)) NextPosition = next;
        if (MovesObject) MoveObject(seconds);
    }

    void Search(float seconds)
    {
        sinceSearch += seconds;
        var isOutdated = HasPath && groundVersion != App.Ground.Version || IsOffItsWay(seconds);
        if (!(IsPathPending || isOutdated) || sinceSearch < SearchPause) return;
        PathKind = App.Ground.FindPath(NextPosition, Destination, path);
        nextCorner = 0;
        sinceSearch = 0;
        groundVersion = App.Ground.Version;
        IsPathPending = false;
    }

    /// <summary>
    /// Whether others have pushed it past its next corner, or behind something. Who walks straight to the end and waits for others has nothing to search for.
    /// </summary>
    bool IsOffItsWay(float seconds)
    {
        sinceLook += seconds;
        if (sinceLook < Patience) return false;
        var isHeldUp = HasPath && Velocity != default && Vector3.Distance(NextPosition, lookedAt) < Advancement;
        (sinceLook, lookedAt) = (0, NextPosition);
        return isHeldUp && (nextCorner < path.Count - 1 || !App.Ground.IsWalkable(NextPosition + Vector3.Normalize(Velocity) * Advancement));
    }

    Vector3 WantedVelocity(float seconds)
    {
        // A step that is longer than that would lead past a corner, and back to it, for ever.
        var reached = MathF.Max(0.3f, Velocity.Length() * seconds);
        while (nextCorner < path.Count - 1 && Vector3.Distance(NextPosition, path[nextCorner]) < reached) nextCorner++;
        if (!HasPath) return default;
        var remaining = RemainingDistance;
        if (remaining <= MathF.Max(StoppingDistance, 0.05f))
        {
            if (!IsPathPending) ClearPath();
            return default;
        }
        var way = path[nextCorner] - NextPosition;
        way.Y = 0;
        if (way.LengthSquared() < 1e-6f) return default;
        // Brakes so that it stands at the end instead of circling around it.
        var speed = MathF.Min(Speed, MathF.Sqrt(2 * Acceleration * remaining));
        return Vector3.Normalize(way) * speed;
    }

    /// <summary>Walkers that stand in each other's way push each other aside.</summary>
    Vector3 Elbows(List<Walker> others)
    {
        const float strength = 40;
        var push = Vector3.Zero;
        var isLater = false;
        foreach (var other in others)
        {
            if (other == this)
            {
                isLater = true;
                continue;
            }
            var apart = NextPosition - other.NextPosition;
            apart.Y = 0;
            // Whoever has landed on somebody steps back from there; of two that walk only one, or they would stay together.
            if (apart.LengthSquared() < 1e-6f) apart = isLater || other.IsCarried ? Place.Forward * -0.01f : other.Place.Forward * 0.01f;
            var room = Radius + other.Radius;
            var distance = apart.LengthSquared();
            if (distance >= room * room || distance < 1e-6f) continue;
            distance = MathF.Sqrt(distance);
            push += apart / distance * ((room - distance) / room * strength);
        }
        return push;
    }

    void MoveObject(float seconds)
    {
        Place.Position = written = NextPosition;
        if (Velocity.LengthSquared() < 0.01f) return;
        var turn = Turn.Difference(Place.Yaw, Turn.YawOf(Velocity));
        var most = TurnSpeed * seconds;
        Place.Yaw += Math.Clamp(turn, -most, most);
    }

    void SettleAt(Vector3 point)
    {
        isOnGround = App.Ground.TryNearest(point, out var nearest, within: Radius * 2);
        NextPosition = isOnGround ? nearest : point;
        written = point;
    }
}
