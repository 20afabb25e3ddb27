/*
 * Presses, moves and lifts fingers on a canvas and checks their phases, their ids and the order in
 * which elements hear of them. Calls on a finger only take effect when a frame runs, so the tests
 * alternate between input and RunFrames. Recorders write events into the shared log; Taken reads
 * and empties it, while Next runs a frame and lists the fingers themselves. Target is a square of
 * 200 around (500, 250), which covers 400 to 600 across.
 */
namespace Corvane.Engine.Tests;

public class TouchTests : CanvasTest
{
    readonly List<string> log = [];

    [Fact]
    public void A_finger_shows_one_phase_a_frame_and_its_end_for_one()
    {
        var finger = App.Touches.Press(new(10, 10));
        Assert.Equal("", Listed());
        // Move and lift are both asked for before the first frame, yet neither is lost: they wait
        // their turn, one phase a frame.
        finger.MoveTo(new(20, 10));
        finger.Lift();
        Assert.Equal("0 Began 10", Next());
        Assert.Equal("0 Moved 20", Next());
        Assert.Equal("0 Ended 20", Next());
        Assert.Equal("", Next());
        // Even with no finger left, Find answers with the phase Began, so a phase alone does not
        // show that a finger is there.
        Assert.Equal(TouchPhase.Began, App.Touches.Find(0).Phase);
    }

    [Fact]
    public void A_new_finger_takes_the_lowest_free_id()
    {
        // ToArray makes the presses happen here and once; the lazy query would press again each
        // time it was read. Each finger's x equals its id.
        var fingers = Enumerable.Range(0, 3).Select(i => App.Touches.Press(new(i, 0))).ToArray();
        RunFrames(1);
        fingers[1].Lift();
        Assert.Equal("0 Still 0, 1 Ended 1, 2 Still 2", Next());
        // The x of 7 tells the new finger from the old one, which had the same id 1.
        App.Touches.Press(new(7, 0));
        Assert.Equal("0 Still 0, 1 Began 7, 2 Still 2", Next());
    }

    /// <summary>Whatever their ids are: a button that is held again would take the end of the last touch for that of the new one.</summary>
    [Fact]
    public void A_finger_is_up_before_the_next_one_is_down()
    {
        Add(Target(), null, new TouchRecorder(log));
        var finger = App.Touches.Press(new(500, 250));
        RunFrames(1);
        foreach (var expected in (string[])["up0,click0,enter1,down1", "up1,click1,enter0,down0"])
        {
            // Clears what the first press wrote before the loop, so that only this change of
            // fingers is compared.
            Taken();
            finger.Lift();
            // The old finger still holds its id when the new one comes, so the ids swap between 0
            // and 1 on each round.
            finger = App.Touches.Press(new(500, 250));
            RunFrames(1);
            Assert.Equal(expected, Taken());
        }
    }

    [Fact]
    public void A_dragged_finger_is_released_clicked_and_ended_in_this_order()
    {
        Add(Target(), null, new DragRecorder(log));
        var finger = App.Touches.Press(new(500, 250));
        RunFrames(1);
        // At 530 the finger is still over the button, which is why a click comes along with the
        // drag.
        finger.MoveTo(new(530, 250));
        RunFrames(1);
        finger.Lift();
        RunFrames(1);
        Assert.Equal("enter0,down0,drag0,up0,click0,end0", Taken());
    }

    [Fact]
    public void A_tap_at_the_edge_of_a_button_that_gives_way_counts()
    {
        var ground = Add(new Panel { Spot = Spot.All });
        var button = Target();
        ground.Object.With(new SceneObject("button", button, new TouchRecorder(log)));
        RunFrames(1);
        // The press is 2 inside the edge, at 598. Scaled to 0.9 the button ends at 590, so the
        // finger is then over the ground, yet neither an exit nor a lost click may follow.
        var finger = App.Touches.Press(button.MiddlePixel + new Vector2(button.Size.X / 2 - 2, 0));
        RunFrames(1);
        button.Place.LocalScale = new(0.9f);
        RunFrames(1);
        finger.Lift();
        RunFrames(1);
        Assert.Equal("enter0,down0,up0,click0", Taken());
    }

