/// <summary>A loot bot, waiting to be picked up.</summary>
public sealed class BotSpawn : CollectableSpawn
{
    public static readonly Template Template = MakeTemplate("Loot Bot Pickup", () => new BotSpawn());

    public LootBotData itemSpawnData = null!;

    public void Setup(LootBotData spawnData)
    {
        itemSpawnData = spawnData;
        Show(spawnData, spins: false, shines: true);
    }

    public override void Use()
    {
        // Only the rarity and the kind are handed over, not this bot's id. With IsGranted set
        // nothing is added, yet Finish still announces the pickup and removes the object.
        if (!IsGranted) PlayfabManager.Instance.OrNone()?.AddCatalogItem(itemSpawnData.rarityData.rarity, ItemType.lootbot);
        Finish(itemSpawnData, 1, bursts: true);
    }
}
