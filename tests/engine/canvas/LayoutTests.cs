/*
 * Checks where elements end up, from the scale of the whole canvas through spots, rows, columns
 * and grids to moved and turned objects. Expected numbers follow from the canvas of 1000 by 500
 * units, unless a test sets its own. Most tests change something and read CanvasArea or ActualSize
 * at once, without running a frame, so they rely on the reading itself to bring the layout up to
 * date.
 */
namespace Corvane.Engine.Tests;

public class LayoutTests : CanvasTest
{
    /// <summary>
    /// At weight 0.5 the scales of width and height are multiplied and the root is taken: 1920 /
    /// 2220 = 0.865 and 1080 / 1080 = 1 give 0.93, and 1920 / 0.93 is about 2064.5. A plain
    /// average, 0.932, would give 2059 and fail. At weight 0 only the width counts: 768 / (1024 /
    /// 1920) = 1440.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, 2220, 1080, 0.5f, 2064.8f, 1161.5f)]
    [InlineData(1024, 768, 1920, 1080, 0, 1920, 1440)]
    [InlineData(2220, 1080, 2220, 1080, 1, 2220, 1080)]
    public void The_scale_blends_following_width_and_height(float width, float height, float referenceWidth, float referenceHeight, float weight,
        float canvasWidth, float canvasHeight)
    {
        App.Canvas.ReferenceSize = new Vector2(referenceWidth, referenceHeight);
        App.Canvas.HeightWeight = weight;
        App.Canvas.ScreenSize = new Vector2(width, height);
        var all = Add(new Element { Spot = Spot.All });

        Assert.Equal(canvasWidth, all.ActualSize.X, 0.5f);
        Assert.Equal(canvasHeight, all.ActualSize.Y, 0.5f);
    }

    [Fact]
    public void A_spot_holds_on_to_the_parent_or_stretches_with_it()
    {
        // The parent reaches from (100, 50) to (500, 250). BottomRight thus starts at 500 - 10 -
        // 40 = 450. Where a spot stretches, Size is added to that of the parent: 400 - 20 = 380. A
        // pivot of one half puts the middle of the element on the corner: 500 - 20 = 480.
        var parent = Add(new Element { Spot = Spot.TopLeft, Position = new(100, 50), Size = new(400, 200) });
        (Spot Spot, Vector2 Position, Vector2 Size, Rect Expected)[] cases =
        [
            (Spot.Middle, default, new(40, 20), new Rect(280, 140, 40, 20)),
            (Spot.BottomRight, new(-10, -10), new(40, 20), new Rect(450, 220, 40, 20)),
            (Spot.All, default, new(-20, -20), new Rect(110, 60, 380, 180)),
            (Spot.BottomEdge, default, new(0, 30), new Rect(100, 220, 400, 30)),
            (Spot.TopRight with { Pivot = new(0.5f) }, default, new(40, 20), new Rect(480, 40, 40, 20)),
        ];
        foreach (var (spot, position, size, expected) in cases)
            Assert.Equal(expected, Add(new Element { Spot = spot, Position = position, Size = size }, parent.Object).CanvasArea);
    }

    [Fact]
    public void Reading_a_rectangle_lays_out_what_changed_before()
    {
        var row = Add(new Element { Spot = Spot.TopLeft, FitsWidth = true, Size = new(0, 50), Flow = new Row { Gap = 10, Padding = new(5) } });
        var (a, b, c) = (Child(30), Child(40), Child(50));
        Assert.Equal(5 + 30 + 10 + 40 + 10, c.CanvasArea.Start.X);

        a.Object.Destroy();
        Assert.Equal(5 + 40 + 10, c.CanvasArea.Start.X);
        // A hidden element keeps its room in the row, while an inactive object, as c below, gives
        // it up.
        b.IsHidden = true;
        Assert.Equal(5 + 40 + 10, c.CanvasArea.Start.X);
        c.Object.SetSiblingIndex(0);
        Assert.Equal(5 + 50 + 10, b.CanvasArea.Start.X);
        c.Object.IsActive = false;
        Assert.Equal(5, b.CanvasArea.Start.X);
        // Only b is left: 5 + 40 + 5.
        Assert.Equal(50, row.ActualSize.X);
        c.Object.IsActive = true;
        b.Size = new(100, 10);
        Assert.Equal(5 + 50 + 10 + 100 + 5, row.ActualSize.X);

        Element Child(float width) => Add(new Element { Size = new(width, 20) }, row.Object);
    }

