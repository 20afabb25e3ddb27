namespace Corvane.Engine;

/// <summary>A shape in the atlas, in pixels; <paramref name="Offset"/> leads from the shape's own origin to its top left corner.</summary>
readonly record struct Mask(Vector2 Start, Vector2 Size, Vector2 Offset);
