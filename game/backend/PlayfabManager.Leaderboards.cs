using Corvane.Server.Contract;

// What the player has reached, for all to see.
public sealed partial class PlayfabManager
{
    const int EntriesAroundPlayer = 10;

    /// <summary>The board of operations around the player, as it was read last.</summary>
    public Leaderboard? riftLeaderboardAroundPlayer;

    /// <summary>The board of the arena around the player, as it was read last.</summary>
    public Leaderboard? arenaLeaderboardAroundPlayer;

    /// <summary>The number of the season, by which the server also tells an entry that comes too late. It is 0 before it is known.</summary>
    public static int CurrentSeasonLBVersion { get; set; }

    static string RiftBoard => App.Options.IsDebugBuild ? "RiftDev" : "Rift";
    static string ArenaBoard => App.Options.IsDebugBuild ? "ArenaDev" : "ArenaProduction";
    static string SeasonBoard => App.Options.IsDebugBuild ? "SeasonLevelDev" : "SeasonLevelProduction";

    public void GetAroundLeaderboardRift(Action callback) => GetAroundLeaderboardRift(_ => callback(), EntriesAroundPlayer);

    /// <summary>Reads the board around the player. The callback hears of a failure too, without a list.</summary>
    public void GetAroundLeaderboardRift(Action<Leaderboard?> callback, int quantityAroundPlayer) => Ask(new ReadLeaderboardAroundPlayer(RiftBoard, quantityAroundPlayer), board =>
    {
        riftLeaderboardAroundPlayer = board;
        callback(board);
    }, () => callback(null));

    /// <summary>Tells the board of an operation's level. Of the profile that comes back only the seasons are taken: what was won in the run is not in it yet.</summary>
    public void UpdateRiftLeaderboardStatistic(int riftLevel, Action callback)
    {
        var request = CloudScriptRequest("updatePlayerRiftStatisticsSafe",
            new { statName = RiftBoard, statNameSeasonLevel = SeasonBoard, level = riftLevel, version = riftLeaderboardAroundPlayer?.Version ?? 0 });
        Ask(request, answer =>
        {
            if (answer.Result<RecordedRift>()?.playerData is { Length: > 0 } saved && Json.TryRead<Corvane.Player.ServerData>(saved, out var profile))
                PlayerManager.Instance.LocalPlayer.PlayerSeasonData = profile.seasonData;
            callback();
        }, callback);
    }

    /// <summary>Reads the board of the arena around the player. The callback hears of a failure too, without a list.</summary>
    public void GetAroundLeaderboardArena(Action<Leaderboard?> callback) => Ask(new ReadLeaderboardAroundPlayer(ArenaBoard, EntriesAroundPlayer), board =>
    {
        arenaLeaderboardAroundPlayer = board;
        callback(board);
    }, () => callback(null));

    public void UpdateArenaLeaderboardStatistic(int time, Action callback) =>
        Ask(CloudScriptRequest("updateArenaStatisticSafe", new { statName = ArenaBoard, timeInMilliseconds = time, version = arenaLeaderboardAroundPlayer?.Version ?? 0 }), _ => callback(), callback);

    public void UpdateSeasonLeaderboardStatistic(int seasonLevel) =>
        Ask(CloudScriptRequest("updatePlayerSeasonStatisticsSafe", new { statName = SeasonBoard, version = CurrentSeasonLBVersion, seasonLevel }), _ => { });

    sealed record RecordedRift(string? playerData);
}
