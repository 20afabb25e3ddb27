/// <summary>What a hero wears, slot by slot.</summary>
public sealed class HeroEquippedItems
{
    public event Action? OnShipEquippedItemsChanged;

    public EquippableItem? EquippedWeapon => throw new NotImplementedException();

    public void EquipItem(EquippableItem item)
    {
        OnShipEquippedItemsChanged.Raise();
        throw new NotImplementedException();
    }

    public void UnEquipItem(EquippableItem item) => throw new NotImplementedException();
    public List<EquippableItem> GetAllEquippedItems() => throw new NotImplementedException();
    public float GetTotalModiferValues(ModifierStatType type, EquippableSlotType[]? exceptions = null) => throw new NotImplementedException();
    public WeaponItemData CurrentWeaponData() => throw new NotImplementedException();
}
