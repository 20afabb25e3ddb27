namespace Corvane;

/// <summary>What the player is doing. It decides which view lies over play.</summary>
public enum GameMode
{
    /// <summary>Never set by the game.</summary>
    None = 0,

    /// <summary>The hub: at the start, and after every run, duel or arena.</summary>
    FreeRoam = 1,

    Operation = 2,
    Pvp = 3,
    Arena = 4,
}
