// What the player has reached, for all to see.
public sealed partial class PlayfabManager
{
    /// <summary>The number of the season, by which the server also tells an entry that comes too late. It is 0 before it is known.</summary>
    public static int CurrentSeasonLBVersion { get; set; }

    public void UpdateSeasonLeaderboardStatistic(int seasonLevel)
    {
        var statName = App.Options.IsDebugBuild ? "SeasonLevelDev" : "SeasonLevelProduction";
        Ask(CloudScriptRequest("updatePlayerSeasonStatisticsSafe", new { statName, version = CurrentSeasonLBVersion, seasonLevel }), _ => { });
    }
}
