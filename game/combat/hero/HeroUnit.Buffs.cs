// Stats that are higher for a while.
public sealed partial class HeroUnit
{
    public List<Buff> Buffs { get; private set; } = [];

    public void AddTimedBuff(Buff buff, Action? callback = null)
    {
        AddRiftBuff(buff);
        this.PerformActionAfterDelay(() =>
        {
            RemoveBuff(buff);
            callback?.Invoke();
        }, buff.duration);
    }

    /// <summary>Adds a buff that stays until it is removed.</summary>
    public void AddRiftBuff(Buff buff)
    {
        Buffs.Add(buff);
        Change(buff, buff.percentage);
    }

    /// <summary>A buff that was removed already, with all others, is not taken back again.</summary>
    public void RemoveBuff(Buff buff)
    {
        if (Buffs.Remove(buff)) Change(buff, -buff.percentage);
    }

    public void RemoveAllBuffs()
    {
        foreach (var buff in Buffs) Change(buff, -buff.percentage);
        Buffs.Clear();
    }

    void Change(Buff buff, float percentage) => heroStats?.ChangeStatMultiplier(percentage, buff.buffType, ModifierType.Additive);
}
