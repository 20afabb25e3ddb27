namespace Corvane;

/// <summary>The days of the login calendar, in their order, with what each gives.</summary>
public sealed class DailyLoginRewardsSO : SingletonScriptableObject<DailyLoginRewardsSO>
{
    public List<PrizeBase> DailyLoginRewards = [];
}
