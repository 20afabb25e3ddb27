/*
 * Builds the store screen as a strip of pages behind a clipping window, with one tab for each
 * page. AddPage gives a page, its merchant line and its tab the same index, and sliding, speaking
 * and OpenPage all rely on that match. Store puts one or more StoreContents on a shared grid and
 * lists them in storeList, through which opening and closing the panel reach their tiles. The
 * banner is in no store, so it is set up, shown and hidden separately.
 */
using Corvane.UI;

/// <summary>The merchant's stall: a page for each kind of goods, side by side, and the merchant beside them.</summary>
public sealed class ShopDisplay : UIPanel
{
    const float HostWidth = 400, BannerWidth = 470, TileHeight = 384, Gap = 20, SlideTime = 0.4f;
    const int Columns = 4;

    static readonly ViewPart Part = new(() => new ShopDisplay().Build(), viewName.shopView);

    /// <summary>Holds all pages and slides behind the window.</summary>
    public readonly SceneObject contentRect;

    /// <summary>The pages, in their order.</summary>
    public readonly List<TabContent> contentList = [];

    public readonly List<StoreContent> storeList = [];
    public readonly BannerModule bannerModule = new();

    readonly RobotHost merchant = new(MerchantBot.look);
    readonly TabMenu tabs = new();
    readonly SceneObject tabRow = Parts.Row();

    /// <summary>What the merchant says to each page.</summary>
    readonly List<string> lines = [];

    public ShopDisplay() => contentRect = new SceneObject("pages", new Element { Flow = new Row { Across = Align.Stretch } });

    /// <summary>The player has looked into the store since the game began.</summary>
    public static bool hasVisitedShopThisSession { get; private set; }

    /// <summary>Opens the store where it sells energy.</summary>
    public static void OpenSupplies() =>
        ViewManager.instance.ChangeView(viewName.shopView, viewChangedCallback: () => App.Scenes.FindAll<ShopDisplay>()[0].OpenPage("StoreSupplies"));

    /// <summary>
    /// The index must be that of a page in contentList. The strip moves left by whole page widths:
    /// for index 2 and a width of 1400 it goes to -2800. The width is read at each call, so it fits
    /// the window as it is then.
    /// </summary>
    public void MoveContentToPosition(int indexOfContent)
    {
        var (pages, page) = (contentRect.Get<Element>()!, contentList[indexOfContent].Get<Element>()!);
        // Ends a slide still under way, so that two do not pull at the strip together.
        pages.StopTweens();
        pages.MoveTo(new(-indexOfContent * page.ActualSize.X, 0), SlideTime).Ease(Ease.InOutExpo).RealTime();
        merchant.Say(lines[indexOfContent]);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // PurchaseHelper sets Instance in its OnCreated, so it must have been created before this
        // runs.
        PurchaseHelper.Instance.E_Bought += Thank;
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        hasVisitedShopThisSession = true;
        // A store that still has no tiles tries again here to set itself up.
        storeList.ForEach(store => store.OnModulesShown());
        bannerModule.Setup(BannerModule.Pack, BannerModule.PackStore, StoreLocation.SHOP);
        bannerModule.OnShow();
        // When no page is current, FindIndex gives -1, and Max turns that into the first page's
        // line.
        merchant.Say(lines[Math.Max(0, contentList.FindIndex(page => page == tabs.currentContent))]);
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        storeList.ForEach(store => store.OnModulesHidden());
        bannerModule.OnHide();
    }

    /// <summary>
    /// The term must be one that was given to AddPage, which uses it as the name of the page's
    /// object.
    /// </summary>
    void OpenPage(string term)
    {
        var page = contentList.FindIndex(content => content.Object.Name == term);
        tabs.tabButtons[page].OnButtonPressed(changeContent: true);
        MoveContentToPosition(page);
    }

    void Thank()
    {
        merchant.Do("Thank");
        merchant.Say("MerchantThanks");
    }

