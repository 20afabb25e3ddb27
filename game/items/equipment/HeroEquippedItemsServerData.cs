using Slot = EquippableSlotType;

/// <summary>What a hero wears, by the ids of the items.</summary>
public sealed class HeroEquippedItemsServerData
{
    public Dictionary<Slot, string> equippedDictionary = new()
    {
        [Slot.Legs] = "", [Slot.Weapon] = "", [Slot.Body] = "", [Slot.Helmet] = "", [Slot.Arms] = "", [Slot.Backpack] = "",
    };

    /// <summary>Whether an item is worn in any slot.</summary>
    public bool Exists(string itemId) => itemId.Length > 0 && equippedDictionary.ContainsValue(itemId);
}
