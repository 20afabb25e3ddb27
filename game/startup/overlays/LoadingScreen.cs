/*
 * Covers the screen with one page of hints per opening and holds it until the player goes on.
 * ShowLoadingScreen starts Load, which keeps the three callbacks, runs the first, asks for the
 * view and waits for the minimum time and for HasCompletedLoading. OnInAnimationsFinished runs the
 * third callback once the view has come in, and a tap runs the second through OnFinishedLoading.
 * OnPanelClose stops the routine and drops callbacks and flags, so nothing carries over to the
 * next showing.
 */
using Corvane.UI;

/// <summary>
/// Covers the start of an operation or of the arena. It goes when it has been there for a while, whoever opened it has set <see cref="HasCompletedLoading"/>,
/// and the player taps.
/// Each time it tells something else.
/// </summary>
public sealed class LoadingScreen : UIPanel
{
    const string INDEX_KEY = "INDEX_KEY";
    const float TurnTime = 3, TypingTime = 0.5f, SecondsToSimulatedTap = 3;

    public static readonly ViewPart Part = new(() => new LoadingScreen().Build(), viewName.loadingView);

    public static LoadingScreen Instance { get; private set; } = null!;

    public Label loadingText = new() { TypeSize = Style.Heading, Weight = TypeWeight.Bold, Color = Style.Accent, FitsWidth = true, Size = new(0, 60) };
    public ImageBox loadingImage = new() { Size = new(72), Color = Style.Accent };
    public Image loadingSprite = new Icon().Bow(12, 12, 9, 2.6f, 30, 290), completeSprite = Icons.Check;

    /// <summary>The pages; one is shown each time.</summary>
    public List<SceneObject> viewContent = [];

    /// <summary>The page that is shown.</summary>
    public int index;

    public float minimumLoadingTime = 2;
    /// <summary>
    /// Load resets both when it begins, so whoever reports completion must do so after that; an
    /// earlier report is lost.
    /// </summary>
    public bool HasWaitedMiniumTime, HasCompletedLoading;

    /// <summary>Where the way leads, dimmed behind the words.</summary>
    readonly ImageBox place = new() { Spot = Spot.All, Color = new(0.36f, 0.36f, 0.42f) };

    readonly Panel ground = new() { Spot = Spot.All, Order = 3, LowerColor = Style.Ground };

    Action? actionOnStartedLoading, actionOnFinishedLoading, actionOnInAnimationsFinished;
    Routine? loading;
    /// <summary>
    /// How many letters of the closing prompt are shown; the tween in Type reads and writes it.
    /// </summary>
    int typed;

    public bool IsReady => HasWaitedMiniumTime && HasCompletedLoading;

    /// <summary>From the moment it is asked for until the player goes on. Nothing else may be opened, or nobody would end it.</summary>
    public bool IsHolding { get; private set; }

    public void ShowLoadingScreen(Action? actionOnStartedLoading, Action? actionOnFinishedLoading, Action? actionOnInAnimationsFinished)
    {
        // An earlier routine would otherwise go on waiting and mark this showing as ready too
        // soon.
        loading?.Stop();
        IsHolding = true;
        loading = StartRoutine(Load(actionOnStartedLoading, actionOnFinishedLoading, actionOnInAnimationsFinished));
    }

