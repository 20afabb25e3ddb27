namespace _SCRIPTS.Spawning;

/// <summary>The course of an arena that goes by kills.</summary>
public sealed class ArenaSpawnerSettings : Definition
{
    public int killedEnemiesTarget = 25, waveTarget = 5, maximumSimultaneousEnemies = 10;
    public float spawnInterval = 2;
    public int spawnRadius = 12;

    /// <summary>The wave that takes the hard table.</summary>
    public int hardWaveNumber;

    public required SpawnData normalWaveData, hardWaveData;
}
