/// <summary>The stash as a grid.</summary>
public sealed class StashSlotInventoryContainer : ItemGrid
{
    public event Action<InventoryItemSlot?>? E_selectionChanged;

    public InventoryItemSlot? selectedStashSlot => Selected;

    protected override ShipInventoryItemSlot.ParentType Kind => ShipInventoryItemSlot.ParentType.stash;
    protected override bool BeginsByKeys => false;
    /// <summary>
    /// Without a stash manager this is (0, 0).
    /// </summary>
    protected override (int Count, int Capacity) Room => StashManager.Instance.OrNone() is { } stash ? (stash.bag.Count, stash.capacity) : default;

    /// <summary>Selects the first of them.</summary>
    public override void Setup(List<EquippableItem>? list)
    {
        base.Setup(list);
        // A null list, as when there is no StashManager, selects nothing here.
        if (list is not null) SetNewSelectedSlot(0);
    }

    /// <summary>Selects nothing else.</summary>
    public void RemoveSlot(EquippableItem item)
    {
        // Looks the cell up by its item, and does nothing if no cell holds it. The caller picks
        // the next selection, as TakeBack does with the old index.
        if (items.Find(cell => cell.item == item) is { } slot) Remove(slot);
    }

    /// <summary>Tells nobody.</summary>
    public void DeselectSelectedSlot() => Select(null);

    public void OnStashSlotClicked(InventoryItemSlot slot) => SelectSlot(slot);

    protected override InventoryItemSlot MakeSlot() => new StashItemSlot();
    protected override void OnCellClicked(InventoryItemSlot slot) => OnStashSlotClicked(slot);
    /// <summary>
    /// Passes the selection on to StashInventoryViewController, which then deselects the bag and
    /// shows the item.
    /// </summary>
    protected override void Announce(InventoryItemSlot? slot) => E_selectionChanged.Raise(slot);
}
