namespace Corvane.Engine;

/// <summary>
/// Lets the colliders of its object move by themselves. A loose body falls, is stopped by what is solid, and comes to rest.
/// A shot (<see cref="IsShot"/>) flies by its velocity alone and stops at nothing: however fast it is, it meets all that lies on its path,
/// in order, and stands at each while the contact hooks run. Once a hook has hidden it or written its place or velocity, it meets nothing more in that step.
/// </summary>
public sealed class Body : Component
{
    Vector3 velocity;
    Vector3 spin;
    Vector3 force;
    bool isKinematic;
    int writes;
    (int Life, int Writes, Vector3 Position) course;
    (Vector3 Position, Quaternion Rotation) stepStart;
    Vector3 stepEnd;
    (Vector3 Position, Quaternion Rotation)? shownFor;

    public bool IsShot { get; init; }

    /// <summary>Moves only when its place is written; its velocity rests meanwhile.</summary>
    public bool IsKinematic
    {
        get => isKinematic;
        set
        {
            if (isKinematic == value) return;
            isKinematic = value;
            ChangeColliders();
        }
    }

    public bool HasGravity { get; set; } = true;
    public float Mass { get; init; } = 1;

    public Vector3 Velocity
    {
        get => velocity;
        set => Write(value, spin);
    }

    /// <summary>The axis that a loose body turns about, as long as the degrees that it turns in a second.</summary>
    public Vector3 Spin
    {
        get => spin;
        set => Write(velocity, value);
    }

    /// <summary>Its place or velocity was written from outside since the solver last looked.</summary>
    internal bool IsPushed { get; set; }

    /// <summary>The collider that other things push, and that it falls on.</summary>
    internal Collider? Core
    {
        get
        {
            foreach (var component in Object.Components)
                if (component is Collider { Number: > 0, IsTrigger: false } collider) return collider;
            return null;
        }
    }

    /// <summary>Nobody has moved or redirected this shot since it was last set on its course.</summary>
    internal bool IsOnCourse => course == (Object.Life, writes, Place.Position);

    internal bool HasJumped => !IsOn || course.Life != Object.Life || course.Position != Place.Position;

    /// <summary>Changes the velocity at once, the less the heavier the body is.</summary>
    public void AddImpulse(Vector3 impulse) => Velocity += impulse / Mass;

    /// <summary>Pushes during the next physics step only.</summary>
    public void AddForce(Vector3 added) => force += added;

    internal void SetCourse() => course = (Object.Life, writes, Place.Position);

    internal void SpendForce(float seconds)
    {
        if (force == default) return;
        Velocity += force / Mass * seconds;
        force = default;
    }

    /// <summary>Takes over what the solver has made of the velocity.</summary>
    internal void Follow(Vector3 newVelocity, Vector3 newSpin) => (velocity, spin) = (newVelocity, newSpin);

    internal void BeginStep() => stepStart = (Place.Position, Place.Rotation);

    internal void EndStep() => stepEnd = Place.Position;

    /// <summary>Stands between its last two steps while the picture is drawn, since pictures and steps do not keep the same pace.</summary>
    internal void ShowBetweenSteps(float share)
    {
        if (isKinematic || stepStart.Position == stepEnd || Place.Position != stepEnd) return;
        shownFor = (Place.LocalPosition, Place.LocalRotation);
        Place.Position = Vector3.Lerp(stepStart.Position, stepEnd, share);
        Place.Rotation = Quaternion.Slerp(stepStart.Rotation, Place.Rotation, share);
    }

    internal void ShowStep()
    {
        if (shownFor is not { } real) return;
        (Place.LocalPosition, Place.LocalRotation) = real;
        shownFor = null;
    }

    internal override void EnterWorld()
    {
        foreach (var component in Object.Components)
            if (component is Collider collider) collider.Body = this;
        ChangeColliders();
        BeginStep();
        EndStep();
        App.Physics.Add(this);
    }

    internal override void LeaveWorld()
    {
        App.Physics.Remove(this);
        ChangeColliders();
        force = default;
        if (!IsShot) Write(default, default);
    }

    void Write(Vector3 newVelocity, Vector3 newSpin)
    {
        (velocity, spin) = (newVelocity, newSpin);
        writes++;
        IsPushed = true;
    }

    void ChangeColliders()
    {
        foreach (var component in Object.Components)
            if (component is Collider collider) collider.Change();
    }
}