    /// <summary>The player taps; before everything is ready that does nothing.</summary>
    public void OnFinishedLoading()
    {
        if (!IsReady) return;
        // Cleared before the callback runs, so a second tap finds IsReady false and the callback
        // runs once per showing.
        IsHolding = HasWaitedMiniumTime = HasCompletedLoading = false;
        actionOnFinishedLoading?.Invoke();
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnInAnimationsFinished()
    {
        base.OnInAnimationsFinished();
        // Taken out of the field before it is called, so it runs once, and a new callback stored
        // during the call is not wiped.
        var action = actionOnInAnimationsFinished;
        actionOnInAnimationsFinished = null;
        action?.Invoke();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        loading?.Stop();
        this.StopTweens();
        loadingImage.Place.StopTweens();
        (actionOnStartedLoading, actionOnFinishedLoading, actionOnInAnimationsFinished) = (null, null, null);
        // The view may also close without a tap; the hold has to end then too, or nothing else
        // could be opened.
        IsHolding = HasWaitedMiniumTime = HasCompletedLoading = false;
        foreach (var page in viewContent) page.IsActive = false;
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        // Only an operation has a landscape and a colour of its own; in other modes the picture
        // stays empty and the ground plain.
        ShowPlace(Game.CurrentGameMode == GameMode.Operation ? RiftManager.Instance.OrNone()?.CurrentOperationData : null);
        // The list may have become shorter since the number was stored.
        index = App.Preferences.Whole(INDEX_KEY, 0);
        if (index < 0 || index >= viewContent.Count) index = 0;
        viewContent[index].IsActive = true;
        // Stores the page for the next opening, so the turn goes on after a restart: with four
        // pages, 3 is followed by 0.
        App.Preferences.Set(INDEX_KEY, (index + 1) % viewContent.Count);
    }

    void ShowPlace(FloorData? operation)
    {
        place.Image = operation is null ? null : Diorama.Landscape(Surroundings.Of(operation).Nature);
        ground.Color = operation is null ? Color.Lerp(Style.Ground, Style.Line, 0.7f) : Color.Lerp(Style.Ground, operation.color, 0.45f);
    }

    IEnumerator<Wait> Load(Action? started, Action? finished, Action? covered)
    {
        // Without rooms nobody spawns anew, and there is nothing to wait for.
        (HasWaitedMiniumTime, HasCompletedLoading) = (false, !PhotonManager.USE_PHOTON);
        (loadingImage.Image, loadingText.Text) = (loadingSprite, "");
        loadingImage.Place.TurnBy(new Vector3(0, 0, 360), TurnTime).Ease(Ease.Linear).Repeat();
        (actionOnStartedLoading, actionOnFinishedLoading, actionOnInAnimationsFinished) = (started, finished, covered);
        // Runs before the view is asked for, and after the callbacks are stored, so that the view
        // finds them when its entrance ends.
        actionOnStartedLoading?.Invoke();
        ViewManager.instance.ChangeViewWhenFree(viewName.loadingView);
        yield return Wait.Seconds(minimumLoadingTime);
        HasWaitedMiniumTime = true;
        yield return Wait.Until(() => HasCompletedLoading);
        // The turning has to stop before the rotation is reset, or the check mark would stand
        // tilted or keep turning.
        loadingImage.Place.StopTweens();
        (loadingImage.Place.LocalRotation, loadingImage.Image) = (Quaternion.Identity, completeSprite);
        Type(CVLocalization.GetTranslation(App.Touches.AreByKeys ? "Press to Continue" : "Tap to Continue"));
        // The simulated tap takes the same way as a real one, so it does nothing if the player has
        // already tapped.
        if (App.Options.IsDebugBuild && RiftManager.ContinueSimulation) this.PerformActionAfterDelay(OnFinishedLoading, SecondsToSimulatedTap);
    }

    void Type(string text)
    {
        // The tween starts from this value, so a prompt typed earlier must not leave its length
        // here.
        typed = 0;
        // The length grows evenly and is cut to whole letters: of 15 letters, 7.5 are due after a
        // quarter of a second, and 7 are shown.
        this.Glide(text.Length, TypingTime, s => s.typed, (s, length) => s.loadingText.Text = text[..(s.typed = (int)length)]).Ease(Ease.Linear);
    }

    SceneObject Build()
    {
        disableMainCamera = true;
        // The stored index counts in this order. OnPanelOpen needs at least one page here.
        viewContent = [Page("Roll", Vanguard.Portrait), Page("Gear", ModelImage.Of(LegendaryGuns.SunderHymn)),
            Page("Vehicle", ModelImage.Of(Vehicles.Ironclad, 140)),
            Page("Combo", ModelImage.Of(TrainingDummy.Template, 160))];
        // Sits on the root object together with the key handler, so the player need not aim at
        // anything.
        var tap = new Button();
        tap.Clicked.Bind(OnFinishedLoading);
        return new SceneObject(nameof(LoadingScreen), ground, new ViewElement { In = Entrance.Fade }, this, tap, new KeyTouch { TakesAnyKey = true })
            .With(new SceneObject("place", place)).With([.. viewContent])
            .With(new SceneObject("state",
                new Element { Spot = Spot.BottomRight, Position = new(-72, -56), FitsWidth = true, Size = new(0, 80), Flow = new Row { Gap = 24 } })
                .With(new SceneObject("text", loadingText), new SceneObject("sign", loadingImage)));
    }

    /// <summary>
    /// The name yields both terms: "Roll" gives LoadingRoll for the title and LoadingRoll_text for
    /// the body. Pages start inactive, and OnPanelOpen shows one.
    /// </summary>
    static SceneObject Page(string name, Image picture) =>
        new SceneObject(name, new Element { Spot = Spot.Middle, Position = new(0, -40), Size = new(1440, 680), Flow = new Row { Gap = 80 } })
            { IsActive = false }.With(
            new SceneObject("picture", new ImageBox { Image = picture, Size = new(620) }),
            new SceneObject("words", new Element { Share = 1, FitsHeight = true, Flow = new Column { Gap = 24 } }).With(
                Parts.Words($"Loading{name}", Style.Title, weight: TypeWeight.Bold, wraps: true),
                Parts.Words($"Loading{name}_text", Style.Body, wraps: true)));
}
