using Corvane.Models.Playfab;
using Corvane.Server.Contract;

// The rewards that come once a day, by the server's word on when each was collected last.
public sealed partial class PlayfabManager
{
    /// <summary>A season pass has been bought and has arrived.</summary>
    public static Action? E_PlayerPurchasedPremiumPass;

    /// <summary>The server has taken the player into a new season.</summary>
    public static Action? E_PlayerChangedSeason;

    public static DailyRewardsUtcTimestampData DailyRewardsUtcTimestampData { get; private set; } = new();

    /// <summary>Tells the server that a reward is collected now. After a failure the callback gets nothing; when the server refuses, it is not called.</summary>
    public void CollectDailyReward(DailyRewardBase.DailyRewardType rewardType, Action<DailyRewardResult?>? callback) =>
        Ask(CloudScriptRequest("collectDailyReward", new CollectDailyReward(rewardType.ToString())), answer =>
        {
            if (answer.Error is not null || answer.Result<DailyRewardResult>() is not { } result) return;
            Keep(rewardType, result.TimeStampUtc);
            callback?.Invoke(result);
        }, () => callback?.Invoke(null));

    void CheckDailyRewards(Action callback) => Ask(CloudScriptRequest("checkDailyReward", null), answer =>
    {
        DailyRewardsUtcTimestampData = answer.Result<DailyRewardsUtcTimestampData>() ?? DailyRewardsUtcTimestampData;
        callback();
    }, callback);

    static void Keep(DailyRewardBase.DailyRewardType reward, long time)
    {
        var times = DailyRewardsUtcTimestampData;
        switch (reward)
        {
            case DailyRewardBase.DailyRewardType.DailyReward: times.DailyReward = time; break;
            case DailyRewardBase.DailyRewardType.DailyEnergyReward: times.DailyEnergyReward = time; break;
            case DailyRewardBase.DailyRewardType.DailyEnergyShopReward: times.DailyEnergyShopReward = time; break;
            case DailyRewardBase.DailyRewardType.DailyLoginReward: times.DailyLoginReward = time; break;
        }
    }
}
