using Corvane.UI;

// What the player learns on the screens.
public sealed partial class TutorialController
{
    const float SecondsToLevelUp = 0.3f;
    const string FirstWeapon = "rifle_1_C", LootBotId = "rare_lootbot";

    static readonly LootBotData lootBotData = (LootBotData)DataStore.LootBotLookup[LootBotId]!;

    EquippableItemSpawn lastLootSpawn = null!;
    BotSpawn lastLootBotSpawn = null!;

    /// <summary>What the player is to put on, or to fuse.</summary>
    EquippableItem tutorialItem = null!;

    static ShipInventoryViewController Inventory => App.Scenes.FindAll<ShipInventoryViewController>()[0];
    static LootBotPanel LootBots => LootBotPanel.Instance;

    /// <summary>What is selected in the bag, where one sees what can be done with it.</summary>
    static EquippableItem? Chosen =>
        IsOpen(viewName.inventoryView) && Inventory.currentSlot?.Slot.item is { CustomItemData.State: not ItemState.unidentified } item
            && InventoryManager.Instance.bag.Contains(item) ? item : null;

    bool IsChosen => Chosen == tutorialItem;

    bool IsInBag => InventoryManager.Instance.bag.Contains(tutorialItem);

    static int BotsLeft => PlayfabManager.InventoryItems.Find(item => item.ItemId == LootBotId)?.RemainingUses ?? 0;

    /// <summary>The loot bot has shown all that was in it, or nothing is shown at all.</summary>
    static bool IsShowOver => IsOpen(viewName.lootBotView) && !ViewManager.IS_IN_TRANSITION && !LootPortalManager.Instance.skipArea.IsActive;

    void DoSpawnLootStep(bool spawnAtMax, Vector3 position)
    {
        var weapon = DataStore.EquippableLookup[FirstWeapon]!;
        lastLootSpawn = LootManager.Instance.SpawnPredeterminedItemAtPosition(weapon, ToReach(position), spawnAtMax)!.Get<EquippableItemSpawn>()!;
        tutorialItem = lastLootSpawn.itemSpawnData;
        lastLootSpawn.Get<Collider>()!.IsEnabled = false;
    }

    void DoSpawnLootBotStep()
    {
        lastLootBotSpawn = LootManager.Instance.SpawnItemAtPosition(lootBotData, ToReach(lastEnemyKilledLocation)).Get<BotSpawn>()!;
        lastLootBotSpawn.Get<Collider>()!.IsEnabled = false;
    }

    IEnumerator<Wait> DoLootPickupStep() => PickUp(lastLootSpawn);
    IEnumerator<Wait> DoLootBotPickupStep() => PickUp(lastLootBotSpawn);

    static IEnumerator<Wait> PickUp(CollectableSpawn spawn)
    {
        var pointer = PointTo(spawn.Place);
        spawn.Get<Collider>()!.IsEnabled = true;
        yield return Wait.Until(() => spawn.Collected || !spawn.Exists());
        BattleManager.Instance.HideTargetPointer(pointer);
    }

    IEnumerator<Wait> DoOpenGearViewStep() =>
        Use(ViewInteractionHelper.FindWay(viewName.TutorialView, way => way.changeToView == viewName.inventoryView), () => IsOpen(viewName.inventoryView),
            Key.I);

    IEnumerator<Wait> DoTapInventoryItemStep()
    {
        if (IsChosen || !IsInBag) yield break;
        var slot = Inventory.inventoryBagContainer.items.Find(slot => slot.item == tutorialItem)!;
        Inventory.inventoryBagContainer.SelectionEnabled = true;
        yield return Do(Highlight.Use(slot.button, () => Chosen is not null || !IsOpen(viewName.inventoryView)));
        // Whoever likes something else better learns the same from it.
        tutorialItem = Chosen ?? tutorialItem;
        Inventory.inventoryBagContainer.SelectionEnabled = false;
        if (slot.Exists()) ViewInteractionHelper.ToggleUIButtonTouchEnabled(slot.button, true);
    }

    /// <summary>For lessons about what the hero holds.</summary>
    public IEnumerator<Wait> DoTapWeaponSlotStep()
    {
        var worn = Inventory._equipSlotsContainer;
        var slot = worn.GetSlot(EquippableSlotType.Weapon);
        worn.SelectionEnabled = true;
        yield return Do(Highlight.Use(slot.button, () => slot == worn.selectedEquipSlot));
        worn.SelectionEnabled = false;
    }

    IEnumerator<Wait> DoTapEquipButtonStep() => DoWithItem(popup => popup._equipButton);
    IEnumerator<Wait> DoTapFuseButtonStep() => DoWithItem(popup => popup._fuseButton);

