using Corvane.Models;
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>
/// The results of a run: first what was done and won, then where that puts the player among all others. It grants nothing, and the run ends for good when it is closed.
/// </summary>
public sealed class RiftCompletedView : UIPanel
{
    public enum PanelState { showingNone, showingStats, showingLeaderboard }

    const float TileSize = 148, SecondsToRank = 4.5f, TurnTime = 1.5f, PopTime = 0.2f, FactDelay = 0.14f;
    const int EntriesAroundPlayer = 10;

    static readonly ViewPart Part = new(() => new RiftCompletedView().Build(), viewName.riftCompletedView);

    /// <summary>What was collected, kind after kind.</summary>
    static readonly ServerObjectType[] order = [ServerObjectType.ARTIFACT, ServerObjectType.ITEM, ServerObjectType.VIRTUAL_CURRENCY, ServerObjectType.CRAFTING_ITEM, ServerObjectType.LOOT_ITEM];

    public readonly Label titleText = new() { TypeSize = 84, Weight = TypeWeight.Bold, Across = Align.Start, Size = new(0, 100) };
    public readonly Label timeTakenValueText = Number(), enemiesKilledValueText = Number(), levelReachedText = Number();
    public readonly Label rankText = new() { TypeSize = 34, Weight = TypeWeight.Bold, Color = Style.Legendary, Spot = Spot.All, Across = Align.Start };
    public readonly Dial rankLoadingIndicator = Wheel(40, Spot.Left), leaderboardLoadingIndicator = Wheel(110, Spot.Middle);
    public readonly SceneObject operationCompletedContent = Page("results"), leaderboardContent = Page("board"), leaderboardLoadingView = Page("waiting");

    readonly Label operationText = new() { TypeSize = 34, Weight = TypeWeight.SemiBold, Color = Style.Quiet, Across = Align.Start, Size = new(0, 42) };
    readonly SceneObject collectedTitle = Parts.Words("Collected", Style.Body, Style.Quiet, TypeWeight.SemiBold);
    readonly SceneObject collected = new("collected", new Element { FitsHeight = true, Flow = new Grid { Cell = new(TileSize), Gap = 20 } });
    readonly LeaderboardView riftLeaderboard = new(LeaderboardKind.Rift);
    readonly OperationCompletedTimelineView timelineView = new();
    readonly CharacterUI hero = HeroRig.MenuModel.Build().Get<CharacterUI>()!;
    bool hasLoadedLeaderboard;

    public static RiftCompletedView Instance { get; private set; } = null!;

    /// <summary>The player has seen enough.</summary>
    public Action? ClosedView;

    public PanelState state { get; private set; } = PanelState.showingStats;

    public void Show(OperationStatistics statistics, LeaderboardEntry? previous)
    {
        state = PanelState.showingStats;
        operationCompletedContent.IsActive = true;
        titleText.Text = CVLocalization.GetTranslation(statistics.Completed ? "OperationWon" : "OperationLeft");
        titleText.Color = statistics.Completed ? Style.Legendary : Style.Text;
        operationText.Text = RiftManager.Instance.OrNone()?.CurrentOperationData?.Title ?? "";
        timeTakenValueText.Text = statistics.TimeTaken.ToString(@"mm\:ss");
        (enemiesKilledValueText.Text, levelReachedText.Text, rankText.Text) = ($"{statistics.EnemiesKilled}", $"{statistics.Level}", "");
        StartRoutine(timelineView.Setup(0, 0, 0));
        StartRoutine(LoadLeaderboardRank(previous));
        ShowCollected(statistics);
        App.Definitions.Find<SoundData>(statistics.Completed ? "legendary_loot" : "screen_open")?.PlaySound();
        if (statistics.Completed) hero.Play(EmoteMoves.Cheer, times: 2);
    }

    /// <summary>From the results to the board, and from there to the hub.</summary>
    public void ProgressClicked()
    {
        if (state == PanelState.showingStats) ShowLeaderboardView();
        else if (state == PanelState.showingLeaderboard) ViewManager.instance.HideCurrentView();
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        rankLoadingIndicator.Place.LocalScale = default;
        if (!App.Options.IsDebugBuild || !RiftManager.ContinueSimulation) return;
        this.PerformActionAfterDelay(ProgressClicked, 1);
        this.PerformActionAfterDelay(ProgressClicked, 2);
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        StopRoutines();
        Stop(rankLoadingIndicator);
        Stop(leaderboardLoadingIndicator);
        (hasLoadedLeaderboard, state) = (false, PanelState.showingNone);
    }

    protected override void OnOutAnimationsStart()
    {
        base.OnOutAnimationsStart();
        ClosedView.Raise();
    }

    protected override void OnOutAnimationsFinished()
    {
        base.OnOutAnimationsFinished();
        leaderboardContent.IsActive = leaderboardLoadingView.IsActive = false;
    }

