/*
 * Steers a thumbstick with simulated fingers and checks both the stick, which holds direction and
 * strength, and the Controls object, which holds the id of the finger that steers. Press and Move
 * each run one short frame, so a test can read the result right after them. Where a stick is
 * switched off or its view hidden, no frame follows, and the finger has to be let go at once.
 */
using Corvane.Engine.Tests;
using Corvane.UI;

namespace Corvane.Tests;

public sealed class ThumbstickTests : HeadlessTest
{
    readonly ThumbstickUI stick;
    readonly Controls controls = new();

    public ThumbstickTests()
    {
        // The pixel positions in the tests, such as (400, 760), are chosen for this screen.
        App.Canvas.ScreenSize = new(2220, 1080);
        var made = ControlParts.Stick();
        App.Scenes.Add(new SceneObject("controls", controls));
        App.Scenes.Add(new SceneObject("display", new Element { Spot = Spot.All }).With(made));
        stick = made.Get<ThumbstickUI>()!;
        App.RunFrame(0.01f);
    }

    float Radius => stick.thumbstickMaxMagnitude;

    static Finger Press(float x, float y)
    {
        var finger = App.Touches.Press(new(x, y));
        App.RunFrame(0.01f);
        return finger;
    }

    static void Move(Finger finger, float x, float y)
    {
        // The offset counts from where the finger came down, not from its last place, so the same
        // offset twice leaves it where it is.
        finger.MoveTo(finger.PressedAt + new Vector2(x, y));
        App.RunFrame(0.01f);
    }

    [Fact]
    public void One_finger_steers_by_where_it_came_down_and_a_second_changes_nothing()
    {
        var finger = Press(400, 760);
        Assert.Equal((0f, false), (stick.CurrentMagPercentage, stick.ExceededDeadZone));
        // Half the radius gives a strength of 0.5. Pixels count downwards and NormalizedVector
        // upwards, hence a negative y here and UnitY below.
        Move(finger, 0, -Radius / 2);
        Assert.Equal(0.5f, stick.CurrentMagPercentage, 3);
        Assert.Equal(Vector2.UnitY, stick.NormalizedVector);

        var second = Press(600, 900);
        Move(second, 90, 0);
        Assert.Equal((finger.Id, Vector2.UnitY), (controls.controlPointerID, stick.NormalizedVector));

        finger.Lift();
        App.RunFrame(0.01f);
        Assert.Equal((Controls.NoPointer, false), (controls.controlPointerID, controls.touchOnThumbstick));
        // The hero slides on the way that it had.
        Assert.Equal((0.5f, Vector2.UnitY), (MathF.Round(stick.CurrentMagPercentage, 3), stick.NormalizedVector));
    }

    [Fact]
    public void The_push_ends_at_the_radius_and_the_base_comes_after_the_finger()
    {
        var finger = Press(400, 760);
        Move(finger, 3 * Radius, 0);
        Assert.Equal(1, stick.CurrentMagPercentage);
        // A hundred frames give the base time to follow, and the wobble of one pixel makes each of
        // them a real move.
        for (var i = 0; i < 100; i++) Move(finger, 3 * Radius, i % 2);
        Assert.InRange(Vector2.Distance(stick.holder.Position, stick.thumbstick.Position), Radius, Radius + stick.dragOverMaxMag + 1);
    }

    [Fact]
    public void A_finger_far_outside_pulls_the_base_to_one_radius()
    {
        // The press alone has to pull the base and give full strength; the finger is not moved.
        Press(990, 300);
        Assert.Equal(Radius, Vector2.Distance(stick.holder.Position, stick.thumbstick.Position), 1);
        Assert.Equal(1, stick.CurrentMagPercentage);
    }

    [Fact]
    public void A_stick_that_is_taken_away_lets_go()
    {
        Press(400, 760);
        stick.Object.IsActive = false;
        Assert.Equal(Controls.NoPointer, controls.controlPointerID);
    }

    [Fact]
    public void The_stick_takes_fingers_only_while_its_view_is_there()
    {
        var made = ControlParts.Stick();
        var view = new ViewElement();
        made.Add(view);
        App.Scenes.Add(new SceneObject("other display", new Element { Spot = Spot.All, Order = 1 }).With(made));
        // Switches off the stick from the constructor, so that only the new one could take the
        // finger.
        stick.Object.IsActive = false;
        App.RunFrame(0.01f);
        Press(400, 760);
        Assert.False(controls.touchOnThumbstick);

        view.Show();
        App.RunFor(0.5f);
        // The earlier finger is still down, so each step presses a new one.
        Press(420, 760);
        Assert.True(controls.touchOnThumbstick);
        view.Hide();
        Assert.False(controls.touchOnThumbstick);
        Press(440, 760);
        Assert.False(controls.touchOnThumbstick);
    }
}
