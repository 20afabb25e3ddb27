namespace Corvane.Engine;

/// <summary>
/// What a creature does, as states and the ways between them. It is written beside the creature:
/// <code>
/// var wander = graph.State("wander").Run(new Wander());
/// var chase = graph.State("chase").Run(new Chase());
/// var bite = graph.State("bite").Run(Bite);
/// wander.To(chase, () => SeesHero);
/// chase.To(bite, () => IsHeroWithin(5)).To(wander, () => HasLostHero);
/// bite.Then(chase);
/// </code>
/// The first state is where it starts. It stops with its object and has to be started again in the next life.
/// </summary>
public sealed class BehaviourGraph : Component
{
    readonly List<GraphState> states = [];
    readonly List<(GraphState Next, Func<bool> Condition)> anytime = [];
    GraphState? current;
    bool isRunning;
    bool isPaused;

    /// <summary>What the steps of this graph remember. It begins each start as it was before the first.</summary>
    public Blackboard Board { get; } = new();

    /// <summary>The name of the state that it is in; empty while it does not run.</summary>
    public string StateName => current?.Name ?? "";

    public bool IsRunning => isRunning && !isPaused;

    public GraphState State(string name)
    {
        var state = new GraphState(this, name);
        states.Add(state);
        return state;
    }

    /// <summary>A way that leads from every other state.</summary>
    public void FromAnywhere(GraphState next, Func<bool> condition) => anytime.Add((next, condition));

    /// <summary>Begins afresh with the first state, whatever went on before. The state is entered in the next frame.</summary>
    public void Restart()
    {
        Stop();
        Board.Reset();
        isRunning = true;
    }

    /// <summary>Goes on after a pause; begins afresh when it was stopped.</summary>
    public void Play()
    {
        if (isRunning) isPaused = false;
        else Restart();
    }

    /// <summary>Holds everything in its state. A routine of the state is broken off, which counts as its end.</summary>
    public void Pause()
    {
        if (!IsRunning) return;
        isPaused = true;
        current?.Pause();
    }

    /// <summary>Leaves the state, with its exit steps, and does nothing more.</summary>
    public void Stop()
    {
        isRunning = isPaused = false;
        Enter(null);
    }

    protected override void OnFrame()
    {
        if (!IsRunning) return;
        if (current is null) Enter(states[0]);
        else current.RunFrame();
        // A step may have stopped the graph, or the creature.
        if (IsRunning && FindNext() is { } next) Enter(next);
    }

    protected override void OnDisabled() => Stop();

    GraphState? FindNext()
    {
        foreach (var (next, condition) in anytime)
            if (next != current && condition()) return next;
        return current?.FindNext();
    }

    void Enter(GraphState? next)
    {
        var last = current;
        current = next;
        last?.Exit();
        if (current == next) next?.Enter();
    }
}
