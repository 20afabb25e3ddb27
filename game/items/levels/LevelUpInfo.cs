/// <summary>
/// What a gain of experience would do: the levels gained, all experience since the current level, and the part of the last level reached, from 0 to 1. At the
/// cap that part is 100.
/// </summary>
public readonly record struct LevelUpInfo(int LevelsGained, int XpRemaining, float nextLevelPercentage);
