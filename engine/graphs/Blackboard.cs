namespace Corvane.Engine;

/// <summary>Named values that the steps of a <see cref="BehaviourGraph"/> share. What was never set reads as the default of its type.</summary>
public sealed class Blackboard
{
    readonly Dictionary<string, IVariable> variables = [];
    bool hasStarted;

    public T? Get<T>(string name) => Find<T>(name).Value;

    public void Set<T>(string name, T value) => Find<T>(name).Value = value;

    /// <summary>The variable itself, for a <see cref="Parameter{T}"/> that is bound to it.</summary>
    public Variable<T> Find<T>(string name)
    {
        if (!variables.TryGetValue(name, out var variable)) variables[name] = variable = new Variable<T>();
        return variable as Variable<T> ?? throw new InvalidOperationException($"\"{name}\" on the blackboard is no {typeof(T).Name}");
    }

    internal void Reset()
    {
        foreach (var variable in variables.Values)
            if (hasStarted) variable.Reset(); else variable.Keep();
        hasStarted = true;
    }
}
