/*
 * Tests when the hero's gun fires, whom it aims at, how it reloads and what it sends to an
 * opponent's game. The constructor subscribes to static events of HeroShooting, whose handlers
 * write words into one list, so a test can compare both the number and the order of what happened.
 * Dispose has to undo the subscriptions and the static targeting flag, because both outlive the
 * test object. Tests set stats through Give, hold the trigger or place enemies, and then let game
 * time run.
 */
namespace Corvane.Tests;

/// <summary>The rules of the hero's gun, without the display.</summary>
public sealed class HeroShootingTests : HeroTest
{
    readonly List<string> heard = [];

    public HeroShootingTests()
    {
        HeroShooting.priorityTargetting = false;
        HeroShooting.SE_HeroWeaponFired += Fired;
        HeroShooting.SE_EnemyTargeted += Targeted;
        HeroShooting.SE_CurrentTargetLost += Lost;
        // A clip of 100 keeps reloads out of the shot counts; it has to be set before FillClip,
        // which fills up to the current size.
        Give(ModifierStatType.Clip_Size, 100);
        Hero.FillClip();
    }

    HeroShooting Gun => Hero.heroShooting;

    void Fired(HeroUnit hero, bool isLocal) => heard.Add("fired");
    void Targeted(HeroUnit hero, bool isLocal) => heard.Add("targeted");
    void Lost(HeroUnit hero, bool isLocal) => heard.Add("lost");

    public override void Dispose()
    {
        HeroShooting.SE_HeroWeaponFired -= Fired;
        HeroShooting.SE_EnemyTargeted -= Targeted;
        HeroShooting.SE_CurrentTargetLost -= Lost;
        HeroShooting.priorityTargetting = false;
        base.Dispose();
    }

    /// <summary>
    /// Attack speed works as a percentage of the fire rate: 4 shots a second at 200 make 8 a
    /// second, or 16 in two seconds, and at 50 they make 4.
    /// </summary>
    [Theory]
    [InlineData(4, 100, 60, 8)]
    [InlineData(4, 200, 30, 16)]
    [InlineData(4, 200, 144, 16)]
    [InlineData(4, 50, 60, 4)]
    [InlineData(0, 100, 60, 0)]
    public void The_stats_say_how_fast_the_gun_fires(float fireRate, float attackSpeed, int frameRate, int shotsInTwoSeconds)
    {
        Give(ModifierStatType.Fire_Rate, fireRate);
        Give(ModifierStatType.Attack_Speed, attackSpeed);
        Gun.ShootingHeld = true;
        // Stopping at 1.96 s leaves out the shot due at 2 s: at 4 a second, those at 0, 0.25 and
        // so on up to 1.75 s make 8.
        App.RunFor(1.96f, 1f / frameRate);
        Assert.Equal(shotsInTwoSeconds, heard.Count);

        // A gun that could not fire is not stuck for good.
        Give(ModifierStatType.Fire_Rate, 10);
        Give(ModifierStatType.Attack_Speed, 100);
        heard.Clear();
        App.RunFor(1);
        // Ten shots a second may give one more or one fewer, depending on where the second begins
        // between two shots.
        Assert.InRange(heard.Count, 9, 11);
    }

    [Fact]
    public void The_nearest_target_is_taken_and_told_and_its_loss_is_heard_once()
    {
        var far = PutEnemy(new(0, 0, 20));
        App.RunFor(0.2f);
        Assert.Equal(far, Gun.currentTarget);
        var near = PutEnemy(new(10, 0, 0));
        App.RunFor(0.2f);
        Assert.Equal(near, Gun.currentTarget);
        near.Object.Destroy();
        // Both enemies go without a frame in between, so the gun gets no chance to turn to the far
        // one, which would add another "targeted".
        far.Object.Destroy();
        App.RunFor(0.5f);
        Assert.Null(Gun.currentTarget);
        Assert.False(Gun.EnemyInRange);
        Assert.Equal(["targeted", "targeted", "lost"], heard);
    }

    [Fact]
    public void The_circle_of_the_range_shows_while_there_is_somebody_in_it()
    {
        var circle = Player.GetBelow<RangeCircle>()!.Get<Marker>()!;
        Give(ModifierStatType.Range, 17.8f);
        App.RunFor(1);
        // The drawn radius is the whole part of the range, 17 of 17.8, and with nobody near the
        // circle is fully transparent.
        Assert.Equal((17f, 0f), (circle.Radius, circle.Color.A));
        var enemy = PutEnemy(new(5, 0, 0));
        // The circle fades in and out over time, hence the long waits and the loose bounds.
        App.RunFor(2);
        Assert.InRange(circle.Color.A, 0.2f, 1);
        enemy.Object.Destroy();
        App.RunFor(2);
        Assert.InRange(circle.Color.A, 0, 0.01f);
    }

