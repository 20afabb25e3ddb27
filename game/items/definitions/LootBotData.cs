/// <summary>A loot bot: it is opened for three items.</summary>
public sealed class LootBotData : ItemData
{
    public LootBotType lootBotType;
    public int openingPrice;
}
