/*
 * Checks the questions a caller can put to App.Physics: Ray, SweepSphere and Overlap. Tests place
 * objects through Put and mostly ask at once without running a frame, so the answers must come
 * from the present places and not from those of the last step. Expected distances follow from the
 * sizes of the shapes. Where results come as a list, objects are put in mixed order, so that order
 * of placing and order of distance can be told apart.
 */
namespace Corvane.Engine.Tests;

public class QueryTests : PhysicsTest
{
    static readonly Vector3 Down = new(0, -1, 0);

    [Fact]
    public void Ray_finds_the_nearest_surface_with_its_facing()
    {
        // The farther object is put first, so taking the first one found would fail.
        Put("far", new Vector3(0, 0, 30), new SphereCollider { Radius = 2 });
        var turned = Put("near", new Vector3(0, 0, 10), new BoxCollider { Size = new Vector3(4, 4, 4) });
        // A quarter turn leaves the cube's face at Z 8 but turns its own axes, so the normal is
        // right only if it is given in world directions.
        turned.Place.Yaw = 90;

        Assert.True(App.Physics.Ray(default, Vector3.UnitZ, out var hit));
        Assert.Equal(turned, hit.Collider.Object);
        Assert.Equal(8, hit.Distance, 2);
        Assert.Equal(0, Vector3.Distance(new Vector3(0, 0, 8), hit.Point), 2);
        Assert.Equal(0, Vector3.Distance(-Vector3.UnitZ, hit.Normal), 2);

        // The face is 8 away, so a ray of length 7 ends short of it.
        Assert.False(App.Physics.Ray(default, Vector3.UnitZ, out _, length: 7));
        Assert.False(App.Physics.Ray(default, -Vector3.UnitZ, out _));
    }

    /// <summary>Others decide where their things are: no place of theirs may hold up the game.</summary>
    [Theory]
    [InlineData(1e8f)]
    [InlineData(1e11f)]
    [InlineData(-1e30f)]
    public void Nothing_is_too_far_away(float distance)
    {
        var stray = Put("stray", new Vector3(distance, 0, distance), new SphereCollider { Radius = 2 });
        Put("wall", new Vector3(0, 0, 10), new SphereCollider { Radius = 2 });
        Assert.Equal(1, App.Physics.Overlap(new Vector3(distance, 0, distance), 5, new Collider?[4]));
        // The stray now lies on the ray's own line, behind its start for a positive distance and
        // far beyond the wall for the negative one. Either way the wall's surface must be found at
        // 10 - 2 = 8.
        stray.Place.Position = new Vector3(0, 0, -distance);
        App.RunFrame(0.02f);
        Assert.True(App.Physics.Ray(default, Vector3.UnitZ, out var hit));
        Assert.Equal(8, hit.Distance, 2);
    }

    /// <summary>
    /// Each row holds a shape, its tilt in degrees about Z and the height of its top above its
    /// centre. A capsule's Height includes its round ends, so 6 gives 3 upright and just the radius
    /// of 1 when lying. A cube of 2 on its edge reaches half its diagonal, √2. Each read builds new
    /// colliders.
    /// </summary>
    public static TheoryData<Collider, float, float> Shapes => new()
    {
        { new SphereCollider { Radius = 2 }, 0, 2 },
        { new CapsuleCollider { Radius = 1, Height = 6 }, 0, 3 },
        { new CapsuleCollider { Radius = 1, Height = 6 }, 90, 1 },
        { new BoxCollider { Size = new Vector3(2, 4, 2) }, 0, 2 },
        { new BoxCollider { Size = new Vector3(2, 2, 2) }, 45, MathF.Sqrt(2) },
    };

