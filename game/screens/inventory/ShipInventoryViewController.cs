/*
 * Ties the slots of worn gear, the bag and two item popups to a single selection, currentSlot. A
 * tap in either container reaches ChangeSelection through an event; it stores or drops the
 * selection, previews what fusing would give, and lets SetupItemPopups show one popup or a
 * comparing pair. The popup's buttons come back as events to EquipItem, FuseItem and IdentifyItem,
 * which act on currentSlot and change the item data together with the slot views. Build has to run
 * before Setup, because hiding and arranging popups needs the scene objects that it makes.
 */
using Corvane.UI;

/// <summary>
/// Keeps what the player has selected among the things that the hero wears and carries, and does with it what the player wants: wear it, identify it, or fuse
/// it into experience.
/// </summary>
public sealed class ShipInventoryViewController : Component
{
    public enum SlotType { equip, bag }

    /// <summary>
    /// The slot is kept, not the item, so the item is read anew at each use and can be null when an
    /// empty slot is selected.
    /// </summary>
    public sealed record SelectedInventorySlot(ShipInventoryItemSlot Slot, SlotType Type);

    const float Gap = 24, FadeSeconds = 0.1f;
    /// <summary>
    /// Translated anew at each read, so a change of language shows the next time a popup is filled.
    /// </summary>
    static string Equipped => CVLocalization.GetTranslation("Equipped");
    static string InBag => CVLocalization.GetTranslation("In Bag");

    public readonly EquipSlotsContainer _equipSlotsContainer = new();
    public readonly InventoryBagContainer inventoryBagContainer = new() { Advice = "BagAdvice" };
    public readonly PlayerLevelView playerLevelView = new();
    public readonly ActionableInventoryItemDetailsPopup actionableInventoryItemDetailsPopup = new();
    public readonly BasicInventoryInventoryItemDetailsPopup basicInventoryItemDetailsPopup = new();
    public readonly CharacterUI Character = HeroRig.MenuModel.Build().Get<CharacterUI>()!;

    /// <summary>Dims the hero while an item is described.</summary>
    public readonly Panel comparisonGradient = new() { Spot = Spot.All, Size = new(Gap), Corner = Style.WideCorner, Color = Style.Ground.WithAlpha(0.1f),
        LowerColor = Style.Ground.WithAlpha(0.6f), Opacity = 0, TakesTouch = false };

    /// <summary>Flies up where an item was.</summary>
    public readonly Sparks fuseParticlePS = new(Style.Legendary);

    public readonly VehiclePanelEntry ride = new();
    public readonly DetailedStatsView detailedStats = new();
    /// <summary>
    /// Nothing is selected at the start, since this container only lists materials beneath the
    /// stats and takes no part in currentSlot.
    /// </summary>
    public readonly InventoryCollectableContainer materials = new(tileSize: 112) { selectFirstElement = false };

    /// <summary>The hero with its stats.</summary>
    SceneObject parentTabContent = null!;

    /// <summary>
    /// Switched separately: the stats give way to any popup, the stage only to a comparison. Both
    /// are null until Build has run.
    /// </summary>
    SceneObject heroStats = null!, stage = null!;
    readonly SceneObject materialsTitle = Parts.Words("Materials", weight: TypeWeight.Bold);

    /// <summary>The bag item that is being identified.</summary>
    InventoryItemSlot? identified;

    /// <summary>After every item that the player has fused.</summary>
    public static event Action? SE_PlayerFusedItem;

    /// <summary>
    /// Null while nothing is selected. Code that clears it must also refresh or hide the popups,
    /// which do not watch it.
    /// </summary>
    public SelectedInventorySlot? currentSlot { get; private set; }

