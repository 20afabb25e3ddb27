using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>What is painted on the base's deck: the landing pad, and the ways that lead from it, in teal between lines of light.</summary>
static class Ways
{
    /// <summary>Thin enough for feet, thick enough not to flicker.</summary>
    const float Height = 0.08f;

    const float Pad = 13;

    static readonly Surface paving = new(Color.Hex("#6FC3C6")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#D6F6F4"), PatternSize = 4 };
    static readonly Surface plate = new(Color.Hex("#E4EAF8")) { Pattern = SurfacePattern.Plates, Accent = Color.Hex("#8FA0C8"), PatternSize = 5 };

    static readonly Model look = new Model("Ways")
    {
        Ring(34, Height, 0.85f, 48).At(0, Height / 4, 0).In(paving),
        Ring(34.2f, Height, 0.985f, 48).At(0, Height / 2, 0).In(Paint.CyanLight),
        Way(0, 11, 46, 9), Way(45, 11, 62, 8), Way(-45, 11, 62, 8), Way(135, 11, 62, 8), Way(95, 11, 70, 8), Way(-95, 11, 70, 8), Way(180, 11, 42, 8),
        Cylinder(Pad + 2, 0.12f, soft: 0, sides: 40).At(0, 0.05f, 0).In(Paint.Frame),
        Cylinder(Pad, 0.18f, soft: 0, sides: 40).At(0, 0.05f, 0).In(plate),
        Ring(Pad + 1.2f, 0.18f, 0.97f, 40).At(0, 0.06f, 0).In(Paint.CyanLight),
        Ring(8.4f, 0.1f, 0.9f, 36).At(0, 0.12f, 0).In(Paint.Orange with { OutlineWidth = 0 }),
        Ring(3, 0.1f, 0.85f, 24).At(0, 0.12f, 0).In(Paint.CyanLight),
        Enumerable.Range(0, 4).SelectMany(i => Arrow(i * 90 + 45)),
        Enumerable.Range(0, 16).Select(i => Box(0.9f, 0.1f, 0.5f, 0).At(MathF.Sin(i * MathF.Tau / 16) * 11, 0.12f, MathF.Cos(i * MathF.Tau / 16) * 11).Turned(0, i * 22.5f, 0).In(Paint.OrangeLight)),
    }.Merge();

    public static SceneObject Build() => new("Ways", new Figure(look) { CastsShadow = false });

    /// <summary>From one distance to another along a yaw.</summary>
    static Part[] Way(float yaw, float from, float to, float width)
    {
        var (middle, side) = (Turn.Direction(yaw) * ((from + to) / 2), Turn.Direction(yaw + 90) * (width / 2));
        return
        [
            (Box(width, Height, to - from, 0) with { Position = middle with { Y = Height / 3 } }).Turned(0, yaw, 0).In(paving),
            (Box(0.3f, Height, to - from, 0) with { Position = middle + side with { Y = Height / 2 } }).Turned(0, yaw, 0).In(Paint.CyanLight),
            (Box(0.3f, Height, to - from, 0) with { Position = middle - side with { Y = -Height / 2 } }).Turned(0, yaw, 0).In(Paint.CyanLight),
        ];
    }

    static Part[] Arrow(float yaw)
    {
        var tip = Turn.Direction(yaw) * 5.9f;
        return [(Box(0.5f, 0.1f, 2, 0) with { Position = tip + Turn.Direction(yaw + 90) * 0.6f + new Vector3(0, 0.12f, 0) }).Turned(0, yaw - 40, 0).In(Paint.OrangeLight), (Box(0.5f, 0.1f, 2, 0) with { Position = tip - Turn.Direction(yaw + 90) * 0.6f + new Vector3(0, 0.12f, 0) }).Turned(0, yaw + 40, 0).In(Paint.OrangeLight)];
    }
}
