/*
 * Checks where a figure puts its joints and what it draws. Tests get a figure in a scene from
 * Show, change its pose, worn models or look, and compare joint places through Near. Changes made
 * through Pose are followed by Settle before joints are read. Look and Count draw the figure into
 * a fresh DrawList and inspect the instances in it.
 */
namespace Corvane.Engine.Tests;

public class FigureTests : HeadlessTest
{
    static readonly Surface steel = new(new Color(0.5f, 0.5f, 0.5f));
    static readonly Part block = Shapes.Box(1, 1, 1).In(steel);

    /// <summary>
    /// Two blocks are drawn, one at the root and one at the arm. The hand has no part and only
    /// marks a point one unit in front of the arm, at (1, 2, 1) from the root.
    /// </summary>
    readonly Model robot = new("Robot")
    {
        block,
        new Model("Arm", 1, 2, 0)
        {
            block,
            new Model("Hand", 0, 0, 1),
        },
    };

    [Fact]
    public void JointsAreWhereTheirTreeAndThePlaceOfTheObjectPutThem()
    {
        var figure = Show(robot);
        figure.Place.LocalPosition = new Vector3(10, 0, 0);
        figure.Place.LocalRotation = Turn.Yaw(90);
        // A yaw of 90 takes +Z to +X and +X to -Z, so (1, 2, 1) becomes (1, 2, -1), and the
        // object's place adds 10 to x.
        Near(new Vector3(11, 2, -1), figure.PositionOf("Hand"));

        figure.Pose.Turn("Arm", 0, 90, 0);
        figure.Settle();
        // The arm's own turn moves the hand to (2, 2, 0) within the figure, which the object's yaw
        // takes to (0, 2, -2) before the 10 is added. Both turns sum to 180 degrees, hence -Z as
        // front.
        Near(new Vector3(10, 2, -2), figure.PositionOf("Hand"));
        Near(-Vector3.UnitZ, Vector3.Transform(Vector3.UnitZ, figure.RotationOf("Hand")));

        // The rotation is given in world terms: identity faces +Z in spite of the turned arm and
        // object.
        figure.SetRotation("Hand", Quaternion.Identity);
        Near(Vector3.UnitZ, Vector3.Transform(Vector3.UnitZ, figure.RotationOf("Hand")));
    }

    [Fact]
    public void AMergedModelLooksTheSameWithOnePartForEachSurfaceOfAJoint()
    {
        var paint = new Surface(Color.White);
        var merged = new Model("Sign")
        {
            Shapes.Box(2, 0.5f, 1).At(3, 0, 0).Turned(0, 90, 0).In(steel), Shapes.Sphere(1).At(0, 4, 0).In(paint), Shapes.Cone(1, 3).At(0, -2, -3).In(steel),
            new Model("Hand", new(0, 5, 0), new(0, 30, 0)) { block, Shapes.Box(1, 4, 1).At(0, 2, 0).In(steel) },
        }.Merge();
        // One part for each surface, in the order in which the surfaces first appear.
        Assert.Equal([steel, paint], merged.Parts.Select(part => part.Surface));

        var steelMesh = merged.Parts[0].Mesh;
        Assert.Equal(Shapes.Box(2, 0.5f, 1).Mesh.Positions.Length + Shapes.Cone(1, 3).Mesh.Positions.Length, steelMesh.Positions.Length);
        // Turned by 90 degrees, the box reaches 0.5 along x and 1 along z from its centre at x =
        // 3, which gives this outermost corner.
        Near(new Vector3(3.5f, 0.25f, 1), steelMesh.Positions.Aggregate(Vector3.Max));
        // Shapes are stretched unevenly when they are merged, so normals have to be brought back
        // to length 1.
        Assert.All(steelMesh.Normals, normal => Assert.Equal(1, normal.Length(), 3));

        // A child model stays a joint with its own place and angles; only its two steel parts
        // become one.
        var hand = Assert.Single(merged.Models);
        Assert.Equal((new Vector3(0, 5, 0), new Vector3(0, 30, 0)), (hand.Position, hand.Angles));
        Assert.Single(hand.Parts);
    }

