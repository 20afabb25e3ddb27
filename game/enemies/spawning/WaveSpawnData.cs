/*
 * Keeps one set of spawn data for each kind of wave and turns the chosen kind into a flat list of
 * the enemies that came.
 */
using _SCRIPTS.Extensions;

/// <summary>Who comes in the waves of a place.</summary>
public sealed class WaveSpawnData : Definition
{
    public enum WaveSpawnType { regular, special, boss }

    public required SpawnData regularWave, specialWave, bossWave;

    public SpawnData GetData(WaveSpawnType type) => type switch
    {
        WaveSpawnType.regular => regularWave,
        WaveSpawnType.special => specialWave,
        WaveSpawnType.boss => bossWave,
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    /// <summary>
    /// Null details become an empty list here, which NumberedWaveSpawner takes as its sign to try
    /// again.
    /// </summary>
    public List<EnemyUnit> SpawnEnemies(IReadOnlyList<Vector3> positions, float radius, SpawnCaller caller, WaveSpawnType type) =>
        GetData(type).SpawnEnemies(positions, radius, caller, canSpawnPacks: true).GetAllEnemyUnits();
}
