/*
 * Checks which parts of the canvas CanvasChanges reports for drawing again. Each test lays out
 * elements, calls Parts once to use up the first painting, changes something and calls Parts
 * again. The one CanvasChanges is kept through a test, since it compares each painting with the
 * one it followed before.
 */
namespace Corvane.Engine.Tests;

public class CanvasChangesTests : CanvasTest
{
    readonly CanvasChanges changes = new();

    [Fact]
    public void What_moves_is_drawn_again_where_it_was_and_where_it_is()
    {
        var still = Add(new Panel { Spot = Spot.TopLeft, Size = new(900, 100) });
        var moving = Add(new Panel { Spot = Spot.TopLeft, Position = new(100, 200), Size = new(50, 50) });
        var first = Parts();
        Assert.True(Covers(first, still.CanvasArea) && Covers(first, moving.CanvasArea));
        Assert.Empty(Parts());

        var before = moving.CanvasArea;
        moving.Position = new(600, 300);
        var parts = Parts();
        Assert.True(Covers(parts, before) && Covers(parts, moving.CanvasArea));
        // The still panel ends at y 100 and the other moves between y 200 and 350, so even one
        // part around both of its places stays clear.
        Assert.DoesNotContain(parts, part => part.Overlaps(still.CanvasArea));
    }

    [Fact]
    public void What_comes_and_goes_leaves_the_rest_alone()
    {
        var first = Add(new Panel { Spot = Spot.TopLeft, Size = new(100, 50) });
        var label = Add(new Label { Spot = Spot.TopLeft, Position = new(400, 200), Size = new(200, 40), Text = "12 s" });
        var last = Add(new Panel { Spot = Spot.TopLeft, Position = new(0, 400), Size = new(100, 50) });
        Parts();
        // The empty text draws nothing itself, yet must give a part, for "9 s" has to be wiped
        // away.
        foreach (var text in (ReadOnlySpan<string>)["9 s", "", "now it is time"])
        {
            label.Text = text;
            var parts = Parts();
            Assert.NotEmpty(parts);
            Assert.DoesNotContain(parts, part => part.Overlaps(first.CanvasArea) || part.Overlaps(last.CanvasArea));
        }
    }

    [Fact]
    public void Another_model_in_the_same_place_is_seen()
    {
        var (one, other) = (new ModelImage(_ => { }), new ModelImage(_ => { }));
        var box = Add(new ImageBox { Spot = Spot.TopLeft, Size = new(80, 80), Image = one });
        Parts();
        box.Image = other;
        Assert.True(Covers(Parts(), box.CanvasArea));
    }

    [Fact]
    public void Many_changes_become_few_parts_that_hold_them_all()
    {
        // Three rows of ten: box 27 lies at (700, 300).
        var boxes = Enumerable.Range(0, 30)
            .Select(i => Add(new Panel { Spot = Spot.TopLeft, Position = new(i % 10 * 100, i / 10 * 150), Size = new(20, 20) })).ToArray();
        Parts();
        foreach (var box in boxes) box.Color = new Color(1, 0, 0);
        var parts = Parts();
        Assert.InRange(parts.Length, 1, 4);
        Assert.All(boxes, box => Assert.True(Covers(parts, box.CanvasArea)));
    }

    /// <summary>
    /// Follow reads what the painter holds, so Paint comes first; Clear drops the parts of the call
    /// before.
    /// </summary>
    Rect[] Parts()
    {
        App.Canvas.Paint();
        changes.Clear();
        changes.Follow(App.Canvas.Painter);
        return [.. changes.Parts];
    }

    /// <summary>
    /// A single part must hold both corners; two parts that cover the area only together do not
    /// count.
    /// </summary>
    static bool Covers(Rect[] parts, Rect area) => parts.Any(part => part.Contains(area.Start) && part.Contains(area.End));
}
