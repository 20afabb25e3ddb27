namespace Corvane.Engine;

/// <summary>What a <see cref="ImageBox"/> can show: an <see cref="Icon"/> drawn in code, or a <see cref="ModelImage"/> of something from the world.</summary>
public abstract class Image
{
    internal abstract void Paint(Painter painter, Rect area, Color color);
}
