/// <summary>What a rarity looks like. There is one for each key.</summary>
public sealed class Rarity : Definition
{
    public enum RarityKey { none, common, rare, epic, legendary, mythic }

    public RarityKey rarity;

    /// <summary>The colour of texts and lights that tell the rarity.</summary>
    public Color color;
}
