/// <summary>The level of a hero class.</summary>
public sealed class XPLevel : XP
{
    public const int normalLevelCap = 60;

    public int normalLevel = 1;

    /// <summary>Without a record the class begins.</summary>
    public XPLevel(XPLevelServerData? record = null)
    {
        if (record is null) return;
        normalLevel = record.normalLevel;
        // At level 60 NextLevelXP is 0, and a percent of that would come to nothing, so a class at
        // the cap is given Scale(60) whatever percent was saved.
        xP = normalLevel < normalLevelCap ? GetXpFromProgressPercent(record.ProgressPercent) : Scale(normalLevel);
    }

    /// <summary>Some class has gained a level. The experience is set right afterwards.</summary>
    public static event Action<XPLevel>? E_EntityLeveledUp;

    public event Action? E_EntityReceivedXP;

    public override int Level => normalLevel;
    public override int Cap => normalLevelCap;

    public override int Scale(int level) => Scale(level, GameBalancer.Instance.GetXpExponential, GameBalancer.Instance.GetXpMultiplier);
    /// <summary>
    /// Differs from Scale only from the cap on: the 0 makes the base class answer that no
    /// experience remains and that progress is 1.
    /// </summary>
    public override int NextLevelXP(int level) => level < normalLevelCap ? Scale(level) : 0;

    public void AddXP(int value)
    {
        if (!Gain(value)) return;
        IsDirty = true;
        E_EntityReceivedXP.Raise();
    }

    public override int LevelUp(int remainingXp)
    {
        normalLevel++;
        E_EntityLeveledUp.Raise(this);
        // Gain passes zero or less: -30 means 30 points too many, with which the next level
        // begins. On reaching 60 they are dropped.
        xP = normalLevel < normalLevelCap ? Math.Abs(remainingXp) : 0;
        return NextLevelXP() - xP;
    }
}
