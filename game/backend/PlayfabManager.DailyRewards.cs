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
            if (rewardType is DailyRewardBase.DailyRewardType.DailyEnergyReward or DailyRewardBase.DailyRewardType.DailyEnergyShopReward)
                FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdDailyEnergyRewardClaimedEvent(0);
            Keep(rewardType, result.TimeStampUtc);
            callback?.Invoke(result);
        }, () => callback?.Invoke(null));

    /// <summary>Whether a full day has passed since a reward was collected, by the server's clock. Without the server's word nothing can be collected.</summary>
    public bool IsRewardCollectable(DailyRewardBase.DailyRewardType type) => DailyRewardBase.IsRewardCollectable(type switch
    {
        DailyRewardBase.DailyRewardType.DailyReward => DailyRewardsUtcTimestampData.DailyReward,
        DailyRewardBase.DailyRewardType.DailyEnergyReward => DailyRewardsUtcTimestampData.DailyEnergyReward,
        DailyRewardBase.DailyRewardType.DailyEnergyShopReward => DailyRewardsUtcTimestampData.DailyEnergyShopReward,
        _ => DailyRewardsUtcTimestampData.DailyLoginReward,
    });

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
