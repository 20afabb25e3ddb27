/*
 * Checks how a CharacterMover carries a capsule over floors, along walls and up edges, and how it
 * meets the contacts of the physics step. The constructor lays a floor and sets the hero on it,
 * and xUnit runs it anew for each test case. Walk drives the hero frame by frame, while tests
 * about contacts use Step and then compare what Read returns from the diary.
 */
namespace Corvane.Engine.Tests;

public class MoverTests : PhysicsTest
{
    readonly SceneObject hero;
    readonly CharacterMover mover;

    public MoverTests()
    {
        // The floor's top lies at height 0 (centre -1, half height 1). The capsule's centre at 2.5
        // is half its height, so the hero's place is at its feet and Y reads 0 when it stands.
        Put("floor", new Vector3(0, -1, 0), new BoxCollider { Size = new Vector3(150, 2, 150) });
        hero = Put("hero", default, new CapsuleCollider { Radius = 1, Height = 5, Centre = new Vector3(0, 2.5f, 0) }, new CharacterMover(), Feeler);
        mover = hero.Get<CharacterMover>()!;
    }

    static void PutBox(Vector3 centre, Vector3 size, float yaw = 0) =>
        Put("box", centre, new BoxCollider { Size = size }).Place.Yaw = yaw;

    /// <summary>Walks with a little gravity, as the hero does.</summary>
    void Walk(Vector3 velocity, float seconds = 1)
    {
        for (var i = 0; i < seconds * 60; i++)
        {
            // The frame comes first because the move is scaled by the Delta which that frame sets.
            App.RunFrame(1 / 60f);
            mover.Move((velocity + new Vector3(0, -10, 0)) * App.Time.Delta);
        }
    }

    [Fact]
    public void Walks_over_open_ground_at_its_speed()
    {
        Walk(new Vector3(0, 0, 30));
        Assert.Equal(30, hero.Place.Position.Z, 1);
        Assert.Equal(0, hero.Place.Position.Y, 2);
        Assert.Equal(30, mover.Velocity.Z, 1);

        // No Move is called in these frames, so the reported velocity has to fall back to zero.
        App.RunFor(0.1f);
        Assert.Equal(default, mover.Velocity);
    }

    [Fact]
    public void Slides_along_a_wall_and_reports_the_way_really_made()
    {
        // The wall's near face is at X 3, and the capsule's radius of 1 stops the hero at 2.
        PutBox(new Vector3(4, 3, 0), new Vector3(2, 6, 100));
        Walk(new Vector3(20, 0, 20));
        Assert.Equal(2, hero.Place.Position.X, 1);
        Assert.Equal(20, hero.Place.Position.Z, 0);
        Assert.Equal(0, mover.Velocity.X, 1);
        Assert.Equal(20, mover.Velocity.Z, 1);
    }

    [Theory]
    [InlineData(30, 45)]
    [InlineData(400, 0)]
    [InlineData(400, 20)]
    public void Never_gets_through_a_wall(float speed, float yaw)
    {
        // At speed 400 a frame asks for about 6.7 units, far more than the wall's thickness of
        // 0.5.
        PutBox(new Vector3(0, 3, 10), new Vector3(60, 6, 0.5f), yaw);
        PutBox(new Vector3(20, 3, 0), new Vector3(0.5f, 6, 60));
        PutBox(new Vector3(-20, 3, 0), new Vector3(0.5f, 6, 60));
        Walk(new Vector3(0, 0, speed));
        // Turning back by the yaw about the wall's centre makes Z the distance from its middle
        // plane, negative on the hero's side. Contact is at -1.25 (half thickness 0.25 plus radius
        // 1), so -1.2 leaves a little play.
        var side = Vector3.Transform(hero.Place.Position - new Vector3(0, 0, 10), Turn.Yaw(-yaw)).Z;
        Assert.InRange(side, -60, -1.2f);
        Assert.InRange(hero.Place.Position.X, -19, 19);
    }

    [Theory]
    [InlineData(0.4f, true)]
    [InlineData(0.8f, false)]
    [InlineData(1.3f, false)]
    public void Climbs_small_edges_only(float height, bool isClimbed)
    {
        // The box stands on the floor from Z 5 to 15. One second at speed 10 ends on top of it at
        // Z 10, or in front of it if the edge is too high.
        PutBox(new Vector3(0, height / 2, 10), new Vector3(20, height, 10));
        Walk(new Vector3(0, 0, 10));
        Assert.Equal(isClimbed ? height : 0, hero.Place.Position.Y, 2);
        Assert.Equal(isClimbed, hero.Place.Position.Z > 5);

        // Two more seconds lead past the far edge at 15, where the downward part of Walk must
        // bring the hero back to 0.
        Walk(new Vector3(0, 0, 10), 2);
        if (isClimbed) Assert.Equal(0, hero.Place.Position.Y, 2);
    }

    [Fact]
    public void Switched_off_it_does_not_move_and_takes_no_hits_but_zones_feel_it()
    {
        Put("zone", default, new SphereCollider { Radius = 5, IsTrigger = true });
        Step();
        Assert.Equal(["hero + floor", "hero + zone"], Read());

        mover.IsEnabled = false;
        mover.Move(new Vector3(5, 0, 0));
        // The shot flies through the spot where the hero stands. It has no Feeler, so a hit would
        // show as a line of the hero's.
        Put("shot", new Vector3(-2, 2, 0), new SphereCollider { IsTrigger = true }, new Body { IsShot = true, Velocity = new Vector3(100, 0, 0) });
        Step(3);
        Assert.Equal(["hero - floor"], Read());
        Assert.Equal(default, hero.Place.Position);
        Assert.False(App.Physics.Ray(new Vector3(-5, 2, 0), Vector3.UnitX, out _));

        hero.Place.Position = new Vector3(30, 0, 0);
        Step();
        Assert.Equal(["hero - zone"], Read());

        mover.IsEnabled = true;
        Step();
        Assert.Equal(["hero + floor"], Read());
    }

    [Fact]
    public void Place_may_be_written_while_it_is_on()
    {
        // No step runs between the write and the move, so the move must start from the written
        // place and not from a remembered one.
        hero.Place.Position = new Vector3(20, 4, 0);
        mover.Move(new Vector3(1, 0, 0));
        Assert.Equal(new Vector3(21, 4, 0), hero.Place.Position);
    }

    [Fact]
    public void Collider_below_the_mover_moves_along_and_does_not_touch_it()
    {
        var hitBall = new SceneObject("hit ball", new SphereCollider { Radius = 2, Centre = new Vector3(0, 3, 0) }, Feeler);
        hitBall.SetParent(hero, keepWorldPlace: false);
        Put("pad", new Vector3(0, 0, 30), new SphereCollider { Radius = 3, IsTrigger = true });
        Step();
        // Drops the contacts of the first step, so that the last check sees those made on the way
        // alone.
        Read();

        Walk(new Vector3(0, 0, 30));

        // The ball reaches the pad at Z 26, the capsule at about 26.1, hence this order. Ball and
        // hero overlap throughout without a line about each other.
        Assert.Equal(["hit ball + pad", "hero + pad"], Read());
    }
}
