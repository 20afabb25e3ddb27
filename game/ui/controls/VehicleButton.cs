/*
 * Turns the state of the local hero's super into one picture per frame: OnFrame chooses between
 * ride, cooldown, charge and free roam, and Show applies the choice to ring, icon, glow and label.
 * Lifting the finger starts or ends a ride through the hero. OnReady adds a sound and a punch when
 * SuperManager raises its event.
 */
using Corvane.UI;

/// <summary>Summons the vehicle, and shows how far its meter is, how long the ride still goes, and when the next one may begin.</summary>
public sealed class VehicleButton : Component
{
    /// <summary>The ring: a charge, a ride or a cooldown.</summary>
    public Dial fillImage = null!;

    public ImageBox icon = null!;
    public Label percentageLabel = null!;

    /// <summary>Light about a button that waits to be pressed.</summary>
    public Element glowPS = null!;

    public Color superColor = Style.Warm, coolDownColor = Style.Quiet, fullAlpha = Color.White, fadedAlpha = Color.White.WithAlpha(0.4f);
    public float fillTime = 0.2f;
    public SoundData? readySFX = App.Definitions.Find<SoundData>("vehicle_ready");

    /// <summary>
    /// The fill last given to the ring; -1 lies outside 0 to 1, so the first Show sets it.
    /// </summary>
    float shownFill = -1;

    protected override void OnCreated() => SuperManager.SE_SuperReady += OnReady;
    protected override void OnDestroyed() => SuperManager.SE_SuperReady -= OnReady;

    protected override void OnTouchUp(Finger finger)
    {
        if (HeroManager.localHero.OrNone() is not { } hero) return;
        // Ends a ride only outside vehicle mode and with a vehicle that roams freely; otherwise
        // the release asks for activation.
        if (!Game.InVehicleMode && hero.super is { IsActive: true, VehicleData.FreeRoam: true }) hero.DeactivateSuper();
        else hero.ActivateSuper();
    }

    protected override void OnFrame()
    {
        if (HeroManager.localHero.OrNone() is not { super: { VehicleData: not null } super } hero) return;
        // Adding 1 to both sides fits the label: 4 of 9 seconds left give 5/10, a half ring
        // labelled 5.
        if (super.IsActive) Show((super.TimeRemaining + 1) / (super.Duration + 1), Seconds(super.TimeRemaining, ""), superColor, isFull: false);
        else if (super.IsOnCooldown)
            Show((super.CooldownRemaining + 1) / (super.CooldownTime + 1), Seconds(super.CooldownRemaining, "s"), coolDownColor, isFull: false);
        else if (Game.InVehicleMode)
        {
            // Capped at 1 so that a surplus still counts as full. 45 of 60 give 0.75 and "75%"; an
            // empty or full ring has no label.
            var charge = MathF.Min(1, super.currentSuper / super.RequiredSuper);
            Show(charge, charge is 0 or 1 ? "" : NumberDisplay.Whole((int)(charge * 100), "%"), superColor, isFull: charge == 1, isSmooth: true);
        }
        else Show(hero.MayRoam ? 1 : 0, "", superColor, hero.MayRoam);
    }

    void Show(float fill, string label, Color color, bool isFull, bool isSmooth = false)
    {
        fillImage.Color = color;
        icon.Color = isFull ? fullAlpha : fadedAlpha;
        glowPS.IsHidden = !isFull;
        percentageLabel.Text = label;
        // An unchanged fill leaves the ring alone, or each frame would restart the smooth tween.
        if (fill == shownFill) return;
        shownFill = fill;
        fillImage.StopTweens();
        if (isSmooth) fillImage.ValueTo(fill, fillTime);
        else fillImage.Value = fill;
    }

    void OnReady()
    {
        readySFX?.PlaySound();
        Place.PunchScale(new Vector3(0.35f), 0.5f, vibrato: 4, elasticity: 0.5f);
    }

    /// <summary>
    /// The cast drops the fraction before 1 is added: 4.2 gives 5, and 0.3 gives 1.
    /// </summary>
    static string Seconds(float left, string unit) => NumberDisplay.Whole((int)left + 1, unit);
}
