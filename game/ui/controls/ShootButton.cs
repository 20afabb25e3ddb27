/// <summary>The button that fires the hero's gun for as long as it is held. All fire buttons share one state.</summary>
public sealed class ShootButton : Component
{
    /// <summary>The gun fires.</summary>
    public static bool isHeldDown;

    /// <summary>A finger is on the button.</summary>
    public static bool tryingToHold;

    /// <summary>Seconds after a release in which the button cannot be held again, and how many of them are over.</summary>
    public static float shootButtonDelay = 0.5f, shootButtonTimer = 1;

    /// <summary>Holds the button for good.</summary>
    public bool simulateHolding;

    /// <summary>Raised in every frame in which the button is held.</summary>
    public static event Action? shootButtonPressed;

    static bool CanHold => shootButtonTimer >= shootButtonDelay;

    public void OnButtonUp()
    {
        Pull(false);
        if (CanHold) shootButtonTimer = 0;
    }

    protected override void OnCreated() => (isHeldDown, tryingToHold, shootButtonTimer) = (false, false, 1);

    protected override void OnTouchDown(Finger finger) => tryingToHold = true;

    protected override void OnFrame()
    {
        if (simulateHolding) tryingToHold = true;
        if (!CanHold) shootButtonTimer += App.Time.Delta;
        else if (tryingToHold)
        {
            Pull(true);
            shootButtonPressed.Raise();
        }
    }

    protected override void OnTouchUp(Finger finger) => LetGo();

    /// <summary>A display that is closed under the finger does not fire on.</summary>
    protected override void OnDisabled() => LetGo();

    void LetGo()
    {
        if (!tryingToHold) return;
        tryingToHold = false;
        OnButtonUp();
    }

    static void Pull(bool isHeld)
    {
        isHeldDown = isHeld;
        HeroManager.localHero.OrNone()?.heroShooting.ShootingHeld = isHeld;
    }
}
