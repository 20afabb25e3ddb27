/*
 * Sorts sprites by depth and writes each as one instance, from which the graphics card draws two
 * triangles. Fill leaves the covering sprites first and the lights behind them, with coveringCount
 * as the border that DrawCovering and DrawLight share. It also keeps the view's forward, which the
 * shader needs at drawing time.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>All sprites of one picture: those that cover, from the farthest to the nearest, and then those that add light.</summary>
sealed class SpriteBatch : IDisposable
{
    /// <summary>
    /// Four groups of four floats, which Draw hands over as four fields; a new member must keep
    /// that grouping.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    readonly record struct SpriteData(Vector3 Middle, float Fill, Vector3 Right, float Shape, Vector3 Up, float Cover, Color Color);

    /// <summary>Light covers a little too, or it could not be seen on a pale ground.</summary>
    public const float LightCover = 0.45f;

    const int Fields = 4;
    /// <summary>
    /// Every field moves on per instance, so the shader can tell the six corners apart only by
    /// their number.
    /// </summary>
    const int Corners = 6;

    readonly ShaderProgram shader = new("sprite.vert", "sprite.frag");
    readonly StreamBuffer<SpriteData> data = new();
    readonly uint array = Rlgl.LoadVertexArray();
    float[] nearness = new float[256];
    int[] order = new int[256];
    int coveringCount;
    Vector3 forward;

    public void Fill(ReadOnlySpan<Sprite> sprites, View view)
    {
        data.Clear();
        coveringCount = 0;
        if (sprites.Length == 0) return;
        // Must come before the loop: it settles both the order and coveringCount.
        Sort(sprites, view);
        var (right, up) = (view.Right, view.Up);
        forward = view.Forward;
        var taken = data.Take(sprites.Length);
        for (var i = 0; i < taken.Length; i++) taken[i] = Place(sprites[order[i]], right, up);
        data.Upload();
    }

    public void DrawCovering(in Matrix4x4 toClip) => Draw(toClip, 0, coveringCount);

    public void DrawLight(in Matrix4x4 toClip) => Draw(toClip, coveringCount, data.Count - coveringCount);

    unsafe void Draw(in Matrix4x4 toClip, int start, int count)
    {
        if (count == 0) return;
        shader.Use();
        shader.Set("toClip", toClip);
        shader.Set("forward", forward);
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(data.Id);
        for (var field = 0u; field < Fields; field++)
        {
            // The call below begins at instance 0, so the stretch is chosen by shifting the
            // offsets.
            data.SetField(field, 4, start * sizeof(SpriteData) + (int)field * sizeof(Vector4));
            Rlgl.SetVertexAttributeDivisor(field, 1);
        }
        Rlgl.DrawVertexArrayInstanced(0, Corners, count);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(array);
        data.Dispose();
        shader.Dispose();
    }

    void Sort(ReadOnlySpan<Sprite> sprites, View view)
    {
        if (nearness.Length < sprites.Length)
        {
            // Twice the need, so that a slowly growing number does not allocate each time. The old
            // contents can go, as the loop below writes every entry in use.
            nearness = new float[sprites.Length * 2];
            order = new int[sprites.Length * 2];
        }
        var forward = view.Forward;
        for (var i = 0; i < sprites.Length; i++)
        {
            // The order of lights does not matter, so long as they come last.
            nearness[i] = sprites[i].IsLight ? float.MaxValue : -Vector3.Dot(sprites[i].Position - view.Position, forward);
            order[i] = i;
            if (!sprites[i].IsLight) coveringCount++;
        }
        // Sorts the keys upward and moves the indices along. Sprites 5 and 20 ahead have the keys
        // -5 and -20, so the farther one comes first, and lights with the largest float come last.
        nearness.AsSpan(0, sprites.Length).Sort(order.AsSpan(0, sprites.Length));
    }

    static SpriteData Place(in Sprite sprite, Vector3 right, Vector3 up)
    {
        // A lying sprite ignores the camera and spans the x and z axes as turned by its rotation.
        if (sprite.Lies is { } lies) (right, up) = (Vector3.Transform(Vector3.UnitX, lies), Vector3.Transform(Vector3.UnitZ, lies));
        if (sprite.Angle != 0)
        {
            // Turns within the sprite's own plane, in degrees: at 90, right becomes -up and up
            // becomes the old right. Both are assigned at once, since each needs the other's old
            // value.
            var (sin, cos) = MathF.SinCos(sprite.Angle * MathF.PI / 180);
            (right, up) = (right * cos - up * sin, up * cos + right * sin);
        }
        // Right and Up reach from the middle to the edges, hence half the size.
        return new SpriteData(sprite.Position, sprite.Fill, right * (sprite.Size.X / 2), (float)sprite.Shape, up * (sprite.Size.Y / 2), sprite.IsLight
            ? LightCover : 1, sprite.Color);
    }
}
