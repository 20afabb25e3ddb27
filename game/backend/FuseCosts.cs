/// <summary>What fusing an item costs, by its rarity.</summary>
public sealed class FuseCosts
{
    public int commonItemFuseCost = 3;
    public int rareItemFuseCost = 6;
    public int epicItemFuseCost = 12;
    public int legendaryItemFuseCost = 24;
}
