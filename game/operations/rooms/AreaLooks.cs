using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>What the middles of rooms are made of. Light on the ground that fills up asks the hero to stand in it; what hurts is red.</summary>
static class AreaLooks
{
    public static readonly Color Call = Color.Hex("#4FE8FF"), Done = Color.Hex("#FFC64A");

    /// <summary>So high above the ground a mark lies clear of the plate around it.</summary>
    public const float Lift = 0.2f;

    static readonly Vector3 ground = new(0, 0.2f, 0);

    /// <summary>Rises from a zone, and is seen from afar. The main emitter tells how much is going on.</summary>
    public static Particles Glow(float radius, Color color) => new(
        new Emitter { Rate = 1, Life = (1.2f, 2), From = EmitFrom.Rim, Radius = radius * 0.94f, Size = (0.5f, 1), Sizes = [0.4f, 1, 0], Height = 9, Speed = 2,
            Colors = [color.WithAlpha(0), color.WithAlpha(0.7f), color.WithAlpha(0)], IsLight = true },
        new Emitter { Burst = 1, Rate = 1.4f, Life = 1.6f, Size = radius * 0.5f, Height = 40,
            Colors = [color.WithAlpha(0), color.WithAlpha(0.16f), color.WithAlpha(0)], IsLight = true, IsLocal = true },
        new Emitter { Rate = 9, Life = (1, 1.8f), From = EmitFrom.Disc, Radius = radius * 0.9f, Speed = (2, 5), Size = (0.3f, 0.7f), Sizes = [0.3f, 1, 0],
            Shape = SpriteShape.Square, Turned = (0, 90), Spin = (-90, 90), Colors = [Color.White, color.WithAlpha(0.8f), color.WithAlpha(0)] });

    /// <summary>Something is won: light shoots up and runs out over the ground.</summary>
    public static Particles Triumph(float radius, Color color) => new(
        new Emitter { Burst = 1, Life = 1.2f, Size = radius * 0.9f, Sizes = [0.2f, 1, 0.7f, 0], Height = 44,
            Colors = [Color.White.WithAlpha(0.9f), color.WithAlpha(0.7f), color.WithAlpha(0)], IsLight = true },
        new Emitter { Burst = 1, Life = 0.8f, Middle = ground, Size = radius * 4, Sizes = [0.1f, 0.7f, 0.92f, 1], Shape = SpriteShape.Ring, IsFlat = true,
            Colors = [Color.White.Times(1.3f), color.Times(1.3f), color.WithAlpha(0)] },
        new Emitter { Burst = 40, Life = (0.7f, 1.5f), From = EmitFrom.Disc, Radius = radius * 0.5f, Angle = 40, Speed = (16, 42), Drag = 1.6f, Gravity = 34,
            Size = (0.5f, 1.2f), Sizes = [0.4f, 1, 0], Shape = SpriteShape.Star, Turned = (0, 90), Spin = (-200, 200),
            Colors = [Color.White.Times(1.3f), color.Times(1.2f)] });

    /// <summary>An effect that waits below an object until it is switched on.</summary>
    public static SceneObject Hidden(string name, Particles effect, float x = 0, float z = 0) =>
        new SceneObject(name, effect) { IsActive = false }.At(new(x, 0, z));

    /// <summary>Places from which enemies come, as seen on the screen.</summary>
    public static List<Place> Gates(SceneObject room, params ReadOnlySpan<(float X, float Z)> points)
    {
        var gates = new List<Place>();
        foreach (var (x, z) in points)
        {
            var gate = new SceneObject("Gate").At(new(x, 0, z));
            room.With(gate);
            gates.Add(gate.Place);
        }
        return gates;
    }

    /// <summary>Turrets for sale to both sides of the way to the middle.</summary>
    public static SceneObject[] Turrets => [.. RoomPlans.Turrets.Select(place => PurchasableTurret.Template.Build().At(new(place.X, 0, place.Z), 180))];

    /// <summary>Where a zone stands on the ground: a plate with posts around it.</summary>
    public static Model Frame(float radius) => new Model("Frame")
    {
        Ring(radius + 1.1f, 0.24f, 0.93f, 32).At(0, 0.1f, 0).In(Paint.Frame),
        Enumerable.Range(0, 6).SelectMany(i => Post(Turn.Direction(i * 60 + 30) * (radius + 1))),
    }.Merge();

    static Part[] Post(Vector3 at) =>
    [
        Cylinder(1.1f, 0.7f, 0.8f, sides: 8).At(at.X, 0.35f, at.Z).In(Paint.Frame), Cylinder(0.7f, 2.2f, 0.6f, sides: 8).At(at.X, 1.4f, at.Z).In(Paint.Shell),
        Sphere(0.62f, 10).At(at.X, 2.8f, at.Z).In(Paint.CyanLight),
    ];
}
