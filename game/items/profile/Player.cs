namespace Corvane;

/// <summary>What the player is across all hero classes.</summary>
public sealed partial class Player
{
    /// <summary>Without a record the player begins.</summary>
    public Player(ServerData? record = null)
    {
        PlayerServerData = record ?? new ServerData();
        LevelData = new ParagonXPLevel(record?.levelServerData);
        PlayerSeasonData.RemoveDoubles();
    }

    public ParagonXPLevel LevelData { get; }
    public PlayerInfoStats PlayerInfoStatsData => PlayerServerData.playerInfoStats;

    public SeasonData PlayerSeasonData
    {
        get => PlayerServerData.seasonData;
        set => PlayerServerData.seasonData = value;
    }

    /// <summary>The record that is saved.</summary>
    public ServerData PlayerServerData { get; }

    /// <summary>What is won in a run is saved when the hero leaves a room, or the run.</summary>
    public void AddXP(int amount) => LevelData.AddXP(amount, shouldSetDirty: !BattleManager.InRift);

    public void SetXPDirty() => LevelData.IsDirty = true;

    /// <summary>Takes everything down into the record.</summary>
    public void SaveData()
    {
        PlayerServerData.levelServerData = new() { paragonLevel = LevelData.paragonLevel, ProgressPercent = LevelData.GetLevelProgressAsPercent() };
        LevelData.IsDirty = PlayerSeasonData.IsDirty = false;
    }

    public bool HasDirtyData() => LevelData.IsDirty || PlayerSeasonData.IsDirty;

    /// <summary>There is none before the server has put the player into the season.</summary>
    public SeasonHistoryEntry? GetCurrentSeasonHistory() => PlayerSeasonData.Find(PlayerSeasonData.currentSeasonVersion);

    public int GetCurrentSeasonHighestOperationLevel() => GetCurrentSeasonHistory()?.HighestRiftLevel ?? 0;
    public int GetCurrentSeasonHighestPlayerLevel() => GetCurrentSeasonHistory()?.HighestPlayerLevel ?? 0;
}
