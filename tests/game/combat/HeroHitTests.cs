/*
 * Checks how hero stats, statuses and ownership shape damage, and how statuses act on the hero
 * itself. The constructor fixes damage at 100 and rules out critical hits, so the tests can add
 * single stats with Give and predict the numbers. Enemies usually stand far from the hero, and
 * App.RunFor or Step lets ticks, shots and zones act before health is read.
 */
namespace Corvane.Tests;

/// <summary>What the hero's stats make of its hits, and what zones, followers and combos do with them.</summary>
public class HeroHitTests : HeroTest
{
    public HeroHitTests()
    {
        Give(ModifierStatType.Damage, 100);
        Give(ModifierStatType.Crit_Chance, 0);
    }

    /// <summary>
    /// The bonuses multiply: the elite bonus of 0.5 turns 240 into 240 * 1.5 = 360 for the special
    /// enemy and does nothing for the basic one. Simply adding 50 for each status would give only
    /// 200.
    /// </summary>
    [Theory]
    [InlineData(EnemyRarity.Basic, 240)]
    [InlineData(EnemyRarity.Special, 360)]
    public void Bonuses_against_what_has_befallen_a_target_build_on_each_other(EnemyRarity rarity, float expected)
    {
        foreach (var stat in new[] { ModifierStatType.Damage_To_Burned, ModifierStatType.Damage_To_Cursed, ModifierStatType.Damage_To_Elites })
            Give(stat, 0.5f);
        var enemy = PutEnemy(new(50, 0, 0));
        enemy.rarity = rarity;
        enemy.SetStatus(new StatusDamage(UnitStatus.BURNED, 5, 0, DamageTarget.ENEMY));
        enemy.SetStatus(new StatusDamage(UnitStatus.CURSED, 5, 0, DamageTarget.ENEMY));
        var hit = new Damage(100, DamageTarget.ENEMY);
        hit.ProcessReceive(enemy);
        Assert.Equal(expected, hit.value, 2);
    }

    [Fact]
    public void The_first_tick_of_a_burn_comes_before_the_bonus_against_the_burned()
    {
        Give(ModifierStatType.Damage_To_Burned, 0.5f);
        var enemy = PutEnemy(new(50, 0, 0));
        enemy.SetStatus(new StatusDamage(UnitStatus.BURNED, 5, 10, DamageTarget.ENEMY));
        App.RunFor(7);
        // The first tick deals the plain 10 because the enemy is not yet burned when it lands. The
        // five that follow deal 10 * 1.5 = 15, which leaves 915.
        Assert.Equal(1000 - 10 - 5 * 15, enemy.CurrentHp, 2);
    }

    [Fact]
    public void An_ability_zone_hits_as_its_hero_does_and_one_of_another_hero_hurts_nobody()
    {
        var data = new AbilityData { damageMultiplier = 2, StatusEffect = UnitStatus.POISONED, statusDuration = 3, statusDamageMultiplier = 0,
            statusChance = 1 };
        var ability = new Ability { data = data, owner = Hero };
        var enemy = PutEnemy(new(50, 0, 0));
        var zone = new AreaDamage { damageTarget = DamageTarget.ENEMY, timeoutInSeconds = 1 };
        Put("zone", new(50, 0, 0), zone, new SphereCollider { Radius = 3, IsTrigger = true }).Layer = WorldLayers.Zones;

        // The owner is a different hero from the local one, so the zone must leave the enemy
        // standing in it untouched.
        zone.Initialise(new Ability { data = data, owner = new HeroUnit() });
        Step(2);
        Assert.Equal(1000, enemy.CurrentHp);

        // The enemy is moved out and a step is run so that the zone lets go of it. Its return
        // after the second Initialise then counts as a new entry.
        enemy.Place.Position = new(70, 0, 0);
        Step();
        zone.Initialise(ability);
        enemy.Place.Position = new(50, 0, 0);
        Step();
        // The exact damage is not fixed, so the loss is held to a range and then to zone.damage,
        // which must equal what the enemy really lost.
        Assert.InRange(1000 - enemy.CurrentHp, 100, 300);
        Assert.Equal(1000 - enemy.CurrentHp, zone.damage, 2);
        Assert.True(enemy.HasStatus(UnitStatus.POISONED));
    }

