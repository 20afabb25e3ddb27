using _SCRIPTS.Spawning;

namespace _SCRIPTS.Extensions;

/// <summary>Looks at what was spawned as a whole. Without any details there is nobody.</summary>
public static class SpawnDetailsExtensions
{
    /// <summary>Everybody, group after group. There may be nobody.</summary>
    public static List<EnemyUnit> GetAllEnemyUnits(this SpawnDetails? details) => details is null ? [] : [.. details.Enemies.SelectMany(group => group.Units)];

    public static void Merge(this SpawnDetails details, SpawnDetails? newDetails)
    {
        if (newDetails is not null) details.Enemies.AddRange(newDetails.Enemies);
    }
}
