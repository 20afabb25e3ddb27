namespace Corvane.Engine;

/// <summary>Runs a routine as the work of a state.</summary>
sealed class RoutineTask(Func<IEnumerator<Wait>> steps) : GraphTask
{
    Routine? routine;

    protected override void OnStart() => routine = Graph.StartRoutine(steps());

    protected override void OnFrame()
    {
        if (routine!.IsOver) End(hasSucceeded: true);
    }

    protected override void OnPause() => End(hasSucceeded: false);

    protected override void OnStop() => routine?.Stop();
}
