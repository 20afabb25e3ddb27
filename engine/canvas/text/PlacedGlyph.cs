namespace Corvane.Engine;

/// <summary>A letter of a laid-out text, with the left end of its base line.</summary>
record struct PlacedGlyph(ushort Glyph, TypeWeight Weight, float Size, Color? Color, Vector2 At)
{
    public Vector2 At = At;
}
