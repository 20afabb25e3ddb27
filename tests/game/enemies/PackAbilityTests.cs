/*
 * Checks the abilities that a pack carries: when they strike, when they pause and that they end
 * with their pack. SpawnPack writes one ability into the crab's entry, spawns three members
 * without a leader and stops their state machines, so that the members do not attack on their own.
 * The tests then run time, kill members or move the hero, and count hazards in the scene by object
 * name.
 */
namespace Corvane.Tests;

public sealed class PackAbilityTests : EnemyTest
{
    static List<EnemyUnit> SpawnPack(EnemyPackAbility ability, float distance = 20)
    {
        // This changes the entry that other crab packs of the same manager are made from, so it
        // has to come before the spawn.
        Manager.enemyUnits[Enemies.CRAB].packAbilities = [EnemyPackAbility.NONE, ability];
        var members = Manager.SpawnPackEnemies(Enemies.CRAB, EnemyRarity.Pack, new(distance, 0, 0), 3, SpawnCaller.worldSpawner,
            new SpawnData { possibleUnits = [Enemies.CRAB] }, 3, hasLeader: false);
        foreach (var member in members) member.StateMachine!.Stop();
        return members;
    }

    [Theory]
    [InlineData(EnemyPackAbility.SPEED)]
    [InlineData(EnemyPackAbility.TORNADO)]
    [InlineData(EnemyPackAbility.DEATH_EXPLOSION)]
    [InlineData(EnemyPackAbility.ICE_FREEZE)]
    [InlineData(EnemyPackAbility.ICE_WALL)]
    [InlineData(EnemyPackAbility.ELECTRIC_ORB)]
    [InlineData(EnemyPackAbility.MOTION_TRAP)]
    public void Every_ability_has_a_name_and_ends_with_its_pack(EnemyPackAbility id)
    {
        var members = SpawnPack(id);
        var ability = members[0].packAbility!;
        // Getting the raw displayName back unchanged counts as having no name.
        Assert.NotEqual(ability.displayName, ability.GetDisplayName());
        App.RunFor(4);
        foreach (var member in members) Kill(member);
        // Hazards and effects already under way may outlast the last member, but after 10.5
        // seconds the ability has to be gone.
        App.RunFor(10.5f);
        Assert.False(ability.Exists());
    }

    [Theory]
    [InlineData(EnemyPackAbility.DEATH_EXPLOSION, 3)]
    [InlineData(EnemyPackAbility.TORNADO, 1.5f)]
    public void What_a_death_sets_off_happens_at_that_place_though_the_dead_are_elsewhere(EnemyPackAbility id, float seconds)
    {
        var members = SpawnPack(id);
        // Without a death animation the body is free again within a tenth of a second, early
        // enough to be reused before the effect strikes.
        members[0].ignoreDeathAnimation = true;
        Kill(members[0]);
        App.RunFor(0.1f);
        // The same body in another life, far away.
        Assert.Same(members[0], Spawn(Enemies.CRAB, new(-100, 0, 0)));
        // The hero stands about 5 units from where the crab died, while the body is now at -100.
        // Harm can only come from the place of death.
        MoveHero(new(25, 0, 0));
        var health = Hero.CurrentHealth;
        // With 0.1 seconds gone since the death, this ends 0.1 before the strike and the next run
        // 0.1 after it: for 3 seconds, unhurt at 2.9 and hurt at 3.1.
        App.RunFor(seconds - 0.2f);
        Assert.Equal(health, Hero.CurrentHealth);
        App.RunFor(0.2f);
        Assert.True(Hero.CurrentHealth < health);
        Assert.True(Hero.CurrentHealth > 0);
    }

