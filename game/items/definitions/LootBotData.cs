/// <summary>A loot bot, which is opened for three items.</summary>
public sealed class LootBotData : ItemData
{
    public LootBotType lootBotType;
}
