/*
 * Holds a spawn table and an interval for each of three kinds of enemy, and spawns from the table
 * that fits the kind. ArenaContinuousSpawner keeps the timers and calls in here when one is full.
 */
using _SCRIPTS.Extensions;

/// <summary>Who comes in an arena, and how often.</summary>
public sealed class ArenaSpawnData : Definition
{
    public enum SpawnType { regular, miniboss, boss }

    public required SpawnData regular, miniboss, boss;
    public int regularSpawnIntervalInSeconds = 2, minibossSpawnIntervalInSeconds = 120, bossSpawnIntervalInSeconds = 600;

    public SpawnData GetData(SpawnType type) => type switch
    {
        SpawnType.regular => regular,
        SpawnType.miniboss => miniboss,
        SpawnType.boss => boss,
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    /// <summary>
    /// The table settles how many come; the units of its result are returned as one flat list.
    /// </summary>
    public List<EnemyUnit> SpawnEnemies(IReadOnlyList<Vector3> positions, float radius, SpawnType type) =>
        GetData(type).SpawnEnemies(positions, radius, SpawnCaller.arenaWaveSpawner, canSpawnPacks: true).GetAllEnemyUnits();

    /// <summary>
    /// Here the caller sets the number, as the arena does with 1 for its regular enemies.
    /// </summary>
    public List<EnemyUnit> SpawnEnemyGroupWithOverride(IReadOnlyList<Vector3> positions, int radius, int enemyAmount, SpawnType type) =>
        GetData(type).SpawnEnemyGroupWithOverride(positions, radius, SpawnCaller.arenaWaveSpawner, enemyAmount, canSpawnPacks: true).GetAllEnemyUnits();
}
