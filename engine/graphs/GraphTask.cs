namespace Corvane.Engine;

/// <summary>
/// A piece of work for states of many graphs, such as walking to something. It ends itself by <see cref="End"/>, or goes on until its state is left.
/// </summary>
public abstract class GraphTask
{
    public BehaviourGraph Graph { get; internal set; } = null!;
    public bool IsRunning { get; private set; }
    public bool HasFailed { get; private set; }

    protected virtual void OnStart() { }
    protected virtual void OnFrame() { }

    /// <summary>The task has ended or was interrupted.</summary>
    protected virtual void OnStop() { }

    /// <summary>The graph pauses; the frames go on later without another start.</summary>
    protected virtual void OnPause() { }

    protected void End(bool hasSucceeded)
    {
        if (!IsRunning) return;
        HasFailed = !hasSucceeded;
        Stop();
    }

    internal void Start()
    {
        (IsRunning, HasFailed) = (true, false);
        Guard(OnStart);
    }

    internal void RunFrame()
    {
        if (IsRunning) OnFrame();
    }

    internal void Pause()
    {
        if (IsRunning) Guard(OnPause);
    }

    internal void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        Guard(OnStop);
    }

    void Guard(Action step)
    {
        try { step(); } catch (Exception e) { Log.Error(e, this); }
    }
}
