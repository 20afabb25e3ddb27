/*
 * Checks how texts are gathered from language files and definitions, how a language is chosen and
 * what happens when a text is missing. Tests write files under texts/ and a language code, or
 * definitions of the kind Toy, then call Load and ask App.Texts. Where messages matter, a listener
 * hangs on Log.Written just for the calls in question and is taken off again.
 */
namespace Corvane.Engine.Tests;

public class TextsTest : ContentTest
{
    [Fact]
    public void Texts_of_all_files_are_found_in_the_chosen_language()
    {
        Write("texts/en/hud.json", """{ "hit": "{[AMOUNT]} damage", "ok": "OK" }""");
        // "ok" stands in both files with the same wording, which is allowed; only differing texts
        // for one term are a fault.
        Write("texts/en/shop.json", """{ "buy": "Buy", "ok": "OK" }""");
        Write("texts/de/hud.json", """{ "hit": "{[AMOUNT]} Schaden" }""");
        Load();
        var changes = 0;
        App.Texts.LanguageChanged += () => changes++;

        Assert.Equal(("{[AMOUNT]} damage", "Buy"), (App.Texts.Find("hit"), App.Texts.Find("buy")));
        Assert.False(App.Texts.Choose("fr"));
        // A language without files is refused, and neither the choice nor the event count moves.
        Assert.Equal((0, "en"), (changes, App.Texts.Language));

        Assert.True(App.Texts.Choose("de"));
        // Numbers are written in the way of the chosen language, here with a comma.
        Assert.Equal((1, "1,5 Schaden"), (changes, Texts.Fill(App.Texts.Find("hit"), ("AMOUNT", 1.5f))));

        App.Start(App.Options);
        Load();
        // The options name no language, so "de" was kept from the choice before the restart.
        Assert.Equal("de", App.Texts.Language);
    }

    public class Toy : Definition
    {
        /// <summary>
        /// The attribute turns both fields into texts for translation; note lacks it and stays out.
        /// </summary>
        [Wording] public string title = "", story = "";
        public string note = "";
    }

    [Fact]
    public void Names_stand_in_definitions_only_and_are_found_by_themselves_and_by_their_place()
    {
        Write("Toys/top.json", """{ "kind": "Toy", "title": "Spinning Top", "note": "Not for players" }""");
        Write("texts/en/shop.json", """{ "buy": "Buy" }""");
        Write("texts/de/toys.json", """{ "Spinning Top": "Kreisel" }""");
        Load();

        var title = App.Definitions.Find<Toy>("top")!.title;
        // A marked field is found by its wording and by id and field name joined with "_", so
        // "top_title" is the title of top.
        Assert.Equal(["Spinning Top", "Spinning Top", "Buy"], new[] { title, "top_title", "buy" }.Select(App.Texts.Find));
        // An empty field makes no term, hence no "top_story".
        Assert.False(App.Texts.Has("Not for players") || App.Texts.Has("top_story"));
        App.Texts.Choose("de");
        Assert.Equal(["Kreisel", "Kreisel"], new[] { title, "top_title" }.Select(App.Texts.Find));
    }

    /// <summary>
    /// There are no files for "fr", so everything comes in English. In German just "open" is
    /// missing, and only that falls back.
    /// </summary>
    [Theory]
    [InlineData("de", "Kaufen", "Open")]
    [InlineData("fr", "Buy", "Open")]
    public void A_new_player_reads_the_language_of_the_system_and_the_first_one_where_it_lacks_a_text(string system, string buy, string open)
    {
        Write("texts/en/shop.json", """{ "buy": "Buy", "open": "Open" }""");
        Write("texts/de/shop.json", """{ "buy": "Kaufen" }""");
        Write("Toys/top.json", """{ "kind": "Toy", "title": "Spinning Top" }""");
        App.Start(App.Options with { Language = system });
        var lines = new List<string>();
        void Listen(string line, bool isError) => lines.Add(line);
        Log.Written += Listen;
        Load();
        Log.Written -= Listen;

        Assert.Equal((buy, open), (App.Texts.Find("buy"), App.Texts.Find("open")));
        // One warning covers all that is missing, including the toy's title, which stands in a
        // definition and in no text file. It comes with "fr" too, so it doesn't depend on the
        // language in use.
        var warning = Assert.Single(lines);
        Assert.Contains("\"de\" lacks \"Spinning Top\", \"open\";", warning);
    }

    [Fact]
    public void A_missing_text_is_empty_and_logged_once()
    {
        Write("texts/en/hud.json", """{ "open": "Open" }""");
        Load();
        var lines = new List<string>();
        void Listen(string line, bool isError) => lines.Add(line);
        Log.Written += Listen;
        for (var i = 0; i < 3; i++) Assert.Equal("", App.Texts.Find("nowhere"));
        Log.Written -= Listen;
        // Asked three times, but the log has a single line.
        Assert.Contains("nowhere", Assert.Single(lines));
    }

    [Fact]
    public void One_term_with_two_meanings_stops_the_start()
    {
        Write("texts/en/hud.json", """{ "open": "Open" }""");
        Write("texts/en/shop.json", """{ "open": "Opened" }""");
        var fault = Assert.Single(Assert.Throws<ContentException>(Load).Faults);
        Assert.StartsWith("texts/en/shop.json: open: ", fault);
    }
}