    /// <summary>From left to right what the hero wears, the hero, and the bag. Popups lie over the hero, next to the bag.</summary>
    public SceneObject Build()
    {
        // The width of one popup and the gap beside it. The stage is narrowed by this much and
        // moved left by half of it, so its left edge stays in place and the right side is free for
        // the stats or a popup.
        const float Side = InventoryItemDetailsPopup.Width + Gap;
        var stats = Parts.Panel();
        (stats.Spot, stats.Size, stats.Flow) = (Spot.RightEdge, new(InventoryItemDetailsPopup.Width, 0), new Column { Padding = new(24, 20), Gap = 10 });
        heroStats = new SceneObject("hero stats", stats).With(Parts.Words("Stats", weight: TypeWeight.Bold), detailedStats.Build(), materialsTitle,
            materials.Build());
        stage = HeroStage.Build(new Element { Spot = Spot.All, Size = new(-Side, 0), Position = new(-Side / 2, 0) }, Character);
        stage.With(ride.Build(Spot.BottomRight, new(-12, -12)));
        // Starts inactive and is shown through ToggleContentAreasVisibility, not by Setup.
        parentTabContent = new SceneObject("content", new Element { Spot = Spot.All }) { IsActive = false }.With(stage, heroStats);

        return new SceneObject("inventory", new Element { Share = 1, Flow = new Row { Gap = Gap, Across = Align.Stretch } }, this).With(
            _equipSlotsContainer.Build(),
            new SceneObject("middle", new Element { Share = 1 }).With(
                parentTabContent, new SceneObject("gradient", comparisonGradient),
                Popup(basicInventoryItemDetailsPopup, -Side), Popup(actionableInventoryItemDetailsPopup, 0)),
            inventoryBagContainer.Build("Bag", Icons.Bag), fuseParticlePS.Build());
    }

    /// <summary>
    /// Brings the view up to date each time it is entered. It can run again and again, as it first
    /// drops what the last visit left behind.
    /// </summary>
    public void Setup()
    {
        // The player may have left while an item was being identified.
        if (identified is not null) FinishIdentification();
        // Must follow the finishing above, which may open the popup again for an item that is
        // still selected.
        RemoveSelectedSlots();
        HidePopups();
        _equipSlotsContainer.Setup();
        FillBag();
        ride.UpdateDisplay();
        // Without a local hero the level view keeps its former target.
        if (HeroManager.localHero.OrNone()?.Get<ClassInfo>() is { } played) playerLevelView.ChangeTarget(played);
        playerLevelView.ResetFuseXPPreviewBar();
        if (RiftManager.ContinueSimulation) StartRoutine(SimulateFusing());
    }

    /// <summary>
    /// Hands null to the container when there is no inventory manager.
    /// </summary>
    public void FillBag() => inventoryBagContainer.Setup(InventoryManager.Instance.OrNone()?.bag);

    public void Cleanup()
    {
        RemoveSelectedSlots();
        HidePopups();
    }

    /// <summary>
    /// Each handler passes on the other container's deselection, so that a worn item and a bag item
    /// are not selected at the same time.
    /// </summary>
    public void OnSelectedEquipSlotChanged(ShipInventoryItemSlot? slot) =>
        ChangeSelection(slot, SlotType.equip, inventoryBagContainer.SetSelectedSlotDeselected);
    public void OnSelectedBagSlotChanged(ShipInventoryItemSlot? slot) => ChangeSelection(slot, SlotType.bag, _equipSlotsContainer.SetSelectedSlotDeselected);

    /// <summary>
    /// Stores the selection and previews its fusing, but leaves the popups to the caller;
    /// ChangeSelection runs SetupItemPopups afterwards.
    /// </summary>
    public void HandleSlotChanged(SelectedInventorySlot selection)
    {
        currentSlot = selection;
        if (selection.Slot.item is not { } item)
        {
            // An empty slot stays selected, yet the preview of the item before it must go.
            ResetFuseVisuals();
            return;
        }
        (selection.Slot as InventoryItemSlot)?.RemoveNotification();
        var (rarity, level) = (item.ItemData.rarityData.rarity, item.LevelData.level);
        // Only rarities from common to legendary are looked up in the balancer. For one outside
        // that range the popup gets null, the same value that ResetFuseVisuals uses to clear the
        // amount.
        actionableInventoryItemDetailsPopup.ShowFuseAmount(rarity is >= Rarity.RarityKey.common and <= Rarity.RarityKey.legendary
            ? GameBalancer.Instance.GetFuseEnergyCost(rarity) : null);
        // The gain is previewed only if the class level has reached the item's level: at class
        // level 7 an item of level 7 has a preview, one of level 8 has none. The amount in the
        // popup is shown either way.
        if (HeroManager.Instance.GetClassLevel() < level) playerLevelView.ResetFuseXPPreviewBar();
        else playerLevelView.SetFusePreviews(GameBalancer.Instance.ScaleRewardPlayerLevel(rarity, level), GameBalancer.Instance.ScaleRewardSeasonLevel(rarity));
    }

