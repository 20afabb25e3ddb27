/// <summary>The stash: equipment that the player has stored.</summary>
public sealed class StashManager : Singleton<StashManager>
{
    /// <summary>In the order in which they came.</summary>
    public List<EquippableItem> bag = [];

    public int capacity = 120;

    public bool CanAdd() => bag.Count < capacity;

    public bool Add(EquippableItem item)
    {
        if (!CanAdd()) return false;
        bag.Add(item);
        return true;
    }

    /// <summary>Moves an item out of the bag. The caller has seen that there is room.</summary>
    public void Stash(EquippableItem item)
    {
        InventoryManager.Instance.Remove(item);
        item.CustomItemData.SetState(ItemState.stashed);
        Add(item);
    }

    /// <summary>Moves an item back into the bag. The caller has seen that there is room.</summary>
    public void UnStash(EquippableItem item)
    {
        InventoryManager.Instance.Add(item, overrideBagLimit: false);
        item.CustomItemData.SetState(ItemState.none);
        Remove(item);
    }

    public void Remove(EquippableItem item) => bag.Remove(item);

    public void RemoveAllItems() => bag = [];

    public List<EquippableItem> GetAll() => bag;

    public void UpgradeItem(EquippableItem? item, int level) => item?.CustomItemData.SetLevel(level);

    /// <summary>Fills the stash from the player's saved inventory. What does not fit stays with the server.</summary>
    public void Generate(EquippableItemBag bagData)
    {
        bag = [];
        foreach (var item in bagData.Restore()) Add(item);
    }
}
