/*
 * Checks that a change of language reaches living objects, that numbers and times follow the
 * language, and that the translations are complete. App.Texts.Choose sets the language for the
 * whole game, so a text or number has to be produced while the right language is chosen.
 * Afterwards only the finished strings are compared.
 */
using System.Text.RegularExpressions;
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public partial class LanguageTests : HeadlessTest
{
    [Fact]
    public void Objects_hear_of_another_language_until_they_are_destroyed()
    {
        foreach (var language in new[] { "en", "de" })
        {
            var folder = Directory.CreateDirectory(Path.Combine(DataFolder, "content", "texts", language));
            // With two dollar signs only double braces are filled in, so the marker {[DAMAGE]}
            // reaches the file as it stands.
            File.WriteAllText(Path.Combine(folder.FullName, "test.json"), $$"""{ "hit": "{[DAMAGE]} {{language}}" }""");
        }
        App.Start(App.Options with { ContentFolder = Path.Combine(DataFolder, "content") });
        App.Load(typeof(GameSettingsData).Assembly);

        var heard = new List<string>();
        var (one, other) = (new OnLanguageChanged(), new OnLanguageChanged());
        one.changeEvent.Add(() => heard.Add("one " + CVLocalization.GetTranslation("hit")));
        other.changeEvent.Add(() => heard.Add("other"));
        App.Scenes.Add(new SceneObject("one", one));
        App.Scenes.Add(new SceneObject("other", other));
        // The objects get a frame to start before the language changes.
        App.RunFrame(0.01f);

        App.Texts.Choose("de");
        Assert.Equal(["one {[DAMAGE]} de", "other"], heard);
        App.Texts.Choose("nowhere");
        other.Object.Destroy();
        App.RunFrame(0.01f);
        App.Texts.Choose("en");
        // A single new entry proves two things: the unknown language raised no event, and the
        // destroyed object no longer hears of a change.
        Assert.Equal(["one {[DAMAGE]} en"], heard[2..]);
    }

    [Theory]
    [InlineData("en", "1,234.5", "1.2K", "2D 3H 4M")]
    [InlineData("de", "1.234,5", "1,2K", "2 T. 3 Std. 4 Min.")]
    public void Numbers_and_times_are_written_as_the_language_does_but_never_where_they_are_kept(string language, string number, string inShort, string time)
    {
        App.Load(typeof(GameSettingsData).Assembly);
        App.Texts.Choose(language);
        App.Preferences.Set("volume", 0.5f);
        // Built while the language is chosen, before the switch back to English. The preference
        // must read 0.5 even in German, because a stored comma could not be read back under
        // another language. The 5 seconds of the time span are dropped.
        var written = (Texts.Fill("{[A]}", ("A", 0.5f)), $"{1234.5f:#,0.#}", NumberDisplay.NiceFormat(1234.5f), NumberDisplay.Left(new(2, 3, 4, 5)),
            App.Preferences.Text("volume"));
        App.Texts.Choose("en");
        Assert.Equal((0.5f.ToString(System.Globalization.CultureInfo.GetCultureInfo(language)), number, inShort, time, "0.5"), written);
    }

    [Fact]
    public void Every_language_says_everything_and_keeps_the_markers()
    {
        App.Load(typeof(GameSettingsData).Assembly);
        // Collected rather than asserted one by one, so a single run lists each missing term and
        // marker.
        var faults = new List<string>();
        foreach (var language in App.Texts.Languages)
        {
            faults.AddRange(App.Texts.Missing(language).Select(term => $"{language} lacks \"{term}\""));
            foreach (var term in App.Texts.Terms)
            {
                // English sets the standard: its markers are taken first, then those of the
                // language under test. Markers reads whatever language is chosen, so the order of
                // these calls matters.
                App.Texts.Choose("en");
                var markers = Markers(term);
                App.Texts.Choose(language);
                if (Markers(term) != markers) faults.Add($"{language}: \"{term}\" needs the markers {markers}");
            }
        }
        Assert.Empty(faults);

        // Sorted, because a translation may put its markers in another order; their number still
        // counts.
        static string Markers(string term) => string.Join(' ', Marker.Matches(App.Texts.Find(term)).Select(marker => marker.Value).Order());
    }

    /// <summary>
    /// Matches placeholders such as {[DAMAGE]} as well as opening and closing color tags.
    /// </summary>
    [GeneratedRegex(@"\{\[\w+\]\}|</?color[^>]*>")]
    private static partial Regex Marker { get; }
}
