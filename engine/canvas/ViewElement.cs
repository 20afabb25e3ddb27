namespace Corvane.Engine;

/// <summary>
/// Lets the element on its object come and go, with an animation on real time or at once. Hidden, it lives on.
/// Showing what is shown, or hiding what is hidden, changes nothing and raises nothing.
/// </summary>
public sealed class ViewElement : Component
{
    float progress;
    float shownFor;
    bool isComing, isGoing;

    public Entrance In { get; set; } = Entrance.Fade;

    /// <summary>Played towards the hidden look; the same as <see cref="In"/> when it is not set.</summary>
    public Entrance Out { get => field ?? In; set; } = null!;

    public bool StartsHidden { get; init; } = true;

    /// <summary>Hides itself this many real seconds after it was shown in full; 0 is never.</summary>
    public float HidesAfter { get; set; }

    /// <summary>From the first of the in animation to its end; an instant show raises both at once.</summary>
    public event Action? InStarted, InFinished;

    /// <summary>An instant hide raises only the last: whoever hides at once decides whether it counts as closing, and calls <see cref="RaiseOutStarted"/>.</summary>
    public event Action? OutStarted, OutFinished;

    /// <summary>Shown, or on the way there.</summary>
    public bool IsShown { get; private set; }

    public bool IsMoving => isComing || isGoing;
    public float InTime => In.TotalTime;
    public float OutTime => Out.TotalTime;

    Element Element => Object.Element ?? throw new InvalidOperationException($"{Object} has a view element, but no element to show");

    public void Show(bool instantly = false)
    {
        if (IsShown) return;
        IsShown = true;
        shownFor = 0;
        (isComing, isGoing) = (true, false);
        if (progress == 0) Apply(In, 0);
        Element.IsHidden = false;
        InStarted.Raise();
        if (isComing && (instantly || InTime <= 0)) FinishIn();
    }

    public void Hide(bool instantly = false)
    {
        if (!IsShown && !(instantly && isGoing)) return;
        IsShown = false;
        (isComing, isGoing) = (false, true);
        if (!instantly) OutStarted.Raise();
        if (isGoing && (instantly || OutTime <= 0)) FinishOut();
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
        var seconds = App.Time.RealDelta;
        if (isComing) Come(seconds);
        else if (isGoing) Go(seconds);
        else if (IsShown && HidesAfter > 0 && (shownFor += seconds) >= HidesAfter) Hide();
    }

    void Come(float seconds)
    {
        progress = MathF.Min(1, progress + seconds / InTime);
        Apply(In, progress);
        if (progress == 1) FinishIn();
    }

    void Go(float seconds)
    {
        progress = MathF.Max(0, progress - seconds / OutTime);
        Apply(Out, progress);
        if (progress == 0) FinishOut();
    }

    void FinishIn()
    {
        (isComing, progress) = (false, 1);
        Apply(In, 1);
        InFinished.Raise();
    }

    void FinishOut()
    {
        (isGoing, progress) = (false, 0);
        Element.IsHidden = true;
        OutFinished.Raise();
    }

    void Apply(Entrance way, float part)
    {
        var (offset, scale, opacity) = way.At(part);
        Element.Enter(offset, scale, opacity);
    }
}
