using Corvane.Server.Contract;

namespace Corvane.Controllers;

/// <summary>
/// Keeps bag, stash and equipped slots in step with the server. At the login they are built from what it holds, by the state of each item;
/// from then on the game is ahead, and the timed save brings over what has changed.
/// </summary>
public sealed class PlayFabInventoryManager
{
    bool isInitialised;

    /// <summary>No change that was sent still waits for its answer.</summary>
    public bool CanCallModify { get; set; } = true;

    /// <summary>Builds everything, once in a run of the program: a later login must not take back what was not saved yet.</summary>
    public void Initialise()
    {
        if (isInitialised) return;
        SetBagItems(PlayfabManager.InventoryItems);
        isInitialised = true;
    }

    public void SetBagItems(List<ItemInstance> items)
    {
        var (bag, stash, equipped) = (new EquippableItemBag(), new EquippableItemBag(), new EquippedBagData());
        foreach (var item in items)
        {
            if (!TryRead(item, out var slot, out var record)) continue;
            if (record.State == ItemState.stashed) stash[slot].Add(record);
            else if (record.State != ItemState.equipped) bag[slot].Add(record);
            else if (!equipped.equippedCustomDataDictionary.TryGetValue(slot, out var worn) || worn is null)
                equipped.equippedCustomDataDictionary[slot] = record;
            else PutBack(record, bag[slot]);
        }
        InventoryManager.Instance.Generate(bag);
        StashManager.Instance.Generate(stash);
        HeroManager.Instance.Generate(equipped);
    }

    /// <summary>Brings to the server what it does not know yet: new items that have not reached it, those that are given up, and changes.</summary>
    public void Push()
    {
        var gateway = PlayfabManager.Instance;
        var items = new List<EquippableItem>([.. InventoryManager.Instance.bag, .. StashManager.Instance.bag,
            .. HeroManager.Instance.equippedDictionary.Values.OfType<EquippableItem>()]);
        gateway.AddPlayerLootStaggered(items.FindAll(item => !item.CustomItemData.SyncedWithServer));
        gateway.RemoveGivenUpLoot();
        if (!CanCallModify && !App.IsQuitting) return;
        var changed = items.FindAll(item => item.CustomItemData is { IsDirty: true, PlayFabInstanceId.Length: > 0 });
        if (changed.Count == 0) return;
        CanCallModify = false;
        gateway.ModifyPlayerLoot(changed);
    }

    /// <summary>Inventory items that are no equipment, or cannot be read, stay with the server as they are.</summary>
    static bool TryRead(ItemInstance item, out EquippableSlotType slot, out EquippableItem.CustomData record)
    {
        record = null!;
        if (!Enum.TryParse(item.ItemClass, ignoreCase: true, out slot) || slot == EquippableSlotType.None) return false;
        if (item.CustomData is null || !EquippableItem.CustomData.TryRead(item.CustomData, out record!)) return false;
        record.PlayFabInstanceId = item.ItemInstanceId;
        return true;
    }

    /// <summary>Two items were worn in one slot. The later one goes into the bag, and the server is told.</summary>
    static void PutBack(EquippableItem.CustomData record, List<EquippableItem.CustomData> bag)
    {
        record.SetState(ItemState.none);
        record.SetDirtyExplicit(true);
        bag.Add(record);
    }
}