    /// <summary>Over when the item has left the bag. Whoever has lost sight of it is led back to it.</summary>
    IEnumerator<Wait> DoWithItem(Func<ActionableInventoryItemDetailsPopup, CVButton> button)
    {
        while (IsInBag)
        {
            yield return Do(DoOpenGearViewStep());
            yield return Do(DoTapInventoryItemStep());
            yield return Do(Highlight.Use(button(Inventory.actionableInventoryItemDetailsPopup), () => !IsInBag || !IsChosen));
        }
        // What is learned from a fused item may bring a new level, which is celebrated first.
        yield return Wait.RealSeconds(SecondsToLevelUp);
        yield return Wait.Until(() => IsOpen(viewName.inventoryView) && !ViewManager.IS_IN_TRANSITION);
    }

    IEnumerator<Wait> DoTapInventoryExitButtonStep() => Leave(viewName.inventoryView);
    IEnumerator<Wait> DoCloseLootBotPanelStep() => Leave(viewName.lootBotView);

    static IEnumerator<Wait> Leave(viewName view) =>
        Highlight.Use(ViewInteractionHelper.FindWay(view, way => way.goToPrevious), () => (IsOpen(viewName.TutorialView) || IsOpen(viewName.mainView))
            && !ViewManager.IS_IN_TRANSITION);

    /// <summary>Over when a bot was opened and its show has ended. What has failed can be tried again.</summary>
    IEnumerator<Wait> DoOpenLootBotStep()
    {
        LootBots.SetSelectedModule(LootBots._rareLootBotModule);
        yield return Do(DoActionPanel(App.Scenes.FindAll<MechanicBot>()[0]._interactPad, viewName.lootBotView));
        yield return Wait.Until(() => !ViewManager.IS_IN_TRANSITION);
        LootBots.inventoryView.IsActive = false;
        // It may still be on its way from where it was found.
        yield return Wait.Until(() => BotsLeft > 0);
        TopUpCoins();
        var bots = BotsLeft;
        yield return Do(Highlight.Use(LootBots.openButton, () => BotsLeft < bots));
        yield return Wait.Until(() => IsShowOver);
    }

    /// <summary>The best thing out of the loot bot that the hero could wear: first of all something for an empty slot, as that is never worse.</summary>
    static EquippableItem? FindFind() =>
        InventoryManager.Instance.bag.Where(item => item.CustomItemData.State != ItemState.unidentified)
            .MaxBy(item => (Hero?.shipEquippedItems.GetEquippedItemOfType(item.Type) is null, item.ItemData.rarityData.rarity));

    IEnumerator<Wait> DoOpenRiftEntryPanelStep()
    {
        yield return Do(DoActionPanel(App.Scenes.FindAll<RiftBot>()[0]._interactPad, viewName.riftEntryView));
        yield return Wait.Until(() => !ViewManager.IS_IN_TRANSITION);
    }

    /// <summary>Lights up what a pad offers first, again whenever the hero comes back to it, until the player has taken it.</summary>
    static IEnumerator<Wait> DoActionPanel(InteractiveItem item, viewName opens)
    {
        var (panel, lit) = (App.Scenes.FindAll<ActionPanel>()[0], (ActionModule?)null);
        item.InteractionIsEnabled = true;
        item.InvokeTriggerEnter();
        // Whoever walks off has to find back.
        var pointer = PointTo(item.Place);
        while (!IsOpen(opens))
        {
            // A teleport onto the pad clears the panel.
            if (ActionManager.CurrentItem == item && panel.moduleList.Count == 0) panel.SetDisplay(item);
            if (panel.FindActionModule(item.Actions[0]) is { } module && module != lit) Highlight.On((lit = module).Object);
            yield return Wait.NextFrame;
        }
        BattleManager.Instance.HideTargetPointer(pointer);
        item.InteractionIsEnabled = false;
        ActionManager.RemoveItem(item);
    }

    /// <summary>Over when the operation begins. When the server is away, nothing has happened, and the button waits for another try.</summary>
    IEnumerator<Wait> DoTapEnterNormalRiftStep()
    {
        var operations = App.Scenes.FindAll<RiftEntryDisplay>()[0];
        operations.OnlyPlace = 0;
        try
        {
            yield return Do(Highlight.Use(operations.riftEntryModules[0].enterButton, () => IsOpen(viewName.riftDetailScreen)));
        }
        finally
        {
            operations.OnlyPlace = null;
        }
        yield return Do(Highlight.Use(RiftDetailScreen.Instance.enterButton, () => RiftManager.Instance.riftInProgress));
        playerEnterRiftBounds.Object.IsActive = false;
    }
}
