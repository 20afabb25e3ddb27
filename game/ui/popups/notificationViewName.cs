namespace Corvane;

/// <summary>The short messages that the game has ready.</summary>
public enum notificationViewName { none, inventoryFull, genericError, levelTooLow, stashFull, insufficientFunds, noUsesRemaining, notEnoughEnergy,
    failedLeaderboardPost }
