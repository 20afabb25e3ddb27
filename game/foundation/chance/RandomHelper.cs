/// <summary>
/// The chances that rules depend on: rolls of items and of hits. They come from the program's one source of chance, so that a seed repeats them.
/// </summary>
public static class RandomHelper
{
    public static int GetNext() => App.Chance.Whole(0, int.MaxValue);

    /// <summary>Without <paramref name="max"/>.</summary>
    public static int GetInRange(int min, int max)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(min, max);
        return App.Chance.Whole(min, max);
    }

    /// <summary>With <paramref name="max"/>.</summary>
    public static int GetInRangeMaxInclusive(int min, int max) => GetInRange(min, max + 1);

    public static float GetInRange(float min, float max) => (float)(App.Chance.Part() * (max - min) + min);

    /// <summary>True so many times in a hundred: never at 0, always at 100.</summary>
    public static bool GetChance(float percent) => (float)App.Chance.Part() * 100 < percent;

    /// <summary>How much of its range an item rolled, from 0 to 100 with two decimals.</summary>
    public static float GetRandomPercentTruncated() => TruncatePercent(App.Chance.Part());

    internal static float TruncatePercent(double draw)
    {
        var percent = Math.Clamp((float)draw * 100, 0.01f, 100);
        return (float)((double)percent).Truncate(2);
    }
}
