namespace _SCRIPTS.Arena;

/// <summary>An arena that one can enter.</summary>
public sealed class ArenaData : Definition
{
    public string arenaId = "";

    /// <summary>The term of its name.</summary>
    public string displayNameTranslationKey = "";

    public SpawnSettings spawnSettings = new();

    /// <summary>What an entry costs.</summary>
    public int costEnergy;
}
