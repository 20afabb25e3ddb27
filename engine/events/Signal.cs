namespace Corvane.Engine;

/// <summary>An event of a button, a pad or another source: what its template bound stays, what was added while running can be taken away at once.</summary>
public sealed class Signal
{
    Action? builtIn;
    Action? added;

    /// <summary>Switches the built-in listeners off and on again; those added while running go on.</summary>
    public bool IsBuiltInOn { get; set; } = true;

    /// <summary>Binds a method as part of a template.</summary>
    public Signal Bind(Action listener)
    {
        builtIn += listener;
        return this;
    }

    public void Add(Action listener) => added += listener;
    public void Remove(Action listener) => added -= listener;
    public void RemoveAdded() => added = null;

    public void Raise()
    {
        var later = added;
        if (IsBuiltInOn) builtIn.Raise();
        later.Raise();
    }
}
