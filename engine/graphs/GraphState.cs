namespace Corvane.Engine;

/// <summary>A state of a <see cref="BehaviourGraph"/>: what is done in it, and the ways out, of which the first that is open is taken.</summary>
public sealed class GraphState
{
    readonly BehaviourGraph graph;
    readonly List<GraphTask> tasks = [];
    readonly List<(Func<bool> Condition, GraphState[] Next)> ways = [];
    Action? enter;
    Action? frame;
    Action? exit;
    double since;
    GraphState? lastChoice;

    internal GraphState(BehaviourGraph graph, string name) => (this.graph, Name) = (graph, name);

    public string Name { get; }

    /// <summary>All that the state runs has ended. A state that runs nothing is done at once.</summary>
    public bool IsDone => tasks.TrueForAll(task => !task.IsRunning);

    public bool HasFailed => tasks.Exists(task => task.HasFailed);

    /// <summary>Game seconds since it was entered.</summary>
    public float Age => (float)(App.Time.Now - since);

    public GraphState OnEnter(Action step)
    {
        enter += step;
        return this;
    }

    public GraphState OnFrame(Action step)
    {
        frame += step;
        return this;
    }

    /// <summary>Also when the graph is stopped or its creature dies, so this is where to clean up.</summary>
    public GraphState OnExit(Action step)
    {
        exit += step;
        return this;
    }

    public GraphState Run(GraphTask task)
    {
        task.Graph = graph;
        tasks.Add(task);
        return this;
    }

    /// <summary>Runs a routine each time the state is entered, and breaks it off when the state is left.</summary>
    public GraphState Run(Func<IEnumerator<Wait>> routine) => Run(new RoutineTask(routine));

    /// <summary>Leads on as soon as a condition holds.</summary>
    public GraphState To(GraphState next, Func<bool> condition) => Add(condition, next);

    /// <summary>Leads on after some seconds.</summary>
    public GraphState After(float seconds, GraphState next) => Add(() => Age >= seconds - Clock.Tolerance, next);

    /// <summary>Leads on when everything that the state runs is done: by chance to one of several, never twice in a row to the same.</summary>
    public GraphState Then(params GraphState[] next) => Add(() => IsDone, next);

    /// <summary>Leads on when something that the state runs has failed. Say it before <see cref="Then"/>.</summary>
    public GraphState Else(GraphState next) => Add(() => HasFailed, next);

    internal void Enter()
    {
        since = App.Time.Now;
        enter.Raise();
        foreach (var task in tasks) task.Start();
    }

    internal void RunFrame()
    {
        frame.Raise();
        foreach (var task in tasks) task.RunFrame();
    }

    internal void Pause()
    {
        foreach (var task in tasks) task.Pause();
    }

    internal void Exit()
    {
        foreach (var task in tasks) task.Stop();
        exit.Raise();
    }

    internal GraphState? FindNext()
    {
        foreach (var (condition, next) in ways)
            if (condition()) return Choose(next);
        return null;
    }

    GraphState Add(Func<bool> condition, params GraphState[] next)
    {
        ways.Add((condition, next));
        return this;
    }

    GraphState Choose(GraphState[] next)
    {
        if (next.Length == 1) return next[0];
        var index = App.Chance.Whole(0, next.Length);
        if (next[index] == lastChoice) index = (index + App.Chance.Whole(1, next.Length)) % next.Length;
        return lastChoice = next[index];
    }
}
