/// <summary>Runs the arena.</summary>
public sealed class ArenaManager : Singleton<ArenaManager>
{
    /// <summary>The level at which the arena was entered.</summary>
    public int ArenaLevel { get; set; } = 1;

    /// <summary>How much stronger the enemies have become since.</summary>
    public int CurrentEnemyLevelIncrease { get; set; }

    public void ExitArena(bool forcedQuit) => throw new NotImplementedException();
}