    [Fact]
    public void Left_over_room_goes_to_those_with_a_share()
    {
        // Of 300 units, 60 are fixed and two gaps take 40. The other 200 are split 1 to 3, so one
        // gets 50 from y 80 on, and two gets 150 and ends at 300.
        var column = Add(new Element { Spot = Spot.TopLeft, Size = new(100, 300), Flow = new Column { Gap = 20 } });
        Add(new Element { Size = new(0, 60) }, column.Object);
        var one = Add(new Element { Share = 1 }, column.Object);
        var two = Add(new Element { Share = 3 }, column.Object);

        Assert.Equal(new Rect(0, 80, 100, 50), one.CanvasArea);
        Assert.Equal(300, two.CanvasArea.End.Y, 0.01f);
    }

    [Fact]
    public void A_row_is_as_high_as_a_text_in_the_width_that_it_gets()
    {
        var text = new Label { Text = "some words that need two lines here", Wraps = true, FitsHeight = true, Share = 1 };
        // The row leaves 400 - 80 - 20 = 300 units for the text, so a lone label of that width
        // shows how high it must become.
        var alone = Add(new Label { Spot = Spot.TopLeft, Text = text.Text, Wraps = true, FitsHeight = true, Size = new(300, 0) });
        var row = Add(new Element { Spot = Spot.TopLeft, Size = new(400, 0), FitsHeight = true, Flow = new Row { Gap = 20 } });
        Add(new Element { Size = new(80, 10) }, row.Object);
        Add(text, row.Object);
        Assert.Equal(new Vector2(300, row.ActualSize.Y), text.ActualSize);
        Assert.Equal(alone.ActualSize, text.ActualSize);
    }

    [Fact]
    public void A_grid_fills_from_the_corner_it_is_told()
    {
        var grid = Add(new Element
            { Spot = Spot.TopLeft, Size = new(230, 0), FitsHeight = true, Flow = new Grid { Cell = new(50, 40), Gap = 10, Columns = 3 } });
        var cells = Enumerable.Range(0, 4).Select(_ => Add(new Element(), grid.Object)).ToArray();

        // The fourth cell opens a second row at 40 + 10 = 50, which makes the grid 50 + 40 = 90
        // high.
        Assert.Equal(new Rect(0, 50, 50, 40), cells[3].CanvasArea);
        Assert.Equal(90, grid.ActualSize.Y);
        grid.Flow = ((Grid)grid.Flow!) with { StartsAtRight = true, StartsAtBottom = true };
        Assert.Equal(new Rect(180, 50, 50, 40), cells[0].CanvasArea);
        // When columns are filled first, Columns tells how many cells go into one: 0 to 2 stand in
        // the first, and 3 begins the next at x 50 + 10 = 60.
        grid.Flow = new Grid { Cell = new(50, 40), Gap = 10, Columns = 3, FillsColumns = true };
        Assert.Equal(new Rect(60, 0, 50, 40), cells[3].CanvasArea);
    }

    [Fact]
    public void A_template_finds_its_measures_in_its_created_hook()
    {
        var found = 0f;
        var parent = Add(new Element { Spot = Spot.All });
        // Lays out the parent beforehand, so that the template joins a canvas that was already
        // measured.
        _ = parent.ActualSize;
        var template = new Template("half",
            () => new SceneObject("half", new Element { Spot = Spot.All, Size = new(-500, 0) }, new Asker { Found = width => found = width }));

        template.Create(parent.Object);
        Assert.Equal(500, found);
    }

    [Fact]
    public void The_place_of_an_object_moves_its_element_and_all_below()
    {
        var parent = Add(new Element { Spot = Spot.TopLeft, Size = new(100, 100) });
        var child = Add(new Element { Spot = Spot.TopRight, Size = new(20, 20) }, parent.Object);
        parent.Object.Place.LocalPosition = new(50, 10, 0);
        Assert.Equal(new Rect(130, 10, 20, 20), child.CanvasArea);

        parent.Spot = Spot.TopLeft with { Pivot = new(0.5f) };
        parent.Object.Place.LocalRotation = Turn.Euler(0, 0, 90);
        // The middle of the child lies (40, -40) from the pivot of the parent. A quarter turn
        // makes that (40, 40), and with the pivot at (50, 10) it comes to (90, 50).
        var middle = child.ToPixels(new(10, 10));
        Assert.Equal(new Vector2(90, 50), new Vector2(MathF.Round(middle.X), MathF.Round(middle.Y)));
        Assert.Equal(10, child.FromPixels(middle).X, 0.01f);
    }

    sealed class Asker : Component
    {
        public required Action<float> Found { get; init; }
        protected override void OnCreated() => Found(Object.Element!.ActualSize.X);
    }
}
