/*
 * Checks the notices and bars that tell the player about hits, pickups and coins. The constructor
 * puts an enemy with 100 health into the scene together with its display, and the tests hurt or
 * heal it and read what appears. Numbers and names come from lists of notices that NotifLayer
 * keeps and uses again, so a notice counts as shown while it is active. Times matter throughout: a
 * test that counts notices has to wait until earlier ones have run out.
 */
using Corvane.Engine.Tests;
using static NotifLayer.NotifType;

namespace Corvane.Tests;

public class NoticeTests : CanvasTest
{
    readonly TestEnemy enemy = new();
    readonly UnitUI display;

    public NoticeTests()
    {
        var built = UnitUI.Build(5, 2);
        display = built.GetBelow<UnitUI>()!;
        App.Scenes.Add(new SceneObject("enemy", enemy).With(built));
        App.Cameras.Main.Towards(default, 60, 45, 48);
        enemy.InitializeHealth(100, 4);
        display.Initialise();
    }

    sealed class TestEnemy : EnemyUnit
    {
        /// <summary>
        /// An empty kill leaves the enemy in place, so the tests can go on using it after its
        /// health is gone.
        /// </summary>
        public override void KillUnit() { }

        public void Hit(float value, bool crit = false, bool luckyHit = false) => TakeDamage(new Damage(value, DamageTarget.ENEMY, crit, luckyHit));

        public void Heal(float value)
        {
            // The health changes before the event is raised, so that listeners read the new value.
            CurrentHp += value;
            E_AddHP.Raise(value);
        }
    }

    static List<Notif> Busy => NotifLayer.Instance.hpNotifs.FindAll(notice => notice.isActive);

    /// <summary>
    /// A crit raises the size from 1 to 1.5, and luck on top changes just the colour. A hit of 100,
    /// the enemy's whole health, has a size and colour of its own although it is also a lucky crit.
    /// </summary>
    [Theory]
    [InlineData(10, false, false, 1, "FFFFFF")]
    [InlineData(10, true, false, 1.5f, "FF9F43")]
    [InlineData(10, true, true, 1.5f, "00FFFD")]
    [InlineData(100, true, true, 1.8f, "FF4D5E")]
    public void A_number_tells_what_the_hit_was(float value, bool crit, bool lucky, float size, string color)
    {
        enemy.Hit(value, crit, lucky);
        var number = Assert.Single(Busy);
        Assert.Equal((value.ToString(), Color.Hex("#" + color)), (number.label.Text, number.label.Color));
        App.RunFor(0.2f);
        // The size is animated, so the widest of 15 frames is compared, with some room above for
        // overshoot.
        var widest = 0f;
        for (var i = 0; i < 15; i++)
        {
            App.RunFrame(1 / 60f);
            widest = MathF.Max(widest, number.Place.LocalScale.X);
        }
        Assert.InRange(widest, size * 0.99f, size + 0.5f);
        App.RunFor(1);
        Assert.Empty(Busy);
    }

    /// <summary>
    /// Below 1000 the number is rounded to a whole one; above, one decimal is kept unless it is
    /// zero. There is no step beyond millions, so 1,234,567,890 becomes 1,235M.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(12.6f, "13")]
    [InlineData(1234.5f, "1.2K")]
    [InlineData(1000, "1K")]
    [InlineData(150_000, "150K")]
    [InlineData(2_500_000, "2.5M")]
    [InlineData(1_234_567_890, "1,235M")]
    public void Numbers_are_short(float number, string text) => Assert.Equal(text, NumberDisplay.NiceFormat(number));

    [Fact]
    public void A_long_fight_makes_no_garbage()
    {
        // So much health outlasts the 900 volleys of 10 to 49 each.
        enemy.InitializeHealth(1e9f, 1);
        // These volleys are not measured: whatever is created once and kept should exist before
        // the counting starts.
        for (var i = 0; i < 600; i++) Volley(i);
        // What is left are the hits themselves.
        Assert.InRange(Garbage.Of(() => { for (var i = 0; i < 300; i++) Volley(i); }), 0, 300 * 120);

        void Volley(int i)
        {
            enemy.Hit(10 + i % 40, crit: i % 7 == 0);
            App.RunFrame(1 / 60f);
        }
    }

    [Fact]
    public void When_all_notices_are_busy_a_hit_shows_none()
    {
        // No frame runs between the hits, so no notice is freed and 60 hits use up the whole list.
        for (var i = 0; i < 60; i++) enemy.Hit(1);
        Assert.Equal(NotifLayer.Instance.hpNotifs.Count, Busy.Count);
        Assert.Null(NotifLayer.ShowNotif("Slowed", TEXT, Color.White, enemy, default));
        App.RunFor(1.2f);
        Assert.NotNull(NotifLayer.ShowNotif("Slowed", TEXT, Color.White, enemy, default));
    }

    [Fact]
    public void A_name_goes_with_its_thing()
    {
        var tag = NotifLayer.ShowNotif("Sunbreaker", ITEM, Color.White, enemy, default)!;
        // Five seconds are far beyond the life of a number. The name is still there, and it goes
        // when its enemy is destroyed.
        App.RunFor(5);
        Assert.True(tag.isActive);
        enemy.Object.Destroy();
        App.RunFor(0.1f);
        Assert.False(tag.Object.IsActive);
    }

