namespace Corvane;

/// <summary>The boxes that wait for their turn. Each is the <see cref="Template"/> of the same name.</summary>
public enum popupViewName { none, questCompleted, riftCompleted, seasonLevelUp, smallConfirmation, bonusComplete, levelUp }
