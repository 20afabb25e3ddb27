/*
 * Keeps keys in strictly rising time order and blends between the two around a time; outside the
 * keys the nearest value holds.
 */
namespace Corvane.Engine;

/// <summary>Values at given times, and the way between them.</summary>
sealed class KeyLine
{
    readonly List<(float Time, Vector3 Value, Ease Ease)> keys = [];

    public void Add(float time, Vector3 value, Ease ease)
    {
        if (keys.Count > 0 && time <= keys[^1].Time) throw new ArgumentException($"The key at {time} must come after the one at {keys[^1].Time}");
        keys.Add((time, value, ease));
    }

    public Vector3 At(float time)
    {
        var next = 0;
        while (next < keys.Count && keys[next].Time <= time) next++;
        if (next == 0) return keys[0].Value;
        if (next == keys.Count) return keys[^1].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        // The later key's ease shapes the way to it: between keys at 1 and 3, time 2 asks for
        // At(0.5).
        return from.Value + (to.Value - from.Value) * to.Ease.At((time - from.Time) / (to.Time - from.Time));
    }
}
