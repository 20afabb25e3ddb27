namespace Corvane.Engine;

/// <summary>The content is wrong and the game cannot start. It names every fault of every file: where it is, and what was expected.</summary>
public sealed class ContentException(IReadOnlyList<string> faults) : Exception(string.Join(Environment.NewLine, faults))
{
    public IReadOnlyList<string> Faults { get; } = faults;
}
