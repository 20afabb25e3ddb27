/*
 * Builds the full menu and fits it to where the player is. The field initializers and the
 * constructor make the tiles, Build arranges them once into a screen, and each opening runs Setup,
 * which switches tiles on or off and shows the next operation. Most tiles are made by Link, which
 * pairs a button with a ChangeView; leaving a run and quitting bind their own handlers instead.
 */
using Corvane.UI;

/// <summary>The way to everything: all screens, the settings, and out of the run or the game.</summary>
public sealed class FullMenuDisplay : UIPanel
{
    static readonly ViewPart Part = new(() => new FullMenuDisplay().Build(), viewName.fullMenuView);

    /// <summary>
    /// SideWidth serves both the bag and the operation picture, which take turns in the same
    /// column: Setup shows the bag in a run and the operation outside of one.
    /// </summary>
    const float Gap = 20, SideWidth = 520;

    public readonly SceneObject questsButton = Link(viewName.questView, Icons.Quests, Style.Legendary),
        shopButton = Link(viewName.shopView, Icons.Shop, Style.Warm);
    public readonly SceneObject gearButton = Link(viewName.inventoryView, Icons.Bag, Style.Rare),
        timelineButton = Link(viewName.timelineView, Icons.Gift, Style.Epic);
    public readonly SceneObject dailyLoginRewardsButton = Link(viewName.dailyLoginRewardsView, Icons.Calendar, Style.Good),
        artifactLoadoutButton = Link(viewName.ArtifactSelectionPanel, Icons.Artifact, Style.Mythic);
    public readonly SceneObject abilitiesButton = Link(viewName.abilityView, Icons.Burst, Style.Accent),
        petsButton = Link(viewName.petView, Icons.Paw, Style.Good), vehiclesButton = Link(viewName.vehicleView, Icons.Vehicle, Style.Warm);
    public readonly SceneObject craftingButton = Link(viewName.craftingView, Icons.Hammer, Style.Rare),
        paragonButton = Link(viewName.paragonView, Icons.Points, Style.Epic);
    public readonly SceneObject friendsButton = Link(viewName.socialView, Icons.Friends, Style.Accent);
    public readonly SceneObject settingsButton = Link(viewName.settingsView, Icons.Gear, Style.Quiet);
    public readonly SceneObject exitRiftButton = Tile("LeaveOperation", Icons.Exit, Style.Danger), operationsModule;

    public readonly BattlePassFullMenuModule battlePassModule = new();

    /// <summary>In a run it matters whether there is room for more.</summary>
    public readonly InventoryDisplay bagDisplay = new();

    /// <summary>
    /// The built object of bagDisplay, kept so that Setup can switch it.
    /// </summary>
    readonly SceneObject bag;

    /// <summary>What one changes between two runs only.</summary>
    readonly SceneObject ofHub;

    readonly OperationPicture nextOperation = new();
    readonly Label nextTitle = new() { Spot = Spot.BottomEdge, Position = new(0, -36), Size = new(-48, 44), TypeSize = Style.Body,
        Weight = TypeWeight.SemiBold, Color = Style.Quiet };

    /// <summary>
    /// Makes whatever Setup switches or fills, so these parts exist before Build places them.
    /// </summary>
    public FullMenuDisplay()
    {
        // Each badge is given the flag it stands for, here the one for quests; a new badge needs a
        // flag of its own.
        questsButton.With(new CustomUINotification(badges => badges.HasQuestNotification).Build());
        // Before the view changes, so that the right page comes in with it.
        timelineButton.Get<CVButton>()!.Clicked.Bind(() => App.Scenes.FindAll<TimelinePanel>()[0].ShowMarkedTrack());
        shopButton.With(new CustomUINotification(badges => badges.HasShopNotification).Build());
        timelineButton.With(new CustomUINotification(badges => badges.HasTimelineNotification).Build());
        artifactLoadoutButton.With(new CustomUINotification(badges => badges.HasNewArtifactNotification).Build());
        friendsButton.With(new CustomUINotification(badges => badges.HasFriendNotification).Build());
        ofHub = Side(abilitiesButton, artifactLoadoutButton, petsButton, vehiclesButton);
        // Starts hidden, until Setup finds the player in a run.
        bag = bagDisplay.Build();
        (bag.Get<Element>()!.Size, bag.IsActive) = (new(SideWidth, 0), false);
        var frame = new Element { Size = new(SideWidth, 0), TakesTouch = true };
        operationsModule = nextOperation.Build(frame);
        operationsModule.With(
            new SceneObject("name",
                new Label { Spot = Spot.BottomEdge, Position = new(0, -84), Size = new(-48, 62), TypeSize = Style.Heading, Weight = TypeWeight.Bold },
                new Wording(nameof(viewName.riftEntryView))),
            new SceneObject("next", nextTitle));
        // The whole picture acts as a button into the rift entry, like a tile made by Link.
        Press(operationsModule, new ChangeView { changeToView = viewName.riftEntryView });
        Press(exitRiftButton).Clicked.Bind(ExitGameModeButton.OnButtonPress);
    }

    /// <summary>Raised when the menu stands as it should.</summary>
    public event Action? FullMenuOpened;

