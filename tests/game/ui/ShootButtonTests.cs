/*
 * Holds and lifts the space key against a fire button and reads the static ShootButton.isHeldDown
 * after each stretch of simulated time.
 */
using Corvane.Engine.Tests;
using Corvane.UI;

namespace Corvane.Tests;

public sealed class ShootButtonTests : HeadlessTest
{
    readonly SceneObject button = ControlParts.Fire();

    public ShootButtonTests()
    {
        App.Scenes.Add(new SceneObject("display", new Element { Spot = Spot.All }).With(button));
        App.RunFrame(0.01f);
    }

    [Fact]
    public void After_a_release_the_button_rests_for_half_a_second_and_then_takes_the_finger_that_waits()
    {
        App.Touches.Keys.Press(Key.Space);
        App.RunFor(0.1f);
        Assert.True(ShootButton.isHeldDown);
        App.Touches.Keys.Lift(Key.Space);
        App.RunFor(0.1f);
        Assert.False(ShootButton.isHeldDown);
        // This press comes 0.1 s after the release. It does not count yet at 0.4 s, but does at
        // 0.6 s without being repeated.
        App.Touches.Keys.Press(Key.Space);
        App.RunFor(0.3f);
        Assert.False(ShootButton.isHeldDown);
        App.RunFor(0.2f);
        Assert.True(ShootButton.isHeldDown);
    }

    [Fact]
    public void A_button_that_disappears_under_the_finger_fires_no_longer()
    {
        App.Touches.Keys.Press(Key.Space);
        App.RunFor(0.1f);
        // No frame runs before the check, so switching the button off must itself let go.
        button.IsActive = false;
        Assert.False(ShootButton.isHeldDown);
    }
}
