namespace Corvane.Tasks;

/// <summary>Strolls from point to point around where the enemy came into the world.</summary>
public sealed class EnemyWander : EnemyTask
{
    const int MostTries = 30;

    public Parameter<float> keepDistance = 0.1f, minWanderDistance = 5, maxWanderDistance = 20;

    /// <summary>Goes on to another point instead of ending at the first.</summary>
    public bool repeat = true;

    protected override void OnStart()
    {
        Unit.SetBaseSpeed(speed.Value);
        Choose();
    }

    protected override void OnFrame()
    {
        if (!Agent.IsOnGround || Agent.IsPathPending || Agent.RemainingDistance > Agent.StoppingDistance + keepDistance.Value) return;
        if (repeat) Choose();
        else End(hasSucceeded: true);
    }

    void Choose()
    {
        var max = maxWanderDistance.Value;
        var min = Math.Clamp(minWanderDistance.Value, 0.01f, MathF.Max(0.01f, max));
        var here = Unit.Place.Position;
        var point = here;
        // There may be no point that is far enough.
        for (var tries = 0; tries < MostTries && Vector3.DistanceSquared(point, here) < min; tries++) point = here + App.Chance.InSphere() * max;
        if (Vector3.Distance(point, Unit.SpawnPosition) > max) point = Unit.SpawnPosition;
        Agent.GoTo(point);
    }
}
