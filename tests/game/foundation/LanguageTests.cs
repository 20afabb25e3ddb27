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
        App.RunFrame(0.01f);

        App.Texts.Choose("de");
        Assert.Equal(["one {[DAMAGE]} de", "other"], heard);
        App.Texts.Choose("nowhere");
        other.Object.Destroy();
        App.RunFrame(0.01f);
        App.Texts.Choose("en");
        Assert.Equal(["one {[DAMAGE]} en"], heard[2..]);
    }

    [Fact]
    public void Every_language_says_everything_and_keeps_the_markers()
    {
        App.Load(typeof(GameSettingsData).Assembly);
        var faults = new List<string>();
        foreach (var language in App.Texts.Languages)
        {
            faults.AddRange(App.Texts.Missing(language).Select(term => $"{language} lacks \"{term}\""));
            foreach (var term in App.Texts.Terms)
            {
                App.Texts.Choose("en");
                var markers = Markers(term);
                App.Texts.Choose(language);
                if (Markers(term) != markers) faults.Add($"{language}: \"{term}\" needs the markers {markers}");
            }
        }
        Assert.Empty(faults);

        static string Markers(string term) => string.Join(' ', Marker.Matches(App.Texts.Find(term)).Select(marker => marker.Value).Order());
    }

    [GeneratedRegex(@"\{\[\w+\]\}|</?color[^>]*>")]
    private static partial Regex Marker { get; }
}
