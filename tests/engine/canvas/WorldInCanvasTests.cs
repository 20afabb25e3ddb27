/*
 * Checks where the world and the canvas meet: elements that follow a point of the world through
 * WorldAnchor, and models shown in a ModelBox. The anchor tests aim the main camera at the origin,
 * move an object and run one frame, after which the element's area or opacity is read. The box
 * test instead gathers and paints by hand, to see in which draw list the model's sprite lands.
 */
namespace Corvane.Engine.Tests;

public class WorldInCanvasTests : CanvasTest
{
    [Fact]
    public void An_anchored_element_stays_over_its_point_and_goes_behind_the_camera()
    {
        App.Cameras.Main.ScreenSize = new(2000, 1000);
        App.Cameras.Main.Towards(default, 60, 45, 48);
        var unit = new SceneObject("unit");
        App.Scenes.Add(unit);
        var bar = Add(new Bar { Size = new(80, 10), Spot = Spot.Bottom }, unit, new WorldAnchor());
        RunFrames(1);
        // The unit stands where the camera looks, at pixel (1000, 500), which is (500, 250) on a
        // canvas half as large. Half the bar's width and its full height lead from its start to
        // the middle of its lower edge.
        Assert.Equal(new Vector2(500, 250), Rounded(bar.CanvasArea.Start + new Vector2(40, 10)));

        unit.Place.Position = Turn.Direction(135) * 5;
        RunFrames(1);
        Assert.True(bar.CanvasArea.Middle.X > 520);
        unit.Place.Position = App.Cameras.Main.Position - App.Cameras.Main.Forward * 10;
        RunFrames(1);
        // An element whose point is behind the camera is hidden by its opacity.
        Assert.Equal(0, bar.FullOpacity);
    }

    [Fact]
    public void A_sign_with_a_margin_is_whole_until_its_point_leaves_the_screen()
    {
        App.Cameras.Main.ScreenSize = new(2000, 1000);
        App.Cameras.Main.Towards(default, 60, 45, 48);
        var thing = new SceneObject("thing");
        App.Scenes.Add(thing);
        var sign = Add(new Bar { Size = new(300, 40), Spot = Spot.Bottom }, thing, new WorldAnchor { Margin = 10 });
        // Moves the thing along the same ground direction, runs the frame in which the sign
        // follows, and returns the sign's left end.
        float StartAt(float x)
        {
            thing.Place.Position = Turn.Direction(135) * x;
            RunFrames(1);
            return sign.CanvasArea.Start.X;
        }

        // The point is at 500 and the sign is 300 wide, so it starts at 500 - 150.
        Assert.Equal(350, StartAt(0), 1f);
        var edge = 0f;
        while (App.Cameras.Main.ToScreen(Turn.Direction(135) * edge).X > 20) edge -= 0.1f;
        Assert.Equal(10, StartAt(edge), 0.1f);
        // Four units further the point is off the screen, and the margin no longer holds the sign
        // back.
        Assert.True(StartAt(edge - 4) < 0);
    }

    [Fact]
    public void What_follows_a_thing_on_a_layer_that_the_camera_does_not_show_is_not_drawn_either()
    {
        App.Cameras.Main.Towards(default, 60, 45, 48);
        var unit = new SceneObject("unit") { Layer = 5 };
        App.Scenes.Add(unit);
        var name = Add(new Label { Text = "Mika" }, unit, new WorldAnchor());
        // All layers but the unit's own; the name itself needs no layer to vanish with it.
        App.Cameras.Main.Mask = ~(1 << 5);
        RunFrames(1);
        Assert.Equal(0, name.FullOpacity);
        App.Cameras.Main.Mask = Layers.All;
        RunFrames(1);
        Assert.Equal(1, name.FullOpacity);
    }

    [Fact]
    public void Models_in_a_box_are_no_part_of_the_world()
    {
        var box = Add(new ModelBox { Size = new(100, 100) });
        var model = new SceneObject("model", new Dot());
        model.SetParent(box.Object, keepWorldPlace: false);
        App.Cameras.Main.Towards(default, 20, 0);

        var list = new DrawList();
        App.Visuals.Gather(list, App.Cameras.Main);
        // The model hangs below the box's object, so gathering the world for the camera must pass
        // it by.
        Assert.Equal(0, list.Sprites.Length);
        App.Canvas.Paint();
        App.Canvas.Painter.Batches[0].Model!.Draw(list);
        Assert.Equal(1, list.Sprites.Length);
        model.Destroy();
        // Draw adds to the list, so without this the sprite from before would still be counted.
        list.Clear();
        App.Canvas.Painter.Batches[0].Model!.Draw(list);
        Assert.Equal(0, list.Sprites.Length);
    }

    static Vector2 Rounded(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));

    sealed class Dot : Visual
    {
        public override (Vector3 Centre, float Radius) Reach => (Place.Position, 1);
        public override void Draw(DrawList list) => list.Add(new Sprite(Place.Position, Vector2.One, Color.White, SpriteShape.Disc));
    }
}
