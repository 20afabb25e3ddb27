/*
 * Plays a boss's entrance as one timed sequence. Setup stores the boss and the callback, fills
 * both labels, schedules Play and asks for the view. Play spawns the figure, places name and
 * model, and starts currentDirector, which calls Roar at RoarTime and OnBossIntroComplete at its
 * end. That last step removes the figure, changes the sound back and invokes the callback. Setup
 * has to run before Play, because Play and Roar use enemyData without a null check.
 */
using Corvane.UI;

/// <summary>Introduces a boss: it steps into the light, roars, and its name falls into place. Then the fight may begin.</summary>
public sealed class BossScreen : UIPanel
{
    /// <summary>Where name and boss stand beside the middle. A name that would come nearer to the edge than the margin moves both to the left.</summary>
    const float NameAt = 140, ModelAt = -490, Margin = 64;

    /// <summary>
    /// Counted from Setup, the sequence starts after 0.6 seconds, the roar comes at about 1.4 and
    /// the callback at about 3.8. RoarTime is also a key in the model and name tracks, so changing
    /// it shifts the swelling of the boss and the fall of the name along with the sound. The keys
    /// must stay below Length.
    /// </summary>
    const float SecondsToIntro = 0.6f, RoarTime = 0.8f, Length = 3.2f, SecondsToSilence = 0.4f;

    static readonly Handle roar = "Roar", present = "Present";

    /// <summary>Half turned towards its name, one sees more of it than from the front.</summary>
    static readonly Vector3 stance = new(0, -35, 0);

    static readonly ViewPart Part = new(() => new BossScreen().Build(), viewName.bossEntryView);

    /// <summary>
    /// FitsWidth lets the label grow with the translated name; MakeRoom relies on that width to
    /// decide whether everything has to shift left.
    /// </summary>
    public readonly Label bossNameText = new() { TypeSize = Style.Display, Weight = TypeWeight.Bold, Color = Style.Text, Outline = Style.Ground,
        OutlineWidth = 8, FitsWidth = true, Size = new(0, 116), Across = Align.Start };

    /// <summary>What it is known for.</summary>
    public readonly Label bossTitleText = new() { TypeSize = Style.Heading, Weight = TypeWeight.Bold, Color = Style.Warm, FitsWidth = true,
        Size = new(0, 60), Across = Align.Start };

    /// <summary>All that moves on the screen; its end is the end of the introduction.</summary>
    public readonly Sequence currentDirector = new(Length,
        new Track("band").Move(0, new(-2600, 0, 0)).Move(0.35f, default, Ease.OutCubic).Move(Length, new(60, 0, 0), Ease.Linear),
        new Track("model").Move(0, new(-1100, 0, 0)).Move(0.2f, new(-1100, 0, 0)).Move(0.6f, default, Ease.OutBack).Move(Length, new(70, 0, 0), Ease.Linear)
            .Scale(0, 0.9f).Scale(RoarTime, 1).Scale(RoarTime + 0.25f, 1.14f, Ease.OutBack).Scale(Length, 1.2f),
        new Track("name").Scale(0, 0).Scale(RoarTime, 0).Scale(RoarTime + 0.02f, 2.6f).Scale(RoarTime + 0.22f, 1, Ease.InQuad).Move(0, default)
            .Move(RoarTime + 0.22f, default).Move(Length, new(-20, 0, 0), Ease.Linear));

    public EnemyData? enemyData;
    public Action? finishAction;

    /// <summary>
    /// Kept as a field because it outlives each boss: Play spawns the figure into it, and the
    /// sequence moves this holder, not the figure, whose own angles and scale stay as Play set
    /// them.
    /// </summary>
    readonly SceneObject model = new("model", new Element { Spot = Spot.Middle, Size = new(1240, 1240) });
    readonly Element name = new() { Spot = Spot.Middle, FitsWidth = true, Size = new(0, 240), Flow = new Column { Along = Align.Middle } };
    SceneObject intro = null!, figure = null!;

    public static BossScreen Instance { get; private set; } = null!;

    public void Setup(EnemyData enemyData, Action? finishAction)
    {
        (this.enemyData, this.finishAction) = (enemyData, finishAction);
        (bossNameText.Text, bossTitleText.Text) = (CVLocalization.GetTranslation(enemyData.displayName), App.Texts.Find(enemyData.specialDisplayName));
        this.PerformActionAfterDelay(Play, SecondsToIntro);
        ViewManager.instance.ChangeViewWhenFree(viewName.bossEntryView);
        // Nothing is to be heard but the boss.
        SoundManager.Instance.OrNone()?.TransitionToSnapshot(SoundManager.AUDIO_SNAPSHOTS.NO_MUSIC, SecondsToSilence, setContextualBackingSnapShot: false);
    }

