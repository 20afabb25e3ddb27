/// <summary>The badges that a season leaves its best players, the highest of each board first.</summary>
public enum LeaderboardRewardType
{
    None = 0,
    SeasonTop1 = 1, SeasonTop2 = 2, SeasonTop3 = 3, SeasonTop10 = 4, SeasonTop100 = 5, SeasonTop1000 = 6,
    LeaderboardTop1 = 7, LeaderboardTop2 = 8, LeaderboardTop3 = 9, LeaderboardTop10 = 10, LeaderboardTop100 = 11, LeaderboardTop1000 = 12,
}
