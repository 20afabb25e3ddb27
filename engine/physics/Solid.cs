using Jitter2;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Corvane.Engine;

/// <summary>What the solver of loose bodies knows of a collider.</summary>
sealed class Solid
{
    readonly Vector3 half;
    readonly float radius;
    bool isWalking;

    public Solid(World world, Collider collider)
    {
        Collider = collider;
        (half, radius) = (collider.Form.Half, collider.Form.Radius);
        Rigid = world.CreateRigidBody();
        Rigid.Tag = collider;
        Rigid.Restitution = 0.3f;
        Rigid.Friction = 0.5f;
        Rigid.Damping = (0.002f, 0.1f); // Balls roll to a stop.
        Rigid.AddShape(MakeShape());
        Rigid.Position = collider.Form.Centre;
        Rigid.Orientation = collider.Place.Rotation;
        SetMotion();
    }

    public Collider Collider { get; }
    public RigidBody Rigid { get; }

    public bool Fits => (half, radius) == (Collider.Form.Half, Collider.Form.Radius);

    /// <summary>Follows its collider when somebody else has moved that; what the solver itself did needs no answer.</summary>
    public void Follow()
    {
        var centre = Collider.Form.Centre;
        var rotation = Collider.Place.Rotation;
        var isSame = Vector3.DistanceSquared(Rigid.Position, centre) < 1e-6f && MathF.Abs(Quaternion.Dot(Rigid.Orientation, rotation)) > 0.99999f;
        isWalking |= !isSame;
        SetMotion();
        if (isSame) return;
        Rigid.Position = centre;
        Rigid.Orientation = rotation;
        Rigid.SetActivationState(true);
    }

    void SetMotion()
    {
        // Only what walks about must be able to push things awake; the rest costs nothing as part of the scenery.
        var motion = Collider.Body is { IsOn: true, IsKinematic: false } body && body.Core == Collider ? MotionType.Dynamic : isWalking
            ? MotionType.Kinematic : MotionType.Static;
        if (Rigid.MotionType == motion) return;
        Rigid.MotionType = motion;
        if (motion == MotionType.Dynamic) Rigid.SetMassInertia(Collider.Body!.Mass);
    }

    RigidBodyShape MakeShape() => half switch
    {
        { X: 0, Y: 0, Z: 0 } => new SphereShape(radius),
        { X: 0, Z: 0 } => new CapsuleShape(radius, half.Y * 2),
        _ => new BoxShape(half * 2),
    };
}
