using System.Runtime.InteropServices;

namespace Corvane.Engine.Desktop;

/// <summary>What the mesh shaders read of each instance, as it lies in graphics memory.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct InstanceData(in Matrix4x4 world, in Surface surface)
{
    public readonly Vector4 WorldX = new(world.M11, world.M21, world.M31, world.M41);
    public readonly Vector4 WorldY = new(world.M12, world.M22, world.M32, world.M42);
    public readonly Vector4 WorldZ = new(world.M13, world.M23, world.M33, world.M43);
    public readonly Color Color = surface.Color;
    public readonly Color Glow = surface.Glow;
    public readonly Color Rim = surface.Rim;
    public readonly Color Outline = surface.Outline.WithAlpha(surface.OutlineWidth);

    /// <summary>The opacity's place holds the size of the pattern's tiles.</summary>
    public readonly Color Pattern = surface.Accent.WithAlpha(surface.PatternSize);
}
