/*
 * Plays keyboard and mouse against a canvas and checks the fingers they turn into, and what a text
 * field makes of typed keys. Input goes in through App.Touches.Keys and takes effect as frames
 * run; results are read from App.Touches, from recorders that write to a shared log, or from the
 * field. Most positions rest on a canvas 1000 wide and 500 high, where the Fire panel has its
 * middle at (900, 400) and the Stick panel at (100, 400).
 */
namespace Corvane.Engine.Tests;

public class KeyTests : CanvasTest
{
    /// <summary>
    /// Several recorders may write here in one test, so the order of entries holds across elements.
    /// </summary>
    readonly List<string> log = [];

    [Fact]
    public void Keys_are_fingers_of_their_own_beside_each_other()
    {
        Add(Stick(), null, new KeyStick { Reach = 50 });
        Add(Fire(), null, new KeyTouch { Key = Key.Space }, new TouchRecorder(log));
        // Both keys belong to the stick and move one finger, number 0. Up and right together still
        // reach only 50 from the middle, not the 71 that two full pushes would add up to.
        App.Touches.Keys.Press(Key.W);
        App.Touches.Keys.Press(Key.Right);
        RunFrames(2);
        App.Touches.Keys.Press(Key.Space);
        RunFrames(1);

        var push = App.Touches.Find(0).Position - new Vector2(100, 400);
        Assert.Equal(50, push.Length(), 0.01f);
        Assert.True(push is { X: > 0, Y: < 0 });
        Assert.Equal(new Vector2(900, 400), App.Touches.Find(1).Position);

        App.Touches.Keys.Lift(Key.W);
        App.Touches.Keys.Lift(Key.Right);
        App.Touches.Keys.Lift(Key.Space);
        RunFrames(2);
        Assert.Equal(0, App.Touches.All.Length);
        // Only the Fire panel has a recorder, and finger 1 belongs to Space because the stick had
        // taken 0 before.
        Assert.Equal(["enter1", "down1", "up1", "click1"], log);
    }

    [Fact]
    public void Keys_do_not_reach_what_is_covered()
    {
        Add(Fire(), null, new KeyTouch { Key = Key.Space }, new TouchRecorder(log));
        Add(Stick(), null, new KeyStick());
        App.Touches.Keys.Press(Key.A);
        RunFrames(1);
        // The cover comes while A is held: it ends the finger on the stick and keeps Space from
        // starting one.
        var cover = Add(new Panel { Spot = Spot.All }, null, new TouchRecorder(log));
        App.Touches.Keys.Press(Key.Space);
        RunFrames(4);
        Assert.Equal(0, App.Touches.All.Length);

        cover.Object.Destroy();
        RunFrames(1);
        // The stick takes up the held A again once the cover is gone. Space, held just as long,
        // starts nothing, since its KeyTouch does not set TakesHeldKey.
        Assert.Equal(1, App.Touches.All.Length);
        Assert.DoesNotContain("down0", log);
    }

    [Fact]
    public void A_key_that_could_mean_two_buttons_presses_neither()
    {
        Add(Fire(), null, new KeyTouch { Key = Key.Enter, WantsToBeAlone = true }, new TouchRecorder(log));
        var other = Add(Stick(), null, new KeyTouch { Key = Key.Enter, WantsToBeAlone = true });
        Tap();
        Assert.Empty(log);

        // A hidden element no longer counts as a rival, so the same key now has one meaning.
        other.IsHidden = true;
        Tap();
        Assert.Contains("click0", log);

        void Tap()
        {
            App.Touches.Keys.Press(Key.Enter);
            RunFrames(1);
            App.Touches.Keys.Lift(Key.Enter);
            RunFrames(2);
        }
    }

    [Fact]
    public void What_goes_on_while_a_key_is_held_begins_when_it_comes_into_reach()
    {
        // TakesHeldKey makes the difference here: Space goes down under the cover, and its finger
        // begins only when the cover is destroyed.
        Add(Fire(), null, new KeyTouch { Key = Key.Space, TakesHeldKey = true }, new TouchRecorder(log));
        var cover = Add(new Panel { Spot = Spot.All });
        App.Touches.Keys.Press(Key.Space);
        RunFrames(2);
        Assert.Equal(0, App.Touches.All.Length);
        cover.Object.Destroy();
        RunFrames(2);
        Assert.Equal(1, App.Touches.All.Length);
        App.Touches.Keys.Lift(Key.Space);
        RunFrames(2);
        Assert.Equal(0, App.Touches.All.Length);
    }

    [Fact]
    public void The_mouse_over_the_world_fires_and_over_an_element_presses_it()
    {
        Add(Fire(), null, new KeyTouch { Key = Key.Space, TakesWorldClicks = true });
        Add(new Panel { Spot = Spot.TopLeft, Size = new(100, 100) });
        // This element covers the left half, both points below included, but is for fingers. The
        // mouse passes through it: at (300, 250) it meets the world and fires at (900, 400), at
        // (50, 50) it presses the panel there.
        Add(new Element { Spot = Spot.LeftEdge, Size = new(500, 0), TakesTouch = true, IsForFingers = true });

        Assert.Equal(new Vector2(900, 400), Press(new(300, 250)));
        Assert.Equal(new Vector2(50, 50), Press(new(50, 50)));

        Vector2 Press(Vector2 at)
        {
            App.Touches.Keys.MoveMouse(at);
            App.Touches.Keys.PressMouse();
            RunFrames(1);
            // The position has to be read before the lift, as the finger is gone two frames later.
            var found = App.Touches.Find(0).Position;
            App.Touches.Keys.LiftMouse();
            RunFrames(2);
            return found;
        }
    }