    [Fact]
    public void When_only_priorities_count_nearer_enemies_are_left_alone()
    {
        PutEnemy(new(5, 0, 0));
        HeroShooting.priorityTargetting = true;
        App.RunFor(0.2f);
        Assert.Null(Gun.currentTarget);
        var bomb = PutEnemy(new(0, 0, 20));
        // The bomb stands at 20, four times as far as the plain enemy at 5, and is taken for its
        // priority alone.
        bomb.damagePriority = DamagePriority.LEVEL_1;
        App.RunFor(0.2f);
        Assert.Equal(bomb, Gun.currentTarget);
    }

    [Fact]
    public void A_gun_that_was_put_away_empty_fills_itself_when_it_is_back()
    {
        Give(ModifierStatType.Clip_Size, 7);
        Give(ModifierStatType.Reload_Time, 1);
        Gun.RemainingBullets = 0;
        App.RunFor(0.5f);
        // Half of the one-second reload has passed without anybody calling Reload; an empty clip
        // is enough to start it.
        Assert.InRange(Gun.CurrentReloadPercentage, 0.4f, 0.6f);
        Hero.Object.IsActive = false;
        App.RunFor(1);
        Hero.Object.IsActive = true;
        // The second spent inactive would have been enough to finish the reload, so time away must
        // not count.
        Assert.Equal(0, Gun.RemainingBullets);
        App.RunFor(1.1f);
        Assert.Equal((7, 1f), (Gun.RemainingBullets, Gun.CurrentAmmoPercentage));
    }

    [Fact]
    public void A_ride_with_the_trigger_held_does_not_keep_the_gun_from_reloading()
    {
        // One bullet is taken out so that there is something to reload.
        Gun.RemainingBullets--;
        Gun.Reload();
        Hero.super.Activate(resuming: false, overrideRank: 1);
        Gun.ShootingHeld = true;
        App.RunFor(Hero.heroStats!.GetHeroStat(ModifierStatType.Reload_Time) + 0.1f);
        Assert.NotEmpty(heard);
        // Shots were heard while the super was active, and still the clip ends full at 100.
        Assert.Equal((100, true), (Gun.RemainingBullets, Hero.super.IsActive));
    }

    [Fact]
    public void The_opponents_game_hears_of_the_trigger_in_duels_only()
    {
        var stream = new MemoryStream();
        Gun.Write(new BinaryWriter(stream));
        Assert.Equal(0, stream.Length);
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.PVP;
        (Gun.ShootingHeld, Gun.directionParentRotation) = (true, new(0, 90, 0));
        Gun.Write(new BinaryWriter(stream));
        // The stream is rewound so that the copy reads from the first byte.
        stream.Position = 0;
        var copy = new HeroShooting();
        copy.Read(new BinaryReader(stream));
        // One byte for the trigger and three floats of four bytes for the rotation make 13; Read
        // has to take them in the order in which Write puts them.
        Assert.Equal((true, new Vector3(0, 90, 0), 13L), (copy.ShootingHeld, copy.directionParentRotation, stream.Length));
    }

    [Fact]
    public void In_a_duel_the_opponents_copy_aims_by_itself_and_hurts_this_devices_hero()
    {
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.PVP;
        Game.SetCurrentGameMode(GameMode.Pvp);
        var opponent = PhotonPlayerManager.Template.Create<PhotonPlayerManager>(new(15, 0, 0), Quaternion.Identity).heroUnit;
        opponent.InitialiseRemotePlayer(1);
        // The stats come before the vitals, because the starting health is taken from MaxHealth.
        opponent.SetStatsFromLevel(1);
        opponent.SetShipCurrentVitals(new CurrentVitals(opponent.MaxHealth));
        opponent.heroShooting.ShootingHeld = true;
        App.RunFor(3);
        Assert.Equal(Hero, opponent.heroShooting.currentTarget);
        Assert.True(Hero.CurrentHealth < Hero.MaxHealth);
        // The local gun has the opponent as its target too, but nothing here holds its trigger, so
        // the opponent stays unhurt.
        Assert.Equal(opponent.MaxHealth, opponent.CurrentHealth);
        Assert.Equal(opponent, Gun.currentTarget);
    }
}
