/*
 * Builds the legendary pieces once, as shared static models put together from basic shapes and a
 * few flat outlines. Static fields are filled from top to bottom, so the surfaces and meshes have
 * to stay above the models that use them; moved below, they would still be unset when a model
 * reads them. Around spreads parts over a circle and Rad turns degrees into the radians that sine
 * and cosine need. Wing builds either side of the wings from a sign, and the clip beat finds the
 * two sides by name when LivingWings is put into a scene.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Legendary armour. No two pieces belong together; each is known by its outline from the far side of the square.</summary>
static class Legends
{
    static readonly Surface ivory = Paint.Lined("#FFF4DC");
    static readonly Surface tide = Paint.Lined("#1FA79A");
    static readonly Surface abyss = Paint.Lined("#123F52");
    static readonly Surface coral = Paint.Lined("#FF6F7D");
    /// <summary>
    /// The with expression changes the rim on a copy, so the rest of the surface stays as
    /// Paint.Lined made it.
    /// </summary>
    static readonly Surface ice = Paint.Lined("#A9E6FF") with { Rim = Color.White.WithAlpha(0.9f) };
    static readonly Surface fur = Paint.Lined("#FFFFFF");
    static readonly Surface winter = Paint.Lined("#3D6FB8");
    static readonly Surface scorched = Paint.Lined("#34304A");
    static readonly Surface granite = Paint.Lined("#8F95A8");
    static readonly Surface elsewhere = Paint.Lined("#6C3BD9");
    static readonly Surface sea = Paint.Light("#3DFFD8");
    static readonly Surface frost = Paint.Light("#9FEBFF");
    static readonly Surface portal = Paint.Light("#E05CFF");

    /// <summary>
    /// The outline stands on y 0 and comes to a point at y 1, so a part made from it grows away
    /// from its own position. Feather and branch also start at y 0.
    /// </summary>
    static readonly Mesh spike = Meshes.Slab(0.08f, (-0.2f, 0), (0.2f, 0), (0.12f, 0.6f), (0, 1), (-0.12f, 0.6f));
    static readonly Mesh feather = Meshes.Slab(0.08f, (-0.12f, 0), (0.12f, 0), (0.2f, 0.6f), (0, 1), (-0.2f, 0.6f));
    static readonly Mesh branch = Meshes.Slab(0.04f, (-0.08f, 0), (0.08f, 0), (0.12f, 0.4f), (0.42f, 0.74f), (0.34f, 0.8f), (0.1f, 0.6f), (0.06f, 1),
        (-0.06f, 1),
        (-0.08f, 0.56f), (-0.36f, 0.62f), (-0.4f, 0.54f), (-0.12f, 0.36f));

    /// <summary>
    /// Both circles use seven steps and so the same angles, which puts a glowing bead at the foot
    /// of each spike, slightly further out (0.9 against 0.84). Even numbers are tall (0.96), odd
    /// ones short (0.66). Seven is odd, so numbers 6 and 0 stand side by side and are both tall.
    /// Change one count and the beads drift away from the spikes.
    /// </summary>
    public static readonly Model CrownOfTheSunkenKing = Helmet(abyss,
    [
        Box(1.44f, 1.1f, 1.32f, 0.32f, 0.88f).At(0, 0.62f, 0).In(tide),
        .. Face(sea, 0.4f, 8),
        .. Both(Box(0.2f, 0.7f, 0.5f, 0.3f).At(0.66f, 0.22f, 0.4f).Turned(0, 0, -6).In(abyss), Box(0.2f, 0.52f, 0.3f, 0.3f).At(0.34f, 0.04f, 0.66f)
            .Turned(-8, 0, 0).In(tide)),
        Ring(0.92f, 0.3f, 0.84f).At(0, 1.08f, 0).In(Paint.FineGold),
        .. Around(7, 0.84f, 1.1f, (i, turn) => Of(spike, 0.14f, i % 2 == 0 ? 0.96f : 0.66f, 0.9f).Turned(0, turn, 0).In(Paint.FineGold)),
        .. Around(7, 0.9f, 1.12f, (_, turn) => Sphere(0.09f, 8).In(sea)),
        Of(branch, 0.12f, 1, 1).At(0.62f, 1.1f, -0.4f).Turned(-20, 50, -20).In(coral),
        Of(branch, 0.12f, 0.8f, 0.8f).At(-0.6f, 1.1f, -0.5f).Turned(-26, -40, 20).In(coral),
    ]);

    /// <summary>
    /// The twelve rays are placed by hand and not with Around, because their circle stands upright
    /// and leans back. Ray 0 sits at y 2.4 and z -1, ray 6 at y 0.08 and z -0.44. The roll of -i *
    /// 30 keeps each ray pointing outward: ray 3 lies at x 1.2 and is rolled by -90. Twelve is
    /// even, so long and short rays alternate all the way round.
    /// </summary>
    public static readonly Model HaloOfFirstLight = Helmet(Paint.Brass,
    [
        Sphere(0.78f, 14).At(0, 0.66f, 0).In(ivory),
        .. Face(Paint.SunLight, 0.3f),
        Of(spike, 0.3f, 0.9f, 0.9f).At(0, 0.8f, 0.56f).Turned(-20, 0, 0).In(Paint.FineGold),
        .. Both(Of(spike, 0.16f, 1.16f, 0.9f).At(0.78f, 0.5f, -0.06f).Turned(-24, 0, -16).In(Paint.FineGold),
            Cylinder(0.26f, 0.2f).At(0.78f, 0.62f, 0).Turned(0, 0, 90).In(Paint.FineGold)),
        Ring(1.14f, 0.12f, 0.84f, 24).At(0, 1.24f, -0.72f).Turned(76, 0, 0).In(Paint.SunLight),
        .. Enumerable.Range(0, 12).Select(i => Of(spike, 0.08f, i % 2 == 0 ? 0.7f : 0.44f, 0.44f).At(MathF.Sin(Rad(i * 30)) * 1.2f,
            1.24f + MathF.Cos(Rad(i * 30)) * 1.16f, -0.72f - MathF.Cos(Rad(i * 30)) * 0.28f).Turned(-14, 0, -i * 30).In(Paint.FineGold)),
    ]);

    /// <summary>
    /// The four small spikes sit 0.2 from the centre of the sun sphere at y 0.74, rolled by -i * 90
    /// to point up, right, down and left. Sphere and spikes have to move together.
    /// </summary>
    public static readonly Model HullOfTheWanderingStar = Body(scorched,
    [
        Sphere(0.72f, 12).At(0, 0.66f, 0).In(scorched),
        Box(1.2f, 0.7f, 0.96f, 0.3f, 1.24f).At(0, 0.82f, 0).In(scorched),
        .. Both(Box(0.5f, 0.9f, 0.26f, 0.3f, 1.2f).At(0.46f, 0.68f, 0.46f).Turned(0, 20, -10).In(Paint.FineGold),
            Box(0.3f, 0.4f, 1.08f, 0.3f).At(0.66f, 1.1f, 0).Turned(0, 0, -24).In(Paint.Brass)),
        Sphere(0.3f, 12).At(0, 0.74f, 0.52f).In(Paint.SunLight),
        .. Enumerable.Range(0, 4)
            .Select(i => Of(spike, 0.08f, 0.56f, 0.5f).At(MathF.Sin(Rad(i * 90)) * 0.2f, 0.74f + MathF.Cos(Rad(i * 90)) * 0.2f, 0.66f).Turned(0, 0, -i * 90)
            .In(Paint.SunLight)),
        Ring(0.56f, 0.24f, 0.7f).At(0, 1.18f, 0).In(Paint.FineGold),
    ],
    [.. Both(Box(0.5f, 0.62f, 0.22f, 0.3f, 1.2f).At(0.34f, -0.16f, 0.3f).Turned(-10, 16, 8).In(Paint.FineGold)),
        Box(0.94f, 0.14f, 0.74f).At(0, 0.12f, 0).In(Paint.OrangeLight)]);

    /// <summary>
    /// The fur balls get no position of their own, since Around sets it. Three bars are enough for
    /// a six-armed snowflake: each passes through the centre, at 0, 60 and 120 degrees. The second
    /// number of Enumerable.Range is a count and not an end, so Range(-2, 5) gives -2 to 2 and
    /// spreads the hem from x -0.68 to 0.68.
    /// </summary>
    public static readonly Model MantleOfManyWinters = Body(winter,
    [
        Box(1.04f, 1.04f, 0.84f, 0.24f, 1.3f).At(0, 0.6f, 0).In(winter),
        .. Around(9, 0.64f, 1.16f, (i, _) => Sphere(i % 2 == 0 ? 0.34f : 0.28f, 8).In(fur)),
        .. Enumerable.Range(0, 3).Select(i => Box(0.07f, 0.62f, 0.1f).At(0, 0.62f, 0.56f).Turned(0, 0, i * 60).In(frost)),
        Cylinder(0.16f, 0.14f, sides: 6).At(0, 0.62f, 0.58f).Turned(90, 0, 0).In(ice),
    ],
    [
        Box(1.5f, 1.9f, 0.16f, 0.3f, 0.66f).At(0, 0.16f, -0.56f).Turned(12, 0, 0).In(ice),
        .. Enumerable.Range(-2, 5).Select(i => Sphere(0.22f, 8).At(i * 0.34f, -0.78f, -0.76f).In(fur)),
        .. Both(Of(spike, 0.16f, 0.7f, 0.8f).At(0.34f, 0.1f, 0.36f).Turned(172, 10, 8).In(ice)),
    ]);

    /// <summary>
    /// The three ivory knuckles lie at x -0.24, 0 and 0.24, since Range(-1, 3) is centred on zero.
    /// </summary>
    public static readonly Model GauntletsOfTheLongPromise = Arms(Paint.Brass,
    [
        Box(0.94f, 0.5f, 1, 0.3f, 0.66f).At(1.04f, 1.12f, 0).Turned(0, 0, -12).In(Paint.FineGold),
        Box(0.84f, 0.3f, 0.9f, 0.3f, 0.8f).At(1.08f, 0.84f, 0).Turned(0, 0, -12).In(ivory),
        Cylinder(0.18f, 0.16f, sides: 6).At(1.12f, 1.38f, 0).Turned(0, 0, -12).In(sea),
    ],
    [
        Cylinder(0.5f, 0.7f, 0.62f, 0.16f, 8).At(0, -0.36f, 0).In(Paint.FineGold),
        Ring(0.56f, 0.14f, 0.74f, 12).At(0, -0.64f, 0).In(ivory),
        Ring(0.46f, 0.1f, 0.74f, 12).At(0, -0.12f, 0).In(sea),
    ],
    [
        Box(0.78f, 0.66f, 0.78f, 0.28f).At(0, -0.22f, 0.04f).In(Paint.FineGold),
        .. Enumerable.Range(-1, 3).Select(i => Box(0.2f, 0.2f, 0.2f, 0.3f).At(i * 0.24f, -0.32f, 0.42f).In(ivory)),
    ]);

    /// <summary>
    /// The three glowing bands at y -0.24, -0.4 and -0.56 are 0.04 wider and deeper than the dark
    /// box they circle. At equal size they would vanish inside it.
    /// </summary>
    public static readonly Model HandsOfTheQuietSmith = Arms(scorched,
    [
        Box(0.8f, 0.24f, 1.3f, 0.2f).At(1.06f, 1.3f, 0.04f).In(granite),
        Box(0.46f, 0.34f, 0.66f, 0.2f).At(1.02f, 1.04f, 0).In(scorched),
        Cone(0.2f, 0.46f, 6).At(1.06f, 1.3f, 0.88f).Turned(90, 0, 0).In(granite),
    ],
    [Box(0.56f, 0.66f, 0.6f, 0.2f, 0.8f).At(0, -0.36f, 0).In(scorched),
        .. Enumerable.Range(0, 3).Select(i => Box(0.6f, 0.06f, 0.64f).At(0, -0.24f - i * 0.16f, 0).In(Paint.OrangeLight))],
    [Box(0.62f, 0.58f, 0.66f, 0.28f).At(0, -0.2f, 0.04f).In(Paint.OrangeLight), Box(0.68f, 0.2f, 0.72f, 0.3f).At(0, 0.02f, 0.02f).In(granite)]);

    /// <summary>
    /// Every part within one list shares the same sideways shift, 0.04 in the first and 0.1 in the
    /// others, so shift them together. The light bars reach just past the granite: its front face
    /// is at z 0.5, theirs at 0.55 and 0.57.
    /// </summary>
    public static readonly Model StrideOfTheGiant = Legs(scorched,
    [Box(0.72f, 0.54f, 0.76f, 0.2f, 0.9f).At(0.04f, -0.3f, 0).In(granite), Box(0.3f, 0.3f, 0.1f).At(0.04f, -0.28f, 0.4f).In(Paint.SunLight)],
    [
        Box(0.98f, 0.86f, 1, 0.16f, 0.86f).At(0.1f, -0.36f, 0).In(granite),
        Box(0.5f, 0.12f, 0.1f).At(0.1f, -0.22f, 0.5f).In(Paint.SunLight),
        Box(0.12f, 0.44f, 0.1f).At(0.1f, -0.4f, 0.52f).In(Paint.SunLight),
        Box(1.06f, 0.2f, 1.08f, 0.25f).At(0.1f, 0.06f, 0).In(Paint.FineGold),
    ],
    [Box(1.1f, 0.4f, 1.5f, 0.22f, 0.9f).At(0.1f, -0.08f, 0.2f).In(granite), Box(1.16f, 0.14f, 1.56f, 0.2f).At(0.1f, -0.22f, 0.2f).In(Paint.FineGold)]);

    /// <summary>
    /// Each feather is 0.16 shorter than the one before, sits 0.12 lower and leans 24 degrees
    /// further, from -44 to -92, which fans them out.
    /// </summary>
    public static readonly Model BootsOfElsewhere = Legs(Paint.Dark,
    [Box(0.54f, 0.54f, 0.6f, 0.25f, 1.12f).At(0, -0.26f, 0).In(elsewhere)],
    [
        Box(0.56f, 0.64f, 0.6f, 0.25f, 0.84f).At(0, -0.38f, 0).In(Paint.Dark),
        Box(0.36f, 0.54f, 0.16f, 0.3f).At(0, -0.32f, 0.3f).In(Paint.FineGold),
        Ring(0.66f, 0.09f, 0.84f, 20).At(0.04f, -0.46f, 0).Turned(10, 0, -14).In(portal),
        .. Enumerable.Range(0, 3)
            .Select(i => Of(feather, 0.08f, 0.8f - i * 0.16f, 0.7f).At(0.36f, -0.24f - i * 0.12f, -0.1f).Turned(-44 - i * 24, 10, 0).In(ivory)),
    ],
    [Box(0.64f, 0.3f, 1.16f, 0.36f, 0.84f).At(0, -0.1f, 0.16f).In(elsewhere), Cone(0.2f, 0.5f, 6).At(0, 0.08f, 0.84f).Turned(40, 0, 0).In(Paint.FineGold),
        Cylinder(0.52f, 0.06f, 1, 0, 16).At(0, -0.26f, 0.12f).In(portal)]);

    /// <summary>
    /// The two pipes differ in length, so each side is written out. The lights sit on the leaning
    /// pipe ends: half of 1.3 at 10 degrees leads from (0.56, 0.66) to about (0.67, 1.3), just
    /// under the sphere at (0.68, 1.38). Lengthen or tilt a pipe and its light has to follow.
    /// </summary>
    public static readonly Model HeartOfTheOldMachine = Backpack(
    [
        Box(1, 1.04f, 0.44f, 0.25f).At(0, 0.06f, -0.12f).In(scorched),
        Ring(0.66f, 0.2f, 0.7f, 16).At(0, 0.16f, -0.46f).Turned(90, 0, 0).In(Paint.FineGold),
        Sphere(0.4f, 12).At(0, 0.16f, -0.46f).In(Paint.OrangeLight),
        Cylinder(0.16f, 1.3f, 0.8f).At(0.56f, 0.66f, -0.3f).Turned(-8, 0, -10).In(Paint.Brass),
        Cylinder(0.16f, 1.06f, 0.8f).At(-0.56f, 0.56f, -0.3f).Turned(-8, 0, 10).In(Paint.Brass),
        Sphere(0.2f, 8).At(0.68f, 1.38f, -0.4f).In(Paint.Light("#FFD9B0")),
        Sphere(0.16f, 8).At(-0.66f, 1.14f, -0.38f).In(Paint.Light("#FFD9B0")),
    ]);

    /// <summary>
    /// The wings are models of their own inside the back, so each can turn about its own origin
    /// while the back stays still. Their names come out as Wing_Left and Wing_Right, and the clip
    /// depends on exactly these.
    /// </summary>
    public static readonly Model WingsThatWereSold = new("Backpack")
    {
        new Model("Back")
        {
            Box(0.7f, 0.8f, 0.36f, 0.3f).At(0, 0, -0.1f).In(Paint.Brass),
            Cylinder(0.24f, 0.16f, sides: 6).At(0, 0.1f, -0.34f).Turned(90, 0, 0).In(Paint.SunLight),
            Wing("Left", -1),
            Wing("Right", 1),
        },
    };

    /// <summary>They cannot keep still.</summary>
    public static readonly Template LivingWings = new("Wings That Were Sold", () => new SceneObject("Wings", new Figure(WingsThatWereSold),
        new Animator(new ClipGraph(new ClipLayer("Wings").State("Beat", beat)))));

    /// <summary>
    /// Each key is a time followed by three angles. The last key repeats the first at 2.6, the
    /// length of the clip, so the loop closes without a jump. The sides carry opposite signs to
    /// beat as mirror images. LivingWings stands above this field and may still use it, because its
    /// lambda reads beat only when it runs.
    /// </summary>
    static readonly Clip beat = new Clip(2.6f) { IsLoop = true }
        .Turn("Wing_Left", (0, 0, 0, 0), (0.9f, 0, -16, 12), (1.3f, 0, 18, -10), (2.6f, 0, 0, 0))
        .Turn("Wing_Right", (0, 0, 0, 0), (0.9f, 0, 16, -12), (1.3f, 0, -18, 10), (2.6f, 0, 0, 0));

    /// <summary>Seven feathers, the longest in the middle.</summary>
    static Model Wing(string side, float x) => new("Wing_" + side, x * 0.26f, 0.34f, -0.3f)
    {
        Enumerable.Range(0, 7).Select(i => Of(feather, 0.1f, 1.5f + 0.9f * MathF.Sin(i * 0.5f + 0.3f), 0.9f)
            .At(x * (0.1f + i * 0.1f), 0.36f - i * 0.07f, -i * 0.03f).Turned(x * (i * 19 - 4), 90, 0).In(i % 2 == 0 ? ivory : Paint.FineGold)),
        Capsule(0.15f, 1.1f).At(x * 0.36f, 0.26f, 0.08f).Turned(0, 0, x * -58).In(Paint.FineGold),
        Sphere(0.15f, 8).At(x * 0.84f, 0.56f, 0.1f).In(Paint.SunLight),
    };

    /// <summary>So many parts in a circle, each made from its number and the way it faces.</summary>
    static Part[] Around(int count, float radius, float y, Func<int, float, Part> make) =>
    [
        .. Enumerable.Range(0, count).Select(i =>
        {
            // Turn is in degrees: with seven parts, number 1 gets about 51.4. The f keeps the
            // division from dropping the fraction.
            var turn = i * 360f / count;
            // Overwrites any position make has set but keeps its rotation. A turn of 0 lies
            // straight ahead on z, 90 on positive x. A count of zero gives an empty array, a
            // negative one makes Range throw.
            return make(i, turn) with { Position = new Vector3(MathF.Sin(Rad(turn)) * radius, y, MathF.Cos(Rad(turn)) * radius) };
        }),
    ];

    static float Rad(float degrees) => degrees * MathF.PI / 180;
}
