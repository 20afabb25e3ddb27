namespace Corvane.Engine;

/// <summary>A number that differs from one particle to the next: <c>Size = (0.5f, 2)</c>, or always the same: <c>Size = 1</c>.</summary>
public readonly record struct Spread(float Low, float High)
{
    public static implicit operator Spread(float value) => new(value, value);
    public static implicit operator Spread((float Low, float High) range) => new(range.Low, range.High);
}
