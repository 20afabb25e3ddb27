/*
 * Pins the weighted draw, the percentage chances and the seeds with fixed draws where possible,
 * and with a large sample where real randomness is involved.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public class ChanceTests : HeadlessTest
{
    /// <summary>
    /// Light entries come first: ultra owns draw 0, elite 1 to 5 and pack 6 to 15, which makes 16
    /// draws for a total weight of 16.
    /// </summary>
    [Theory]
    [InlineData(0, "ultra")]
    [InlineData(1, "elite")]
    [InlineData(5, "elite")]
    [InlineData(6, "pack")]
    [InlineData(15, "pack")]
    public void Each_key_owns_as_many_draws_as_its_weight(int drawn, string key)
    {
        var randomizer = WeightedRandomizer.From(new Dictionary<string, int> { ["pack"] = 10, ["elite"] = 5, ["ultra"] = 1 });
        Assert.Equal(key, randomizer.Find(drawn));
    }

    [Fact]
    public void Without_weights_the_last_is_taken_and_without_entries_it_is_an_error()
    {
        Assert.Equal("b", WeightedRandomizer.From(new Dictionary<string, int> { ["a"] = 0, ["b"] = 0 }).TakeOne());
        Assert.ThrowsAny<Exception>(() => WeightedRandomizer.From(new Dictionary<string, int>()).TakeOne());
    }

    [Fact]
    public void Chances_keep_their_share_and_their_ends()
    {
        var hits = 0;
        for (var i = 0; i < 10_000; i++)
        {
            Assert.False(RandomHelper.GetChance(0));
            Assert.True(RandomHelper.GetChance(100));
            if (RandomHelper.GetChance(25)) hits++;
        }
        // 2500 hits are expected with a standard deviation of about 43, so a margin of 200 hardly
        // ever fails by chance.
        Assert.InRange(hits, 2300, 2700);
    }

    /// <summary>
    /// Cut, not rounded: 0.372951 is 37.2951 percent and gives 37.29. The 0.28 for 0.0029 and the
    /// 100 for 0.99999999 pin what floating point makes of the borders.
    /// </summary>
    [Theory]
    [InlineData(0.00005, 0)]
    [InlineData(0.0029, 0.28f)]
    [InlineData(0.372951, 37.29f)]
    [InlineData(0.99999999, 100)]
    public void A_rolled_percentage_is_cut_to_two_decimals(double draw, float percent) =>
        Assert.Equal(percent, RandomHelper.TruncatePercent(draw));

    [Fact]
    public void Two_games_that_start_at_the_same_moment_draw_differently() => Assert.NotEqual(new AppOptions().Seed, new AppOptions().Seed);
}
