/*
 * Builds the models of artifacts as small toys, from simple solids and a few flat outlines, one of
 * them its own and others from ItemShapes. Parts are listed singly or come as sequences from Both,
 * Select and SelectMany, where the loop number sets place, tilt and colour. Turned leaves a part
 * where At has put it, so whatever sits on the end of a tilted part has its place worked out by
 * hand. The boot's outline must stay above the model that uses it, because static fields are set
 * in order.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Artifacts that bring an ability along: each looks like a toy of what it does.</summary>
static class Keepsakes
{
    /// <summary>
    /// Seen from the side: the first number becomes z, so the toe points forward to 1 and the shaft
    /// rises at the back.
    /// </summary>
    static readonly Mesh boot = Meshes.Slab(0.1f, (-0.5f, -0.8f), (0.9f, -0.8f), (1, -0.4f), (0.3f, 0), (0.2f, 0.9f), (-0.5f, 0.9f));

    /// <summary>
    /// The barrels are turned by 90 about x to point forward; they end at z 1, well before the
    /// body's front at 0.55.
    /// </summary>
    public static readonly Model WindUpSentry = new("Sentry")
    {
        Cylinder(0.7f, 0.3f, 0.8f).At(0, -0.95f, 0).In(Paint.Frame), Cylinder(0.22f, 0.7f).At(0, -0.5f, 0).In(Paint.Brass),
        Box(1.1f, 0.8f, 1.1f, 0.24f).At(0, 0.14f, 0).In(Paint.Blue), Sphere(0.2f, 8).At(0, 0.24f, 0.56f).In(Paint.CyanLight),
        Both(Cylinder(0.15f, 1.2f, sides: 8).At(0.66f, 0.1f, 0.4f).Turned(90, 0, 0).In(Paint.Steel)),
        Cylinder(0.08f, 0.5f, sides: 6).At(0, 0.74f, 0).In(Paint.Brass), Ring(0.32f, 0.14f, 0.5f).At(0, 1.1f, 0).Turned(90, 0, 0).In(Paint.Gold),
    };

    /// <summary>
    /// Five matches, i from -2 to 2, fan out by 6 degrees each. The heads are spaced 0.33 against
    /// 0.26 for the sticks because the tilt carries the tips outwards: for i = 2 the tip is near x
    /// 0.66. The remainder of -1 is -1, so that match sits lower while its counterpart at 1, the
    /// burning one, sits higher.
    /// </summary>
    public static readonly Model NineMatches = new("Matches")
    {
        Box(1.5f, 0.9f, 0.8f, 0.1f).At(0, -0.6f, 0).In(Paint.Red), Box(1.56f, 0.3f, 0.86f, 0.1f).At(0, -0.7f, 0).In(Paint.Gold),
        Enumerable.Range(-2, 5).SelectMany(i => new[]
        {
            Box(0.12f, 1.3f, 0.12f).At(i * 0.26f, 0.3f + i % 2 * 0.1f, 0).Turned(0, 0, -i * 6).In(Paint.Paper),
            Sphere(0.15f, 8).At(i * 0.33f, 1 + i % 2 * 0.1f, 0).In(i == 1 ? Paint.OrangeLight : Paint.Red),
        }),
    };

    /// <summary>
    /// The sole reaches from z -0.5 to 0.9, as far as the toe of the boot, whose outline is scaled
    /// by 0.9.
    /// </summary>
    public static readonly Model BorrowedBoots = new("Boots")
    {
        Both(Of(boot, 0.62f, 0.9f, 0.9f).At(0.46f, -0.1f, 0).In(Paint.Wood), Box(0.7f, 0.24f, 0.74f, 0.3f).At(0.46f, 0.66f, -0.14f).In(Paint.Gold),
            Box(0.66f, 0.16f, 1.4f, 0.3f).At(0.46f, -0.86f, 0.2f).In(Paint.Dark),
            Of(ItemShapes.Feather, 0.1f, 0.5f, 0.5f).At(0.86f, 0.2f, -0.5f).Turned(-50, 0, 0).In(Paint.Shell)),
    };

    /// <summary>
    /// The lighthouse stands in front, out to z 0.86, while the bottle ends at 0.66; further back,
    /// the glass would enclose it.
    /// </summary>
    public static readonly Model BottledLighthouse = new("Bottle")
    {
        Cylinder(0.86f, 1.5f, 0.92f, 0.2f).At(0, -0.3f, -0.2f).In(Paint.Glass), Cylinder(0.36f, 0.5f).At(0, 0.7f, -0.2f).In(Paint.Glass),
        Cylinder(0.3f, 0.34f, 0.9f).At(0, 1.04f, -0.2f).In(Paint.Wood),
        Cylinder(0.32f, 1, 0.7f).At(0, -0.44f, 0.54f).In(Paint.Shell), Ring(0.34f, 0.2f, 0.5f).At(0, -0.5f, 0.54f).In(Paint.Red),
        Sphere(0.26f, 8).At(0, 0.14f, 0.54f).In(Paint.OrangeLight),
    };

    public static readonly Model TectonicFork = new("Fork")
    {
        Both(Box(0.26f, 1.5f, 0.3f, 0.2f).At(0.4f, 0.4f, 0).In(Paint.Steel), Box(0.3f, 0.16f, 0.34f).At(0.4f, 1, 0).In(Paint.OrangeLight)),
        Box(1.06f, 0.3f, 0.3f, 0.3f).At(0, -0.34f, 0).In(Paint.Steel), Cylinder(0.15f, 0.8f, sides: 8).At(0, -0.8f, 0).In(Paint.Brass),
        Rock(3, 0.6f, 0.4f, 0.6f).At(0, -1.2f, 0).In(Paint.Stone),
    };

    /// <summary>
    /// The lower bombs are 1 apart and just touch, with the third resting above them. Each ring is
    /// 0.03 larger than its bomb, so that it lies on the surface.
    /// </summary>
    public static readonly Model JugglersApology = new("Bombs")
    {
        Sphere(0.5f).At(-0.5f, -0.6f, 0).In(Paint.Dark), Sphere(0.5f).At(0.5f, -0.6f, 0).In(Paint.Dark), Sphere(0.5f).At(0, 0.34f, 0).In(Paint.Dark),
        Ring(0.53f, 0.18f, 0.9f).At(0, 0.34f, 0).Turned(20, 0, 14).In(Paint.Orange), Ring(0.53f, 0.18f, 0.9f).At(-0.5f, -0.6f, 0).Turned(20, 0, -20)
            .In(Paint.Teal),
        Ring(0.53f, 0.18f, 0.9f).At(0.5f, -0.6f, 0).Turned(20, 0, 30).In(Paint.Violet),
        Cylinder(0.08f, 0.3f, sides: 6).At(0, 0.94f, 0).In(Paint.Paper), Sphere(0.14f, 8).At(0, 1.14f, 0).In(Paint.SunLight),
    };

    /// <summary>
    /// Wood, cloth and ring share the tilt of -30 and each lies slightly higher than the last;
    /// tilting one alone would push it through the others.
    /// </summary>
    public static readonly Model EmberMat = new("Mat")
    {
        Box(2, 0.2f, 1.3f, 0.3f).At(0, -0.5f, 0).Turned(-30, 0, 0).In(Paint.Wood), Box(1.6f, 0.22f, 0.9f, 0.3f).At(0, -0.46f, 0.02f).Turned(-30, 0, 0)
            .In(Paint.Red),
        Ring(0.34f, 0.24f, 0.5f).At(0, -0.42f, 0.04f).Turned(-30, 0, 0).In(Paint.Gold),
        Both(Cone(0.22f, 0.8f, 6).At(0.6f, 0.2f, -0.3f).In(Paint.OrangeLight)), Cone(0.3f, 1.2f, 6).At(0, 0.4f, -0.4f).In(Paint.SunLight),
    };

    /// <summary>
    /// Each line of writing is 0.2 shorter and moved 0.1 to the left, which keeps the left edge at
    /// -0.45: for i = 2 the width is 0.5 and the middle -0.2.
    /// </summary>
    public static readonly Model PoultryClause = new("Contract")
    {
        Box(1.3f, 1.6f, 0.1f, 0.2f).In(Paint.Paper), Both(Cylinder(0.16f, 0.2f).At(0.6f, 0.86f, 0).Turned(0, 0, 90).In(Paint.Gold)),
        Cylinder(0.14f, 1.5f).At(0, 0.86f, 0).Turned(0, 0, 90).In(Paint.Wood), Cylinder(0.14f, 1.5f).At(0, -0.86f, 0).Turned(0, 0, 90).In(Paint.Wood),
        Enumerable.Range(0, 3).Select(i => Box(0.9f - i * 0.2f, 0.08f, 0.06f).At(-i * 0.1f, 0.5f - i * 0.24f, 0.06f).In(Paint.Shade)),
        Cylinder(0.26f, 0.1f).At(0.3f, -0.42f, 0.1f).Turned(90, 0, 0).In(Paint.Violet), Of(ItemShapes.Feather, 0.08f, 0.7f, 0.7f).At(-0.5f, -0.2f, 0.3f)
            .Turned(0, 90, 24).In(Paint.Shell),
    };
}
