/// <summary>One kind of item that a roll can give.</summary>
public sealed class ItemRoll(ItemType itemType, float weight, Rarity.RarityKey rarity) : RollRarity(rarity, weight)
{
    public ItemType itemType = itemType;
}
