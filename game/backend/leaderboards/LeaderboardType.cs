namespace Corvane.Enums;

/// <summary>The boards on which players are ranked, by the names that the server has for them. Developers have boards of their own.</summary>
public enum LeaderboardType
{
    Unknown = 0,
    Rift = 1, RiftDev = 11,
    SeasonLevelProduction = 2, SeasonLevelDev = 21,
    VersusProduction = 3, VersusDev = 31,
    ArenaProduction = 4, ArenaDev = 41,
}