    public void ResetFuseVisuals()
    {
        playerLevelView.ResetFuseXPPreviewBar();
        actionableInventoryItemDetailsPopup.ShowFuseAmount(null);
    }

    /// <summary>
    /// Leaves the popups as they were, so the callers here follow it with HidePopups or
    /// SetupItemPopups.
    /// </summary>
    public void RemoveSelectedSlots()
    {
        currentSlot = null;
        _equipSlotsContainer.SetSelectedSlotDeselected();
        inventoryBagContainer.SetSelectedSlotDeselected();
    }

    /// <summary>Describes the selected item, and beside it the one that it could replace.</summary>
    public void SetupItemPopups()
    {
        // Covers both no selection and a selected slot without an item.
        if (currentSlot?.Slot.item is not { } item)
        {
            HidePopups();
            return;
        }
        // Only a bag item is compared, and only if something is worn in the slot of its type. A
        // worn item, or a bag item for an empty slot, gets the single popup below.
        if (currentSlot.Type == SlotType.bag && _equipSlotsContainer.GetSlot(item.Type).item is { } worn)
        {
            ShowActionableInventoryItemDetailsPopup(item, item.Type, worn, InBag);
            ShowBasicInventoryItemDetailsPopup(worn, Equipped);
            Arrange(isComparing: true);
            return;
        }
        // Undoes what a former comparison may have left: a hidden stage, a widened popup and the
        // second popup.
        Arrange(isComparing: false);
        HideBasicInventoryItemDetailsPopup();
        ShowActionableInventoryItemDetailsPopup(item, currentSlot.Type == SlotType.equip ? Equipped : InBag);
    }

    /// <summary>Puts on the selected item. What was worn goes to the end of the bag.</summary>
    public void EquipItem()
    {
        // Nothing happens for a worn item, an empty slot or an item that is still unidentified.
        if (currentSlot is not { Type: SlotType.bag, Slot: InventoryItemSlot { item: { } item } slot } || item.CustomItemData.State == ItemState.unidentified)
            return;
        var (hero, bag, target) = (HeroManager.localHero!, InventoryManager.Instance, _equipSlotsContainer.GetSlot(item.Type));
        // Both are read before anything moves, since afterwards the target holds the new item and
        // the slot has left the bag. Take five bag items: for the last one desiredIndex is 4, and
        // the worn item, added at the end, also lands at 4, so it is selected. For an item at 2
        // the selection is dropped.
        var (worn, desiredIndex) = (target.item, inventoryBagContainer.GetSlotIndex(slot));
        // Data and view change in pairs from here on: the bag and its container, then the hero and
        // the target slot. Leaving out one half would make the screen disagree with what the
        // player owns.
        bag.Remove(item);
        inventoryBagContainer.TakeOut(slot);
        // The old item comes off before the new one goes on, as both belong to the same slot.
        if (worn is not null) hero.UnEquip(worn);
        target.RemoveItem();
        target.Setup(item);
        hero.Equip(item);
        if (worn is not null)
        {
            // One item has just left the bag, so it ends no fuller than it was. The limit is
            // overridden so that a bag at or over it cannot turn the worn item away.
            bag.Add(worn, overrideBagLimit: true);
            inventoryBagContainer.AddSlot(worn);
        }
        target.Place.PunchScale(new Vector3(0.12f, 0.12f, 0), 0.25f).RealTime();
        SoundManager.Instance.OrNone()?.PlaySound(SoundManager.INVENTORY_SOUND_NAME.EQUIP);

        // What was worn is selected when it has come to the very place of the new item. Otherwise the view is free for the hero.
        if (worn is not null && desiredIndex == inventoryBagContainer.items.Count - 1) inventoryBagContainer.SetNewSelectedSlot(desiredIndex);
        else Deselect();
    }

    /// <summary>
    /// Starts the identification and locks the button and both containers until
    /// FinishIdentification opens them again, so the selection cannot be tapped away meanwhile.
    /// </summary>
    public void IdentifyItem()
    {
        // Needs an unidentified item in currentSlot and a selected slot in the bag container,
        // since it is that slot which plays the identification.
        if (currentSlot?.Slot.item is not { CustomItemData.State: ItemState.unidentified } || inventoryBagContainer.selectedInventoryEquipSlot is not { } slot)
            return;
        // Remembered apart from currentSlot, so that Setup can complete the work after Cleanup has
        // dropped the selection.
        identified = slot;
        actionableInventoryItemDetailsPopup._identifyButton.DisableButton();
        ToggleSlotsAndItemSelectionEnabled(false);
        slot.StartRoutine(slot.StartIdentification(FinishIdentification));
    }

