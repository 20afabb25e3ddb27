/// <summary>The description of an operation's floor.</summary>
public sealed class FloorData : Definition
{
    /// <summary>What coins are worth on this floor.</summary>
    public float coinMultiplier = 1;
}
