namespace Corvane.Tests;

public sealed class SpeciesTests : EnemyTest
{
    public static TheoryData<Enemies> All => [Enemies.CRAB, Enemies.PEA_SHOOTER, Enemies.BAT];

    [Theory]
    [MemberData(nameof(All))]
    public void Every_species_comes_hurts_a_hero_that_stands_still_and_falls(Enemies id)
    {
        var enemy = Spawn(id, new(30, 0, 0));
        var health = Hero.CurrentHealth;
        Await(() => Hero.CurrentHealth < health, 12);
        Kill(enemy);
        Assert.DoesNotContain(enemy, Manager.activeUnits);
        App.RunFor(enemy.deathCleanUpTime + 0.1f);
        Assert.False(enemy.Object.IsActiveInScene);
        Assert.Same(enemy, Spawn(id, default));
    }

    /// <summary>The same dodge saves from everything: to see the sign, and to be gone by the time that it means.</summary>
    [Theory]
    [MemberData(nameof(All))]
    public void Whoever_heeds_the_warning_is_not_hit(Enemies id)
    {
        var enemy = Spawn(id, new(20, 0, 0));
        var health = Hero.CurrentHealth;
        for (var attacks = 0; attacks < 4; attacks++)
        {
            Await(() => enemy.StateMachine!.Board.Get<bool>(EnemyUnit.IsAttacking));
            App.RunFor(id == Enemies.PEA_SHOOTER ? 1.4f : 0.4f);
            MoveHero(Hero.cc.Place.Position + new Vector3(0, 0, 12));
            Await(() => !enemy.StateMachine!.Board.Get<bool>(EnemyUnit.IsAttacking));
        }
        Assert.Equal(health, Hero.CurrentHealth);
    }
}
