/*
 * Models four pets and wraps each in a template whose factory makes a scene object with a figure
 * and an animator. Nested models are the joints that the animation turns, so their names must
 * match the handles in PetMoves; loose parts stay rigid on the joint that holds them. Models are
 * built once, during static initialisation, so the surfaces and meshes they use must be declared
 * above them. Walker and Flyer choose the graph and the size, and both end in Make.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>The hero's companions. Two go on four paws and two fly; see <see cref="PetMoves"/>.</summary>
static class Pets
{
    static readonly Surface cat = Paint.Lined("#FFD24A");
    static readonly Surface paw = Paint.Lined("#3A3F66");
    static readonly Surface lizard = Paint.Lined("#E8503A");
    static readonly Surface iron = Paint.Lined("#4A4058");
    static readonly Surface bird = Paint.Lined("#22B8A6");
    static readonly Surface chest = Paint.Lined("#F2FFFB");
    static readonly Surface star = Paint.Lined("#7A4DFF");
    static readonly Surface belly = Paint.Lined("#FFB8E6");
    static readonly Surface storm = Paint.Lined("#4F8BFF");
    static readonly Surface spark = Paint.Light("#35D6FF");
    static readonly Surface pink = Paint.Light("#FF6FD0");

    /// <summary>
    /// The outline stands upright, with its root at 0 and its tip at 1.5; Wing lays it on its side.
    /// </summary>
    static readonly Mesh feathers = Meshes.Slab(0.05f, (0.3f, 0), (0.34f, 0.9f), (0, 1.5f), (-0.3f, 1.1f), (-0.5f, 1.2f), (-0.6f, 0.7f), (-0.8f, 0.7f),
        (-0.5f, 0));
    static readonly Mesh beak = Meshes.Slab(0.05f, (0, -0.14f), (0, 0.18f), (0.4f, 0.1f), (0.56f, -0.24f), (0.34f, -0.1f));

    /// <summary>
    /// Body rests at 0.9 so that the paws reach the ground: less 0.16 for the leg joint, 0.58 for
    /// the paw and 0.12 for half its height, 0.04 is left before scaling. A change to the leg's
    /// length needs a matching change here.
    /// </summary>
    public static readonly Template Volt = Walker("Volt", new("Volt")
    {
        new Model("Body", 0, 0.9f, 0)
        {
            // The quarter turn about X lays the upright capsule along Z, the way the pet faces.
            // The two rings take the same turn so that they circle it as bands.
            Capsule(0.46f, 1.5f, 10).Turned(90, 0, 0).In(cat),
            Ring(0.5f, 0.16f, 0.8f).At(0, 0, 0.1f).Turned(90, 0, 0).In(paw),
            Ring(0.5f, 0.16f, 0.8f).At(0, 0, -0.3f).Turned(90, 0, 0).In(paw),
            new Model("Head", 0, 0.44f, 0.8f)
            {
                Box(1.1f, 0.86f, 0.8f, 0.3f).At(0, 0.14f, 0.06f).In(cat),
                Box(0.8f, 0.46f, 0.2f, 0.3f).At(0, 0.14f, 0.44f).In(Paint.Dark),
                Both(Capsule(0.08f, 0.26f).At(0.2f, 0.18f, 0.54f).In(spark), Cone(0.24f, 0.5f, 4).At(0.36f, 0.74f, 0).Turned(0, 0, -10).In(cat),
                    Cone(0.12f, 0.3f, 4).At(0.36f, 0.72f, 0.12f).Turned(0, 0, -10).In(spark)),
            },
            new Model("Tail", 0, 0.2f, -0.8f) { Of(ItemShapes.StandingBolt, 0.18f, 1.3f, 1.3f).Turned(-24, 0, 0).In(spark) },
            Paws(cat, paw),
        },
    });

    /// <summary>
    /// Head and Tail hang from Body, so a pounce or spin carries them along while the trot adds
    /// their own turns on top. The three spines on the head come from one formula, which puts them
    /// at Z 0.3, 0.04 and -0.22.
    /// </summary>
    public static readonly Template Cinder = Walker("Cinder", new("Cinder")
    {
        new Model("Body", 0, 0.8f, 0)
        {
            Cylinder(0.62f, 1.1f, 0.9f, 0.2f, 10).Turned(90, 0, 0).In(iron),
            Cylinder(0.36f, 0.1f, sides: 8).At(0.6f, 0, 0).Turned(0, 0, 90).In(Paint.OrangeLight),
            Cylinder(0.36f, 0.1f, sides: 8).At(-0.6f, 0, 0).Turned(0, 0, 90).In(Paint.OrangeLight),
            Cylinder(0.16f, 0.7f).At(0, 0.8f, -0.2f).In(iron),
            Ring(0.24f, 0.12f, 0.6f, 10).At(0, 1.14f, -0.2f).In(lizard),
            Cone(0.14f, 0.5f, 5).At(0, 1.36f, -0.2f).In(Paint.OrangeLight),
            new Model("Head", 0, 0.24f, 0.7f)
            {
                Box(0.9f, 0.66f, 1.1f, 0.3f).At(0, 0.1f, 0.34f).In(lizard),
                Box(0.8f, 0.12f, 0.9f).At(0, -0.04f, 0.46f).In(Paint.OrangeLight),
                Both(Sphere(0.22f, 8).At(0.36f, 0.42f, 0.2f).In(lizard), Sphere(0.14f, 8).At(0.42f, 0.46f, 0.34f).In(Paint.SunLight)),
                Enumerable.Range(0, 3).Select(i => Cone(0.12f, 0.3f, 4).At(0, 0.54f, 0.3f - i * 0.26f).Turned(-20, 0, 0).In(Paint.SunLight)),
            },
            new Model("Tail", 0, 0, -0.5f)
            {
                Cylinder(0.36f, 0.7f, 0.7f).At(0, 0, -0.26f).Turned(-90, 0, 0).In(lizard),
                Cylinder(0.26f, 0.8f, 0.4f).At(0, 0.06f, -0.86f).Turned(-80, 0, 0).In(lizard),
                Sphere(0.2f, 8).At(0, 0.14f, -1.3f).In(Paint.OrangeLight),
            },
            Paws(lizard, iron),
        },
    });

    /// <summary>
    /// The flying height is in Body's rest position, not in the scene object: 3.6 times the flyer's
    /// scale of 1.25 puts it 4.5 above the pet's origin. The clips shift Body from there. The feet
    /// are plain parts of Body, so they have no motion of their own.
    /// </summary>
    public static readonly Template Brisk = Flyer("Brisk", new("Brisk")
    {
        new Model("Body", 0, 3.6f, 0)
        {
            Capsule(0.44f, 1.5f, 10).Turned(74, 0, 0).In(bird),
            Sphere(0.42f, 10).At(0, -0.12f, 0.26f).In(chest),
            new Model("Head", 0, 0.36f, 0.7f)
            {
                Sphere(0.46f, 12).In(bird),
                Sphere(0.36f, 10).At(0, -0.06f, 0.18f).In(chest),
                Of(beak, 0.24f, 1, 1).At(0, 0, 0.42f).In(Paint.SunLight),
                Both(Sphere(0.11f, 8).At(0.26f, 0.14f, 0.36f).In(Paint.Dark)),
                Cone(0.12f, 0.6f, 4).At(0, 0.5f, -0.2f).Turned(-50, 0, 0).In(spark),
            },
            Wing("Left", -1, bird, spark), Wing("Right", 1, bird, spark),
            new Model("Tail", 0, -0.1f, -0.7f) { Box(0.7f, 0.08f, 0.9f, 0.3f).At(0, 0, -0.34f).Turned(10, 0, 0).In(bird),
                Box(0.3f, 0.1f, 1.1f, 0.3f).At(0, 0, -0.4f).Turned(10, 0, 0).In(spark) },
            Both(Box(0.14f, 0.3f, 0.14f).At(0.2f, -0.5f, 0).In(Paint.SunLight)),
        },
    });

    /// <summary>
    /// Both takes eyes and horns for the right side, at positive X, and adds their mirror images.
    /// The wings can't be made that way, because each needs its own joint name, so Wing is called
    /// once for each side.
    /// </summary>
    public static readonly Template Nova = Flyer("Nova", new("Nova")
    {
        new Model("Body", 0, 3.4f, 0)
        {
            // The belly sphere is smaller than the body but set forward and down by about 0.22, so
            // it reaches 0.72 from the centre against 0.62 and shows only as a patch in front.
            Sphere(0.62f, 12).In(star),
            Sphere(0.5f, 12).At(0, -0.1f, 0.2f).In(belly),
            Cylinder(0.16f, 0.1f, sides: 5).At(0, 0, 0.7f).Turned(90, 0, 0).In(Paint.SunLight),
            new Model("Head", 0, 0.7f, 0.2f)
            {
                Sphere(0.66f, 12).At(0, 0.1f, 0.06f).In(star),
                Sphere(0.34f, 10).At(0, -0.08f, 0.5f).In(belly),
                Both(
                    Sphere(0.19f, 10).At(0.3f, 0.2f, 0.52f).In(Paint.Dark), Sphere(0.07f, 8).At(0.34f, 0.28f, 0.68f).In(Paint.Light("#FFFFFF")),
                    Cone(0.14f, 0.6f, 5).At(0.34f, 0.76f, -0.1f).Turned(-20, 0, -18).In(Paint.SunLight)),
            },
            Wing("Left", -1, star, pink), Wing("Right", 1, star, pink),
            new Model("Tail", 0, -0.3f, -0.5f)
            {
                Cylinder(0.26f, 1, 0.4f).At(0, 0, -0.4f).Turned(-100, 0, 0).In(star),
                Sphere(0.26f, 8).At(0, -0.1f, -1).In(Paint.SunLight),
            },
            Both(Capsule(0.15f, 0.5f).At(0.28f, -0.6f, 0.1f).In(star)),
        },
    });

    /// <summary>
    /// A spinning top: nearly all of it is round about the Y axis, the one that the spin attack
    /// turns Body around.
    /// </summary>
    public static readonly Template Gyro = Flyer("Gyro", new("Gyro")
    {
        new Model("Body", 0, 3, 0)
        {
            // Turned over, the cone points down and ends near -1.06, where the small glowing
            // sphere covers its tip.
            Cone(0.74f, 1, 14).At(0, -0.56f, 0).Turned(180, 0, 0).In(Paint.SunLight),
            Cylinder(0.92f, 0.5f, 0.86f, 0.3f, 14).At(0, 0.16f, 0).In(storm),
            Ring(0.96f, 0.16f, 0.86f, 16).At(0, 0.1f, 0).In(Paint.SunLight),
            Sphere(0.18f, 8).At(0, -1.1f, 0).In(spark),
            new Model("Head", 0, 0.4f, 0)
            {
                Dome(0.78f, 0.8f, 14).In(storm),
                Sphere(0.34f, 10).At(0, 0.24f, 0.52f).In(chest),
                Both(Sphere(0.2f, 10).At(0.28f, 0.34f, 0.58f).In(Paint.Dark), Sphere(0.07f, 8).At(0.33f, 0.42f, 0.74f).In(Paint.Light("#FFFFFF"))),
                Cylinder(0.09f, 0.5f, sides: 6).At(0, 0.96f, 0).In(Paint.SunLight), Sphere(0.17f, 8).At(0, 1.26f, 0).In(spark),
            },
            Wing("Left", -1, storm, spark), Wing("Right", 1, storm, spark),
            new Model("Tail", 0, -0.5f, -0.5f) { Of(ItemShapes.StandingBolt, 0.16f, 1, 1).Turned(-60, 0, 0).In(spark) },
        },
    });

    static Template Walker(string name, Model model) => Make(name, model, PetMoves.OnPaws, 1.5f);
    static Template Flyer(string name, Model model) => Make(name, model, PetMoves.OnWings, 1.25f);

    /// <summary>
    /// The lambda makes a new scene object, figure and animator on each run, so pets move
    /// independently, while the model and the graph are shared between them. Anything that changed
    /// the model would therefore reach each pet made from it.
    /// </summary>
    static Template Make(string name, Model model, ClipGraph moves, float size) => new(name, () =>
    {
        var pet = new SceneObject(name, new Figure(model), new Animator(moves));
        pet.Place.LocalScale = new Vector3(size);
        return pet;
    });

    /// <summary>
    /// The side sets the joint's name and x its direction, -1 for left and 1 for right; the two
    /// must agree, or the flap would turn the wings the wrong way. The roll of x * -90 lays the
    /// upright feathers outwards, about 1.65 long. The second layer is shorter but thicker, 0.14
    /// against 0.1, so it shows on both faces of the wing.
    /// </summary>
    static Model Wing(string side, float x, Surface surface, Surface edge) => new("Wing_" + side, x * 0.36f, 0.2f, 0)
    {
        Of(feathers, 0.1f, 1.1f, 1.1f).Turned(0, 0, x * -90).In(surface),
        Of(feathers, 0.14f, 0.7f, 0.6f).At(x * 0.1f, 0, 0.1f).Turned(0, 0, x * -90).In(edge),
    };

    /// <summary>
    /// The parameter paw hides the field of that name, so Cinder gets iron paws here and not
    /// Volt's. The names become Leg_FrontLeft and so on, which the trot looks up.
    /// </summary>
    static Model Paws(Surface leg, Surface paw) =>
        new("Paws") { Paw("FrontLeft", -1, 1, leg, paw), Paw("FrontRight", 1, 1, leg, paw), Paw("BackLeft", -1, -1, leg, paw),
        Paw("BackRight", 1, -1, leg, paw) };

    /// <summary>
    /// The joint is at the top of the leg and the shapes hang below it, so a turn swings the paw
    /// from the hip.
    /// </summary>
    static Model Paw(string name, float x, float z, Surface leg, Surface paw) => new("Leg_" + name, x * 0.38f, -0.16f, z * 0.46f)
    {
        Capsule(0.17f, 0.7f).At(0, -0.24f, 0).In(leg),
        Box(0.36f, 0.24f, 0.46f, 0.3f).At(0, -0.58f, 0.06f).In(paw),
    };
}
