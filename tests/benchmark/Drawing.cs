/*
 * Draws one fixed scene repeatedly in a real window and prints the median time, the best time and
 * the garbage per frame for each picture quality. Fill builds the scene once from MakePillar's
 * meshes, so the qualities differ in nothing but the setting.
 */
using System.Diagnostics;
using Corvane.Engine.Desktop;

namespace Corvane.Benchmark;

/// <summary>Measures how long a full scene of 1,200 parts takes to draw at each quality.</summary>
static class Drawing
{
    const int Frames = 30;

    public static void Run()
    {
        Window.Open(1280, 720, "Benchmark");
        var list = Fill();
        var view = new View { Rotation = Turn.Euler(48, 45, 0) };
        // Steps back along the line of sight, so the view looks at the origin from 62 units away.
        view.Position = -view.Forward * 62;
        App.Display.FrameRate = 0;
        var times = new double[Frames];
        foreach (var quality in Enum.GetValues<PictureQuality>())
        {
            App.Display.Quality = quality;
            // Frames outside the measurement, which absorb what a change of quality costs at
            // first.
            for (var i = 0; i < 5; i++) Window.Show(list, view);
            var memory = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < times.Length; i++)
            {
                var start = Stopwatch.GetTimestamp();
                Window.Show(list, view);
                times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            }
            memory = (GC.GetAllocatedBytesForCurrentThread() - memory) / times.Length;
            Array.Sort(times);
            Console.WriteLine(FormattableString.Invariant(
                $"Drawing, {quality}: {times[times.Length / 2]:0.0} ms a frame, at best {times[0]:0.0} ms, {memory} bytes of garbage"));
        }
        Window.Close();
    }

    static DrawList Fill()
    {
        var meshes = Enumerable.Range(5, 5).Select(MakePillar).ToArray();
        var list = new DrawList();
        // The body reaches from -1 to 1 in height, so lowering it by 1 puts the top of the floor
        // at 0.
        list.Add(MakePillar(4), Matrix4x4.CreateScale(200, 1, 200) * Matrix4x4.CreateTranslation(0, -1, 0),
            new Surface(Color.Hex("#B9C9DE")) { Pattern = SurfacePattern.Tiles }, castsShadow: false);
        for (var i = 0; i < 1200; i++)
        {
            // Lays the parts out in 30 rows of 40, two units apart: number 85 stands at x -30,
            // height 1, z -26.
            var place = Matrix4x4.CreateRotationY(i) * Matrix4x4.CreateTranslation(i % 40 * 2 - 40, i % 3, i / 40 * 2 - 30);
            list.Add(meshes[i % meshes.Length], place, new Surface(new Color(i % 7 / 7f, i % 5 / 5f, 0.7f)) { OutlineWidth = 0.08f });
        }
        for (var i = 0; i < 150; i++)
            list.Add(new Sprite(new Vector3(i % 15 * 4 - 30, 3, i / 15 * 5 - 25), new Vector2(2), Color.White, SpriteShape.Soft) { IsLight = true });
        return list;
    }

    /// <summary>A round body of about a hundred triangles, as figures are made of.</summary>
    static Mesh MakePillar(int sides)
    {
        const int rows = 7;
        var positions = new List<Vector3>();
        var corners = new List<ushort>();
        for (var row = 0; row <= rows; row++)
            for (var side = 0; side <= sides; side++)
            {
                // The last column repeats the first, which closes the body and makes each row
                // sides + 1 points long.
                var (sin, cos) = MathF.SinCos(MathF.Tau * (side + 0.5f) / sides);
                var width = row is 0 or rows ? 0 : 0.8f;
                // Rows 0 and 1 share the height 1, rows 6 and 7 the height -1. As the outermost
                // rows have no width, they form flat lids.
                positions.Add(new Vector3(sin * width, 1 - Math.Clamp(row - 1, 0, rows - 2) / (rows - 2f) * 2, cos * width));
                if (row == rows || side == sides) continue;
                var at = row * (sides + 1) + side;
                // Two triangles for each square: with 4 sides the first are 0, 6, 1 and 0, 5, 6.
                foreach (var corner in (ReadOnlySpan<int>)[at, at + sides + 2, at + 1, at, at + sides + 1, at + sides + 2]) corners.Add((ushort)corner);
            }
        return new Mesh([.. positions], [.. positions.Select(p => Vector3.Normalize(p))], [.. corners]);
    }
}
