/*
 * Mirrors solid colliders into a Jitter2 world and carries the motion of loose bodies there and
 * back. Place runs for each stale collider whenever Physics refreshes, which happens before and
 * after Step. Within a step, Push hands over velocities, the solver moves everything, and Follow
 * writes the results to the bodies' places.
 */
using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;

namespace Corvane.Engine;

/// <summary>Lets loose bodies fall, push each other and come to rest among the solid colliders. It costs nothing until there is the first one.</summary>
sealed class LooseBodies : IBroadPhaseFilter
{
    const float ToRadians = MathF.PI / 180;

    readonly List<Body> bodies = [];
    World? world;

    public void Add(Body body)
    {
        bodies.Add(body);
        if (world is not null) return;
        world = new World { BroadPhaseFilter = this, SolveMode = SolveMode.Deterministic };
        // Place ignored these colliders while there was no world, so each is noted again and gets
        // its solid at the next refresh.
        foreach (var collider in App.Scenes.FindAll<Collider>()) collider.Change();
    }

    public void Remove(Body body) => bodies.Remove(body);

    /// <summary>Makes the solver see a collider as it is now.</summary>
    public void Place(Collider collider)
    {
        if (world is null) return;
        // Physics.Remove sets Number to 0 before it calls Place, so a collider that leaves the
        // world loses its solid here.
        var isSolid = collider is { Number: > 0, IsTrigger: false, IsShot: false, IsSpared: false };
        if (collider.Solid is { } old && (!isSolid || !old.Fits))
        {
            world.Remove(old.Rigid);
            collider.Solid = null;
        }
        if (!isSolid) return;
        if (collider.Solid is null) collider.Solid = new Solid(world, collider);
        else collider.Solid.Follow();
    }

    public void ShowBetweenSteps(float share)
    {
        foreach (var body in bodies) body.ShowBetweenSteps(share);
    }

    public void ShowSteps()
    {
        foreach (var body in bodies) body.ShowStep();
    }

    public void Step(float seconds, Vector3 gravity)
    {
        if (world is null || bodies.Count == 0) return;
        foreach (var body in bodies)
        {
            body.BeginStep();
            Push(body, seconds, gravity);
        }
        world.Gravity = gravity;
        world.Step(seconds, multiThread: false);
        foreach (var body in bodies)
        {
            Follow(body);
            body.EndStep();
        }
    }

    /// <summary>Solid things push loose ones if their layers meet, but not what hangs on the same object.</summary>
    public bool Filter(IDynamicTreeProxy one, IDynamicTreeProxy other) =>
        one is RigidBodyShape { RigidBody.Tag: Collider a } && other is RigidBodyShape { RigidBody.Tag: Collider b }
        && (a.Body is not null || b.Body is not null)
        && App.Layers.Meet(a.Object.Layer, b.Object.Layer)
        && !a.Object.IsWithin(b.Object) && !b.Object.IsWithin(a.Object);

    static void Push(Body body, float seconds, Vector3 gravity)
    {
        if (body.IsKinematic) return;
        body.SpendForce(seconds);
        // Without a solid the solver can't move the body, so it is moved here, velocity first:
        // from rest, 0.02 s at -9.81 gives -0.1962 and a drop of about 0.0039.
        if (body.Core?.Solid is not { } solid)
        {
            if (body.HasGravity) body.Velocity += gravity * seconds;
            body.Place.Position += body.Velocity * seconds;
            return;
        }
        solid.Rigid.AffectedByGravity = body.HasGravity;
        // Unless the body was pushed, the solver keeps its own velocities; a push overwrites them
        // and wakes a sleeping solid.
        if (!body.IsPushed) return;
        body.IsPushed = false;
        solid.Rigid.Velocity = body.Velocity;
        solid.Rigid.AngularVelocity = body.Spin * ToRadians;
        solid.Rigid.SetActivationState(true);
    }

    static void Follow(Body body)
    {
        if (body.IsKinematic || body.Core?.Solid is not { } solid) return;
        var rigid = solid.Rigid;
        // A body at rest reports no velocity and its place stays untouched, so its collider isn't
        // noted as moved.
        if (!rigid.IsActive)
        {
            body.Follow(default, default);
            return;
        }
        Quaternion rotation = rigid.Orientation;
        body.Follow(rigid.Velocity, (Vector3)rigid.AngularVelocity / ToRadians);
        body.Place.Rotation = rotation;
        // The solid sits at the collider's middle: with Centre (0, 1, 0), scale 1 and no turn, a
        // solid at height 3 puts the object at 2.
        body.Place.Position = rigid.Position - Vector3.Transform(solid.Collider.Centre * body.Place.Scale, rotation);
    }
}
