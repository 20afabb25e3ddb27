/*
 * Checks bodies marked IsShot, which are so fast that a single step carries them through several
 * thin targets. Shoot builds the shot with a hook that runs at each contact, and PutPlate sets up
 * targets that keep the same diary. The hook may stop, turn or move the shot in the middle of a
 * step, and the tests compare the diary and the shot's place afterwards. In each contact the
 * target's line comes before the shot's, and the shot's hook runs after both.
 */
namespace Corvane.Engine.Tests;

public class ShotTests : PhysicsTest
{
    SceneObject Shoot(Vector3 from, Vector3 velocity, Action<Collider>? entering = null) =>
        Put("shot", from, new SphereCollider { Radius = 0.3f, IsTrigger = true }, new Body { IsShot = true, Velocity = velocity },
            new Feeler(Diary) { Entering = entering });

    /// <summary>
    /// A plate is 0.1 thick with its middle at x, so a shot of radius 0.3 flying towards positive X
    /// touches it at x - 0.35.
    /// </summary>
    void PutPlate(string name, float x, bool isTrigger = false) =>
        Put(name, new Vector3(x, 0, 0), new BoxCollider { Size = new Vector3(0.1f, 5, 5), IsTrigger = isTrigger }, Feeler);

    [Fact]
    public void Fast_shot_meets_thin_targets_in_order_and_stands_at_each()
    {
        PutPlate("far", 2.3f);
        PutPlate("near", 0.5f);
        PutPlate("middle", 1.5f, isTrigger: true);
        var stands = new List<float>();
        // Declared before it is assigned because the hook refers to it. The hook runs during Step,
        // when the variable is set.
        SceneObject shot = null!;
        shot = Shoot(new Vector3(-0.2f, 0, 0), new Vector3(150, 0, 0), _ => stands.Add(shot.Place.Position.X));

        Step();

        Assert.Equal(["near + shot", "shot + near", "middle + shot", "shot + middle", "far + shot", "shot + far"], Read());
        // At each call the shot stands where it touches: 0.5, 1.5 and 2.3, each less 0.35.
        Assert.Equal([0.15f, 1.15f, 1.95f], stands, (a, b) => MathF.Abs(a - b) < 0.01f);
        // The hooks do not shorten the flight: -0.2 plus 150 times a step of 0.02 s is 2.8.
        Assert.Equal(2.8f, shot.Place.Position.X, 3);
        Step();
        // Exits follow the order in which the plates were put, not that of the flight.
        Assert.Equal(["far - shot", "shot - far", "near - shot", "shot - near", "middle - shot", "shot - middle"], Read());
    }

    [Fact]
    public void Shot_that_is_spent_at_the_first_target_spares_the_second()
    {
        PutPlate("first", 1);
        PutPlate("second", 2);
        SceneObject shot = null!;
        shot = Shoot(default, new Vector3(150, 0, 0), _ => shot.IsActive = false);

        Step();
        Assert.Equal(["first + shot", "shot + first"], Read());
        Step();
        // The shot is inactive by now and writes no exit of its own, but the target still learns
        // that it is gone.
        Assert.Equal(["first - shot"], Read());
    }

    [Fact]
    public void Ricochet_in_the_hook_turns_the_shot_at_the_target()
    {
        PutPlate("first", 2);
        PutPlate("second", 3);
        PutPlate("behind", -2);
        SceneObject shot = null!;
        shot = Shoot(default, new Vector3(150, 0, 0), _ => shot.Get<Body>()!.Velocity *= -1);

        Step();
        Assert.Equal(["first + shot", "shot + first"], Read());
        // The rest of this step's way is dropped: the shot waits at 2 - 0.35 and flies back from
        // the next step on.
        Assert.Equal(1.65f, shot.Place.Position.X, 2);
        // The way back to the plate behind is 3.3 units and a step covers 3, so it takes two.
        Step(2);
        Assert.Equal(["first - shot", "shot - first", "behind + shot", "shot + behind"], Read());
    }

    [Fact]
    public void Shot_moved_by_the_hook_stays_where_it_was_put()
    {
        PutPlate("portal", 1);
        PutPlate("second", 2);
        SceneObject shot = null!;
        shot = Shoot(default, new Vector3(150, 0, 0), _ => shot.Place.Position = new Vector3(0, 0, 40));

        Step();

        Assert.Equal(["portal + shot", "shot + portal"], Read());
        // Neither the rest of the step's way nor the second plate may be added to a place the hook
        // has written.
        Assert.Equal(new Vector3(0, 0, 40), shot.Place.Position);
    }

    [Fact]
    public void Shot_fired_inside_two_targets_is_spent_on_one()
    {
        // Both surfaces are 0.1 from the start, so the shot of radius 0.3 is inside both before it
        // moves.
        Put("first", new Vector3(0, 0, 3.1f), new SphereCollider { Radius = 3 }, Feeler);
        Put("second", new Vector3(0, 0, -3.1f), new SphereCollider { Radius = 3 }, Feeler);
        SceneObject shot = null!;
        shot = Shoot(default, new Vector3(100, 0, 0), _ => shot.IsActive = false);

        Step(2);

        Assert.Equal(["first + shot", "shot + first", "first - shot"], Read());
    }

    [Fact]
    public void Reused_shot_hits_the_same_target_again()
    {
        Put("target", default, new SphereCollider(), Feeler);
        SceneObject shot = null!;
        shot = Shoot(new Vector3(-1, 0, 0), new Vector3(100, 0, 0), _ => shot.IsActive = false);
        Step();
        Read();

        // Moved and switched on again before any step has run, so the next step must report the
        // end of the old contact and then a new one.
        shot.Place.Position = new Vector3(-1, 0, 0);
        shot.IsActive = true;
        Step();

        Assert.Equal(["target - shot", "target + shot", "shot + target"], Read());
    }

    [Fact]
    public void Kinematic_shot_moves_only_by_its_place_and_still_hits()
    {
        Put("target", default, new SphereCollider(), Feeler);
        var shot = Shoot(new Vector3(-5, 0, 0), new Vector3(100, 0, 0));
        // A kinematic body ignores its velocity, so the shot is still at -5 after the step.
        shot.Get<Body>()!.IsKinematic = true;
        Step();
        Assert.Equal(-5, shot.Place.Position.X);

        shot.Place.Position = default;
        Step();
        Assert.Equal(["target + shot", "shot + target"], Read());
    }

    [Fact]
    public void Shot_is_drawn_evenly_though_steps_and_pictures_keep_different_paces()
    {
        var shot = Shoot(default, new Vector3(100, 0, 0));
        var seen = new List<float>();
        App.Drawing = () => seen.Add(shot.Place.Position.X);
        App.RunFor(0.5f);

        // A step carries the shot 2 units but a picture should show 100 / 60, about 1.67, so the
        // drawn place must lie between steps. The first few pictures are left out.
        for (var i = 5; i < seen.Count; i++) Assert.Equal(100 / 60f, seen[i] - seen[i - 1], 2);
        Assert.Equal(50, shot.Place.Position.X, 1);
    }
}
