/// <summary>What the player has done so far. Its members are keys of the saved profile.</summary>
public sealed class PlayerInfoStats
{
    public int totalParagonLevels;
    public int questsCompleted;
    public float timePlayed;
    public int currencyAquired;
    public int currecnySpent;
    public int itemsCollected;
    public int itemsFused;
}
