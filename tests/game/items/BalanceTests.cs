/*
 * Pins the numbers that the balancer and its scalers work out from a level, with the edges in the
 * rows: level 0, the level cap, halves and overflow.
 */
namespace Corvane.Tests;

public class BalanceTests : BalancedTest
{
    /// <summary>
    /// Levels 0 and 1 only round, with halves going to the even neighbour: 10.5 to 10, 11.5 to 12.
    /// Level 3 gives 100 * 1.1 * 1.1 = 121.
    /// </summary>
    [Theory]
    [InlineData(1, 10.5f, 10)]
    [InlineData(1, 11.5f, 12)]
    [InlineData(0, 7.4f, 7)]
    [InlineData(3, 100, 121)]
    public void Amounts_grow_from_level_to_level(int level, float amount, int scaled) => Assert.Equal(scaled, Balance.ScaleFloat(level, amount));

    [Theory]
    [InlineData(0, 554, 1108)]
    [InlineData(1, 56, 222)]
    [InlineData(9, 1128, 2382)]
    [InlineData(10, 2776, 2776)]
    [InlineData(60, 457_744, 457_744)]
    [InlineData(61, 488_644, 488_644)]
    [InlineData(5000, int.MaxValue, int.MaxValue)]
    public void Enemies_are_weaker_below_the_cap_and_gain_more_above_level_60(int level, int damage, int health)
    {
        Balance.gameplaySettings = new GameplaySettings { enemyStatReductionLevelCap = 10 };
        // With equal multipliers, damage and health differ only below the cap of 10. Level 5000
        // stops at int.MaxValue instead of wrapping round.
        Balance.sharedMultipliers = new SharedMultipliers { DamageMultiplier = 1000, HealthMultiplier = 1000 };
        var enemy = new EnemyScaler().ScaleEnemyData(EnemyRarity.Basic, EnemyRank.Minion, new EnemyBaseStats(), level);
        Assert.Equal((damage, health), (enemy.scaledDamage, enemy.scaledHitPoints));
    }

    /// <summary>
    /// The rows fit level / (level + 50): 50 / 100 is 50 %, 1 / 51 is 1.96 %. The amount of armour
    /// matters only as zero or not.
    /// </summary>
    [Theory]
    [InlineData(0, 60, 0)]
    [InlineData(1, 50, 50)]
    [InlineData(800, 50, 50)]
    [InlineData(30, 1, 1.96f)]
    public void Any_armour_spares_by_the_class_level_and_none_spares_nothing(float armour, int level, float percentage) =>
        Assert.Equal(percentage, new StatModifierMultiplierScaler().GetArmorDamageReductionPercentage(armour, level), 0.01f);
}
