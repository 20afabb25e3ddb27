/*
 * Builds the three drones, from their meshes to the templates that spawn them. A model nests
 * "Shell" in "Body", and may add eyes, a rotor or wings; FollowerLooks finds these joints by name
 * to move them, so a renamed joint stands still. Make ties a model to a Drone with its own rate,
 * damage and range, and FollowerLooks.Build puts the two together when a drone is spawned. Static
 * fields are set in the order they are written, so surfaces and the feather must stand above the
 * models, and the models above the templates.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;
using static FollowerLooks;

/// <summary>The drones. Each has a temper of its own, and shoots like it.</summary>
static class DroneLooks
{
    static readonly Surface honey = Paint.Lined("#FFC93C");
    static readonly Surface wing = new(Color.Hex("#DDF7FF")) { Glow = Color.Hex("#7FE3FF").Times(0.3f), Outline = Color.Hex("#2E7FC8"), OutlineWidth = 0.03f };
    static readonly Surface ink = Paint.Lined("#2B2350");
    static readonly Surface pale = Paint.Lined("#F2FFFB");

    /// <summary>
    /// Seven corners of a ragged blade that grows up from y = 0 to its tip at 1.7. The crow lays it
    /// on its side by turning it 90 degrees one way for the left wing and the other way for the
    /// right.
    /// </summary>
    static readonly Mesh feather = Meshes.Slab(0.05f, (0.3f, 0), (0.4f, 1), (0, 1.7f), (-0.3f, 1.2f), (-0.6f, 1.3f), (-0.7f, 0.7f), (-0.5f, 0));

    /// <summary>Busy, quick to fire, does little each time.</summary>
    static readonly Model bumble = new("Bumble")
    {
        new Model("Body")
        {
            // The light on the barrel sits at z 1.34 and the muzzle handed to Make at z 1.5, with
            // the same x and y, so shots start just ahead of it. Move one and the other must
            // follow.
            new Model("Shell")
            {
                Sphere(1, 14).In(honey),
                Ring(1.04f, 0.32f, 0.86f, 16).At(0, 0, -0.2f).Turned(90, 0, 0).In(ink),
                Ring(0.86f, 0.3f, 0.8f, 16).At(0, 0, -0.66f).Turned(90, 0, 0).In(ink),
                Cone(0.2f, 0.6f, 6).At(0, 0, -1.2f).Turned(-90, 0, 0).In(ink),
                Both(Capsule(0.06f, 0.7f).At(0.26f, 1.1f, 0.5f).Turned(20, 0, -16).In(ink), Sphere(0.14f, 8).At(0.36f, 1.46f, 0.62f).In(Paint.OrangeLight)),
                Cylinder(0.2f, 0.8f, sides: 8).At(0, -0.5f, 0.9f).Turned(90, 0, 0).In(Paint.Steel),
                Cylinder(0.13f, 0.1f, sides: 8).At(0, -0.5f, 1.34f).Turned(90, 0, 0).In(Paint.CyanLight),
                Eyes(0.36f, 0.24f, 0.86f, 0.28f),
                Flap("Left", -1, Box(1.5f, 0.06f, 0.9f, 0.4f).At(-0.8f, 0, -0.1f).In(wing)),
                Flap("Right", 1, Box(1.5f, 0.06f, 0.9f, 0.4f).At(0.8f, 0, -0.1f).In(wing)),
            },
        },
    };

    /// <summary>A lamp that worries, and never lets its hero out of its eyes.</summary>
    static readonly Model lantern = new("Lantern")
    {
        new Model("Body")
        {
            // The rotor makes 12 turns in the 4 seconds of the "Life" loop, three a second. Both
            // gives the gun on either side from one description at x 1.06, but the muzzles in Make
            // have to be written out for 1.06 and -1.06.
            new Model("Shell")
            {
                Cylinder(0.86f, 1.2f, 0.9f, 0.3f, 10).In(pale),
                Cylinder(0.7f, 0.9f, 0.94f, 0.2f, 10).At(0, 0, 0.24f).In(Paint.Dark),
                Dome(1, 0.6f).At(0, 0.6f, 0).In(Paint.Teal),
                Ring(0.5f, 0.2f, 0.7f).At(0, -0.72f, 0).In(Paint.Teal),
                Cone(0.34f, 0.8f, 8).At(0, -1.1f, 0).Turned(180, 0, 0).In(Paint.CyanLight),
                Both(Cylinder(0.15f, 0.9f, sides: 8).At(1.06f, -0.2f, 0.4f).Turned(90, 0, 0).In(Paint.Steel),
                    Cylinder(0.1f, 0.1f, sides: 8).At(1.06f, -0.2f, 0.88f).Turned(90, 0, 0).In(Paint.CyanLight),
                    Box(0.4f, 0.3f, 0.5f).At(0.94f, -0.2f, 0).In(Paint.Teal)),
                new Model("Eyes", 0, 0.06f, 0.9f) { Both(Capsule(0.12f, 0.44f).At(0.26f, 0, 0).In(Paint.CyanLight)) },
                new Model("Rotor", 0, 1.3f, 0) { Ring(1.1f, 0.12f, 0.9f, 16).In(pale), Box(2.1f, 0.06f, 0.26f).In(Paint.Teal),
                    Cylinder(0.1f, 0.4f, sides: 6).At(0, -0.16f, 0).In(Paint.Steel) },
            },
        },
    };

    /// <summary>Old, slow, and bears grudges: what it hits stays hit.</summary>
    static readonly Model crow = new("Crow")
    {
        new Model("Body")
        {
            // The three spikes of the crest step down and back while they lean further: heights
            // 1.2, 1.1, 1.0 and tilts -30, -44, -58. The muzzle shares the beak's x and y.
            new Model("Shell")
            {
                Capsule(0.78f, 2.3f, 10).Turned(74, 0, 0).In(ink),
                Sphere(0.66f, 10).At(0, 0.62f, 0.86f).In(ink),
                Cone(0.34f, 1.2f, 6).At(0, 0.46f, 1.8f).Turned(90, 0, 0).In(Paint.Steel),
                Ring(0.22f, 0.2f, 0.5f, 8).At(0, 0.46f, 2.1f).Turned(90, 0, 0).In(Paint.VioletLight),
                Box(0.9f, 0.1f, 1.2f, 0.3f, 0.7f).At(0, -0.1f, -1.5f).Turned(16, 0, 0).In(ink),
                Enumerable.Range(0, 3).Select(i => Cone(0.14f, 0.5f, 4).At(0, 1.2f - i * 0.1f, 0.8f - i * 0.3f).Turned(-30 - i * 14, 0, 0).In(Paint.Violet)),
                new Model("Eyes", 0, 0.74f, 1.3f) { Both(Box(0.3f, 0.16f, 0.2f, 0.2f).At(0.34f, 0, 0).Turned(0, 30, -20).In(Paint.VioletLight)) },
                Flap("Left", -1, Of(feather, 0.12f, 1.3f, 1.3f).Turned(0, 0, 90).In(Paint.Violet)),
                Flap("Right", 1, Of(feather, 0.12f, 1.3f, 1.3f).Turned(0, 0, -90).In(Paint.Violet)),
            },
        },
    };

    /// <summary>
    /// The place is where both gun and body stand beside the hero, and the three differ so that
    /// drones flown together do not overlap. Range grows as the rate falls: 28, 34 and 42 for 3.2,
    /// 2 and 0.6 shots a second.
    /// </summary>
    public static readonly Template Bumble = Make("Bumble Drone", bumble, at: new(3.6f, 0, -3.6f), shotsPerSecond: 3.2f, damage: 0.18f, range: 28,
        new Vector3(0, -0.5f, 1.5f));
    public static readonly Template Lantern = Make("Lantern Drone", lantern, new(-3.4f, 0, 3.4f), 2, 0.3f, 34, new(1.06f, -0.2f, 1), new(-1.06f, -0.2f, 1));
    public static readonly Template Crow = Make("Crow Drone", crow, new(4, 0, 4), 0.6f, 1.2f, 42, new Vector3(0, 0.46f, 2.4f));

    /// <summary>
    /// The model is shared by the drones of a kind, while the Drone is made anew inside the factory
    /// for each object. The muzzles come as an array because a lambda cannot capture a span. A drag
    /// of 0.16 closes about 63% of the gap to the goal in 0.16 seconds.
    /// </summary>
    static Template Make(string name, Model model, Vector3 at, float shotsPerSecond, float damage, int range, params Vector3[] muzzles) => new(name, () =>
        FollowerLooks.Build(name, new Drone { IsActive = true, AttacksPerSecond = shotsPerSecond, DamageMultiplier = damage, targetRange = range },
            "drone_shot", model, at, drag: 0.16f, muzzles));

    /// <summary>
    /// The joint sits at the shoulder and the part is placed from there, so the wing swings about
    /// its root: bumble's right wing has its middle at 0.5 + 0.8 = 1.3. The side must be "Left" or
    /// "Right", as Live looks for those names and turns the two in opposite ways.
    /// </summary>
    static Model Flap(string side, float x, Part part) => new("Wing_" + side, x * 0.5f, 0.74f, -0.1f) { part };
}
