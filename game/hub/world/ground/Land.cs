using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>Ground to walk on, at height 0 above the water. What one sees, what one stands on and where one can go are made of the same measures.</summary>
static class Land
{
    /// <summary>How far the water lies below all land: far enough for the hero to see that it is none.</summary>
    public const float WaterDepth = 2.4f;

    public const float Thickness = 6;

    /// <summary>The part of a piece of land that is only to be seen.</summary>
    public const string Look = "Look";

    /// <summary>How far the edge and the shore stand out.</summary>
    const float Rim = 0.5f, Shore = 1.5f;

    const float LiningDepth = 0.05f;

    static readonly Surface sea = new(Color.Hex("#2C86C4")) { Pattern = SurfacePattern.Water, Accent = Color.Hex("#69C3E6"), PatternSize = 13,
        Rim = Color.Clear };

    static readonly Mesh disc = Meshes.Lathe(8, (1, 0), (0, 0));

    /// <summary>An island with an even number of sides. Its body is a plain one, unless another of the same measures is given.</summary>
    public static SceneObject Island(float radius, Soil soil, int sides = 16, Part? body = null)
    {
        var corners = Enumerable.Range(0, sides).Select(i => (i + 0.5f) * MathF.Tau / sides)
            .Select(angle => new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * radius);
        body ??= Cylinder(radius, Thickness, soft: 0, sides: sides).At(0, -Thickness / 2, 0);
        var lining = Cylinder(radius * MathF.Cos(MathF.PI / sides), Thickness, soft: 0, sides: sides).Turned(0, 180f / sides, 0);
        var island = Make(new GroundPlate { Outline = [.. corners] }, soil, body.Value, lining,
            (wider, height) => Cylinder(radius + wider, height, soft: 0, sides: sides));
        // Boxes from side to side, each turned a little more, fill it exactly.
        var (side, across) = (2 * radius * MathF.Sin(MathF.PI / sides), 2 * radius * MathF.Cos(MathF.PI / sides));
        for (var i = 0; i < sides / 2; i++)
            island.With(new SceneObject("Ground", Slab(side, across)) { Layer = WorldLayers.Terrain }.At(default, i * 360f / sides));
        return island;
    }

    /// <summary>A bridge from one point to another.</summary>
    public static SceneObject Bridge(Vector3 from, Vector3 to, float width, Soil soil)
    {
        var length = Vector3.Distance(from, to);
        var bridge = Make(GroundPlate.Rectangle(width, length), soil, Box(width, Thickness, length, 0).At(0, -Thickness / 2, 0),
            Box(length, Thickness, width, 0).Turned(0, 90, 0), (wider, height) => Box(width + 2 * wider, height, length, 0));
        bridge.Add(Slab(width, length));
        return bridge.At((from + to) / 2, Turn.YawOf(to - from));
    }

    /// <summary>The sea around everything, or whatever else is there instead of it.</summary>
    public static SceneObject Sea(float width, Surface? surface = null) =>
        new("Sea", new BoxCollider { Size = new(width, 1, width), Centre = new(0, -WaterDepth - 0.5f, 0) },
        new Figure(new("Sea") { Of(disc, width / 2, 1, width / 2).At(0, -WaterDepth, 0).In(surface ?? sea) }) { CastsShadow = false })
            { Layer = WorldLayers.Water };

    /// <summary>Where the large faces of the body meet, points stay open. So the same ground lies below once more, its faces the other way.</summary>
    static SceneObject Make(GroundPlate floor, Soil soil, Part body, Part lining, Func<float, float, Part> shape) =>
        new SceneObject("Land", floor) { Layer = WorldLayers.Terrain }.With(new SceneObject(Look, new Figure(new("Land")
    {
        body.In(soil.Ground),
        lining.At(0, -Thickness / 2 - LiningDepth, 0).In(soil.Ground),
        shape(Rim, 0.9f).At(0, -0.75f, 0).In(soil.Edge),
        shape(Shore, 0.3f).At(0, -WaterDepth, 0).In(soil.Shore),
    }) { CastsShadow = false }) { Layer = WorldLayers.Terrain });

    static BoxCollider Slab(float width, float length) => new() { Size = new(width, Thickness, length), Centre = new(0, -Thickness / 2, 0) };
}
