/*
 * Tests bodies that physics moves: falling, rolling, being pushed, and resting. The constructor
 * lays a floor for each test, PutLoose drops a body onto it, and Step advances the simulation by a
 * number of fixed steps. Where the third argument of Assert.Equal is a whole number, it counts
 * decimal places and is not a tolerance.
 */
namespace Corvane.Engine.Tests;

public class BodyTests : PhysicsTest
{
    /// <summary>
    /// A box 2 high with its centre at -1 has its top at 0, so a box of size 1 rests with its
    /// centre at 0.5.
    /// </summary>
    public BodyTests() => Put("floor", new Vector3(0, -1, 0), new BoxCollider { Size = new Vector3(150, 2, 150) });

    static Body PutLoose(Vector3 position, Collider collider, float mass = 1)
    {
        var body = new Body { Mass = mass };
        Put("loose", position, collider, body);
        return body;
    }

    [Fact]
    public void Loose_bodies_fall_and_come_to_rest()
    {
        Body[] bodies =
        [
            PutLoose(new Vector3(0, 5, 0), new BoxCollider()),
            PutLoose(new Vector3(0.2f, 7, 0.1f), new BoxCollider()),
            PutLoose(new Vector3(5, 3, 0), new SphereCollider()),
            PutLoose(new Vector3(-5, 3, 0), new CapsuleCollider { Centre = new Vector3(0, 1, 0) }),
        ];
        Step(500);

        var rest = Array.ConvertAll(bodies, b => b.Place.Position);
        Assert.Equal(0.5f, rest[0].Y, 1);
        Assert.Equal(0.5f, rest[2].Y, 1);
        Step(100);
        // Compares exactly, without a tolerance: a body at rest must not creep or tremble over
        // another 100 steps.
        Assert.Equal(rest, Array.ConvertAll(bodies, b => b.Place.Position));
    }

    [Fact]
    public void Pushed_ball_rolls_to_a_stop()
    {
        var ball = PutLoose(new Vector3(0, 0.5f, 0), new SphereCollider());
        ball.AddImpulse(new Vector3(8, 4, 0));
        Step(300);
        Assert.InRange(ball.Place.Position.X, 5, 25);
        Assert.Equal(0, ball.Velocity.Length(), 2);
    }

    [Fact]
    public void Impulse_is_shared_by_mass_and_force_pushes_for_one_step()
    {
        var light = PutLoose(new Vector3(0, 5, 0), new SphereCollider());
        var heavy = PutLoose(new Vector3(0, 5, 9), new SphereCollider(), mass: 4);
        var pushed = PutLoose(new Vector3(0, 5, 18), new SphereCollider());
        light.AddImpulse(new Vector3(8, 0, 0));
        heavy.AddImpulse(new Vector3(8, 0, 0));
        pushed.AddForce(new Vector3(500, 0, 0));

        Step();
        // The same impulse of 8 gives mass 1 a speed of 8 and mass 4 a speed of 2. The force of
        // 500 acts for one step of 0.02 seconds, which gives 10.
        Assert.Equal([8, 2, 10], [light.Velocity.X, heavy.Velocity.X, pushed.Velocity.X], (a, b) => MathF.Abs(a - b) < 0.1f);
        Step(10);
        // Ten steps later the speed is still 10, so the force was used up in its one step.
        Assert.Equal(10, pushed.Velocity.X, 0);
    }

    [Fact]
    public void Kinematic_body_stays_until_it_is_let_go()
    {
        var body = PutLoose(new Vector3(0, 5, 0), new BoxCollider());
        body.IsKinematic = true;
        Step(20);
        Assert.Equal(5, body.Place.Position.Y);

        body.IsKinematic = false;
        Step(20);
        // The fall begins from rest on release; speed gathered during the 20 kinematic steps would
        // carry the body below this range.
        Assert.InRange(body.Place.Position.Y, 4, 4.5f);
    }

    [Fact]
    public void Resting_body_wakes_when_it_is_moved_or_loses_its_ground()
    {
        var shelf = Put("shelf", new Vector3(20, 4, 0), new BoxCollider { Size = new Vector3(4, 1, 4) });
        var body = PutLoose(new Vector3(20, 5.2f, 0), new BoxCollider());
        Step(200);
        // The shelf's top is at 4.5, so the box rests at 5. It has to come to rest here, or the
        // test would not show that losing the shelf wakes it.
        Assert.Equal(5, body.Place.Position.Y, 1);

        shelf.Destroy();
        Step(200);
        Assert.Equal(0.5f, body.Place.Position.Y, 1);

        body.Place.Position = new Vector3(-20, 8, 0);
        Step(200);
        Assert.Equal(0.5f, body.Place.Position.Y, 1);
        Assert.Equal(-20, body.Place.Position.X, 1);
    }

    [Fact]
    public void Resting_body_is_pushed_aside_by_a_mover_and_does_not_stop_it()
    {
        var body = PutLoose(new Vector3(0, 0.5f, 5), new BoxCollider());
        var hero = Put("hero", default, new CapsuleCollider { Radius = 1, Height = 5, Centre = new Vector3(0, 2.5f, 0) }, new CharacterMover());
        Step(200);

        for (var i = 0; i < 50; i++)
        {
            // Fifty moves of 0.2 lead to Z 10, straight through the body at Z 5. The mover must
            // get the whole way, and the small downward part keeps it pressed to the floor.
            hero.Get<CharacterMover>()!.Move(new Vector3(0, -0.1f, 0.2f));
            Step();
        }

        Assert.Equal(10, hero.Place.Position.Z, 1);
        Assert.True(Vector3.Distance(body.Place.Position, new Vector3(0, 0.5f, 5)) > 1);
    }
}
