/*
 * Builds the duel menu and keeps it in step with the search for an opponent. Build has to run
 * before anything else touches the panel, since it makes the button and the searching layer that
 * SetSearchState changes. A press only asks PhotonManager for another room; the look follows when
 * the joined room is reported, or when the panel opens again. The rank badge goes its own way: it
 * is hidden at each opening and comes back once RankManager answers with points.
 */
using _SCRIPTS.PvP;
using Corvane.UI;

/// <summary>Where duels are looked for, and where one may practise.</summary>
public sealed class BattlePanel : UIPanel
{
    static readonly ViewPart Part = new(() => new BattlePanel().Build(), viewName.PvPMenuView);

    public readonly CVButton findMatchButton = new() { disableAfterClickTime = 1 }, aiMatchButton;
    public readonly Label buttonText = Parts.Text("", color: Style.Ground, weight: TypeWeight.Bold);
    public readonly List<SceneObject> titleBars = [];
    public Color greenButton = Style.Good, redButton = Style.Danger;

    readonly Label rank = Parts.Text("");
    readonly SceneObject badge;

    /// <summary>
    /// Its speech changes with the search, in SetSearchState.
    /// </summary>
    readonly RobotHost champion = new(ArenaBot.look) { Distance = 25 };
    SceneObject searchingObject = null!, find = null!;

    public BattlePanel()
    {
        // Made here and not at the field, because a field initialiser cannot refer to an instance
        // method such as OnAiMatchButtonPressed.
        aiMatchButton = Parts.Button("PracticeMatch", OnAiMatchButtonPressed).Wide().Get<CVButton>()!;
        badge = Parts.Pill(Icons.Medal, rank);
        (badge.Get<Element>()!.Spot, badge.Get<Element>()!.Position) = (Spot.TopLeft, new(28, 28));
    }

    /// <summary>
    /// Taken from the button that Build makes, so it cannot be read before that.
    /// </summary>
    public Panel buttonImage => find.Get<Panel>()!;

    public void OnFindMatchButtonPressed()
    {
        // Without a room the player is still between two of them, and a press does nothing.
        if (PhotonManager.Client.Room is null) return;
        // One button both starts and cancels: during a search it leads back to the shared room,
        // otherwise into a duel room.
        if (PhotonManager.isSearching) PhotonManager.TransitionToMultiRoom();
        else PhotonManager.TransitionToPVPRoom();
    }

    /// <summary>
    /// StartAIMatch itself refuses when the player is not free, is in a duel room, or has no living
    /// hero.
    /// </summary>
    public void OnAiMatchButtonPressed() => PvPManager.Instance.StartAIMatch();

    /// <summary>Shows whether an opponent is being looked for.</summary>
    public void SetSearchState()
    {
        // The state is read from PhotonManager and not remembered here, so calling this again at
        // any time does no harm.
        var isSearching = PhotonManager.isSearching;
        // The title bars and the searching layer take turns, as they lie in the same place.
        foreach (var bar in titleBars) bar.IsActive = !isSearching;
        searchingObject.IsActive = isSearching;
        var color = isSearching ? redButton : greenButton;
        (buttonImage.Color, buttonImage.LowerColor, buttonImage.Shadow) = (Color.Lerp(color, Color.White, 0.25f), color, color.WithAlpha(0.25f));
        buttonText.Text = CVLocalization.GetTranslation(isSearching ? "Cancel" : "Find Match");
        // Practice cannot be started while an opponent is being looked for.
        aiMatchButton.Switch(!isSearching);
        champion.Say(isSearching ? "DuelSearch" : "DuelChampion");
    }