    /// <summary>In a run one can only leave it, or look after the hero.</summary>
    public void Setup()
    {
        // Comes before the early return below, as the season tile is refreshed in a run too.
        battlePassModule.Setup();
        var isInRun = Game.InBuffXpMode;
        // The one assignment keeps the exit and the bag in step: both are there in a run and both
        // are gone outside of it.
        exitRiftButton.IsActive = bag.IsActive = isInRun;
        bagDisplay.UpdateDisplay();
        // Tiles not listed here, such as quests, shop, gear, friends and settings, stay in both
        // states. A new tile that makes no sense in a run has to join this list.
        foreach (var ofBase in (SceneObject[])[operationsModule, ofHub, dailyLoginRewardsButton, artifactLoadoutButton, abilitiesButton, petsButton,
            vehiclesButton, craftingButton, paragonButton]) ofBase.IsActive = !isInRun;
        // In a run the operation picture is hidden, so there is nothing to fill. Without either
        // manager it keeps what it showed before.
        if (isInRun || OperationManager.Instance.OrNone() is not { } record || RiftManager.Instance.OrNone() is not { } run) return;
        // The record only knows the number of the next operation; its picture and title come from
        // the operation data of the floor prefab.
        var next = run.FloorPrefab.operationData[record.NextOperationID()];
        nextOperation.Show(next);
        nextTitle.Text = next.Title;
    }

    /// <summary>
    /// Setup runs at each opening, because the player may have entered or left a run since the last
    /// one.
    /// </summary>
    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        Setup();
        FullMenuOpened.Raise();
    }

    SceneObject Build()
    {
        var quit = Tile("Quit", Icons.Close, Style.Quiet);
        // The question is chosen at the click and not when the menu is built, so it fits a run
        // that began later. Accepting calls App.Quit in both cases.
        Press(quit).Clicked.Bind(() => ConfirmationPopup.Instance.Open(CVLocalization.GetTranslation(Game.InBuffXpMode ? "QuitRun" : "QuitGame"), App.Quit,
            accept: "Quit", decline: "Stay"));
        // The inner Side counts as a single tile of the outer row, so quests and timeline together
        // share the room that the gear tile has to itself.
        var tiles = new SceneObject("tiles", new Element { Share = 1, Flow = new Column { Gap = Gap, Across = Align.Stretch } }).With(
            Side(gearButton, Side(questsButton, timelineButton)), ofHub,
            Side(exitRiftButton, shopButton, craftingButton, paragonButton, dailyLoginRewardsButton),
            Side(friendsButton, Link(viewName.newsView, Icons.News, Style.Accent), settingsButton, quit));
        var screen = Screens.Full(viewName.fullMenuView, this,
            new SceneObject("content", new Element { Share = 1, Flow = new Row { Gap = 32, Across = Align.Stretch } }).With(
            operationsModule, bag, new SceneObject("ways", new Element { Share = 1, Flow = new Column { Gap = 24 } }).With(battlePassModule.Build(), tiles)));
        // Puts the balances into the row that Screens.Full has made. The empty element before them
        // takes the free width and so pushes them to the far end. These are panels of their own,
        // each listening to the balances for itself.
        screen.Find("row")!.With(new SceneObject("room", new Element { Share = 1 }),
            new EnergyPanel().Build(), new CoinsPanel().Build(), new GemPanel().Build(), new MoonStonesPanel().Build(), new TrophiesPanel().Build());
        return screen;
    }

    /// <summary>A row of the menu, or a part of one, whose tiles share its width.</summary>
    static SceneObject Side(params ReadOnlySpan<SceneObject> tiles)
    {
        // Changes the tiles handed in, not copies of them.
        foreach (var tile in tiles) tile.Wide();
        return new SceneObject("row", new Element { Share = 1, Flow = new Row { Gap = Gap, Across = Align.Stretch } }).With(tiles);
    }

    /// <summary>
    /// The name of the view is also the term of the tile, so questView names both the object and
    /// the words on it; each linked view needs a text under its name.
    /// </summary>
    static SceneObject Link(viewName view, Icon icon, Color color)
    {
        var tile = Tile(view.ToString(), icon, color);
        Press(tile, new ChangeView { changeToView = view });
        return tile;
    }

    static SceneObject Tile(string term, Icon icon, Color color) =>
        new SceneObject(term, new Panel
        {
            Corner = Style.WideCorner, Color = Color.Lerp(Style.Ground, color, 0.3f), LowerColor = Color.Lerp(Style.Ground, color, 0.1f),
            Border = color.WithAlpha(0.45f),
            Flow = new Column { Gap = 10, Along = Align.Middle, Across = Align.Middle },
        }).With(new SceneObject("sign", new ImageBox { Image = icon, Size = new(76), Color = Color.Lerp(color, Color.White, 0.35f) }),
            Parts.Words(term, Style.Body, weight: TypeWeight.Bold));

    /// <summary>
    /// Without a way the tile leads nowhere by itself, and the caller must bind Clicked on the
    /// button returned, as the exit and quit tiles do.
    /// </summary>
    static CVButton Press(SceneObject tile, ChangeView? way = null)
    {
        var button = tile.Add(new CVButton { disableAfterClick = false });
        if (way is not null) tile.Add(way);
        tile.Add(new UIInteractionSoundPlayer());
        return button;
    }
}
