/*
 * Builds a framebuffer around a colour texture and, if asked, a depth buffer, and fails at once if
 * the driver refuses the combination. Use directs all later drawing into it until another
 * framebuffer is enabled; Texture can then be read as a picture.
 */
using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>A picture in graphics memory that can be drawn into, with or without depth.</summary>
sealed class RenderTarget : IDisposable
{
    readonly uint frame = Rlgl.LoadFramebuffer();
    readonly uint depth;

    public unsafe RenderTarget(int width, int height, bool hasDepth)
    {
        (Width, Height) = (width, height);
        Texture = new Texture2D { Id = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1), Width = width, Height = height, Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8 };
        // Only one mipmap level is loaded, so the filter must not ask for smaller ones.
        Rlgl.TextureParameters(Texture.Id, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture.Id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        // Without clamping, smooth reading at a border would mix in the opposite edge.
        Rlgl.TextureParameters(Texture.Id, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(Texture.Id, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.FramebufferAttach(frame, Texture.Id, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (hasDepth)
        {
            // True asks for a renderbuffer rather than a texture, which the attachment type below
            // must match. Such depth cannot be read by a shader.
            depth = Rlgl.LoadTextureDepth(width, height, true);
            Rlgl.FramebufferAttach(frame, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        }
        if (!Rlgl.FramebufferComplete(frame)) throw new InvalidOperationException($"No picture of {width} x {height}");
    }

    public int Width { get; }
    public int Height { get; }
    public Texture2D Texture { get; }

    public void Use()
    {
        Rlgl.EnableFramebuffer(frame);
        // The viewport does not follow the framebuffer by itself and would keep the size of the
        // last one.
        Rlgl.Viewport(0, 0, Width, Height);
    }

    public void Dispose()
    {
        // The frame's depth buffer goes with it.
        Rlgl.UnloadFramebuffer(frame);
        Rlgl.UnloadTexture(Texture.Id);
    }
}