    protected override void OnCreated() => PhotonManager.E_OnPlayerJoinedRoom += OnJoinedRoom;
    protected override void OnDestroyed() => PhotonManager.E_OnPlayerJoinedRoom -= OnJoinedRoom;

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        SetSearchState();
        // Hidden until the answer comes, so that no rank from an earlier opening stands there
        // meanwhile. If the answer is null, it stays hidden.
        badge.IsActive = false;
        RankManager.Instance.OrNone()?.GetPlayerRank(ShowRank);
    }

    /// <summary>Whoever has fought nobody yet has none.</summary>
    void ShowRank(VersusRankState? state)
    {
        // The answer may come after the panel is gone, and its parts must not be touched then.
        if (IsGone || state is null) return;
        badge.IsActive = true;
        badge.Find("icon")!.Get<ImageBox>()!.Color = RankLook.ColorOf(state.Rank);
        rank.Text = LeaderboardKind.Versus.Write(state.RankPoints);
    }

    void OnJoinedRoom() => SetSearchState();

    SceneObject Build()
    {
        findMatchButton.Clicked.Bind(OnFindMatchButtonPressed);
        (buttonText.FitsWidth, buttonText.Across) = (true, Align.Middle);
        // SetSearchState recolours this button through buttonImage, so it is kept in a field.
        find = Parts.MainButton(findMatchButton, new SceneObject("text", buttonText)).ByEnter().Wide();

        // The dial is filled to 0.3 only, which leaves an open arc whose turning can be seen.
        var wheel = new Dial { Spot = Spot.Middle, Size = new(220), Value = 0.3f, Width = 18, Color = Style.Accent };
        // Starts inactive, and SetSearchState switches it on. At 1.6 seconds a turn, 100,000 turns
        // last about 44 hours.
        searchingObject = new SceneObject("searching", new Element { Spot = Spot.All }) { IsActive = false }.With(
            new SceneObject("wheel", wheel, new AutoMove { endValue = new(0, 0, 360), duration = 1.6f, numberOfLoops = 100_000 }),
            new SceneObject("hint", new Element { Spot = Spot.BottomEdge, Position = new(0, -40), Size = new(-72, 44) })
                .With(Parts.Words("SearchHint", color: Style.Text)));
        // Has the same spot, position and size as the search hint, so the two must not be seen
        // together; as a title bar it is hidden during a search.
        var rule = new SceneObject("rule", new Element { Spot = Spot.BottomEdge, Position = new(0, -40), Size = new(-72, 44) })
            .With(Parts.Words("DuelRule", color: Style.Text));
        titleBars.Add(rule);
        // The panel's own colour serves the left half, and a second panel from 0.5 to 1 covers the
        // right. The fighters come after both halves, and the searching layer, the rule and the
        // badge after the fighters.
        var picture = new SceneObject("picture",
            new Panel { Share = 1, Corner = Style.WideCorner, ClipsChildren = true, Color = Color.Lerp(Style.Ground, Style.Accent, 0.35f),
            LowerColor = Style.Ground, TakesTouch = false }).With(
            new SceneObject("other half",
                new Panel { Spot = new(new(0.5f, 0), Vector2.One, Vector2.One), Color = Color.Lerp(Style.Ground, Style.Danger, 0.45f),
                LowerColor = Style.Ground, TakesTouch = false }),
            Fighter(new(0, 0), Color.White), Fighter(new(0.5f, 0), new(0.3f, 0.1f, 0.14f)),
            searchingObject, rule, badge);
        return Screens.Full(viewName.PvPMenuView, this,
            new SceneObject("content", new Element { Share = 1, Flow = new Row { Gap = 28, Across = Align.Stretch } }).With(
            champion.Build(new Element { Size = new(580, 0) }),
            new SceneObject("duel", new Element { Share = 1, Flow = new Column { Gap = 24 } })
                .With(picture, new SceneObject("foot", new Element { Size = new(0, Style.Tap), Flow = new Row { Gap = 20 } })
                .With(aiMatchButton.Object, find))));
    }

    /// <summary>The player in its own gear. Whoever comes will look different, so that one sees no more than a shape.</summary>
    static SceneObject Fighter(Vector2 corner, Color light)
    {
        // Each stage takes half the width and the full height: corner (0, 0) reaches to (0.5, 1),
        // and corner (0.5, 0) to (1, 1).
        var stage = HeroStage.Build(new Element { Spot = new(corner, corner + new Vector2(0.5f, 1), new(0.5f)), Position = new(0, -44), Size = new(0, -88) },
            HeroRig.MenuModel.Build().Get<CharacterUI>()!);
        // White leaves the player's own figure as it is, while the dark red given for the other
        // turns it into a shape.
        stage.Find("hero")!.Get<ModelBox>()!.Color = light;
        return stage;
    }
}
