namespace Corvane.Engine;

/// <summary>The camera rigs of the scene, and the one view that they make for the world.</summary>
public sealed class Cameras
{
    const float GlideTime = 0.5f;

    /// <summary>The picture does not fly over half a world: it is cut to a rig that is farther away.</summary>
    const float FarthestGlide = 200;

    readonly List<CameraRig> rigs = [];
    CameraRig? shown;
    Vector3 fromPosition;
    Quaternion fromRotation;
    float glide = 1;

    /// <summary>What the player sees of the world.</summary>
    public View Main { get; } = new();

    /// <summary>Switched off, the world is not drawn, under a screen that covers it.</summary>
    public bool IsOn { get; set; } = true;

    internal void Add(CameraRig rig) => rigs.Add(rig);
    internal void Remove(CameraRig rig) => rigs.Remove(rig);

    internal void Follow(Clock time)
    {
        CameraRig? best = null;
        foreach (var rig in rigs)
        {
            rig.Follow(time);
            if (best is null || rig.Priority >= best.Priority) best = rig;
        }
        if (best is null) return;
        var (position, rotation) = best.Pose(time);
        if (best != shown) BeginGlide(best, position);

        glide = MathF.Min(1, glide + time.RealDelta / GlideTime);
        var part = glide * glide * (3 - 2 * glide);
        Main.Position = Vector3.Lerp(fromPosition, position, part);
        Main.Rotation = Quaternion.Slerp(fromRotation, rotation, part);
        Main.FieldOfView = best.FieldOfView;
    }

    void BeginGlide(CameraRig next, Vector3 goal)
    {
        glide = shown is null || Vector3.Distance(Main.Position, goal) > FarthestGlide ? 1 : 0;
        (fromPosition, fromRotation) = (Main.Position, Main.Rotation);
        shown = next;
    }
}
