/// <summary>A level, and the experience gathered since it was reached. Both curves of the player rise by the same rules.</summary>
public abstract class XP
{
    /// <summary>Experience inside the current level.</summary>
    public int xP;

    /// <summary>The record that holds this must be written.</summary>
    public bool IsDirty { get; set; }

    public abstract int Level { get; }
    public abstract int Cap { get; }

    /// <summary>The experience with which a level is left.</summary>
    public abstract int Scale(int level);

    /// <summary>What the next level needs; 0 when there is none.</summary>
    public virtual int NextLevelXP(int level) => Scale(level);

    public int NextLevelXP() => NextLevelXP(Level);
    public int GetXpRemaining() => NextLevelXP() is > 0 and var need ? need - xP : 0;
    public int GetXpRemaining(int level, int xp) => NextLevelXP(level) - xp;

    /// <summary>From 0 to 100.</summary>
    public float GetLevelProgressAsPercent() => GetProgressFraction() * 100;

    public float GetProgressFraction() => NextLevelXP() is > 0 and var need ? (float)xP / need : 1;

    public int GetXpFromProgressPercent(float percent) => (int)MathF.Floor(percent / 100 * NextLevelXP());

    /// <summary>What a gain would do. It changes nothing, and the factor on gains is the caller's to apply.</summary>
    public LevelUpInfo GetLevelGainInfo(int xpGain)
    {
        if (Level >= Cap) return new LevelUpInfo(0, 0, 100);
        var (level, missing) = (Level, Scale(Level) - xpGain - xP);
        while (missing <= 0 && ++level < Cap) missing = SimulateLevelUp(level, missing);
        return new LevelUpInfo(level - Level, xP + xpGain, level < Cap ? (float)(Scale(level) - missing) / Scale(level) : 0);
    }

    /// <summary>What a level would still need that is entered with what was left over.</summary>
    public int SimulateLevelUp(int tempLevel, int tempRemainingXp) => NextLevelXP(tempLevel) is > 0 and var need ? need - Math.Abs(tempRemainingXp) : 0;

    /// <summary>Enters the next level with what was left over; the answer is what that one still needs.</summary>
    public abstract int LevelUp(int remainingXp);

    /// <summary>Adds a gain, times the factor on all gains, and levels up as far as it reaches. At the cap nothing more is gained.</summary>
    protected bool Gain(int value)
    {
        if (Level >= Cap) return false;
        xP += (int)Math.Round((double)GameBalancer.Instance.GetItemFusedXpMutliplier * value);
        for (var missing = NextLevelXP() - xP; missing < 1 && Level < Cap;) missing = LevelUp(missing);
        return true;
    }

    protected static int Scale(int level, float exponent, float multiplier) => (int)MathF.Round(MathF.Pow(level, exponent) * multiplier);
}
