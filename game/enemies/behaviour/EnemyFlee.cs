namespace Corvane.Tasks;

/// <summary>Runs away from something until it is far enough.</summary>
public sealed class EnemyFlee : EnemyTask
{
    public Parameter<SceneObject> target;
    public Parameter<float> fledDistance = 10;

    /// <summary>It aims so much farther, and does not slow down before the end.</summary>
    public Parameter<float> lookAhead = 2;

    protected override void OnStart()
    {
        if (target.Value is not { } from) return;
        Unit.SetBaseSpeed(speed.Value);
        if (HasFled(from)) End(hasSucceeded: true);
    }

    protected override void OnFrame()
    {
        if (target.Value is not { } from) return;
        if (HasFled(from))
        {
            End(hasSucceeded: true);
            return;
        }
        var way = Unit.Place.Position - from.Place.Position;
        var direction = way.Length() > 1e-5f ? Vector3.Normalize(way) : default;
        if (!Agent.GoTo(from.Place.Position + direction * (fledDistance.Value + lookAhead.Value + Agent.StoppingDistance))) End(hasSucceeded: false);
    }

    bool HasFled(SceneObject from) => Vector3.Distance(Unit.Place.Position, from.Place.Position) >= fledDistance.Value;
}
