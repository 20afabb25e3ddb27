namespace Corvane.Engine;

/// <summary>
/// Lets the element on its object come and go, with an animation on real time or at once. Hidden, it lives on.
/// Showing what is shown, or hiding what is hidden, changes nothing and raises nothing.
/// </summary>
public sealed class ViewElement : Component
{
    /// <summary>From 0, away, to 1, at rest.</summary>
    float progress;
    Tween motion;
    float shownFor;

    public Entrance In { get; set; } = Entrance.Fade;

    /// <summary>Played back to front; the same as <see cref="In"/> unless it is set.</summary>
    public Entrance Out { get => field ?? In; set; } = null!;

    public bool StartsHidden { get; init; } = true;

    /// <summary>Hides itself this many real seconds after it was shown in full; 0 is never.</summary>
    public float HidesAfter { get; set; }

    public event Action? InStarted, InFinished;

    /// <summary>
    /// An instant hide raises only the second: whoever hides at once decides whether it counts as closing, and calls <see cref="RaiseOutStarted"/>.
    /// </summary>
    public event Action? OutStarted, OutFinished;

    /// <summary>Shown, or on the way there.</summary>
    public bool IsShown { get; private set; }

    public bool IsMoving => !motion.IsOver;

    /// <summary>Seconds from the call to show to <see cref="InFinished"/>.</summary>
    public float InTime => In.Delay + In.Seconds;

    public float OutTime => Out.Delay + Out.Seconds;

    Element Element => Object.Element ?? throw new InvalidOperationException($"{Object} has a view element, but no element to show");

    public void Show(bool instantly = false)
    {
        if (IsShown) return;
        IsShown = true;
        shownFor = 0;
        motion.Stop();
        In.Apply(Element, progress);
        Element.IsHidden = false;
        if (!instantly && InTime > 0) motion = Start(In, 1, ComeToRest);
        InStarted.Raise();
        if (IsShown && !IsMoving && progress < 1) ComeToRest();
    }

    public void Hide(bool instantly = false)
    {
        if (!IsShown && !(instantly && IsMoving)) return;
        IsShown = false;
        motion.Stop();
        if (!instantly && OutTime > 0) motion = Start(Out, 0, GoAway);
        if (!instantly) OutStarted.Raise();
        if (!IsShown && !IsMoving) GoAway();
    }

    /// <summary>Tells the listeners that the element closes, also when it is hidden already.</summary>
    public void RaiseOutStarted() => OutStarted.Raise();

    protected override void OnCreated()
    {
        IsShown = !StartsHidden;
        progress = IsShown ? 1 : 0;
        Element.IsHidden = StartsHidden;
    }

    protected override void OnFrame()
    {
        if (IsShown && !IsMoving && HidesAfter > 0 && (shownFor += App.Time.RealDelta) >= HidesAfter) Hide();
    }

    Tween Start(Entrance way, float end, Action arrive) =>
        this.Glide(end, way.Seconds, e => e.progress, (e, value) => e.Move(way, value)).Ease(Ease.Linear).Delay(way.Delay).RealTime().Then(arrive);

    void Move(Entrance way, float value)
    {
        progress = value;
        way.Apply(Element, value);
    }

    void ComeToRest()
    {
        Move(In, 1);
        InFinished.Raise();
    }

    void GoAway()
    {
        progress = 0;
        Element.IsHidden = true;
        OutFinished.Raise();
    }
}
