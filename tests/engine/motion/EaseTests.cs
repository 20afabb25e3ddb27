/*
 * Tests the easing curves that shape motion over time. Named eases are parsed and sampled, and
 * JSON may hold either an ease's name or the points of a drawn curve. Malformed data has to fail
 * with a JsonException whose message tells what was expected. The last test samples a Curve
 * directly.
 */
using System.Text.Json;

namespace Corvane.Engine.Tests;

public class EaseTests
{
    [Fact]
    public void Every_ease_leads_from_0_to_1()
    {
        foreach (var name in Ease.Names)
        {
            Assert.True(Ease.TryParse(name, out var ease));
            Assert.Equal(0, ease.At(0), 0.001f);
            Assert.Equal(1, ease.At(1), 0.001f);
        }
    }

    [Theory]
    [InlineData("\"outBack\"", 1.1f)]
    [InlineData("\"OutBack 4\"", 1.35f)]
    [InlineData("\"Linear\"", 1)]
    [InlineData("[[0, 0], [0.5, 1.5], [1, 1]]", 1.5f)]
    public void Data_files_name_an_ease_or_draw_it(string json, float highest)
    {
        var ease = JsonSerializer.Deserialize<Ease>(json)!;
        // Takes the highest of 101 samples, at steps of 0.01, so overshoot shows: outBack peaks
        // near 1.1, while Linear stops at 1.
        Assert.Equal(highest, Enumerable.Range(0, 101).Max(i => ease.At(i / 100f)), 0.05f);
    }

    [Theory]
    [InlineData("\"OutBakc\"", "OutBack")]
    [InlineData("3", "is no ease")]
    [InlineData("[[0, 0], [0, 1]]", "from left to right")]
    [InlineData("[[0], [1]]", "list of points")]
    public void A_wrong_ease_says_what_was_expected(string json, string expected) =>
        Assert.Contains(expected, Assert.Throws<JsonException>(() => JsonSerializer.Deserialize<Ease>(json)).Message);

    [Fact]
    public void A_curve_goes_through_its_points_and_never_beyond_them()
    {
        var curve = new Curve(new(0, 1), new(1, 2), new(1.2f, 8), new(5, 8), new(6, 0));
        // Outside its points a curve holds its end values: -1 gives 1, and 9 gives 0.
        Assert.Equal([1, 2, 8, 8, 0, 0], new[] { -1, 1, 1.2f, 3, 6, 9 }.Select(curve.At));
        for (var x = 0f; x < 6; x += 0.05f) Assert.InRange(curve.At(x), 0, 8.001f);
        Assert.True(curve.At(0.9f) < 2);
    }
}
