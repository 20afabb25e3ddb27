using static Rarity;

// Loot that is not rolled for: chests, opened loot bots, and what the tutorial gives.
public sealed partial class LootManager
{
    /// <summary>How far items out of a loot bot are ahead of the hero's class.</summary>
    public const int IncreaseItemLevelFromLootBot = 5;

    public SceneObject SpawnItemAtPosition(ItemData itemData, Vector3 position) => itemData.SpawnItem(Raised(position));

    /// <summary>With the best or the worst rolls. What is not rolled gives nothing.</summary>
    public SceneObject? SpawnPredeterminedItemAtPosition(ItemData itemData, Vector3 position, bool spawnAtMax) =>
        itemData.SpawnPredeterminedItem(Raised(position), spawnAtMax);

    /// <summary>Shows an item that a loot bot held.</summary>
    public static SceneObject SpawnItemAtPositionForGacha(EquippableItem item, Vector3 position) => item.ItemData.SpawnExisting(item, Raised(position));

    public static EquippableItem RollForGacha(EquippableItemData itemData) =>
        new(itemData, Math.Min(HeroManager.Instance.GetClassLevel() + IncreaseItemLevelFromLootBot, XPLevel.normalLevelCap));

    /// <summary>Any item of a rarity for a slot, at the hero's feet; nothing when there is none.</summary>
    public SceneObject? SpawnItem(RarityKey rarity, EquippableSlotType slotType, int level) =>
        DataStore.EquippableLookup.itemDataList.FindAll(item => item.type == slotType && item.rarityData.rarity == rarity) is { Count: > 0 } items
            ? App.Chance.Pick(items).SpawnItem(HeroManager.localHero!.Place.Position, level) : null;

    /// <summary>Clears away equipment, loot bots and artifacts. Everything else stays.</summary>
    public void RemoveAllLoot()
    {
        foreach (var pickup in App.Scenes.FindAll<CollectableSpawn>())
            if (pickup is EquippableItemSpawn or BotSpawn or ItemSpawn) pickup.Object.Destroy();
    }

    static Vector3 Raised(Vector3 position) => position + Vector3.UnitY;
}
