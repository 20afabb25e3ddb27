/*
 * Presses keys on the training scene and measures what the hero does, with no call into the hero's
 * own movement or firing code. The constructor loads the scene and lets it settle; Hold and
 * Release then change the keys, and RunFor or Await lets time pass. A held key stays down across
 * runs until it is released. Distances and times are checked as ranges, because acceleration and
 * frame length move them a little.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

/// <summary>Plays the hero as a player does: by the stick and the buttons of the display, on the training ground.</summary>
public sealed class TrainingTests : HeadlessTest
{
    /// <summary>
    /// Layers and content have to be in place before the scene that uses them is loaded, and the
    /// short run lets its objects start.
    /// </summary>
    public TrainingTests()
    {
        WorldLayers.Define();
        App.Load(typeof(HeroUnit).Assembly);
        App.Scenes.Load("Training");
        App.RunFor(0.2f);
    }

    static HeroUnit Hero => HeroManager.localHero!;
    static HeroShooting Gun => Hero.heroShooting;
    static Vector3 Position => Hero.Place.Position;
    static int Clip => Hero.heroStats!.ClipSize;

    static void Hold(params ReadOnlySpan<Key> keys)
    {
        foreach (var key in keys) App.Touches.Keys.Press(key);
    }

    static void Release(params ReadOnlySpan<Key> keys)
    {
        foreach (var key in keys) App.Touches.Keys.Lift(key);
    }

    /// <summary>Runs until something has happened; fails when it takes too long.</summary>
    static float Await(Func<bool> condition, float longest = 10)
    {
        var start = App.Time.Now;
        while (!condition())
        {
            Assert.True(App.Time.Now - start < longest, "It never happened");
            App.RunFrame(1 / 60f);
        }
        return (float)(App.Time.Now - start);
    }

    /// <summary>
    /// The camera looks at the ground from a corner, so up on the screen is a yaw of 45 and the
    /// other keys follow in quarter turns. The frame rates differ to show that the distance does
    /// not depend on them.
    /// </summary>
    [Theory]
    [InlineData(Key.W, 45, 60)]
    [InlineData(Key.D, 135, 30)]
    [InlineData(Key.S, 225, 144)]
    [InlineData(Key.A, 315, 60)]
    public void The_hero_runs_where_the_stick_points_on_the_screen_and_slides_to_a_halt(Key key, float yaw, int frameRate)
    {
        var start = Position;
        Hold(key);
        App.RunFor(0.5f, 1f / frameRate);
        var way = Position - start;
        Assert.InRange(way.Length(), 12, 15.5f);
        Assert.InRange(Turn.Difference(yaw, Turn.YawOf(way)), -1, 1);

        Release(key);
        App.RunFor(0.5f, 1f / frameRate);
        var halted = Position;
        // This is how far the hero slides after the key is let go, on top of the way it ran.
        Assert.InRange((halted - start).Length() - way.Length(), 2, 5);
        App.RunFor(0.2f);
        // X alone is enough here, because each of the four directions is diagonal and changes it.
        Assert.Equal(halted.X, Position.X, 3);
    }

    /// <summary>Enter opens the chat, and here there is none.</summary>
    [Fact]
    public void On_the_training_ground_there_is_nobody_to_talk_to()
    {
        Hold(Key.Enter);
        App.RunFor(0.1f);
        Release(Key.Enter);
        App.RunFor(0.5f);
        // If Enter had opened a field for text, it would swallow this key and the hero would stand
        // still.
        Hold(Key.W);
        var start = Position;
        App.RunFor(0.5f);
        Assert.NotEqual(start, Position);
    }

    [Fact]
    public void Operations_can_be_looked_at_there_but_not_begun()
    {
        (Key, viewName)[] way = [(Key.O, viewName.riftEntryView), (Key.Enter, viewName.riftDetailScreen), (Key.Enter, viewName.riftDetailScreen)];
        // The second Enter is the attempt to begin, and has to leave the same view open.
        foreach (var (key, view) in way)
        {
            Hold(key);
            Release(key);
            App.RunFor(1);
            Assert.Equal(view, ViewManager.instance.CurrentView!.name);
        }
    }

    [Fact]
    public void The_hero_stops_at_the_water_and_comes_away_again()
    {
        // Straight to the north, where the land ends at 38.
        PhotonManager.localPlayer!.Place.Position = new(-4, 0, 20);
        // Yaws of 45 and 315 together make 0, which is straight towards +Z.
        Hold(Key.W, Key.A);
        App.RunFor(4);
        var shore = Position;
        Assert.InRange(shore.Z, 33, 37.5f);
        // Nor does a roll lead into it.
        Hold(Key.Shift);
        App.RunFor(1);
        Assert.InRange(Vector3.Distance(shore, Position), 0, 1);
        // A height near 0 shows that the hero stands on land and has not sunk.
        Assert.InRange(Position.Y, -0.01f, 0.01f);
        Release(Key.W, Key.A, Key.Shift);
        Hold(Key.S);
        App.RunFor(0.5f);
        Assert.InRange(Vector3.Distance(shore, Position), 10, 16);
    }

    [Fact]
    public void Running_at_the_shore_at_an_angle_leads_along_it()
    {
        PhotonManager.localPlayer!.Place.Position = new(-4, 0, 20);
        Hold(Key.W);
        App.RunFor(1);
        var start = Position;
        App.RunFor(0.5f);
        // Running into the shore at 45 degrees keeps the part along it: of the 12 to 15.5 units of
        // half a second, about 8.5 to 11 remain.
        Assert.InRange(Position.X - start.X, 7, 14);
        Assert.InRange(MathF.Abs(Position.Z - start.Z), 0, 1);
        // To the corner, and no further.
        App.RunFor(6);
        Assert.InRange(Position.X, 43, 47.9f);
        Assert.InRange(Position.Y, -0.01f, 0.01f);
    }

    [Fact]
    public void Even_a_long_frame_does_not_carry_the_hero_into_the_water()
    {
        Hold(Key.W);
        // In a frame of 0.2 seconds the hero covers some 5 or 6 units, enough to jump over a
        // narrow barrier if the way were not checked.
        App.RunFor(6, 0.2f);
        Release(Key.W);
        App.RunFor(1, 0.2f);
        Assert.InRange(Position.Y, -0.01f, 0.01f);
    }

    [Fact]
    public void While_fire_is_held_the_hero_turns_to_the_nearest_target_hurts_it_and_goes_slowly()
    {
        var nearest = Gun.currentTarget!;
        Assert.Equal(14, nearest.transform.Position.X);
        var health = nearest.CurrentHp;
        var start = Position;
        Hold(Key.Space, Key.D);
        App.RunFor(0.5f);
        var looks = Hero.character.CharacterAnimation.Place.Yaw;
        // D is held, yet the figure faces the target within six degrees: looking and walking are
        // separate while firing.
        Assert.InRange(Turn.Difference(Turn.YawOf(nearest.transform.Position - Position), looks), -6, 6);
        // Without fire the same half second covers 12 to 15.5 units.
        Assert.InRange(Vector3.Distance(start, Position), 3, 6);
        Assert.True(nearest.CurrentHp < health);
    }

    [Fact]
    public void An_empty_clip_fills_itself_and_the_gun_goes_on()
    {
        var (fired, reloaded) = (0, 0);
        Action<HeroUnit, bool> fire = (_, _) => fired++, reload = (_, _) => reloaded++;
        HeroShooting.SE_HeroWeaponFired += fire;
        HeroShooting.SE_HeroWeaponReloaded += reload;
        Hold(Key.Space);
        var seconds = Await(() => Gun.RemainingBullets == 0, 20);
        Assert.Equal(Clip, fired);
        // The first shot leaves at once, so a clip takes one interval fewer than it has bullets:
        // ten bullets would need nine.
        Assert.Equal((Clip - 1) / Hero.heroStats!.FireRate, seconds, 0.6f);

        seconds = Await(() => Gun.RemainingBullets > 0);
        Assert.Equal(Hero.heroStats.ReloadTime, seconds, 0.1f);
        Assert.Equal((Clip, 1), (Gun.RemainingBullets, reloaded));
        App.RunFor(1);
        Assert.True(fired > Clip);
        // These events are static, so the handlers would outlive the test and count shots of later
        // ones.
        HeroShooting.SE_HeroWeaponFired -= fire;
        HeroShooting.SE_HeroWeaponReloaded -= reload;
    }

    [Fact]
    public void A_pause_in_firing_reloads_and_a_shot_breaks_the_reload_off()
    {
        Hold(Key.Space);
        Await(() => Gun.RemainingBullets == Clip - 2);
        Release(Key.Space);
        // The reload starts about one second after the last shot.
        Assert.InRange(Await(() => Gun.IsReloading), 0.9f, 1.1f);
        Hold(Key.Space);
        Await(() => !Gun.IsReloading, 0.2f);
        // The shot that breaks the reload off uses one more bullet, and the unfinished reload has
        // given none back.
        Assert.Equal(Clip - 3, Gun.RemainingBullets);
        App.RunFor(0.1f);
        Assert.InRange(Gun.RemainingBullets, Clip - 4, Clip - 3);
    }

    [Fact]
    public void A_roll_takes_the_hero_far_and_starts_the_reload_anew()
    {
        Hold(Key.D);
        App.RunFor(0.1f);
        Release(Key.D);
        Hold(Key.Space);
        Await(() => Gun.RemainingBullets == Clip - 1);
        Release(Key.Space);
        Await(() => Gun.IsReloading);
        // With 0.7 of the reload done and 0.6 seconds to come, the first reload would be over by
        // the check as long as ReloadTime is below 2 seconds.
        App.RunFor(Hero.heroStats!.ReloadTime * 0.7f);
        var start = Position;
        Hold(Key.Shift);
        Release(Key.Shift);
        App.RunFor(0.6f);
        Assert.InRange(Vector3.Distance(start, Position), 20, 24);
        // The first reload would have been over by now.
        Assert.True(Gun.IsReloading);
        Assert.Equal(Clip - 1, Gun.RemainingBullets);
    }
}
