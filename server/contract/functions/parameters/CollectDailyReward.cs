namespace Corvane.Server.Contract;

/// <summary>Parameters of "collectDailyReward".</summary>
public sealed record CollectDailyReward(string rewardKey);
