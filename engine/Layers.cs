namespace Corvane.Engine;

/// <summary>The layers of the world by number and name, and which of them touch each other. The table covers solid bodies and trigger volumes alike.</summary>
public sealed class Layers
{
    public const int Count = 32;
    public const int All = -1;

    readonly string[] names = new string[Count];
    readonly uint[] meets = Enumerable.Repeat(uint.MaxValue, Count).ToArray();

    public void Define(int number, string name) => names[number] = name;

    /// <summary>The number of a named layer. An unknown name is an error, since a wrong layer fails silently ever after.</summary>
    public int Number(string name)
    {
        var number = Array.IndexOf(names, name);
        return number >= 0 ? number : throw new ArgumentException($"There is no layer \"{name}\"");
    }

    public int Mask(params ReadOnlySpan<string> wanted)
    {
        var mask = 0;
        foreach (var name in wanted) mask |= 1 << Number(name);
        return mask;
    }

    /// <summary>From now on, things on these two layers pass through each other unnoticed.</summary>
    public void Separate(int one, int other)
    {
        meets[one] &= ~(1u << other);
        meets[other] &= ~(1u << one);
    }

    public bool Meet(int one, int other) => (meets[one] & (1u << other)) != 0;
}
