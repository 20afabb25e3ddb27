/*
 * Puts the species through what they have in common, coming, hurting, falling and returning to the
 * pool, and then through habits of single ones. Tables of cases give each species its own times
 * and state names. Timing tests wait for the IsAttacking entry or a state name and count seconds
 * from there; others stop the state machine and call RangeAttack, so that exactly one attack is
 * under way.
 */
namespace Corvane.Tests;

public sealed class SpeciesTests : EnemyTest
{
    /// <summary>All but the one that only runs.</summary>
    public static TheoryData<Enemies> All => [.. Enum.GetValues<Enemies>().Where(id => id != Enemies.GOBLIN_BOT)];

    [Theory]
    [MemberData(nameof(All))]
    public void Every_species_comes_hurts_a_hero_that_stands_still_and_falls(Enemies id)
    {
        var enemy = Spawn(id, new(30, 0, 0));
        var health = Hero.CurrentHealth;
        Await(() => Hero.CurrentHealth < health, 20);
        Kill(enemy);
        // Out of the active units at once, though the body stays in the scene until its clean-up
        // time is over.
        Assert.DoesNotContain(enemy, Manager.activeUnits);
        App.RunFor(enemy.deathCleanUpTime + 0.1f);
        Assert.False(enemy.Object.IsActiveInScene);
        // Only a body that was really returned can come out of the pool again.
        Assert.Same(enemy, Spawn(id, default));
    }

    /// <summary>Seconds from the first sign of an attack until one knows where it goes. From then on there is time to step aside.</summary>
    [Theory]
    [InlineData(Enemies.CRAB, 0.4f)]
    [InlineData(Enemies.PEA_SHOOTER, 1.4f)]
    [InlineData(Enemies.BAT, 0.65f)]
    [InlineData(Enemies.SPLISH, 1)]
    [InlineData(Enemies.ROO, 0.3f)]
    [InlineData(Enemies.SCORPION, 0.4f)]
    [InlineData(Enemies.SPIDER, 0.3f)]
    [InlineData(Enemies.COBRA, 0.4f)]
    [InlineData(Enemies.CREEPY, 0.4f)]
    [InlineData(Enemies.BUD, 0.4f)]
    [InlineData(Enemies.SPIKE, 0.4f)]
    [InlineData(Enemies.HERMIT, 0.4f)]
    [InlineData(Enemies.SCORP, 0.4f)]
    [InlineData(Enemies.METALON, 0.75f)]
    [InlineData(Enemies.VENUSAUR, 1)]
    [InlineData(Enemies.WHIRL, 1)]
    [InlineData(Enemies.WOLF, 0.3f)]
    [InlineData(Enemies.BOSS_SNAKE, 0.5f)]
    public void Whoever_steps_aside_in_time_is_not_hit(Enemies id, float seconds)
    {
        var enemy = Spawn(id, new(20, 0, 0));
        var health = Hero.CurrentHealth;
        for (var attacks = 0; attacks < 5; attacks++)
        {
            Await(() => enemy.StateMachine!.Board.Get<bool>(EnemyUnit.IsAttacking));
            App.RunFor(seconds);
            // Sideways, at a right angle to where the enemy is facing now; 13 units would not help
            // along the line of a shot or a charge.
            var away = Turn.Direction(enemy.Place.Yaw + 90);
            MoveHero(Hero.cc.Place.Position + away * 13);
            // The attack is played to its end, so that late hits count and the next round starts
            // with a fresh one.
            Await(() => !enemy.StateMachine!.Board.Get<bool>(EnemyUnit.IsAttacking));
        }
        Assert.Equal(health, Hero.CurrentHealth);
    }

    /// <summary>After a landing there is no way between the two that one could turn to.</summary>
    [Theory]
    [InlineData(Enemies.GOLEM, "Slam", "Punch")]
    [InlineData(Enemies.SPIDER, "Crush", "Stomp")]
    [InlineData(Enemies.ROO, "Charge", "Bite")]
    public void Whoever_has_landed_on_the_hero_goes_on_striking_it(Enemies id, string landing, string blow)
    {
        // A dodged blow would leave health as it is and make the waiting below fail by chance.
        Hero.heroStats!.SetHeroStat(ModifierStatType.Dodge_Chance, 0);
        // Five directions, 0 to 288 degrees, as being stuck after a landing may depend on the
        // angle.
        for (var direction = 0; direction < 360; direction += 72)
        {
            var enemy = Spawn(id, Turn.Direction(direction) * 22);
            Await(() => enemy.StateMachine!.StateName == landing);
            // Waits for the landing to begin and then to be over, so the blows counted below come
            // after it.
            Await(() => enemy.StateMachine!.StateName != landing);
            for (var hits = 0; hits < 2; hits++)
            {
                Await(() => enemy.StateMachine!.StateName == blow, 15);
                // Filled up before each blow, so a loss belongs to this one and the hero lives
                // through all of them.
                Hero.CurrentHealth = Hero.MaxHealth;
                Await(() => Hero.CurrentHealth < Hero.MaxHealth, 3);
            }
            enemy.SetUnitDespawned();
        }
    }

