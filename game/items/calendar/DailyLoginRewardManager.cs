using System.Text.Json;
using Corvane.Server.Contract;

namespace Corvane;

/// <summary>Keeps which days of the login calendar the player has claimed, and grants the next one. After the last day it begins anew.</summary>
public sealed class DailyLoginRewardManager : PlayFabSingleton<DailyLoginRewardManager>
{
    readonly SaveSlot slot;

    public ServerData? serverData;

    /// <summary>The present of a day could not be granted, and waits there again.</summary>
    public static event Action? SE_ClaimFailed;

    public DailyLoginRewardManager() => slot = new SaveSlot(() => ServerDictionary);

    public static DailyLoginRewardsSO rewards => DailyLoginRewardsSO.Instance;

    /// <summary>A prize of today is waiting.</summary>
    public bool IsAnythingWaiting =>
        !slot.IsClaiming && GetNextClaimableRewardId() is not null
            && PlayfabManager.Instance.OrNone()?.IsRewardCollectable(DailyRewardBase.DailyRewardType.DailyLoginReward) == true;

    public Dictionary<string, string> ServerDictionary => new() { [UserDataKeys.DailyLoginRewardData] = SerializeData() };

    /// <summary>A player without a record gets one, which is saved before the check-in goes on.</summary>
    public override void Initialise(IReadOnlyDictionary<string, UserDataSlot> userData)
    {
        if (!slot.HasToRead())
        {
            ServerDataInitialized = true;
            return;
        }
        Read(userData);
        if (userData.ContainsKey(UserDataKeys.DailyLoginRewardData)) ServerDataInitialized = true;
        else slot.ForcePush(() => ServerDataInitialized = true);
    }

    public string SerializeData() => JsonSerializer.Serialize(serverData, Wire.Json);

    public void Push() => slot.ForcePush();
    public void Pull() => PlayfabManager.Instance.GetUserData([UserDataKeys.DailyLoginRewardData], Read);

    /// <summary>The first day that is not claimed; whether its time has come is another question.</summary>
    public int? GetNextClaimableRewardId() => serverData?.LoginRewards.Find(day => !day.Claimed)?.Id;

    /// <summary>
    /// Claims a day with its prize, and shows that. The server grants it when a full day has passed since the last one; otherwise the day stays open.
    /// </summary>
    public void ClaimReward(int id)
    {
        if (!IsAnythingWaiting || id != GetNextClaimableRewardId() || rewards.DailyLoginRewards.Find(day => day.rewardId == id) is not { } definition) return;
        var before = serverData!;
        serverData = new ServerData
            { LoginRewards = [.. before.LoginRewards.Select(day => new LoginRewardServer { Id = day.Id, Claimed = day.Claimed || day.Id == id })] };
        if (serverData.LoginRewards[^1].Claimed) serverData.Reset();
        PrizeManager.Instance.Claim(slot, [definition.Prize], combinedPrizes: false, TakeBack, daily: DailyRewardBase.DailyRewardType.DailyLoginReward);

        void TakeBack()
        {
            serverData = before;
            SE_ClaimFailed.Raise();
        }
    }

    void Read(IReadOnlyDictionary<string, UserDataSlot> userData)
    {
        slot.Clear();
        serverData = ServerData.For(rewards.DailyLoginRewards, slot.Read<ServerData>(userData, UserDataKeys.DailyLoginRewardData));
    }

    /// <summary>The record as it is saved.</summary>
    public sealed class ServerData
    {
        public List<LoginRewardServer> LoginRewards = [];

        public void Reset() => LoginRewards.ForEach(day => day.Claimed = false);

        /// <summary>The days as they are now, with what was claimed of them before: the calendar may have been changed since.</summary>
        internal static ServerData For(IEnumerable<PrizeBase> days, ServerData? saved)
        {
            var data = new ServerData
                { LoginRewards = [.. days.Select(day => new LoginRewardServer
                { Id = day.rewardId, Claimed = saved?.LoginRewards?.Exists(known => known.Id == day.rewardId && known.Claimed) == true })] };
            if (data.LoginRewards.TrueForAll(day => day.Claimed)) data.Reset();
            return data;
        }
    }
}
