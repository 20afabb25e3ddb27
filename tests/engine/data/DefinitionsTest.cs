/*
 * Checks how JSON files become definitions: how fields are filled, how definitions are found and
 * listed, and how wrong files are reported. The nested classes are the kinds that the files name,
 * and the two static fields are targets for references by name. Each test writes its files first
 * and then calls Load, which either fills App.Definitions or throws a ContentException. That
 * exception carries a list of faults, each beginning with the file and, where there is one, the
 * key.
 */
using System.Globalization;

namespace Corvane.Engine.Tests;

public class DefinitionsTest : ContentTest
{
    public enum Metal { Iron, Gold }

    [Flags]
    public enum Side { None = 0, Left = 1, Right = 2 }

    public class Tool : Definition
    {
        /// <summary>
        /// Being required makes the key a must: a file without it is refused with a fault that
        /// names "title".
        /// </summary>
        public required string title;
        public float weight = 1.5f;
        public Color tint = Color.White;
        /// <summary>
        /// Init-only properties are filled like fields, under their exact name with the capital.
        /// </summary>
        public int Price { get; init; } = 3;
    }

    /// <summary>
    /// Has a field for each way in which a value can be written, from plain numbers to references,
    /// tables and lists. Whatever a file leaves out keeps the value given here.
    /// </summary>
    public class Drill : Tool
    {
        /// <summary>
        /// Written as the id of another definition, which after loading is the same object that
        /// Find returns.
        /// </summary>
        public Tool? spare;
        public Template? model;
        public Vector3 offset;
        public Side sides;
        public int? limit;
        public Pair range = new();
        public MetalTable speeds = [];
        public Dictionary<int, Tool> byLevel = [];
        public IReadOnlyList<Effect> effects = [];
        public string[] words = [];
        public Surface coat;
        public Ease ease = Ease.Linear;
        public Curve? wear;
    }

    /// <summary>
    /// Can be written as an array that fills the fields in their order, so swapping min and max
    /// here would swap what [0.5, 2] means.
    /// </summary>
    public class Pair { public float min, max; }
    public class MetalTable : Dictionary<Metal, float>;
    /// <summary>
    /// Being abstract, it can't be made itself: each entry must name a subclass as its "kind", and
    /// the fault for a missing one lists Smoke and Spark.
    /// </summary>
    public abstract class Effect { public float seconds; }
    public class Spark : Effect { public int count; }
    public class Smoke : Effect;

    /// <summary>
    /// Files refer to this by class and field, as "DefinitionsTest.paint", so renaming either
    /// breaks the reference.
    /// </summary>
    static readonly Surface paint = new(Color.White) { OutlineWidth = 2 };
    /// <summary>
    /// Found by the name given to the template, not by that of the field.
    /// </summary>
    static readonly Template model = new("Drill model", () => new SceneObject("drill"));

