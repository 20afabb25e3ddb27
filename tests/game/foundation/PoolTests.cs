/*
 * Follows pooled objects from being taken to being returned, reused or cleared. Take both fetches
 * and activates a copy; a copy that was only fetched still counts as idle.
 */
namespace Corvane.Tests;

public class PoolTests : CombatTest
{
    /// <summary>
    /// Copies go back by themselves 3 seconds after activation, and the run lengths below are
    /// chosen around that.
    /// </summary>
    static readonly Template template = new("spark", () => new SceneObject("spark", new PoolableObject { returnToPoolTime = 3 }));

    static PoolableObject Take()
    {
        var taken = PoolManager.Instance.GetPooledObject(template);
        taken.Activate();
        return taken;
    }

    [Fact]
    public void Idle_copies_are_used_again_and_busy_ones_are_not()
    {
        var first = PoolManager.Instance.GetPooledObject(template);
        Assert.False(first.Object.IsActive);
        // The first copy was fetched but never activated, so the pool hands it out again.
        Assert.Same(first, Take());
        var second = Take();
        Assert.NotSame(first, second);
        first.ReturnToPool();
        Assert.Same(first, Take());
    }

    [Fact]
    public void It_returns_by_itself_once_and_an_early_return_ends_the_old_time()
    {
        var spark = Take();
        var returns = 0;
        spark.E_ReturnedToPool += _ => returns++;
        App.RunFor(2);
        spark.ReturnToPool();
        spark.Activate();
        // Four seconds after the first activation but only two after the second: the old timer
        // must be gone.
        App.RunFor(2);
        Assert.True(spark.Object.IsActive);
        App.RunFor(1.1f);
        Assert.False(spark.Object.IsActive);
        // One early return and one timed one.
        Assert.Equal(2, returns);
    }

    [Fact]
    public void Only_what_nobody_has_used_for_long_is_cleared_and_never_what_is_in_use()
    {
        var busy = Take();
        busy.Object.SetParent(Put("holder", default));
        // Stopping the routines cancels the timed return, so this copy stays in use throughout.
        busy.StopRoutines();
        var idle = Take();
        App.RunFor(299, 0.1f);
        Assert.False(idle.IsGone);
        App.RunFor(70, 0.1f);
        Assert.True(idle.IsGone);
        Assert.False(busy.IsGone);
        busy.ReturnToPool();
        Assert.Same(busy, Take());
    }

    /// <summary>
    /// Ties go to the even number: 2.5 gives 2 and 3.5 gives 4. A worth of 0 gives one coin instead
    /// of a division by zero.
    /// </summary>
    [Theory]
    [InlineData(1, 10, 1)]
    [InlineData(25, 10, 2)]
    [InlineData(35, 10, 4)]
    [InlineData(7, 0, 1)]
    public void Coins_stand_for_what_the_balance_says_rounded_to_even(int amount, int worth, int coins) =>
        Assert.Equal(coins, PoolManager.CountCoins(amount, worth));
}
