/*
 * Describes rideable vehicles as templates. Make takes a model, a box size and the points of
 * muzzles and engines, and wraps them in a lambda that builds a new scene object on each run,
 * while the model is made once and shared. The lambda creates the Vehicle component, hangs it on
 * the root with its sound, collider and water spray, and then fills its lists of muzzles and
 * thrusters. Parts are measured from Body, which is raised above the root, but collider, muzzles
 * and engines from the root, so Body's height must be added where they have to meet. Forward is
 * +z.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>What the hero can summon and ride. The driver is part of the vehicle, since the hero itself is hidden meanwhile.</summary>
static class Vehicles
{
    static readonly Surface orange = Paint.Lined("#FF8A2B");
    static readonly Surface iron = Paint.Lined("#4A5478");
    static readonly Surface plate = Paint.Lined("#7A4DD9");
    static readonly Surface steel = Paint.Lined("#C3CCE6");
    static readonly Surface white = Paint.Lined("#F6F8FF");
    static readonly Surface headlight = Paint.Light("#FFE9A8");
    static readonly Surface violet = Paint.Light("#C05CFF");
    static readonly Surface cyan = Paint.Light("#35E0FF");

    /// <summary>
    /// Seen from the side, with length first and height second. The outline runs over the outer
    /// arch and comes back along the inner one, which leaves the opening for the wheel.
    /// </summary>
    static readonly Mesh fender = Meshes.Slab(0.08f, (-1.1f, 0), (-0.8f, 0.66f), (0, 0.9f), (0.8f, 0.66f), (1.1f, 0), (0.7f, 0), (0.4f, 0.34f), (-0.4f, 0.34f),
        (-0.7f, 0));
    static readonly Mesh hull = Meshes.Slab(0.08f, (-2.8f, 0.2f), (-2.4f, 0.9f), (-0.6f, 1.1f), (0.8f, 1), (3.4f, 0.1f), (2.4f, -0.4f), (-2, -0.4f));
    /// <summary>
    /// The wing grows upwards from height 0, its root. A turn of -84 about z lays it almost flat to
    /// the side, and one of -24 leaves it standing as a fin.
    /// </summary>
    static readonly Mesh swept = Meshes.Slab(0.06f, (1.4f, 0), (0.9f, 0.5f), (-1.4f, 2.7f), (-2.2f, 2.8f), (-1.5f, 0.4f), (-1.5f, 0));
    /// <summary>
    /// The flame starts at the origin and grows along +y, so it stays attached to its engine when
    /// Make turns it backwards.
    /// </summary>
    static readonly Mesh flame = Meshes.Lathe(6, (0, 0), (0.3f, 0.2f), (0.22f, 0.7f), (0, 1.4f));

    /// <summary>Three wheels, one headlight.</summary>
    public static readonly Template Rambler = Make("Rambler", new("Rambler")
    {
        new Model("Body", 0, 1.3f, 0)
        {
            // Body is 1.3 up, the wheels hang 0.5 below it and have a radius of 0.8, so they touch
            // the ground at exactly 0. Changing one of the three lifts the vehicle or sinks it.
            Box(2.2f, 0.9f, 3.6f, 0.25f, 0.9f).At(0, 0.2f, -0.3f).In(orange),
            Box(1.5f, 0.7f, 1.9f, 0.3f, 0.8f).At(0, 0.14f, 2).In(orange),
            Box(0.5f, 0.1f, 5, 0.3f).At(0, 0.62f, 0.4f).In(Paint.Paper),
            Cylinder(0.6f, 0.4f).At(0, 0.3f, 3).Turned(90, 0, 0).In(iron),
            Cylinder(0.48f, 0.14f).At(0, 0.3f, 3.2f).Turned(90, 0, 0).In(headlight),
            Both(Of(fender, 0.9f, 1.3f, 1.2f).At(1.5f, -0.1f, -1.1f).In(Paint.Paper),
                Cylinder(0.2f, 1.8f, 0.8f, sides: 8).At(0.8f, 0.6f, -2.2f).Turned(-70, 0, 0).In(iron), Pipe(0.17f, 2, 1, 0.9f).In(iron),
                Pipe(0.2f, 0.2f, 2.1f, 0.9f).In(Paint.OrangeLight)),
            Box(1.9f, 0.8f, 0.14f, 0.2f).At(0, 1, 0.74f).Turned(-24, 0, 0).In(Paint.Lined("#9FE8FF")),
            Wheel(0, 2.1f, 0.5f), Wheel(-1.5f, -1.1f, 0.8f), Wheel(1.5f, -1.1f, 0.8f),
            Driver(0, 0.7f, -0.4f),
        },
    }, new(3.4f, 3, 6), [new(-0.9f, 1.7f, 2.6f), new(0.9f, 1.7f, 2.6f)], [new(-0.8f, 1.8f, -3), new(0.8f, 1.8f, -3)]);

    /// <summary>It used to be a bank.</summary>
    public static readonly Template Ironclad = Make("Ironclad", new("Ironclad")
    {
        new Model("Body", 0, 1.5f, 0)
        {
            // The guns lie at y = 1.36 in a body raised by 1.5, which gives the 2.86 of the
            // muzzles below; their tips end at z = 3.21, just short of the muzzles' 3.3. Move both
            // together, or shots start beside the barrels. The five wheels on a side are spread
            // from z = -2.08 to 2.08.
            Box(3, 1.3f, 5, 0.16f, 0.9f).At(0, 0.3f, 0).In(plate),
            Box(3.2f, 0.24f, 5.2f, 0.2f).At(0, 0.1f, 0).In(steel),
            Both(Box(1, 1.5f, 5.6f, 0.34f).At(1.9f, -0.6f, 0).In(iron), Box(1.14f, 0.3f, 4, 0.3f).At(1.9f, 0.24f, 0).In(plate)),
            Enumerable.Range(-2, 5).SelectMany(i => Both(Cylinder(0.42f, 0.2f, sides: 8).At(2.42f, -0.7f, i * 1.04f).Turned(0, 0, 90).In(steel))),
            Cylinder(1, 0.4f, sides: 14).At(0, 0.5f, 2.5f).Turned(90, 0, 0).In(steel),
            Ring(0.6f, 0.2f, 0.7f).At(0, 0.5f, 2.76f).Turned(90, 0, 0).In(Paint.FineGold),
            Box(0.14f, 1, 0.14f).At(0, 0.5f, 2.8f).In(Paint.FineGold), Box(1, 0.14f, 0.14f).At(0, 0.5f, 2.8f).In(Paint.FineGold),
            Cylinder(1.3f, 0.8f, 0.84f, 0.2f, 8).At(0, 1.3f, -0.3f).In(plate),
            Ring(1.34f, 0.16f, 0.86f, 8).At(0, 1, -0.3f).In(violet),
            Both(Pipe(0.26f, 2.6f, 1.7f, 1.36f, 0.6f).In(iron), Pipe(0.34f, 0.5f, 2.9f, 1.36f, 0.6f).In(steel),
                Pipe(0.22f, 0.1f, 3.16f, 1.36f, 0.6f).In(violet),
                Cylinder(0.24f, 1, sides: 8).At(1, 1.1f, -2.2f).In(iron)),
            Driver(0, 1.5f, -0.5f),
        },
    }, new(4.6f, 4, 6.4f), [new(-0.6f, 2.86f, 3.3f), new(0.6f, 2.86f, 3.3f)], [new(-1, 2.2f, -2.8f), new(1, 2.2f, -2.8f)],
        () => new MineSpawner());

    /// <summary>A bath on a cushion of air, armed with both taps.</summary>
    public static readonly Template Admiral = Make("Admiral", new("Admiral")
    {
        new Model("Body", 0, 1.5f, 0)
        {
            // The glowing cushion ends 0.98 below a body raised by 1.5, so the tub floats about
            // half a unit above the ground. The taps at y = 1.5 match the muzzles at 3. The water
            // is smaller than the white rim but reaches 0.05 above it, so it shows inside an edge.
            Box(3.4f, 0.7f, 5.6f, 0.34f).At(0, -0.5f, 0).In(iron), Box(3, 0.24f, 5.2f, 0.3f).At(0, -0.86f, 0).In(cyan),
            Box(2.5f, 1.3f, 4.7f, 0.3f, 1.14f).At(0, 0.36f, 0).In(white), Box(3.2f, 0.26f, 5.7f, 0.3f).At(0, 1.06f, 0).In(white),
            Box(2.3f, 0.12f, 4.6f, 0.2f).At(0, 1.18f, 0).In(cyan),
            Both(Sphere(0.3f, 8).At(1.3f, -0.1f, 1.7f).In(Paint.FineGold), Sphere(0.3f, 8).At(1.3f, -0.1f, -1.7f).In(Paint.FineGold),
                Pipe(0.2f, 1.7f, 3, 1.5f, 0.7f).In(Paint.FineGold), Cylinder(0.2f, 0.7f, sides: 8).At(0.7f, 1.3f, 2.3f).In(Paint.FineGold),
                Pipe(0.27f, 0.3f, 3.8f, 1.5f, 0.7f).In(Paint.Brass), Pipe(0.15f, 0.1f, 3.96f, 1.5f, 0.7f).In(cyan),
                Box(0.8f, 0.14f, 0.18f, 0.3f).At(0.7f, 1.86f, 2.3f).In(Paint.FineGold), Box(0.18f, 0.14f, 0.8f, 0.3f).At(0.7f, 1.86f, 2.3f).In(Paint.FineGold),
                Sphere(0.34f, 8).At(0.8f, 1.24f, -1.5f).In(steel), Sphere(0.24f, 8).At(0.9f, 1.26f, -0.9f).In(steel),
                Sphere(0.26f, 8).At(0.5f, 1.26f, -1.9f).In(steel)),
            Sphere(0.5f, 10).At(0, 1.5f, 1.7f).In(Paint.Yellow), Sphere(0.32f, 10).At(0, 2.06f, 1.92f).In(Paint.Yellow),
            Box(0.3f, 0.12f, 0.3f, 0.3f).At(0, 2, 2.26f).In(orange), Both(Sphere(0.06f, 6).At(0.14f, 2.16f, 2.2f).In(Paint.Dark)),
            Cylinder(0.12f, 2.6f, sides: 8).At(0, 2.1f, -2.6f).In(Paint.FineGold), Cylinder(0.5f, 0.24f, 0.5f).At(0, 3.4f, -2.3f).Turned(30, 0, 0)
                .In(Paint.FineGold),
            Driver(0, 1.7f, -0.4f),
        },
    }, new(3.8f, 3.6f, 6), [new(-0.7f, 3, 4), new(0.7f, 3, 4)], [new(-0.9f, 1.2f, -3), new(0.9f, 1.2f, -3)]);

    /// <summary>It does not care for the ground.</summary>
    public static readonly Template Skyhook = Make("Skyhook", new("Skyhook")
    {
        new Model("Body", 0, 2.6f, 0)
        {
            // One outline is used three times, each larger than the others in one direction: the
            // gold one is narrow but taller and shows as a ridge, the cyan one is low but wider
            // and shows along the sides. Guns and engines match the points below once 2.6 is added
            // to their height.
            Of(hull, 1.5f, 1, 1.15f).In(white),
            Of(hull, 0.5f, 1.14f, 1.06f).At(0, 0.02f, 0).In(Paint.FineGold),
            Of(hull, 1.6f, 0.4f, 0.9f).At(0, -0.14f, 0).In(cyan),
            Both(
                Of(swept, 0.2f, 1.2f, 1.2f).At(0.6f, 0.1f, -0.2f).Turned(0, 0, -84).In(white),
                Of(swept, 0.24f, 0.8f, 0.8f).At(0.7f, 0.12f, -0.6f).Turned(0, 0, -84).In(Paint.FineGold),
                Of(swept, 0.14f, 0.56f, 0.7f).At(0.6f, 0.7f, -2).Turned(0, 0, -24).In(Paint.FineGold),
                Cylinder(0.46f, 1.7f, 0.8f, 0.2f, 10).At(1.1f, 0.3f, -2).Turned(-90, 0, 0).In(steel),
                Ring(0.52f, 0.2f, 0.7f, 10).At(1.1f, 0.3f, -2.8f).Turned(90, 0, 0).In(Paint.FineGold),
                Cylinder(0.13f, 1.4f, sides: 8).At(1.9f, 0, 1).Turned(90, 0, 0).In(iron),
                Cylinder(0.15f, 0.12f, sides: 8).At(1.9f, 0, 1.74f).Turned(90, 0, 0).In(cyan)),
            Driver(0, 0.8f, 0.2f),
        },
    }, new(5, 3, 6.4f), [new(-1.9f, 2.6f, 1.9f), new(1.9f, 2.6f, 1.9f)], [new(-1.1f, 2.9f, -2.9f), new(1.1f, 2.9f, -2.9f)]);

    /// <param name="extra">What works for its rider while it is ridden.</param>
    static Template Make(string name, Model model, Vector3 size, Vector3[] muzzles, Vector3[] engines, Func<Component>? extra = null) => new(name, () =>
    {
        // Made anew in each run, so that two vehicles never share a component. The collider's
        // centre is at half its height, so the box stands on the root: a height of 3 covers 0 to
        // 3.
        var vehicle = new Vehicle
        {
            audioSource = new SoundSource { Cue = App.Sound.Find("engine"), IsLooping = true, PlaysAtOnce = true, SpatialBlend = 1, Volume = 0.5f },
            col = new BoxCollider { Centre = new Vector3(0, size.Y / 2, 0), Size = size, IsTrigger = true },
            pitchMultiplier = 0.04f, pitchSmoothing = 4, thrusterMultiplier = 0.05f, thrusterSmoothing = 6,
        };
        // The sound and the collider that go into the scene are the very objects held in the
        // vehicle's fields, so what the vehicle changes there takes effect on them. The collider
        // sits on a child of its own.
        var root = new SceneObject(name, new Figure(model), vehicle, vehicle.audioSource).With(new SceneObject("body", vehicle.col), Spray());
        // A function and not a finished component is passed in, since each vehicle needs its own.
        // It starts inactive; without an extra, riderOnly is not set here.
        if (extra is not null) root.With(vehicle.riderOnly = new SceneObject("extra", extra()) { IsActive = false });
        // Points are added in the order of the array. Vehicle has to bring both lists along, as
        // nothing here creates them.
        foreach (var muzzle in muzzles) vehicle.fireTransforms.Add(Put(root, new SceneObject("muzzle"), muzzle));
        foreach (var engine in engines) vehicle.thrusters.Add(Put(root, new SceneObject("thruster", new Figure(burn)), engine));
        // Needs the filled list, so it follows the loop above. A turn of -90 about x points the
        // flame's +y to -z, to the rear.
        foreach (var thruster in vehicle.thrusters) thruster.LocalRotation = Turn.Euler(-90, 0, 0);
        return root;
    });

    /// <summary>Flies where there is no land below, but water.</summary>
    static SceneObject Spray()
    {
        // The spray fades to this same colour with no alpha, so it thins out without a shift in
        // hue.
        var drops = Color.Hex("#BFE9FF");
        var splash = new Particles(new Emitter { Rate = 50, Life = (0.4f, 0.8f), From = EmitFrom.Disc, Radius = 1.6f, Middle = new(0, -1.6f, -1.6f),
            Direction = new(0, 1, -0.6f), Angle = 34, Speed = (8, 18),
            Gravity = 36, Size = (0.5f, 1.2f), Sizes = [0.5f, 1, 0], Colors = [Color.White, drops, drops.WithAlpha(0)] }) { PlaysAtOnce = false };
        // A second, slower system lays flat rings lower down, at -3 against the splash's -1.6.
        // Neither plays at once.
        var foam = new Particles(new Emitter { Rate = 12, Life = 0.9f, Middle = new(0, -3, -1), Size = 7, Sizes = [0.3f, 0.8f, 1], Shape = SpriteShape.Ring,
            IsFlat = true, Colors = [Color.White.WithAlpha(0.6f), drops.WithAlpha(0)] }) { PlaysAtOnce = false };
        // Both systems go into the effect's fields and into the scene object. Shifts bind tighter
        // than |, so the mask holds one bit for water and one for terrain; without the latter,
        // land below would be left out of it.
        return new SceneObject("spray", new ShipWaterFX { splashPS = splash, glowPS = foam, layerMask = 1 << WorldLayers.Water | 1 << WorldLayers.Terrain },
            splash, foam).At(new(0, 0.9f, 0));
    }

    /// <summary>
    /// Declared after the templates that lead to it, which works because just Make's lambda reads
    /// it. A template must therefore not be built while this class is still being initialised.
    /// </summary>
    static readonly Model burn = new("Flame") { Of(flame).In(Paint.OrangeLight), Of(flame, 0.5f, 0.6f, 0.5f).In(headlight) };

    /// <summary>
    /// Attaches a thing at a point measured from the root and returns its Place, which is what the
    /// vehicle's lists store.
    /// </summary>
    static Place Put(SceneObject root, SceneObject thing, Vector3 at)
    {
        root.With(thing.At(at));
        return thing.Place;
    }

    /// <summary>
    /// Borrows the parts of the first model inside the scout's helmet, which must exist, or
    /// initialising this class fails. That model's own position is not taken over; x, y and z stand
    /// in its stead.
    /// </summary>
    static Model Driver(float x, float y, float z) => new("Driver", x, y, z)
    {
        ScoutArmour.Helmet.Models[0].Parts,
        Box(1, 0.6f, 0.8f, 0.25f).At(0, -0.36f, 0).In(Paint.Orange),
    };

    /// <summary>
    /// The name contains x, as in Wheel0, to tell the wheels apart, so two with the same x would
    /// share a name. The paper hub is 0.1 longer than the tyre and stands out 0.05 on each side.
    /// </summary>
    static Model Wheel(float x, float z, float width) => new($"Wheel{x}", x, -0.5f, z)
    {
        Cylinder(0.8f, width, 1, 0.2f, 14).Turned(0, 0, 90).In(Paint.Frame),
        Cylinder(0.44f, width + 0.1f, 1, 0.2f, 10).Turned(0, 0, 90).In(Paint.Paper),
    };

    /// <summary>
    /// Lies along z, which comes before y in the arguments and is the middle, not the end: length
    /// 2.6 at z = 1.7 reaches from 0.4 to 3. Pipes that continue each other need the same x and y.
    /// </summary>
    static Part Pipe(float radius, float length, float z, float y, float x = 0.9f) => Cylinder(radius, length, sides: 8).At(x, y, z).Turned(90, 0, 0);
}
