namespace Corvane;

/// <summary>What the player is across all hero classes.</summary>
public sealed partial class Player(Player.ServerData? record = null)
{
    public ParagonXPLevel LevelData = new(record?.levelServerData);
}
