/*
 * Pins the rounding, flag, text, list and geometry helpers with small inputs whose results can be
 * worked out by hand, including the empty and null cases.
 */
using Corvane.Engine.Tests;
using Corvane.Extensions;

namespace Corvane.Tests;

public class ExtensionTests : HeadlessTest
{
    [Flags]
    enum Colours { None = 0, Red = 1, Green = 2, Blue = 4 }

    [Fact]
    public void Numbers_are_cut_towards_0_and_rounded_to_the_even_digit()
    {
        Assert.Equal((12.34f, -1.23f, 12.34), (12.3456f.Truncate(2), (-1.239f).Truncate(2), 12.3456.Truncate(2)));
        // 0.125 and 0.375 are exact in binary, so both are true ties and go to the even digit:
        // 0.12 and 0.38.
        Assert.Equal((0.12f, 0.38f), (0.125f.Round(2), 0.375f.Round(2)));
        Assert.Equal([true, true, true, false, false], new object?[] { (byte)1, 2m, 3f, "4", null }.Select(value => value.IsNumber()));
    }

    [Fact]
    public void Flags_need_one_in_common()
    {
        Assert.True((Colours.Red | Colours.Green).HasAnyFlag(Colours.Green | Colours.Blue));
        Assert.False(Colours.Red.HasAnyFlag(Colours.Blue));
        // None has no bit to share, so it matches nothing; a null value below does not either.
        Assert.False(Colours.Red.HasAnyFlag(Colours.None));
        Assert.False(((Colours?)null).HasAnyFlag(Colours.Red));
    }

    [Fact]
    public void Prices_lose_the_marks_that_nobody_sees()
    {
        // The two direction marks and the control character go, while the visible text, its comma
        // and its space stay.
        Assert.Equal("4,99 €", "\u200F4,99 €\u200E\u0007".ToPriceText());
        Assert.Equal(new Dictionary<string, int> { ["a"] = 2, ["b"] = 1 }, new[] { "a", "b", "a" }.CountOccurrences());
    }

    [Fact]
    public void A_shuffled_list_has_the_same_things_in_another_order()
    {
        var list = Enumerable.Range(0, 300).ToList();
        list.Shuffle();
        // A fair shuffle of 300 numbers leaves them in order once in 300! tries, so this does not
        // fail by chance.
        Assert.NotEqual(Enumerable.Range(0, 300), list);
        Assert.Equal(Enumerable.Range(0, 300), list.Order());
    }

    [Fact]
    public void The_nearest_point_of_a_line_lies_at_a_right_angle()
    {
        // The axis runs through the origin and need not have length 1: the dot product 6 over the
        // squared length 4 is 1.5, and 1.5 times (2, 0, 0) is (3, 0, 0).
        Assert.Equal(new Vector3(3, 0, 0), new Vector3(2, 0, 0).NearestPointOnAxis(new(3, 4, 5)));
        Assert.Equal(new Vector3(3, 1, 1), new Vector3(2, 0, 0).NearestPointOnLine(new(3, 4, 5), new(7, 1, 1)));
        // An axis without length would divide zero by zero; the origin is expected, not NaN.
        Assert.Equal(default, default(Vector3).NearestPointOnAxis(new(3, 4, 5)));
        Assert.Equal(new Vector3(2, 1, 0), new Vector3[] { new(1, 0, 0), new(3, 2, 0) }.CenterOfVectors());
        Assert.Equal(default, Array.Empty<Vector3>().CenterOfVectors());
    }

    /// <summary>
    /// At x 10 the edges only touch, which is no overlap. From 15 with width -10 the rectangle
    /// covers 5 to 15, but that counts only when inverse ones are allowed.
    /// </summary>
    [Theory]
    [InlineData(5, 10, false, true)]
    [InlineData(10, 10, false, false)]
    [InlineData(15, -10, false, false)]
    [InlineData(15, -10, true, true)]
    public void Rectangles_overlap_where_they_share_an_area(float x, float width, bool allowInverse, bool overlaps) =>
        Assert.Equal(overlaps, new Rect(0, 0, 10, 10).Overlaps(new Rect(x, 0, width, 10), allowInverse));
}
