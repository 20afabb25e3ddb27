/// <summary>How rare something is, with the colours and effects that say so.</summary>
public sealed class Rarity : Definition
{
    public enum RarityKey { none, common, rare, epic, legendary, mythic }

    public RarityKey rarity;
    public Color color = Color.White;
}
