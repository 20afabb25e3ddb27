/*
 * Tests how the hero's stats come about from class, gear, level and buffs, and that each part can
 * be taken away again without a trace. Most tests note a value, apply a change through HeroStats,
 * HeroUnit or HeroManager, and compare the value after the change and again after its removal.
 * Hero and Stats are looked up at each use, so after ComeAgain they refer to the new player
 * object. Values that went through float arithmetic are compared to a few decimals.
 */
using Stat = ModifierStatType;

namespace Corvane.Tests;

public class HeroStatsTests : HeroTest
{
    HeroStats Stats => Hero.heroStats!;

    /// <summary>
    /// 1 means that no buff is at work, and a buff of 0.5 makes it 1.5.
    /// </summary>
    float Factor(Stat type) => Stats.AdditiveDictionary[type];

    [Fact]
    public void Factors_build_on_class_and_gear()
    {
        Give(Stat.Damage, 120);
        // The two kinds of factor multiply each other: 120 * 1.5 = 180, and then 180 * 1.25 = 225.
        Stats.ChangeStatMultiplier(0.5f, Stat.Damage, ModifierType.Multiplicative);
        Assert.Equal(180, Stats.Damage);
        Stats.ChangeStatMultiplier(0.25f, Stat.Damage, ModifierType.Additive);
        Assert.Equal(225, Stats.Damage);
        // A multiplicative factor is removed by its own method, an additive one by adding its
        // negative.
        Stats.RemoveMultiplicativeMultiplier(0.5f, Stat.Damage);
        Stats.ChangeStatMultiplier(-0.25f, Stat.Damage, ModifierType.Additive);
        Assert.Equal(120, Stats.GetHeroStat(Stat.Damage), 3);
    }

    [Fact]
    public void Whoever_hears_of_a_change_reads_the_new_value()
    {
        Give(Stat.Reload_Time, 2);
        var heard = 0f;
        // The handler reads the stat from inside the event, so the new value has to be in place
        // before the event is raised.
        Stats.E_OnHeroStatChanged += (type, _) => heard = Stats.GetHeroStat(type);
        Stats.ChangeStatMultiplier(-0.5f, Stat.Reload_Time, ModifierType.Additive);
        Assert.Equal(1, heard);
    }

    [Fact]
    public void The_hero_keeps_its_share_of_health()
    {
        Give(Stat.Health, 100);
        Hero.SetCurrentHealth(0.5f);
        Give(Stat.Health, 200);
        // Half of 100 becomes half of 200: the share is kept, not the number of points.
        Assert.Equal(100, Hero.CurrentHealth);
        Hero.Die();
        // A dead hero's share is zero, so a higher maximum must not bring it back to life.
        Give(Stat.Health, 400);
        Assert.True(Hero.IsDead);
    }

    [Fact]
    public void A_level_up_makes_the_hero_stronger_and_takes_nothing_away()
    {
        Hero.AddRiftBuff(new Buff(BuffDurationType.RIFT, Stat.Movement_Speed, 0, 0.5f));
        var (health, speed) = (Hero.MaxHealth, Hero.MovementSpeed);
        Hero.SetCurrentHealth(0.5f);
        Heroes.AddXP(Heroes.GetNextLevelXp());
        Assert.Equal(2, Heroes.GetClassLevel());
        Assert.True(Hero.MaxHealth > health);
        Assert.Equal(50, Hero.CurrentHealthPercentage, 1);
        Assert.Equal(speed, Hero.MovementSpeed);
        // The new level is also published as a property of the local player.
        Assert.Equal(2, PhotonManager.Client.LocalPlayer.Properties["l"]);

        Hero.RemoveAllBuffs();
        // Without the buff of 0.5 the speed is the earlier one divided by 1.5, so the level itself
        // added nothing to it.
        Assert.Equal(speed / 1.5f, Hero.MovementSpeed, 3);
    }

