/// <summary>Numbers cut to some digits behind the point.</summary>
public static class FloatExtensions
{
    /// <summary>Halves go to the even digit.</summary>
    public static float Round(this float value, int digits) => MathF.Round(value * MathF.Pow(10, digits)) / MathF.Pow(10, digits);

    public static float Truncate(this float value, int digits) => MathF.Truncate(value * MathF.Pow(10, digits)) / MathF.Pow(10, digits);
}