    [Fact]
    public void A_follower_fires_from_its_muzzles_in_turn_at_the_nearest_enemy()
    {
        var muzzles = new[] { Put("left", new(-1, 1, 0)), Put("right", new(1, 1, 0)) };
        var gun = new ProjectileShooter
        {
            gunTransform = Put("gun", default).Place, firePositionList = [muzzles[0].Place, muzzles[1].Place], AttacksPerSecond = 4,
            projectile = App.Definitions.Find<ProjectileData>("drone_shot")!,
        };
        Put("follower", default, gun);
        gun.Initialise(Hero);
        gun.SetActive(true);
        // The farther enemy is put first, so picking the first one found instead of the nearest
        // would fail. Once the near one is dead, the gun has to turn to the one at 30.
        var far = PutEnemy(new(0, 1, 30));
        var near = PutEnemy(new(0, 1, 20));
        PutEnemy(new(0, 1, 60));
        App.RunFor(1.6f);
        Assert.True(near.CurrentHp < 1000);
        Assert.Equal(1000, far.CurrentHp);

        near.KillUnit();
        App.RunFor(2.5f);
        Assert.True(far.CurrentHp < 1000);
    }

    [Fact]
    public void An_enemys_shot_passes_its_friends_and_hits_the_hero()
    {
        // The maximum is raised before the current health, so that the hero has enough to survive
        // the shot.
        Give(ModifierStatType.Health, 1000);
        Hero.CurrentHealth = 1000;
        // Stands at 15 on the straight line from the muzzle at 25 to the hero, so the shot has to
        // go through it.
        var friend = PutEnemy(new(0, 2.5f, 15));
        App.Definitions.Find<ProjectileData>("enemy_shot")!.Fire(new Damage(50, DamageTarget.PLAYER), new(0, 2.5f, 25), Quaternion.Identity, -Vector3.UnitZ);
        App.RunFor(1);
        Assert.Equal(1000, friend.CurrentHp);
        // The upper bound proves that the shot hit and the lower one that the hero lived.
        Assert.InRange(Hero.CurrentHealth, 1, 999);
    }

    [Fact]
    public void A_zone_hits_the_hero_once_though_it_feels_the_mover_too()
    {
        Give(ModifierStatType.Health, 1000);
        Hero.CurrentHealth = 1000;
        var hits = 0;
        void Count(HeroUnit hero, bool isLocal, float taken) => hits++;
        HeroUnit.E_TakeHealthDamage += Count;
        // Multiple triggers are allowed on purpose: a second collider of the same hero could then
        // cause a second blow, which the count would reveal.
        var zone = new AreaDamage { damageTarget = DamageTarget.PLAYER, allowMultipleTriggers = true, timeoutInSeconds = 1 };
        Put("zone", default, zone, new SphereCollider { Radius = 6, IsTrigger = true }).Layer = WorldLayers.Zones;
        zone.Initialise(10, 0, 3, UnitStatus.STUNNED);
        Step(5);
        HeroUnit.E_TakeHealthDamage -= Count;
        Assert.Equal(2, hits); // The blow, and the first tick of the stun.
        Assert.True(Hero.HasStatus(UnitStatus.STUNNED));
    }

    [Fact]
    public void A_frozen_hero_stands_until_the_ice_breaks()
    {
        Hero.SetStatus(new StatusDamage(UnitStatus.FROZEN, 1, 0, DamageTarget.PLAYER));
        Assert.False(Hero.CanMove);
        App.RunFor(2.1f);
        Assert.True(Hero.CanMove);
    }

    [Fact]
    public void Whoever_has_thawed_is_not_frozen_again_at_once()
    {
        var free = 0f;
        // A freeze of 4 seconds is asked for every second, so without a pause after thawing the
        // hero would never be free. Mobility is sampled once a second, and 20 to 32 free samples
        // out of 40 show that freezes still happen but with gaps.
        for (var second = 0; second < 40; second++)
        {
            Hero.SetStatus(new StatusDamage(UnitStatus.FROZEN, 4, 0, DamageTarget.PLAYER));
            App.RunFor(1);
            if (Hero.CanMove) free++;
        }
        Assert.InRange(free, 20, 32);
    }

    [Fact]
    public void A_hero_in_frost_reads_that_it_is_slowed()
    {
        // The notice layer has to be in the scene before the zone acts, or there would be nowhere
        // to show the text.
        App.Scenes.Add(NotifLayer.Build());
        var zone = App.Templates.Find("Frost Zone")!.Create<AreaDamage>(Hero.Place.Position, Quaternion.Identity);
        zone.Initialise(0, 0, 0, UnitStatus.NONE);
        App.RunFor(0.2f);
        // The zone acts over many frames in 0.2 seconds, yet exactly one notice may be active.
        Assert.Equal("Slowed", Assert.Single(NotifLayer.Instance.hpNotifs, notice => notice.isActive).label.Text);
    }
}
