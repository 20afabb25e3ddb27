using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>
/// The offer box: shows one offer at a time, and is where the player buys. Whoever is short of something is offered it here.
/// An offer that comes while another is open lies on top of it; when it is bought, the one below comes back.
/// </summary>
public sealed class PurchaseHelper : UIPanel
{
    const string Supplies = "GENERAL_STORE";
    const float Width = 1360, SecondsToSimulatedPress = 1;

    static readonly ViewPart Part = new(() => new PurchaseHelper().Build(), viewName.purchaseHelperView)
        { IsWelcome = () => !hasShownWelcomeOffer && PlayfabManager.GetRandomPromotedItem() is not null };

    /// <summary>The player was offered something when the game began, or has just come through the tutorial.</summary>
    public static bool hasShownWelcomeOffer;

    public readonly ChestModule chestModule = new();
    public readonly PremiumModule premiumModule = new();
    public readonly BannerModule bannerModule = new();

    /// <summary>The offers of this opening, the one that is shown on top.</summary>
    public readonly Stack<(StoreItem Item, string StoreID)> storeItemStack = [];

    public readonly Label displayMessage = Parts.Text("", color: Style.Quiet, weight: TypeWeight.SemiBold);

    /// <summary>What the player is short of, where that is money of a kind.</summary>
    public readonly Label shortage = Parts.Text("", Style.Heading, weight: TypeWeight.Bold);

    /// <summary>Something was bought here.</summary>
    public event Action? E_Bought;

    public Element panel = null!;
    public float tweenTime = 0.2f;

    bool isOpen;

    public static PurchaseHelper Instance { get; private set; } = null!;

    /// <summary>The tile that is shown.</summary>
    public StoreModule? currentModule { get; private set; }

    /// <summary>What the player is on the way to, or has just won, would lie below the box for ever.</summary>
    static bool CanOpen => ViewManager.IsAtRest && ViewManager.instance.CurrentView?.name != viewName.prizeView;

    StoreModule[] Modules => [chestModule, premiumModule, bannerModule];

    public void SetItem(StoreItem? item, string storeID, bool addToStack, bool notEnoughCurrency)
    {
        if (item is null || !isOpen && !CanOpen) return;
        OpenPanel();
        StopListening();
        if (addToStack) storeItemStack.Push((item, storeID));
        currentModule = item.ItemId == PlayfabManager.PremiumPassID ? premiumModule : BannerModule.IsFor(item.ItemId) ? bannerModule : chestModule;
        foreach (var module in Modules) module.Object.IsActive = module == currentModule;
        currentModule.Setup(item, storeID, StoreLocation.PURCHASE_HELPER);
        currentModule.E_OnPurchaseResult += OnPurchaseResult;
        if (currentModule == bannerModule) bannerModule.bundleModule.E_OnPurchaseResult += OnPurchaseResult;
        currentModule.OnShow();
        displayMessage.Text = notEnoughCurrency ? CVLocalization.GetTranslation("Would you like a top up?") : "";
        (displayMessage.Object.IsActive, shortage.Object.IsActive) = (notEnoughCurrency, false);
        if (!isOpen) ViewManager.instance.ChangeView(viewName.purchaseHelperView, hideCurrent: false);
    }

    /// <summary>Offers the smallest pack that more than covers what is missing of a currency.</summary>
    public void Setup(int amountShort, string currencyID)
    {
        if (currencyID == CurrencyManager.MOONSTONES_ID)
        {
            ViewManager.instance.ChangeView(viewName.moonstoneHelperView, addCurrentToStack: false);
            return;
        }
        var store = currencyID switch { CurrencyManager.COIN_ID => "COIN_STORE", CurrencyManager.GEM_ID => "GEM_STORE", CurrencyManager.ENERGY_ID =>
            Supplies, _ => "" };
        if (GetLowestPack(store, currencyID, amountShort) is { } pack)
        {
            SetItem(pack, store, addToStack: true, notEnoughCurrency: true);
            shortage.Text = Texts.Fill(CVLocalization.GetTranslation("CurrencyShort"),
                ("NAME", CVLocalization.GetTranslation(DataStore.VirtualCurrencyLookup[currencyID]!.displayName)), ("AMOUNT", amountShort.ToString("N0")));
            shortage.Object.IsActive = true;
        }
        else if (store.Length > 0)
            ViewManager.instance.ShowNotificationPopup(currencyID == CurrencyManager.ENERGY_ID
                ? notificationViewName.notEnoughEnergy : notificationViewName.insufficientFunds);
    }

    /// <summary>The same for an item of which the player needs more. When no pack holds as much, the largest is a beginning.</summary>
    public void Setup(string itemID, int amountShort)
    {
        if (GetLowestPackItem(itemID, amountShort) is { } pack) SetItem(pack, Supplies, addToStack: true, notEnoughCurrency: true);
    }

    /// <summary>Nothing for what is not sold.</summary>
    public static StoreItem? GetLowestPackItem(string itemID, int amountShort)
    {
        var packs = (PlayfabManager.StoreDictionary.GetValueOrDefault(Supplies)
            ?? []).Select(item => (Item: item, Amount: PlayfabManager.GetCatalogItemById(item.ItemId)?.Bundle?.Items.Count(id => id == itemID) ?? 0))
            .Where(pack => pack.Amount > 0).OrderBy(pack => pack.Amount).ToList();
        return packs.Find(pack => pack.Amount >= amountShort).Item ?? packs.LastOrDefault().Item;
    }

