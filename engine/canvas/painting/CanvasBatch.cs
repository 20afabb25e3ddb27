namespace Corvane.Engine;

/// <summary>Quads of four corners each that are drawn in one go: shapes from the masks, or the picture of a model in the size in which it is shown.</summary>
public readonly record struct CanvasBatch(int FirstQuad, int Quads, ModelImage? Model, Vector2 PictureSize);
