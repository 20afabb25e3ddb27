/// <summary>What the player has reached in one season. Its members are keys of the saved profile.</summary>
public sealed class SeasonHistoryEntry
{
    public int SeasonVersion;
    public int HighestPlayerLevel;

    /// <summary>The server alone writes it.</summary>
    public int HighestRiftLevel;

    public bool RewardCollected;
    public bool HasPremiumPass;
}
