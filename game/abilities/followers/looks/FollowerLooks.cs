using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>
/// How followers move, and how they are put together. A model has the joint "Body", below it "Shell", and may have "Eyes", "Rotor" and "Wing_Left" and
/// "Wing_Right".
/// </summary>
static class FollowerLooks
{
    const float Length = 4;
    const int Hovers = 2, Flaps = 36, Turns = 12;

    /// <summary>As a part of the movement.</summary>
    const float BlinkLength = 0.036f;

    static readonly Handle body = "Body", eyes = "Eyes", rotor = "Rotor", leftWing = "Wing_Left", rightWing = "Wing_Right", velX = "VelX", velZ = "VelZ";

    /// <summary>When it blinks, as parts of the movement.</summary>
    static readonly float[] blinks = [0.21f, 0.26f, 0.74f];

    static readonly Surface shine = Paint.Light("#FFFFFF");

    static readonly Clip kick = new Clip(0.22f)
        .Shift("Shell", (0, 0, 0, 0), (0.04f, 0, 0.1f, -0.5f), (0.22f, 0, 0, 0))
        .Turn("Shell", (0, 0, 0, 0), (0.04f, -12, 0, 0), (0.22f, 0, 0, 0));

    static readonly Clip joy = new Clip(0.7f)
        .Shift("Shell", (0, 0, 0, 0), (0.12f, 0, -0.3f, 0), (0.36f, 0, 1.5f, 0), (0.6f, 0, 0, 0), (0.7f, 0, 0, 0))
        .Turn("Shell", (0, 0, 0, 0), (0.12f, 0, 0, 0), (0.36f, 0, 180, 0), (0.6f, 0, 360, 0), (0.7f, 0, 360, 0));

    public static readonly ClipGraph Moves = new(
        new ClipLayer("Life").State("Live", new Clip(Length, Live) { IsLoop = true }),
        new ClipLayer("Deeds").State("None").Once("Projectile Attack", kick, blend: 0.02f).Once("Joy", joy, blend: 0.05f));

    /// <summary>
    /// Puts a model on a gun, with its muzzles in the space of the model. It is seen at some distance from where the gun counts as being, so that several do
    /// not hide each other.
    /// </summary>
    public static SceneObject Build(string name, ProjectileShooter shooter, string shot, Model model, Vector3 at, float drag,
        params ReadOnlySpan<Vector3> muzzles)
    {
        var gun = new SceneObject("Gun").At(at);
        var seen = new SceneObject("Seen", new Figure(model), new Animator(Moves),
            new FollowerBody { drag = drag, cheerSFX = App.Definitions.Find<SoundData>("follower_cheer") }).At(at);
        foreach (var muzzle in muzzles)
        {
            var place = new SceneObject("Muzzle").At(muzzle);
            seen.With(place);
            shooter.firePositionList.Add(place.Place);
        }
        shooter.gunTransform = gun.Place;
        shooter.projectile = App.Definitions.Find<ProjectileData>(shot)!;
        return new SceneObject(name, shooter).With(gun, seen);
    }

    /// <summary>Two of them, with light in them.</summary>
    public static Model Eyes(float apart, float up, float ahead, float size) => new("Eyes", 0, up, ahead)
    {
        Both(Sphere(size, 10).At(apart, 0, 0).In(Paint.Dark), Sphere(size * 0.36f, 8).At(apart + size * 0.2f, size * 0.4f, size * 0.8f).In(shine)),
    };

    static void Live(Pose pose)
    {
        var beat = MathF.Tau * pose.Part;
        pose.Shift(body, 0, 0.2f * MathF.Sin(beat * Hovers), 0);
        pose.Turn(body, Math.Clamp(pose[velZ] * 1.5f, -24, 34) + 2 * MathF.Sin(beat * 3), 0, Math.Clamp(pose[velX] * -1.8f, -34, 34) + 3 * MathF.Sin(beat));
        pose.Turn(rotor, 0, 360 * Turns * pose.Part, 0);
        var flap = 34 * MathF.Sin(beat * Flaps);
        pose.Turn(leftWing, 0, 0, -flap);
        pose.Turn(rightWing, 0, 0, flap);
        pose.Stretch(eyes, 1, IsBlinking(pose.Part) ? 0.12f : 1, 1);
    }

    static bool IsBlinking(float part)
    {
        foreach (var blink in blinks)
            if (MathF.Abs(part - blink) < BlinkLength / 2) return true;
        return false;
    }
}
