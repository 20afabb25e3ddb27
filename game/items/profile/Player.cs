namespace Corvane;

/// <summary>What the player is across all hero classes.</summary>
public sealed class Player
{
    public ParagonXPLevel LevelData = new();
}
