/*
 * Tests what damage, healing, death and status effects do to the hero, including those sent by
 * another player. A stand-alone ViewManager holds one view for every viewName and a blocker
 * object, and the views that become current are noted in a list in their order. Death sets off a
 * delayed offer of the way back, so several tests add up waits to see whether and when
 * deathOptionsView appears. Hits go straight to Hero.TakeDamage, while sent ones enter as JSON
 * through the Player object.
 */
using Stat = ModifierStatType;

namespace Corvane.Tests;

public class HeroUnitTests : HeroTest
{
    readonly ViewManager views = new() { views = [.. Enum.GetValues<viewName>().Select(name => new ViewManager.View(name))],
        viewBlocker = new SceneObject("blocker") { IsActive = false } };
    readonly List<viewName> shown = [];

    public HeroUnitTests()
    {
        Put("views", default, views).With(views.viewBlocker!);
        views.ViewBecameCurrentView += shown.Add;
    }

    bool IsBlocked => views.viewBlocker!.IsActive;

    static Damage Hit(float value, DamageSource source = DamageSource.NONE) => new(value, DamageTarget.PLAYER, source: source);

    void Hurt(float value) => Hero.TakeDamage(Hit(value));

    /// <summary>
    /// At level 50 an armour of 10 takes half: 100 becomes 50, and 100.1 becomes 50.05, which is
    /// rounded up to 51. Half of 0.5 is raised to 1 in the same way. At level 1 the same armour
    /// takes just 1 of 100.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 100, 100)]
    [InlineData(10, 50, 100, 50)]
    [InlineData(10, 50, 100.1f, 51)]
    [InlineData(10, 50, 0.5f, 1)]
    [InlineData(10, 1, 100, 99)]
    public void Armour_takes_its_part_of_a_hit_and_leaves_at_least_1(float armour, int classLevel, float hit, float taken)
    {
        Player.classInfo.PlayerXpData.normalLevel = classLevel;
        Give(Stat.Armor, armour);
        var health = Hero.CurrentHealth;
        Hurt(hit);
        Assert.Equal(taken, health - Hero.CurrentHealth, 2);
    }

    [Fact]
    public void A_hero_that_dodges_or_is_invulnerable_takes_nothing()
    {
        Give(Stat.Dodge_Chance, 100);
        Hurt(100);
        Give(Stat.Dodge_Chance, 0);
        Hero.SetInvunerable(5);
        // The later call replaces the earlier one even though it is shorter: the collider is still
        // off at 0.9 s and on again at 1.1 s.
        Hero.SetInvunerable(1);
        Hurt(100);
        App.RunFor(0.9f);
        Assert.False(Hero.col.IsEnabled);
        App.RunFor(0.2f);
        Assert.True(Hero.col.IsEnabled);
        Assert.Equal(100, Hero.CurrentHealthPercentage);
        Hurt(100);
        Assert.True(Hero.CurrentHealthPercentage < 100);
    }

    [Fact]
    public void A_menu_closes_when_the_hero_is_hit()
    {
        views.ChangeView(viewName.inventoryView);
        Hurt(1);
        // The hit itself has to bring back the main view; no frame runs in between.
        Assert.Equal([viewName.inventoryView, viewName.mainView], shown);
    }

    /// <summary>
    /// The bounds lie about a tenth to either side of the stat and are whole numbers, and a stat of
    /// 1 has no room to vary.
    /// </summary>
    [Theory]
    [InlineData(100.9f, 90, 109)]
    [InlineData(25, 22, 27)]
    [InlineData(1, 1, 1)]
    public void Hits_are_rolled_around_the_damage_stat(float damage, float lowest, float highest)
    {
        Give(Stat.Damage, damage);
        Give(Stat.Crit_Chance, 0);
        var rolls = Enumerable.Range(0, 1000).Select(_ => Hero.RollDamage(2, DamageTarget.ENEMY).value).ToArray();
        // The factor of 2 is applied after the roll, so both bounds double. A thousand rolls are
        // enough to meet both ends of a range of some twenty values.
        Assert.Equal((lowest * 2, highest * 2), (rolls.Min(), rolls.Max()));

        Give(Stat.Crit_Chance, 100);
        Give(Stat.Crit_Damage, 3);
        var critical = Hero.RollDamage(1, DamageTarget.ENEMY);
        Assert.True(critical.crit);
        // A certain critical hit multiplies the roll by the Crit_Damage of 3, so a stat of 100.9
        // gives 270 to 327.
        Assert.InRange(critical.value, lowest * 3, highest * 3);
    }

