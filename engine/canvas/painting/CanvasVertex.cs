using System.Runtime.InteropServices;

namespace Corvane.Engine;

/// <summary>A corner of what the canvas draws: in pixels from the top left, with its place in the mask picture and a colour of four bytes.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct CanvasVertex(Vector2 Position, Vector2 Mask, uint Color);
