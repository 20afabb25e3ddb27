/// <summary>Words that no player should have to read, of one language or of all.</summary>
public sealed class BadWordList : Definition
{
    /// <summary>Bad also as a part of other words.</summary>
    public List<string> anywhere = [];

    /// <summary>Bad only by themselves: "class" is none.</summary>
    public List<string> whole = [];

    /// <summary>Whether a text holds a word of the lists of these names. Words in a text without blanks are told apart by their capitals.</summary>
    public static bool FindsAny(string text, params ReadOnlySpan<string> lists)
    {
        var words = Split(text);
        foreach (var name in lists)
        {
            var list = App.Definitions.Find<BadWordList>(name)!;
            if (list.anywhere.Exists(bad => text.Contains(bad, StringComparison.OrdinalIgnoreCase)) || list.whole.Exists(words.Contains)) return true;
        }
        return false;
    }

    static HashSet<string> Split(string text)
    {
        var words = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        var start = 0;
        for (var i = 0; i <= text.Length; i++)
        {
            var isEnd = i == text.Length || !char.IsLetter(text[i]);
            if (!isEnd && !(i > start && char.IsUpper(text[i]) && char.IsLower(text[i - 1]))) continue;
            if (i > start) words.Add(text[start..i]);
            start = isEnd ? i + 1 : i;
        }
        return words;
    }
}