    SceneObject Build()
    {
        disableMainCamera = true;
        leaderboardContent.IsActive = leaderboardLoadingView.IsActive = false;
        SceneObject[] facts = [Fact(Icons.Burst, "LevelReached", levelReachedText), Fact(Icons.Skull, "EnemiesBeaten", enemiesKilledValueText), Fact(StatIcons.ReloadTime, "TimeTaken", timeTakenValueText)];
        foreach (var (i, fact) in facts.Index()) fact.Add(new TweenAnimation { way = Entrance.Grow with { Delay = FactDelay * (i + 1) } });
        operationCompletedContent.With(
            Parts.Row(facts),
            new SceneObject("rank", new Element { Size = new(0, 48) }).With(new SceneObject("text", rankText), new SceneObject("wheel", rankLoadingIndicator)),
            timelineView.Build(), collectedTitle, Parts.Scroll(collected));
        leaderboardContent.With(riftLeaderboard.Build());
        leaderboardLoadingView.With(new SceneObject("room", new Element { Share = 1 }).With(new SceneObject("wheel", leaderboardLoadingIndicator)));

        var ground = new Panel { Spot = Spot.All, Order = 2, Color = Color.Lerp(Style.Ground, Style.Epic, 0.32f), LowerColor = Style.Ground, Flow = new Row { Gap = 32, Padding = new(32, 52, 72, 52), Across = Align.Stretch } };
        return new SceneObject("Results", ground, new ViewElement { In = Entrance.Fade }, this).With(
            HeroStage.Build(new Element { Size = new(620, 0) }, hero),
            new SceneObject("side", new Element { Share = 1, Flow = new Column { Gap = 22 } }).With(
                new SceneObject("title", titleText), new SceneObject("operation", operationText), operationCompletedContent, leaderboardContent, leaderboardLoadingView,
                Parts.Button("Continue", ProgressClicked, isMain: true, isRepeated: true)));
    }

    void ShowLeaderboardView()
    {
        state = PanelState.showingLeaderboard;
        operationCompletedContent.IsActive = false;
        if (hasLoadedLeaderboard) ShowBoard();
        else StartRoutine(WaitForLeaderboardLoading());
    }

    void ShowBoard()
    {
        leaderboardContent.IsActive = true;
        riftLeaderboard.UpdateLeaderboardDisplay();
    }

    IEnumerator<Wait> WaitForLeaderboardLoading()
    {
        leaderboardLoadingView.IsActive = true;
        Spin(leaderboardLoadingIndicator);
        yield return Wait.Until(() => hasLoadedLeaderboard);
        Stop(leaderboardLoadingIndicator);
        leaderboardLoadingView.IsActive = false;
        ShowBoard();
    }

    void ShowCollected(OperationStatistics statistics)
    {
        var shown = statistics.CollectedItems.Where(found => order.Contains(found.Key.serverObjectType)).OrderBy(found => Array.IndexOf(order, found.Key.serverObjectType))
            .ThenByDescending(found => found.Key.serverObjectType == ServerObjectType.LOOT_ITEM ? found.Key.rarityData.rarity : default);
        collectedTitle.IsActive = shown.Any();
        collected.Fill(shown, found => Tile(found.Key, found.Value));
        collected.GetAbove<ScrollView>()!.MoveTo(default);
    }

    /// <summary>The board needs a moment to take in what the player has just reached.</summary>
    IEnumerator<Wait> LoadLeaderboardRank(LeaderboardEntry? previous)
    {
        Spin(rankLoadingIndicator);
        yield return Wait.Seconds(SecondsToRank);
        if (PlayfabManager.Instance.OrNone() is { } backend) backend.GetAroundLeaderboardRift(board => ShowRank(board, previous), EntriesAroundPlayer);
        else ShowRank(null, previous);
    }

    void ShowRank(Leaderboard? board, LeaderboardEntry? previous)
    {
        // The answer may come when the player has left already.
        if (IsGone || state == PanelState.showingNone) return;
        Stop(rankLoadingIndicator);
        hasLoadedLeaderboard = true;
        if (board?.Entries.Find(entry => entry.PlayerId == PlayfabManager.Instance._playfabId) is { } entry) rankText.Text = RankLine(entry, previous);
    }

    /// <summary>Somebody who was on no board before has climbed no places.</summary>
    public static string RankLine(LeaderboardEntry entry, LeaderboardEntry? previous)
    {
        var climbed = previous is null ? 0 : previous.Position - entry.Position;
        return Texts.Fill(CVLocalization.GetTranslation("you_are_rank"), ("RANK", entry.Position + 1), ("GAINED", $"{(climbed < 0 ? "-" : "+")}{Math.Abs(climbed)}"));
    }

    static void Spin(Dial wheel)
    {
        wheel.Place.ScaleTo(1, PopTime).Ease(Ease.OutBack).RealTime();
        wheel.Place.TurnBy(new Vector3(0, 0, 360), TurnTime).Ease(Ease.Linear).Repeat().RealTime();
    }

    static void Stop(Dial wheel)
    {
        wheel.Place.StopTweens();
        wheel.Place.LocalScale = default;
    }

    static SceneObject Tile(ServerObject found, int count)
    {
        var isGear = found.serverObjectType is ServerObjectType.ARTIFACT or ServerObjectType.LOOT_ITEM;
        var tile = new RewardModule(TileSize / RewardModule.Size) { IsStill = true, ShowAmountLabel = count > 1 };
        tile.Setup(found, count, isGear ? 0.8f : 1, showRarityHighlight: isGear || found.serverObjectType == ServerObjectType.ITEM);
        return tile.Build();
    }

    static SceneObject Page(string name) => new(name, new Element { Share = 1, Flow = new Column { Gap = 22 } });
    static Dial Wheel(float size, Spot spot) => new() { Spot = spot with { Pivot = new(0.5f) }, Position = new(spot == Spot.Left ? size / 2 : 0, 0), Size = new(size), Value = 0.7f, Width = size / 7, Color = Style.Accent };
    internal static Label Number() => new() { TypeSize = 72, Weight = TypeWeight.Bold, Size = new(0, 84) };

    internal static SceneObject Fact(Icon icon, string term, Label value) => Parts.Card(
        new SceneObject("sign", new Element { Size = new(0, 44), Flow = new Row { Gap = 14, Along = Align.Middle } }).With(new SceneObject("icon", new ImageBox { Image = icon, Color = Style.Accent, Size = new(36) }), Parts.Words(term, Style.Small, Style.Quiet)),
        new SceneObject("value", value)).Wide();
}
