/// <summary>A stat of the hero that is higher for a while or for a run.</summary>
public sealed class Buff(BuffDurationType buffDurationType, ModifierStatType buffType, float duration, float percentage)
{
    public BuffDurationType buffDurationType = buffDurationType;
    public ModifierStatType buffType = buffType;

    /// <summary>Seconds, for those that end by time.</summary>
    public float duration = duration;

    /// <summary>What it adds to the stat's factor: 0.5 is half as much again.</summary>
    public float percentage = percentage;

    /// <summary>What it was rolled from, if anything.</summary>
    public BuffData? data;

    /// <summary>Definitions count in whole percent.</summary>
    public Buff(BuffData data) : this(data.durationType, data.stat.statType, data.GetRandomDuration(), data.GetRandomPercentage() / 100f) => this.data = data;
}
