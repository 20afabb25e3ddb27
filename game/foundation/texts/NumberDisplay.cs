using System.Globalization;

/// <summary>
/// Numbers as they are written over the world: short, and without garbage, since many of them rise at once. And times that are left, with the units of the
/// player's language.
/// </summary>
public static class NumberDisplay
{
    const float Thousand = 1_000, Million = 1_000_000;

    /// <summary>There are only a few thousand short texts; each is made once.</summary>
    static readonly Dictionary<(long Tenths, string Unit), string> made = [];

    static CultureInfo language = CultureInfo.CurrentCulture;

    /// <summary>999, 1.2K, 150K, 2.5M, 250M.</summary>
    public static string NiceFormat(float num) => num switch
    {
        >= 100 * Million => Whole(num / Million, "M"),
        >= Million => Short(num / Million, "M"),
        >= 100 * Thousand => Whole(num / Thousand, "K"),
        >= Thousand => Short(num / Thousand, "K"),
        _ => Whole(num, ""),
    };

    /// <summary>A whole number with its unit, such as 12s or 57%.</summary>
    public static string Whole(float value, string unit) => Write((long)MathF.Round(value, MidpointRounding.AwayFromZero) * 10, unit);
    static string Short(float value, string unit) => Write((long)MathF.Round(value * 10, MidpointRounding.AwayFromZero), unit);

    /// <summary>Days, hours and minutes.</summary>
    public static string Left(TimeSpan time) =>
        Texts.Fill(CVLocalization.GetTranslation("DaysLeft"), ("DAYS", Math.Max(0, time.Days)), ("HOURS", Math.Max(0, time.Hours)),
            ("MINUTES", Math.Max(0, time.Minutes)));

    /// <summary>The same for what takes a day at most.</summary>
    public static string LeftToday(TimeSpan time) =>
        Texts.Fill(CVLocalization.GetTranslation("HoursLeft"), ("HOURS", (int)time.TotalHours), ("MINUTES", time.Minutes));

    static string Write(long tenths, string unit)
    {
        if (language != CultureInfo.CurrentCulture)
        {
            language = CultureInfo.CurrentCulture;
            made.Clear();
        }
        if (!made.TryGetValue((tenths, unit), out var text))
            made[(tenths, unit)] = text = (tenths / 10m).ToString("#,0.#") + unit;
        return text;
    }
}
