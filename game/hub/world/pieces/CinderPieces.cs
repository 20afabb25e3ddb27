/*
 * Builds the templates for the rocks, dead trees, vents, wreckage and ground patches of the lava
 * land. Each is put together once from parts that are moved, turned and given a surface;
 * Template.Build then makes the pieces that stand in the world. Static fields are set in the order
 * written, so the mesh and the surfaces must stay above the templates that read them. Smoke and
 * sparks are no part of a model but come from the factories passed as extra.
 */
using static Corvane.Engine.Shapes;
using static Corvane.WildKit;

namespace Corvane;

/// <summary>What is left on the lava.</summary>
static class CinderPieces
{
    /// <summary>
    /// A six-sided pillar of radius 1 and height 1, for Column to stretch. The pairs are radius and
    /// height: straight up to 0.96, then a bevel in to 0.86, then a flat lid. The bevel is
    /// stretched too: on a column of 6.6 it takes up about 0.26.
    /// </summary>
    static readonly Mesh column = Meshes.Lathe(6, (1, 0), (1, 0.96f), (0.86f, 1), (0, 1));
    static readonly Surface basalt = new(Color.Hex("#57484C")), ash = new(Color.Hex("#463B44")), soot = new(Color.Hex("#2B232B")),
        rust = new(Color.Hex("#8A5040"));
    static readonly Surface ember = new(Color.Hex("#8A2A10")) { Glow = Color.Hex("#FF6A1E").Times(0.45f) };

    /// <summary>
    /// The accent is the ground colour of Soil.Lava, #3A333C, so the pattern seems to let the
    /// ground through. Change both together.
    /// </summary>
    public static readonly Template Ash =
        Patch("Ash", 5, new(Color.Hex("#4B424B")) { Pattern = SurfacePattern.Stone, Accent = Color.Hex("#3A333C"), PatternSize = 4 });
    public static readonly Template Crust =
        Patch("Crust", 6, new(Color.Hex("#3A3138")) { Pattern = SurfacePattern.Stone, Accent = Color.Hex("#6A4038"), PatternSize = 6 });
    public static readonly Template AshStep = Step("Ash Step", new(Color.Hex("#7A666A")));

    /// <summary>
    /// One column in the middle and six around it, about 1.6 apart; at a radius of 0.96 they
    /// overlap and leave no gaps. The last two are low and stand farther out. The 2.7 is not worked
    /// out from the columns, so check it when they move.
    /// </summary>
    public static readonly Template Basalt = Piece.Round("Basalt", 2.7f, new Model("Basalt")
    {
        Column(0, 0, 6.6f, basalt), Column(1.6f, 0.1f, 4.8f, ash), Column(-1.6f, 0, 5.2f, ash), Column(0.8f, 1.4f, 3.2f, basalt),
        Column(-0.8f, 1.4f, 3.9f, soot),
        Column(0.8f, -1.4f, 5.6f, soot), Column(-0.8f, -1.4f, 4.4f, basalt), Column(2.3f, 1.5f, 1.6f, ash), Column(-2.3f, 1.5f, 1.2f, basalt),
    });

    /// <summary>
    /// The ember rock is a little wider than the basalt one, 2.36 to 2.3, but far flatter, so it
    /// shows only as a glowing seam around it.
    /// </summary>
    public static readonly Template LavaRocks = Piece.Round("Lava Rocks", 2.5f, new Model("Lava Rocks")
    {
        Rock(51, 2.3f, 2.2f, 2.1f).At(0, 1, 0).In(basalt), Rock(52, 2.36f, 0.5f, 2.16f).At(0, 0.9f, 0).In(ember),
        Rock(53, 1.3f, 1, 1.2f).At(2, 0.4f, 0.6f).In(ash),
        Rock(54, 0.9f, 0.8f, 0.9f).At(-1.9f, 0.3f, 1.1f).In(soot), Sphere(0.4f, 6).At(0.7f, 2.7f, 0.9f).In(ember),
    });

    /// <summary>
    /// The embers sit on the ends of the branches, worked out by hand. The first branch has its
    /// middle at (-1, 5.6) and half a length of 1.7; leaning by 34 degrees it ends near (-1.9, 7),
    /// where the first sphere is. Whoever turns a branch must move its ember.
    /// </summary>
    public static readonly Template CharredTree = Piece.Round("Charred Tree", 0.9f, new Model("Charred Tree")
    {
        Cylinder(0.8f, 5, 0.5f, 0, 7).At(0, 2.4f, 0).Turned(0, 0, 5).In(soot), Cylinder(0.4f, 3.4f, 0.3f, 0, 6).At(-1, 5.6f, 0).Turned(10, 0, 34).In(soot),
        Cylinder(0.36f, 3.2f, 0.3f, 0, 6).At(0.8f, 5.7f, 0.2f).Turned(-14, 0, -36).In(soot), Cylinder(0.24f, 2.2f, 0.3f, 0, 6).At(0.7f, 3.8f, 0.8f)
            .Turned(48, 30, 0).In(soot),
        Sphere(0.26f, 6).At(-1.9f, 7, 0.3f).In(ember), Sphere(0.26f, 6).At(1.7f, 7, -0.1f).In(ember), Sphere(0.22f, 6).At(1.2f, 4.6f, 1.6f).In(ember),
        Box(0.2f, 2.6f, 0.2f).At(0.1f, 2.4f, 0.62f).Turned(0, 0, 5).In(ember),
    });

