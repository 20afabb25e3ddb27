/// <summary>The bag: the equipment that the player neither wears nor has stored. Every new piece comes in here, and the server hears of it at once.</summary>
public sealed class InventoryManager : Singleton<InventoryManager>
{
    /// <summary>In the order in which they came.</summary>
    public List<EquippableItem> bag = [];

    public int capacity = 60;

    protected override void OnStart() => PlayfabManager.Instance.OrNone()?.TimedSaves.Add(PlayfabManager.Instance.playFabInventoryManager.Push);

    /// <summary>Puts an item into the bag, and tells whether there was room for it.</summary>
    public bool Add(EquippableItem item, bool overrideBagLimit)
    {
        if (!CanAdd(1) && !overrideBagLimit) return false;
        bag.Add(item);
        if (!item.CustomItemData.SyncedWithServer) ImmediateAdd(item);
        return true;
    }

    public bool CanAdd(int amount) => capacity >= bag.Count + amount;

    /// <summary>Tells the server of a new item. Without one, on the training ground, the item is only here.</summary>
    public void ImmediateAdd(EquippableItem item) => PlayfabManager.Instance.OrNone()?.AddPlayerLootStaggered([item]);

    /// <summary>Takes an item out of the player's possession at once.</summary>
    public void ImmediateRemove(EquippableItem item)
    {
        Remove(item);
        PlayfabManager.Instance.OrNone()?.RemovePlayerLootStaggered([item]);
    }

    /// <summary>The item is put on or stored: it stays the player's.</summary>
    public void Remove(EquippableItem item) => bag.Remove(item);

    public void RemoveAllItems() => bag = [];

    public List<EquippableItem> GetAll() => bag;

    public IEnumerable<EquippableItem> GetByRarity(Rarity.RarityKey rarity) => bag.Where(item => item.ItemData.rarityData.rarity == rarity);

    public void UpgradeItem(EquippableItem? item, int level) => item?.CustomItemData.SetLevel(level);

    /// <summary>Whether something in it fits a slot that the local hero has left empty.</summary>
    public bool HasItemForEmptySlot() =>
        HeroManager.localHero.OrNone() is { } hero && bag.Exists(item => hero.shipEquippedItems.GetEquippedItemOfType(item.Type) is null);

    /// <summary>Whether the class would gain a level if all that it may wear were fused.</summary>
    public bool CanLevelUpClassLevelByFusingBagItems() => HeroManager.localHero.OrNone()?.Get<ClassInfo>() is { } played
        && played.PlayerXpData.GetLevelGainInfo(Fusible()
            .Sum(item => GameBalancer.Instance.ScaleRewardPlayerLevel(item.ItemData.rarityData.rarity, item.LevelData.level))).LevelsGained > 0;

    public bool CanLevelUpSeasonLevelByFusingBagItems() =>
        PlayerManager.Instance.LocalPlayer.LevelData.GetLevelGainInfo(Fusible()
            .Sum(item => GameBalancer.Instance.ScaleRewardSeasonLevel(item.ItemData.rarityData.rarity))).LevelsGained > 0;

    public bool CanLevelUpByFusingBagItems() => CanLevelUpClassLevelByFusingBagItems() || CanLevelUpSeasonLevelByFusingBagItems();

    /// <summary>Fills the bag from the player's saved inventory. What does not fit stays with the server, until a later login finds room.</summary>
    public void Generate(EquippableItemBag importedBagData)
    {
        bag = [];
        foreach (var item in importedBagData.Restore()) Add(item, overrideBagLimit: false);
    }

    IEnumerable<EquippableItem> Fusible() => bag.Where(item => item.LevelData.level <= HeroManager.Instance.GetClassLevel());
}
