/*
 * Turns lists of points into triangles that face the camera and keeps them in one stream buffer in
 * three stretches: areas, covering ribbons, light. Fill sets the two counts that separate the
 * stretches, and the three public draws only pick their own, so they hold for the latest Fill. The
 * corners are worked out for one eye position and must be built anew when the view moves.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// All ribbons of one picture as one row of triangles: areas of the ground, ribbons that cover, and those that add light. A ribbon turns its flat side to the
/// camera, unless its points say otherwise.
/// </summary>
sealed class RibbonBatch : IDisposable
{
    /// <summary>
    /// Draw reads this layout by offset: position and Across from 0, the color from 16, Cover from
    /// 32 bytes.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    readonly record struct RibbonCorner(Vector3 Position, float Across, Color Color, float Cover);

    readonly ShaderProgram shader = new("ribbon.vert", "ribbon.frag");
    readonly StreamBuffer<RibbonCorner> data = new();
    readonly uint array = Rlgl.LoadVertexArray();
    int areaCount, coveringCount;

    public void Fill(DrawList list, View view)
    {
        data.Clear();
        AddAreas(list, view);
        areaCount = data.Count;
        Add(list, view, isLight: false);
        coveringCount = data.Count - areaCount;
        Add(list, view, isLight: true);
        data.Upload();
    }

    /// <summary>Each lies a little lower than the one before, so that what is painted already keeps it off.</summary>
    public void DrawAreas(in Matrix4x4 toClip) => Draw(toClip, 0, areaCount);

    public void DrawCovering(in Matrix4x4 toClip) => Draw(toClip, areaCount, coveringCount);

    public void DrawLight(in Matrix4x4 toClip) => Draw(toClip, areaCount + coveringCount, data.Count - areaCount - coveringCount);

    unsafe void Draw(in Matrix4x4 toClip, int start, int count)
    {
        if (count == 0) return;
        shader.Use();
        shader.Set("toClip", toClip);
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(data.Id);
        data.SetField(0, 4, 0);
        data.SetField(1, 4, sizeof(Vector4));
        data.SetField(2, 1, sizeof(Vector4) * 2);
        Rlgl.DrawVertexArray(start, count);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(array);
        data.Dispose();
        shader.Dispose();
    }

    void AddAreas(DrawList list, View view)
    {
        const float WidestStep = 0.004f, Height = 0.1f;
        list.SortAreas();
        // Keeps the whole stack less than 0.1 deep: 10 areas lie 0.004 apart, 50 areas only 0.002,
        // with the last one lowered by 0.098.
        var (step, lowered) = (MathF.Min(WidestStep, Height / Math.Max(1, list.Areas.Length)), 0f);
        foreach (var (start, count, _) in list.Areas)
        {
            var from = data.Count;
            Add(list.RibbonPoints.Slice(start, count), 1, view.Position);
            // Lowers only the corners that the line above has added.
            foreach (ref var corner in data.From(from)) corner = corner with { Position = corner.Position - new Vector3(0, lowered, 0) };
            lowered += step;
        }
    }

    void Add(DrawList list, View view, bool isLight)
    {
        // Fill goes through the ribbons twice, once for each value of isLight, which keeps each
        // sort in one stretch.
        foreach (var (start, count, addsLight) in list.Ribbons)
            if (addsLight == isLight) Add(list.RibbonPoints.Slice(start, count), isLight ? SpriteBatch.LightCover : 1, view.Position);
    }

    void Add(ReadOnlySpan<RibbonPoint> points, float cover, Vector3 eye)
    {
        // Two triangles between each pair of points: 3 points take 12 corners, a single point
        // takes none. There must be at least one point, as its edge is read below.
        var corners = data.Take((points.Length - 1) * 6);
        var before = Edge(points, 0, eye);
        for (var i = 1; i < points.Length; i++)
        {
            var side = Edge(points, i, eye);
            var (a, b) = (points[i - 1], points[i]);
            var (left, right) = (new RibbonCorner(a.Position - before, -1, a.Color, cover), new RibbonCorner(a.Position + before, 1, a.Color, cover));
            var (nextLeft, nextRight) = (new RibbonCorner(b.Position - side, -1, b.Color, cover), new RibbonCorner(b.Position + side, 1, b.Color, cover));
            (corners[0], corners[1], corners[2], corners[3], corners[4], corners[5]) = (left, nextLeft, right, right, nextLeft, nextRight);
            corners = corners[6..];
            // The next piece starts with the very edge on which this one ended, so a bend shows no
            // gap.
            before = side;
        }
    }

    /// <summary>From the middle of the ribbon to its right edge.</summary>
    static Vector3 Edge(ReadOnlySpan<RibbonPoint> points, int index, Vector3 eye)
    {
        // A given Across is used as it is, and the point's Width then has no effect.
        if (points[index].Across != default) return points[index].Across;
        // From the point before to the point after, which halves a bend between its two pieces; at
        // either end the point itself takes the place of the missing neighbour.
        var way = points[Math.Min(index + 1, points.Length - 1)].Position - points[Math.Max(index - 1, 0)].Position;
        // At right angles to both the ribbon and the line of sight. A way of (1, 0, 0) seen along
        // (0, 0, 5) gives (0, -5, 0), and with a width of 2 the edge is (0, -1, 0).
        var side = Vector3.Cross(way, points[index].Position - eye);
        // Points that coincide, or a ribbon seen end-on, have no side; it narrows to nothing there
        // instead of turning into NaN.
        return side.LengthSquared() < 1e-10f ? default : Vector3.Normalize(side) * (points[index].Width / 2);
    }
}
