/*
 * Builds four loot bots as static models, each with a "Body" that holds a nested model named
 * "Lid". The origin of every lid lies at the back edge of its opening, and the parts inside are
 * pushed forward by the same distance, so the closed lid sits in the middle and swings up from
 * behind. Change one of the two distances and the lid slides off its body. Surfaces and meshes
 * stand above the bots because static fields are filled in that order, and Eyes gives each bot its
 * pair of lights.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Loot bots: little machines that swallowed something. "Lid" opens.</summary>
static class LootBots
{
    static readonly Surface tin = Paint.Lined("#B4C0D4");
    static readonly Surface rust = Paint.Lined("#C9663A");
    static readonly Surface bell = Paint.Lined("#3F8DFF");
    static readonly Surface pale = Paint.Lined("#DDEBFF");
    /// <summary>
    /// This is a colour, while the feather in Legends is a mesh.
    /// </summary>
    static readonly Surface feather = Paint.Lined("#2A2358");
    static readonly Surface sheen = Paint.Lined("#2F86E8");
    static readonly Surface white = Paint.Lined("#F4F1FF");
    static readonly Surface oldGold = Paint.Lined("#B9741E");

    /// <summary>
    /// The outline points along its own x, but the finished part points along z. On the magpie the
    /// tip lands at 0.56 + 0.7 * 1.3, about 1.47, which is why the glowing find at z 1.44 seems
    /// held in the beak.
    /// </summary>
    static readonly Mesh beak = Meshes.Slab(0.05f, (0, -0.16f), (0, 0.2f), (0.7f, -0.06f));
    static readonly Mesh wing = Meshes.Slab(0.06f, (0.5f, 0.5f), (0.4f, 0), (-0.3f, -0.4f), (-1.1f, -0.3f), (-0.7f, 0.2f), (-0.1f, 0.6f));

    /// <summary>A tin on wheels.</summary>
    public static readonly Model Tinkle = new("Tinkle")
    {
        new Model("Body", 0, 0.4f, 0)
        {
            // The body ends at y 1.45 (0.8 plus half of 1.3) and the closed lid begins at 1.46, so
            // they nearly touch without overlapping. The lid is hung at z -0.7 and its parts stand
            // at 0.7, which cancels out. The eyes lie on the front face of the dark plate, 0.78 +
            // 0.1, so half of each sticks out.
            Cylinder(0.86f, 1.3f, 1, 0.12f, 14).At(0, 0.8f, 0).In(tin),
            Ring(0.92f, 0.14f, 0.86f).At(0, 0.4f, 0).In(rust),
            Box(0.9f, 0.5f, 0.2f, 0.3f).At(0, 0.94f, 0.78f).In(Paint.Dark),
            Eyes(0.22f, 0.96f, 0.88f, Paint.Light("#8FE9F2")),
            Both(Cylinder(0.36f, 0.24f).At(0.86f, 0, 0).Turned(0, 0, 90).In(Paint.Frame), Cylinder(0.16f, 0.3f).At(0.86f, 0, 0).Turned(0, 0, 90).In(rust)),
            new Model("Lid", 0, 1.5f, -0.7f)
            {
                Cylinder(0.92f, 0.2f, 0.9f, 0.2f, 14).At(0, 0.06f, 0.7f).In(tin),
                Ring(0.26f, 0.12f, 0.6f, 10).At(0, 0.3f, 0.7f).Turned(90, 0, 0).In(rust),
            },
        },
    };

    /// <summary>A bell that walks on its clapper.</summary>
    public static readonly Model Bluebell = new("Bluebell")
    {
        new Model("Body", 0, 0.5f, 0)
        {
            // This ball carries the bot: with a radius of 0.4 and the body at 0.5 it ends 0.1
            // above the ground.
            Sphere(0.4f, 10).In(pale),
            Cylinder(1.1f, 0.5f, 0.8f, 0.2f, 14).At(0, 0.36f, 0).In(bell),
            Cylinder(0.88f, 0.8f, 0.86f, 0.1f, 14).At(0, 0.98f, 0).In(bell),
            Ring(1.14f, 0.14f, 0.86f).At(0, 0.2f, 0).In(pale),
            Box(0.9f, 0.44f, 0.2f, 0.3f).At(0, 1.04f, 0.78f).In(Paint.Dark),
            Eyes(0.22f, 1.04f, 0.88f, Paint.Light("#35D6FF")),
            new Model("Lid", 0, 1.36f, -0.6f)
            {
                Dome(0.78f, 0.56f, 14).At(0, 0, 0.6f).In(bell),
                Ring(0.8f, 0.1f, 0.86f).At(0, 0.04f, 0.6f).In(pale),
                Sphere(0.18f, 8).At(0, 0.64f, 0.6f).In(Paint.Light("#35D6FF")),
            },
        },
    };

    /// <summary>What is hidden in a bird lies above its eyes.</summary>
    static readonly Mesh skull = Meshes.Lathe(12, (0, -0.68f), (0.48f, -0.48f), (0.68f, 0), (0.6f, 0.32f), (0.52f, 0.32f), (0.5f, 0.1f), (0, 0.1f));

    /// <summary>
    /// Covers the hollow of the skull, whose outline turns inward at the rim and runs down to a
    /// floor at y 0.1. At 0.61 the crest is a hair wider than the rim at 0.6, so no gap shows. The
    /// lid's height of 0.32 is the height of that rim; change them together.
    /// </summary>
    static readonly Mesh crest = Meshes.Lathe(12, (0, -0.02f), (0.61f, 0), (0.46f, 0.22f), (0, 0.36f));

    /// <summary>It has collected a lot already.</summary>
    public static readonly Model Magpie = new("Magpie")
    {
        new Model("Body", 0, 1.1f, 0)
        {
            // Birds look over their shoulder, and its tail is longer than itself.
            new Model("Trunk", default, new(0, 52, 0))
            {
                // The head is a sibling of the trunk and not its child, so the trunk's turn of 52
                // degrees does not carry it along. In each wing the glowing piece sits 0.03
                // further out than the dark one, or it would sink into it.
                Capsule(0.52f, 1.9f, 12).At(0, 0.2f, -0.1f).Turned(40, 0, 0).In(feather),
                Capsule(0.42f, 1.1f, 12).At(0, -0.04f, 0.1f).Turned(40, 0, 0).In(white),
                Box(0.6f, 0.12f, 2.4f, 0.3f).At(0, 0.6f, -1.6f).Turned(34, 0, 0).In(Paint.Teal),
                Box(0.4f, 0.12f, 1.8f, 0.3f).At(0, 0.54f, -1.3f).Turned(34, 0, 0).In(sheen),
                Both(
                    Of(wing, 0.2f, 1, 1.2f).At(0.54f, 0.3f, -0.5f).Turned(24, 8, 8).In(feather), Of(wing, 0.24f, 0.6f, 0.8f).At(0.57f, 0.24f, -0.5f)
                        .Turned(24, 8, 8).In(Paint.Light("#B46BFF")),
                    Sphere(0.26f, 8).At(0.46f, 0.56f, 0.12f).In(white),
                    Cylinder(0.07f, 0.9f, sides: 6).At(0.24f, -0.66f, 0).In(Paint.Frame), Box(0.26f, 0.09f, 0.56f).At(0.24f, -1.06f, 0.12f).In(Paint.Frame)),
            },
            new Model("Head", new(0.3f, 0.98f, 0.3f), new(0, -24, -7))
            {
                Of(skull).In(feather), Cylinder(0.5f, 0.06f, sides: 12).At(0, 0.22f, 0).In(Paint.SunLight),
                Of(beak, 0.3f, 1.1f, 1.3f).At(0, -0.08f, 0.56f).In(Paint.Steel), Cylinder(0.2f, 0.08f, sides: 8).At(0, -0.24f, 1.44f).Turned(0, 0, 90)
                    .In(Paint.Light("#35D6FF")),
                Eyes(0.3f, 0.1f, 0.56f, Paint.Light("#C98CFF")),
                new Model("Lid", 0, 0.32f, -0.58f) { Of(crest).At(0, 0, 0.58f).In(feather) },
            },
        },
    };

    /// <summary>The chest itself, and it remembers.</summary>
    public static readonly Model OldGoldie = new("Old Goldie")
    {
        new Model("Body", 0, 0.6f, 0)
        {
            // The lid is a whole cylinder laid on its side, as long as the chest is wide (2.2) and
            // with a radius of 0.76 to match half its depth. Its lower half is hidden inside the
            // box while closed. The five crown points are 1.257 radians apart, which is 72
            // degrees, a fifth of a circle.
            Box(2.2f, 1.2f, 1.5f, 0.14f).At(0, 0.5f, 0).In(Paint.FineGold),
            Box(2.3f, 0.2f, 1.6f, 0.2f).At(0, 0.06f, 0).In(oldGold),
            Box(1.5f, 0.1f, 0.1f).At(0, 1.12f, 0.74f).In(Paint.SunLight),
            Box(1.2f, 0.56f, 0.2f, 0.3f).At(0, 0.56f, 0.76f).In(Paint.Dark),
            Eyes(0.3f, 0.56f, 0.86f, Paint.SunLight),
            Both(
                Box(0.24f, 1.3f, 1.6f, 0.2f).At(0.86f, 0.52f, 0).In(oldGold),
                Capsule(0.18f, 0.7f).At(1.3f, 0.4f, 0.1f).Turned(0, 0, 24).In(oldGold),
                Sphere(0.26f, 10).At(1.44f, 0.06f, 0.16f).In(Paint.FineGold),
                Box(0.5f, 0.4f, 0.8f, 0.3f).At(0.6f, -0.36f, 0.1f).In(oldGold)),
            new Model("Lid", 0, 1.1f, -0.74f)
            {
                Cylinder(0.76f, 2.2f, 1, 0.1f, 12).At(0, 0.06f, 0.74f).Turned(0, 0, 90).In(Paint.FineGold),
                Both(Ring(0.82f, 0.24f, 0.8f, 12).At(0.86f, 0.06f, 0.74f).Turned(0, 0, 90).In(oldGold)),
                Ring(0.4f, 0.2f, 0.76f, 10).At(0, 0.92f, 0.74f).In(Paint.SunLight),
                Enumerable.Range(0, 5).Select(i => Cone(0.1f, 0.34f, 4).At(MathF.Sin(i * 1.257f) * 0.34f, 1.12f, 0.74f + MathF.Cos(i * 1.257f) * 0.34f)
                    .In(Paint.FineGold)),
            },
        },
    };

    /// <summary>
    /// Describes one eye and lets Both make the pair. The resulting array can go straight into a
    /// model's braces, without the two dots that a bracketed list needs.
    /// </summary>
    static Part[] Eyes(float x, float y, float z, Surface light) => Both(Capsule(0.1f, 0.28f).At(x, y, z).In(light));
}