    SceneObject Build()
    {
        var supplies = Store(Columns, new StoreContent("GENERAL_STORE"));
        // Goes straight into the grid and not into the store's ModuleList, so SetupStore leaves it
        // alone when it replaces the tiles.
        supplies.With(new TimedAdModule().Build());
        var gems = new GemStoreContent();
        // Two stores share this grid, which has three columns instead of four because the banner
        // stands beside it.
        AddPage("StoreOffers", Icons.Offer, Parts.Scroll(Store(Columns - 1, new("PREMIUM_STORE"), new("VALUE_STORE"))).Wide(),
            bannerModule.BuildBanner(new Element { Size = new(BannerWidth, 0) }));
        AddPage(nameof(viewName.lootBotView), Icons.LootBot, Parts.Scroll(Store(Columns / 2, new StoreContent("CHEST_STORE"))).Wide());
        AddPage("StoreCoins", Icons.Coin, Parts.Scroll(Store(Columns, new StoreContent("COIN_STORE"))).Wide());
        AddPage("StoreGems", Icons.Gem, Parts.Scroll(Parts.Column(gems.crystalBonusObject, Store(Columns, gems))).Wide());
        AddPage("StoreSupplies", StatIcons.Energy, Parts.Scroll(supplies).Wide());
        // Must follow the last AddPage, since the width comes from the count: five pages make a
        // strip five windows wide, and each page has an equal share of it.
        var pages = contentRect.Get<Element>()!;
        // As many times as wide as the window as there are pages.
        pages.Spot = new Spot(default, new(contentList.Count, 1), default);

        var goods = new SceneObject("goods", new Element { Share = 1, Flow = new Column { Gap = 24 } }, tabs).With(
            tabRow, new SceneObject("window", new Element { Share = 1, ClipsChildren = true }).With(contentRect));
        var screen = Screens.Full(viewName.shopView, this,
            new SceneObject("content", new Element { Share = 1, Flow = new Row { Gap = 28, Across = Align.Stretch } }).With(
            merchant.Build(new Element { Size = new(HostWidth, 0) }), goods));
        screen.Find("row")!.With(new SceneObject("room", new Element { Share = 1 }), new EnergyPanel().Build(), new CoinsPanel().Build(),
            new GemPanel().Build(), new MoonStonesPanel().Build());
        var stall = StoreStall.Build();
        screen.With(stall);
        // With has added the stall last; this moves it to the first place among the screen's
        // children, before the row and the content.
        stall.SetSiblingIndex(0);
        return screen;
    }

    /// <summary>The tiles of some stores, in rows.</summary>
    SceneObject Store(int columns, params ReadOnlySpan<StoreContent> stores)
    {
        var tiles = new SceneObject("tiles", new Element { FitsHeight = true, Flow = new Grid { Columns = columns, Cell = new(0, TileHeight), Gap = Gap } });
        foreach (var store in stores)
        {
            // SetupStore creates its tiles under this object, so it has to be set before the store
            // starts.
            store.parentTransform = tiles;
            tiles.Add(store);
            storeList.Add(store);
        }
        return tiles;
    }

    void AddPage(string term, Icon icon, params ReadOnlySpan<SceneObject> body)
    {
        var content = new TabContent { fakeContent = true };
        // Read before the page is added, so it is the page's own place: the third page gets 2. The
        // click handler below keeps this number, so pages must not be reordered or removed later.
        var index = contentList.Count;
        contentList.Add(content);
        // The key is made from the page's term: "StoreCoins" gives "MerchantStoreCoins".
        lines.Add("Merchant" + term);
        contentRect.With(new SceneObject(term, new Element { Share = 1, Flow = new Row { Gap = Gap, Across = Align.Stretch, Padding = new(0, 0, 8, 0) } },
            content).With(body));
        var tab = Parts.Tab(tabs, content, term, icon);
        (tab.Get<Element>()!.Size, tab.Get<Element>()!.Share) = (new(0, Style.Tap), 1);
        tab.Get<CVButton>()!.Clicked.Add(() => MoveContentToPosition(index));
        tabRow.With(tab);
    }
}
