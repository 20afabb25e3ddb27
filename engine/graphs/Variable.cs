namespace Corvane.Engine;

/// <summary>A value of a <see cref="Blackboard"/>.</summary>
public sealed class Variable<T> : IVariable
{
    T? first;

    public T? Value { get; set; }

    void IVariable.Keep() => first = Value;
    void IVariable.Reset() => Value = first;
}
