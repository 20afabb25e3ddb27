namespace Corvane.Models;

/// <summary>What came of one run.</summary>
public sealed class OperationStatistics
{
    public int EnemiesKilled { get; set; }
    public TimeSpan TimeTaken { get; set; }

    /// <summary>Without those that held a boss.</summary>
    public int RoomsCompleted { get; set; }

    /// <summary>That of the last room that was cleared.</summary>
    public int Level { get; set; }

    public bool DefeatedBoss { get; set; }

    /// <summary>The hero has opened the chest at the end.</summary>
    public bool Completed { get; set; }

    /// <summary>In the order in which the first of each was found.</summary>
    public Dictionary<ServerObject, int> CollectedItems { get; } = [];

    /// <summary>Who waits at the end of a regular operation, by the level of its last room.</summary>
    public static Enemies OperationLevelToBoss(int level) => level switch
    {
        10 => Enemies.MIND_READER,
        20 => Enemies.ROACH,
        30 => Enemies.GOLEM,
        40 => Enemies.ELEMENTAL,
        50 => Enemies.TENTACLE,
        60 => Enemies.DRAGON,
        _ => throw new ArgumentException($"could not map level Operation {level} to a boss type"),
    };
}
