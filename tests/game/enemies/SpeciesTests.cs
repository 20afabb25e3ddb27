namespace Corvane.Tests;

public sealed class SpeciesTests : EnemyTest
{
    public static TheoryData<Enemies> All => [Enemies.CRAB, Enemies.PEA_SHOOTER, Enemies.BAT, Enemies.SPLISH];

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

    /// <summary>Seconds from the first sign of an attack until one knows where it goes. From then on there is time to step aside.</summary>
    [Theory]
    [InlineData(Enemies.CRAB, 0.4f)]
    [InlineData(Enemies.PEA_SHOOTER, 1.4f)]
    [InlineData(Enemies.BAT, 0.65f)]
    [InlineData(Enemies.SPLISH, 1)]
    public void Whoever_steps_aside_in_time_is_not_hit(Enemies id, float seconds)
    {
        var enemy = Spawn(id, new(20, 0, 0));
        var health = Hero.CurrentHealth;
        for (var attacks = 0; attacks < 5; attacks++)
        {
            Await(() => enemy.StateMachine!.Board.Get<bool>(EnemyUnit.IsAttacking));
            App.RunFor(seconds);
            var away = Vector3.Cross(Vector3.UnitY, Vector3.Normalize(enemy.Place.Position - Hero.Place.Position));
            MoveHero(Hero.cc.Place.Position + away * 9);
            Await(() => !enemy.StateMachine!.Board.Get<bool>(EnemyUnit.IsAttacking));
        }
        Assert.Equal(health, Hero.CurrentHealth);
    }

    [Fact]
    public void A_bomb_lands_where_the_hero_was_heading_and_never_from_the_dead()
    {
        var enemy = (Splish)Spawn(Enemies.SPLISH, new(18, 0, 0));
        enemy.StateMachine!.Stop();
        var health = Hero.CurrentHealth;
        enemy.RangeAttack();
        App.RunFor(1.9f);
        Assert.Equal((Hero.Place.Position, health), (enemy.rangeAttackPosition1, Hero.CurrentHealth));
        App.RunFor(0.2f);
        Assert.True(Hero.CurrentHealth < health);

        App.RunFor(5);
        health = Hero.CurrentHealth;
        enemy.RangeAttack();
        App.RunFor(1.5f);
        Kill(enemy);
        App.RunFor(2);
        Assert.Equal(health, Hero.CurrentHealth);
    }

    [Fact]
    public void A_nest_lets_out_its_brood_part_by_part()
    {
        var nest = EnemyNest.Template.Create(new Vector3(20, 0, 0)).Get<EnemyNest>()!;
        nest.TakeDamage(new Damage(nest.InitialHp * 0.2f, DamageTarget.ALL));
        Assert.Empty(Manager.activeUnits);
        nest.TakeDamage(new Damage(nest.InitialHp * 0.1f, DamageTarget.ALL));
        Assert.InRange(Manager.activeUnits.Count, 3, 6);
        Assert.All(Manager.activeUnits, enemy => Assert.IsType<Splish>(enemy));
    }
}
