/*
 * Shows one kind of loot bot and takes the player through opening it. OpenBot checks bag, bots and
 * coins, then has the loot rolled; UseUpBot settles bot, price and rewards in one exchange, and
 * only once that is granted do the items enter the bag and the show begins. The isOpening flag
 * spans all of this and holds the panel's shared open button disabled, so each way out has to
 * reset it. Setup must run before OpenBot, as it reads the price.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>One kind of loot bot on the loot-bot screen: how many the player has, and the way to open one.</summary>
public sealed class LootBotModule(LootBotData lootBotData) : Component
{
    /// <summary>
    /// The free places that the bag must have before a bot can be opened.
    /// </summary>
    const int ItemsInside = 3;

    public readonly Label _lootBots = Parts.Text("0", Style.Body, weight: TypeWeight.Bold);
    public readonly Label _rarityLabel = Parts.Text("", Style.Tiny, Style.Quiet, TypeWeight.SemiBold);
    public readonly Panel borderImage = new() { Spot = Spot.All, IsFree = true, Size = new(6), Corner = Style.WideCorner + 3, Color = Color.Clear,
        Border = Style.Accent, BorderWidth = 5, TakesTouch = false, IsHidden = true };
    public readonly Panel rarityGradient =
        new() { Size = new(0, 190), Corner = Style.WideCorner, BorderWidth = 3, Flow = new Row { Padding = new(14, 0), Gap = 14 } };

    /// <summary>Until the server has answered, a second tap must not open another bot over the first.</summary>
    bool isOpening { get; set => ToggleEnabled(!(field = value)); }

    /// <summary>The loot begins to appear.</summary>
    public event Action? Opened;

    /// <summary>Those that the screen offers.</summary>
    public static IEnumerable<LootBotData> Bots => from id in new[] { "rare_lootbot", "epic_lootbot", "legendary_lootbot" } select DataStore.LootBotLookup[id]!;

    public LootBotData LootBotData => lootBotData;
    /// <summary>
    /// Stays 0 until Setup has read it from the catalog, and 0 means that opening costs no coins.
    /// </summary>
    public int OpenPrice { get; set; }

    /// <summary>The player's bots of this kind.</summary>
    public ItemInstance? itemInstance => PlayfabManager.InventoryItems.Find(item => item.ItemId == lootBotData.serverID);

    public SceneObject Build()
    {
        var button = new CVButton { disableAfterClick = false };
        button.Clicked.Bind(SelectBot);
        (_rarityLabel.Wraps, _rarityLabel.FitsHeight) = (true, true);
        return new SceneObject(lootBotData.displayName, rarityGradient, button, new UIInteractionSoundPlayer(), this).With(
            new SceneObject("picture", new ImageBox { Image = lootBotData.icon, Size = new(116) }),
            Parts.Column(Parts.Words(lootBotData.displayName, Style.Body, lootBotData.rarityData.color, TypeWeight.Bold), new SceneObject("count", _lootBots),
                new SceneObject("rarities", _rarityLabel)).Wide(),
            new SceneObject("border", borderImage));
    }

    public void Setup()
    {
        OpenPrice = ReadOpenPrice();
        _rarityLabel.Text = GetLootBotRarityString(lootBotData.lootBotType);
        var color = lootBotData.rarityData.artifactSlotColor;
        (rarityGradient.Color, rarityGradient.LowerColor, rarityGradient.Border) =
            (Color.Lerp(Style.Ground, color, 0.35f), color, lootBotData.rarityData.color.WithAlpha(0.5f));
        UpdateLootboxValueLabel(PlayfabManager.InventoryItems);
    }

    /// <summary>
    /// The parameter is there to fit the inventory event. The count comes from itemInstance, which
    /// searches the current inventory, and is 0 if the player has no such bot.
    /// </summary>
    public void UpdateLootboxValueLabel(List<ItemInstance> inventory) => ShowCount(itemInstance?.RemainingUses ?? 0);

    /// <summary>
    /// Tells the panel and, if there is one, the portal, so that both speak of the same bot.
    /// </summary>
    public void SelectBot()
    {
        LootBotPanel.Instance.SetSelectedModule(this);
        LootPortalManager.Instance.OrNone()?.SetSelectedBot(lootBotData.serverID);
    }

    /// <summary>
    /// Static because the button belongs to the panel and is shared by the modules: while one bot
    /// is being opened, no other can be started with it.
    /// </summary>
    public static void ToggleEnabled(bool isOn) => LootBotPanel.Instance.openButton.Switch(isOn);

    public void AddHighlight() => borderImage.IsHidden = false;
    public void RemoveHighlight() => borderImage.IsHidden = true;

    /// <summary>Needs room for what is inside, a bot, and the coins. What is missing is offered, and nothing else happens.</summary>
    public void OpenBot()
    {
        if (isOpening) return;
        // The checks run in the order bag, bots, coins, and the first that fails decides what the
        // player is offered. A player without room is sent to the inventory even if bots are
        // missing as well.
        if (!InventoryManager.Instance.CanAdd(ItemsInside))
        {
            ViewManager.instance.ShowNotificationPopup(notificationViewName.inventoryFull);
            ViewManager.instance.ChangeView(viewName.inventoryView);
        }
        else if (itemInstance is not { RemainingUses: >= 1 } bots) PurchaseHelper.Instance.OrNone()?.SetupBot(GetBotPackID());
        else if (!CurrencyManager.Instance.HasEnoughCurrency(CurrencyManager.COIN_ID, OpenPrice, out var amountShort))
            PurchaseHelper.Instance.OrNone()?.Setup(amountShort, CurrencyManager.COIN_ID);
        else
        {
            // Set before the roll is requested, since the answer comes later through UseUpBot.
            isOpening = true;
            LootManager.Instance.RollForLootBotItem(bots.ItemId, UseUpBot);
        }
    }

    /// <summary>The pack of the store that holds such bots.</summary>
    public string GetBotPackID() => lootBotData.lootBotType switch
    {
        LootBotType.common_bot => "common_loot_bot_pack",
        LootBotType.rare_bot => "rare_loot_bot_pack",
        LootBotType.epic_bot => "epic_loot_bot_pack",
        LootBotType.legendary_bot => "legendary_loot_bot_pack",
        _ => "",
    };

    /// <summary>The rarity of a kind of bot itself.</summary>
    public static Rarity.RarityKey GetLootBotRarity(LootBotType type) =>
        type <= LootBotType.legendary_bot ? (Rarity.RarityKey)((int)type + 1) : Rarity.RarityKey.none;

    /// <summary>What a kind of bot can give.</summary>
    public static string GetLootBotRarityString(LootBotType type)
    {
        var (common, rare, epic, legendary) = (Name("Common"), Colored("Rare", "#00B8FF"), Colored("Epic", "#BA69FF"), Colored("Legendary", "#FF9732"));
        // A rare bot gives "Common | Rare | Epic", with the last two wrapped in colour tags. A
        // type that is not listed gives an empty text.
        return string.Join(" | ", type switch
        {
            LootBotType.common_bot => [common, rare],
            LootBotType.rare_bot => [common, rare, epic],
            LootBotType.epic_bot => [rare, epic, legendary],
            LootBotType.legendary_bot => [epic, legendary],
            _ => Array.Empty<string>(),
        });

        static string Name(string term) => CVLocalization.GetTranslation(term);
        static string Colored(string term, string color) => $"<color={color}>{Name(term)}</color>";
    }

    /// <summary>
    /// The event is static and would keep a destroyed module alive and updating its label, hence
    /// the detaching in OnDestroyed.
    /// </summary>
    protected override void OnCreated() => PlayfabManager.E_GetUserInventorySuccess += UpdateLootboxValueLabel;

    protected override void OnDestroyed() => PlayfabManager.E_GetUserInventorySuccess -= UpdateLootboxValueLabel;

    /// <summary>The bot, its price and what is inside change hands before the show, so that nothing can come between them.</summary>
    void UseUpBot(List<ItemData> rolled)
    {
        // The bot is looked up again, because the inventory may have changed while the loot was
        // rolled. An empty roll or a vanished bot ends here, before anything has been spent.
        if (rolled.Count == 0 || itemInstance is not { } bot)
        {
            StayClosed();
            return;
        }
        // The same list is put into the exchange, added to the bag and shown, so the player sees
        // just what was granted.
        var rewards = LootPortalManager.Instance.MakeRewards(rolled);
        var exchange = new Exchange { uses = { [bot.ItemInstanceId] = 1 }, spentOn = "lootbot_open_" + bot.ItemId };
        // A free opening carries no coin entry at all, not one of zero.
        if (OpenPrice > 0) exchange.costs[CurrencyManager.COIN_ID] = OpenPrice;
        rewards.ForEach(exchange.Give);
        // The answer is null when the exchange was not granted; then no item has been added to the
        // bag.
        PlayfabManager.Instance.Settle(exchange, granted =>
        {
            if (granted is null)
            {
                StayClosed();
                return;
            }
            // Unlocked as soon as the exchange is through, not after the show, which is why the
            // portal may still be playing when the next bot is granted.
            isOpening = false;
            // Rewards without an item are skipped here. The limit is overridden because the bag
            // may have filled up since OpenBot checked it, and these items are already paid for.
            foreach (var reward in rewards)
                if (reward.item is { } item) InventoryManager.Instance.Add(item, overrideBagLimit: true);
            var portal = LootPortalManager.Instance;
            // The show starts at once only if the loot bot view is current, no transition runs and
            // the portal is idle.
            if (ViewManager.instance.CurrentView?.name == viewName.lootBotView && !ViewManager.IS_IN_TRANSITION && !portal.IsPlaying)
            {
                (LootPortalManager.rolledItemDatas, LootPortalManager.rewards) = (rolled, rewards);
                portal.StartGemBreakdown(OpenBotCallBack);
            }
            else
            {
                // Whoever did not wait for the server, or for the show of another bot, has it all in the bag, and sees it once nothing else goes on.
                Opened.Raise();
                portal.RevealLater(rolled, rewards);
            }
        });
    }

    /// <summary>
    /// The common end of a failed opening: enables the button again and tells the player.
    /// </summary>
    void StayClosed()
    {
        isOpening = false;
        AlertModule.Instance.Show(CVLocalization.GetTranslation("popup_error"), AlertType.ERROR);
    }

    /// <summary>
    /// Called back by the portal after the gem has broken. Opened is raised here in the normal
    /// case, and directly in UseUpBot when the show is put off, so listeners hear of both.
    /// </summary>
    void OpenBotCallBack()
    {
        LootPortalManager.Instance.StartRoutine(LootPortalManager.Instance.SpawnLoot());
        Opened.Raise();
    }

    void ShowCount(int count) => _lootBots.Text = $"x {count}";

    /// <summary>
    /// Falls back to 0 if the catalog entry, its custom data or the openingCost key is missing, or
    /// if the value is not a whole number.
    /// </summary>
    int ReadOpenPrice() =>
        PlayfabManager.GetCatalogItemById(lootBotData.serverID)?.CustomData is { } data && Json.TryRead<Dictionary<string, string>>(data, out var values)
            && int.TryParse(values.GetValueOrDefault("openingCost"), out var price) ? price : 0;
}
