/*
 * Picks between the released board and the developers' one for each kind of ranking; the getters
 * differ only in the pair they hand to Of.
 */
namespace Corvane.Enums;

/// <summary>Says which boards this build of the game belongs to.</summary>
public static class LeaderboardTypeHelper
{
    public static LeaderboardType GetRiftLeaderboardType() => Of(LeaderboardType.Rift, LeaderboardType.RiftDev);
    public static LeaderboardType GetSeasonLeaderboardType() => Of(LeaderboardType.SeasonLevelProduction, LeaderboardType.SeasonLevelDev);
    public static LeaderboardType GetVersusLeaderboardType() => Of(LeaderboardType.VersusProduction, LeaderboardType.VersusDev);
    public static LeaderboardType GetArenaLeaderboardType() => Of(LeaderboardType.ArenaProduction, LeaderboardType.ArenaDev);

    /// <summary>
    /// The build decides: a debug build gets RiftDev (11) for the rift, any other Rift (1).
    /// </summary>
    static LeaderboardType Of(LeaderboardType released, LeaderboardType forDevelopers) => App.Options.IsDebugBuild ? forDevelopers : released;
}
