/// <summary>The bag: the equipment that the player neither wears nor has stored.</summary>
public sealed class InventoryManager : Singleton<InventoryManager>
{
    /// <summary>Puts an item into the bag, and tells whether there was room for it.</summary>
    public bool Add(EquippableItem item, bool overrideBagLimit) => throw new NotImplementedException();

    /// <summary>Whether something in it fits a slot that the local hero has left empty.</summary>
    public bool HasItemForEmptySlot() => throw new NotImplementedException();
}