    /// <summary>Fuses the selected item. A legendary one is worth a question.</summary>
    public void FuseItem()
    {
        // Works for worn items as well as bag items; FinalFuse tells them apart by the class of
        // the slot.
        if (currentSlot is not { Slot: { item: { } item } slot }) return;
        if (item.ItemData.rarityData.rarity != Rarity.RarityKey.legendary)
        {
            FinalFuse(slot, item);
            return;
        }
        // Both answers first go back to the previous view. The fusing is handed over as a callback
        // to that step and does not run directly on the tap.
        ConfirmationPopup.Instance.Open(CVLocalization.GetTranslation("FuseConfirmation"),
            () => ViewManager.instance.GoToPreviousView(() =>
            {
                // The answer is about this item, however often it is given and whatever is selected by then.
                if (currentSlot?.Slot.item == item) FinalFuse(slot, item);
            }),
            () => ViewManager.instance.GoToPreviousView(), "Fuse", "Keep");
    }

    /// <summary>
    /// Turns the item into experience and takes it out of data and view. It asks nothing, so any
    /// question to the player belongs before the call.
    /// </summary>
    public void FinalFuse(ShipInventoryItemSlot slot, EquippableItem item)
    {
        // Played first, while the slot is still there to give the sparks their place.
        fuseParticlePS.PlayAt(slot.Get<Element>()!);
        PlayerManager.Instance.AddXP(item);
        // The class of the slot decides: an InventoryItemSlot lies in the bag, any other slot is
        // taken as worn.
        if (slot is InventoryItemSlot cell) RemoveItemFromBag(cell, item);
        else RemoveItemFromEquipped(slot, item);
        SoundManager.Instance.OrNone()?.PlaySound(SoundManager.INVENTORY_SOUND_NAME.FUSE);
        SE_PlayerFusedItem.Raise();
        // A quest may have counted it.
        PlayfabManager.Instance.OrNone()?.Save();
    }

    /// <summary>
    /// Removes the item from the stored bag and then its cell from the container; one without the
    /// other would leave a ghost on either side.
    /// </summary>
    public void RemoveItemFromBag(InventoryItemSlot slot, EquippableItem item)
    {
        InventoryManager.Instance.ImmediateRemove(item);
        inventoryBagContainer.RemoveSlot(slot);
    }

    /// <summary>
    /// The counterpart for worn items: the hero loses the item, and its slot is cleared.
    /// </summary>
    public void RemoveItemFromEquipped(ShipInventoryItemSlot slot, EquippableItem item)
    {
        HeroManager.Instance.ImmediateUnEquipRemove(item);
        _equipSlotsContainer.ClearSlot(slot);
    }

    public void ShowActionableInventoryItemDetailsPopup(EquippableItem item, string state)
    {
        Appear(actionableInventoryItemDetailsPopup, item);
        actionableInventoryItemDetailsPopup.Setup(item, state);
    }

    /// <summary>
    /// The form for comparing: the popup also learns the slot type and the worn item to measure
    /// against. The shorter form shows an item by itself.
    /// </summary>
    public void ShowActionableInventoryItemDetailsPopup(EquippableItem item, EquippableSlotType slot, EquippableItem worn, string state)
    {
        Appear(actionableInventoryItemDetailsPopup, item);
        actionableInventoryItemDetailsPopup.Setup(item, slot, worn, state);
    }

    public void ShowBasicInventoryItemDetailsPopup(EquippableItem item, string state)
    {
        Appear(basicInventoryItemDetailsPopup, item);
        basicInventoryItemDetailsPopup.Setup(item, state);
    }

    /// <summary>
    /// This and the next method hide just the popup. The dimming, the level bar and the hidden
    /// stats stay, which suits a change from two popups to one; to close everything use HidePopups.
    /// </summary>
    public void HideActionableInventoryItemDetailsPopup() => actionableInventoryItemDetailsPopup.Object.IsActive = false;
    public void HideBasicInventoryItemDetailsPopup() => basicInventoryItemDetailsPopup.Object.IsActive = false;

    /// <summary>
    /// Reverses all that Appear and Arrange have changed, so whatever Appear comes to switch on has
    /// to be switched off here too.
    /// </summary>
    public void HidePopups()
    {
        HideActionableInventoryItemDetailsPopup();
        HideBasicInventoryItemDetailsPopup();
        heroStats.IsActive = true;
        Arrange(isComparing: false);
        SetComparisonBacking(false);
        SetBarState(false);
    }

