/// <summary>The description of an operation's floor.</summary>
public sealed class FloorData : Definition
{
    /// <summary>By which the player's record knows the operation.</summary>
    public int id;

    public OperationType operationType;

    /// <summary>What coins are worth on this floor.</summary>
    public float coinMultiplier = 1;
}
