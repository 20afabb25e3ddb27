/// <summary>Draws from a table in which each entry comes as often as its weight says.</summary>
public sealed class WeightedRandomizer<T>(IEnumerable<KeyValuePair<T, int>> weights)
{
    /// <summary>One of the keys. When all weights are 0 it is the last.</summary>
    public T TakeOne() => Find(RandomHelper.GetInRange(0, weights.Sum(entry => entry.Value)));

    internal T Find(int drawn)
    {
        var sorted = weights.OrderBy(entry => entry.Value).ToArray();
        foreach (var (key, weight) in sorted)
        {
            if (drawn < weight) return key;
            drawn -= weight;
        }
        return sorted[^1].Key;
    }
}

/// <summary>Makes a <see cref="WeightedRandomizer{T}"/> without naming its type.</summary>
public static class WeightedRandomizer
{
    public static WeightedRandomizer<T> From<T>(IEnumerable<KeyValuePair<T, int>> weights) => new(weights);
}
