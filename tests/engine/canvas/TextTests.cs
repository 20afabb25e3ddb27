/*
 * Checks how rich text is laid out: which tags are obeyed, where a look ends, where lines break
 * and how a label grows with its text. The tag and hyphen tests go through Describe, which lays
 * the text in a bare TextBlock and turns the glyphs back into a readable string. The tests of
 * lines and widths put a Label on the canvas instead and compare its ActualSize before and after a
 * change.
 */
namespace Corvane.Engine.Tests;

public class TextTests : CanvasTest
{
    static readonly Color red = Color.Hex("#FF0000");

    /// <summary>
    /// Tags may cross: with the colour closed before the size, b keeps the 10 and loses the red. A
    /// closing tag with nothing open vanishes, while an unknown tag or value stays as text. 50% of
    /// the style's 20 gives 10.
    /// </summary>
    [Theory]
    [InlineData("a<color=#FF0000>b</color>c", "a b* c")]
    [InlineData("<color=#FF0000>ab", "a* b*")]
    [InlineData("<color=#FF0000><color=#00FF00>a</color>b</color>c", "a# b* c")]
    [InlineData("<color=#FF0000><size=10>a</color>b</size>c", "a*10 b10 c")]
    [InlineData("<size=50%>a</size><uppercase>b</uppercase>c", "a10 B c")]
    [InlineData("1<2>0 <wink> </color>x", "1 < 2 > 0   < w i n k >   x")]
    [InlineData("<color=nothing>", "< c o l o r = n o t h i n g >")]
    public void Tags_nest_last_to_the_end_and_are_text_when_unknown(string text, string expected) => Assert.Equal(expected, Describe(text));

    [Fact]
    public void Foreign_text_is_shown_as_it_was_written()
    {
        const string Name = "<color=#FF0000>Eve";
        Assert.Equal("< c o l o r = # F F 0 0 0 0 > E v e", Describe(TextTags.Literal(Name)));
        // The shield of Literal ends with its own text, so the tag that follows it colours the x
        // again.
        Assert.Equal("a* < b > x*", Describe("<color=#FF0000>a</color>" + TextTags.Literal("<b>") + "<color=#FF0000>x"));
    }

    [Fact]
    public void Lines_break_between_words_and_long_words_where_the_line_ends()
    {
        var label = new Label { Spot = Spot.TopLeft, Text = "one two three", Wraps = true, FitsHeight = true, TypeSize = 20 };
        Add(label);
        label.Size = new(1000, 0);
        // At a width of 1000 the text takes one line, which is the measure for the heights below.
        var line = label.ActualSize.Y;
        label.Size = new(80, 0);
        Assert.Equal(2 * line, label.ActualSize.Y, 0.01f);
        label.Text = "Incomprehensibilities";
        Assert.True(label.ActualSize.Y > 2 * line);
        // The empty line between the two breaks counts too, hence three.
        label.Text = "a\n\nb";
        Assert.Equal(3 * line, label.ActualSize.Y, 0.01f);
    }

    [Theory]
    [InlineData(1000, "a b c d e f")]
    [InlineData(50, "a b c - d e f")]
    public void A_word_shows_its_hyphen_only_where_it_is_broken(float width, string expected) => Assert.Equal(expected, Describe("abc\u00ADdef", width));

    [Fact]
    public void A_label_as_wide_as_its_text_follows_it()
    {
        var label = Add(new Label { Text = "12", FitsWidth = true });
        var narrow = label.ActualSize.X;
        label.Text = "1212";
        Assert.Equal(2 * narrow, label.ActualSize.X, 1.5f);
    }

    /// <summary>Letters with their looks: * is red, # another colour, a number the size where it is not 20.</summary>
    static string Describe(string text, float width = float.PositiveInfinity)
    {
        var block = new TextBlock();
        block.Lay(text, new TextStyle(20, TypeWeight.Regular, null, false), width, hasTags: true, 1);
        var face = Typefaces.Get(TypeWeight.Regular);
        // Finds the character by trying 32 to 126 until the Regular face gives the same glyph.
        // First throws for a glyph outside that range, so expected texts must keep to plain ASCII.
        return string.Join(' ', block.Glyphs.ToArray().Select(g =>
            (char)Enumerable.Range(32, 95).First(c => face.Glyph(c) == g.Glyph) + (g.Color is null ? "" : g.Color == red ? "*" : "#")
                + (g.Size == 20 ? "" : $"{g.Size}")));
    }
}
