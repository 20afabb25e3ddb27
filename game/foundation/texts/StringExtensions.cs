/// <summary>Texts as they are shown.</summary>
public static class StringExtensions
{
    public static string FirstCharToUpper(this string input)
    {
        ArgumentException.ThrowIfNullOrEmpty(input);
        return char.ToUpperInvariant(input[0]) + input[1..];
    }
}
