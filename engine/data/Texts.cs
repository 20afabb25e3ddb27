using System.Globalization;
using System.Text.Json;

namespace Corvane.Engine;

/// <summary>
/// Every text that the player reads, by its term, in the current language. The files are <c>content/texts/LANGUAGE/SUBSYSTEM.json</c>, each an object of terms
/// and texts; the names and descriptions of definitions come from the definitions themselves, see <see cref="WordingAttribute"/>.
/// </summary>
public sealed class Texts
{
    const string Folder = "texts";
    const string Preference = "Language";
    const string FirstLanguage = "en";

    readonly SortedDictionary<string, Dictionary<string, string>> languages = new(StringComparer.Ordinal);
    readonly Dictionary<(string Language, string Term), string> sources = [];
    readonly Dictionary<string, string> places = [];
    readonly HashSet<(string Language, string Term)> missed = [];

    /// <summary>Raised when the player has chosen a language.</summary>
    public event Action? LanguageChanged;

    /// <summary>
    /// Whatever is written without a culture of its own follows it: numbers and times read as the texts around them do. What is stored or sent names the
    /// invariant culture.
    /// </summary>
    public string Language
    {
        get;
        private set => (field, CultureInfo.CurrentCulture) = (value, CultureInfo.DefaultThreadCurrentCulture = CultureInfo.GetCultureInfo(value));
    } = FirstLanguage;

    public IReadOnlyCollection<string> Languages => languages.Keys;

    public bool Has(string term) => Find(term, Language) is not null;

    /// <summary>
    /// The text of a term, in the first language where the chosen one lacks it. A missing one is an empty text and, where texts were read at all, one line in
    /// the log.
    /// </summary>
    public string Find(string term)
    {
        if ((Find(term, Language) ?? Find(term, FirstLanguage)) is { } text) return text;
        if (languages.Count > 0 && term.Length > 0 && missed.Add((Language, term))) Log.Warning($"There is no text \"{term}\" in language \"{Language}\"");
        return "";
    }

    /// <summary>All that the first language says.</summary>
    public IReadOnlyCollection<string> Terms => languages.TryGetValue(FirstLanguage, out var first) ? first.Keys : [];

    /// <summary>What the first language says and this one does not. What stands in a definition is named by its text alone, as it is translated.</summary>
    public IEnumerable<string> Missing(string language) => Terms.Where(term => !places.ContainsKey(term) && Find(term, language) is null);

    /// <summary>Puts values in the place of markers: the marker of AMOUNT is <c>{[AMOUNT]}</c>.</summary>
    public static string Fill(string text, params ReadOnlySpan<(string Name, object Value)> values)
    {
        foreach (var (name, value) in values) text = text.Replace($"{{[{name}]}}", $"{value}");
        return text;
    }

    /// <summary>Changes the language and remembers it. One without texts changes nothing.</summary>
    public bool Choose(string language)
    {
        if (!languages.ContainsKey(language)) return false;
        Language = language;
        App.Preferences.Set(Preference, language);
        LanguageChanged.Raise();
        return true;
    }

    internal void Read(ContentFiles files)
    {
        foreach (var file in files.Below(Folder))
        {
            if (file.Split('/') is not [_, var language, _]) files.Blame(file, $"expected the place {Folder}/LANGUAGE/SUBSYSTEM.json");
            else if (files.Open(file) is { } json)
                foreach (var entry in json.EnumerateObject())
                {
                    var place = $"{file}: {entry.Name}";
                    if (entry.Value.ValueKind != JsonValueKind.String) files.Blame(place, $"expected a text, found {entry.Value.GetRawText()}");
                    else Take(language, entry.Name, entry.Value.GetString()!, file, place, files);
                }
        }

        var chosen = App.Preferences.Text(Preference, App.Options.Language);
        Language = languages.ContainsKey(chosen) ? chosen : FirstLanguage;
        foreach (var language in languages.Keys)
            if (string.Join(", ", Missing(language).Select(term => $"\"{term}\"")) is { Length: > 0 } terms)
                Log.Warning($"Language \"{language}\" lacks {terms}; players read \"{FirstLanguage}\" there");
    }

    /// <summary>Takes in a text that stands in a definition; see <see cref="WordingAttribute"/>.</summary>
    internal void Take(string id, string member, string text, string place, ContentFiles files)
    {
        Take(FirstLanguage, text, text, place, place, files);
        Take(FirstLanguage, $"{id}_{member}", text, place, place, files);
        places[$"{id}_{member}"] = text;
    }

    /// <summary>Other languages translate what stands in a definition once, under the text itself.</summary>
    string? Find(string term, string language) =>
        languages.TryGetValue(language, out var texts)
            && (texts.TryGetValue(term, out var text) || (places.TryGetValue(term, out var words) && texts.TryGetValue(words, out text))) ? text : null;

    /// <summary>Subsystems may share a term as long as they mean the same.</summary>
    void Take(string language, string term, string text, string file, string place, ContentFiles files)
    {
        if (!languages.TryGetValue(language, out var texts)) languages[language] = texts = [];
        if (texts.TryAdd(term, text)) sources[(language, term)] = file;
        else if (texts[term] != text) files.Blame(place, $"expected the same text as in {sources[(language, term)]}, or another term");
    }
}