    [Fact]
    public void A_file_fills_every_kind_of_field_and_leaves_the_rest_at_its_default()
    {
        // With no "entries" the file is one definition, and its id is the file's name, "heavy".
        Write("Tools/heavy.json", """
            {
                "kind": "Drill", // comments and trailing commas are welcome
                "title": "Heavy drill",
                "Price": 12,
                "tint": "#FF0000",
                "spare": "hammer",
                "model": "Drill model",
                "offset": [1, 2.5, -3],
                "sides": ["Left", "Right"],
                "limit": 4,
                "range": [0.5, 2],
                "speeds": { "Gold": 2, "Iron": 0.25 },
                "byLevel": { "10": "hammer", "20": "heavy" },
                "effects": [{ "kind": "Spark", "seconds": 1, "count": 5 }, { "kind": "Smoke" }],
                "words": ["a", "b"],
                "coat": "DefinitionsTest.paint",
                "ease": "OutBack",
                "wear": [[0, 1], [10, 0.5]],
            }
            """);
        // A file with "entries" holds several definitions whose ids are the keys. The outer "kind"
        // goes for those that name none: hammer is a Tool, while light says for itself that it is
        // a Drill.
        Write("Tools/simple.json",
            """{ "kind": "Tool", "entries": { "hammer": { "title": "Hammer" }, "light": { "kind": "Drill", "title": "Light drill" } } }""");

        var culture = CultureInfo.CurrentCulture;
        // German writes 1,5 for 1.5, so numbers read by the device's culture would come out wrong.
        // The old culture is put back even if loading fails, as later tests on this thread would
        // inherit it.
        CultureInfo.CurrentCulture = new CultureInfo("de-DE");
        try { Load(); } finally { CultureInfo.CurrentCulture = culture; }

        var hammer = App.Definitions.Find<Tool>("hammer")!;
        var drill = App.Definitions.Find<Drill>("heavy")!;
        Assert.Equal(("Heavy drill", 12, 1.5f, new Color(1, 0, 0)), (drill.title, drill.Price, drill.weight, drill.tint));
        Assert.Same(hammer, drill.spare);
        Assert.Same(model, drill.model);
        Assert.Equal((new Vector3(1, 2.5f, -3), Side.Left | Side.Right, 4), (drill.offset, drill.sides, drill.limit));
        Assert.Equal((0.5f, 2), (drill.range.min, drill.range.max));
        Assert.Equal([new(Metal.Gold, 2), new(Metal.Iron, 0.25f)], drill.speeds);
        // A definition may refer to itself: level 20 names "heavy", the very file it stands in.
        Assert.Same(drill, drill.byLevel[20]);
        Assert.Equal((1, 5), (drill.effects[0].seconds, ((Spark)drill.effects[0]).count));
        Assert.IsType<Smoke>(drill.effects[1]);
        Assert.Equal(["a", "b"], drill.words);
        Assert.Equal(paint, drill.coat);
        Assert.Same(Ease.OutBack, drill.ease);
        // The last point is at 10, and beyond it the curve keeps that point's value.
        Assert.Equal(0.5f, drill.wear!.At(20));
        Assert.Equal((3, 1.5f), (hammer.Price, hammer.weight));
    }

    [Fact]
    public void Definitions_are_listed_by_class_and_folder_in_the_order_of_files_and_entries()
    {
        Write("Tools/b.json", """{ "kind": "Tool", "entries": { "z": { "title": "" }, "a": { "kind": "Drill", "title": "" } } }""");
        Write("Tools/a/c.json", """{ "kind": "Drill", "title": "" }""");
        Write("ToolsOfOld/d.json", """{ "kind": "Tool", "title": "" }""");
        Load();

        // Asking for Tool brings the Drills too. Tools/a/c.json comes before Tools/b.json, and
        // within b.json z stays ahead of a, as entries keep the order in which they are written.
        Assert.Equal(["c", "z", "a", "d"], App.Definitions.All<Tool>().Select(t => t.Id));
        // A folder is matched by its whole name and with all below it: c from Tools/a is in, d
        // from ToolsOfOld is not. A slash at the end makes no difference.
        Assert.Equal(["c", "z", "a"], App.Definitions.All<Tool>("Tools").Select(t => t.Id));
        Assert.Equal(["c", "a"], App.Definitions.All<Drill>("Tools/").Select(t => t.Id));
        Assert.Empty(App.Definitions.All<Tool>("Elsewhere"));
    }

