/*
 * Checks how UnitManager forms groups and packs, what their deaths pay and how they end. SpawnPack
 * makes a leader and two minions around x 60, and Charge reads the running total that deaths add
 * to. Several tests despawn bodies and spawn again, because payment, pack and ability must not
 * follow a pooled body into its next life.
 */
using Corvane.Models.Spawning;

namespace Corvane.Tests;

public sealed class PackTests : EnemyTest
{
    static readonly SpawnData crabs = new() { possibleUnits = [Enemies.CRAB], chanceOfPack = 100, packSpawnLimit = 1 };

    /// <summary>What was paid to the vehicle since the beginning of the test.</summary>
    static float Charge => SuperManager.comboTotalSuper;

    static List<EnemyUnit> SpawnPack(EnemyRarity rarity = EnemyRarity.Pack) =>
        Manager.SpawnPackEnemies(Enemies.CRAB, rarity, new(60, 0, 0), 5, SpawnCaller.worldSpawner, crabs, 3, hasLeader: true);

    [Theory]
    [InlineData(6, 4, new[] { 2, 1, 1, 1 })]
    [InlineData(5, 2, new[] { 3, 2 })]
    [InlineData(5, 1, new[] { 5 })]
    [InlineData(3, 4, new int[0])]
    public void Enemies_are_spread_over_groups(int enemies, int groups, int[] sizes)
    {
        var args = new SpawnArgs { Data = crabs, EnemyAmount = enemies, GroupAmount = groups, Positions = [new(60, 0, 0)], Caller = SpawnCaller.worldSpawner };
        // Five enemies in two groups make 3 and 2. Three cannot fill four groups, so none are
        // made, and a null result counts as empty here.
        Assert.Equal(sizes, Manager.SpawnEnemyGroups(args)?.Enemies.Select(group => group.Units.Count) ?? []);
    }

    [Fact]
    public void A_pack_is_paid_for_once_when_its_last_member_falls()
    {
        var wiped = 0;
        UnitManager.PackWiped += Count;
        var members = SpawnPack();
        Assert.Equal([EnemyRank.Leader, EnemyRank.Minion, EnemyRank.Minion], members.Select(member => member.rank));
        Kill(members[0]);
        Kill(members[1]);
        // With one of three still standing, neither the event nor the payment may have come.
        Assert.Equal((0, 0f), (wiped, Charge));
        Kill(members[2]);
        // The 5 that SpawnPack hands over is paid once for the pack, not once for each member.
        Assert.Equal((1, 5f), (wiped, Charge));
        Assert.Empty(Manager.activePacks);
        // The event is static, so a handler left on it would go on counting in other tests.
        UnitManager.PackWiped -= Count;

        void Count() => wiped++;
    }

    [Fact]
    public void Whoever_is_used_again_owes_nothing_from_its_last_life()
    {
        var basic = Manager.SpawnBasicEnemies(Enemies.CRAB, default, 0, SpawnCaller.worldSpawner, crabs, 3);
        Manager.DespawnEnemies(basic);
        // The pack has to be made of the three bodies just put back, so the check at the end
        // covers bodies with two earlier lives.
        var members = SpawnPack();
        Assert.Equivalent(basic, members);
        Manager.DespawnEnemy(members[1]);
        // Only one member was named, but the pack leaves the field as a whole.
        Assert.Empty(Manager.activeUnits);

        // Back as somebody whom nobody pays for.
        var again = Spawn(Enemies.CRAB, default);
        Kill(again);
        Assert.Equal(0, Charge);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_ability_of_a_pack_ends_with_it_however_it_ends(bool isCleaned)
    {
        // Replaces the real speed ability, so that the test sees only what the pack itself does
        // with an ability.
        Manager.packAbilityDictionary[EnemyPackAbility.SPEED] = new Template("Test Ability", () => new SceneObject("Ability", new TestAbility()));
        Manager.enemyUnits[Enemies.CRAB].packAbilities = [EnemyPackAbility.SPEED];
        var members = SpawnPack();
        var ability = members[0].packAbility!;
        Assert.Same(ability, members[2].packAbility);
        Kill(members[0]);
        // The leader is dead, so the first unit of the pack is now the next one alive.
        Assert.Same(members[1], ability.pack.TryGetFirstUnit(out _));

        if (isCleaned) Manager.CleanAllActiveUnits();
        else Manager.DespawnAllEnemies();
        Assert.False(ability.Exists());
        // The dead member is in play again, elsewhere, and no longer of the pack.
        App.RunFor(3);
        // The ability's pack can still be asked after its end. It must not take these crabs for
        // members, though they use the same bodies.
        foreach (var _ in members) Spawn(Enemies.CRAB, new(-60, 0, 0));
        Assert.Null(ability.pack.TryGetFirstUnit(out _));
    }

    [Fact]
    public void A_death_that_kills_all_others_does_not_disturb_the_killing_of_all()
    {
        var enemies = Manager.SpawnBasicEnemies(Enemies.CRAB, default, 10, SpawnCaller.worldSpawner, crabs, 6);
        // The fourth crab's death starts a second killing of all while the first is still going
        // through them.
        enemies[3].E_UnitDied += _ => Manager.KillAllEnemies();
        Manager.KillAllEnemies();
        Assert.Empty(Manager.activeUnits);
        // The total for six deaths; a crab that died in both rounds would push it higher.
        Assert.Equal(12, Charge);
    }

    [Fact]
    public void Nobody_appears_where_the_hero_cannot_get_to()
    {
        // The island covers z 170 to 210 and the floor ends at 150. A spread of 40 around z 145
        // reaches 185, so places on the island are within range but cut off from the hero.
        App.Scenes.Add(new SceneObject("far island", GroundPlate.Rectangle(40, 40)).At(new(0, 0, 190)));
        for (var i = 0; i < 20; i++)
        {
            var enemy = Manager.TrySpawnUnit(1, Enemies.CRAB, EnemyRarity.Basic, EnemyRank.Minion, new(0, 0, 145), SpawnCaller.worldSpawner, 40)!;
            Assert.InRange(enemy.Place.Position.Z, 100, 150.1f);
        }
    }

    /// <summary>
    /// Adds nothing, so just the behaviour of PackAbility itself is at work.
    /// </summary>
    sealed class TestAbility : PackAbility;
}
