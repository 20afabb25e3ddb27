/*
 * Holds one slot for each of six equipment types and keeps at most one of them selected. Build
 * joins the slots into a column and connects their clicks, which run through OnEquipSlotClicked to
 * SetSlotSelected and on to the event. Setup fills the slots from the local hero. The selection
 * lives both in selectedEquipSlot and in the slot's own IsSelected, so change it through the
 * methods here.
 */
using Slot = EquippableSlotType;

/// <summary>What the hero wears, slot by slot, and which of them the player has selected.</summary>
public sealed class EquipSlotsContainer : Component
{
    readonly Dictionary<Slot, ShipEquipSlot> slots =
        new[] { Slot.Weapon, Slot.Helmet, Slot.Body, Slot.Arms, Slot.Legs, Slot.Backpack }.ToDictionary(type => type,
            type => new ShipEquipSlot { itemType = type });

    /// <summary>Also when the selected slot is tapped again.</summary>
    public event Action<ShipEquipSlot?>? SelectedEquipSlotChanged;

    public ShipEquipSlot? selectedEquipSlot { get; private set; }

    /// <summary>Whether taps select.</summary>
    public bool SelectionEnabled { get; set; } = true;

    public SceneObject Build()
    {
        var column = new SceneObject("equipped", new Element { Size = new(ShipEquipSlot.Size, 0), Flow = new Column { Gap = 12, Along = Align.Middle } },
            new NameUnderMouse(), this);
        foreach (var slot in slots.Values)
        {
            // Subscribes on each call, so Build should run once per container; a second run would
            // report each click twice.
            slot.EquipSlotClicked += () => OnEquipSlotClicked(slot);
            column.With(slot.Build());
        }
        return column;
    }

    public void Setup()
    {
        Cleanup();
        // Without a local hero worn is null, and each slot is set up with null.
        var worn = HeroManager.localHero.OrNone()?.shipEquippedItems;
        foreach (var (type, slot) in slots) slot.Setup(worn?.GetEquippedItemOfType(type));
    }

    /// <summary>
    /// Empties the slots but leaves the selection standing.
    /// </summary>
    public void Cleanup()
    {
        foreach (var slot in slots.Values) slot.RemoveItem();
    }

    public void OnEquipSlotClicked(ShipEquipSlot slot)
    {
        if (SelectionEnabled) SetSlotSelected(slot);
    }

    public void SetSlotSelected(ShipEquipSlot slot)
    {
        if (slot != selectedEquipSlot)
        {
            // Must come before the assignment, since it clears selectedEquipSlot and would
            // otherwise undo the new choice.
            SetSelectedSlotDeselected();
            selectedEquipSlot = slot;
            slot.IsSelected = true;
        }
        SelectedEquipSlotChanged.Raise(selectedEquipSlot);
    }

    /// <summary>Tells nobody.</summary>
    public void SetSelectedSlotDeselected()
    {
        selectedEquipSlot?.IsSelected = false;
        selectedEquipSlot = null;
    }

    /// <summary>The item of this slot is gone.</summary>
    public void ClearSlot(ShipInventoryItemSlot slot)
    {
        // The slot passed in must still hold its item, because the item's type decides which
        // equipment slot is emptied. A type outside the six makes GetSlot throw before the
        // selection is touched.
        GetSlot(slot.item!.Type).RemoveItem();
        SetSelectedSlotDeselected();
        SelectedEquipSlotChanged.Raise(null);
    }

    public ShipEquipSlot GetSlot(Slot itemType) =>
        slots.GetValueOrDefault(itemType) ?? throw new ArgumentOutOfRangeException(nameof(itemType), itemType, "The hero has no such slot");
}
