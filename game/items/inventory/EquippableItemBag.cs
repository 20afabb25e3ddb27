using Slot = EquippableSlotType;

/// <summary>The records of the items in the bag or in the stash, as the server's inventory holds them.</summary>
public sealed class EquippableItemBag
{
    /// <summary>By kind, in the order in which the items are restored.</summary>
    readonly OrderedDictionary<Slot, List<EquippableItem.CustomData>> records = new()
    {
        [Slot.Legs] = [], [Slot.Weapon] = [], [Slot.Helmet] = [], [Slot.Arms] = [], [Slot.Backpack] = [], [Slot.Body] = [],
    };

    public List<EquippableItem.CustomData> this[Slot kind] => records[kind];

    /// <summary>Builds the items. One whose definition is unknown is left out.</summary>
    public IEnumerable<EquippableItem> Restore()
    {
        foreach (var record in records.Values.SelectMany(list => list))
        {
            var item = new EquippableItem();
            if (item.ConstructServerItem(record)) yield return item;
        }
    }
}
