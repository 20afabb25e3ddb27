/*
 * Checks how experience turns into levels for a class and for the season, and how season levels
 * turn into points. Class levels end at 60 and drop what is left over, while the season carries it
 * on. The points are worked out from the local player's season level, which the last test sets
 * directly.
 */
namespace Corvane.Tests;

public class LevelTests : BalancedTest
{
    /// <summary>
    /// Level 1 takes 1,000 and level 2 takes 4,000, so 5,000 lands exactly on level 3. Half of
    /// level 2 is 2,000; with 2,500 more, 500 are left. At 60 the rest is lost.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 5_000, 3, 0)]
    [InlineData(1, 0, 999, 1, 999)]
    [InlineData(1, 0, 1_000, 2, 0)]
    [InlineData(2, 50, 2_500, 3, 500)]
    [InlineData(59, 0, 9_000_000, 60, 0)]
    public void Experience_raises_a_class_as_its_preview_says(int level, float percent, int gain, int reached, int left)
    {
        var ups = 0;
        Action<XPLevel> count = _ => ups++;
        XPLevel.E_EntityLeveledUp += count;
        var xp = new XPLevel(new XPLevelServerData { normalLevel = level, ProgressPercent = percent });
        // Asked before AddXP, which changes the level that the preview starts from.
        var preview = xp.GetLevelGainInfo(gain);
        xp.AddXP(gain);
        XPLevel.E_EntityLeveledUp -= count;
        Assert.Equal((reached, left, true), (xp.normalLevel, xp.xP, xp.IsDirty));
        Assert.Equal((reached - level, reached - level), (ups, preview.LevelsGained));
        if (reached < XPLevel.normalLevelCap) Assert.Equal(xp.GetProgressFraction(), preview.nextLevelPercentage, 0.0001f);
    }

    [Fact]
    public void At_the_last_level_the_bar_is_full_and_nothing_more_is_gained()
    {
        // Level 60 is reached in two ways, loaded from a record and raised from 59 with far too
        // much experience, and both must behave alike.
        foreach (var xp in new[] { new XPLevel(new XPLevelServerData { normalLevel = 60 }), Raised() })
        {
            // Cleared first, so that a gain at the last level can be seen not to mark anything as
            // changed.
            xp.IsDirty = false;
            xp.AddXP(1_000);
            Assert.Equal((100f, 1f, 0, 60, false), (xp.GetLevelProgressAsPercent(), xp.GetProgressFraction(), xp.GetXpRemaining(), xp.normalLevel, xp.IsDirty));
            Assert.Equal(new LevelUpInfo(0, 0, 100), xp.GetLevelGainInfo(1_000));
        }

        static XPLevel Raised()
        {
            var xp = new XPLevel(new XPLevelServerData { normalLevel = 59 });
            xp.AddXP(int.MaxValue / 2);
            return xp;
        }
    }

    [Fact]
    public void The_season_keeps_what_is_over_at_its_end_and_never_forgets_what_is_unsaved()
    {
        var season = new ParagonXPLevel(new ParagonXPLevelServerData { paragonLevel = 499 });
        season.AddXP(10, shouldSetDirty: true);
        // Passing false does not take back the mark set by the call before. The 7 beyond the level
        // stay as progress in level 500.
        season.AddXP(season.GetXpRemaining() + 7, shouldSetDirty: false);
        Assert.Equal((500, 7, true), (season.paragonLevel, season.xP, season.IsDirty));
    }

    [Fact]
    public void Season_levels_give_points_to_spend_on_six_slots()
    {
        // Each level gives 1 point up to 20, 2 up to 40, 3 up to 60 and 4 after that: 20 + 40 + 60
        // + 440 * 4 = 1880.
        Assert.Equal([0, 1, 20, 22, 60, 120, 180, 1880], new[] { 0, 1, 20, 21, 40, 60, 75, 500 }.Select(ParagonStatHelper.GetTotalParagonPoints));

        // Slot 3 is listed twice and the first entry counts, so 30 + 4 = 34 points are spent.
        var record = new CurrentParagonPointsServerData { paragonStats = [new(3, 4), new(3, 9), new(0, 30)] };
        var points = new CurrentParagonPoints(record);
        Assert.Equal([30, 0, 0, 4, 0, 0], points.paragonStats.Select(stat => stat.points));
        PlayerManager.Instance.LocalPlayer.LevelData.paragonLevel = 30;
        Assert.Equal(40 - 34, points.SparePoints());
        // Slot 0 refuses a 31st point although 6 are spare, and an empty slot has none to give
        // back.
        Assert.False(points.AssignPoint(0));
        Assert.False(points.RemovePoint(1));
        Assert.True(points.AssignPoint(1) && points.RemovePoint(1) && points.RemovePoint(3));
        // Slot 3 now holds 3 points, but the record it was read from still says 4.
        Assert.Equal(4, record.paragonStats[0].points);

        PlayerManager.Instance.LocalPlayer.LevelData.paragonLevel = 5;
        // Spare points may go below zero when the level is too low for what is spent: 5 - 33 =
        // -28. Points can then be removed but not assigned.
        Assert.Equal(5 - 33, points.SparePoints());
        Assert.False(points.AssignPoint(1));
        Assert.True(points.RemovePoint(0));
    }
}
