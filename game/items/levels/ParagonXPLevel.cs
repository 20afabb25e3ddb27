/// <summary>The player's level of the season, which all classes share.</summary>
public sealed class ParagonXPLevel : XP
{
    public const int paragonLevelCap = 500;

    /// <summary>What the level is called where a gain is announced.</summary>
    public const string seasonalLevelName = "Season";

    public int paragonLevel = 1;

    public ParagonXPLevel(ParagonXPLevelServerData? record = null)
    {
        if (record is null) return;
        paragonLevel = record.paragonLevel;
        xP = paragonLevel < paragonLevelCap ? GetXpFromProgressPercent(record.ProgressPercent) : Scale(paragonLevel);
    }

    public static event Action? SE_PlayerParagonLeveledUp;
    public static event Action? SE_EntityReceivedXP;

    /// <summary>A new season has begun; the backend's gateway raises it.</summary>
    public static Action? SE_PlayerParagonLevelReset;

    public override int Level => paragonLevel;
    public override int Cap => paragonLevelCap;

    public override int Scale(int level) => Scale(level, GameBalancer.Instance.GetParagonXpExponential, GameBalancer.Instance.GetParagonXpMultiplier);

    /// <summary>Gains inside a run are saved with its end, so they leave the flag as it is.</summary>
    public void AddXP(int value, bool shouldSetDirty)
    {
        if (!Gain(value)) return;
        IsDirty |= shouldSetDirty;
        SE_EntityReceivedXP.Raise();
    }

    /// <summary>What is left over at the last level stays.</summary>
    public override int LevelUp(int remainingXp)
    {
        paragonLevel++;
        xP = Math.Abs(remainingXp);
        SE_PlayerParagonLeveledUp.Raise();
        return NextLevelXP() - xP;
    }
}
