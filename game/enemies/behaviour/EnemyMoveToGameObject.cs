namespace Corvane.Tasks;

/// <summary>Goes to something, and after it when it moves.</summary>
public sealed class EnemyMoveToGameObject : EnemyTask
{
    public Parameter<SceneObject> target;

    /// <summary>How far before it the way ends, beyond what the walker keeps anyway.</summary>
    public Parameter<float> keepDistance = 0.1f;

    public Vector3? lastRequest;

    float EndDistance => Agent.StoppingDistance + keepDistance.Value;

    protected override void OnStart()
    {
        if (target.Value is not { } goal) return;
        Unit.SetBaseSpeed(speed.Value);
        if (Vector3.Distance(Unit.Place.Position, goal.Place.Position) < EndDistance) End(hasSucceeded: true);
    }

    protected override void OnFrame()
    {
        if (target.Value is not { } goal) return;
        // Asked before a new way is wanted, or it would never arrive at something that moves.
        if (lastRequest is not null && !Agent.IsPathPending && Agent.RemainingDistance <= EndDistance) End(hasSucceeded: true);
        else if (!Follow(goal.Place.Position)) End(hasSucceeded: false);
    }

    protected override void OnStop()
    {
        if (lastRequest is not null) base.OnStop();
        lastRequest = null;
    }

    bool Follow(Vector3 position)
    {
        if (lastRequest is { } last && Vector3.DistanceSquared(last, position) < 1e-10f) return true;
        lastRequest = position;
        return Agent.GoTo(position);
    }
}
