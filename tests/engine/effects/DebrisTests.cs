/*
 * Checks that the pieces of a Debris land on a collider below them and that their object is gone
 * in the end, by drawing them into a list and reading their positions.
 */
namespace Corvane.Engine.Tests;

public class DebrisTests : HeadlessTest
{
    [Fact]
    public void Pieces_come_down_on_what_lies_below_and_take_the_object_with_them()
    {
        // Its top is at 5: the centre at 4 plus half the height of 2.
        App.Scenes.Add(new SceneObject("table", new BoxCollider { Size = new(200, 2, 200), Centre = new(0, 4, 0) }));
        var debris = new Debris(new Model("box") { Shapes.Box(1, 1, 1).At(-1, 0, 0), new Model("lid", 0, 1, 0) { Shapes.Box(1, 0.2f, 1) } });
        var thing = new SceneObject("box", debris).At(new(3, 6, 0));
        App.Scenes.Add(thing);
        var list = new DrawList();
        // For these 0.9 seconds both pieces must be there and above the table's top; about 2.1
        // seconds in, the object is gone.
        for (var seconds = 0f; seconds < 0.9f; seconds += 0.1f)
        {
            list.Clear();
            debris.Draw(list);
            var pieces = list.Meshes.Values.SelectMany(mesh => mesh).Select(piece => piece.World.Translation).ToArray();
            Assert.Equal(2, pieces.Length);
            Assert.All(pieces, piece => Assert.True(piece.Y > 5));
            App.RunFor(0.1f);
        }
        App.RunFor(1.2f);
        Assert.True(thing.IsGone);
    }
}