    /// <summary>
    /// Runs when currentDirector ends. The view is changed in an operation that is not being left,
    /// while the callback is invoked in either case, and last, so that it finds the introduction
    /// already cleared away.
    /// </summary>
    public void OnBossIntroComplete()
    {
        intro.IsActive = false;
        // Play spawns a new figure for each introduction; without this the old one would still
        // stand in the model holder beside the next boss.
        figure.Destroy();
        SoundManager.Instance.OrNone()?.TransitionToSnapshot(SoundManager.CONTEXT_BACKING_SNAPSHOT, SecondsToSilence, setContextualBackingSnapShot: false);
        // Whoever has left meanwhile reads the results.
        if (Game.CurrentGameMode == GameMode.Operation && !RiftManager.Instance.IsLeaving)
            ViewManager.instance.ChangeViewWhenFree(viewName.riftView, addCurrentToStack: false);
        finishAction?.Invoke();
    }

    protected override void OnCreated() => Instance = this;

    SceneObject Build()
    {
        // Bound once while building rather than in Play, so that a second boss does not add a
        // second roar and a second completion.
        currentDirector.At(RoarTime, Roar).Ended.Bind(OnBossIntroComplete);
        var band = new SceneObject("band", new Element { Spot = Spot.Middle, Size = new(2800, 560) }).With(
            new SceneObject("ground",
                new Panel { Spot = Spot.All, Color = Color.Lerp(Style.Ground, Style.Danger, 0.55f), LowerColor = Color.Lerp(Style.Ground, Style.Danger, 0.16f),
                Shadow = Color.Black.WithAlpha(0.6f), ShadowSize = 60 }),
            new SceneObject("upper", new Panel { Spot = Spot.TopEdge, Size = new(0, 10), Color = Style.Warm }),
            new SceneObject("lower", new Panel { Spot = Spot.BottomEdge, Size = new(0, 10), Color = Style.Warm }));
        // The tilt turns the ground and both edge lines together, since they are children of the
        // band. Name and model are its siblings and stay upright.
        band.Place.LocalRotation = Turn.Euler(0, 0, -5);
        // The children are named "band", "model" and "name" like the tracks of currentDirector, so
        // a name changed here has to be changed there too. The whole starts inactive and is shown
        // by Play.
        intro = new SceneObject("intro", new Element { Spot = Spot.All }, currentDirector) { IsActive = false }.With(band, model,
            new SceneObject("name", name).With(new SceneObject("text", bossNameText), new SceneObject("title", bossTitleText)));
        return new SceneObject("Boss Screen", new Element { Spot = Spot.All, Order = 2, TakesTouch = true },
            new ViewElement { In = Entrance.Fade with { Seconds = 0.2f } }, this).With(
            new SceneObject("dusk", new Panel { Spot = Spot.All, Size = new(1200), Color = Style.Ground.WithAlpha(0.45f) }), intro);
    }

    /// <summary>
    /// Spawns and poses the figure before intro becomes active, so that it does not appear unturned
    /// or at the wrong scale.
    /// </summary>
    void Play()
    {
        figure = enemyData!.SpawnUIModel(model);
        figure.Place.Angles = stance;
        // Whoever has wide wings would look small, shown as a whole.
        figure.Place.LocalScale = enemyData.uiScale;
        figure.GetBelow<Animator>()?.Set(present, true);
        intro.IsActive = true;
        MakeRoom();
        // The sequence is reused for each boss and would otherwise still stand where the last
        // introduction left it.
        currentDirector.Time = 0;
        currentDirector.Play();
    }

    /// <summary>
    /// Shifts name and model by the same amount, so the distance between them stays the same
    /// however long the name is.
    /// </summary>
    void MakeRoom()
    {
        var width = name.ActualSize.X;
        // The shift is zero or negative. With an intro 1920 wide, a name of 600 leaves 960 - 64 -
        // 600 - 140 = 156, so nothing moves. A name of 900 gives -144: its centre goes to 140 +
        // 450 - 144 = 446 and its right edge to 896, exactly the margin away from 960, while the
        // model goes to -634.
        var aside = MathF.Min(0, intro.Get<Element>()!.ActualSize.X / 2 - Margin - width - NameAt);
        (name.Position, model.Get<Element>()!.Position) = (new(NameAt + width / 2 + aside, 10), new(ModelAt + aside, -30));
    }

    void Roar()
    {
        figure.GetBelow<Animator>()?.Fire(roar);
        enemyData!.roarSFX?.PlaySound();
    }
}
