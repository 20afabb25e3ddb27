namespace Corvane.Models.Playfab;

/// <summary>When each daily reward was last collected, in Unix milliseconds; 0 for never, none while unknown.</summary>
public sealed record DailyRewardsUtcTimestampData
{
    public long? DailyReward { get; set; }
    public long? DailyEnergyReward { get; set; }
    public long? DailyEnergyShopReward { get; set; }
    public long? DailyLoginReward { get; set; }
}
