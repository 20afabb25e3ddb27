using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>Claws that open wide before they snap. They hang on the body by joints called "Claw_Left" and "Claw_Right".</summary>
static class Claws
{
    static readonly Mesh pincer = Meshes.Slab(0.06f, (-0.1f, 0), (0.1f, 0.5f), (0.7f, 0.6f), (1.5f, 0.06f), (0.8f, 0.16f), (0.3f, 0));

    /// <summary>They open slowly, wait, and snap after 0.8 seconds, while the body throws itself forward by so much.</summary>
    public static Clip Snap(float lunge = 0.9f) => new Clip(1.3f)
        .Turn("Claw_Right", (0, 0, 0, 0), (0.45f, -58, 56, 0), (0.72f, -64, 62, 0), (0.8f, 18, -42, 0), (0.95f, 12, -34, 0), (1.3f, 0, 0, 0))
        .Turn("Claw_Left", (0, 0, 0, 0), (0.45f, -58, -56, 0), (0.72f, -64, -62, 0), (0.8f, 18, 42, 0), (0.95f, 12, 34, 0), (1.3f, 0, 0, 0))
        .Turn("Jaw_Right", (0, 0, 0, 0), (0.45f, 0, 40, 0), (0.74f, 0, 44, 0), (0.8f, 0, -4, 0), (1.3f, 0, 0, 0))
        .Turn("Jaw_Left", (0, 0, 0, 0), (0.45f, 0, -40, 0), (0.74f, 0, -44, 0), (0.8f, 0, 4, 0), (1.3f, 0, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.6f, 0, 0.24f, -0.7f), (0.74f, 0, 0.2f, -0.8f), (0.8f, 0, -0.1f, lunge), (1, 0, 0, lunge * 0.7f), (1.3f, 0, 0, 0));

    /// <summary>One claw, with its arm beginning at a point of the body.</summary>
    public static Model Claw(string side, Vector3 at, Surface arm, Surface claw, Surface thumb, float size = 1)
    {
        var x = MathF.Sign(at.X);
        return new("Claw_" + side, at)
        {
            Capsule(0.24f * size, size).At(x * 0.24f * size, 0, 0.34f * size).Turned(90, x * 34, 0).In(arm),
            new Model("Wrist_" + side, new Vector3(x * 0.5f, 0.04f, 0.76f) * size)
            {
                Sphere(0.34f * size, 8).In(claw),
                new Model("Jaw_" + side, new Vector3(x * 0.1f, 0, 0.1f) * size)
                    { Of(pincer, 0.5f * size, 1.1f * size, 1.1f * size).Turned(0, 0, x * -90).In(claw) },
                new Model("Thumb_" + side, new Vector3(x * -0.1f, 0, 0.1f) * size)
                    { Of(pincer, 0.4f * size, 0.7f * size, 0.9f * size).Turned(0, 0, x * 90).In(thumb) },
            },
        };
    }
}
