/*
 * Breaks crates, barrels, loot boxes and a trap in a running scene and checks how often they count
 * a hit, what they pay and whom they hurt. Props are made from templates by PutProp, or assembled
 * by hand where exact health matters. They are hit by a direct TakeDamage, which acts at once, or
 * by a projectile from Shoot, which needs the app to run before it arrives. Payment is read from
 * the pool of coins, so a test must know how many props it has broken before it counts.
 */
namespace Corvane.Tests;

/// <summary>What can be shot to pieces, and what it does to those who stand near.</summary>
public class PropTests : HeroTest
{
    static readonly Vector3 away = new(60, 0, 0);

    /// <summary>
    /// The pool is looked up anew at every reading, and a missing one counts as an empty list, so a
    /// test can ask before any coin was made.
    /// </summary>
    static List<PoolableObject> Coins => PoolManager.Instance.PoolDictionary.TryGetValue(Coin.Template, out var pool) ? pool.list : [];

    /// <summary>
    /// The shot starts 12 units before the target on Z and 1.3 above its base, and flies towards
    /// +Z. Nothing is hit until the app has run for the time of that flight.
    /// </summary>
    static void Shoot(Vector3 at, DamageTarget mask, float damage = 1) =>
        App.Definitions.Find<ProjectileData>("rifle_shot")!.Fire(new Damage(damage, mask), at + new Vector3(0, 1.3f, -12), Quaternion.Identity, Vector3.UnitZ);

    static T PutProp<T>(Template template, Vector3 at) where T : DamageableObject => template.Create<T>(at, Quaternion.Identity);

    [Fact]
    public void A_crate_that_counts_its_hits_breaks_on_the_last_and_pays_once()
    {
        // With custom damage a hit costs one point whatever its value, so three health points mean
        // three hits. Four divisions put thresholds at 0.75, 1.5 and 2.25.
        var crate = new Crate { coins = 50, scaleHealthForPlayerLevel = false, unscaledRawHealthValue = 3, useCustomDamagePerHit = true,
            healthBreakpointDivision = 4 };
        var (broken, breakpoints) = (0, new List<int>());
        crate.E_OnZeroHealth += () => broken++;
        crate.E_HitBreakPoint += breakpoints.Add;
        Put("crate", away, crate, new BoxCollider { Size = new(2, 4, 2) });
        // The hits of 500, 0 and 1 take the health from 3 to 2, 1 and 0, passing thresholds 2, 1
        // and 0 in turn. The fourth finds the crate broken and must neither raise an event nor pay
        // again.
        foreach (var hit in (float[])[500, 0, 1, 9]) crate.TakeDamage(new Damage(hit, DamageTarget.ENEMY));
        Assert.Equal((1, 0f), (broken, crate.CurrentHp));
        Assert.Equal([2, 1, 0], breakpoints);
        Assert.Single(Coins);
    }

    [Theory]
    [InlineData(DamageTarget.ENEMY)]
    [InlineData(DamageTarget.PLAYER)]
    public void Every_shot_that_touches_a_prop_counts_once(DamageTarget mask)
    {
        var crate = PutProp<Crate>(PropTemplates.Crate, away);
        var hits = 0;
        crate.E_TakeDamage += _ => hits++;
        Shoot(away, mask);
        App.RunFor(0.5f);
        // One event and one lost point must agree for both masks: a shot meant for players wears a
        // crate down just like one meant for enemies.
        Assert.Equal((1, 1f), (hits, crate.InitialHp - crate.CurrentHp));
    }

    [Fact]
    public void Only_crates_of_a_run_charge_the_vehicle()
    {
        Assert.Contains(PutProp<BonusCrate>(PropTemplates.BonusCrate, away).itemData, item => item is SuperPickupData);
        Assert.DoesNotContain(PutProp<WorldLootBox>(PropTemplates.LootBox, -away).itemData, item => item is SuperPickupData);
    }

