/*
 * Checks how the hero rolls, teleports, is thrown and walks by stick, on the field that the base
 * class sets up anew for every test case. A test gives the hero an order, lets game time pass
 * through App.RunFor, App.RunFrame or Step, and asserts shortly before and shortly after a timer
 * should end. The sums of those waits carry the meaning, so a changed duration in the game means
 * moving the waits with it.
 */
using Corvane.UI;

namespace Corvane.Tests;

public class HeroMoveTests : HeroTest
{
    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void A_roll_goes_as_far_at_every_frame_rate(int frames)
    {
        App.RunFrame(1f / frames);
        Hero.Roll();
        Assert.True(Hero.isRolling);
        Assert.True(Hero.isInvunerable);
        // Invulnerability has to be over 0.3 s into the roll and the roll itself after 0.8 s,
        // whatever the frame length; the distance is then compared to one decimal place.
        App.RunFor(0.3f, 1f / frames);
        Assert.False(Hero.isInvunerable);
        App.RunFor(0.5f, 1f / frames);
        Assert.False(Hero.isRolling);
        Assert.Equal(22, Player.Place.Position.Z, 1);
    }

    [Fact]
    public void A_charge_to_roll_comes_back_after_the_cooldown()
    {
        Hero.Roll();
        App.RunFor(0.6f);
        Assert.False(Hero.CanRoll);
        // 0.6 + 2.3 = 2.9 s is too early and 3.1 s is enough, so the cooldown has to end between
        // the two.
        App.RunFor(2.3f);
        Assert.False(Hero.CanRoll);
        App.RunFor(0.2f);
        Assert.True(Hero.CanRoll);
        // Five more seconds must not pile up a second charge.
        App.RunFor(5);
        Assert.Equal(1, Hero.CurrentRollCount);
    }

    [Fact]
    public void A_teleport_hides_the_hero_until_it_arrives_and_can_revive_it()
    {
        var arrived = false;
        Hero.Die();
        Hero.Teleport(new Vector3(20, 0, 5), 0.5f, reviveOnFinish: true, () => arrived = true);
        // The position changes at once, while the revival and the visible character wait for the
        // 0.5 s to pass.
        Assert.Equal(new Vector3(20, 0, 5), Hero.Place.Position);
        Assert.False(Hero.character.Object.IsActive);
        App.RunFor(0.4f);
        Assert.True(Hero.IsDead);
        App.RunFor(0.2f);
        Assert.True(arrived);
        Assert.True(Hero.CanMove);
        Assert.True(Hero.character.Object.IsActive);
        Assert.True(Hero.cc.IsOn);
    }

    [Fact]
    public void Of_two_teleports_the_later_one_holds_the_hero()
    {
        Hero.Teleport(new Vector3(20, 0, 5), 0.5f, reviveOnFinish: false);
        App.RunFor(0.3f);
        Hero.Teleport(new Vector3(-20, 0, 5), 0.5f, reviveOnFinish: false);
        // At 0.6 s the first teleport's time has run out, but the second lasts from 0.3 to 0.8 s,
        // so the end of the first must not free the hero.
        App.RunFor(0.3f);
        Assert.False(Hero.CanMove);
        App.RunFor(0.3f);
        Assert.True(Hero.CanMove);
        Assert.Equal(-20, Hero.Place.Position.X);
    }

    [Fact]
    public void An_instant_teleport_is_over_with_the_frame()
    {
        Hero.InstantTeleport(new Vector3(7, 0, 0));
        Assert.False(Hero.CanMove);
        Step();
        Assert.True(Hero.CanMove);
        Assert.Equal(7, Hero.Place.Position.X);
    }

    [Fact]
    public void A_thrown_hero_lands_on_the_ground()
    {
        // The target at X 300 and height 8 lies beyond the ground, so the hero has to come down at
        // height 0 near the edge instead.
        Hero.JumpToLocation(new Vector3(300, 8, 0), 5, 1, 0.6f);
        App.RunFor(0.3f);
        Assert.False(Hero.CanMove);
        Assert.True(Hero.Place.Position.Y > 3);
        App.RunFor(0.4f);
        Assert.True(Hero.CanMove);
        Assert.Equal(0, Hero.Place.Position.Y);
        Assert.InRange(Hero.Place.Position.X, 95, 100);
    }

    [Fact]
    public void A_companion_goes_only_where_it_can_stand()
    {
        var robot = Put("robot", new Vector3(5, 0, 5), new Walker()).Get<Walker>()!;
        var arrivals = 0;
        // Where the robot cannot stand it stays put and the callback comes at once; on good ground
        // it moves at once and the callback comes after the second given.
        Hero.TeleportNavMeshAgent(robot, new Vector3(500, 0, 0), 1, () => arrivals++);
        Assert.Equal((1, new Vector3(5, 0, 5)), (arrivals, robot.Place.Position));
        Hero.TeleportNavMeshAgent(robot, new Vector3(-10, 0, 0), 1, () => arrivals++);
        Assert.Equal((1, new Vector3(-10, 0, 0)), (arrivals, robot.Place.Position));
        App.RunFor(1.1f);
        Assert.Equal(2, arrivals);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_hero_runs_while_the_stick_is_held_and_slides_to_a_halt(bool byMouse)
    {
        App.Canvas.ScreenSize = new(2220, 1080);
        var (controls, presses, releases) = (new Controls(), 0, 0);
        controls.on_press += () => presses++;
        controls.on_release += () => releases++;
        // With the mouse the component is switched off and Run calls PCControls by hand before
        // each frame, so one input path drives the hero at a time.
        Put("controls", default, controls).Get<Controls>()!.IsEnabled = !byMouse;
        App.Scenes.Add(new SceneObject("display", new Element { Spot = Spot.All }).With(ControlParts.Stick()));
        Step();

        App.Touches.Keys.MoveMouse(new(400, 760));
        App.Touches.Keys.PressMouse();
        Run(2);
        App.Touches.Keys.MoveMouse(new(400, 600));
        Run(30);
        var reached = Player.Place.Position;
        Assert.True(reached.X > 5 && reached.Z > 5);
        App.Touches.Keys.LiftMouse();
        Run(240);
        Assert.Equal((1, 1, false, 0f), (presses, releases, controls.validInput, controls.speed));
        // The last drag outlives the release: 600 - 760 = -160, measured from where the press
        // began.
        Assert.Equal((new Vector2(400, 760), new Vector2(0, -160), -Vector3.UnitY), (controls.startPos, controls.shotDir, controls.shotDirN));

        void Run(int frames)
        {
            for (; frames > 0; frames--)
            {
                if (byMouse) controls.PCControls();
                App.RunFrame(1 / 60f);
            }
        }
    }
}
