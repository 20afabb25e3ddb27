/// <summary>A buff that a run can offer: what it raises, how much and how long, each drawn from a range.</summary>
public sealed class BuffData : Definition
{
    [Wording] public string displayName = "", description = "";

    /// <summary>From 1 to 5; it sets the cost.</summary>
    public int Rank = 1;

    public BuffDurationType durationType;
    public StatData stat = null!;

    /// <summary>Seconds, from X to Y.</summary>
    public Vector2 buffDuration;

    /// <summary>Percent, from X to Y.</summary>
    public Vector2 percentageGain;

    public Image icon = null!;
    public Cue? sound;

    public Buff CreateBuff() => new(this);

    public int GetRandomDuration() => (int)App.Chance.Between(buffDuration.X, buffDuration.Y);
    public int GetRandomPercentage() => (int)App.Chance.Between(percentageGain.X, percentageGain.Y);

    public int GetCost() => Rank switch { 1 => 50, 2 => 150, 3 => 300, 4 => 500, 5 => 1000, _ => 100 };
}
