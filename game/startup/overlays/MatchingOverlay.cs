/*
 * Shows a message and a turning sign while a duel is arranged. Show starts a countdown that hides
 * the overlay once PhotonManager reports the match ready or the time is up. Events from PvPManager
 * change the text, set the countdown to a longer time, or hide the overlay after a refusal.
 */
using Corvane.UI;

/// <summary>Lies over whatever is open while the player waits for the opponent of a duel. It never stays longer than its timer.</summary>
public sealed class MatchingOverlay : UIPanel
{
    const float TurnTime = 0.5f, PopTime = 0.1f, SecondsOfWait = 8, SecondsToConnect = 30, SecondsOfRefusal = 1;

    public static readonly ViewPart Part = new(() => new MatchingOverlay().Build(), viewName.MatchingView);

    public static MatchingOverlay Instance { get; private set; } = null!;

    public Panel background = new() { Spot = Spot.All, Color = Style.Ground.WithAlpha(0.6f), TakesTouch = false };
    public ImageBox icon = new() { Size = new(120), Image = new Icon().Bow(12, 12, 9, 2.4f, 20, 130).Bow(12, 12, 9, 2.4f, 200, 130), Color = Style.Accent };
    public Label resultMessageText = new() { TypeSize = Style.Heading, Weight = TypeWeight.Bold, Color = Style.Text, Size = new(1400, 64) };
    /// <summary>
    /// The timer is shared: AwaitOpponent counts it down, and AwaitConnection may set it anew while
    /// that runs.
    /// </summary>
    public float minimumTimeShown = 1, timer = SecondsOfWait;
    public Routine? checkRoutine;

    public void Show(string message)
    {
        (resultMessageText.Place.LocalScale, resultMessageText.Text) = (Vector3.One, message);
        icon.Place.StopTweens();
        // Hide leaves the sign at scale zero, and from there it pops up to full size.
        icon.Place.ScaleTo(1, PopTime).Ease(Ease.OutBack);
        icon.Place.TurnBy(new Vector3(0, 0, 360), TurnTime).Ease(Ease.Linear).Repeat();
        background.TakesTouch = true;
        ViewManager.instance.ShowMatchinggView();
        // Two routines would both subtract from the one timer and run it down twice as fast.
        checkRoutine?.Stop();
        checkRoutine = StartRoutine(AwaitOpponent());
    }

    public void Hide()
    {
        resultMessageText.Place.LocalScale = default;
        icon.Place.StopTweens();
        icon.Place.LocalScale = default;
        // Gives touches back to the view underneath, which Show had cut off.
        background.TakesTouch = false;
        ViewManager.instance.HideMatchingView();
    }

    protected override void OnCreated()
    {
        Instance = this;
        PvPManager.OnPVPHostReady += ShowConnecting;
        PvPManager.OnPVPInviteAccepted += AwaitConnection;
        PvPManager.OnPVPDeclied += ShowRefusal;
    }

    protected override void OnDestroyed()
    {
        PvPManager.OnPVPHostReady -= ShowConnecting;
        PvPManager.OnPVPInviteAccepted -= AwaitConnection;
        PvPManager.OnPVPDeclied -= ShowRefusal;
    }

    void ShowConnecting() => resultMessageText.Text = CVLocalization.GetTranslation("Connecting to Match...");

    void AwaitConnection()
    {
        ShowConnecting();
        // Reaches the countdown already running: with 3 seconds left when the invitation is
        // accepted, the wait becomes 30 from now.
        timer = SecondsToConnect;
    }

    void ShowRefusal()
    {
        resultMessageText.Text = CVLocalization.GetTranslation("Invite Declined");
        // Leaves the refusal readable for a second. The countdown goes on meanwhile and may hide
        // it sooner.
        this.PerformActionAfterDelay(Hide, SecondsOfRefusal);
    }

    IEnumerator<Wait> AwaitOpponent()
    {
        // Checks before it waits, so a match that is ready already hides the overlay without
        // another frame. The start value replaces whatever an earlier wait left.
        for (timer = SecondsOfWait; !PhotonManager.Instance.PVP_READY && timer > 0; timer -= App.Time.Delta) yield return Wait.NextFrame;
        Hide();
    }

    SceneObject Build() => new SceneObject(nameof(MatchingOverlay), new Element { Spot = Spot.All, Order = 3 }, new ViewElement { In = Entrance.Fade }, this)
        .With(
        new SceneObject("background", background),
        new SceneObject("content", new Element { Size = new(1400, 240), Flow = new Column { Gap = 40, Across = Align.Middle } }).With(
            new SceneObject("icon", icon), new SceneObject("message", resultMessageText)));
}
