using Slot = EquippableSlotType;

/// <summary>
/// What a hero wears: at most one item in each of six slots. Equipping also puts the item into the player's saved table, so it is only for the local hero;
/// taking off leaves that table to the caller, who mostly puts something else into the slot.
/// </summary>
public sealed class HeroEquippedItems
{
    /// <summary>The slots in the order in which they are listed and counted.</summary>
    public static readonly Slot[] Slots = [Slot.Legs, Slot.Weapon, Slot.Body, Slot.Helmet, Slot.Arms, Slot.Backpack];

    readonly Dictionary<Slot, EquippableItem?> equippedDictionary = Slots.ToDictionary(slot => slot, _ => (EquippableItem?)null);

    /// <summary>After every change of a slot. The hero's stats follow it.</summary>
    public event Action? OnShipEquippedItemsChanged;

    public EquippableItem? EquippedLegs => equippedDictionary[Slot.Legs];
    public EquippableItem? EquippedWeapon => equippedDictionary[Slot.Weapon];
    public EquippableItem? EquippedBody => equippedDictionary[Slot.Body];
    public EquippableItem? EquippedHelmet => equippedDictionary[Slot.Helmet];
    public EquippableItem? EquippedArms => equippedDictionary[Slot.Arms];
    public EquippableItem? EquippedBackpack => equippedDictionary[Slot.Backpack];

    public void EquipItem(EquippableItem item)
    {
        item.CustomItemData.SetState(ItemState.equipped);
        item.ApplyStatItemAttributes();
        HeroManager.Instance.Add(item);
        SetItem(item, item.Type);
        HeroManager.SE_HeroEquippedItem.Raise(item);
    }

    public void UnEquipItem(EquippableItem item)
    {
        item.CustomItemData.SetState(ItemState.none);
        item.RemoveStatItemAttributes();
        SetItem(null, item.Type);
        HeroManager.SE_HeroUnEquippedItem.Raise(item);
    }

    public void SetItem(EquippableItem? item, Slot slotType)
    {
        equippedDictionary[slotType] = item;
        RaiseChanged();
    }

    public void RaiseChanged() => OnShipEquippedItemsChanged.Raise();

    public EquippableItem? GetEquippedItemOfType(Slot type) => equippedDictionary.GetValueOrDefault(type);

    /// <summary>Always six entries, nothing for an empty slot.</summary>
    public List<EquippableItem?> GetAllEquippedItems() => [.. Slots.Select(slot => equippedDictionary[slot])];

    /// <summary>The gun in the hero's hands: without one of its own, the gun that every hero begins with.</summary>
    public WeaponItemData CurrentWeaponData() => (WeaponItemData?)EquippedWeapon?.ItemData ?? HeroManager.localHero!.heroShooting.DefaultWeaponItemData;

    /// <summary>What one slot adds to a stat.</summary>
    public float GetModifierValue(Slot itemType, ModifierStatType modifierType) => GetEquippedItemOfType(itemType)?.GetStatModifier(modifierType) ?? 0;

    /// <summary>What everything worn adds to a stat, the excepted slots left out.</summary>
    public float GetTotalModiferValues(ModifierStatType type, Slot[]? exceptions = null)
    {
        var total = 0f;
        foreach (var slot in Slots)
        {
            if (equippedDictionary[slot] is not { } item || exceptions?.Contains(slot) == true) continue;
            foreach (var stat in item.StatModifiers)
                if (stat.modifierStatType == type) total += stat.modifierResults.TotalCalculatedModifierValue;
        }
        return total;
    }
}
