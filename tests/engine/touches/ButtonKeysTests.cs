/*
 * Steers a canvas with arrow keys and Enter and checks which button ends up chosen or clicked.
 * Each test builds a small screen with ButtonKeys on its root, runs a frame so that the elements
 * get their places, and then sends keys one by one through Tap. AddButton gives a button's object
 * the same name that its click writes into the list, so results can be compared by name, either
 * from the clicks or from what the keys have chosen.
 */
namespace Corvane.Engine.Tests;

public sealed class ButtonKeysTests : CanvasTest
{
    /// <summary>
    /// xUnit builds a new instance for each case, so the list starts empty every time.
    /// </summary>
    readonly List<string> clicked = [];

    // Two rows with a wide button below, and far below them one that has to be scrolled to.
    [Theory]
    [InlineData("", "Down", "a")]
    [InlineData("", "Down Right", "b")]
    [InlineData("", "Down Down Right Up Left", "a")]
    [InlineData("", "Down Right Down Down", "wide")]
    [InlineData("", "Down Down Down Down", "far")]
    [InlineData("", "Down Left Up", "a")]
    [InlineData("d", "Right", "d")]
    [InlineData("d", "Left", "c")]
    [InlineData("d", "Up", "d")]
    [InlineData("wide", "Right", "wide")]
    public void Arrows_lead_to_what_lies_there_and_begin_at_what_Enter_presses_anyway(string main, string way, string expected)
    {
        var screen = Add(new Panel { Spot = Spot.All }, null, new ButtonKeys()).Object;
        var view = Add(new ScrollView { Spot = Spot.All }, screen);
        // The page is 1000 high, so "far" at 800 is out of view at first and can be pressed only
        // if the keys scroll to it.
        var page = Add(new Element { Spot = Spot.TopEdge, Size = new(0, 1000) }, view.Object).Object;
        // Only the button named by main answers Enter by itself; with an empty main none does. The
        // way "Down Down Right Up Left" runs a, c, d, b, a. With "d" as the main one, Left ends on
        // c, while Up and Right end on d.
        foreach (var (name, area) in new (string, Rect)[] { ("a", new(100, 50, 200, 80)), ("b", new(400, 50, 200, 80)), ("c", new(100, 150, 200, 80)),
            ("d", new(400, 150, 200, 80)), ("wide", new(100, 300, 500, 80)), ("far", new(100, 800, 200, 80)) })
            AddButton(name, area, page, name == main ? [new KeyTouch { Key = Key.Enter }] : []);
        RunFrames(1);
        foreach (var key in way.Split(' ')) Tap(Enum.Parse<Key>(key));
        Tap(Key.Enter);
        // The whole list is compared, so a second click fails as well as a wrong one.
        Assert.Equal([expected], clicked);
    }

    // Four things in two columns, a tall button beside them and a main one that stands lower.
    [Theory]
    [InlineData(2, "Right Right", 1, "tall")]
    [InlineData(2, "Right Right Up", 1, "tall")]
    [InlineData(2, "Right Right Down", 1, "main")]
    [InlineData(2, "Right Right Left", 1, null)]
    [InlineData(2, "Right Right Left Left Down", 2, null)]
    [InlineData(0, "Right Right Right Right", 3, "tall")]
    [InlineData(0, "Right Up", 1, "tall")]
    public void Past_the_side_of_a_list_lies_what_stands_there_and_whoever_comes_back_goes_on_in_the_list(int columns, string way, int expected, string? chosen)
    {
        var screen = Add(new Panel { Spot = Spot.All }, null, new ButtonKeys()).Object;
        var current = 0;
        // The two lambdas share the local current: the list reads its place from it and writes the
        // new one back. With two columns, 0 and 1 stand above 2 and 3; with none, Right counts on
        // through 1, 2 and 3 before it leaves for "tall".
        var list = Add(new Element { Spot = Spot.TopLeft, Size = new(200, 200) }, screen,
            new ArrowKeys(() => columns, () => current, () => 4, index => current = index));
        for (var i = 0; i < 4; i++) AddButton($"{i}", new(i % 2 * 100, i / 2 * 100, 100, 100), list.Object);
        AddButton("tall", new(400, 0, 100, 200), screen);
        AddButton("main", new(400, 300, 100, 80), screen);
        RunFrames(1);
        foreach (var key in way.Split(' ')) Tap(Enum.Parse<Key>(key));
        // Chosen is null while the place is in the list itself. In "Right Right Left Left Down"
        // the keys go to 1, out to "tall", back to 1, then to 0 and down to 2.
        Assert.Equal((expected, chosen), (current, App.Touches.Keys.Chosen?.Object.Name));
    }

    [Fact]
    public void On_a_slider_left_and_right_set_it_and_Enter_does_not()
    {
        var screen = Add(new Panel { Spot = Spot.All }, null, new ButtonKeys()).Object;
        var slider = new Slider { Spot = Spot.TopLeft, Size = new(300, 60), Value = 0.8f };
        Add(slider, screen);
        AddButton("below", new(0, 100, 300, 80), screen);
        RunFrames(1);
        // Two steps left and one right bring 0.8 to 0.7, a tenth each. The first Enter falls on
        // the slider and must change nothing; the second comes after Down and clicks "below".
        foreach (var key in new[] { Key.Down, Key.Left, Key.Left, Key.Enter, Key.Right, Key.Down, Key.Enter }) Tap(key);
        Assert.Equal(0.7f, slider.Value, 3);
        Assert.Equal(["below"], clicked);
    }

    [Fact]
    public void A_screen_remembers_its_place_a_box_does_not_and_the_mouse_takes_over()
    {
        var screen = Add(new Panel { Spot = Spot.All }, null, new ButtonKeys()).Object;
        AddButton("below", new(100, 100, 200, 80), screen);
        var view = new ViewElement();
        var box = Add(new Panel { Spot = Spot.All }, null, view, new ButtonKeys { IsBox = true }).Object;
        AddButton("in box", new(100, 100, 200, 80), box);
        RunFrames(1);
        Tap(Key.Down);
        // The second round shows what the box forgets: it was left with "in box" chosen, yet
        // nothing is chosen when it is shown again.
        foreach (var time in (int[])[1, 2])
        {
            view.Show(instantly: true);
            RunFrames(1);
            Assert.Null(App.Touches.Keys.Chosen);
            Tap(Key.Down);
            Assert.Equal("in box", App.Touches.Keys.Chosen?.Object.Name);
            view.Hide(instantly: true);
            RunFrames(1);
            Assert.Equal("below", App.Touches.Keys.Chosen?.Object.Name);
        }
        // This point lies on neither button, so an Enter that still pressed the remembered "below"
        // would show up in the list.
        App.Touches.Keys.MoveMouse(new(700, 400));
        Tap(Key.Enter);
        Assert.Empty(clicked);
    }

    Button AddButton(string name, Rect area, SceneObject parent, params Component[] others)
    {
        var button = new Button();
        button.Clicked.Bind(() => clicked.Add(name));
        Add(new Panel { Spot = Spot.TopLeft, Position = area.Start, Size = area.Size }, parent, [button, .. others]).Object.Name = name;
        return button;
    }

    /// <summary>
    /// The key is held for a frame so that the press is seen, and two more frames let the release
    /// and its click through before the next key.
    /// </summary>
    static void Tap(Key key)
    {
        App.Touches.Keys.Press(key);
        RunFrames(1);
        App.Touches.Keys.Lift(key);
        RunFrames(2);
    }
}
