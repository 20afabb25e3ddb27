namespace Corvane.Engine;

/// <summary>
/// A camera that follows a target. Of the rigs that are on, the one with the highest priority shows the world, the latest of equals; the picture glides from
/// one to the next.
/// </summary>
public sealed class CameraRig : Component
{
    /// <summary>Whatever moves faster was put somewhere else.</summary>
    const float FastestTarget = 150;

    /// <summary>Seconds in which the picture begins to run ahead, and ceases to.</summary>
    const float LeadEase = 0.35f;

    /// <summary>How far the picture may move from its target to somebody else, and in how many seconds.</summary>
    const float FarthestAside = 13, AsideEase = 0.6f;

    Vector3 focus;
    Vector3 last;
    Vector3 ahead;
    Vector3 aside;
    bool hasFocus;

    public SceneObject? Target { get; set; }

    /// <summary>What the camera turns to, when that is not the target.</summary>
    public SceneObject? LookAt { get; set; }

    /// <summary>Shares the picture with the target: its middle lies between them, as far as the target stays well in view.</summary>
    public SceneObject? Companion { get; set; }

    public int Priority { get; set; }
    public float Yaw { get; set; } = 45;
    public float Pitch { get; set; } = 48;
    public float Distance { get; set; } = 62;
    public float FieldOfView { get; set; } = 35;

    /// <summary>Where the target stands in the picture, from 0 at the top to 1 at the bottom.</summary>
    public float ScreenHeight { get; set; } = 0.5f;

    /// <summary>Seconds in which the camera catches up; 0 is at once.</summary>
    public float Lag { get; set; } = 0.12f;

    /// <summary>Seconds by which the picture runs ahead of a target that moves, so that one sees more of where it goes.</summary>
    public float Lead { get; set; }

    /// <summary>Goes on while the game's time stands still.</summary>
    public bool IgnoresTimeScale { get; set; }

    /// <summary>How far the picture trembles, and how often a second. Whoever shakes the camera sets both, and sets them back.</summary>
    public float ShakeAmplitude { get; set; }

    public float ShakeFrequency { get; set; } = 1;

    internal override void EnterWorld() => App.Cameras.Add(this);
    internal override void LeaveWorld() => App.Cameras.Remove(this);

    /// <summary>Puts the camera to where it wants to be, without a glide: after a teleport.</summary>
    public void Snap() => hasFocus = false;

    internal void Follow(Clock time)
    {
        var delta = IgnoresTimeScale ? time.RealDelta : time.Delta;
        var target = (Target.OrNone() ?? Object).Place.Position;
        var wanted = target + RunAhead(target, delta) + LeanAside(target, delta);
        focus = hasFocus && Lag > 0 ? Vector3.Lerp(wanted, focus, MathF.Exp(-delta / Lag)) : wanted;
        hasFocus = true;
    }

    internal (Vector3 Position, Quaternion Rotation) Pose(Clock time)
    {
        var rotation = Turn.Euler(Pitch, Yaw, 0);
        var up = Vector3.Transform(Vector3.UnitY, rotation);
        var halfHeight = Distance * MathF.Tan(FieldOfView * MathF.PI / 360);
        var position = focus - Vector3.Transform(Vector3.UnitZ, rotation) * Distance + up * ((ScreenHeight - 0.5f) * 2 * halfHeight);
        if (LookAt.Exists()) rotation = Turn.Towards(LookAt.Place.Position - position);
        return (position + Vector3.Transform(Tremble(time), rotation), rotation);
    }

    Vector3 RunAhead(Vector3 target, float delta)
    {
        if (!hasFocus) (last, ahead) = (target, default);
        if (Lead == 0 || delta == 0) return ahead;
        var way = (target - last) with { Y = 0 } / delta;
        last = target;
        if (way.Length() > FastestTarget) way = default;
        return ahead = Vector3.Lerp(way * Lead, ahead, MathF.Exp(-delta / LeadEase));
    }

    Vector3 LeanAside(Vector3 target, float delta)
    {
        var way = Companion.OrNone() is { IsActiveInScene: true } other ? (other.Place.Position - target) with { Y = 0 } / 2 : default;
        if (way.Length() > FarthestAside) way = Vector3.Normalize(way) * FarthestAside;
        return aside = Vector3.Lerp(way, aside, MathF.Exp(-delta / AsideEase));
    }

    Vector3 Tremble(Clock time)
    {
        if (ShakeAmplitude == 0) return default;
        var at = (float)(IgnoresTimeScale ? time.RealNow : time.Now) * ShakeFrequency * MathF.Tau;
        return new Vector3(MathF.Sin(at * 1.7f) + MathF.Sin(at * 2.9f + 1), MathF.Sin(at * 2.3f + 2) + MathF.Sin(at * 3.7f), 0) * (ShakeAmplitude * 0.35f);
    }
}
