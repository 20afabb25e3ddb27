/*
 * Puts burns, poison, curses, freezes and stuns on enemies and checks how long they last, what
 * they take and what remains afterwards. PutEnemy gives 1000 health unless told otherwise.
 * SetStatus applies the first tick at once, and later ones come as the app runs, so the waits lie
 * between whole seconds to stay clear of a tick.
 */
namespace Corvane.Tests;

public class StatusTests : CombatTest
{
    static StatusDamage Status(UnitStatus status, float time, float perSecond = 0, DamageTarget mask = DamageTarget.ENEMY) =>
        new(status, time, perSecond, mask);

    /// <summary>
    /// Ticks fall at 0 and at every full second up to the time: 5 seconds give six ticks of 10, 2.5
    /// seconds give three, and 0 still gives one. A freeze takes nothing, though it is given 10 a
    /// second here as well.
    /// </summary>
    [Theory]
    [InlineData(UnitStatus.BURNED, 5, 60)]
    [InlineData(UnitStatus.POISONED, 2.5f, 30)]
    [InlineData(UnitStatus.CURSED, 0, 10)]
    [InlineData(UnitStatus.FROZEN, 5, 0)]
    public void A_status_ticks_at_once_and_then_every_second(UnitStatus status, float time, float lost)
    {
        var enemy = PutEnemy(default);
        enemy.SetStatus(Status(status, time, 10));
        // The status outlives its last tick by up to a second: with 2.5 it is still there at 2.5
        // and gone at 3.1.
        App.RunFor(MathF.Floor(time) + 0.5f);
        Assert.True(enemy.HasStatus(status));
        App.RunFor(0.6f);
        Assert.False(enemy.HasStatus(status));
        App.RunFor(5);
        Assert.Equal(1000 - lost, enemy.CurrentHp);
        Assert.Null(enemy.GetBelow<UnitStatusBase>(withInactive: true));
    }

    [Fact]
    public void A_second_one_of_the_same_changes_nothing()
    {
        var enemy = PutEnemy(default);
        enemy.SetStatus(Status(UnitStatus.BURNED, 1, 10));
        enemy.SetStatus(Status(UnitStatus.BURNED, 9, 500));
        App.RunFor(4);
        // Two ticks of the first burn cost 20. Had the second replaced, prolonged or joined it,
        // far more would be missing after four seconds.
        Assert.Equal(980, enemy.CurrentHp);
    }

    [Fact]
    public void Nothing_befalls_the_invulnerable()
    {
        var enemy = PutEnemy(default);
        enemy.isInvunerable = true;
        enemy.SetStatus(Status(UnitStatus.FROZEN, 3));
        Assert.Equal((false, 1f), (enemy.HasStatus(UnitStatus.FROZEN), enemy.speedMultiplier));
    }

    [Theory]
    [InlineData(DamageTarget.ENEMY, true)]
    [InlineData(DamageTarget.ALL, true)]
    [InlineData(DamageTarget.PLAYER, false)]
    public void It_befalls_only_those_within_its_mask(DamageTarget mask, bool befalls)
    {
        var enemy = PutEnemy(default);
        enemy.SetStatus(Status(UnitStatus.CURSED, 3, 1, mask));
        Assert.Equal(befalls, enemy.HasStatus(UnitStatus.CURSED));
    }

    [Fact]
    public void A_freeze_slows_for_its_time_and_holds_to_the_end_of_the_last_second()
    {
        var enemy = PutEnemy(default);
        enemy.SetStatus(Status(UnitStatus.FROZEN, 3));
        Assert.Equal(0.1f, enemy.speedMultiplier, 4);
        // The slowness ends with the given 3 seconds, while the status itself stays until the
        // fourth is over.
        App.RunFor(3.1f);
        Assert.Equal(1, enemy.speedMultiplier, 4);
        Assert.True(enemy.HasStatus(UnitStatus.FROZEN));
        App.RunFor(1);
        Assert.False(enemy.HasStatus(UnitStatus.FROZEN));
    }

    [Fact]
    public void A_stunned_enemy_does_nothing_until_the_stun_ends()
    {
        var graph = new BehaviourGraph();
        var enemy = new EnemyUnit();
        // This enemy is built by hand because it needs a behaviour graph, so its health has to be
        // set by hand too.
        Put("enemy", default, enemy, graph);
        enemy.InitializeHealth(100, 1);
        var frames = 0;
        graph.State("walk").OnFrame(() => frames++);
        graph.Play();
        enemy.SetStatus(Status(UnitStatus.STUNNED, 1));
        // A stun of one second holds until the second is full, like the other statuses: no frame
        // of the graph at 1.9, some by 2.4.
        App.RunFor(1.9f);
        Assert.Equal(0, frames);
        App.RunFor(0.5f);
        Assert.NotEqual(0, frames);
    }

    [Fact]
    public void Nothing_clings_to_an_enemy_that_comes_back_from_its_pool()
    {
        var enemy = PutEnemy(default);
        enemy.SetStatus(Status(UnitStatus.BURNED, 0, 1));
        App.RunFor(1.5f); // It is over, and its flames die away.
        // The enemy goes back with one status in its afterglow and another in full effect; both
        // have to be cleared.
        enemy.SetStatus(Status(UnitStatus.POISONED, 5, 1));
        enemy.Object.IsActive = false;
        App.RunFrame(0.02f);
        enemy.Object.IsActive = true;
        Assert.Empty(enemy.currentStatusDictionary);
        Assert.Null(enemy.GetBelow<UnitStatusBase>(withInactive: true));
    }

    [Fact]
    public void A_first_tick_that_kills_leaves_no_status_on_the_dead()
    {
        var enemy = PutEnemy(default, 5);
        enemy.SetStatus(Status(UnitStatus.BURNED, 5, 10));
        // No frame has run, so the tick of 10 fell inside SetStatus. Health stops at 0 instead of
        // going to -5, and the status must not be entered after the death.
        Assert.Equal(0, enemy.CurrentHp);
        Assert.False(enemy.HasStatus(UnitStatus.BURNED));
    }
}
