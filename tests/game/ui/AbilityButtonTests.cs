/*
 * Plays the ability and vehicle buttons with simulated fingers and keys and checks what the
 * abilities, the sound and the labels do in return. The constructor puts the buttons into a scene
 * object named "display", and the tests find them there by name. Input is followed by a few steps
 * before the outcome is read, because the game has to run for a press or a lift to take effect.
 * Slots count from 0 while buttons and digit keys count from 1, so slot 0 belongs to "ability 1"
 * and Digit1.
 */
using Corvane.UI;

namespace Corvane.Tests;

/// <summary>Plays the buttons of the display as thumbs and keys do.</summary>
public sealed class AbilityButtonTests : AbilityTest
{
    public AbilityButtonTests()
    {
        App.Scenes.Add(new SceneObject("display", new Element { Spot = Spot.All }).With([.. ControlParts.Abilities(), ControlParts.Vehicle()]));
        Step(2);
    }

    static Element Button(string name) => App.Scenes.Find(name)!.Get<Element>()!;

    [Fact]
    public void Each_finger_holds_its_own_ability_and_casts_it_where_it_is_lifted()
    {
        var (trap, bomber) = (Grant<Ability>("C1A1", 0), Grant<Ability>("C1A4", 1));
        var thumb = App.Touches.Press(Button("ability 1").MiddlePixel);
        Step();
        var other = App.Touches.Press(Button("ability 2").MiddlePixel);
        // A second finger on the button that the thumb already holds. Its lift below must not cast
        // the trap, because the thumb is still down.
        var third = App.Touches.Press(Button("ability 1").MiddlePixel);
        Step(2);
        Assert.True(trap.isActive && bomber.isActive);
        third.Lift();
        // A purely vertical drag gives the aim an X part, so the screen's axes are not those of
        // the world. The other finger has not moved, and its ability keeps an X of 0.
        thumb.MoveTo(thumb.PressedAt + new Vector2(0, -20));
        Step(2);
        Assert.True(trap.isActive);
        Assert.Equal(7.07f, ((TargetAbility)trap).currentPos.X, 0.1f);
        Assert.Equal(0, ((TargetAbility)bomber).currentPos.X, 0.1f);
        thumb.Lift();
        Step(2);
        // Lifting the thumb has cast the trap, which is no longer ready and counts down from 10 on
        // its button, while the bomber is still being held.
        Assert.Equal((false, false, true), (trap.isActive, trap.IsReady, bomber.isActive));
        Assert.Equal("10", Button("ability 1").Object.Find("seconds")!.Get<Label>()!.Text);
        other.Lift();
    }

    [Fact]
    public void What_is_held_too_long_is_cast_and_what_its_display_leaves_is_not()
    {
        App.Touches.Keys.Press(Key.Digit1);
        // The key stays down throughout: the ability is still held after 19 seconds and has been
        // cast by itself after 20.2.
        App.RunFor(19);
        Assert.True(Abilities.Abilities[0]!.isActive);
        App.RunFor(1.2f);
        Assert.Equal((false, false), (Abilities.Abilities[0]!.isActive, Abilities.Abilities[0]!.IsReady));

        App.Touches.Keys.Press(Key.Digit2);
        Step(2);
        // Hiding the display ends the hold as well, but without a cast, so the ability is still
        // ready afterwards.
        App.Scenes.Find("display")!.IsActive = false;
        Step(2);
        Assert.Equal((false, true), (Abilities.Abilities[1]!.isActive, Abilities.Abilities[1]!.IsReady));
    }

    /// <summary>Who casts one after the other has both keys down for a moment.</summary>
    [Fact]
    public void Two_abilities_that_slow_the_game_leave_its_sound_as_it_was()
    {
        var sounds = new SoundManager();
        Put("sounds", default, sounds);
        Grant<ForcePush>("C1A19");
        Grant<FocusEnergy>("C1A23", 1);
        Step(2);
        // That of a ride, which is not the one of the place.
        sounds.TransitionToSnapshot(SoundManager.AUDIO_SNAPSHOTS.BOSS_ROOM, 0, setContextualBackingSnapShot: false);
        foreach (var key in (Key[])[Key.Digit1, Key.Digit2])
        {
            App.Touches.Keys.Press(key);
            Step(2);
            Assert.Equal(SoundManager.AUDIO_SNAPSHOTS.SLOW_MOTION, sounds.CurrentSnapshot);
        }
        foreach (var key in (Key[])[Key.Digit1, Key.Digit2])
        {
            // This is checked before the lift, so the second round has one key up already and
            // proves that slow motion lasts while the other is held.
            Assert.Equal(SoundManager.AUDIO_SNAPSHOTS.SLOW_MOTION, sounds.CurrentSnapshot);
            App.Touches.Keys.Lift(key);
            Step(2);
        }
        // The snapshot from before both abilities has to return. Had the second one restored what
        // it found at its own start, this would be SLOW_MOTION.
        Assert.Equal((SoundManager.AUDIO_SNAPSHOTS.BOSS_ROOM, 1f), (sounds.CurrentSnapshot, App.Time.Scale));
    }

    [Fact]
    public void An_empty_slot_has_no_button()
    {
        // No step runs between the changes and the checks, so a button has to follow its slot at
        // once.
        Assert.False(Button("ability 4").IsShown);
        Abilities.ConstructAbility("C1A9", 3);
        Assert.True(Button("ability 4").IsShown);
        Abilities.TryDestroyAbility(3);
        Assert.False(Button("ability 4").IsShown);
    }

    [Fact]
    public void The_vehicle_button_tells_the_charge_in_whole_percent_and_the_ride_in_seconds()
    {
        Game.SetCurrentGameMode(GameMode.Operation);
        Assert.Equal("", Label(0));
        // The charge is cut and not rounded, so 99.9 does not pass for a full one. Both 0 and 100
        // show no text.
        Assert.Equal("57%", Label(57.6f));
        Assert.Equal("99%", Label(99.9f));
        Assert.Equal("", Label(100));
        App.Touches.Keys.Press(Key.Q);
        Step(2);
        App.Touches.Keys.Lift(Key.Q);
        Step(3);
        Assert.True(Hero.super.IsActive);
        // A charge of 0 gave an empty text above. Now that the ride is on, the same value gives
        // the seconds.
        Assert.Equal("12", Label(0));

        string Label(float charge)
        {
            Hero.super.SetSuper(charge);
            Step();
            return Button("vehicle").Object.Find("percentage")!.Get<Label>()!.Text;
        }
    }
}
