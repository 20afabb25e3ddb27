namespace Corvane.Engine;

/// <summary>A setting of a <see cref="GraphTask"/>: a value, or something that is read anew each time: <c>target = new(() => hero)</c>.</summary>
public readonly struct Parameter<T>
{
    readonly T? value;
    readonly Func<T?>? read;

    public Parameter(T? value) => this.value = value;
    public Parameter(Func<T?> read) => this.read = read;

    public T? Value => read is null ? value : read();

    public static implicit operator Parameter<T>(T? value) => new(value);
    public static implicit operator Parameter<T>(Variable<T> variable) => new(() => variable.Value);
}
