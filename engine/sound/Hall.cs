/*
 * Feeds one input into eight delay lines of unequal length and adds what comes out to both sides,
 * keeping its state from call to call.
 */
namespace Corvane.Engine;

/// <summary>The room around all sounds: eight echoes that feed each other, so that they blur into one soft tail.</summary>
sealed class Hall
{
    const float Return = 0.74f;
    const float Softness = 0.35f;

    readonly float[][] lines = Array.ConvertAll([1123, 1327, 1549, 1801, 2053, 2309, 2579, 2857], length => new float[length]);
    readonly int[] at = new int[8];
    readonly float[] soft = new float[8];

    public void Add(ReadOnlySpan<float> input, Span<float> left, Span<float> right)
    {
        for (var i = 0; i < input.Length; i++)
        {
            float sum = 0, toLeft = 0, toRight = 0;
            for (var n = 0; n < lines.Length; n++)
            {
                // This slot holds the line's oldest value, so it is read before the second loop
                // overwrites it.
                soft[n] += (lines[n][at[n]] - soft[n]) * (1 - Softness);
                sum += soft[n];
                if (n % 2 == 0) toLeft += soft[n]; else toRight += soft[n];
            }
            for (var n = 0; n < lines.Length; n++)
            {
                // Taking a quarter of the sum from each of eight lines mixes them without changing
                // their total energy; Return, being below 1, makes the tail die away.
                lines[n][at[n]] = input[i] + (soft[n] - sum / 4) * Return;
                if (++at[n] == lines[n].Length) at[n] = 0;
            }
            left[i] += toLeft * 0.35f;
            right[i] += toRight * 0.35f;
        }
    }
}