    /// <summary>Offers a pack of loot bots to whoever has none of them.</summary>
    public void SetupBot(string itemID) => OfferChest(itemID, notEnoughCurrency: true);

    /// <summary>A player who comes home from a lost operation may want better gear.</summary>
    public void ShowPostOperationOffer() => OfferChest(BannerModule.Pack, notEnoughCurrency: false);

    /// <summary>Most that one can find is in the legendary loot bots.</summary>
    public void ShowWhereToFind() => OfferChest(BannerModule.Pack, notEnoughCurrency: true);

    /// <summary>Once in a run of the game, the box opens with any promoted offer.</summary>
    public void TryGetWelcomeOffer()
    {
        if (hasShownWelcomeOffer) return;
        hasShownWelcomeOffer = true;
        if (PlayfabManager.GetRandomPromotedItem() is { } promoted) SetItem(promoted.storeItem, promoted.storeID, addToStack: true, notEnoughCurrency: true);
    }

    public void OnBuyButtonPress() => currentModule?.OnBuyButtonPress();

    public void OnPurchaseResult(bool success)
    {
        if (!success) return;
        E_Bought.Raise();
        SetupNextOrLeave();
    }

    public void SetupNextOrLeave()
    {
        if (!storeItemStack.TryPop(out _)) return;
        if (storeItemStack.TryPeek(out var next)) SetItem(next.Item, next.StoreID, addToStack: false, notEnoughCurrency: true);
        else if (ViewManager.instance.CurrentView?.name == viewName.purchaseHelperView) ViewManager.instance.GoToPreviousView(hideInstantly: true);
    }

    public void OpenPanel()
    {
        panel.Place.StopTweens();
        panel.Place.LocalScale = default;
        panel.Place.ScaleTo(1, tweenTime).Ease(Ease.OutBack).RealTime();
    }

    public void ClosePanel()
    {
        panel.Place.StopTweens();
        panel.Place.LocalScale = Vector3.One;
        panel.Place.ScaleTo(0, tweenTime).Ease(Ease.InBack).RealTime();
    }

    protected override void OnCreated() => Instance = this;

    /// <summary>Whoever opens it for an offer of its own is not to be met with another.</summary>
    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        isOpen = true;
        if (storeItemStack.Count == 0) TryGetWelcomeOffer();
        // It was opened for a welcome, and there is nothing to offer.
        if (!Array.Exists(Modules, module => module.Object.IsActive)) ViewManager.instance.ChangeViewWhenFree(viewName.mainView);
        if (App.Options.IsDebugBuild && RiftManager.ContinueSimulation) this.PerformActionAfterDelay(OnBuyButtonPress, SecondsToSimulatedPress);
    }

    protected override void OnPanelClose()
    {
        isOpen = false;
        storeItemStack.Clear();
        StopListening();
        base.OnPanelClose();
        ClosePanel();
    }

    protected override void OnOutAnimationsFinished()
    {
        base.OnOutAnimationsFinished();
        foreach (var module in Modules) module.Object.IsActive = false;
    }

    static StoreItem? GetLowestPack(string storeID, string currencyID, int amountShort) =>
        (PlayfabManager.StoreDictionary.GetValueOrDefault(storeID) ?? []).Select(item => (Item: item, Amount: AmountIn(item, currencyID)))
            .OrderBy(pack => pack.Amount).FirstOrDefault(pack => pack.Amount > amountShort).Item;

    static uint AmountIn(StoreItem item, string currencyID) =>
        PlayfabManager.GetCatalogItemById(item.ItemId)?.Bundle?.Currencies.GetValueOrDefault(currencyID) ?? 0;

    void OfferChest(string itemID, bool notEnoughCurrency) =>
        SetItem(PlayfabManager.StoreDictionary.GetValueOrDefault(BannerModule.PackStore)?.Find(item => item.ItemId == itemID), BannerModule.PackStore,
            addToStack: true, notEnoughCurrency);

    void StopListening()
    {
        currentModule?.E_OnPurchaseResult -= OnPurchaseResult;
        bannerModule.bundleModule.E_OnPurchaseResult -= OnPurchaseResult;
    }

    SceneObject Build()
    {
        var shop = Parts.Button("OpenShop", new ChangeView { changeToView = viewName.shopView }.PurchaseHelperShopButton, icon: Icons.Shop);
        var head = new SceneObject("head", new Element { Size = new(0, Style.Tap), Flow = new Row { Gap = 20 } }).With(
            Parts.BackArrow(), new SceneObject("room", new Element { Share = 1 }), new CoinsPanel().Build(), new GemPanel().Build(),
            new MoonStonesPanel().Build(), shop);
        var box = Screens.Box(this, Width, head, new SceneObject("shortage", shortage), new SceneObject("message", displayMessage),
            chestModule.Build(), premiumModule.Build(), bannerModule.Build());
        box.Get<ViewElement>()!.In = Entrance.Fade with { Seconds = tweenTime };
        panel = box.Find("box")!.Get<Element>()!;
        return box;
    }
}