    /// <summary>
    /// Touches are caught or let through at once, while the opacity follows within a tenth of a
    /// second. A running fade is stopped first, or fast changes would leave two of them pulling at
    /// the same opacity.
    /// </summary>
    public void SetComparisonBacking(bool isOn)
    {
        comparisonGradient.TakesTouch = isOn;
        comparisonGradient.StopTweens();
        comparisonGradient.FadeTo(isOn ? 1 : 0, FadeSeconds).RealTime();
    }

    /// <summary>
    /// Needs playerLevelView to have its element already, which Build does not give it. Setup gets
    /// here by way of HidePopups.
    /// </summary>
    public void SetBarState(bool isOn) => playerLevelView.Get<Element>()!.IsHidden = !isOn;

    public void SetActionablePopupSpecialState(ActionableInventoryItemDetailsPopup.SpecialState state) =>
        actionableInventoryItemDetailsPopup.SpecialInventoryState = state;

    public void ToggleFuseActionButton(bool isOn) => actionableInventoryItemDetailsPopup._fuseButton.Switch(isOn);
    public void ToggleEquipActionButton(bool isOn) => actionableInventoryItemDetailsPopup._equipButton.Switch(isOn);

    /// <summary>
    /// One assignment sets both containers, so they cannot end up in different states.
    /// </summary>
    public void ToggleSlotsAndItemSelectionEnabled(bool isOn) => _equipSlotsContainer.SelectionEnabled = inventoryBagContainer.SelectionEnabled = isOn;

    /// <summary>
    /// The materials title depends on the count at this moment, so fill the materials before
    /// calling, or the title will not match them.
    /// </summary>
    public void ToggleContentAreasVisibility(bool isShown)
    {
        parentTabContent.IsActive = isShown;
        materialsTitle.IsActive = materials.items.Count > 0;
    }

    /// <summary>Shows all about an item.</summary>
    public void OnRequestItemDetailView(EquippableItem? item)
    {
        // The item is null while the popup has not been filled. Without a PlayfabManager the
        // tutorial counts as no obstacle, because null does not match the pattern in
        // CanBeLookedAt.
        if (item is null || !CanBeLookedAt(item)) return;
        ViewManager.instance.ChangeView(viewName.itemDetailView);
        ItemDetailViewController.Instance.Setup(item);
    }

    /// <summary>
    /// Connects the children to the handlers once. The publishers are this controller's own fields,
    /// so the handlers are not detached anywhere.
    /// </summary>
    protected override void OnCreated()
    {
        _equipSlotsContainer.SelectedEquipSlotChanged += OnSelectedEquipSlotChanged;
        inventoryBagContainer.SelectedSlotChanged += OnSelectedBagSlotChanged;
        inventoryBagContainer.Pointed += detailedStats.Compare;
        actionableInventoryItemDetailsPopup.EquipButtonClicked += EquipItem;
        actionableInventoryItemDetailsPopup.FuseButtonClicked += FuseItem;
        actionableInventoryItemDetailsPopup.IdentifyButtonClicked += IdentifyItem;
    }

    /// <summary>
    /// Builds a popup at the right edge, moved by x, and leaves it inactive until Appear. A tap on
    /// its item picture asks for the detail view.
    /// </summary>
    SceneObject Popup(InventoryItemDetailsPopup popup, float x)
    {
        var made = popup.Build();
        var ground = made.Get<Element>()!;
        (ground.Spot, ground.Position) = (Spot.RightEdge, new(x, 0));
        made.IsActive = false;
        var look = new Button();
        // Reads popup.item at the time of the tap, so one handler serves whichever item the popup
        // shows.
        look.Clicked.Add(() => OnRequestItemDetailView(popup.item));
        popup.itemView.Object.Add(look);
        // Appear finds this mark by the name "look" and expects it to exist, so the name must be
        // the same in both places.
        popup.itemView.Object.With(new SceneObject("look",
            new ImageBox { IsFree = true, Spot = Spot.BottomRight, Position = new(-14, -14), Image = Icons.Look, Size = new(34),
            Color = Style.Text.WithAlpha(0.6f) }));
        return made;
    }

