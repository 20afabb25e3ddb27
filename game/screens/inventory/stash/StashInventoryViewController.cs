/*
 * Runs the screen on which items move between bag and stash. Build has to come first, then Setup
 * on opening and Cleanup on closing. A selection in either grid arrives as an event, deselects the
 * other grid and ends in Show, which updates the button, the arrow and the item's details. The
 * button moves the item of _selectedSlot, first in the managers' data and then in the grids, in a
 * direction taken from the slot's parentType.
 */
using Corvane.UI;
using static ShipInventoryItemSlot;

/// <summary>Moves the selected item between the bag and the stash. One of the two holds the selection, and the arrow points to the other.</summary>
public sealed class StashInventoryViewController : Component
{
    public readonly InventoryBagContainer inventoryBagContainer = new() { Advice = "BagAdvice" };
    public readonly StashSlotInventoryContainer _stashSlotInventoryContainer = new() { Advice = "StashAdvice" };
    public readonly ItemDetailsPopupItemView itemView = new();
    public readonly ItemDetailsPopupStatView _statView = new();
    public readonly ImageBox _moveArrowTransform = new() { Image = Icons.Next, Size = new(44), Color = Style.Ground };

    /// <summary>
    /// Null until Build has run, and ToggleButtons uses it without a check.
    /// </summary>
    SceneObject _sendToOtherContainerButton = null!;
    InventoryItemSlot? _selectedSlot;

    public SceneObject Build()
    {
        var button = new CVButton { disableAfterClick = false };
        button.Clicked.Bind(MoveItemButtonClicked);
        _sendToOtherContainerButton = Parts.MainButton(button, Parts.Words("Move", color: Style.Ground, weight: TypeWeight.Bold),
            new SceneObject("arrow", _moveArrowTransform)).ByEnter();
        return new SceneObject("stash", new Element { Share = 1, Flow = new Row { Gap = 28, Across = Align.Stretch } }, this).With(
            inventoryBagContainer.Build("Bag", Icons.Bag),
            new SceneObject("item", new Element { Share = 1, Flow = new Column { Gap = 18 } })
                .With(itemView.Build(), _statView.Build(), _sendToOtherContainerButton),
            _stashSlotInventoryContainer.Build("stashView", Icons.Chest));
    }

    /// <summary>
    /// Subscribing comes first because the details are filled by the selection events. The bag's
    /// first item is preferred, then the stash's, and with both empty the details are cleared
    /// directly.
    /// </summary>
    public void Setup()
    {
        Subscribe();
        SetupEquipSlotInventoryContainer();
        if (inventoryBagContainer.items.Count > 0) inventoryBagContainer.SelectSlot(inventoryBagContainer.items[0]);
        else if (_stashSlotInventoryContainer.items.Count > 0) _stashSlotInventoryContainer.SelectSlot(_stashSlotInventoryContainer.items[0]);
        else Show(null);
    }

    public void SetupEquipSlotInventoryContainer()
    {
        inventoryBagContainer.Setup(InventoryManager.Instance.OrNone()?.bag);
        _stashSlotInventoryContainer.Setup(StashManager.Instance.OrNone()?.bag);
    }

    /// <summary>Once, however often the screen is opened.</summary>
    public void Subscribe()
    {
        // Removing a handler that is not there does nothing, so this works the first time too.
        // Without it, a second call would have each selection handled twice.
        UnSubscribe();
        inventoryBagContainer.SelectedSlotChanged += OnSelectedInventoryItemChanged;
        _stashSlotInventoryContainer.E_selectionChanged += OnSelectedStashItemChanged;
    }

    public void UnSubscribe()
    {
        inventoryBagContainer.SelectedSlotChanged -= OnSelectedInventoryItemChanged;
        _stashSlotInventoryContainer.E_selectionChanged -= OnSelectedStashItemChanged;
    }