    [Fact]
    public void WhatIsHeldGoesWithItsJointThroughEveryExchange()
    {
        var figure = Show(robot);
        var held = new SceneObject("Held");
        // Without its world place the object snaps to the hand, so its local place counts from the
        // joint.
        held.SetParent(figure.Holder("Hand"), keepWorldPlace: false);
        Assert.Same(figure.Holder("Hand"), figure.Object.Find("Hand"));

        // Wearing a model that shares the Arm joint changes the figure's build; the held object
        // must still follow, one unit up from (1, 2, 1).
        figure.Wear("Sleeve", new Model("Sleeve") { new Model("Arm") { block } });
        figure.Pose.Shift("Arm", 0, 1, 0);
        figure.Settle();
        Near(new Vector3(1, 3, 1), held.Place.Position);
    }

    [Fact]
    public void WornModelsJoinTheJointsOfTheSameNameAndBringTheOthers()
    {
        var figure = Show(robot);
        var rifle = new Model("Rifle") { block, new Model("Muzzle", 0, 0, 2) };

        figure.Wear("Weapon", rifle, on: "Hand");
        // The hand at (1, 2, 1) plus the muzzle's offset of 2 along z.
        Near(new Vector3(1, 2, 3), figure.PositionOf("Muzzle"));
        Assert.Equal(3, Count(figure));

        figure.Show("Weapon", false);
        // Hiding leaves out the drawing only; the joints stay.
        Assert.Equal(2, Count(figure));
        Assert.True(figure.Has("Muzzle"));

        // The name is the slot: the club replaces the rifle, stays hidden as the slot was, and
        // takes the Muzzle joint away with the rifle. Shown again, its two blocks make 2 + 2 = 4.
        figure.Wear("Weapon", new Model("Club") { block, block });
        Assert.Equal(2, Count(figure));
        figure.Show("Weapon", true);
        Assert.Equal(4, Count(figure));
        Assert.False(figure.Has("Muzzle"));

        figure.Wear("Weapon", null);
        Assert.Equal(2, Count(figure));
    }

    [Fact]
    public void ALookBelongsToOneFigureAlone()
    {
        var (changed, other) = (Show(robot), Show(robot));
        var gold = new Surface(new Color(1, 0.8f, 0));
        changed.Replace(steel, gold);
        changed.Opacity = 0.5f;
        changed.Outline = Color.White;

        var look = Look(changed);
        Assert.Equal(gold.Color.WithAlpha(0.5f), look.Color);
        Assert.Equal(Color.White, look.Outline);
        Assert.Equal(steel, Look(other));

        // Replacing a surface by itself undoes the exchange, since the key is the model's own
        // surface and not the gold one.
        changed.Replace(steel, steel);
        changed.Opacity = 1;
        changed.Outline = null;
        Assert.Equal(steel, Look(changed));
    }

    [Theory]
    [InlineData(0, 0.5f, 0.6f)]
    [InlineData(0.4f, 0.2f, -0.7f)]
    public void ALimbReachesAPointWithItsKneeInFront(float x, float y, float z)
    {
        var figure = Show(new Model("Body")
        {
            new Model("Hips", 0, 2, 0) { new Model("Thigh") { new Model("Shin", 0, -1, 0) { new Model("Foot", 0, -1, 0) } } },
        });
        // The turned hips show that Reach allows for the parents' rotation. Both targets lie
        // within the leg's length of 2, at about 1.62 and 1.97 from the hip.
        figure.Pose.Turn("Hips", 10, 30, 5);
        figure.Pose.Reach("Thigh", "Shin", "Foot", new Vector3(x, y, z), Vector3.UnitZ);
        figure.Settle();

        Near(new Vector3(x, y, z), figure.PositionOf("Foot"));
        // The foot stays upright although thigh and shin slant.
        Near(Vector3.UnitY, Vector3.Transform(Vector3.UnitY, figure.RotationOf("Foot")));
        var half = (figure.PositionOf("Thigh") + figure.PositionOf("Foot")) / 2;
        Assert.True(figure.PositionOf("Shin").Z > half.Z);
    }

    static Figure Show(Model model)
    {
        var figure = new Figure(model);
        App.Scenes.Add(new SceneObject("Shown", figure));
        return figure;
    }

    /// <summary>
    /// Looks at the first instance of the first mesh, which is enough while all blocks of the robot
    /// share one surface.
    /// </summary>
    static Surface Look(Figure figure) => Draw(figure).Meshes.Values.First()[0].Surface;

    static int Count(Figure figure) => Draw(figure).Meshes.Values.Sum(instances => instances.Count);

    static DrawList Draw(Figure figure)
    {
        var list = new DrawList();
        figure.Draw(list);
        return list;
    }

    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"Expected {expected}, got {actual}");
}
