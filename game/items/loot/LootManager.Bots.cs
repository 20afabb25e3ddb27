using static Rarity;

// What is in loot bots. The server rolls it; here are the odds that the player is shown, and the items that its answer stands for.
public sealed partial class LootManager
{
    /// <summary>How likely one item of a loot bot has each rarity; nothing for rarities without a bot.</summary>
    public List<RollRarity>? GetLootBotPercentages(RarityKey rarity) => lootBotPercentages.GetValueOrDefault(rarity);

    /// <summary>The odds of the rare, the epic and the legendary bot, one after another.</summary>
    public List<RollRarity> GetAllLootBotPercentages() =>
        [.. new[] { RarityKey.rare, RarityKey.epic, RarityKey.legendary }.SelectMany(rarity => GetLootBotPercentages(rarity) ?? [])];

    /// <summary>The odds anew, for whoever wants to change them.</summary>
    public List<RollRarity>? EvaluateLootBotWeights(RarityKey rarity) => lootBotEvaluators.GetValueOrDefault(rarity)?.GetRarityList();

    /// <summary>Has the server open a loot bot. The callback gets what is inside: nothing at all when it stays closed.</summary>
    public void RollForLootBotItem(string itemID, Action<List<ItemData>>? callback) =>
        PlayfabManager.Instance.EvaluateDropTable(itemID, ids => callback?.Invoke(GetItemDatasFromIDs(ids ?? [])));

    /// <summary>An id names an item, or only a rarity, such as "rare_items_bot": then any equipment of that. It ends at the first that names neither.</summary>
    public static List<ItemData> GetItemDatasFromIDs(string[] itemIdResults)
    {
        var items = new List<ItemData>();
        foreach (var id in itemIdResults)
        {
            if (DataStore.GetItemDataById(id) is { } known)
            {
                items.Add(known);
                continue;
            }
            Enum.TryParse<RarityKey>(id.Split('_')[0], out var rarity);
            var equipment = DataStore.GetItemsOfRarity(rarity, [ItemType.lootbot, ItemType.Pet]);
            if (equipment.Count == 0) break;
            items.Add(App.Chance.Pick(equipment));
        }
        return items;
    }
}
