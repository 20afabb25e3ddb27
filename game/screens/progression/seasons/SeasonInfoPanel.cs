/*
 * Shows all seasons in a grid, the details of the chosen one beside it, and the badges on a second
 * tab. OnPanelOpen rebuilds both grids from the player's data; InitSeasons makes the tiles and
 * passes one to Select, which also answers each press on a tile. Select writes the details and
 * decides whether the claim button is seen, and ShowTime keeps the remaining time current on the
 * watcher's updates. selectedSeason is the state they share, and it outlives a rebuild only when
 * the panel comes back from a reveal.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>All seasons: how far the player came in each, what each still owes, and the badges won on the boards.</summary>
public sealed class SeasonInfoPanel : UIPanel
{
    const float TileSize = 124;

    static readonly ViewPart Part = new(() => new SeasonInfoPanel().Build(), viewName.seasonInfoView);

    /// <summary>
    /// InitSeasons clears and refills this list, in the same order as the tiles in the grid.
    /// </summary>
    public readonly List<SeasonInfoGridButton> seasonInfoGridButtons = [];
    public readonly CVButton claimRewardsButton = new();
    public readonly SceneObject goToLeaderboardRewardsButton = Parts.Link("OpenChests", viewName.leaderboardPrizesView, icon: Icons.Gift);

    readonly SeasonSky sky = new() { Corner = Style.WideCorner, PlanetAt = new(0, 1.3f, -5), TelescopeAt = Spot.BottomRight };
    readonly SceneObject seasonGridParent = Cells(220), ranksGridParent = Cells(250), noBadges = Parts.Words("NoBadges", color: Style.Quiet, wraps: true);
    readonly SceneObject rewards = new("rewards", new Element { Size = new(0, TileSize), Flow = new Row { Gap = 14 } });
    readonly Label currentSeasonValueText = new() { TypeSize = Style.Title, Weight = TypeWeight.Bold, Across = Align.Start, Size = new(0, 76) };
    readonly Label timeRemainingText = new() { TypeSize = Style.Body, Color = Style.Text, Across = Align.Start, Size = new(0, 38) };
    readonly Label highestSeasonLevelAchievedValueText = Value(), highestOperationLevel = Value();
    readonly SceneObject claim, rewardsTitle = Parts.Words("SeasonRewards", Style.Small, weight: TypeWeight.SemiBold);

    public SeasonInfoPanel()
    {
        claimRewardsButton.Clicked.Bind(OnClaimSeasonRewardClicked);
        claim = Parts.MainButton(claimRewardsButton, Parts.Words("ClaimSeasonRewards", Style.Body, Style.Ground, TypeWeight.Bold)).ByEnter();
    }

    /// <summary>The one whose details are shown.</summary>
    public SeasonInfoGridButton? selectedSeason { get; private set; }

    /// <summary>
    /// This needs a PlayerManager, which is why OnPanelOpen returns early without one.
    /// </summary>
    static SeasonData Seasons => PlayerManager.Instance.LocalPlayer.PlayerSeasonData;

    /// <summary>
    /// A season must be selected. The button is inactive until Select has found a season that owes
    /// something.
    /// </summary>
    public void OnClaimSeasonRewardClicked() => PlayerManager.Instance.ClaimSeasonRewards(selectedSeason!.seasonHistory.SeasonVersion);

    /// <summary>Badges by what they are for, each once.</summary>
    public static IEnumerable<(LeaderboardRewardType Type, ItemInstance Badge)> GetBadges(IEnumerable<ItemInstance> items) =>
        items.Where(item => item.ItemClass == "LbBadge" && item.RemainingUses > 0).Select(item => (Type: GetLeaderboardType(item.ItemId), item))
            .Where(badge => badge.Type != LeaderboardRewardType.None)
            .DistinctBy(badge => badge.Type).OrderBy(badge => badge.Type);

    /// <summary>
    /// The id is rewritten into an enum name and parsed: lbBadge_season_top_10 becomes SeasonTop10,
    /// and lbBadge_operation_top_3 becomes LeaderboardTop3. Renaming a member of the enum would
    /// therefore turn its badges into None.
    /// </summary>
    public static LeaderboardRewardType GetLeaderboardType(string itemId) =>
        Enum.TryParse<LeaderboardRewardType>(itemId.Replace("lbBadge_season_top_", "SeasonTop").Replace("lbBadge_operation_top_", "LeaderboardTop"),
            out var type) ? type : LeaderboardRewardType.None;

    protected override void OnEnabled()
    {
        if (SeasonWatcher.Instance.OrNone() is { } watcher) watcher.TimeUntilSeasonResetUpdated += ShowTime;
    }

    protected override void OnDisabled()
    {
        if (SeasonWatcher.Instance.OrNone() is { } watcher) watcher.TimeUntilSeasonResetUpdated -= ShowTime;
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        // Chests that were left for later when the season began are found here.
        goToLeaderboardRewardsButton.IsActive = PlayfabManager.PlayerHasCollectableLeaderboardRewards;
        // A season that has only just begun is not in the list yet, and then none is chosen.
        claim.IsActive = false;
        if (PlayerManager.Instance.OrNone() is null) return;
        // The seasons come before the timer, because ShowTime writes nothing until one is
        // selected.
        InitSeasons();
        RefreshRanksGrid();
        SeasonWatcher.Instance.OrNone()?.DoUpdateTimer();
    }

    /// <summary>It opens on the season that is running, and comes back from a reveal to the one that has paid.</summary>
    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        if (ViewManager.instance.TryGetPreviousView()?.name != viewName.seasonInfoView) selectedSeason = null;
    }

    SceneObject Build()
    {
        var details = new SceneObject("details", new Element { Spot = Spot.All, Flow = new Column { Padding = new(44, 36), Gap = 10 } }).With(
            new SceneObject("season", currentSeasonValueText), new SceneObject("time", timeRemainingText), new SceneObject("room", new Element { Share = 1 }),
            Fact(Icons.Medal, "SeasonLevel", highestSeasonLevelAchievedValueText), Fact(Icons.Map, "OperationLevel", highestOperationLevel),
            rewardsTitle, rewards, Parts.Row(claim));
        var shade = new Panel { Spot = Spot.BottomEdge, Size = new(0, 420), Color = Style.Ground.WithAlpha(0), LowerColor = Style.Ground.WithAlpha(0.85f),
            TakesTouch = false };
        var screen = Screens.Full(viewName.seasonInfoView, this,
            new SceneObject("content", new Element { Share = 1, Flow = new Row { Gap = 36, Across = Align.Stretch } }).With(
            new SceneObject("lists", new Element { Share = 0.8f, Flow = new Column() })
                .With(Parts.Tabs(("Seasons", SeasonPlanet.Sign, Page(Parts.Scroll(seasonGridParent))),
                ("Badges", Icons.Medal, Page(noBadges, Parts.Scroll(ranksGridParent))))),
            sky.Build(new Element { Share = 1 }).With(new SceneObject("shade", shade), details)));
        // The links join the row found by name in the finished screen, and the element with a
        // share before them takes up the free room.
        screen.Find("row")!.With(new SceneObject("room", new Element { Share = 1 }), goToLeaderboardRewardsButton,
            Parts.Link(nameof(viewName.riftLeaderboardView), viewName.riftLeaderboardView, icon: Icons.Podium));
        return screen;
    }

    /// <summary>The newest season comes first. Those that the player was not there for are listed too.</summary>
    void InitSeasons()
    {
        var current = PlayfabManager.CurrentSeasonLBVersion;
        // The list runs from the highest recorded season down to 1. A history with only 2 and 5
        // gives 5, 4, 3, 2, 1, where 4, 3 and 1 count as missed. An empty history yields a maximum
        // of 0 and so no tiles.
        var numbers = Enumerable.Range(1, Seasons.seasonHistory.Select(season => season.SeasonVersion).DefaultIfEmpty().Max()).Reverse();
        // The tiles are made anew, so the choice is carried over by its number and not by the old
        // button. This is read before the refill for the same reason.
        var chosen = selectedSeason?.seasonHistory.SeasonVersion ?? current;
        seasonInfoGridButtons.Clear();
        seasonGridParent.Fill(numbers, number =>
        {
            var season = Seasons.Find(number);
            // A missed season gets an entry of its own with the reward marked as collected, so
            // that Select shows neither prizes nor a claim button for it.
            var button = new SeasonInfoGridButton().Setup(season ?? new SeasonHistoryEntry { SeasonVersion = number, RewardCollected = true },
                isMissed: season is null, owes: season is not null && Owes(season));
            button.OnButtonClicked += Select;
            seasonInfoGridButtons.Add(button);
            return button.Build();
        });
        // The choice waits until the grid is filled, since it is looked up in the finished list.
        // When its number is not there, Select is not called and the claim button stays off.
        if (seasonInfoGridButtons.Find(button => button.seasonHistory.SeasonVersion == chosen) is { } shown) Select(shown);
    }

    void RefreshRanksGrid()
    {
        var badges = GetBadges(PlayfabManager.InventoryItems).ToList();
        noBadges.IsActive = badges.Count == 0;
        // RemainingUses has a value here, because GetBadges lets through only items with more than
        // zero. The count shown is that of the one item kept for its type.
        ranksGridParent.Fill(badges, badge => new LeaderboardRankGridItem().Setup(DataStore.Badges[badge.Badge.ItemId]!, badge.Badge.RemainingUses!.Value)
            .Build());
    }

    void Select(SeasonInfoGridButton button)
    {
        // The former button may belong to a grid that has since been refilled, so it passes
        // through OrNone before it is touched.
        if (selectedSeason.OrNone() is { } former) former.SetHighlighted(false);
        selectedSeason = button;
        button.SetHighlighted(true);
        var season = button.seasonHistory;
        sky.Show(season.SeasonVersion);
        currentSeasonValueText.Text = $"{CVLocalization.GetTranslation("Season")} {season.SeasonVersion}";
        // The record of a running season may lag behind the level being played, so the higher one
        // counts: with 12 recorded and 15 reached, 15 is shown. For any other season the record
        // stands.
        var level = IsRunning(season) ? Math.Max(season.HighestPlayerLevel, PlayerManager.Instance.GetSeasonLevel()) : season.HighestPlayerLevel;
        (highestSeasonLevelAchievedValueText.Text, highestOperationLevel.Text) = ($"{level}", $"{season.HighestRiftLevel}");
        claim.IsActive = Owes(season);
        // Prizes are listed for a running season too, as long as they are not collected, while the
        // claim button needs Owes and so waits for the season's end. A collected season lists
        // none.
        var prizes = season.RewardCollected ? [] : PlayerManager.Instance.GetSeasonRewards(season.HighestPlayerLevel);
        rewardsTitle.IsActive = rewards.IsActive = prizes.Count > 0;
        rewards.Fill(prizes, prize => RewardModule.Still(prize, TileSize));
        // The time is written at once from the watcher's present value, so a new choice does not
        // keep the former season's text until the next update.
        ShowTime(SeasonWatcher.Instance.OrNone()?.TimeUntilNextSeasonReset);
    }

    /// <summary>
    /// The watcher calls this whatever is selected. The time left matters only for the running
    /// season; for another the text says that it has ended, even when left is null.
    /// </summary>
    void ShowTime(TimeSpan? left)
    {
        if (selectedSeason is not null)
            timeRemainingText.Text = IsRunning(selectedSeason.seasonHistory) ? SeasonInfoButton.Write(left) : CVLocalization.GetTranslation("Ended");
    }

    /// <summary>
    /// Running is judged by the number alone, not by the time left.
    /// </summary>
    static bool IsRunning(SeasonHistoryEntry season) => season.SeasonVersion == PlayfabManager.CurrentSeasonLBVersion;

    /// <summary>A season pays when it is over, and only who has reached something.</summary>
    static bool Owes(SeasonHistoryEntry season) =>
        !season.RewardCollected && !IsRunning(season) && PlayerManager.Instance.GetSeasonRewards(season.HighestPlayerLevel).Count > 0;

    /// <summary>No wider than it must be, for the sake of the telescope beside it.</summary>
    static SceneObject Fact(Icon icon, string term, Label value)
    {
        // The common fact card is made first and then given a fixed size, and the row around it
        // keeps that size from being stretched by the column.
        var fact = Parts.Fact(icon, term, value);
        fact.Get<Element>()!.Size = new(470, 76);
        return Parts.Row(fact);
    }

    static SceneObject Cells(float height) => new("cells", new Element { FitsHeight = true, Flow = new Grid { Columns = 3, Cell = new(0, height), Gap = 18 } });
    static SceneObject Page(params ReadOnlySpan<SceneObject> content) => new SceneObject("page", new Element { Flow = new Column { Gap = 16 } }).With(content);
    static Label Value() => new() { TypeSize = Style.Heading, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 54) };
}
