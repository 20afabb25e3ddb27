using System.Text.Json.Serialization;

/// <summary>What the player has reached in one operation.</summary>
public sealed class SingleOperationData
{
    public SingleOperationData() { }

    public SingleOperationData(int operationID, bool completed, bool rewardCollected) =>
        (OperationID, Completed, RewardCollected) = (operationID, completed, rewardCollected);

    [JsonPropertyName("i")] public int OperationID { get; set; }
    [JsonPropertyName("c")] public bool Completed { get; set; }

    /// <summary>The prizes of the first time were handed out.</summary>
    [JsonPropertyName("r")] public bool RewardCollected { get; set; }
}