    [Fact]
    public void The_pressed_element_keeps_the_finger_while_others_can_be_found_under_it()
    {
        Add(Target(), null, new DragRecorder(log));
        var slot = Add(new Panel { Spot = Spot.TopLeft, Size = new(100, 100) });
        var finger = App.Touches.Press(new(500, 250));
        RunFrames(1);
        finger.MoveTo(new(50, 50));
        RunFrames(1);
        // Under follows the finger to the slot while drag and release still go to the pressed
        // element. No click comes, because the lift is outside it.
        Assert.Equal(slot, finger.Under);
        finger.Lift();
        RunFrames(1);
        Assert.Equal("enter0,down0,exit0,drag0,up0,end0", Taken());
    }

    [Theory]
    [InlineData("hidden")]
    [InlineData("inactive")]
    [InlineData("focus")]
    public void A_release_comes_whatever_happened_meanwhile(string what)
    {
        var target = Add(Target(), null, new TouchRecorder(log));
        var finger = App.Touches.Press(new(500, 250));
        RunFrames(1);
        if (what == "hidden") target.IsHidden = true;
        if (what == "inactive") target.Object.IsActive = false;
        // LiftAll stands in for the lift when the focus is lost. In all three cases the element
        // hears an up but no click.
        if (what == "focus") App.Touches.LiftAll(); else finger.Lift();
        RunFrames(2);
        Assert.Equal("enter0,down0,up0", Taken());
    }

    [Fact]
    public void A_scroll_view_takes_drags_from_buttons_but_not_from_what_drags_itself()
    {
        var view = Add(new ScrollView { Size = new(200, 200) });
        var content = Add(new Element { Spot = Spot.TopEdge, Size = new(0, 600) }, view.Object);
        Add(new Panel { Spot = Spot.Top, Size = new(200, 300) }, content.Object, new TouchRecorder(log));
        Add(new Panel { Spot = Spot.Bottom, Size = new(200, 300) }, content.Object, new DragRecorder(log));

        // The finger goes up by 100 and the content follows by as much. The button under it gets
        // an up without a click, so scrolling presses nothing.
        Drag(new(500, 300), new(500, 250), new(500, 200));
        Assert.Equal("enter0,down0,up0,exit0", Taken());
        Assert.Equal(100, view.Offset.Y, 0.01f);

        // Sideways it cannot scroll, and so takes nothing.
        Drag(new(500, 200), new(560, 200));
        Assert.Equal("enter0,down0,up0,click0", Taken());

        view.Progress = Vector2.One;
        // The content is 600 high in a view of 200, so the end lies at 400 and the lower panel,
        // which drags itself, is under the finger.
        Assert.Equal(400, view.Offset.Y, 0.01f);
        Drag(new(500, 300), new(500, 250));
        Assert.Equal("enter0,down0,drag0,up0,click0,end0", Taken());
        Assert.Equal(400, view.Offset.Y, 0.01f);
    }

    [Fact]
    public void A_touch_falls_through_what_is_hidden_clipped_or_takes_none()
    {
        var target = Add(Target());
        var cover = Add(new Panel { Spot = Spot.All, Order = 1 });
        Assert.Equal(cover, App.Canvas.Under(new(500, 250)));
        cover.IsTouchable = false;
        Assert.Equal(target, App.Canvas.Under(new(500, 250)));
        (cover.IsTouchable, cover.IsHidden) = (true, true);
        Assert.Equal(target, App.Canvas.Under(new(500, 250)));
        target.ClipsChildren = true;
        // The child reaches from 50 to 950, but its parent clips it to 400 to 600, so nothing is
        // found at 100.
        Add(new Panel { Size = new(900, 20) }, target.Object);
        Assert.Null(App.Canvas.Under(new(100, 250)));
    }

    static Panel Target() => new() { Size = new(200, 200) };

    void Drag(params Vector2[] way)
    {
        var finger = App.Touches.Press(way[0]);
        RunFrames(1);
        foreach (var point in way[1..])
        {
            finger.MoveTo(point);
            // A frame for each point makes every one a movement of its own.
            RunFrames(1);
        }
        // Resting before the lift, the content does not glide on.
        foreach (var view in App.Scenes.FindAll<ScrollView>()) view.HasInertia = false;
        finger.Lift();
        RunFrames(2);
    }

    string Next()
    {
        RunFrames(1);
        return Listed();
    }

    static string Listed() => string.Join(", ", App.Touches.All.ToArray().Select(touch => $"{touch.Id} {touch.Phase} {touch.Position.X}"));

    string Taken()
    {
        // Joined before the clear, as the log is emptied for the next step.
        var taken = string.Join(',', log);
        log.Clear();
        return taken;
    }
}
