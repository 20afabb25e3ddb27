/*
 * Checks how the controls on the screen get along with keys, touch and mouse. The first two tests
 * switch between fingers and keys and look at what is visible and in reach. The last one lays a
 * pad's action button over several views and screen sizes and counts that each kind of input gets
 * through to it. Waits after the input leave time for fades and moves to end.
 */
using Corvane.UI;

namespace Corvane.Tests;

public sealed class ControlLayoutTests : ItemScreenTest
{
    static Keys Keys => App.Touches.Keys;

    static Element Control(string name) => App.Scenes.Find(name)!.Get<Element>()!;

    [Fact]
    public void The_picture_is_clear_until_a_finger_brings_the_stick_and_the_buttons_and_after_the_next_key()
    {
        // The place is taken before any touch, since the button moves when a finger brings the
        // other controls and has to be back here after the next key.
        var vehicle = Control("vehicle").MiddlePixel;
        AssertClear();
        Keys.Press(Key.Space);
        App.RunFor(0.1f);
        Assert.True(ShootButton.isHeldDown);
        Keys.Lift(Key.Space);

        App.Touches.Press(new(800, 300)).Lift();
        App.RunFor(0.5f);
        Assert.Equal((1, 1, 1), (Control("fire").Opacity, Control("roll").Opacity, Control("hand").Opacity));
        Assert.NotEqual(vehicle, Control("vehicle").MiddlePixel);
        Assert.Equal(0, KeyOf("vehicle").Opacity);

        Keys.Press(Key.R);
        Keys.Lift(Key.R);
        App.RunFor(0.5f);
        AssertClear();

        void AssertClear() =>
            Assert.Equal((0, 0, 0, vehicle, 1), (Control("fire").Opacity, Control("roll").Opacity, Control("hand").Opacity, Control("vehicle").MiddlePixel,
                KeyOf("vehicle").Opacity));

        static Element KeyOf(string button) => Control(button).Object.Find("key")!.Get<Element>()!;
    }

    [Fact]
    public void Keys_steer_wherever_a_finger_has_left_the_stick()
    {
        var controls = Put("controls", default, new Controls()).Get<Controls>()!;
        foreach (var button in (ReadOnlySpan<string>)["chat", nameof(viewName.emoteView)])
        {
            // The finger goes down at the left edge, at the height of the button, so the stick is
            // left in an awkward spot before W has to take hold of it.
            App.Touches.Press(Control(button).MiddlePixel with { X = 1 }).Lift();
            App.RunFor(0.1f);
            Keys.Press(Key.W);
            App.RunFor(0.1f);
            Assert.True(controls.touchOnThumbstick, $"The stick is out of reach beside {button}");
            Keys.Lift(Key.W);
            App.RunFor(0.1f);
        }
    }

    [Theory]
    [InlineData(900, 1000)]
    [InlineData(1280, 1024)]
    [InlineData(1024, 768)]
    [InlineData(1280, 800)]
    [InlineData(1280, 720)]
    [InlineData(1600, 720)]
    public void On_every_screen_a_pad_is_used_by_key_touch_and_mouse_and_the_hero_rolls(int width, int height)
    {
        App.Canvas.ScreenSize = new(width, height);
        // Without a cooldown the hero can roll again in the next view straight away.
        Hero.baseRollCooldown = 0;
        // An empty slot has no button, so all four are filled to have the ability buttons on the
        // screen too.
        for (var slot = 0; slot < 4; slot++) Hero.heroAbilities.ConstructAbility("C1A1", slot);
        var times = 0;
        var pad = InteractiveItem.Build(4, new InteractiveAction { title = "Select" }).Get<InteractiveItem>()!;
        pad.Actions[0].action.Add(() => times++);
        foreach (var view in ViewPart.OverPlay)
        {
            Open(view);
            pad.InvokeTriggerEnter();
            App.RunFor(0.3f);
            var button = App.Scenes.FindAll<ActionButton>().Single().Get<Element>()!.MiddlePixel;
            times = 0;
            Finger? finger = null;
            Do(() => finger = App.Touches.Press(button), () => finger!.Lift());
            Do(() => Keys.Press(Key.E), () => Keys.Lift(Key.E));
            Keys.MoveMouse(button);
            Do(Keys.PressMouse, Keys.LiftMouse);
            // One use each by finger, key and mouse makes 3. The view is compared with itself just
            // to be named when this fails.
            Assert.Equal((view, 3), (view, times));

            // The check takes the place of the lift, so it runs 0.1 seconds after the press with
            // Shift still down.
            Do(() => Keys.Press(Key.Shift), () => Assert.True(Hero.isRolling, $"No roll in {view}"));
            Keys.Lift(Key.Shift);
        }

        static void Do(Action press, Action lift)
        {
            press();
            App.RunFor(0.1f);
            lift();
            App.RunFor(0.3f);
        }
    }
}
