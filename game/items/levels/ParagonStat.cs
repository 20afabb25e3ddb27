/// <summary>The points that a player has put into one of the six slots of a hero class. Its members are keys of saved records.</summary>
public sealed class ParagonStat(int slotIndex, int points = 0)
{
    public int slotIndex = slotIndex;
    public int points = points;

    public ParagonStat() : this(0) { }
}