    [Fact]
    public void Aiming_brings_the_finger_to_where_the_cursor_wants_it()
    {
        // The cursor is 20 to the right of (500, 250); half of that moves the finger from 900 to
        // 910.
        Add(Fire(), null, new KeyTouch { Key = Key.Digit1, Aim = (pressed, cursor) => pressed + (cursor - new Vector2(500, 250)) / 2 });
        App.Touches.Keys.MoveMouse(new(520, 250));
        App.Touches.Keys.Press(Key.Digit1);
        RunFrames(2);
        Assert.Equal(new Vector2(910, 400), App.Touches.Find(0).Position);
    }

    [Fact]
    public void Nothing_is_aimed_at_where_the_mouse_was_left()
    {
        Add(Fire(), null, new KeyTouch { Key = Key.Digit1, Aim = (_, cursor) => cursor });
        App.Touches.Keys.MoveMouse(new(20, 250));
        // After 600 frames without a movement the cursor no longer counts, and the finger stays in
        // the middle of its button. A movement of one pixel brings the aim back, even with the key
        // already down.
        RunFrames(600);
        App.Touches.Keys.Press(Key.Digit1);
        RunFrames(2);
        Assert.Equal(new Vector2(900, 400), App.Touches.Find(0).Position);

        App.Touches.Keys.MoveMouse(new(21, 250));
        RunFrames(2);
        Assert.Equal(new Vector2(21, 250), App.Touches.Find(0).Position);
    }

    [Fact]
    public void While_a_text_field_has_the_focus_keys_only_type()
    {
        Add(Stick(), null, new KeyStick());
        var field = Add(new TextField { Spot = Spot.TopLeft, Size = new(300, 60), MaxLength = 5 });
        var sent = "";
        field.Submitted += text => sent = text;
        // A is held from before the focus, so the count of zero touches below also shows that the
        // field ends what the stick had begun.
        App.Touches.Keys.Press(Key.A);
        Tap(new(150, 30));
        Assert.True(field.HasFocus);

        App.Touches.Keys.Press(Key.W);
        App.Touches.Keys.Type("w");
        // The emoji takes two chars and would make six of the five allowed, and no half of it may
        // stay behind. "word" then loses its first letter to Home and Delete and becomes "lord".
        App.Touches.Keys.Type("ord😀");
        App.Touches.Keys.Press(Key.Home);
        App.Touches.Keys.Press(Key.Delete);
        App.Touches.Keys.Type("l");
        RunFrames(2);
        Assert.Equal("lord", field.Text);
        Assert.Equal(0, App.Touches.All.Length);

        App.Touches.Keys.Press(Key.Enter);
        // Submitting happens within the key press; no frame runs in between.
        Assert.Equal("lord", sent);
        Assert.False(field.HasFocus);
        Tap(new(150, 30));
        Tap(new(600, 300));
        Assert.False(field.HasFocus);
    }

    [Fact]
    public void The_first_key_replaces_what_was_offered_and_what_is_selected()
    {
        var field = Add(new TextField { Spot = Spot.TopLeft, Size = new(300, 60), MaxLength = 12 });
        var keys = App.Touches.Keys;
        field.Offer("ProudMass45");
        // Only the first input replaces the offer; "ika" is added to the "M".
        keys.Type("M");
        keys.Type("ika");
        Assert.Equal("Mika", field.Text);

        field.Offer("ProudMass45");
        Tap(new(20, 30));
        keys.Type("Mika");
        Assert.Equal("Mika", field.Text);

        field.Offer("ProudMass45");
        // Moving the caret accepts the offer, so Backspace takes one character and not the whole
        // text.
        keys.Press(Key.End);
        keys.Press(Key.Backspace);
        Assert.Equal("ProudMass4", field.Text);

        field.SelectAll();
        // The selection goes first, which leaves room for all 12 characters; the rest of the 16 is
        // cut off.
        keys.Type("a whole new text");
        Assert.Equal("a whole new ", field.Text);
        field.SelectAll();
        keys.Press(Key.Backspace);
        Assert.Equal("", field.Text);
    }

    static Panel Fire() => new() { Spot = Spot.BottomRight, Position = new(-50, -50), Size = new(100, 100) };
    static Panel Stick() => new() { Spot = Spot.BottomLeft, Position = new(50, -50), Size = new(100, 100) };

    static void Tap(Vector2 at)
    {
        // Press and lift come in the same frame, but a finger shows one phase a frame, so the tap
        // needs several to run its course.
        App.Touches.Press(at).Lift();
        RunFrames(3);
    }
}