    /// <summary>
    /// The glowing mouth reaches to 1.99, just above the cone's top at 1.9, and both emitters start
    /// at height 2, so nothing rises through the rock.
    /// </summary>
    public static readonly Template Fumarole = Piece.Round("Fumarole", 2, new Model("Fumarole")
    {
        Cylinder(2.6f, 2, 0.5f, 0.1f, 9).At(0, 0.9f, 0).In(basalt), Cylinder(1.1f, 0.3f, sides: 9).At(0, 1.84f, 0).In(ember),
        Rock(55, 0.9f, 0.6f, 0.9f).At(1.9f, 0.2f, 1).In(ash), Rock(56, 0.7f, 0.5f, 0.7f).At(-2, 0.2f, 0.6f).In(ash),
    }, extra: () => new Particles(
        new Emitter
        {
            Rate = 2, Life = (2, 3.2f), Middle = new(0, 2, 0), Speed = (2, 3), Angle = 8, Size = (1.6f, 2.6f), Sizes = [0.4f, 1, 1.7f],
            Shape = SpriteShape.Smoke,
            Turned = (0, 360), Spin = (-20, 20),
            Colors = [Color.Hex("#FF8A3A").WithAlpha(0.5f), Color.Hex("#5A4650").WithAlpha(0.45f), Color.Hex("#3A3038").WithAlpha(0)]
        },
        new Emitter
        {
            Rate = 4, Life = (0.7f, 1.5f), Middle = new(0, 2, 0), Speed = (4, 8), Angle = 24, Gravity = 5, Size = (0.16f, 0.34f), Shape = SpriteShape.Square,
            Colors = [Color.Hex("#FFC060").Times(1.5f), Color.Hex("#FF5A1E").Times(1.3f)]
        }));

    /// <summary>What is left of a mining machine.</summary>
    public static readonly Template Wreck = Piece.Square("Wreck", 8, 4.6f, new Model("Wreck")
    {
        Box(5.4f, 2.6f, 3.6f, 0.12f, 0.86f).At(-0.4f, 1.5f, 0).Turned(0, 8, 6).In(rust), Box(2, 1.7f, 2.6f, 0.16f, 0.8f).At(-1.3f, 3.4f, 0).Turned(0, 8, 6)
            .In(Paint.Steel),
        Box(1.4f, 0.7f, 2.64f, 0.1f).At(-1.2f, 3.6f, 0).Turned(0, 8, 6).In(Paint.Dark),
        Cylinder(1.2f, 0.9f, sides: 10).At(-2.2f, 1, 2.1f).Turned(90, 8, 0).In(soot), Cylinder(1.2f, 0.9f, sides: 10).At(1.6f, 1, 2.1f).Turned(90, 12, 0)
            .In(soot),
        Cone(1.5f, 3.4f, 8).At(4, 1.3f, 0).Turned(0, 0, -100).In(Paint.Steel), Ring(1.2f, 0.5f, 0.7f, 8).At(3.2f, 1.5f, 0).Turned(0, 0, -100).In(rust),
        Box(0.5f, 0.2f, 1.6f).At(1.2f, 2.9f, 0.4f).In(ember),
    });

    public static readonly Template EmberGrass = Piece.Free("Ember Grass", Tuft("Ember Grass", soot, ember), extra: () => new GivesWay());

    public static readonly Template LavaCliff = Piece.Free("Lava Cliff", new Model("Lava Cliff")
    {
        Rock(67, 3, 3.4f, 2.6f).At(0, 0.6f, 0).In(basalt), Rock(68, 3.1f, 0.5f, 2.7f).At(0, 1, 0).In(ember), Column(2.5f, 0.6f, 2.4f, ash),
        Column(3.4f, -0.9f, 1.6f, soot)
    });

    public static readonly Template LavaStone =
        Piece.Free("Lava Stone", new Model("Lava Stone") { Rock(69, 2.2f, 1.6f, 1.9f).At(0, 0.2f, 0).In(soot), Rock(70, 1, 0.9f, 1).At(2, 0, 0.7f).In(ash) });

    /// <summary>
    /// The mesh starts at height 0, so the foot stands on the ground and the height given is where
    /// the top ends; a Cylinder, by contrast, is placed by its middle.
    /// </summary>
    static Part Column(float x, float z, float height, Surface surface) => Of(column, 0.96f, height, 0.96f).At(x, 0, z).In(surface);
}
