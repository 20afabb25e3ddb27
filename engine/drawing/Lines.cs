namespace Corvane.Engine;

/// <summary>Thin lines in the world, for what has no look of its own.</summary>
public static class Lines
{
    const int Corners = 24;
    const float Width = 0.08f;

    public static void AddLine(this DrawList list, Vector3 from, Vector3 to, Color color) => list.AddRibbon([new(from, Width, color), new(to, Width, color)]);

    /// <summary>A sphere as its three great circles.</summary>
    public static void AddSphere(this DrawList list, Vector3 centre, float radius, Color color) =>
        list.AddCapsule(centre, radius, Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ, default, color);

    /// <summary>A sphere whose halves are drawn apart by an arm along its <paramref name="up"/>.</summary>
    internal static void AddCapsule(this DrawList list, Vector3 centre, float radius, Vector3 right, Vector3 up, Vector3 forward, Vector3 arm, Color color)
    {
        list.AddLoop(centre, right * radius, up * radius, arm, color);
        list.AddLoop(centre, forward * radius, up * radius, arm, color);
        list.AddLoop(centre + arm, right * radius, forward * radius, default, color);
        if (arm != default) list.AddLoop(centre - arm, right * radius, forward * radius, default, color);
    }

    /// <summary>A circle whose two halves are drawn apart by an arm.</summary>
    static void AddLoop(this DrawList list, Vector3 centre, Vector3 side, Vector3 top, Vector3 arm, Color color)
    {
        Span<RibbonPoint> points = stackalloc RibbonPoint[Corners + 2];
        for (var i = 0; i < points.Length - 1; i++)
        {
            var isUpper = i <= Corners / 2;
            var (height, width) = MathF.SinCos(MathF.Tau * (isUpper ? i : i - 1) / Corners);
            points[i] = new RibbonPoint(centre + side * width + top * height + (isUpper ? arm : -arm), Width, color);
        }
        points[^1] = points[0];
        list.AddRibbon(points);
    }
}
