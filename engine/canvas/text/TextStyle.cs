namespace Corvane.Engine;

/// <summary>The look of a piece of text. A colour that is not set is that of the label.</summary>
readonly record struct TextStyle(float Size, TypeWeight Weight, Color? Color, bool IsUpper);
