using _SCRIPTS.Playfab.Models;
using _SCRIPTS.PlayFab.Models;
using _SCRIPTS.PvP;
using Corvane.Server.Contract;
using static Corvane.Enums.LeaderboardTypeHelper;

// What the player has reached, for all to see. The last answer of each board stays here, and every result is sent with the version that its board had in it:
// by that the server tells what comes too late for a season.
public sealed partial class PlayfabManager
{
    const int EntriesOnTop = 100, EntriesAroundPlayer = 10;

    /// <summary>The best of each board.</summary>
    public Leaderboard? riftLeaderboardTop100, seasonLeaderboardTopTen, versusLeaderboardTopTen, arenaLeaderboardTop100;

    /// <summary>Those next to the player.</summary>
    public Leaderboard? riftLeaderboardAroundPlayer, seasonLeaderboardAroundPlayer, versusLeaderboardAroundPlayer, arenaLeaderboardAroundPlayer;

    int currentRiftLBVersion;

    public event Action<Leaderboard>? E_SeasonLeaderboardResultSuccess;

    /// <summary>The number of the season for the whole game. It is 0 before it is known.</summary>
    public static int CurrentSeasonLBVersion { get; set; }

    public int CurrentVersusLBVersion { get; set; }
    public int CurrentArenaLBVersion { get; set; }

    /// <summary>When the season ends, once its board has been read.</summary>
    public DateTime? NextSeasonReset => seasonLeaderboardTopTen?.NextReset;

    /// <summary>A season has left the player a chest that is still closed.</summary>
    public static bool PlayerHasCollectableLeaderboardRewards => InventoryItems.Exists(IsLeaderboardPrize);

    // Whoever reads a board hears of a failure too, without a list.
    public void GetTop100LeaderboardRift(Action callback) => Read(new ReadLeaderboard($"{GetRiftLeaderboardType()}", EntriesOnTop),
        board => (riftLeaderboardTop100, currentRiftLBVersion) = (board, board.Version), _ => callback());

    public void GetTopTenLeaderboardSeason(Action callback) => Read(new ReadLeaderboard($"{GetSeasonLeaderboardType()}"), board =>
    {
        (seasonLeaderboardTopTen, CurrentSeasonLBVersion) = (board, board.Version);
        E_SeasonLeaderboardResultSuccess.Raise(board);
    }, _ => callback());

    public void GetTop100LeaderboardVersus(Action callback) => Read(new ReadLeaderboard($"{GetVersusLeaderboardType()}", EntriesOnTop),
        board => (versusLeaderboardTopTen, CurrentVersusLBVersion) = (board, board.Version), _ => callback());

    public void GetTop100LeaderboardArena(Action callback) => Read(new ReadLeaderboard($"{GetArenaLeaderboardType()}", EntriesOnTop),
        board => (arenaLeaderboardTop100, CurrentArenaLBVersion) = (board, board.Version), _ => callback());

    public void GetAroundLeaderboardRift(Action callback) => GetAroundLeaderboardRift(_ => callback(), EntriesAroundPlayer);
    public void GetAroundLeaderboardRift(Action<Leaderboard?> callback, int quantityAroundPlayer) =>
        Read(new ReadLeaderboardAroundPlayer($"{GetRiftLeaderboardType()}", quantityAroundPlayer),
        board => (riftLeaderboardAroundPlayer, currentRiftLBVersion) = (board, board.Version), callback);

    public void GetAroundLeaderboardSeason(Action callback) => GetAroundLeaderboardSeason(_ => callback(), EntriesAroundPlayer);
    public void GetAroundLeaderboardSeason(Action<Leaderboard?> callback, int quantityAroundPlayer) =>
        Read(new ReadLeaderboardAroundPlayer($"{GetSeasonLeaderboardType()}", quantityAroundPlayer),
        board => (seasonLeaderboardAroundPlayer, CurrentSeasonLBVersion) = (board, board.Version), callback);

    public void GetAroundLeaderboardVersus(Action callback) => Read(new ReadLeaderboardAroundPlayer($"{GetVersusLeaderboardType()}", EntriesAroundPlayer),
        board => (versusLeaderboardAroundPlayer, CurrentVersusLBVersion) = (board, board.Version), _ => callback());

    public void GetAroundLeaderboardArena(Action callback) => GetAroundLeaderboardArena(_ => callback());
    public void GetAroundLeaderboardArena(Action<Leaderboard?> callback) =>
        Read(new ReadLeaderboardAroundPlayer($"{GetArenaLeaderboardType()}", EntriesAroundPlayer),
        board => (arenaLeaderboardAroundPlayer, CurrentArenaLBVersion) = (board, board.Version), callback);

