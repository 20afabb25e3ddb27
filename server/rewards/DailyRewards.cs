using Corvane.Models.Playfab;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>
/// When each player last collected the rewards that come once a day. A time that is still to come was left by a clock that was ahead, and counts as none.
/// </summary>
public static class DailyRewards
{
    const long Day = 24 * 60 * 60 * 1000;

    static readonly string[] keys = ["DailyReward", "DailyEnergyReward", "DailyEnergyShopReward", "DailyLoginReward"];

    /// <summary>A reward never collected has the time 0, which lets the player collect it: a game takes a missing time for "never again".</summary>
    public static DailyRewardsUtcTimestampData Read(Call call)
    {
        var collected = call.Records.List(
            $"select reward, collected from daily_rewards where player = {call.PlayerId} and collected <= {call.NowMilliseconds}",
            row => (Reward: row.GetString(0), Time: row.GetInt64(1))).ToDictionary(reward => reward.Reward, reward => reward.Time);
        return new DailyRewardsUtcTimestampData
        {
            DailyReward = collected.GetValueOrDefault("DailyReward"),
            DailyEnergyReward = collected.GetValueOrDefault("DailyEnergyReward"),
            DailyEnergyShopReward = collected.GetValueOrDefault("DailyEnergyShopReward"),
            DailyLoginReward = collected.GetValueOrDefault("DailyLoginReward"),
        };
    }

    /// <summary>Notes that a reward is collected now, a full day after the last time at the earliest.</summary>
    public static DailyRewardResult Collect(Call call, string reward)
    {
        if (!keys.Contains(reward))
            throw new RefusedException(ErrorCode.InvalidRequest, $"There is no daily reward \"{reward}\".");
        var last = call.Records.Number($"""
            select collected from daily_rewards where player = {call.PlayerId} and reward = {reward} and collected <= {call.NowMilliseconds}
            """);
        if (call.NowMilliseconds - last < Day)
            throw new RefusedException(ErrorCode.InvalidRequest, $"\"{reward}\" can be collected once a day.");
        call.Records.Execute($"""
            insert into daily_rewards (player, reward, collected) values ({call.PlayerId}, {reward}, {call.NowMilliseconds})
            on conflict do update set collected = excluded.collected
            """);
        return new DailyRewardResult(call.NowMilliseconds);
    }
}
