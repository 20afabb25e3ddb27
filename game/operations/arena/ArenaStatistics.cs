namespace _SCRIPTS.Arena;

/// <summary>What came of one visit to the arena.</summary>
public sealed class ArenaStatistics
{
    public int EnemiesKilled { get; init; }
    public TimeSpan TimeTaken { get; init; }
    public Dictionary<ServerObject, int> CollectedItems { get; } = [];
}
