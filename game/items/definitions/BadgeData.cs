/// <summary>A badge won on a leaderboard.</summary>
public sealed class BadgeData : ServerObject;
