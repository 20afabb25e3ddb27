using System.Text.Json;
using Corvane.Server.Contract;

/// <summary>Keeps the player's profile: the level of the season, which all hero classes share, and what the player has reached.</summary>
public sealed class PlayerManager : PlayFabSingleton<PlayerManager>
{
    internal SaveSlot Slot { get; }

    /// <summary>The prize for reaching a season level.</summary>
    public Dictionary<int, Prize> SeasonRewards = SeasonRewardTable.Instance.rewards;

    /// <summary>The server's season functions can answer with a new one.</summary>
    public Player LocalPlayer { get; set; } = new();

    public Dictionary<string, string> ServerDictionary => new() { [UserDataKeys.PlayerData] = SerializeData() };

    public int HighestCurrentSeasonOperationLevel => LocalPlayer.GetCurrentSeasonHighestOperationLevel();
    public int HighestCurrentSeasonPlayerLevel => LocalPlayer.GetCurrentSeasonHighestPlayerLevel();

    public PlayerManager() => Slot = new SaveSlot(() => ServerDictionary);

    protected override void OnStart()
    {
        ParagonXPLevel.SE_PlayerParagonLeveledUp += UpdateSeasonData;
        PlayfabManager.Instance.OrNone()?.TimedSaves.Add(() => Push());
    }

    protected override void OnDestroyed()
    {
        ParagonXPLevel.SE_PlayerParagonLeveledUp -= UpdateSeasonData;
        base.OnDestroyed();
    }

    /// <summary>Reads the profile at the login. What is won in a run is not marked as changed before its end.</summary>
    public override void Initialise(IReadOnlyDictionary<string, UserDataSlot> userData)
    {
        if (Slot.HasToRead(LocalPlayer.HasDirtyData() || BattleManager.InRift)) DeserializeData(userData);
        ServerDataInitialized = true;
    }

    /// <summary>Until the tutorial is done, every login begins anew.</summary>
    public void DeserializeData(IReadOnlyDictionary<string, UserDataSlot> result, Action? callback = null)
    {
        Slot.Clear();
        LocalPlayer = new Player(PlayfabManager.Instance.HasCompletedTutorial ? Slot.Read<Player.ServerData>(result, UserDataKeys.PlayerData) : null);
        callback?.Invoke();
    }

    public string SerializeData()
    {
        LocalPlayer.SaveData();
        return JsonSerializer.Serialize(LocalPlayer.PlayerServerData, Wire.Json);
    }

    /// <summary>Writes the profile if it has changed.</summary>
    public void Push(Action? callback = null)
    {
        Slot.IsDirty |= LocalPlayer.HasDirtyData();
        Slot.Push(callback);
    }

    public void ForcePush(Action? callback = null) => Slot.ForcePush(callback);

    public void Pull() => PlayfabManager.Instance.GetUserData([UserDataKeys.PlayerData], result => DeserializeData(result));

    /// <summary>Reads the operation levels that the server has noted. Everything else stays as it is here.</summary>
    public void RefreshSeasonData() => Push(() => PlayfabManager.Instance.GetUserData([UserDataKeys.PlayerData], result =>
    {
        if (result.TryGetValue(UserDataKeys.PlayerData, out var saved) && Json.TryRead<Player.ServerData>(saved.Value, out var record))
            LocalPlayer.PlayerSeasonData.TakeOperationLevels(record.seasonData);
    }));

    /// <summary>The player has gained a season level.</summary>
    public void UpdateSeasonData()
    {
        LocalPlayer.PlayerInfoStatsData.totalParagonLevels++;
        TellSeasonLevel();
    }

    /// <summary>Notes the season level that the player has, for the end of the season and for all to see.</summary>
    internal void TellSeasonLevel()
    {
        LocalPlayer.PlayerSeasonData.UpdateSeasonLevel(GetSeasonLevel(), PlayfabManager.CurrentSeasonLBVersion);
        PlayfabManager.Instance.OrNone()?.UpdateSeasonLeaderboardStatistic(GetSeasonLevel());
    }

    /// <summary>Pays out what an item is worth that the player fuses.</summary>
    public void AddXP(EquippableItem fusedItem)
    {
        var rarity = fusedItem.ItemData.rarityData.rarity;
        FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdLootFusedEvent(fusedItem.ItemData.localItemID, $"{rarity}");
        if (!IsMaxLevel()) HeroManager.Instance.AddXP(GameBalancer.Instance.ScaleRewardPlayerLevel(rarity, fusedItem.LevelData.level));
        AddSeasonXP(GameBalancer.Instance.ScaleRewardSeasonLevel(rarity));
    }

    public void AddSeasonXP(int amount) => LocalPlayer.AddXP(amount);
    public int GetSeasonLevel() => LocalPlayer.LevelData.paragonLevel;
    public bool IsMaxSeasonLevel() => GetSeasonLevel() >= ParagonXPLevel.paragonLevelCap;

    /// <summary>Of the class that is played.</summary>
    public bool IsMaxLevel() => HeroManager.Instance.GetClassLevel() >= XPLevel.normalLevelCap;

    public int GetCombinedShipLevels() => HeroManager.Instance.savedClassInfoList.Sum(record => record.levelServerData?.normalLevel ?? 1);

    /// <summary>Takes what a season that is over has left for the player, and shows it.</summary>
    public void ClaimSeasonRewards(int season)
    {
        if (LocalPlayer.PlayerSeasonData.Find(season) is not { RewardCollected: false } entry
            || GetSeasonRewards(entry.HighestPlayerLevel) is not { Count: > 0 } rewards) return;
        LocalPlayer.PlayerSeasonData.SetRewardClaimed(season);
        PrizeManager.Instance.Claim(Slot, rewards, combinedPrizes: false, () => LocalPlayer.PlayerSeasonData.SetRewardClaimed(season, isClaimed: false));
    }

    /// <summary>All that a season ends with for somebody who has reached this level.</summary>
    public List<Prize> GetSeasonRewards(int level) =>
        PrizeManager.CombinePrizes([.. SeasonRewards.Where(reward => reward.Key <= level).Select(reward => reward.Value)]);
}