    [Fact]
    public void Gear_counts_for_every_hero_that_wears_it_and_no_longer_than_it_is_worn()
    {
        var (rate, clip, shot) = (Stats.FireRate, Stats.ClipSize, Hero.heroShooting.currentProjectileData);
        var gun = new EquippableItem(DataStore.EquippableLookup.itemDataList.OfType<WeaponItemData>().First(item => item.weaponType == WeaponType.SNIPER), 5);
        Hero.Equip(gun);
        Assert.Equal(gun.GetStatModifier(Stat.Fire_Rate), Stats.FireRate, 3);
        Assert.NotEqual((rate, clip), (Stats.FireRate, Stats.ClipSize));
        Assert.Equal(Stats.ClipSize, Hero.heroShooting.RemainingBullets);
        Assert.NotSame(shot, Hero.heroShooting.currentProjectileData);

        // Neither a level-up nor a new player object may lose the gun's values or count them
        // twice.
        Heroes.AddXP(Heroes.GetNextLevelXp());
        ComeAgain();
        Assert.Equal(gun.GetStatModifier(Stat.Fire_Rate), Stats.FireRate, 3);
        Assert.Equal(5, Heroes.GetAverageLevelOfEquippedGear());

        // An odd number of bullets is left in the clip to show that taking the gun off sets it to
        // the clip size of the class.
        Hero.heroShooting.RemainingBullets = 99;
        Hero.UnEquip(gun);
        Assert.Equal((rate, clip, clip), (Stats.FireRate, Stats.ClipSize, Hero.heroShooting.RemainingBullets));
        Assert.Same(shot, Hero.heroShooting.currentProjectileData);
    }

    [Fact]
    public void A_buff_that_was_removed_with_all_others_is_not_taken_back_again()
    {
        var ended = false;
        Hero.AddTimedBuff(new Buff(BuffDurationType.TIME, Stat.Movement_Speed, 2, 0.5f), () => ended = true);
        Assert.Equal(1.5f, Factor(Stat.Movement_Speed));
        // This takes the factor back to 1 ahead of the timer. When the two seconds are over the
        // callback still has to come, but a second subtraction would leave 0.5.
        Hero.RemoveAllBuffs();
        App.RunFor(2.1f);
        Assert.True(ended);
        Assert.Equal(1, Factor(Stat.Movement_Speed));

        // The same buff left alone has to be taken back by its timer.
        Hero.AddTimedBuff(new Buff(BuffDurationType.TIME, Stat.Movement_Speed, 2, 0.5f));
        App.RunFor(2.1f);
        Assert.Equal(1, Factor(Stat.Movement_Speed));
    }

    [Fact]
    public void After_a_lost_connection_the_hero_has_its_health_and_the_buffs_of_its_run()
    {
        Hero.AddRiftBuff(new Buff(BuffDurationType.RIFT, Stat.Movement_Speed, 0, 0.2f));
        Hero.AddTimedBuff(new Buff(BuffDurationType.TIME, Stat.Movement_Speed, 60, 0.5f));
        Hero.SetCurrentHealth(0.25f);
        ComeAgain(isStranded: true);
        Assert.Equal(25, Hero.CurrentHealthPercentage, 1);
        // The buff of the run comes along and the timed one does not, although its 60 s are not
        // over; both together would give 1.7.
        Assert.Equal(1.2f, Factor(Stat.Movement_Speed), 4);
    }

    [Theory]
    [InlineData(1, 50)]
    [InlineData(5, 1000)]
    [InlineData(6, 100)]
    public void A_rolled_buff_raises_by_whole_percent(int rank, int cost)
    {
        var data = new BuffData { Rank = rank, durationType = BuffDurationType.RIFT, stat = new StatData { statType = Stat.Damage }, buffDuration = new(5, 9),
            percentageGain = new(10, 20) };
        var buff = data.CreateBuff();
        Assert.Equal(cost, data.GetCost());
        // The gain is given in percent, 10 to 20, and kept as a fraction; 0.13, for example, is 13
        // whole percent.
        Assert.InRange(buff.percentage, 0.1f, 0.2f);
        Assert.Equal(MathF.Round(buff.percentage * 100), buff.percentage * 100, 3);
    }
}
