/*
 * Checks the parts of the display that matter in a fight: weapon box, low health alarm and panel
 * of the current enemy. Each test changes the hero or an enemy directly, lets frames run where the
 * display needs them, and then reads the elements. Dodge chance is set to zero where a missed hit
 * would spoil the result.
 */
namespace Corvane.Tests;

public class FightDisplayTests : DisplayTest
{
    [Fact]
    public void The_weapon_box_counts_bullets_and_shows_the_reload()
    {
        var box = Find<WeaponHUD>();
        Give(ModifierStatType.Clip_Size, 12);
        Hero.heroShooting.RemainingBullets = 8;
        // Holds the key only until the count leaves 8, so one bullet is gone: 7 of 12 gives the
        // text 7/12 and the same fraction as fill.
        App.Touches.Keys.Press(Key.Space);
        while (Hero.heroShooting.RemainingBullets == 8) App.RunFrame(1 / 60f);
        App.Touches.Keys.Lift(Key.Space);
        Assert.Equal(("7/12", 7 / 12f), (box.ammoCapacity.Text, box.fill.Value));

        Hero.heroShooting.Reload();
        App.RunFrame(1 / 60f);
        Assert.True(box.fill.IsHidden);
        // The tenth of a second on top carries the run past the end of the reload.
        App.RunFor(Hero.heroStats!.ReloadTime + 0.1f);
        Assert.Equal(("12/12", false), (box.ammoCapacity.Text, box.fill.IsHidden));

        // As a backpack does, or an upgrade.
        Give(ModifierStatType.Clip_Size, 15);
        // Only the capacity grows. The 12 loaded bullets stay, hence 12/15.
        App.RunFrame(1 / 60f);
        Assert.Equal("12/15", box.ammoCapacity.Text);
    }

    /// <summary>
    /// The hit takes 1 of 100 health: 16 leaves 15, which is still quiet, while 15.9 leaves 14.9,
    /// which warns. Judging by the health before the hit would get the limit wrong.
    /// </summary>
    [Theory]
    [InlineData(16, false)]
    [InlineData(15.9f, true)]
    public void The_alarm_looks_at_what_a_hit_has_left(float health, bool warns)
    {
        var alarm = Find<LowHealthScreenEffect>();
        Give(ModifierStatType.Health, 100);
        Give(ModifierStatType.Dodge_Chance, 0);
        Hero.SetCurrentHealthRaw(health);
        Hero.TakeDamage(new Damage(1, DamageTarget.PLAYER));
        Assert.Equal(warns, alarm.IsWarning);

        // Health is still far below the limit after this, so it is the healing itself that ends
        // the warning.
        Hero.RegenHealth(0.001f);
        Assert.False(alarm.IsWarning);
    }

    [Fact]
    public void The_alarm_ends_with_the_hero_that_it_was_for()
    {
        Hero.SetCurrentHealthRaw(3);
        Hero.TakeDamage(new Damage(1, DamageTarget.PLAYER));
        PhotonManager.localPlayer!.Destroy();
        // A new hero takes the place of the destroyed one, so the health bar has to be bound to it
        // as well.
        PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, default);
        App.RunFor(1);
        Assert.Equal((false, 0), (Find<LowHealthScreenEffect>().IsWarning, App.Atmosphere.Alarm.A));
        Assert.Equal(Hero, Find<PlayerVitals>().healthBar.hero);
    }

    /// <summary>Nothing hurts there and nothing heals, so it would go on for as long as the player stays.</summary>
    [Fact]
    public void The_alarm_is_quiet_at_home_and_over_the_results_of_a_fight()
    {
        Give(ModifierStatType.Dodge_Chance, 0);
        Hero.SetCurrentHealthRaw(3);
        Hit();
        Assert.True(IsSeen());
        AreaManager.SetLocation(AreaManager.PlayerLocation.Base);
        Assert.False(IsSeen());
        // What was set on fire outside burns on for a while.
        Hit();
        Assert.False(IsSeen());
        AreaManager.SetLocation(AreaManager.PlayerLocation.Outskirts);
        Assert.True(IsSeen());
        Views.ChangeView(viewName.riftCompletedView);
        Assert.False(IsSeen());
        // The way home from there makes the hero whole.
        Hero.Revive(1);
        Views.ChangeView(viewName.mainView);
        Assert.False(IsSeen());

        static void Hit() => Hero.TakeDamage(new Damage(1, DamageTarget.PLAYER));

        static bool IsSeen()
        {
            // Two seconds let the alarm fade in or out before its opacity is read.
            App.RunFor(2);
            return App.Atmosphere.Alarm.A > 0;
        }
    }

    [Fact]
    public void A_hit_on_the_target_is_one_number_and_a_lost_target_is_let_go()
    {
        var panel = Find<CurrentEnemyPanel>();
        var enemy = PutEnemy();
        App.RunFor(0.3f);
        Assert.Equal((enemy, true), (panel.unit, panel.panel.IsActive));

        enemy.TakeDamage(new Damage(10, DamageTarget.ENEMY));
        Assert.Single(NotifLayer.Instance.hpNotifs, notice => notice.isActive);

        // Far out of reach but alive, so the panel must let go because of the distance and not
        // because of a death.
        enemy.Place.Position += new Vector3(500, 0, 0);
        App.RunFor(0.3f);
        Assert.Equal((null, null), (panel.unit, panel.healthBar.damageable));
    }
}
