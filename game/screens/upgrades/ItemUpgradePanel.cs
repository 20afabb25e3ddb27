/*
 * Lets the player raise a legendary item to the hero's class level for coins. Opening the panel
 * fills the bag and selects a slot, and each selection refreshes the item view, its stats and the
 * button. A press settles the coins and the item's new data with the server in one exchange; only
 * when that succeeds is the item changed in the place that holds it. Between press and answer
 * isPaying blocks another payment, while the player may select something else or leave.
 */
using Corvane.UI;

/// <summary>Raises legendary items to the level of the hero's class, for coins.</summary>
public sealed class ItemUpgradePanel : UIPanel
{
    static readonly ViewPart Part = new(() => new ItemUpgradePanel().Build(), viewName.itemUpgradeView);

    public readonly InventoryBagContainer inventoryBagContainer = new() { Advice = "UpgradeAdvice" };
    public readonly ItemDetailsPopupStatView itemDetailStatView = new();
    public readonly ShipInventoryItemDetail itemView = new();
    public readonly CVButton upgradeButton = new() { disableAfterClick = false, enableOnShow = false };
    public readonly Label upgradeCostLabel = new() { Size = new(0, 44), FitsWidth = true, TypeSize = Style.Body, Weight = TypeWeight.Bold,
        Color = Style.Ground };
    public readonly Label upgradeToLevelLabel = Parts.Text("", Style.Heading, weight: TypeWeight.Bold);

    readonly LootUI displayName = new();
    /// <summary>
    /// Null while nothing is selected and after the panel has closed.
    /// </summary>
    InventoryItemSlot? _selectedSlot;

    /// <summary>The server has not answered yet, whatever is selected meanwhile.</summary>
    bool isPaying;

    /// <summary>It is selected again when the smith has done its work.</summary>
    EquippableItem? upgraded;

    static int ClassLevel => HeroManager.Instance.GetClassLevel();

    /// <summary>
    /// Each missing level costs the same: at 100 coins a level, an item of level 7 and a class
    /// level of 10 make 300. At or above the class level the result is zero or negative, so
    /// CanUpgrade has to be asked first.
    /// </summary>
    public static int GetUpgradeCost(EquippableItem item) => GameBalancer.Instance.GetCoinsPerLegendaryItemUpgradeLevel * (ClassLevel - item.LevelData.level);

    public static bool CanUpgrade(EquippableItem item) => item.LevelData.level < ClassLevel;

    /// <summary>All legendary items at hand that somebody has looked at, the worn ones last.</summary>
    public void SetupEquipSlotInventoryContainer() => inventoryBagContainer.Setup([.. InventoryManager.Instance.GetByRarity(Rarity.RarityKey.legendary)
        .Concat(HeroManager.Instance.GetBagItemsByRarity(Rarity.RarityKey.legendary)).Where(item => item.CustomItemData.State != ItemState.unidentified)]);

    /// <summary>The item that was upgraded last, or the first.</summary>
    public void SelectDefaultSlot()
    {
        // Falls to the first slot when nothing was upgraded or the item is no longer listed. An
        // empty bag selects null, which clears the views.
        if ((inventoryBagContainer.items.Find(slot => slot.item == upgraded) ?? inventoryBagContainer.items.FirstOrDefault()) is { } slot)
            inventoryBagContainer.SelectSlot(slot);
        else OnSelectedInventoryItemChanged(null);
        // Used once, so that the next opening begins with the first item again. OnPanelClose
        // leaves it alone, so it outlasts a closing in between.
        upgraded = null;
    }

    public void UpgradeItemButtonClicked()
    {
        if (isPaying || _selectedSlot?.item is not { } item || !CanUpgrade(item)) return;
        // Both are fixed before the request. Should the class level rise before the answer, the
        // item still gets the level that was paid for.
        var (cost, level) = (GetUpgradeCost(item), ClassLevel);
        if (!CurrencyManager.Instance.HasEnoughCurrency(CurrencyManager.COIN_ID, cost, out var amountShort))
        {
            PurchaseHelper.Instance.Setup(amountShort, CurrencyManager.COIN_ID);
            return;
        }
        // Set before the request and before the refresh, so that the button is already off while
        // the server works.
        isPaying = true;
        UpdateUpgradeUI();
        // The coins and the new level change hands together, and only then the item itself.
        PlayfabManager.Instance.Settle(new Exchange { costs = { [CurrencyManager.COIN_ID] = cost }, changed = { item.CustomItemData.AtLevel(level) },
            spentOn = "upgrade_item" }, settled =>
        {
            // Cleared on failure too, or no further upgrade could be paid.
            isPaying = false;
            if (settled is null) AlertModule.Instance.Show(CVLocalization.GetTranslation("popup_error"), AlertType.ERROR);
            else
            {
                // A null answer means that nothing was settled, so the item changes only in this
                // branch.
                UpgradeItem(item, level);
                upgraded = item;
                // The player may have left meanwhile; the upgrade counts all the same, but the
                // effect is not shown over another view.
                if (ViewManager.instance.CurrentView?.name == viewName.itemUpgradeView) UpgradeEffectScreen.Instance.ShowEffect("upgradinglegendary", null);
            }
            // Works from what is selected now, which need not be the item that was paid for.
            UpdateUpgradeUI();
        });
    }

