/*
 * The shared screen behind two kinds of results: a page of facts and finds, then a leaderboard
 * page. A derived class calls Build once and Show for each result, and supplies ReadBoard, which
 * fetches the board. Show fills the first page and starts a delayed look-up of the rank, and
 * ShowRank notes when that is over. Continue leads to the board, waiting for the look-up if need
 * be, and then closes the view. Closing stops the routines and resets the state for the next
 * result.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>
/// What the results of a run and of a visit to the arena have in common: first what was done and won, then where that puts the player among all others.
/// They grant nothing, and whoever has shown them goes on when they are closed.
/// </summary>
public abstract class ResultsView(LeaderboardKind kind) : UIPanel
{
    /// <summary>
    /// Runs from stats to leaderboard to none. None means closed, and both Continue and late
    /// answers are ignored in it.
    /// </summary>
    public enum PanelState { showingNone, showingStats, showingLeaderboard }

    const float TileSize = 208, NameHeight = 54, SecondsBetweenTiles = 0.12f, SecondsToRank = 4.5f, TurnTime = 1.5f, PopTime = 0.2f, FactDelay = 0.14f;

    /// <summary>What was collected, kind after kind.</summary>
    static readonly ServerObjectType[] order = [ServerObjectType.ARTIFACT, ServerObjectType.ITEM, ServerObjectType.VIRTUAL_CURRENCY,
        ServerObjectType.CRAFTING_ITEM, ServerObjectType.LOOT_ITEM];

    public readonly Label titleText = new() { TypeSize = Style.Display, Weight = TypeWeight.Bold, Across = Align.Start, Size = new(0, 100) };
    public readonly Label timeTakenValueText = Number(), enemiesKilledValueText = Number();
    public readonly Label rankText = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Color = Style.Legendary, Spot = Spot.All, Across = Align.Start };
    public readonly Dial rankLoadingIndicator = Wheel(40, Spot.Left), leaderboardLoadingIndicator = Wheel(110, Spot.Middle);
    public readonly SceneObject leaderboardContent = Page("board"), leaderboardLoadingView = Page("waiting");

    protected readonly SceneObject completedContent = Page("results");
    protected readonly Label subtitleText = new() { TypeSize = Style.Body, Weight = TypeWeight.SemiBold, Color = Style.Quiet, Across = Align.Start,
        Size = new(0, 42) };
    protected readonly CharacterUI hero = HeroRig.MenuModel.Build().Get<CharacterUI>()!;
    private protected readonly Beams light = new() { Opacity = 0.14f };

    readonly SceneObject collectedTitle = Parts.Words("Collected", Style.Body, Style.Quiet, TypeWeight.SemiBold);
    readonly SceneObject collected = new("collected",
        new Element { FitsHeight = true, Flow = new Grid { Cell = new(TileSize, TileSize + NameHeight), Gap = 20, Padding = new(0, 16, 0, 0) } });
    readonly SceneObject lookingUpRank = new("looking up",
        new Label { Spot = Spot.All, Position = new(28, 0), Size = new(-56, 0), TypeSize = Style.Body, Color = Style.Quiet, Across = Align.Start },
        new Wording("LookingUpRank"));
    readonly LeaderboardView leaderboard = new(kind);
    /// <summary>
    /// True once the look-up has ended, even if no board came back. The waiting page relies on
    /// that, as it would otherwise never end.
    /// </summary>
    bool hasLoadedLeaderboard;

    /// <summary>The player has seen enough.</summary>
    public Action? ClosedView;

    public PanelState state { get; private set; } = PanelState.showingStats;

    /// <summary>Somebody who was on no board before has climbed no places.</summary>
    public static string RankLine(LeaderboardEntry entry, LeaderboardEntry? previous)
    {
        // A smaller position is better, so old minus new is the number of places gained. From
        // position 9 to 6 gives rank 7 and "+3", from 6 to 8 gives rank 9 and "-2", and no change
        // gives "+0".
        var climbed = previous is null ? 0 : previous.Position - entry.Position;
        return Texts.Fill(CVLocalization.GetTranslation("you_are_rank"), ("RANK", entry.Position + 1),
            ("GAINED", $"{(climbed < 0 ? "-" : "+")}{Math.Abs(climbed)}"));
    }

    /// <summary>From the results to the board, and from there to the hub.</summary>
    public void ProgressClicked()
    {
        // Does nothing once the panel is closed, so a late or repeated press cannot hide whatever
        // view comes next.
        if (state == PanelState.showingStats) ShowLeaderboardView();
        else if (state == PanelState.showingLeaderboard) ViewManager.instance.HideCurrentView();
    }

    /// <summary>Asks for the board around the player; without an answer there is nothing.</summary>
    protected abstract void ReadBoard(PlayfabManager backend, Action<Leaderboard?> show);

    protected void Show(TimeSpan time, int enemiesKilled, IReadOnlyDictionary<ServerObject, int> found, LeaderboardEntry? previous)
    {
        state = PanelState.showingStats;
        completedContent.IsActive = true;
        (timeTakenValueText.Text, enemiesKilledValueText.Text, rankText.Text) = (time.ToString(@"mm\:ss"), $"{enemiesKilled}", "");
        // The previous entry travels with the routine, because the places gained can only be
        // worked out when the new board arrives.
        StartRoutine(LoadLeaderboardRank(previous));
        ShowCollected(found);
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        // A scale of zero hides the wheel; Spin lets it grow again.
        rankLoadingIndicator.Place.LocalScale = default;
        // Only in debug builds with the simulation running: the screen then moves on by itself, to
        // the board after one second and away after two.
        if (!App.Options.IsDebugBuild || !RiftManager.ContinueSimulation) return;
        this.PerformActionAfterDelay(ProgressClicked, 1);
        this.PerformActionAfterDelay(ProgressClicked, 2);
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        // Comes before the request below, so a rank look-up that is still waiting cannot send a
        // second one.
        StopRoutines();
        // Whoever goes on at once stands on the board all the same, and is measured by it next time.
        if (!hasLoadedLeaderboard && PlayfabManager.Instance.OrNone() is { } backend) ReadBoard(backend, _ => { });
        // The routines that would have stopped the wheels have just been ended, so it is done
        // here.
        Stop(rankLoadingIndicator);
        Stop(leaderboardLoadingIndicator);
        (hasLoadedLeaderboard, state) = (false, PanelState.showingNone);
    }

    protected override void OnOutAnimationsStart()
    {
        base.OnOutAnimationsStart();
        // Raised when the closing animation starts and not when it ends, so what follows can begin
        // behind it.
        ClosedView.Raise();
    }

    protected override void OnOutAnimationsFinished()
    {
        base.OnOutAnimationsFinished();
        // Hidden only after the animation, so the board stays visible while the screen leaves.
        leaderboardContent.IsActive = leaderboardLoadingView.IsActive = false;
    }

    /// <summary>Builds the screen: what is counted stands at the top, what else there is to tell below the rank.</summary>
    protected SceneObject Build(Color tint, SceneObject[] facts, params ReadOnlySpan<SceneObject> more)
    {
        // The screen brings its own hero stage and a full ground.
        disableMainCamera = true;
        leaderboardContent.IsActive = leaderboardLoadingView.IsActive = false;
        // The facts grow in one after the other, the first after 0.14 seconds and the second after
        // 0.28.
        foreach (var (i, fact) in facts.Index()) fact.Add(new TweenAnimation { way = Entrance.Grow with { Delay = FactDelay * (i + 1) } });
        completedContent.With(
            Parts.Row(facts),
            new SceneObject("rank", new Element { Size = new(0, 48) })
                .With(new SceneObject("text", rankText), lookingUpRank, new SceneObject("wheel", rankLoadingIndicator)))
            .With(more).With(collectedTitle, Parts.Scroll(collected));
        leaderboardContent.With(leaderboard.Build());
        leaderboardLoadingView.With(new SceneObject("room", new Element { Share = 1 }).With(new SceneObject("wheel", leaderboardLoadingIndicator)));

        // No padding on the left, where the hero stands; the pages fill the rest of the row.
        var ground = new Panel { Spot = Spot.All, Order = 2, Color = Color.Lerp(Style.Ground, tint, 0.32f), LowerColor = Style.Ground,
            Flow = new Row { Padding = new(0, 52, 72, 52), Across = Align.Stretch } };
        return new SceneObject("Results", ground, new ViewElement { In = Entrance.Fade }, this).With(
            HeroStage.Build(new Element { Size = new(684, 0) }, hero, light),
            new SceneObject("side", new Element { Share = 1, Flow = new Column { Gap = 16 } }).With(
                new SceneObject("title", titleText), new SceneObject("subtitle", subtitleText), completedContent, leaderboardContent, leaderboardLoadingView,
                Parts.Button("Continue", ProgressClicked, isMain: true, isRepeated: true)));
    }

    protected static Label Number() => new() { TypeSize = Style.Title, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 84) };

    void ShowLeaderboardView()
    {
        state = PanelState.showingLeaderboard;
        completedContent.IsActive = false;
        // A player who lingered on the results goes straight to the board; one who hurried sees
        // the wheel first.
        if (hasLoadedLeaderboard) ShowBoard();
        else StartRoutine(WaitForLeaderboardLoading());
    }

    void ShowBoard()
    {
        leaderboardContent.IsActive = true;
        leaderboard.UpdateLeaderboardDisplay();
    }

    /// <summary>
    /// Waits for the look-up that Show has started and asks for nothing itself. If the panel closes
    /// meanwhile, OnPanelClose ends this routine.
    /// </summary>
    IEnumerator<Wait> WaitForLeaderboardLoading()
    {
        leaderboardLoadingView.IsActive = true;
        Spin(leaderboardLoadingIndicator);
        yield return Wait.Until(() => hasLoadedLeaderboard);
        Stop(leaderboardLoadingIndicator);
        leaderboardLoadingView.IsActive = false;
        ShowBoard();
    }

    void ShowCollected(IReadOnlyDictionary<ServerObject, int> found)
    {
        // Loot items are also sorted by rarity, the highest first, and need rarity data for it.
        // The other kinds compare as equal there and keep the order in which they were found. The
        // query runs anew at each use below, so the dictionary must not change in between, or
        // tiles and rarities would no longer match.
        var shown = found.Where(thing => order.Contains(thing.Key.serverObjectType)).OrderBy(thing => Array.IndexOf(order, thing.Key.serverObjectType))
            .ThenByDescending(thing => thing.Key.serverObjectType == ServerObjectType.LOOT_ITEM ? thing.Key.rarityData.rarity : default);
        collectedTitle.IsActive = shown.Any();
        collected.Fill(shown, thing => Tile(thing.Key, thing.Value));
        // One rarity for each tile, in tile order. Kinds that do not tell their rarity, or have no
        // data for it, count as the lowest default and so land early.
        DropIn([.. shown.Select(thing => ShowsRarity(thing.Key) ? thing.Key.rarityData?.rarity ?? default : default)]);
        // Back to the start, since the list may still be scrolled from an earlier result.
        collected.GetAbove<ScrollView>()!.MoveTo(default);
    }

    /// <summary>One tile after the other lands in its place, the rarest last and with a glow.</summary>
    void DropIn(Rarity.RarityKey[] rarities)
    {
        var turn = 0;
        // Sorts places and not tiles: each tile stays where it is and only its turn changes. If
        // the rarities rank 3, 1, 2, the second tile lands at once, the third after 0.12 seconds
        // and the first after 0.24. Equal ones go from first to last.
        foreach (var place in Enumerable.Range(0, rarities.Length).OrderBy(i => rarities[i]))
        {
            var tile = collected.Children[place];
            var landing = tile.Get<TweenAnimation>()!;
            landing.way = Entrance.Grow with { Scale = 1.5f, Ease = Ease.OutCubic, Delay = turn++ * SecondsBetweenTiles };
            landing.Restart();
            // The turn has been raised above already, so it equals the count only for the last
            // tile. That one glows only if it is rare or better, so a poor haul ends without
            // particles.
            tile.GetBelow<RewardModule>()!.ToggleParticles(turn == rarities.Length && rarities[place] >= Rarity.RarityKey.rare);
        }
    }

    /// <summary>The board needs a moment to take in what the player has just reached.</summary>
    IEnumerator<Wait> LoadLeaderboardRank(LeaderboardEntry? previous)
    {
        Spin(rankLoadingIndicator);
        lookingUpRank.IsActive = true;
        // Continue works during this wait; a panel closed before it ends sends its own request in
        // OnPanelClose.
        yield return Wait.Seconds(SecondsToRank);
        // Without a backend the look-up still has to end, or the board page would wait until the
        // panel closes.
        if (PlayfabManager.Instance.OrNone() is { } backend) ReadBoard(backend, board => ShowRank(board, previous));
        else ShowRank(null, previous);
    }

    void ShowRank(Leaderboard? board, LeaderboardEntry? previous)
    {
        // The answer may come when the player has left already.
        if (IsGone || state == PanelState.showingNone) return;
        Stop(rankLoadingIndicator);
        lookingUpRank.IsActive = false;
        // Set for an empty answer too, which lets WaitForLeaderboardLoading go on.
        hasLoadedLeaderboard = true;
        // Without a board, or with a board that lacks the player, the rank line stays empty.
        if (board?.Entries.Find(entry => entry.PlayerId == PlayfabManager.Instance._playfabId) is { } entry) rankText.Text = RankLine(entry, previous);
    }

    static void Spin(Dial wheel)
    {
        // Both movements use real time, so the wheel also turns while the game is paused. The
        // turning repeats until Stop.
        wheel.Place.ScaleTo(1, PopTime).Ease(Ease.OutBack).RealTime();
        wheel.Place.TurnBy(new Vector3(0, 0, 360), TurnTime).Ease(Ease.Linear).Repeat().RealTime();
    }

    static void Stop(Dial wheel)
    {
        // The tweens have to end first, or a wheel still growing would overwrite the zero scale
        // and stay visible.
        wheel.Place.StopTweens();
        wheel.Place.LocalScale = default;
    }

    static SceneObject Tile(ServerObject found, int count)
    {
        var isGear = found.serverObjectType is ServerObjectType.ARTIFACT or ServerObjectType.LOOT_ITEM;
        // The module has a size of its own and is scaled to fit the tile. A single find shows no
        // number.
        var tile = new RewardModule(TileSize / RewardModule.Size) { IsStill = true, ShowAmountLabel = count > 1 };
        tile.Setup(found, count, isGear ? 0.8f : 1, ShowsRarity(found));
        var name = tile.displayNameLabel;
        (name.Text, name.TypeSize, name.Wraps, name.LineHeight) = (CVLocalization.GetTranslation(found.displayName), Style.Tiny, true, 0.9f);
        (name.Position, name.Size, name.Down) = (new(0, NameHeight), new(0, NameHeight - 4), Align.Start);
        var made = tile.Build();
        made.Get<Element>()!.Spot = Spot.Top;
        // The grid arranges this outer element, while the module inside keeps its own spot at the
        // top of the cell.
        return new SceneObject("place", new Element()).With(made);
    }

    /// <summary>Currencies and materials have one too, but their tiles do not tell.</summary>
    static bool ShowsRarity(ServerObject found) =>
        found.serverObjectType is ServerObjectType.ARTIFACT or ServerObjectType.LOOT_ITEM or ServerObjectType.ITEM;

    /// <summary>
    /// Each page takes the whole share of the column, so one has to be inactive before another is
    /// shown.
    /// </summary>
    static SceneObject Page(string name) => new(name, new Element { Share = 1, Flow = new Column { Gap = 16 } });
    /// <summary>
    /// The pivot is in the middle so that the wheel turns on the spot. At the left edge it would
    /// then stick out by half, so it is moved in by that much: 20 for a size of 40.
    /// </summary>
    static Dial Wheel(float size, Spot spot) =>
        new() { Spot = spot with { Pivot = new(0.5f) }, Position = new(spot == Spot.Left ? size / 2 : 0, 0), Size = new(size), Value = 0.7f, Width = size / 7,
            Color = Style.Accent };
}
