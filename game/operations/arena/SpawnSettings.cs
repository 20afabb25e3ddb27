namespace _SCRIPTS.Arena;

/// <summary>Who comes in an arena, and how fast it grows harder.</summary>
public sealed class SpawnSettings
{
    /// <summary>Seconds after which the enemies are a level stronger.</summary>
    public int levelIncreaseTime = 10;

    public ArenaSpawnData spawnData = null!;
}
