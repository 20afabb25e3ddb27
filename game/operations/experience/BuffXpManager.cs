/// <summary>The experience of one run, or of one visit to the arena. It is paid in buffs, and nothing of it is kept.</summary>
public static class BuffXpManager
{
    public const string dataPath = "OperationXPLevelData";

    public static OperationXPLevelData? operationXPLevelData;
    public static int currentLevel = 1, currentXP;

    /// <summary>How near an orb has to be to notice the hero.</summary>
    public static float xpPickUpRange = 10;

    public static event Action<int>? SE_XP_Gained, SE_Operation_Level_Up;
    public static event Action? SE_XP_Initialised;

    public static void Initialise()
    {
        operationXPLevelData = App.Definitions.Find<OperationXPLevelData>(dataPath);
        (currentLevel, currentXP) = (1, 0);
        SE_XP_Initialised.Raise();
    }

    /// <summary>A new level allows one pick, however many levels were crossed at once.</summary>
    public static void AddXP(int value)
    {
        currentXP += value;
        if (CurrentLevel() is var level && level > currentLevel)
        {
            currentLevel = level;
            SE_Operation_Level_Up.Raise(level);
            RiftBuffSelect.levelCount++;
            RiftBuffSelect.TryShow();
        }
        SE_XP_Gained.Raise(value);
    }

    /// <summary>The level that the experience reaches.</summary>
    public static int CurrentLevel()
    {
        var levels = operationXPLevelData!;
        var level = 1;
        while (level < levels.MaxLevel && currentXP >= levels.LevelThresholds[level + 1]) level++;
        return level;
    }

    /// <summary>From 0 to 1. The last level is always full.</summary>
    public static float GetPercentageThroughCurrentLevel()
    {
        if (operationXPLevelData is not { } levels || !levels.LevelThresholds.TryGetValue(currentLevel + 1, out var next)) return 1;
        var start = levels.LevelThresholds[currentLevel];
        return (float)(currentXP - start) / (next - start);
    }
}
