namespace Corvane.Engine;

/// <summary>
/// A movement of joints: a function of time, keys on joints, or both. It is made once and shared; the joints that it does not touch are left to other layers.
/// <code>
/// new Clip(0.4f).Turn("Lid", (0, 0, 0, 0), (0.4f, -90, 0, 0)).Raise(0.35f, "OnOpen")
/// </code>
/// </summary>
public sealed class Clip(float length, Action<Pose>? movement = null)
{
    readonly List<Action<Pose>> movements = movement is null ? [] : [movement];
    KeyTrack? travel;

    /// <summary>Seconds at speed 1.</summary>
    public float Length { get; } = MathF.Max(length, 0.001f);

    public bool IsLoop { get; init; }

    internal List<(float Time, Handle Event)> Events { get; } = [];

    /// <summary>Keys of seconds and degrees from the joint's rest.</summary>
    public Clip Turn(Handle joint, params ReadOnlySpan<(float Time, float X, float Y, float Z)> keys)
    {
        var track = new KeyTrack(keys);
        movements.Add(pose => pose.Turn(joint, Engine.Turn.Euler(track.At(pose.Time))));
        return this;
    }

    /// <summary>Keys of seconds and distances from the joint's rest.</summary>
    public Clip Shift(Handle joint, params ReadOnlySpan<(float Time, float X, float Y, float Z)> keys)
    {
        var track = new KeyTrack(keys);
        movements.Add(pose =>
        {
            var way = track.At(pose.Time);
            pose.Shift(joint, way.X, way.Y, way.Z);
        });
        return this;
    }

    /// <summary>Keys of seconds and factors of the joint's size.</summary>
    public Clip Stretch(Handle joint, params ReadOnlySpan<(float Time, float X, float Y, float Z)> keys)
    {
        var track = new KeyTrack(keys);
        movements.Add(pose =>
        {
            var size = track.At(pose.Time);
            pose.Stretch(joint, size.X, size.Y, size.Z);
        });
        return this;
    }

    /// <summary>
    /// The way that the whole object goes while the clip plays, in its own directions. Whoever moves the object hears of it in its animation hook.
    /// </summary>
    public Clip Travel(params ReadOnlySpan<(float Time, float X, float Y, float Z)> keys)
    {
        travel = new KeyTrack(keys);
        return this;
    }

    /// <summary>Raises an event of the animator whenever the clip passes this moment.</summary>
    public Clip Raise(float time, Handle happening)
    {
        Events.Add((time, happening));
        return this;
    }

    /// <summary>Puts a figure without an animator into the position of one moment: for pictures.</summary>
    public void Show(Figure figure, float time)
    {
        Apply(figure.Pose, time);
        figure.Settle();
    }

    internal void Apply(Pose pose, float time)
    {
        (pose.Time, pose.Part) = (time, time / Length);
        foreach (var move in movements) move(pose);
    }

    internal Vector3 TravelledAt(float time) => travel?.At(time) ?? Vector3.Zero;
}
