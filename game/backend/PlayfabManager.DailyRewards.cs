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

    /// <summary>Reads when each reward was collected last.</summary>
    public void CheckDailyReward(Action callback) => Ask(CloudScriptRequest("checkDailyReward", null), answer =>
    {
        DailyRewardsUtcTimestampData = answer.Result<DailyRewardsUtcTimestampData>() ?? DailyRewardsUtcTimestampData;
        callback();
    }, callback);

    /// <summary>
    /// Tells the server that a reward is collected now. The callback gets when that was: another device may have been first. It gets nothing without an answer.
    /// </summary>
    public void CollectDailyReward(DailyRewardBase.DailyRewardType rewardType, Action<DailyRewardResult?>? callback) =>
        Ask(CloudScriptRequest("collectDailyReward", new CollectDailyReward(rewardType.ToString())), answer =>
        {
            if (answer.Result<DailyRewardResult>() is not { } result)
            {
                CheckDailyReward(() => callback?.Invoke(TimeOf(rewardType) is { } time ? new DailyRewardResult(time) : null));
                return;
            }
            Keep(rewardType, result.TimeStampUtc);
            callback?.Invoke(result);
        }, () => callback?.Invoke(null));

    /// <summary>
    /// Whether a full day has passed since a reward was collected, by the server's clock. Without the server's word nothing can be collected.
    /// </summary>
    public bool IsRewardCollectable(DailyRewardBase.DailyRewardType type) => DailyRewardBase.IsRewardCollectable(TimeOf(type));

    static long? TimeOf(DailyRewardBase.DailyRewardType type) => type switch
    {
        DailyRewardBase.DailyRewardType.DailyReward => DailyRewardsUtcTimestampData.DailyReward,
        DailyRewardBase.DailyRewardType.DailyEnergyReward => DailyRewardsUtcTimestampData.DailyEnergyReward,
        DailyRewardBase.DailyRewardType.DailyEnergyShopReward => DailyRewardsUtcTimestampData.DailyEnergyShopReward,
        _ => DailyRewardsUtcTimestampData.DailyLoginReward,
    };

    static void Keep(DailyRewardBase.DailyRewardType reward, long time)
    {
        if (reward is DailyRewardBase.DailyRewardType.DailyEnergyReward or DailyRewardBase.DailyRewardType.DailyEnergyShopReward)
            FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdDailyEnergyRewardClaimedEvent(0);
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
