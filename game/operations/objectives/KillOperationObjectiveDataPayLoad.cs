/// <summary>Between how many kills the target of a room lies; the upper end is excluded.</summary>
public sealed record KillOperationObjectiveDataPayLoad(int minEnemies, int maxEnemies);
