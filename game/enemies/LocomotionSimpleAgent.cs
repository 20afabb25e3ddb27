/// <summary>
/// Lets a model walk as its unit goes: it carries the unit along the way of its <see cref="Walker"/>, and tells the animator how fast that is. It stands on the
/// model.
/// </summary>
public sealed class LocomotionSimpleAgent : Component
{
    static readonly Handle move = "move", velX = "VelX", velZ = "VelZ";

    public Unit unit = null!;
    public float velocitySmoothing = 40;
    public Vector2 smoothDeltaPosition, velocity;
    public bool locomotionActive = true;

    /// <summary>What the unit looks at whichever way it goes. Without anything it looks where it goes.</summary>
    public Place? lookTarget;

    Animator anim = null!;
    Walker agent = null!;

    /// <summary>Goes on from where the unit is, after something else has moved it.</summary>
    public void ResetAgentNextPosition() => agent.NextPosition = unit.Place.Position;

    protected override void OnCreated()
    {
        unit = GetAbove<Unit>()!;
        anim = Get<Animator>()!;
        agent = GetAbove<Walker>()!;
        agent.MovesObject = false;
    }

    protected override void OnAnimationMove(Vector3 motion)
    {
        if (!locomotionActive || App.Time.Delta <= 0) return;
        // Whoever is carried by something else does not walk.
        Measure(agent.IsOnGround ? agent.NextPosition - unit.Place.Position : default);
        if (agent.IsOnGround) unit.Place.Position = agent.NextPosition;
        Look();
    }

    void Measure(Vector3 way)
    {
        var local = new Vector2(Vector3.Dot(way, unit.Place.Right), Vector3.Dot(way, unit.Place.Forward));
        smoothDeltaPosition = Vector2.Lerp(smoothDeltaPosition, local, Math.Clamp(App.Time.Delta * velocitySmoothing, 0, 1));
        if (App.Time.Delta > 1e-5f) velocity = smoothDeltaPosition / App.Time.Delta;
        anim.Set(move, velocity.Length() > 0.1f && agent.RemainingDistance > agent.Radius);
        anim.Set(velX, velocity.X);
        anim.Set(velZ, velocity.Y);
    }

    void Look()
    {
        var way = lookTarget.OrNone() is { } target ? target.Position - unit.Place.Position : agent.Velocity;
        if (way.X * way.X + way.Z * way.Z < 0.01f) return;
        var most = agent.TurnSpeed * App.Time.Delta;
        unit.Place.Yaw += Math.Clamp(Turn.Difference(unit.Place.Yaw, Turn.YawOf(way)), -most, most);
    }
}