    /// <summary>
    /// Unsubscribes before emptying the grids, so that no selection change on the way reaches Show.
    /// The details are then cleared by hand.
    /// </summary>
    public void Cleanup()
    {
        UnSubscribe();
        inventoryBagContainer.RemoveAllSlots();
        _stashSlotInventoryContainer.RemoveAllSlots();
        Show(null);
    }

    public void OnSelectedInventoryItemChanged(InventoryItemSlot? slot)
    {
        // This must stay silent. If it raised the stash's event, OnSelectedStashItemChanged(null)
        // would deselect the bag and clear the details.
        _stashSlotInventoryContainer.DeselectSelectedSlot();
        Show(slot);
    }

    public void OnSelectedStashItemChanged(InventoryItemSlot? slot)
    {
        inventoryBagContainer.SetSelectedSlotDeselected();
        Show(slot);
    }

    public void ToggleButtons(InventoryItemSlot? slot)
    {
        _selectedSlot = slot;
        _sendToOtherContainerButton.IsActive = slot is not null;
        // The bag stands left of the item and the stash right, so the arrow is turned by 180
        // degrees for an item that goes back to the bag.
        if (slot is not null) _moveArrowTransform.Place.LocalRotation = Turn.Euler(0, 0, slot.parentType == ParentType.stash ? 180 : 0);
    }

    public void MoveItemButtonClicked()
    {
        // Does nothing without a slot or when the slot holds no item.
        if (_selectedSlot is not { item: { } item } slot) return;
        switch (slot.parentType)
        {
            case ParentType.inventory: Store(slot, item); break;
            case ParentType.stash: TakeBack(slot, item); break;
            default: throw new InvalidOperationException($"Nothing can be moved out of {slot.parentType}");
        }
    }

    public static EquippableSlotType GetItemSlotType(ItemType type) => EnumHelpers.GetItemSlotType(type);

    /// <summary>
    /// A full stash ends this before anything has changed.
    /// </summary>
    void Store(InventoryItemSlot slot, EquippableItem item)
    {
        if (!StashManager.Instance.CanAdd())
        {
            ViewManager.instance.ShowNotificationPopup(notificationViewName.stashFull);
            return;
        }
        StashManager.Instance.Stash(item);
        _stashSlotInventoryContainer.AddSlot(item);
        inventoryBagContainer.RemoveSlot(slot);
        // When the last item has left the bag, the selection passes to the stash, which holds at
        // least the item just added.
        if (inventoryBagContainer.items.Count == 0) _stashSlotInventoryContainer.SelectSlot(_stashSlotInventoryContainer.items[0]);
    }

    void TakeBack(InventoryItemSlot slot, EquippableItem item)
    {
        if (!InventoryManager.Instance.CanAdd(1))
        {
            ViewManager.instance.ShowNotificationPopup(notificationViewName.inventoryFull);
            return;
        }
        // Read while the cell is still in the grid. If B is taken from A, B, C, its index 1
        // afterwards belongs to C, which is selected next.
        var index = _stashSlotInventoryContainer.GetSlotIndex(slot);
        StashManager.Instance.UnStash(item);
        inventoryBagContainer.AddSlot(item);
        _stashSlotInventoryContainer.RemoveSlot(item);
        _stashSlotInventoryContainer.SetNewSelectedSlot(index);
        // The stash has nothing left to select, but the bag has at least the item that just came
        // back.
        if (_stashSlotInventoryContainer.items.Count == 0) inventoryBagContainer.SelectSlot(inventoryBagContainer.items[0]);
    }

    /// <summary>Describes the selected item, or nothing.</summary>
    void Show(InventoryItemSlot? slot)
    {
        ToggleButtons(slot);
        itemView.Object.IsActive = slot is not null;
        if (slot?.item is not { } item)
        {
            _statView.ClearAndDisable();
            itemView.RemovePreviousItem();
            return;
        }
        itemView.Setup(item, CVLocalization.GetTranslation(slot.parentType == ParentType.stash ? "Stashed" : "In Bag"));
        _statView.Setup(item);
    }
}
