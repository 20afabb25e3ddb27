namespace Corvane.Tests;

public sealed class ControlLayoutTests : ItemScreenTest
{
    static Element Control(string name) => App.Scenes.Find(name)!.Get<Element>()!;

    [Fact]
    public void The_picture_is_clear_until_a_finger_brings_the_stick_and_the_buttons_and_after_the_next_key()
    {
        var vehicle = Control("vehicle").MiddlePixel;
        AssertClear();
        App.Touches.Keys.Press(Key.Space);
        App.RunFor(0.1f);
        Assert.True(ShootButton.isHeldDown);
        App.Touches.Keys.Lift(Key.Space);

        App.Touches.Press(new(800, 300)).Lift();
        App.RunFor(0.5f);
        Assert.Equal((1, 1, 1), (Control("fire").Opacity, Control("roll").Opacity, Control("hand").Opacity));
        Assert.NotEqual(vehicle, Control("vehicle").MiddlePixel);
        Assert.Equal(0, KeyOf("vehicle").Opacity);

        App.Touches.Keys.Press(Key.R);
        App.Touches.Keys.Lift(Key.R);
        App.RunFor(0.5f);
        AssertClear();

        void AssertClear() =>
            Assert.Equal((0, 0, 0, vehicle, 1), (Control("fire").Opacity, Control("roll").Opacity, Control("hand").Opacity, Control("vehicle").MiddlePixel,
                KeyOf("vehicle").Opacity));

        static Element KeyOf(string button) => Control(button).Object.Find("key")!.Get<Element>()!;
    }
}
