/// <summary>A mark of honour on a leaderboard.</summary>
public sealed class BadgeData : ServerObject;