    /// <summary>Tells the board of an operation's level. The profile is saved before: of the one that comes back the operation levels are taken.</summary>
    public void UpdateRiftLeaderboardStatistic(int riftLevel, Action callback) => PlayerManager.Instance.Push(() =>
        Report("updatePlayerRiftStatisticsSafe",
            new UpdatePlayerRiftStatisticsSafe($"{GetRiftLeaderboardType()}", $"{GetSeasonLeaderboardType()}", riftLevel, currentRiftLBVersion), answer =>
        {
            if (answer.Result<RecordedRift>()?.playerData is { } saved && Json.TryRead<Corvane.Player.ServerData>(saved, out var profile))
                PlayerManager.Instance.LocalPlayer.PlayerSeasonData.TakeOperationLevels(profile.seasonData);
        }, callback, writesRecords: true));

    public void UpdateSeasonLeaderboardStatistic(int seasonLevel)
    {
        // The level may be that of the season before.
        if (HasToAskForSeason) return;
        Report("updatePlayerSeasonStatisticsSafe",
            new UpdatePlayerSeasonStatisticsSafe($"{GetSeasonLeaderboardType()}", CurrentSeasonLBVersion, seasonLevel), _ => { }, null);
    }

    public void UpdateArenaLeaderboardStatistic(int time, Action callback) =>
        Report("updateArenaStatisticSafe", new UpdateArenaStatisticSafe($"{GetArenaLeaderboardType()}", time, CurrentArenaLBVersion), _ => { }, callback);

    /// <summary>Counts a duel. The callback comes with the server's answer, and gets nothing when that is a refusal.</summary>
    public void UpdateVersusLeaderboardStatistic(UpdateVersusLeaderboardStatisticRequestArgs args, Action<UpdatePlayerVersusStatisticResult?> callback) =>
        Report("updatePlayerVersusStatistic",
            new UpdatePlayerVersusStatistic($"{GetVersusLeaderboardType()}", CurrentVersusLBVersion, args.PlayerWon, args.OpponentStatistic,
                args.PlayerStatistic), answer => callback(answer.Result<UpdatePlayerVersusStatisticResult>()), null);

    public void GetOpponentVersusStatistic(string opponentPlayFabId, Action<GetOpponentVersusStatisticResult?> callback) =>
        AskForPoints(CloudScriptRequest("getOpponentStatistic",
            new GetOpponentStatistic($"{GetVersusLeaderboardType()}", CurrentVersusLBVersion, opponentPlayFabId)),
            answer => callback(answer.Result<int?>() is { } points ? new(points, opponentPlayFabId) : null), () => callback(null));

    /// <summary>The player's own duel points; nothing before the first duel.</summary>
    public void GetPlayerVersusStatistic(Action<int?> callback) =>
        AskForPoints(new ReadStatistic($"{GetVersusLeaderboardType()}", CurrentVersusLBVersion), statistic => callback(statistic.Value),
            () => callback(null));

    /// <summary>Opens a chest that a season has left the player, and tells whether it is open.</summary>
    public void OpenContainerItem(string itemInstanceId, Action<bool>? callback = null) =>
        AskPatiently(new OpenContainer(itemInstanceId, GameSettingsData.CatalogVersion), granted =>
    {
        InventoryItems.RemoveAll(item => item.ItemInstanceId == itemInstanceId);
        AddNewItemsToInventory(granted.Items);
        // The currencies in it are on the account already.
        GetUserInventory();
        callback?.Invoke(true);
    }, error =>
    {
        PlayFabError(error);
        // One that is gone was opened before, and only the answer got lost.
        GetUserInventory(inventory => callback?.Invoke(inventory?.Items.Exists(item => item.ItemInstanceId == itemInstanceId) == false));
    });

    public static bool IsLeaderboardPrize(ItemInstance item) => item.ItemClass == "LeaderboardResultPrize";

    /// <summary>Tells the server of a result until it answers, and has it count once. The callback waits for the first try alone.</summary>
    void Report(string function, object result, Action<FunctionAnswer> answered, Action? callback, bool writesRecords = false)
    {
        var request = CloudScriptRequest(function, result);
        request.CallId = Guid.NewGuid().ToString("N");
        AskUntilThere(request, answered, callback, writesRecords);
    }

    /// <summary>What a duel is worth depends on the points of both, and nobody knows afterwards what they were before it.</summary>
    void AskForPoints<TAnswer>(IRequest<TAnswer> request, Action<TAnswer> answered, Action failed) => AskPatiently(request, answered, error =>
    {
        failed();
        PlayFabError(error);
    });

    void Read(IRequest<Leaderboard> request, Action<Leaderboard> keep, Action<Leaderboard?> callback) => Ask(request, board =>
    {
        keep(board);
        callback(board);
    }, () => callback(null));
}
