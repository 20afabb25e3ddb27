using System.Globalization;

/// <summary>Texts as they are shown.</summary>
public static class StringExtensions
{
    public static string FirstCharToUpper(this string input)
    {
        ArgumentNullException.ThrowIfNull(input);
        if (input.Length == 0) throw new ArgumentException("input cannot be empty", nameof(input));
        return char.ToUpper(input[0], CultureInfo.CurrentCulture) + input[1..];
    }

    /// <summary>How often each text is among them.</summary>
    public static Dictionary<string, int> CountOccurrences(this IEnumerable<string> strings) => strings.CountBy(text => text).ToDictionary();

    /// <summary>A price as a shop writes it, without the marks of control and direction that no font shows.</summary>
    public static string ToPriceText(this string price) =>
        string.Concat(price.Where(letter => !char.IsControl(letter) && letter is not ('\u200E' or '\u200F')));
}