    [Theory]
    [InlineData("""{ "kind": "Tool", "title": "x", "wieght": 2 }""", "Tools/x.json: wieght", "weight")]
    [InlineData("""{ "kind": "Tool", "title": "x", "weight": "2" }""", "Tools/x.json: weight", "a number")]
    [InlineData("""{ "kind": "Tool", "title": "x", "Price": 2.5 }""", "Tools/x.json: Price", "a whole number")]
    [InlineData("""{ "kind": "Tool", "title": "x", "Price": 3000000000 }""", "Tools/x.json: Price", "a whole number")]
    [InlineData("""{ "kind": "Tool", "title": null }""", "Tools/x.json: title", "a text")]
    [InlineData("""{ "kind": "Tool" }""", "Tools/x.json", "\"title\"")]
    [InlineData("""{ "kind": "Tol", "title": "x" }""", "Tools/x.json: kind", "Tool")]
    [InlineData("""{ "title": "x" }""", "Tools/x.json", "\"kind\"")]
    [InlineData("""{ "kind": "Tool", "title": "x", "tint": "red" }""", "Tools/x.json: tint", "#RRGGBB")]
    [InlineData("""{ "kind": "Drill", "title": "x", "spare": "nothing" }""", "Tools/x.json: spare", "the id of a Tool")]
    [InlineData("""{ "kind": "Drill", "title": "x", "model": "nothing" }""", "Tools/x.json: model", "the name of a Template")]
    [InlineData("""{ "kind": "Drill", "title": "x", "ease": "Sideways" }""", "Tools/x.json: ease", "OutBack")]
    [InlineData("""{ "kind": "Drill", "title": "x", "speeds": { "Iron": 1, "1": 2 } }""", "Tools/x.json: speeds: 1", "Iron, Gold")]
    [InlineData("""{ "kind": "Drill", "title": "x", "offset": [1, 2] }""", "Tools/x.json: offset", "[X, Y, Z]")]
    [InlineData("""{ "kind": "Drill", "title": "x", "effects": [{ "kind": "Smoke" }, { "kind": "Tool" }] }""", "Tools/x.json: effects[1]: kind",
        "Smoke, Spark")]
    [InlineData("""{ "kind": "Drill", "title": "x", "effects": [{ "seconds": 1 }] }""", "Tools/x.json: effects[0]", "Smoke, Spark")]
    [InlineData("""{ "kind": "Tool", "title": "x", "title": "y" }""", "Tools/x.json", "title")]
    [InlineData("{\n \"kind\": \"Tool\"\n \"title\": \"x\" }", "Tools/x.json, line 3", "")]
    [InlineData("""{ "kind": "Tool", "entries": { "a": 5 } }""", "Tools/x.json: a", "an object")]
    [InlineData("""{ "kind": "Tool", "weight": 1, "entries": { "a": { "title": "x" } } }""", "Tools/x.json: weight", "entries")]
    public void A_wrong_file_stops_the_start_with_the_place_and_what_was_expected(string text, string place, string expected)
    {
        Write("Tools/x.json", text);
        // One mistake must give exactly one fault, without others that merely follow from it.
        var fault = Assert.Single(Assert.Throws<ContentException>(Load).Faults);
        Assert.StartsWith(place + ": ", fault);
        // Looks behind the place only, since the place may hold the expected word itself: "Tool"
        // is also in "Tools/x.json".
        Assert.Contains(expected, fault[place.Length..]);
    }

    [Fact]
    public void All_faults_of_all_files_are_shown_at_once()
    {
        Write("Tools/a.json", """{ "kind": "Tool", "weight": "heavy" }""");
        Write("Tools/b.json", "{");
        Write("texts/en/tools.json", """{ "hammer": 5 }""");
        var faults = Assert.Throws<ContentException>(Load).Faults;
        // The first file has two, a wrong weight and a missing title. The broken one and the wrong
        // text add one each, so no fault keeps the other files from being read.
        Assert.Equal(4, faults.Count);
        Assert.All(["Tools/a.json: weight", "Tools/a.json: expected the key", "Tools/b.json", "texts/en/tools.json: hammer"],
            place => Assert.Contains(faults, f => f.StartsWith(place)));
    }

    [Fact]
    public void Two_definitions_of_one_kind_with_the_same_id_are_named_with_both_files()
    {
        Write("Tools/a.json", """{ "kind": "Tool", "title": "x" }""");
        Write("Tools/more.json", """{ "kind": "Tool", "entries": { "a": { "title": "x" } } }""");
        var fault = Assert.Single(Assert.Throws<ContentException>(Load).Faults);
        // Both ids are "a", one from the file's name and one from an entry. The fault stands at
        // the file read later and names the earlier one.
        Assert.StartsWith("Tools/more.json: a: ", fault);
        Assert.Contains("Tools/a.json", fault);
    }

    [Fact]
    public void A_reference_that_may_mean_two_definitions_is_refused()
    {
        Write("Tools/a.json", """{ "kind": "Tool", "title": "x" }""");
        // The same id in another top folder is allowed by itself, as the single fault shows; only
        // the reference "a" can't be settled.
        Write("OldTools/a.json", """{ "kind": "Tool", "title": "x" }""");
        Write("Tools/b.json", """{ "kind": "Drill", "title": "x", "spare": "a" }""");
        var fault = Assert.Single(Assert.Throws<ContentException>(Load).Faults);
        Assert.Contains("OldTools/a.json or Tools/a.json", fault);
    }
}
