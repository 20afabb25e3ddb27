/*
 * Checks what the painter puts out and what that costs. Tests of cost play a scene once before
 * they measure, so that only the steady state counts. The others paint and then read the vertices,
 * four to a quad, for their place, area or position in the mask atlas.
 */
namespace Corvane.Engine.Tests;

public class PaintingTests : CanvasTest
{
    [Fact]
    public void A_canvas_that_did_not_change_costs_nothing()
    {
        var panel = Add(new Panel { Size = new(300, 100), Corner = 20 });
        var label = Add(new Label { Text = "Wave <color=red>3</color>" }, panel.Object);
        var hidden = Add(new Label { IsHidden = true }, panel.Object);
        App.Canvas.Paint();
        RunFrames(5);
        var version = App.Canvas.Version;

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 50; i++)
            {
                App.RunFrame(0.02f);
                App.Canvas.Paint();
            }
        }));
        // Neither a change to a hidden label nor setting an equal text may raise the version; only
        // a text that looks different does, and by one.
        hidden.Text = "Nobody sees this";
        label.Text = "Wave <color=red>3</color>";
        App.Canvas.Paint();
        Assert.Equal(version, App.Canvas.Version);
        label.Text = "Wave 4";
        App.Canvas.Paint();
        Assert.Equal(version + 1, App.Canvas.Version);
    }

    [Fact]
    public void A_display_in_motion_makes_no_garbage()
    {
        string[] texts = ["1 / 3", "2 / 3", "3 / 3"];
        var bar = Add(new Bar { Size = new(300, 20) });
        var label = Add(new Label(), bar.Object);
        var dial = Add(new Dial { Size = new(60, 60) }, bar.Object);
        // The first pass lets caches and buffers grow, which may allocate. It shows every text and
        // value that the measured pass shows again.
        PlayAll();
        Assert.Equal(0, Garbage.Of(PlayAll));

        void PlayAll()
        {
            for (var i = 0; i < 300; i++) Play(i);
        }

        void Play(int frame)
        {
            bar.Value = dial.Value = frame % 100 / 100f;
            label.Text = texts[frame % 3];
            bar.Position = new(frame % 7, 0);
            App.Canvas.Paint();
        }
    }

    [Fact]
    public void Clipped_elements_draw_nothing_outside()
    {
        // The window spans x 100 to 300 and y 100 to 200. The first panel sticks out on all sides,
        // and the second starts at x 400, wholly outside.
        var window = Add(new Element { Spot = Spot.TopLeft, Position = new(100, 100), Size = new(200, 100), ClipsChildren = true });
        Add(new Panel { Spot = Spot.TopLeft, Position = new(-50, -50), Size = new(500, 500), Corner = 30 }, window.Object);
        Add(new Panel { Spot = Spot.TopLeft, Position = new(300, 0), Size = new(50, 50) }, window.Object);
        App.Canvas.Paint();

        Assert.NotEqual(0, App.Canvas.Painter.Vertices.Length);
        foreach (var corner in App.Canvas.Painter.Vertices)
        {
            Assert.InRange(corner.Position.X, 99.99f, 300.01f);
            Assert.InRange(corner.Position.Y, 99.99f, 200.01f);
        }
    }

    [Fact]
    public void A_mask_cuts_off_what_is_not_below_it()
    {
        var mask = Add(new Element { Spot = Spot.TopLeft, Position = new(100, 100), Size = new(200, 100) });
        // The mask is no parent of the panel. What remains is where both overlap: x 250 to 300, y
        // 100 to 200.
        var panel = Add(new Panel { Spot = Spot.TopLeft, Position = new(250, 50), Size = new(500, 500), Mask = mask });
        App.Canvas.Paint();
        Assert.NotEqual(0, App.Canvas.Painter.Vertices.Length);
        foreach (var corner in App.Canvas.Painter.Vertices)
        {
            Assert.InRange(corner.Position.X, 249.99f, 300.01f);
            Assert.InRange(corner.Position.Y, 99.99f, 200.01f);
        }
        panel.Mask = null;
        App.Canvas.Paint();
        // The panel reaches down to y 550, so without the mask there must be corners far below
        // 200.
        Assert.Contains(App.Canvas.Painter.Vertices.ToArray(), corner => corner.Position.Y > 300);
    }

    [Theory]
    [InlineData(0.25f)]
    [InlineData(0.6f)]
    [InlineData(1)]
    public void A_dial_covers_its_part_of_the_disc(float value)
    {
        Add(new Dial { Size = new(200, 200), Width = 0, Value = value });
        App.Canvas.Paint();
        var area = 0f;
        var corners = App.Canvas.Painter.Vertices;
        // Sums the signed areas of all quads by the shoelace formula, so corners must run the same
        // way round in each. For a value of 0.25 about 10201 is expected, give or take 1224.
        for (var i = 0; i < corners.Length; i += 4)
            for (var k = 0; k < 4; k++)
            {
                var (a, b) = (corners[i + k].Position, corners[i + (k + 1) % 4].Position);
                area += (a.X * b.Y - b.X * a.Y) / 2;
            }
        // Quads are square; what the masks leave out of their corners is the same in each quarter.
        Assert.Equal(202 * 202 * value, area, 202 * 202 * 0.03f);
    }

    [Fact]
    public void An_atlas_that_runs_full_loses_nothing_that_is_seen()
    {
        var label = Add(new Label { Text = "Ag", Size = new(900, 400) });
        // Each of the 127 sizes needs masks of its own, which fills the atlas until it has to be
        // cleared.
        for (var size = 20; size < 400; size += 3)
        {
            label.TypeSize = size;
            App.Canvas.Paint();
            // Checked after each painting, since a clearing may come in the middle of one.
            foreach (var corner in App.Canvas.Painter.Vertices) Assert.InRange(corner.Mask.X, 0, 1);
        }
        Assert.True(App.Canvas.Masks.Clearings > 1);
        // Takes the first quad and counts the pixels of its mask that are more than half covered.
        // An empty patch would give a share near 0 and a solid one near 1, so both fail.
        var quad = App.Canvas.Painter.Vertices[..4];
        var (start, end) = (quad[0].Mask * MaskAtlas.Size, quad[2].Mask * MaskAtlas.Size);
        var covered = 0;
        for (var y = (int)start.Y; y < end.Y; y++)
            for (var x = (int)start.X; x < end.X; x++) covered += App.Canvas.Masks.Pixels[y * MaskAtlas.Size + x] > 128 ? 1 : 0;
        Assert.InRange(covered / ((end.X - start.X) * (end.Y - start.Y)), 0.2f, 0.6f);
    }
}