    /// <summary>The upper end of each shape, tilted, is where a ray and a sweep from above find it.</summary>
    [Theory, MemberData(nameof(Shapes))]
    public void Shapes_are_exact(Collider shape, float tilt, float top)
    {
        var made = Put("shape", new Vector3(100, 0, 100), shape);
        made.Place.Angles = new Vector3(0, 0, tilt);

        Assert.True(App.Physics.Ray(new Vector3(100, 50, 100), Down, out var hit));
        Assert.Equal(top, hit.Point.Y, 2);
        Assert.True(App.Physics.SweepSphere(new Vector3(100, 50, 100), 2, Down, out hit));
        // The sweeping sphere touches when its centre is 2 above the top, so from 50 it travels 48
        // - top, which is 45 for the upright capsule.
        Assert.Equal(48 - top, hit.Distance, 2);
        Assert.Equal(top, shape.Bounds.Max.Y, 3);

        var found = new Collider?[1];
        // A sphere of radius 1 reaches 0.01 into the shape here and misses it by 0.01 on the next
        // line, which tests the surface itself and not a box around it.
        Assert.Equal(1, App.Physics.Overlap(new Vector3(100, top + 0.99f, 100), 1, found));
        Assert.Equal(0, App.Physics.Overlap(new Vector3(100, top + 1.01f, 100), 1, found));
    }

    [Fact]
    public void Ray_lists_what_it_crosses_nearest_first_up_to_the_room_there_is()
    {
        // The ray comes down from 10 and crosses 6, 3 and 0 in turn. With room for two, the lowest
        // is left out.
        foreach (var height in (int[])[0, 6, 3]) Put($"{height}", new Vector3(0, height, 0), new SphereCollider());
        var hits = new Hit[2];
        Assert.Equal(2, App.Physics.Ray(new Vector3(0, 10, 0), Down, hits, 100));
        Assert.Equal(["6", "3"], hits.Select(h => h.Collider.Object.Name));
    }

    [Fact]
    public void Overlap_takes_the_nearest_when_there_is_no_room_and_keeps_their_order()
    {
        foreach (var x in (int[])[4, 1, 3, 2, 30]) Put($"{x}", new Vector3(x, 0, 0), new SphereCollider());
        var found = new Collider?[3];
        Assert.Equal(3, App.Physics.Overlap(default, 10, found));
        // Distance decides who gets in, but the result keeps the order of placing, so 3 stands
        // before 2.
        Assert.Equal(["1", "3", "2"], found.Select(c => c!.Object.Name));

        var many = new Collider?[12];
        // The array is filled with old entries on purpose. Just four remain after the call, so the
        // room that is not needed must have been set to null.
        Array.Fill(many, found[0]);
        Assert.Equal(4, App.Physics.Overlap(default, 10, many));
        Assert.Equal(["4", "1", "3", "2"], many.OfType<Collider>().Select(c => c.Object.Name));
    }

    [Fact]
    public void Layers_and_triggers_are_chosen_by_the_caller()
    {
        Put("trigger", default, new SphereCollider { IsTrigger = true });
        Put("solid", default, new SphereCollider()).Layer = 8;
        var found = new Collider?[4];

        Assert.Equal(1, App.Physics.Overlap(default, 1, found));
        Assert.Equal(2, App.Physics.Overlap(default, 1, found, withTriggers: true));
        // Layers is a bit mask. Mask 1 leaves out the solid on layer 8, and the trigger is missing
        // because triggers have to be asked for.
        Assert.Equal(0, App.Physics.Overlap(default, 1, found, layers: 1));
        Assert.Equal(1, App.Physics.Overlap(default, 1, found, layers: 1 << 8, withTriggers: true));
    }

    [Fact]
    public void Answers_follow_what_happened_since_the_last_step()
    {
        var moved = Put("moved", new Vector3(50, 0, 0), new SphereCollider());
        var found = new Collider?[1];
        // No frame runs after this write or after Destroy below, yet both must show in the next
        // answer.
        moved.Place.Position = new Vector3(-400, 0, 600);
        Assert.Equal(1, App.Physics.Overlap(moved.Place.Position, 1, found));
        Assert.Equal(0, App.Physics.Overlap(new Vector3(50, 0, 0), 1, found));
        moved.Destroy();
        Assert.Equal(0, App.Physics.Overlap(new Vector3(-400, 0, 600), 1, found));
    }
}