    [Fact]
    public void Coins_that_come_together_are_told_in_one_sum()
    {
        DataStore.VirtualCurrencyLookup.Get(CurrencyManager.COIN_ID, out var coin);
        // Three times 5 coins, half a second apart: nothing shows 1.5 seconds after the first, and
        // by 3.1 seconds one notice tells x15.
        for (var i = 0; i < 3; i++)
        {
            CurrencyManager.SE_AddedLootCoins.Raise(coin!, 5);
            App.RunFor(0.5f);
        }
        Assert.Empty(App.Scenes.FindAll<NotifModule>());
        App.RunFor(1.6f);
        Assert.Equal("x15", Assert.Single(App.Scenes.FindAll<NotifModule>()).text.Text);
        App.RunFor(4);
        Assert.Empty(App.Scenes.FindAll<NotifModule>());
    }

    [Fact]
    public void What_works_for_a_while_is_listed_with_the_time_that_is_left()
    {
        App.Scenes.Add(new SceneObject("routines", new IEnumeratorObject()));
        // Both are used, but just one has a duration to list. Half of it is left after 6 seconds,
        // which makes about 12 in all, so the entry is gone after 13.
        foreach (var id in new[] { "hot_rounds", "shield_cell" }) App.Definitions.Find<ConsumableItemData>(id)!.UsePickup();
        App.RunFor(6);
        var entry = Assert.Single(App.Scenes.FindAll<PickupModule>());
        Assert.Equal(("Hot Rounds", 0.5f), (entry.text.Text, MathF.Round(entry.slider.Value, 1)));
        App.RunFor(7);
        Assert.Empty(App.Scenes.FindAll<PickupModule>());
    }

    [Fact]
    public void A_crate_shows_its_bar_from_the_first_hit_on()
    {
        var crate = PropTemplates.ItemCrate.Create(default(Vector3));
        var (thing, display) = (crate.Get<DamageableObject>()!, crate.GetBelow<DamageableUI>()!);
        App.RunFor(0.1f);
        thing.InitializeHealth(100, 2);
        Assert.False(display.panel.IsActive);
        thing.TakeDamage(new Damage(60, DamageTarget.ENVIRONMENT));
        App.RunFor(0.3f);
        Assert.True(display.panel.IsActive);
        // 60 of 100 health are gone, which leaves the bar at 0.4.
        Assert.Equal(0.4f, display.healthBar.bars.hpBar.Value, 0.001f);
        Assert.Single(Busy);
    }

    [Fact]
    public void An_enemy_shows_its_bars_from_the_first_wound_on_and_forgets_them_with_its_life()
    {
        // A hit of 0 is no wound and must not bring up the bars.
        enemy.Hit(0);
        Assert.False(display.panel.IsActive);
        enemy.Hit(40);
        enemy.E_Targetted.Raise(true);
        App.RunFor(0.3f);
        Assert.True(display.panel.IsActive);
        Assert.Equal((0.6f, 0.6f), (display.bars.hpBar.Value, display.bars.hitBar.Value));
        enemy.Heal(40);
        App.RunFor(0.3f);
        // Being healed to the full does not hide the bars again.
        Assert.True(display.panel.IsActive && display.bars.hpBar.Value == 1);

        enemy.Hit(90);
        display.CleanUp();
        enemy.InitializeHealth(100, 4);
        display.Initialise();
        // The second call must do no harm: were the display to listen twice, the last hit could
        // show two numbers.
        display.Initialise();
        App.RunFor(0.5f);
        Assert.Equal((false, 1, 1, 0), (display.panel.IsActive, display.bars.hpBar.Value, display.bars.hitBar.Value, display.targetRing.Place.LocalScale.X));
        // Lets the numbers of the earlier hits run out, so that the count below holds the new one
        // alone.
        App.RunFor(1);
        enemy.Hit(5);
        Assert.Single(Busy);
    }

    /// <summary>
    /// Four parts have three marks between them, at 75, 50 and 25 health. With 40 taken 60 are
    /// left, so only the last mark in the list is passed; with 90 taken all three are.
    /// </summary>
    [Theory]
    [InlineData(40, new[] { false, false, true })]
    [InlineData(90, new[] { true, true, true })]
    [InlineData(0, new[] { false, false, false })]
    public void The_marks_above_the_health_are_passed(float taken, bool[] passed)
    {
        var bar = new DamageableHealthBar { showNumbers = false };
        MasterCanvas.Instance.Object.With(bar.Build(new(400, 30), mostMarkers: 5));
        // The hit comes before the bar knows the enemy, so the bar has to read the present health
        // and not wait for an event.
        if (taken > 0) enemy.Hit(taken);
        bar.Initialise(enemy);
        Assert.Equal(passed, bar.markers.Take(3).Select(mark => mark.image.Image == mark.emptySprite));
        Assert.Equal([true, true, true, false, false], bar.markers.Select(mark => mark.Object.IsActive));

        var other = new TestEnemy();
        App.Scenes.Add(new SceneObject("other", other));
        other.InitializeHealth(100, 1);
        // From here on the bar belongs to the other enemy. It must stop listening to the first,
        // whose next hit would otherwise move it.
        bar.Initialise(other);
        enemy.Hit(5);
        App.RunFor(0.5f);
        Assert.Equal(1, bar.bars.hpBar.Value);
    }

    /// <summary>A boss loses a lot of them, and there is only so much room for names.</summary>
    [Fact]
    public void Pickups_of_a_kind_that_lie_together_share_a_name()
    {
        // The charges at 0 and 4 share one name. The cell at 6 is near but of another kind, and
        // the charge at 30 is too far off, so four items give three names.
        foreach (var (id, x) in new[] { ("ride_charge", 0), ("ride_charge", 4), ("med_cell", 6), ("ride_charge", 30) })
            App.Definitions.Find<ConsumableItemData>(id)!.SpawnItem(new(x, 0, 0));
        Assert.Equal(["Ride Charge", "Med Cell", "Ride Charge"],
            NotifLayer.Instance.itemNotifs.FindAll(notice => notice.isActive).Select(notice => notice.label.Text));
    }
}
