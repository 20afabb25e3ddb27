/// <summary>The same as <see cref="FloatExtensions"/>, where a float is too coarse.</summary>
public static class DoubleExtensions
{
    public static double Truncate(this double value, int digits) => Math.Truncate(value * Math.Pow(10, digits)) / Math.Pow(10, digits);
}
