/// <summary>What the player has done so far. Its members are keys of the saved profile; of them only <see cref="totalParagonLevels"/> is counted.</summary>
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
