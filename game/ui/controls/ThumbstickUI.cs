/// <summary>
/// The stick that moves the hero: its base appears where the thumb comes down and follows when it goes too far. One finger steers at a time.
/// It keeps its last way after the release, so that the hero can slide to a halt.
/// </summary>
public sealed class ThumbstickUI : UIPanel
{
    const float MoveTime = 0.2f;

    /// <summary>Screens less wide than this are tablets.</summary>
    const float TabletRatio = 1.35f;

    public static ThumbstickUI Instance { get; private set; } = null!;

    public bool TouchEnabled;

    /// <summary>The base, the knob below the finger, and the arrow around the base that points where the stick is pushed.</summary>
    public Element holder = null!, thumbstick = null!, directionalImage = null!;

    /// <summary>The push that counts as full, in units of the canvas.</summary>
    public float thumbstickMaxMagnitude = 110;

    /// <summary>The part of it that moves nobody yet.</summary>
    public float deadzoneMagnitudePercentage = 0.1f;

    /// <summary>How far beyond the full push the base begins to follow, and how fast it does.</summary>
    public float dragOverMaxMag, overMaxSmoothing = 1;

    /// <summary>Seconds after the release until the stick fades out.</summary>
    public float fadeTime = 1;

    /// <summary>Where the base may stand: size and middle, measured on this element, on phones and on tablets.</summary>
    public Vector2 defaultColSize, defaultColOffset, tabletColSize, tabletColOffset;

    /// <summary>The base never moves.</summary>
    public bool lockJoystick;

    /// <summary>Fingers do nothing.</summary>
    public bool useKeys;

    float fadeTimer;

    /// <summary>The last point touched, in units of this element.</summary>
    public Vector2 thumbstickPos { get; private set; }

    /// <summary>How far the knob is from the base, at most <see cref="thumbstickMaxMagnitude"/>.</summary>
    public float currentMag { get; private set; }

    /// <summary>Where the stick points, of length 1, with y going up.</summary>
    public Vector2 NormalizedVector { get; internal set; }

    /// <summary>How far it is pushed, from 0 to 1.</summary>
    public float CurrentMagPercentage { get; internal set; }

    public bool ExceededDeadZone => CurrentMagPercentage > deadzoneMagnitudePercentage;

    /// <summary>The area in which the base may stand.</summary>
    Rect Col
    {
        get
        {
            var screen = App.Canvas.ScreenSize;
            var isTablet = screen.X / screen.Y < TabletRatio;
            var (size, middle) = isTablet ? (tabletColSize, tabletColOffset) : (defaultColSize, defaultColOffset);
            return new Rect(middle - size / 2, size);
        }
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnStart()
    {
        base.OnStart();
        // A stick that nobody brings in and out is there from the start.
        TouchEnabled = Get<ViewElement>() is not { } view || view.IsShown && !view.IsMoving;
        Get<Element>()!.IsTouchable = true;
    }

    protected override void OnInAnimationsFinished()
    {
        base.OnInAnimationsFinished();
        TouchEnabled = true;
    }

    protected override void OnOutAnimationsStart()
    {
        base.OnOutAnimationsStart();
        LetGo();
        TouchEnabled = false;
    }

    protected override void OnDisabled() => LetGo();

    protected override void OnTouchDown(Finger finger)
    {
        if (useKeys || !TouchEnabled || !Controls.instance.Exists() || Controls.instance.controlPointerID != Controls.NoPointer) return;
        fadeTimer = 0;
        FadeTo(1, 0);
        Controls.instance.controlPointerID = finger.Id;
        Controls.instance.touchOnThumbstick = true;

        thumbstickPos = Get<Element>()!.FromPixels(finger.PressedAt);
        thumbstick.Position = thumbstickPos;
        if (!lockJoystick) holder.Position = Col.Nearest(thumbstickPos);
        var distance = Measure();
        if (!lockJoystick && distance > thumbstickMaxMagnitude) holder.Position = FullPushFromKnob;
        Follow();
    }

    protected override void OnDrag(Finger finger)
    {
        if (!Steers(finger)) return;
        thumbstickPos = Get<Element>()!.FromPixels(finger.Position);
        thumbstick.Position = thumbstickPos;
        var distance = Measure();
        if (!lockJoystick && distance > thumbstickMaxMagnitude + dragOverMaxMag)
            holder.Position = Vector2.Lerp(holder.Position, FullPushFromKnob, Math.Clamp(App.Time.Delta * overMaxSmoothing, 0, 1));
        Follow();
    }

    protected override void OnTouchUp(Finger finger)
    {
        if (!Steers(finger)) return;
        LetGo();
        fadeTimer = fadeTime;
    }

    protected override void OnFrame()
    {
        if (fadeTimer <= 0) return;
        fadeTimer -= App.Time.Delta;
        if (fadeTimer <= 0) FadeTo(0, MoveTime);
    }

    /// <summary>Where the base has to be for the knob to be pushed as far as it goes.</summary>
    Vector2 FullPushFromKnob => thumbstick.Position - new Vector2(NormalizedVector.X, -NormalizedVector.Y) * thumbstickMaxMagnitude;

    bool Steers(Finger finger) => !useKeys && TouchEnabled && Controls.instance.Exists() && finger.Id == Controls.instance.controlPointerID;

    /// <summary>Reads the push off the knob and the base, and gives back their distance.</summary>
    float Measure()
    {
        var way = thumbstick.Position - holder.Position;
        var distance = way.Length();
        currentMag = MathF.Min(distance, thumbstickMaxMagnitude);
        CurrentMagPercentage = currentMag / thumbstickMaxMagnitude;
        NormalizedVector = distance <= 1e-5f ? default : new Vector2(way.X, -way.Y) / distance;
        directionalImage.Place.LocalRotation = Turn.Euler(0, 0, 90 - MathF.Atan2(NormalizedVector.Y, NormalizedVector.X) * 180 / MathF.PI);
        directionalImage.Opacity = CurrentMagPercentage;
        return distance;
    }

    void Follow() => directionalImage.Position = holder.Position;

    void LetGo()
    {
        if (Controls.instance.Exists()) (Controls.instance.controlPointerID, Controls.instance.touchOnThumbstick) = (Controls.NoPointer, false);
        thumbstick.MoveTo(holder.Position, MoveTime).Ease(Ease.OutBack);
        directionalImage.FadeTo(0, MoveTime);
    }

    void FadeTo(float opacity, float seconds)
    {
        foreach (var part in (ReadOnlySpan<Element>)[holder, thumbstick, directionalImage])
        {
            part.StopTweens();
            if (seconds > 0) part.FadeTo(opacity, seconds);
            else part.Opacity = opacity;
        }
    }
}