    [Fact]
    public void A_prop_that_was_there_before_the_hero_is_as_hard_as_one_that_came_after()
    {
        // Without the hero there is no level to scale by when the crate is made. A frame has to
        // pass for the removal to take effect.
        Player.Object.Destroy();
        Step();
        var early = PutProp<Crate>(PropTemplates.Crate, away);
        early.TakeDamage(new Damage(1, DamageTarget.ENEMY));
        Assert.Empty(Coins);
        ComeAgain();
        // The early crate was hit once and still equals a fresh one, so its health is settled anew
        // when the hero comes, and the earlier hit leaves no trace.
        Assert.Equal(PutProp<Crate>(PropTemplates.Crate, away * 2).CurrentHp, early.CurrentHp);
        Assert.True(early.CurrentHp > 0);
    }

    [Theory]
    [InlineData(50)]
    [InlineData(5000)]
    public void Barrels_set_each_other_off_and_hurt_even_the_hero_but_never_by_much(float damage)
    {
        Give(ModifierStatType.Damage, damage);
        // The barrels stand at Z 0, 18, 36 and 54, the crate at 30 between two of them, and the
        // far barrel on the other side at X -60, out of reach of the chain.
        ExplosiveBarrel[] row = [.. Enumerable.Range(0, 4).Select(i => PutProp<ExplosiveBarrel>(PropTemplates.Barrel, new(16, 0, 18 * i)))];
        var (crate, far) = (PutProp<Crate>(PropTemplates.Crate, new(16, 0, 30)), PutProp<ExplosiveBarrel>(PropTemplates.Barrel, new(-60, 0, 0)));
        var health = Hero.CurrentHealth;
        // Starting at Z 42, the shot is already past the third barrel, so it can set off none but
        // the last.
        Shoot(row[3].Place.Position, DamageTarget.ENEMY);
        App.RunFor(0.25f);
        Assert.True(row[3].IsGone);
        // After a quarter of a second the chain has begun but not arrived at the first barrel;
        // half a second later it has run through the row.
        Assert.False(row[0].IsGone);
        App.RunFor(0.5f);
        Assert.All(row, barrel => Assert.True(barrel.IsGone));
        Assert.True(crate.IsGone);
        Assert.False(far.IsGone);
        Assert.InRange(health - Hero.CurrentHealth, 1, Hero.MaxHealth / 10);
    }

    [Fact]
    public void The_daily_crate_only_tells_that_it_is_open()
    {
        var crate = PutProp<DailyRewardCrate>(PropTemplates.DailyRewardCrate, away);
        var (collected, counted) = (0, 0);
        void Count() => counted++;
        crate.CrateCollected += () => collected++;
        DamageableRewardObject.DamageableItemDestroyed += Count;
        crate.TakeDamage(new Damage(1e9f, DamageTarget.ENEMY));
        PutProp<Crate>(PropTemplates.Crate, away).Simulate();
        DamageableRewardObject.DamageableItemDestroyed -= Count;
        // The static event and the coins cover both props, so totals of one show that one of the
        // two stayed silent and paid nothing.
        Assert.Equal((1, 1), (collected, counted));
        Assert.Single(Coins);
    }

    [Fact]
    public void A_trap_burns_whoever_steps_on_it_and_then_cools_down()
    {
        var trap = PropTemplates.Trap.Create(away, Quaternion.Identity).Get<TriggerTrap>()!;
        var health = Hero.CurrentHealth = Hero.MaxHealth;
        Player.Place.Position = away;
        Step(2);
        Assert.True(Hero.HasStatus(UnitStatus.BURNED));
        // The burn may take up to five percent, rounded up, plus 2: with 1000 health that is at
        // most 52.
        Assert.InRange(health - Hero.CurrentHealth, 1, MathF.Ceiling(health * 0.05f) + 2);
        Assert.False(trap.isReady);
        App.RunFor(trap.cooldownTime + 0.1f);
        Assert.True(trap.isReady);
        Assert.False(trap.ps!.IsActive);
    }
}