    [Theory]
    [InlineData(EnemyPackAbility.ICE_FREEZE, "Ice Bomb")]
    [InlineData(EnemyPackAbility.ICE_WALL, "Ice Wall")]
    [InlineData(EnemyPackAbility.MOTION_TRAP, "Spike Trap")]
    [InlineData(EnemyPackAbility.ELECTRIC_ORB, "Enemy Mark")]
    public void Hazards_come_in_waves_around_a_hero_that_is_near_and_alive(EnemyPackAbility id, string hazard)
    {
        var ability = (SpawnerPackAbility)SpawnPack(id, distance: 80)[0].packAbility!;
        App.RunFor(0.1f);
        Assert.Equal(0, Count(hazard));
        // Now 35 units from the pack instead of 80.
        MoveHero(new(45, 0, 0));
        App.RunFor(7);
        Assert.InRange(Count(hazard), 2, 5);

        // A pause is no time for hazards.
        TimeScaler.SetTimeScale(0);
        var timer = ability.spawnTimer;
        // Ten seconds of frames at time scale 0; the timer must not move at all.
        for (var i = 0; i < 100; i++) App.RunFrame(0.1f);
        Assert.Equal(timer, ability.spawnTimer);
        // Time has to run again before the check in the base, or the timer would stand still for
        // the wrong reason.
        TimeScaler.ResetTime();

        // Nor is the base a place for them.
        AreaManager.SetLocation(AreaManager.PlayerLocation.Base);
        App.RunFor(1);
        AreaManager.SetLocation(AreaManager.PlayerLocation.Outskirts);
        Assert.Equal(timer, ability.spawnTimer);
    }

    [Fact]
    public void Whoever_is_fast_leaves_sparks_for_one_life()
    {
        var members = SpawnPack(EnemyPackAbility.SPEED);
        Assert.Equal((3, 1.1f), (Count("Pack Haste"), members[0].speedMultiplier));
        foreach (var member in members) member.SetUnitDespawned();
        // As many crabs as the pack had, so the pool gives back the same bodies, now without a
        // pack.
        foreach (var _ in members) Spawn(Enemies.CRAB, new(20, 0, 0));
        Assert.Equal(0, Count("Pack Haste"));
    }

    [Fact]
    public void Ice_freezes_who_is_near_and_orbs_need_somebody_to_send_them()
    {
        SpawnPack(EnemyPackAbility.ICE_FREEZE);
        // The freeze has to come between 1.3 and 1.7 seconds after the spawn.
        App.RunFor(1.3f);
        Assert.False(Hero.HasStatus(UnitStatus.FROZEN));
        App.RunFor(0.4f);
        Assert.True(Hero.HasStatus(UnitStatus.FROZEN));

        var members = SpawnPack(EnemyPackAbility.ELECTRIC_ORB);
        App.RunFor(1);
        foreach (var member in members) Kill(member);
        App.RunFor(2);
        // Orbs on their way when the last member dies must not stay behind.
        Assert.Equal(0, Count("Orb Holder"));
    }

    [Fact]
    public void Spikes_hurt_once_and_go_back_when_nobody_is_there()
    {
        var trap = PackHazards.SpikeTrap.Create<MotionTrap>(new(30, 0, 0), Quaternion.Identity);
        trap.Initialise(10, 0, 0, UnitStatus.NONE);
        MoveHero(new(30, 0, 0));
        var health = Hero.CurrentHealth;
        // A second of standing on the trap is only the warning; the spikes come within the next
        // half second.
        App.RunFor(1);
        Assert.Equal(health, Hero.CurrentHealth);
        App.RunFor(0.5f);
        Assert.Equal((health - 10, trap.spikeEndPosition), (Hero.CurrentHealth, trap.spike.LocalPosition));
        // Two more seconds on raised spikes must not cost another 10.
        App.RunFor(2);
        Assert.Equal(health - 10, Hero.CurrentHealth);
        MoveHero(default);
        App.RunFor(1);
        Assert.Equal(trap.spikeStartPosition, trap.spike.LocalPosition);
    }

    /// <summary>
    /// The search returns components, so an object with three of them turns up three times;
    /// Distinct makes it count once.
    /// </summary>
    static int Count(string name) => App.Scenes.FindAll<Component>().Select(component => component.Object).Distinct().Count(thing => thing.Name == name);
}
