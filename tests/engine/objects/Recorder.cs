namespace Corvane.Engine.Tests;

/// <summary>Writes down which of its hooks ran, and can do something in one of them.</summary>
sealed class Recorder(string name, List<string> log) : Component
{
    public Action<string>? During { get; set; }

    protected override void OnCreated() => Note("created");
    protected override void OnEnabled() => Note("enabled");
    protected override void OnStart() => Note("start");
    protected override void OnFrame() => Note("frame");
    protected override void OnLateFrame() => Note("late");
    protected override void OnStep() => Note("step");
    protected override void OnDisabled() => Note("disabled");
    protected override void OnDestroyed() => Note("destroyed");

    void Note(string hook)
    {
        log.Add($"{name} {hook}");
        During?.Invoke(hook);
    }
}
