/// <summary>The records of the equipped items, as the server's inventory holds them: nothing for an empty slot.</summary>
public sealed class EquippedBagData
{
    public Dictionary<EquippableSlotType, EquippableItem.CustomData?> equippedCustomDataDictionary =
        HeroEquippedItems.Slots.ToDictionary(slot => slot, _ => (EquippableItem.CustomData?)null);
}
