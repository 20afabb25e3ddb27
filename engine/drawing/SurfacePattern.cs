namespace Corvane.Engine;

/// <summary>What breaks up a large surface. The renderer computes it; there are no image files.</summary>
public enum SurfacePattern { None, Tiles, Plates, Stone, Ice, Lava, Water }
