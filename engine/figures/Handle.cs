using System.Runtime.InteropServices;

namespace Corvane.Engine;

/// <summary>
/// The name of a joint, a slot, a state or an animator's value, as a number. Texts turn into handles by themselves;
/// what is asked for every frame keeps its handle in a static field and saves the look-up.
/// </summary>
public readonly record struct Handle
{
    static readonly Dictionary<string, int> numbers = [];
    static readonly List<string> names = [];

    public Handle(string name)
    {
        ref var number = ref CollectionsMarshal.GetValueRefOrAddDefault(numbers, name, out var isKnown);
        if (!isKnown)
        {
            names.Add(name);
            number = names.Count;
        }
        Number = number;
    }

    /// <summary>From 1; 0 is the handle of nothing.</summary>
    internal int Number { get; }

    public static implicit operator Handle(string name) => new(name);

    public override string ToString() => Number == 0 ? "" : names[Number - 1];
}
