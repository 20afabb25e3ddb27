using System.Text.Json;
using Corvane;
using Corvane.Server.Contract;

/// <summary>Keeps the player's profile: the level of the season, which all hero classes share, and what the player has reached. A profile that was not read is never written.</summary>
public sealed class PlayerManager : PlayFabSingleton<PlayerManager>
{
    /// <summary>Off while the saved profile could not be read, so that it is kept as it is.</summary>
    bool canPush = true;

    /// <summary>Whose profile it is, by player id.</summary>
    string owner = "";

    /// <summary>The prize for reaching a season level.</summary>
    public Dictionary<int, Prize> SeasonRewards = SeasonRewardTable.Instance.rewards;

    /// <summary>The server's season functions can answer with a new one.</summary>
    public Player LocalPlayer { get; set; } = new();

    public Dictionary<string, string> ServerDictionary => new() { [UserDataKeys.PlayerData] = SerializeData() };

    public int HighestCurrentSeasonOperationLevel => LocalPlayer.GetCurrentSeasonHighestOperationLevel();
    public int HighestCurrentSeasonPlayerLevel => LocalPlayer.GetCurrentSeasonHighestPlayerLevel();

    /// <summary>Something is not saved yet. What is won in a run is not even marked so before its end.</summary>
    bool IsAhead => canPush && (LocalPlayer.HasDirtyData() || BattleManager.InRift);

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

    /// <summary>Reads the profile at the login. What this player has won since the connection was lost is ahead of it and stays.</summary>
    public override void Initialise(IReadOnlyDictionary<string, UserDataSlot> userData)
    {
        var player = PlayfabManager.Instance._playfabId;
        if (player != owner || !IsAhead) DeserializeData(userData);
        owner = player;
        ServerDataInitialized = true;
    }

    /// <summary>Until the tutorial is done, every login begins anew.</summary>
    public void DeserializeData(IReadOnlyDictionary<string, UserDataSlot> result, Action? callback = null)
    {
        Player.ServerData? record = null;
        canPush = !PlayfabManager.Instance.HasCompletedTutorial || !result.TryGetValue(UserDataKeys.PlayerData, out var saved) || Json.TryRead(saved.Value, out record);
        LocalPlayer = new Player(record);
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
        if (LocalPlayer.HasDirtyData()) ForcePush(callback);
    }

    /// <summary>Writes the profile. When that fails, the next save does it.</summary>
    public void ForcePush(Action? callback = null)
    {
        if (!canPush)
        {
            callback?.Invoke();
            return;
        }
        PlayfabManager.Instance.UpdateUserData(ServerDictionary, isWritten =>
        {
            if (!isWritten) LocalPlayer.SetXPDirty();
            callback?.Invoke();
        });
    }

    public void Pull() => PlayfabManager.Instance.GetUserData([UserDataKeys.PlayerData], result => DeserializeData(result));

    /// <summary>Reads what the server has noted about the seasons. Everything else stays as it is here.</summary>
    public void RefreshSeasonData() => PlayfabManager.Instance.GetUserData([UserDataKeys.PlayerData], result =>
    {
        if (result.TryGetValue(UserDataKeys.PlayerData, out var saved) && Json.TryRead<Player.ServerData>(saved.Value, out var record))
            LocalPlayer.PlayerSeasonData = record.seasonData;
    });

    /// <summary>The player has gained a season level.</summary>
    public void UpdateSeasonData()
    {
        LocalPlayer.PlayerInfoStatsData.totalParagonLevels++;
        LocalPlayer.PlayerSeasonData.UpdateSeasonLevel(GetSeasonLevel(), PlayfabManager.CurrentSeasonLBVersion);
        PlayfabManager.Instance.OrNone()?.UpdateSeasonLeaderboardStatistic(GetSeasonLevel());
    }

    /// <summary>Pays out what an item is worth that the player fuses.</summary>
    public void AddXP(EquippableItem fusedItem)
    {
        var rarity = fusedItem.ItemData.rarityData.rarity;
        if (!IsMaxLevel()) HeroManager.Instance.AddXP(GameBalancer.Instance.ScaleRewardPlayerLevel(rarity, fusedItem.LevelData.level));
        AddSeasonXP(GameBalancer.Instance.ScaleRewardSeasonLevel(rarity));
    }

    public void AddSeasonXP(int amount) => LocalPlayer.AddXP(amount);
    public int GetSeasonLevel() => LocalPlayer.LevelData.paragonLevel;
    public bool IsMaxSeasonLevel() => GetSeasonLevel() >= ParagonXPLevel.paragonLevelCap;

    /// <summary>Of the class that is played.</summary>
    public bool IsMaxLevel() => HeroManager.Instance.GetClassLevel() >= XPLevel.normalLevelCap;

    public int GetCombinedShipLevels() => HeroManager.Instance.savedClassInfoList.Sum(record => record.levelServerData?.normalLevel ?? 1);

    /// <summary>All that a season ends with for somebody who has reached this level.</summary>
    public List<Prize> GetSeasonRewards(int level) => PrizeManager.CombinePrizes([.. SeasonRewards.Where(reward => reward.Key <= level).Select(reward => reward.Value)]);
}
