namespace Corvane.Tasks;

/// <summary>The base of what enemies do with their feet.</summary>
public abstract class EnemyTask : GraphTask
{
    public Parameter<float> speed = 4;

    protected EnemyUnit Unit => field ??= Graph.Get<EnemyUnit>()!;
    protected Walker Agent => Unit.Agent!;

    /// <summary>Paused, it stands still, and finds its way anew later.</summary>
    protected override void OnPause() => OnStop();

    protected override void OnStop()
    {
        if (Unit.Object.IsActiveInScene) Agent.ClearPath();
    }
}
