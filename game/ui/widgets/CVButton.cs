namespace Corvane.UI;

/// <summary>
/// The game's button. It gives way under the finger, and after a click it is locked and dim for a while, so that nothing is bought twice.
/// Where one taps it again and again, switch <see cref="disableAfterClick"/> off. It goes by real time: screens are used while the game stands still.
/// </summary>
public sealed class CVButton : Button
{
    public enum AnimationMode { None, Scale }

    public AnimationMode animationMode = AnimationMode.Scale;
    public float scaleDownByPercent = 10;

    /// <summary>Seconds to give way, and to come back.</summary>
    public float duration = 0.1f;

    /// <summary>Whoever switches the object on, or opens its panel, enables the button too.</summary>
    public bool enableOnShow = true;

    public bool disableAfterClick = true;

    /// <summary>Seconds of the lock; 0 locks it until somebody enables it.</summary>
    public float disableAfterClickTime = 4;

    /// <summary>A disabled button is dim, with all that lies on it.</summary>
    public bool showDisabledAlpha = true;

    public float disabledAlpha = 0.5f;

    Vector3 originalScale;

    /// <summary>A press is under way that ends where the finger leaves the button.</summary>
    bool cancellable;

    Routine? lockOut;

    /// <summary>A click that counted; <see cref="Button.Clicked"/> comes before it, and may disable the button.</summary>
    public Signal OnButtonClickEvent { get; } = new();

    public Signal OnButtonDownEvent { get; } = new();
    public Signal OnButtonUpEvent { get; } = new();
    public Signal OnButtonPointerExitEvent { get; } = new();

    /// <summary>What gives way: the button itself, unless something else is set.</summary>
    public Place targetTransform { get => field ?? Place; set; } = null!;

    public void EnableButton() => Switch(true);
    public void DisableButton() => Switch(false);

    /// <summary>Whoever switches the button has the last word: a lock of its own that still runs does not undo it.</summary>
    public void Switch(bool isOn)
    {
        lockOut?.Stop();
        lockOut = null;
        Show(isOn);
    }

    public Vector3 GetScaledDownVector(Vector3 original) => original * (1 - scaleDownByPercent / 100);

    /// <summary>The panel of the button opens. A lock that was cut short ends here at the latest, but not that of the tutorial.</summary>
    public void ComeIntoView()
    {
        if ((enableOnShow || lockOut is not null) && Get<Element>() is not { IsTouchable: false }) EnableButton();
    }

    protected override void OnCreated() => originalScale = Place.LocalScale;

    protected override void OnEnabled() => ComeIntoView();

    protected override void OnTouchDown(Finger finger)
    {
        if (!IsInteractive) return;
        cancellable = true;
        Reset();
        ScaleTo(GetScaledDownVector(originalScale));
        OnButtonDownEvent.Raise();
    }

    protected override void OnTouchUp(Finger finger)
    {
        if (cancellable) ScaleTo(originalScale);
        cancellable = false;
        OnButtonUpEvent.Raise();
    }

    protected override void OnClick(Finger finger)
    {
        if (!IsInteractive) return;
        base.OnClick(finger);
        if (!IsInteractive || IsGone) return;
        if (disableAfterClick) lockOut = StartRoutine(LockOut());
        OnButtonClickEvent.Raise();
    }

    protected override void OnTouchExit(Finger finger)
    {
        if (!cancellable) return;
        cancellable = false;
        Reset();
        if (IsInteractive) OnButtonPointerExitEvent.Raise();
    }

    void Show(bool isOn)
    {
        IsInteractive = isOn;
        if (showDisabledAlpha && Get<Element>() is { } element) element.Opacity = isOn ? 1 : disabledAlpha;
    }

    IEnumerator<Wait> LockOut()
    {
        Show(false);
        if (disableAfterClickTime <= 0) yield break;
        yield return Wait.RealSeconds(disableAfterClickTime);
        lockOut = null;
        Show(true);
    }

    void ScaleTo(Vector3 scale)
    {
        if (animationMode == AnimationMode.Scale) targetTransform.ScaleTo(scale, duration).RealTime();
    }

    void Reset()
    {
        if (animationMode != AnimationMode.Scale) return;
        targetTransform.StopTweens();
        targetTransform.LocalScale = originalScale;
    }
}
