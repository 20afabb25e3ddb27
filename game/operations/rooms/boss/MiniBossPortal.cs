/*
 * Runs the pillar from the first touch to the open chest. Build makes it with or without a touch
 * action, and Activate answers that touch by starting the room's fight after a short delay. Once
 * the fight is won, FinalRoom calls Break with two callbacks, and one long routine then switches
 * cameras, swaps the pillar for its broken form, drops the chest and opens it. The prizes are paid
 * while the chest is still in view, and the exit door comes only at the very end. Main camera and
 * isBreaking change together, so that a pillar destroyed midway can give the view back.
 */
using Corvane.UI;

/// <summary>
/// The pillar at the end of a floor. In rooms without a boss one touches it to begin. When the fight is won it breaks, and the chest falls out of the sky,
/// opens, and throws the prizes about.
/// </summary>
public sealed class MiniBossPortal : InteractiveItem
{
    const float PadRadius = 7.5f;

    /// <summary>
    /// Build leaves it empty. Without it a touch still shows and sounds, but begins no fight.
    /// </summary>
    public MiniBossRoom? room;

    public SoundData? activeSFX = Sound("pillar_wakes"), breakSFX = Sound("pillar_breaks"), chestOpenSFX = Sound("chest_opens"),
        hitGroundSFX = Sound("chest_lands"), fallingSFX = Sound("chest_falls"), buildupSFX = Sound("pillar_trembles");

    public SceneObject activateParticleSystem = null!, smokePS1 = null!, smokePS2 = null!, beamFX = null!, chestOpenSmokePS = null!, chestHitGroundPS = null!;
    public SceneObject brokenPillar = null!, defaultPillar = null!, chestObject = null!, chestLidLeft = null!, chestLidRight = null!;

    /// <summary>What shines out of the open chest.</summary>
    public SceneObject treasureFX = null!;

    public CameraRig chestCam = null!, pillarCam = null!;
    public CameraShake chestCamShake = null!, pillarCamShake = null!;
    public Vector3 startPosition = new(0, 70, 0), endPosition = new(0, 1, 0);
    public Vector3 chestLidLeftStartPosition = new(-1.9f, 3.2f, 0), chestLidRightStartPosition = new(1.9f, 3.2f, 0),
        chestLidLeftEndPosition = new(-5, 2.4f, 0), chestLidRightEndPosition = new(5, 2.4f, 0);
    /// <summary>
    /// The fall and the trembling are waited for by these same values, so sound and picture stay
    /// together. The lids are not: the prizes come 1 second after they start to open, whatever
    /// openLidTime says.
    /// </summary>
    public float fallTime = 1, openLidTime = 1, breakTime = 1;
    public Place LootChestSpawnTransform = null!;
    public SphereCollider triggerCollider = null!;
    public bool activated;

    /// <summary>
    /// True while the main camera is switched off for the breaking.
    /// </summary>
    bool isBreaking;

    public SphereCollider TriggerCollider => triggerCollider;

    internal static SceneObject Build(bool isPad)
    {
        var portal = new MiniBossPortal { triggerCollider = new SphereCollider { Radius = PadRadius, Centre = new(0, 1.5f, 0), IsTrigger = true },
            UsesInteractiveButton = true, InteractionIsEnabled = isPad };
        var touch = new InteractiveAction { title = "TouchPillar", icon = Icons.Blades };
        touch.action.Bind(portal.Activate);
        // Without a pad there is no action and interaction is off, so the pillar only waits to be
        // broken.
        if (isPad) portal.Actions.Add(touch);
        var built = new SceneObject("Pillar", portal.triggerCollider, portal) { Layer = WorldLayers.Zones };
        PillarLooks.Dress(built, portal);
        return built;
    }

    /// <summary>Begins the fight, once.</summary>
    public void Activate()
    {
        if (activated) return;
        activated = true;
        InteractionIsEnabled = false;
        ActionManager.RemoveItem(this);
        activateParticleSystem.IsActive = true;
        activeSFX?.PlaySound();
        // The room is looked up when the delay has passed, so one that is gone by then is not
        // started.
        this.PerformActionAfterDelay(() => room.OrNone()?.Initialize(), 0.2f);
    }

    /// <summary>
    /// The prize callback, though second here, runs first: about 9 seconds in, against 15 for the
    /// other.
    /// </summary>
    public void Break(Action? completeAction, Action? spawnPrizeAction) => StartRoutine(BreakOpen(completeAction, spawnPrizeAction));

