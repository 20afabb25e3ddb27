/*
 * Builds a jointed target that sways gently until the trigger "Take Damage" sets off a wobble that
 * dies away. Template puts the model and the clip graph together anew for each dummy, while the
 * model, clips and graph themselves are shared. The graph reads both clips as it is made, so they
 * have to be declared above it.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>A patient target on a spring: it wobbles when it is hit.</summary>
static class TrainingDummy
{
    /// <summary>
    /// Body hangs below Spring and Head below Body, so a turn of the spring carries everything
    /// above it. The base lies outside Spring and stays still.
    /// </summary>
    public static readonly Model Model = new("Dummy")
    {
        Cylinder(1.2f, 0.3f, 0.86f).At(0, 0.15f, 0).In(Paint.Frame),
        Ring(0.94f, 0.16f, 0.8f).At(0, 0.32f, 0).In(Paint.OrangeLight),
        new Model("Spring", 0, 0.3f, 0)
        {
            Ring(0.36f, 0.2f, 0.5f).At(0, 0.16f, 0).In(Paint.Steel),
            Ring(0.32f, 0.2f, 0.5f).At(0, 0.44f, 0).In(Paint.Steel),
            Ring(0.28f, 0.2f, 0.5f).At(0, 0.72f, 0).In(Paint.Steel),
            Cylinder(0.14f, 1.2f).At(0, 0.6f, 0).In(Paint.Dark),
            new Model("Body", 0, 1, 0)
            {
                Capsule(0.86f, 2.1f, 12).At(0, 0.84f, 0).In(Paint.Yellow),
                Cylinder(0.56f, 0.1f).At(0, 0.86f, 0.84f).Turned(90, 0, 0).In(Paint.Shell),
                Cylinder(0.38f, 0.14f).At(0, 0.86f, 0.86f).Turned(90, 0, 0).In(Paint.Red),
                Cylinder(0.18f, 0.18f).At(0, 0.86f, 0.88f).Turned(90, 0, 0).In(Paint.Shell),
                Box(3, 0.3f, 0.34f, 0.25f).At(0, 1.24f, -0.1f).In(Paint.Frame),
                Sphere(0.3f, 8).At(-1.5f, 1.24f, -0.1f).In(Paint.Red),
                Sphere(0.3f, 8).At(1.5f, 1.24f, -0.1f).In(Paint.Red),
                new Model("Head", 0, 1.86f, 0)
                {
                    Box(1.2f, 0.92f, 1.06f, 0.3f).At(0, 0.48f, 0).In(Paint.Yellow),
                    Box(0.94f, 0.44f, 0.2f, 0.3f).At(0, 0.5f, 0.48f).In(Paint.Dark),
                    Cross(-0.22f, 45),
                    Cross(-0.22f, -45),
                    Cross(0.22f, 45),
                    Cross(0.22f, -45),
                },
            },
        },
    };

    /// <summary>
    /// Sine and cosine make the tilt go round in a circle, and the loop closes without a jump.
    /// </summary>
    public static readonly Clip Idle =
        new Clip(3, pose => pose.Turn("Spring", 1.5f * MathF.Sin(MathF.Tau * pose.Part), 0, 1.5f * MathF.Cos(MathF.Tau * pose.Part))) { IsLoop = true };

    public static readonly Clip Hit = new(0.9f, Wobble);

    static readonly ClipGraph moves = new(
        new ClipLayer("Body")
            .State("Idle", Idle)
            .Once("Take Damage", Hit, blend: 0.02f));

    public static readonly Template Template = new("Training Dummy", () => new SceneObject("Dummy", new Figure(Model), new Animator(moves)));

    static Part Cross(float x, float angle) => Box(0.3f, 0.08f, 0.08f, 0).At(x, 0.5f, 0.58f).Turned(0, 0, angle).In(Paint.RedLight);

    static void Wobble(Pose pose)
    {
        // The exponential alone would leave about 2% of the swing at 0.9 s; the second factor
        // brings it to exactly zero, so the clip ends at rest.
        var swing = MathF.Exp(-4.5f * pose.Time) * (1 - pose.Part);
        pose.Turn("Spring", -26 * swing * MathF.Cos(17 * pose.Time), 0, 6 * swing * MathF.Sin(13 * pose.Time));
        // Body lags the spring by 0.7 radians and the head by 1.4, about 0.04 s for each joint, so
        // the blow runs upwards like a whip.
        pose.Turn("Body", -14 * swing * MathF.Cos(17 * pose.Time - 0.7f), 0, 0);
        pose.Turn("Head", -24 * swing * MathF.Cos(17 * pose.Time - 1.4f), 16 * swing * MathF.Sin(15 * pose.Time), 0);
    }
}
