namespace Corvane;

/// <summary>What the player is across all hero classes.</summary>
public sealed partial class Player(Player.ServerData? record = null)
{
    public ParagonXPLevel LevelData = new(record?.levelServerData);

    /// <summary>What is won in a run is saved with its end.</summary>
    public void AddXP(int amount) => LevelData.AddXP(amount, shouldSetDirty: Game.CurrentGameMode != GameMode.Operation);
}
