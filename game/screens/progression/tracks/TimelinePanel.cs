/*
 * Hosts the season track and the hero track as two tabs, with a seller and the offer of the season
 * pass beside them. When a TimelineView is shown it raises Shown, and SwitchView makes it the
 * currentView and fits the surroundings to it. ShowWhatIsWaiting then sets the button that
 * collects everything and the seller's line, and runs again whenever the claims change. Until a
 * track has been shown, currentView is null.
 */
using Corvane.UI;

/// <summary>The two reward tracks: that of the season, which opens first, and that of the hero's class.</summary>
public sealed class TimelinePanel : UIPanel
{
    const string PremiumStore = "PREMIUM_STORE";
    const float PassHeight = 336;

    static readonly ViewPart Part = new(() => new TimelinePanel().Build(), viewName.timelineView);

    public readonly TimelineView paragonView = new(TimelineViewType.paragon), meteorView = new(TimelineViewType.meteor);
    public readonly SceneObject seasonInfoButton = new SeasonInfoButton().Build(), collectAllButton;
    public readonly TrophiesPanel trophiesPanel = new();
    public readonly Label playerLevelDisplay = new() { TypeSize = Style.Body, Size = new(0, 40) };

    /// <summary>
    /// Filled by AddMarks while the screen is built, and read on each opening to lock the tabs of
    /// empty tracks.
    /// </summary>
    readonly List<(TimelineTabButton Tab, TimelineViewType Track)> tabs = [];
    readonly RobotHost seller = new(SalesBot.look) { Distance = 28 };
    /// <summary>
    /// The offer and an empty room of the same height take turns, so the seller keeps its size when
    /// the offer goes.
    /// </summary>
    readonly SceneObject pass = PremiumModule.Template.Build(), noPass = new("room", new Element { Size = new(0, PassHeight) });

    public TimelinePanel()
    {
        // Looks up currentView at the moment of the tap, so it collects from the track on show at
        // that time.
        collectAllButton = Parts.Button("CollectAll", () => currentView?.CollectAllAvailableRewards(), isMain: true, icon: Icons.Gift, isRepeated: true);
        pass.Get<Element>()!.Size = new(0, PassHeight);
        pass.Get<PremiumModule>()!.isTimeline = true;
        paragonView.Shown += () => SwitchView(paragonView);
        meteorView.Shown += () => SwitchView(meteorView);
    }

    /// <summary>The track on show.</summary>
    public TimelineView? currentView { get; private set; }

    static bool IsPassForSale => !PlayfabManager.PlayerHasPremiumPass && PlayfabManager.StoreDictionary.ContainsKey(PremiumStore);

    /// <summary>Turns to the track that has a mark, unless both have one or none.</summary>
    public void ShowMarkedTrack()
    {
        if (CustomUINotificationManager.Instance.OrNone() is not { } badges) return;
        var (isHeroMarked, isSeasonMarked) = (badges.HasPlayerTimelineNotification, badges.HasSeasonTimelineNotification);
        // If just one track is marked, the two flags differ and that track opens. If they are
        // equal, the player stays where they are.
        if (isHeroMarked != isSeasonMarked) GetBelow<TabMenu>()!.DisplayContent(isHeroMarked ? meteorView : paragonView, changeContent: true);
    }

    /// <summary>
    /// The event is static and would keep a destroyed panel alive and called, so OnDestroyed has to
    /// take the handler off again.
    /// </summary>
    protected override void OnCreated() => TimelineManager.SE_ClaimsChanged += ShowWhatIsWaiting;
    protected override void OnDestroyed() => TimelineManager.SE_ClaimsChanged -= ShowWhatIsWaiting;

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        playerLevelDisplay.Text = $"{HeroManager.Instance.OrNone()?.GetClassLevel()}";
        foreach (var (tab, track) in tabs) tab.Setup(locked: TimelineManager.GetPrizesOfType(track).Count == 0);
        // Brings the track up to date and raises Shown, which runs SwitchView again and so checks
        // the offer of the pass anew.
        currentView?.Show();
    }

    SceneObject Build()
    {
        var screen = Screens.Full(viewName.timelineView, this,
            new SceneObject("content", new Element { Share = 1, Flow = new Row { Gap = 28, Across = Align.Stretch } }).With(
            new SceneObject("stall", new Element { Size = new(340, 0), Flow = new Column { Gap = 16 } })
                .With(seller.Build(new Element { Share = 1 }), noPass, pass),
            Parts.Tabs(("TrackOfSeason", SeasonPlanet.Sign, paragonView.Build()), ("TrackOfHero", Icons.Level, meteorView.Build()))));
        // The terms must be the same as those given to Parts.Tabs, because the finished tabs are
        // found by name.
        AddMarks("TrackOfSeason", TimelineViewType.paragon, badges => badges.HasSeasonTimelineNotification);
        AddMarks("TrackOfHero", TimelineViewType.meteor, badges => badges.HasPlayerTimelineNotification);
        screen.Find("row")!.With(new SceneObject("room", new Element { Share = 1 }), seasonInfoButton, trophiesPanel.Build(),
            Parts.Pill(Icons.Level, playerLevelDisplay, Style.Accent), collectAllButton);
        return screen;

        void AddMarks(string term, TimelineViewType track, Func<CustomUINotificationManager, bool> isWaiting)
        {
            var tab = screen.Find(term)!.With(new CustomUINotification(isWaiting).Build());
            tabs.Add((tab.Add(new TimelineTabButton()), track));
        }
    }

    void SwitchView(TimelineView view)
    {
        currentView = view;
        var isSeason = view == paragonView;
        seasonInfoButton.IsActive = isSeason;
        if (isSeason) trophiesPanel.Show();
        else trophiesPanel.Hide();
        pass.IsActive = isSeason && IsPassForSale;
        // Exactly one of the two is active at any time.
        noPass.IsActive = !pass.IsActive;
        if (pass.IsActive) pass.Get<PremiumModule>()!.Setup(PlayfabManager.PremiumPassID, PremiumStore, StoreLocation.PURCHASE_HELPER);
        ShowWhatIsWaiting();
    }

    /// <summary>With one prize, the prize itself is enough of a button. A pass that was bought here opens prizes, and ends the talk about it.</summary>
    void ShowWhatIsWaiting()
    {
        // Counts steps, not prizes: a step with both a standard and a ticket prize waiting counts
        // as one and leaves the button hidden. Without a current view the count is null, and null
        // > 1 is false.
        collectAllButton.IsActive =
            currentView?.PrizeDatas.Count(step => TimelineManager.GetCollectableStates(step) is { Standard: true } or { Ticket: true }) > 1;
        // The hero track has one line. The season track has one while the pass can be bought and
        // another when it cannot.
        seller.Say(currentView != paragonView ? "TrackOfHero_line" : IsPassForSale ? "TrackOfSeason_line" : "TrackWithPass_line");
    }
}
