/*
 * Finds the two keys around the asked time and eases between them, holding the first or last value
 * outside their range.
 */
namespace Corvane.Engine;

/// <summary>Three numbers that change over time from key to key, softly into each.</summary>
sealed class KeyTrack(ReadOnlySpan<(float Time, float X, float Y, float Z)> keys)
{
    readonly (float Time, float X, float Y, float Z)[] keys = keys.ToArray();

    public Vector3 At(float time)
    {
        // Keys must be in order of time; passing all that are not later than it keeps the divisor
        // below above zero.
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time) next++;
        if (next == 0) return Value(0);
        if (next == keys.Length) return Value(next - 1);
        var part = (time - keys[next - 1].Time) / (keys[next].Time - keys[next - 1].Time);
        return Vector3.Lerp(Value(next - 1), Value(next), part * part * (3 - 2 * part));
    }

    Vector3 Value(int key) => new(keys[key].X, keys[key].Y, keys[key].Z);
}
