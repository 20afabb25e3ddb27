/*
 * Lets the player choose one of three loot bots and open it. Each opening of the panel runs
 * SetupModules, which asks a module to select itself, and SetSelectedModule brings the highlight,
 * price, odds, sample and guarantee in line with the module it is given. ShowPrice runs again
 * whenever the inventory is read, because owning a bot decides what the button offers. The main
 * camera and the stage camera are switched along with the animations of the view, so the overrides
 * here have to stay in pairs.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>The screen where loot bots are opened. The chosen one stands on its stage behind the parts of the screen, which make way for the show.</summary>
public sealed class LootBotPanel : UIPanel
{
    /// <summary>
    /// The panel is created inside the lambda, so nothing of it exists until the view is built.
    /// </summary>
    static readonly ViewPart Part = new(() => new LootBotPanel().Build(), viewName.lootBotView);

    public readonly PotentialLootDisplay potentialDisplay = new();
    public readonly GuaranteeDisplay guaranteeDisplay = new();
    public readonly LootBotModule _rareLootBotModule, _epicLootBotModule, _legendaryLootBotModule;
    public readonly Label coinAmountLabel = Price();
    public readonly Label fuseItemLevelText = new() { Size = new(0, 30), TypeSize = Style.Small, Color = Style.Quiet, Across = Align.Start };
    public readonly SceneObject inventoryView = Parts.Link("LevelUpByFusing", viewName.inventoryView, icon: Icons.Bag);

    public readonly CVButton openButton = new() { disableAfterClick = false };

    /// <summary>Raised when the loot of a bot begins to appear, whichever it was.</summary>
    public static Action? LootbotOpened;

    readonly LootBotModule[] modules;
    readonly ImageBox botSign = new() { Size = new(44) };
    /// <summary>
    /// Set by Build and read by the handler that OnStart adds, so Build has to come first.
    /// </summary>
    Element bots = null!;

    /// <summary>How likely the selected bot holds an item of each rarity.</summary>
    readonly SceneObject odds = Parts.Row();

    readonly Label botAmountLabel = Price();
    /// <summary>
    /// ShowPrice keeps exactly one of these two captions active, depending on whether the player
    /// owns the selected bot.
    /// </summary>
    readonly SceneObject open = Parts.Words("OpenLootBot", color: Style.Ground, weight: TypeWeight.Bold),
        getOne = Parts.Words("GetLootBot", color: Style.Ground, weight: TypeWeight.Bold);

    public LootBotPanel()
    {
        // The named fields are taken by position, so LootBotModule.Bots has to give at least three
        // bots, in the order rare, epic, legendary. Fewer would throw on the next line, and
        // another order would show the guarantee for the wrong bot.
        modules = [.. LootBotModule.Bots.Select(bot => new LootBotModule(bot))];
        (_rareLootBotModule, _epicLootBotModule, _legendaryLootBotModule) = (modules[0], modules[1], modules[2]);
    }

    /// <summary>
    /// Null until OnCreated has run, although its type does not say so.
    /// </summary>
    public static LootBotPanel Instance { get; private set; } = null!;

    /// <summary>The one that the open button opens. It stays selected when the screen is closed.</summary>
    public LootBotModule? SelectedModule { get; private set; }

    /// <summary>
    /// Looked up anew at each use and null while there is no portal manager, which is why its users
    /// go through a null check.
    /// </summary>
    static PortalCamera? Camera => LootPortalManager.Instance.OrNone()?.portalCamera;

    /// <summary>
    /// All modules are set up before one is selected, since selecting reads their data. With no
    /// earlier choice the legendary bot is taken.
    /// </summary>
    public void SetupModules()
    {
        foreach (var module in modules) module.Setup();
        (SelectedModule ?? _legendaryLootBotModule).SelectBot();
    }

    public void SetSelectedModule(LootBotModule newlySelected)
    {
        // Stored first, because ShowPrice reads the selection from here and not from the
        // parameter.
        SelectedModule = newlySelected;
        // The highlight is taken from all modules, the new one included, and then given to one, so
        // two can't be lit whatever was selected before.
        foreach (var module in modules) module.RemoveHighlight();
        newlySelected.AddHighlight();
        ShowPrice();
        ShowOdds(LootBotModule.GetLootBotRarity(newlySelected.LootBotData.lootBotType));
        // Closed before the sample changes, as open stats would describe a tile that is about to
        // hold something else. This also raises StatsToggled, which turns the camera back to the
        // choice and shows the bots again.
        potentialDisplay.ToggleStatsView(false);
        potentialDisplay.Setup(newlySelected.LootBotData.rarityData);
        guaranteeDisplay.Object.IsActive = newlySelected == _legendaryLootBotModule;
    }

    public void OpenButton() => SelectedModule?.OpenBot();

    public void ShowDropPercentageView()
    {
        // The view is changed first and then searched for its component. Index 0 throws if no
        // DropPercentageView exists by then.
        ViewManager.instance.ChangeView(viewName.dropPercentageView);
        App.Scenes.FindAll<DropPercentageView>()[0].Setup(LootManager.Instance.GetAllLootBotPercentages());
    }

    /// <summary>The bag helps whoever can level up by fusing what is in it; at the highest level it is only the bag.</summary>
    public void SetInventoryButtonVisibiity()
    {
        var isHighest = HeroManager.Instance.GetClassLevel() >= XPLevel.normalLevelCap;
        // At the level cap the bag isn't checked and the button always shows. Below the cap it
        // shows only if fusing what is in the bag would bring a level.
        inventoryView.IsActive = isHighest || InventoryManager.Instance.CanLevelUpClassLevelByFusingBagItems();
        if (isHighest) inventoryView.GetBelow<Label>()!.Text = CVLocalization.GetTranslation("INVENTORY");
    }

    public void SetFuseItemText() =>
        fuseItemLevelText.Text = CVLocalization.GetTranslation("ContainsLevel").Replace("{[LEVEL]}", $"{HeroManager.Instance.GetClassLevel()}");

    protected override void OnCreated()
    {
        Instance = this;
        PlayfabManager.E_GetUserInventorySuccess += OnInventoryRead;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // The event belongs to the type and outlives the panel. Without this, a destroyed panel
        // would be kept in memory and called at the next inventory read.
        PlayfabManager.E_GetUserInventorySuccess -= OnInventoryRead;
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Added here and not in OnPanelOpen, which runs at each opening and would pile up
        // handlers, so that LootbotOpened would be raised several times for one bot.
        foreach (var module in modules) module.Opened += () => LootbotOpened.Raise();
        potentialDisplay.StatsToggled += isOpen =>
        {
            Camera?.Show(isOpen ? PortalCamera.Study : PortalCamera.Choice);
            // The stats unfold to the left of the sample, where a narrow screen has the column of
            // bots. Only there does the column give way, and it returns when the stats close.
            bots.IsHidden = isOpen && ViewManager.belowFourByThree;
        };
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        SetupModules();
        SetInventoryButtonVisibiity();
        SetFuseItemText();
        guaranteeDisplay.UpdateDisplay();
    }

    protected override void OnPanelClose()
    {
        // Leaves the stats closed, the bots visible and the camera on the choice for the next
        // opening.
        potentialDisplay.ToggleStatsView(false);
        base.OnPanelClose();
        // The stage camera goes off only here, while the main camera is back from the start of the
        // out animation, so the stage isn't dark while the view fades.
        Camera?.Object.IsActive = false;
    }

    protected override void OnInAnimationsStart()
    {
        Camera?.Object.IsActive = true;
        MainCameraManager.Instance.OrNone()?.SetMainCameraEnabled(false);
        TerrainMeshes.Instance.OrNone()?.EnableObject(true);
        base.OnInAnimationsStart();
    }

    protected override void OnOutAnimationsStart()
    {
        MainCameraManager.Instance.OrNone()?.SetMainCameraEnabled(true);
        // The terrain was shown for the stage and is hidden again only during a rift. With no
        // RiftManager the pattern fails and the terrain stays as it is.
        if (RiftManager.Instance.OrNone() is { riftInProgress: true }) TerrainMeshes.Instance.OrNone()?.EnableObject(false);
        base.OnOutAnimationsStart();
    }

    SceneObject Build()
    {
        openButton.Clicked.Bind(OpenButton);
        // An opening takes one bot, so the text stays "1" and ShowPrice changes only its colour.
        botAmountLabel.Text = "1";
        var button = Parts.MainButton(openButton, open, getOne, Chip(botSign, botAmountLabel),
            Chip(new ImageBox { Image = Icons.Coin, Size = new(34), Color = Style.Legendary }, coinAmountLabel)).Shining().Sounding("pay");
        var head = Parts.Row(Parts.BackArrow(), Parts.Words($"{viewName.lootBotView}", Style.Title, weight: TypeWeight.Bold));
        var choice = Column("bots", Spot.Left, new(64, 60), 400, [.. modules.Select(module => module.Build()), inventoryView]);
        bots = choice.Get<Element>()!;
        var loot = potentialDisplay.Build(new SceneObject("level", fuseItemLevelText), odds,
            Parts.Button("DropChances", ShowDropPercentageView, isRepeated: true));
        var ground = loot.Get<Element>()!;
        (ground.Spot, ground.Position) = (Spot.Right, new(-64, 0));
        var middle = Column("opening", Spot.Bottom, new(-104, -48), 520, guaranteeDisplay.Build(), button);
        (head.Get<Element>()!.Spot, head.Get<Element>()!.Position, head.Get<Element>()!.Size) = (Spot.TopLeft, new(64, 36), new(800, 0));
        var coins = new CoinsPanel().Build();
        (coins.Get<Element>()!.Spot, coins.Get<Element>()!.Position) = (Spot.TopRight, new(-64, 54));
        // The lamps of the stage would cross the title.
        var shade = new SceneObject("shade",
            new Panel { Spot = Spot.TopEdge, Size = new(0, 160), Color = Style.Ground, LowerColor = Style.Ground.WithAlpha(0.86f), TakesTouch = false });
        return new SceneObject("lootBotView", new Element { Spot = Spot.All, Order = 1, TakesTouch = true },
            new ViewElement { In = Entrance.Fade with { Seconds = 0.2f } }, this).With(shade, head, coins, choice, middle, loot);
    }

    /// <summary>
    /// The list itself isn't used: ShowPrice reads the item instance that the selected module
    /// holds.
    /// </summary>
    void OnInventoryRead(List<ItemInstance> inventory) => ShowPrice();

    /// <summary>
    /// Without a loot manager the list is empty and the row shows nothing. Rarities with a chance
    /// of zero are left out.
    /// </summary>
    void ShowOdds(Rarity.RarityKey bot) =>
        odds.Fill((LootManager.Instance.OrNone()?.GetLootBotPercentages(bot) ?? []).Where(entry => entry.percentage > 0), entry =>
    {
        var (odd, rarity) = (new ItemOddDescriptor(), DataStore.RarityDataLookup[entry.rarity]);
        var made = odd.Build(rarity.color);
        // At most one decimal is shown: 12.34 becomes 12.3, and 5 stays 5.
        odd.Setup(rarity.Words.FirstCharToUpper(), DropPercentageView.ChanceInBot(entry.percentage).ToString("0.#"));
        return made.Wide();
    });

    /// <summary>An opening takes a bot and coins. What the player lacks of them is red.</summary>
    void ShowPrice()
    {
        // The inventory can be read before any bot was selected, and then there is no price to
        // show.
        if (SelectedModule is not { } bot) return;
        // A missing instance, missing uses and zero uses all count as not having the bot. With 3
        // uses the button says open, with 0 it says get one and the "1" turns red.
        var hasBot = bot.itemInstance is { RemainingUses: >= 1 };
        (open.IsActive, getOne.IsActive, botSign.Image) = (hasBot, !hasBot, bot.LootBotData.icon);
        coinAmountLabel.Text = bot.OpenPrice.ToString("N0");
        botAmountLabel.Color = hasBot ? Style.Text : Style.Danger;
        // Having exactly the price is enough: 500 coins for a price of 500 stay in the normal
        // colour. Without a currency manager the comparison with null is false, so the price isn't
        // red either.
        coinAmountLabel.Color = CurrencyManager.Instance.OrNone()?.LocalCoins < bot.OpenPrice ? Style.Danger : Style.Text;
    }

    static Label Price() => new() { Size = new(0, 44), FitsWidth = true, TypeSize = Style.Body, Weight = TypeWeight.Bold };

    static SceneObject Chip(ImageBox sign, Label amount) =>
        new SceneObject("price",
            new Panel { Size = new(0, 56), FitsWidth = true, Corner = 14, Color = Style.Ground.WithAlpha(0.9f), TakesTouch = false,
            Flow = new Row { Gap = 8, Padding = new(12, 0) } }).With(
            new SceneObject("sign", sign), new SceneObject("amount", amount));

    static SceneObject Column(string name, Spot spot, Vector2 position, float width, params ReadOnlySpan<SceneObject> content) =>
        new SceneObject(name, new Element { Spot = spot, Position = position, Size = new(width, 0), FitsHeight = true, Flow = new Column { Gap = 18 } })
            .With(content);
}
