using Corvane.UI;

/// <summary>The two reward tracks: that of the season, which opens first, and that of the hero's class.</summary>
public sealed class TimelinePanel : UIPanel
{
    static readonly ViewPart Part = new(() => new TimelinePanel().Build(), viewName.timelineView);

    public readonly TimelineView paragonView = new(TimelineViewType.paragon), meteorView = new(TimelineViewType.meteor);
    public readonly SceneObject seasonInfoButton = new SeasonInfoButton().Build(), collectAllButton;
    public readonly TrophiesPanel trophiesPanel = new();
    public readonly Label playerLevelDisplay = new() { TypeSize = Style.Body, Size = new(0, 40) };

    public TimelinePanel()
    {
        collectAllButton = Parts.Button("CollectAll", () => currentView?.CollectAllAvailableRewards(), isMain: true, icon: Icons.Chest, isRepeated: true);
        paragonView.Shown += () => SwitchView(paragonView);
        meteorView.Shown += () => SwitchView(meteorView);
    }

    /// <summary>The track on show.</summary>
    public TimelineView? currentView { get; private set; }

    protected override void OnCreated() => TimelineManager.SE_ClaimsChanged += ShowWhatIsWaiting;
    protected override void OnDestroyed() => TimelineManager.SE_ClaimsChanged -= ShowWhatIsWaiting;

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        playerLevelDisplay.Text = $"{HeroManager.Instance.OrNone()?.GetClassLevel()}";
        currentView?.Show();
    }

    SceneObject Build()
    {
        var screen = Screens.Full(viewName.timelineView, this, Parts.Tabs(("TrackOfSeason", SeasonPlanet.Sign, paragonView.Build()), ("TrackOfHero", Icons.Star, meteorView.Build())));
        screen.Find("row")!.With(new SceneObject("room", new Element { Share = 1 }), seasonInfoButton, trophiesPanel.Build(), Parts.Pill(Icons.Star, playerLevelDisplay, Style.Accent), collectAllButton);
        return screen;
    }

    void SwitchView(TimelineView view)
    {
        currentView = view;
        var isSeason = view == paragonView;
        seasonInfoButton.IsActive = isSeason;
        trophiesPanel.Object.IsActive = isSeason;
        ShowWhatIsWaiting();
    }

    /// <summary>With one prize, the prize itself is enough of a button.</summary>
    void ShowWhatIsWaiting() => collectAllButton.IsActive = currentView?.PrizeDatas.Count(step => TimelineManager.GetCollectableStates(step) is { Standard: true } or { Ticket: true }) > 1;
}