    /// <summary>
    /// Brings back the whole pillar and a closed, hidden chest high above, with all effects off. It
    /// leaves activated as it is, so the pillar cannot be touched anew.
    /// </summary>
    public void ResetVisuals()
    {
        (brokenPillar.IsActive, defaultPillar.IsActive, chestObject.IsActive) = (false, true, false);
        (chestObject.Place.LocalPosition, chestLidLeft.Place.LocalPosition, chestLidRight.Place.LocalPosition) =
            (startPosition, chestLidLeftStartPosition, chestLidRightStartPosition);
        chestLidLeft.Place.LocalRotation = chestLidRight.Place.LocalRotation = Quaternion.Identity;
        foreach (var effect in (ReadOnlySpan<SceneObject>)[smokePS1, smokePS2, chestOpenSmokePS, chestHitGroundPS, beamFX, activateParticleSystem, treasureFX])
            effect.IsActive = false;
    }

    /// <summary>Whoever leaves in the middle of it sees the hero again.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (isBreaking) MainCameraManager.Instance.OrNone()?.SetMainCameraEnabled(true);
    }

    /// <summary>
    /// With the default times the pillar breaks after 3 seconds, the chest falls from 5.8 to 6.8
    /// and opens at 8.2, the prizes come at 9.2, the main camera returns at 12.2 and the last
    /// callback runs at 15.2.
    /// </summary>
    IEnumerator<Wait> BreakOpen(Action? completeAction, Action? spawnPrizeAction)
    {
        ResetVisuals();
        yield return Wait.Seconds(1);

        // Set only now, since in the first second the main camera is still on and there is nothing
        // to give back.
        isBreaking = true;
        MainCameraManager.Instance.OrNone()?.SetMainCameraEnabled(false);
        pillarCam.IsEnabled = true;
        yield return Wait.Seconds(1);
        pillarCamShake.ShakeCamera(breakTime, 1.6f, 2.5f);
        beamFX.IsActive = true;
        buildupSFX?.PlaySound();
        yield return Wait.Seconds(breakTime);
        breakSFX?.PlaySound();
        smokePS1.IsActive = smokePS2.IsActive = brokenPillar.IsActive = true;
        // The whole pillar goes in the same step in which the broken one and the smoke appear, so
        // the swap is not seen.
        defaultPillar.IsActive = activateParticleSystem.IsActive = false;
        yield return Wait.Seconds(1.4f);

        (pillarCam.IsEnabled, chestCam.IsEnabled) = (false, true);
        yield return Wait.Seconds(1.4f);
        chestObject.Place.LocalPosition = startPosition;
        chestObject.IsActive = true;
        chestObject.Place.LocalMoveTo(endPosition, fallTime).Ease(Ease.InQuad);
        fallingSFX?.PlaySound();
        yield return Wait.Seconds(fallTime);
        hitGroundSFX?.PlaySound();
        chestCamShake.ShakeCamera(0.2f, 2, 3);
        chestObject.Place.PunchScale(new(0.2f, -0.3f, 0.2f), 0.5f, vibrato: 4);
        chestOpenSmokePS.IsActive = chestHitGroundPS.IsActive = true;
        yield return Wait.Seconds(1.4f);

        chestOpenSFX?.PlaySound();
        treasureFX.IsActive = true;
        Open(chestLidLeft.Place, chestLidLeftStartPosition, chestLidLeftEndPosition, 78);
        Open(chestLidRight.Place, chestLidRightStartPosition, chestLidRightEndPosition, -78);
        yield return Wait.Seconds(1);
        // The chest camera stays on for 3 more seconds, so that the prizes are seen flying out.
        spawnPrizeAction?.Invoke();
        yield return Wait.Seconds(3);

        isBreaking = false;
        MainCameraManager.Instance.OrNone()?.SetMainCameraEnabled(true);
        chestCam.IsEnabled = false;
        yield return Wait.Seconds(3);
        completeAction?.Invoke();
    }

    void Open(Place lid, Vector3 from, Vector3 to, float angle)
    {
        lid.LocalPosition = from;
        lid.LocalMoveTo(to, openLidTime).Ease(Ease.OutBack);
        lid.LocalTurnTo(Turn.Euler(0, 0, angle), openLidTime).Ease(Ease.OutBack);
    }

    /// <summary>
    /// Static, because the field initializers above call it. An unknown id may give null, so each
    /// sound is played with a null check.
    /// </summary>
    static SoundData? Sound(string id) => App.Definitions.Find<SoundData>(id);
}