    [Fact]
    public void The_dead_hero_is_offered_its_way_back_and_nothing_touches_it_until_then()
    {
        // With 5 points left and no armour, a hit of 5 takes exactly the rest.
        Hero.SetCurrentHealthRaw(5);
        Give(Stat.Armor, 0);
        Hurt(5);
        Assert.True(Hero.IsDead);
        Assert.False(Hero.CanMove);
        // Neither healing nor a status may reach a dead hero; Revive is a separate way.
        Hero.RegenHealth(0.5f);
        Hero.SetStatus(new StatusDamage(UnitStatus.BURNED, 3, 10, DamageTarget.ALL));
        Assert.True(Hero.IsDead);
        Assert.False(Hero.HasStatus(UnitStatus.BURNED));
        Assert.True(IsBlocked);
        // The blocker is up at once, while the view follows about three seconds later.
        Assert.Empty(shown);
        App.RunFor(3.1f);
        Assert.Equal([viewName.deathOptionsView], shown);
    }

    [Fact]
    public void Nobody_is_left_lying_where_another_view_has_taken_the_place_of_the_way_back()
    {
        Hero.Die();
        App.RunFor(3.1f);
        views.ChangeView(viewName.riftShopView);
        // The shop may stay open for these eight seconds without being pushed aside. Once riftView
        // has taken its place, the offer has to return within 6.5 s.
        App.RunFor(8);
        views.ChangeView(viewName.riftView);
        App.RunFor(6.5f);
        Assert.Equal([viewName.deathOptionsView, viewName.riftShopView, viewName.riftView, viewName.deathOptionsView], shown);
    }

    [Fact]
    public void A_hero_that_lives_again_in_time_is_not_shown_the_way_back()
    {
        Hero.Die();
        App.RunFor(2);
        Hero.Revive(1);
        Assert.False(IsBlocked);
        Assert.Equal(Hero.MaxHealth, Hero.CurrentHealth);
        Hurt(50);
        // A hit right after the revival takes nothing.
        Assert.Equal(Hero.MaxHealth, Hero.CurrentHealth);
        // This is 5 s after the death, well past the moment of the offer, so the revival has to
        // call it off.
        App.RunFor(3);
        Assert.Empty(shown);
    }

    [Fact]
    public void Who_falls_off_the_world_dies()
    {
        // The player object is moved, not the hero, and a single step below the ground has to be
        // enough.
        Player.Place.Position = new Vector3(0, -4.1f, 0);
        Step();
        Assert.True(Hero.IsDead);
    }

    [Fact]
    public void A_connection_lost_while_dead_leads_back_to_the_way_back()
    {
        Hero.Die();
        ComeAgain(isStranded: true);
        Assert.True(Hero.IsDead);
        Assert.True(IsBlocked);
        App.RunFor(3.1f);
        Assert.Equal([viewName.deathOptionsView], shown);
    }

    [Fact]
    public void Healing_stops_at_the_whole()
    {
        var healed = 0;
        void Count(HeroUnit hero, bool isLocal) => healed++;
        HeroUnit.E_HealthRecovery += Count;
        // At full health there is nothing to heal, so this call must not raise the event; the
        // later one from 0.8 does, and stops at the maximum.
        Hero.RegenHealth(0.5f);
        Hero.SetCurrentHealth(0.8f);
        Hero.RegenHealth(0.5f);
        Assert.Equal((1, Hero.MaxHealth), (healed, Hero.CurrentHealth));
        HeroUnit.E_HealthRecovery -= Count;
    }

