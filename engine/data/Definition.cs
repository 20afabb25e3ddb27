namespace Corvane.Engine;

/// <summary>
/// A piece of the game's data, such as a weapon, a rank or a sound: a plain class whose public fields are read from a file in <c>content/</c>.
/// There is one shared instance of each, and nobody writes to it while the game runs.
/// </summary>
public abstract class Definition
{
    /// <summary>The name of its file, or its key in a file of several. Other definitions refer to it by this name.</summary>
    public string Id { get; init; } = "";

    /// <summary>Whether the running program knows this definition.</summary>
    public bool IsLoaded => Owner == App.Definitions;

    internal Definitions? Owner { get; set; }

    /// <summary>The file below <c>content/</c> that it was read from.</summary>
    internal string File { get; set; } = "";

    public override string ToString() => File.Length == 0 ? $"{GetType().Name} {Id}" : $"{File}: {Id}";
}
