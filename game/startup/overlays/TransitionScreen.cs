using Corvane.UI;

/// <summary>
/// Two halves that close over the game while the player is taken elsewhere, and open again by themselves: after a while, and once
/// <see cref="HasCompletedLoading"/> is set.
/// </summary>
public sealed class TransitionScreen : Component
{
    const float ClosedAt = 1, Length = 2, SecondsToCleanUp = 5;
    const int InFront = 50;

    /// <summary>How far the halves are turned, and how far they go to be out of sight on every screen.</summary>
    const float Slant = -18, Way = 2100;

    static readonly Color steel = Color.Lerp(Style.Ground, Style.Line, 0.8f);

    public static TransitionScreen Instance { get; private set; } = null!;

    /// <summary>Closes until a second has passed, and opens after it.</summary>
    public Sequence director = new(Length,
        new Track("Left").Move(0, Half(-1, Way)).Move(0.8f, Half(-1, 0), Ease.OutBounce).Move(ClosedAt + 0.15f, Half(-1, 0))
            .Move(Length, Half(-1, Way), Ease.InCubic),
        new Track("Right").Move(0, Half(1, Way)).Move(0.8f, Half(1, 0), Ease.OutBounce).Move(ClosedAt + 0.15f, Half(1, 0))
            .Move(Length, Half(1, Way), Ease.InCubic),
        new Track("Sign").Scale(0.5f, 0).Scale(ClosedAt, 1, Ease.OutBack).Scale(ClosedAt + 0.3f, 0, Ease.InBack));

    public Element canvas = new() { Spot = Spot.All, Order = InFront, IsHidden = true, TakesTouch = true };

    public float minimumLoadingTime = 2;
    public bool HasWaitedMiniumTime;
    public static bool HasCompletedLoading;

    Action? actionOnStartedLoading, actionOnFinishedLoading, actionOnInAnimationsFinished;

    /// <summary>Until the doors are wide open.</summary>
    public static bool IsCovering => Instance.OrNone() is { canvas.IsHidden: false };

    public bool IsReady => HasWaitedMiniumTime && HasCompletedLoading;

    /// <summary>The doors may stay closed for long, and the player has to read why.</summary>
    public bool IsBehind { set => canvas.Order = value ? -1 : InFront; }

    public static SceneObject Build()
    {
        var screen = new TransitionScreen();
        return new SceneObject("Transition", screen.canvas, screen.director, screen).With(
            Door("Left", -1), Door("Right", 1),
            new SceneObject("Sign",
                new Panel { Size = new(260), Corner = 130, Color = Style.Ground, Border = Style.Accent, BorderWidth = 6,
                Shadow = Style.Accent.WithAlpha(0.35f), ShadowSize = 50 })
                .With(new SceneObject("emblem", new ImageBox { Image = Wordmark.Emblem, Size = new(150), Color = Style.Accent })));
    }

    /// <summary>To be subscribed before a transition that ends when the player stands in the next room.</summary>
    public static void OnPlayerSpawned(PhotonRoomType roomType)
    {
        PhotonManager.E_OnLocalPlayerSpawned -= OnPlayerSpawned;
        HasCompletedLoading = true;
    }

    public void ShowTransition(Action? actionOnStartedLoading, Action? actionOnFinishedLoading, Action? actionOnInAnimationsFinished, bool hasLoadingCompleted)
    {
        Object.IsActive = true;
        // The end of an earlier transition must not clean up this one.
        StopRoutines();
        StartRoutine(Cover(actionOnStartedLoading, actionOnFinishedLoading, actionOnInAnimationsFinished, hasLoadingCompleted));
    }

    public void TransitionToRiftOut() => OnFinishedLoading();

    public void OnFinishedLoading()
    {
        if (!IsReady) return;
        actionOnFinishedLoading?.Invoke();
        director.Resume();
        this.PerformActionAfterDelay(CleanUp, SecondsToCleanUp);
    }

    protected override void OnCreated()
    {
        Instance = this;
        director.Ended.Add(() => canvas.IsHidden = true);
    }

    /// <summary>The first look at the world: the halves open on it.</summary>
    protected override void OnStart()
    {
        if (director.IsPlaying) return;
        (canvas.IsHidden, director.Time) = (false, ClosedAt);
        director.Play();
    }

    static Vector3 Half(int side, float away) => new(Vector2.Transform(new Vector2(side * away, 0), Matrix3x2.CreateRotation(Slant * MathF.PI / 180)), 0);

    static SceneObject Door(string name, int side)
    {
        const float Width = 1800, Height = 2600;
        var edge = new Spot(side < 0 ? 1 : 0, 0.5f);
        var door = new SceneObject(name, new Element { Spot = Spot.Middle with { Pivot = edge.Pivot }, Size = new(Width, Height) }).With(
            new SceneObject("steel",
                new Panel { Spot = Spot.All, Color = steel, LowerColor = Style.Ground, Shadow = Color.Black.WithAlpha(0.5f), ShadowSize = 40 }),
            new SceneObject("seam", new Panel { Spot = edge, Size = new(8, Height), Color = Style.Accent }),
            new SceneObject("groove", new Panel { Spot = edge, Position = new(side * 60, 0), Size = new(3, Height), Color = Style.Accent.WithAlpha(0.35f) }),
            new SceneObject("band", new Panel { Spot = edge, Position = new(side * 220, 0), Size = new(120, Height), Color = Style.Line.WithAlpha(0.5f) }));
        door.Place.LocalRotation = Turn.Euler(0, 0, Slant);
        return door;
    }

    IEnumerator<Wait> Cover(Action? started, Action? finished, Action? covered, bool hasLoadingCompleted)
    {
        // Without rooms nobody spawns anew, and there is nothing to wait for.
        (HasCompletedLoading, HasWaitedMiniumTime) = (hasLoadingCompleted || !PhotonManager.USE_PHOTON, false);
        canvas.IsHidden = false;
        director.Time = 0;
        director.Play();
        ViewManager.instance.OrNone()?.ResetViews();
        (actionOnStartedLoading, actionOnFinishedLoading, actionOnInAnimationsFinished) = (started, finished, covered);
        actionOnStartedLoading?.Invoke();
        yield return Wait.Seconds(ClosedAt);
        director.Pause();
        var action = actionOnInAnimationsFinished;
        actionOnInAnimationsFinished = null;
        // Whatever fails behind the doors, they open again.
        try
        {
            action?.Invoke();
        }
        catch (Exception error)
        {
            Log.Error(error, this);
        }
        yield return Wait.Seconds(minimumLoadingTime);
        HasWaitedMiniumTime = true;
        yield return Wait.Until(() => HasCompletedLoading);
        OnFinishedLoading();
    }

    void CleanUp()
    {
        canvas.IsHidden = true;
        (actionOnStartedLoading, actionOnFinishedLoading, actionOnInAnimationsFinished) = (null, null, null);
        HasWaitedMiniumTime = HasCompletedLoading = false;
    }
}