    [Fact]
    public void A_frozen_hero_neither_walks_nor_rolls()
    {
        var befallen = 0;
        void Count(HeroUnit hero, bool isLocal) => befallen++;
        HeroUnit.SE_AddStatusEffect += Count;
        // This one is meant for enemies and must pass the hero by, which is why the count stays at
        // 1.
        Hero.SetStatus(new StatusDamage(UnitStatus.FROZEN, 1, 0, DamageTarget.ENEMY));
        Hero.SetStatus(new StatusDamage(UnitStatus.FROZEN, 9, 0, DamageTarget.ALL));
        Assert.Equal(1, befallen);
        Assert.False(Hero.CanMove);
        Assert.False(Hero.CanRoll);
        // The freeze was asked for 9 s but has to be over after 2.1 s, so its length is cut for
        // the hero.
        App.RunFor(2.1f);
        Assert.True(Hero.CanRoll);
        HeroUnit.SE_AddStatusEffect -= Count;
    }

    /// <summary>
    /// The last number is the middle of a window: 3 means still held at 2.5 s and free at 3.5 s,
    /// and 0 means not held at all. The 36000 s asked for have to end by 11.5 s. Outside duels, and
    /// for unknown or unreadable input, nothing happens.
    /// </summary>
    [Theory]
    [InlineData(GameMode.FreeRoam, """{"status":3,"time":2,"damagePerSecond":0,"targetType":1}""", 0)]
    [InlineData(GameMode.Pvp, """{"status":3,"time":2,"damagePerSecond":0,"targetType":1}""", 3)]
    [InlineData(GameMode.Pvp, """{"status":3,"time":36000,"damagePerSecond":0,"targetType":1}""", 11)]
    [InlineData(GameMode.Pvp, """{"status":77,"time":2,"damagePerSecond":0,"targetType":1}""", 0)]
    [InlineData(GameMode.Pvp, """{"status":"STUNNED"}""", 0)]
    [InlineData(GameMode.Pvp, "nonsense", 0)]
    public void What_another_player_sends_counts_in_duels_and_within_bounds(GameMode mode, string sent, float seconds)
    {
        Game.SetCurrentGameMode(mode);
        Player.NetworkedStatusDamage(sent);
        Assert.Equal(seconds == 0, Hero.CanMove);
        // Max keeps the wait from becoming negative where 0 seconds are expected.
        App.RunFor(MathF.Max(0, seconds - 0.5f));
        Assert.Equal(seconds == 0, Hero.CanMove);
        App.RunFor(1);
        Assert.True(Hero.CanMove);
    }

    [Fact]
    public void No_sent_status_kills_at_once()
    {
        Game.SetCurrentGameMode(GameMode.Pvp);
        Player.NetworkedStatusDamage("""{"status":2,"time":2,"damagePerSecond":1e9,"targetType":1}""");
        // A billion points a second were sent, yet the first loss has to stay between 1 and 20
        // percent.
        Assert.InRange(Hero.CurrentHealthPercentage, 80, 99);
    }

    [Fact]
    public void However_many_hits_are_sent_a_second_leaves_the_hero_alive()
    {
        Give(Stat.Dodge_Chance, 0);
        Give(Stat.Armor, 0);
        Game.SetCurrentGameMode(GameMode.Pvp);
        for (var hits = 0; hits < 40; hits++) Player.NetworkedDamage(new Damage(1, DamageTarget.PLAYER).ToJson());
        // Forty hits together may take 70 to 80 percent and no more.
        Assert.InRange(Hero.CurrentHealthPercentage, 20, 30);
        // Once the second is over, hits count again, so even a small one lowers the health
        // further.
        App.RunFor(1.1f);
        Player.NetworkedDamage(new Damage(0.1f, DamageTarget.PLAYER).ToJson());
        Assert.InRange(Hero.CurrentHealthPercentage, 10, 20);
    }
}
