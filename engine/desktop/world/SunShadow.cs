using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>The world as the sun sees it: a picture of nothing but depth. It covers the ground that the view shows.</summary>
sealed class SunShadow : IDisposable
{
    const float Reach = 60;
    const float LongestLook = 170;
    const float SizeStep = 4;

    /// <summary>Points around the picture that stay free, so that whatever lies outside of it is lit.</summary>
    const int Border = 2;

    /// <summary>What casts a shadow is fatter there by so many points. Light that falls through a narrower gap would come out as a dotted line.</summary>
    const float Growth = 0.8f;

    readonly ShaderProgram shader = new("shadow.vert", "shadow.frag");
    readonly uint frame = Rlgl.LoadFramebuffer();
    readonly int size;

    public SunShadow(int size)
    {
        this.size = size;
        Texture = Rlgl.LoadTextureDepth(size, size, false);
        Rlgl.FramebufferAttach(frame, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        if (!Rlgl.FramebufferComplete(frame)) throw new InvalidOperationException($"No shadow picture of {size} points");
    }

    public uint Texture { get; }

    /// <summary>From the world to the shadow picture's own places and depths, each from 0 to 1.</summary>
    public Matrix4x4 ToShadow { get; private set; }

    public void Draw(MeshBatches meshes, View view, Vector3 sun)
    {
        var toPicture = Cover(view, Vector3.Normalize(sun));
        var inner = size - 2 * Border;
        var half = 0.5f * inner / size;
        ToShadow = toPicture * Matrix4x4.CreateScale(half, half, 0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f);
        Rlgl.EnableFramebuffer(frame);
        Rlgl.ClearScreenBuffers();
        Rlgl.Viewport(Border, Border, inner, inner);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(Border, Border, inner, inner);
        shader.Use();
        shader.Set("toPicture", toPicture);
        shader.Set("growth", Growth * 2 / (new Vector3(toPicture.M11, toPicture.M21, toPicture.M31).Length() * inner));
        meshes.DrawCasters();
        Rlgl.DisableScissorTest();
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(frame);
        shader.Dispose();
    }

    /// <summary>
    /// The smallest box along the sun's way, turned like the view, around the ground in the picture. It moves and grows in whole points, so that the edges of
    /// shadows stand still.
    /// </summary>
    Matrix4x4 Cover(View view, Vector3 sun)
    {
        var up = Vector3.Normalize(Vector3.Cross(sun, view.Right));
        var toLight = Matrix4x4.CreateLookToLeftHanded(Vector3.Zero, sun, up);
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        for (var corner = 0; corner < 4; corner++)
        {
            var ray = view.ToRay(new Vector2(corner % 2 * view.ScreenSize.X, corner / 2 * view.ScreenSize.Y));
            var depth = ray.Y < -1e-3f ? MathF.Min(-view.Position.Y / ray.Y, LongestLook) : LongestLook;
            var point = Vector3.Transform(view.Position + ray * MathF.Max(depth, view.Near), toLight);
            low = Vector3.Min(low, point);
            high = Vector3.Max(high, point);
        }
        var (left, right) = Snap(low.X, high.X);
        var (bottom, top) = Snap(low.Y, high.Y);
        return toLight * Matrix4x4.CreateOrthographicOffCenterLeftHanded(left, right, bottom, top, low.Z - Reach, high.Z + Reach);
    }

    (float Low, float High) Snap(float low, float high)
    {
        var length = MathF.Ceiling((high - low) / SizeStep + 1) * SizeStep;
        var point = length / (size - 2 * Border);
        var start = MathF.Round(((low + high - length) / 2) / point) * point;
        return (start, start + length);
    }
}