    [Fact]
    public void A_bomb_lands_where_the_hero_was_heading_and_never_from_the_dead()
    {
        var enemy = (Splish)Spawn(Enemies.SPLISH, new(18, 0, 0));
        enemy.StateMachine!.Stop();
        var health = Hero.CurrentHealth;
        enemy.RangeAttack();
        App.RunFor(1.9f);
        // The hero stands still, so the point aimed at is its own. The bomb is in the air until
        // some time between 1.9 and 2.1 seconds.
        Assert.Equal((Hero.Place.Position, health), (enemy.rangeAttackPosition1, Hero.CurrentHealth));
        App.RunFor(0.2f);
        Assert.True(Hero.CurrentHealth < health);

        App.RunFor(5);
        health = Hero.CurrentHealth;
        enemy.RangeAttack();
        // The thrower dies before the bomb would land, and the 2 seconds after that cover the
        // moment of landing.
        App.RunFor(1.5f);
        Kill(enemy);
        App.RunFor(2);
        Assert.Equal(health, Hero.CurrentHealth);
    }

    [Theory]
    [InlineData(Enemies.FIRELON, UnitStatus.BURNED)]
    [InlineData(Enemies.COBRA, UnitStatus.POISONED)]
    public void Some_leave_the_ground_as_unpleasant_as_they_were(Enemies id, UnitStatus status)
    {
        Kill(Spawn(id, new(30, 0, 0)));
        App.RunFor(0.2f);
        Assert.False(Hero.HasStatus(status));
        // Onto the spot where the enemy died; from 30 units away nothing was felt.
        MoveHero(new(30, 0, 0));
        App.RunFor(0.2f);
        Assert.True(Hero.HasStatus(status));
    }

    [Fact]
    public void A_nest_lets_out_its_brood_part_by_part()
    {
        var nest = EnemyNest.Template.Create(new Vector3(20, 0, 0)).Get<EnemyNest>()!;
        nest.TakeDamage(new Damage(nest.InitialHp * 0.2f, DamageTarget.ALL));
        Assert.Empty(Manager.activeUnits);
        // 20 percent of the health were not enough, 30 in sum are. No frame runs in between, so
        // the brood comes out within TakeDamage itself.
        nest.TakeDamage(new Damage(nest.InitialHp * 0.1f, DamageTarget.ALL));
        Assert.InRange(Manager.activeUnits.Count, 3, 6);
        Assert.All(Manager.activeUnits, enemy => Assert.IsType<Splish>(enemy));
    }

    [Fact]
    public void The_second_shot_of_a_dragonfly_dies_with_it()
    {
        var enemy = (DragonFly)Spawn(Enemies.DRAGON_FLY, new(40, 0, 0));
        enemy.StateMachine!.Stop();
        enemy.RangeAttack();
        App.RunFor(0.5f);
        // Between the two shots: the first is flying, the second has not been fired.
        Kill(enemy);
        App.RunFor(0.2f);
        var shots = Shots();
        Assert.Equal(1, shots);
        App.RunFor(0.5f);
        // The first shot has to be flying still, so the same number means that none was added.
        Assert.Equal(shots, Shots());

        static int Shots() => App.Scenes.FindAll<Projectile>().Count;
    }

    [Fact]
    public void A_goblin_that_nobody_follows_takes_fright_a_few_times_and_gets_away()
    {
        var goblin = Spawn(Enemies.GOBLIN_BOT, new(15, 0, 0));
        var (frights, last) = (0, "");
        Await(() =>
        {
            // Remembers each new state but counts only "flee": flee, flee, something else, flee
            // makes two frights.
            if (goblin.StateMachine!.StateName is var state && state != last && (last = state) == "flee") frights++;
            return !goblin.isActive;
        }, 16);
        Assert.InRange(frights, 1, 4);
    }

    [Fact]
    public void A_goblin_runs_and_gets_away_with_everything_if_it_is_not_stopped()
    {
        var goblin = (GoblinBot)Spawn(Enemies.GOBLIN_BOT, new(15, 0, 0));
        var (steps, died) = (0, 0);
        goblin.E_UnitDied += _ => died++;
        Await(() => goblin.StateMachine!.StateName == "flee", 2);
        var start = goblin.HeroDistance;
        App.RunFor(1);
        Assert.True(goblin.HeroDistance > start + 5);
        // Somebody who keeps up with it, but never shoots.
        while (died == 0 && steps++ < 40)
        {
            MoveHero(goblin.Place.Position + new Vector3(0, 0, 12));
            App.RunFor(0.5f);
        }
        // Getting away also raises E_UnitDied, once, although no damage was dealt.
        Assert.Equal(1, died);
        Assert.False(goblin.Object.IsActiveInScene);
    }
}
