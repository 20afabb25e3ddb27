namespace Corvane.Engine;

/// <summary>What the program is started with.</summary>
public sealed record AppOptions
{
    /// <summary>Where this player's preferences and device identifier are kept. On a machine that nobody has used yet, it is still to be made.</summary>
    public string DataFolder { get; init; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Corvane");

    /// <summary>The definition files.</summary>
    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>Without a window, time moves by the frames that are run and by nothing else.</summary>
    public bool HasWindow { get; init; }

    /// <summary>A build for developers: it keeps to other players of such builds and has tools that players do not get.</summary>
    public bool IsDebugBuild { get; init; } =
#if DEBUG
        true;
#else
        false;
#endif

    /// <summary>What the texts are in until the player chooses; without texts in it they are English.</summary>
    public string Language { get; init; } = "en";

    public DateTime StartsAt { get; init; } = DateTime.UtcNow;
    public int Seed { get; init; } = Random.Shared.Next();
}
