/// <summary>The bag as a grid. Screens that show other lists of items in it still tell how full the bag is.</summary>
public sealed class InventoryBagContainer : ItemGrid
{
    /// <summary>Played when the player selects an item.</summary>
    public SoundData? soundFX;

    public event Action<InventoryItemSlot?>? SelectedSlotChanged;

    public InventoryItemSlot? selectedInventoryEquipSlot => Selected;

    /// <summary>Whether taps select.</summary>
    public bool SelectionEnabled { get; set; } = true;

    protected override ShipInventoryItemSlot.ParentType Kind => ShipInventoryItemSlot.ParentType.inventory;
    protected override (int Count, int Capacity) Room => InventoryManager.Instance.OrNone() is { } bag ? (bag.bag.Count, bag.capacity) : default;

    /// <summary>Selects the item that follows.</summary>
    public void RemoveSlot(InventoryItemSlot slot)
    {
        var index = GetSlotIndex(slot);
        TakeOut(slot);
        SetNewSelectedSlot(index);
    }

    /// <summary>Selects nothing else, and tells nobody.</summary>
    public void TakeOut(InventoryItemSlot slot)
    {
        slot.RemoveNotification();
        Remove(slot);
    }

    public override void SelectSlot(InventoryItemSlot slot)
    {
        base.SelectSlot(slot);
        soundFX?.PlaySound();
    }

    /// <summary>Tells nobody.</summary>
    public void SetSelectedSlotDeselected()
    {
        Selected?.RemoveNotification();
        Select(null);
    }

    public void OnEquipInventorySlotClicked(InventoryItemSlot slot)
    {
        if (SelectionEnabled) SelectSlot(slot);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        soundFX ??= App.Definitions.Find<SoundData>("swap");
    }

    protected override void OnCellClicked(InventoryItemSlot slot) => OnEquipInventorySlotClicked(slot);
    protected override void Announce(InventoryItemSlot? slot) => SelectedSlotChanged.Raise(slot);
}
