namespace Corvane.Engine;

/// <summary>Calls the hooks that components have, and only those.</summary>
sealed class Hooks
{
    static readonly Action<Component> runFrame = c => c.RunFrame();
    static readonly Action<Component> runLateFrame = c => c.RunLateFrame();
    static readonly Action<Component> runStep = c => c.RunStep();

    readonly HookList frame = new(HookKinds.Frame);
    readonly HookList lateFrame = new(HookKinds.LateFrame);
    readonly HookList step = new(HookKinds.Step);
    readonly List<Component> starting = [];

    public void Add(Component component)
    {
        if (!component.IsStarted) starting.Add(component);
        frame.Add(component);
        lateFrame.Add(component);
        step.Add(component);
    }

    /// <summary>Runs the start hooks that are due, and those of objects that they create.</summary>
    public void RunStart()
    {
        for (var i = 0; i < starting.Count; i++) starting[i].RunStart();
        starting.Clear();
    }

    public void RunFrame() => frame.Run(runFrame);
    public void RunLateFrame() => lateFrame.Run(runLateFrame);
    public void RunStep() => step.Run(runStep);
}