    protected override void OnCreated()
    {
        upgradeButton.Clicked.Bind(UpgradeItemButtonClicked);
        inventoryBagContainer.SelectedSlotChanged += OnSelectedInventoryItemChanged;
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        // The slots have to be there before one can be selected.
        SetupEquipSlotInventoryContainer();
        SelectDefaultSlot();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        // isPaying is not reset here, because an answer may still be on its way.
        _selectedSlot = null;
        inventoryBagContainer.RemoveAllSlots();
    }

    /// <summary>An item that the hero wears makes it stronger at once.</summary>
    static void UpgradeItem(EquippableItem item, int level)
    {
        // Read once before the managers touch the item, as it decides both who raises it and
        // whether the hero is told.
        var state = item.CustomItemData.State;
        switch (state)
        {
            case ItemState.equipped: HeroManager.Instance.UpgradeItem(item, level); break;
            case ItemState.stashed: StashManager.Instance.UpgradeItem(item, level); break;
            // Takes each state but equipped and stashed.
            default: InventoryManager.Instance.UpgradeItem(item, level); break;
        }
        item.ReConstructServerItem();
        // Last, so that listeners find the item already rebuilt with its new level.
        if (state == ItemState.equipped) HeroManager.localHero.OrNone()?.shipEquippedItems.RaiseChanged();
    }

    /// <summary>
    /// Takes null for no selection; the views are then set up with null, and the stats are cleared
    /// instead.
    /// </summary>
    void OnSelectedInventoryItemChanged(InventoryItemSlot? slot)
    {
        _selectedSlot = slot;
        itemView.Setup(slot?.item);
        displayName.Setup(slot?.item);
        if (slot?.item is null) itemDetailStatView.ClearAndDisable();
        else itemDetailStatView.Setup(slot.item);
        UpdateUpgradeUI();
    }

    void UpdateUpgradeUI()
    {
        var item = _selectedSlot?.item;
        var canUpgrade = item is not null && CanUpgrade(item);
        // While a payment runs the button stays visible but off; it disappears only when the
        // selected item cannot be raised or there is none.
        upgradeButton.Switch(canUpgrade && !isPaying);
        upgradeButton.Object.IsActive = canUpgrade;
        upgradeCostLabel.Text = canUpgrade ? GetUpgradeCost(item!).ToString("N0") : "";
        // Three cases: the level that can be reached, nothing when no item is selected, and a
        // notice when the item already has the class level.
        upgradeToLevelLabel.Text = canUpgrade ? Texts.Fill(CVLocalization.GetTranslation("UpgradeToLevel"), ("LEVEL", ClassLevel)) : item is null
            ? "" : CVLocalization.GetTranslation("Upgrade not available");
    }

    SceneObject Build()
    {
        var card = Parts.Panel();
        (card.Size, card.Flow) = (new(640, 0), new Column { Padding = new(32, 28), Gap = 20 });
        var upgrade = Parts.MainButton(upgradeButton, Parts.Words("Upgrade", color: Style.Ground, weight: TypeWeight.Bold),
            new SceneObject("coin", new ImageBox { Image = Icons.Coin, Size = new(36), Color = Style.Ground }), new SceneObject("cost", upgradeCostLabel))
            .Sounding("pay");
        var screen = Screens.Full(viewName.itemUpgradeView, this,
            new SceneObject("halves", new Element { Share = 1, Flow = new Row { Gap = 28, Across = Align.Stretch } }).With(
            inventoryBagContainer.Build("Bag", Icons.Bag),
            new SceneObject("forge",
                new Panel { Share = 1, Corner = Style.WideCorner, Color = Color.Hex("#2B1420"), LowerColor = Color.Hex("#8A3C16"), TakesTouch = false })
                .With(itemView.Build()),
            new SceneObject("item", card).With(displayName.Build(), Parts.Scroll(itemDetailStatView.Build()), new SceneObject("level", upgradeToLevelLabel),
                upgrade)));
        // Adds to the row that Screens.Full has made; the empty "room" takes the free width and
        // pushes the coins to its end.
        screen.Find("row")!.With(new SceneObject("room", new Element { Share = 1 }), new CoinsPanel().Build());
        return screen;
    }
}
