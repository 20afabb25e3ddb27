/// <summary>Counts the paragon points that season levels give.</summary>
public static class ParagonStatHelper
{
    /// <summary>All points that a player of this season level has earned.</summary>
    public static int GetTotalParagonPoints(int currentLevel) => GetTotalPointsGainedBetweenLevels(0, currentLevel);

    /// <summary>What the way from one level to another gives; 0 when it leads down.</summary>
    public static int GetTotalPointsGainedBetweenLevels(int startLevel, int currentLevel)
    {
        var points = 0;
        for (var level = startLevel; level < currentLevel; level++) points += PointsAfter(level);
        return points;
    }

    static int PointsAfter(int level) => level switch { < 20 => 1, < 40 => 2, < 60 => 3, _ => 4 };
}