    /// <summary>
    /// Does what both popups have in common; filling in the item is left to the Setup call that
    /// follows.
    /// </summary>
    void Appear(InventoryItemDetailsPopup popup, EquippableItem item)
    {
        popup.Object.IsActive = true;
        popup.itemView.Object.Find("look")!.IsActive = CanBeLookedAt(item);
        heroStats.IsActive = false;
        SetComparisonBacking(true);
        SetBarState(true);
    }

    /// <summary>Nobody knows more of an unidentified item, and nothing leads away from the tutorial.</summary>
    static bool CanBeLookedAt(EquippableItem item) =>
        item.CustomItemData.State != ItemState.unidentified && PlayfabManager.Instance.OrNone() is not { HasCompletedTutorial: false };

    /// <summary>Two items share the room between them, and the hero steps aside.</summary>
    void Arrange(bool isComparing)
    {
        stage.IsActive = !isComparing;
        // A gradient 1024 wide leaves 976 after two gaps of 24. Each popup then gets 488, the
        // second one sits at -512, and the two with the gap between them fill 1000. If half the
        // room is less than the normal width, the normal width wins.
        var room = comparisonGradient.ActualSize.X - 2 * Gap;
        var width = isComparing ? MathF.Max(InventoryItemDetailsPopup.Width, room / 2) : InventoryItemDetailsPopup.Width;
        Place(actionableInventoryItemDetailsPopup, 0);
        Place(basicInventoryItemDetailsPopup, -width - Gap);

        void Place(InventoryItemDetailsPopup popup, float x)
        {
            var ground = popup.Get<Element>()!;
            (ground.Size, ground.Position) = (new(width, 0), new(x, 0));
        }
    }

    /// <summary>A second tap on what is selected drops the selection.</summary>
    void ChangeSelection(ShipInventoryItemSlot? slot, SlotType type, Action deselectOthers)
    {
        // With null only currentSlot is cleared, since the container that reports it has no
        // selection left to drop.
        if (slot is null) currentSlot = null;
        else if (slot != currentSlot?.Slot)
        {
            // Comes before the new selection is stored. Should the other container answer with a
            // null of its own, that would otherwise wipe out the new slot.
            deselectOthers();
            HandleSlotChanged(new SelectedInventorySlot(slot, type));
        }
        else
        {
            RemoveSelectedSlots();
            ResetFuseVisuals();
        }
        // Runs for all three cases, so the popups follow whatever currentSlot has become.
        SetupItemPopups();
    }

    /// <summary>
    /// Drops the selection from code, with the same result as a second tap.
    /// </summary>
    void Deselect()
    {
        RemoveSelectedSlots();
        ResetFuseVisuals();
        SetupItemPopups();
    }

    /// <summary>
    /// Reached at the end of the slot's routine, or from Setup if the player left too early. The
    /// state changes before SetupItemPopups, so the popup already shows the item as identified.
    /// With nothing remembered only the state change is skipped; the controls are still unlocked.
    /// </summary>
    void FinishIdentification()
    {
        identified?.item?.CustomItemData.SetState(ItemState.none);
        identified = null;
        SoundManager.Instance.OrNone()?.PlaySound(SoundManager.INVENTORY_SOUND_NAME.ITEM_INDENTIFIED);
        actionableInventoryItemDetailsPopup._identifyButton.EnableButton();
        SetupItemPopups();
        ToggleSlotsAndItemSelectionEnabled(true);
    }

    /// <summary>While operations play themselves, this empties the bag between two of them.</summary>
    IEnumerator<Wait> SimulateFusing()
    {
        // Only the first slot is selected here. FuseItem works on currentSlot, so later rounds
        // count on the bag reporting a new selection after a removal.
        inventoryBagContainer.SetNewSelectedSlot(0);
        while (inventoryBagContainer.items.Count > 0)
        {
            yield return Wait.Seconds(1);
            // A round that falls into a transition or another view is passed over, and the next
            // one tries again a second later.
            if (IsAtRest()) FuseItem();
        }
        yield return Wait.Seconds(2);
        // What the last item has brought may still be celebrated.
        yield return Wait.Until(IsAtRest);
        ViewManager.instance.ChangeView(viewName.riftEntryView);

        // At rest means that the inventory is the current view and no transition runs; having no
        // current view does not count.
        static bool IsAtRest() => ViewManager.instance.CurrentView?.name == viewName.inventoryView && !ViewManager.IS_IN_TRANSITION;
    }
}
