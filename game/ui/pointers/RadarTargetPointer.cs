/// <summary>Flashes up where the radar has found an enemy. It is lent from a pool, and gives itself back.</summary>
public sealed class RadarTargetPointer : TargetPointerBase
{
    /// <summary>
    /// Made disabled, and Activate enables it each time it is lent.
    /// </summary>
    public static readonly Template Template =
        MakeTemplate("Radar Pointer", Color.Hex("#FF4D5E").Times(1.3f), () => new RadarTargetPointer { IsEnabled = false });

    public float forwardOffset = 11.5f;
    public int pulses = 1;
    public float fullFadeValue = 0.8f, fadeTime = 0.5f, fadeWaitTime = 1, fadeStartDelayTime = 0.2f;
    public Vector3 punchVector = new(0.5f);
    public float punchDuration = 0.3f, punchElasticity = 0.2f;
    public int punchVibration = 1;
    public float distanceCheckerTimer, distanceCheckerTimerInterval = 0.2f;

    /// <summary>
    /// LookAtPoint has to be set before this, as Appear turns the arrow to it at once.
    /// </summary>
    public void Activate()
    {
        IsEnabled = true;
        StartRoutine(Appear());
    }

    public void Deactivate() => Rest();

    /// <summary>The enemy is near enough to be seen.</summary>
    public void KillPointer()
    {
        // The routine has to stop first, or Appear would go on to its own Deactivate and give the
        // same pointer back twice.
        StopRoutines();
        sprite.StopTweens();
        sprite.Opacity = 0;
        Rest();
    }

    protected override void Follow(Vector3 hero)
    {
        var way = (LookAtPoint - Place.Position) with { Y = 0 };
        // Each frame closes only a part of the angle that is left, about a sixtieth at 60 frames a
        // second. The limit of 1 keeps a long frame from turning too far.
        if (way.LengthSquared() > 1e-6f) Place.Rotation = Quaternion.Slerp(Place.Rotation, Turn.Towards(way), MathF.Min(1, App.Time.Delta));
        GoBeside(hero, LookAtPoint, forwardOffset);
        distanceCheckerTimer += App.Time.Delta;
        if (distanceCheckerTimer < distanceCheckerTimerInterval) return;
        distanceCheckerTimer = 0;
        // Measured from the arrow, not from the hero: with the arrow 11.5 ahead and a limit of 20,
        // it goes when the enemy is roughly 31.5 from the hero.
        if (Vector3.Distance(Place.Position, LookAtPoint) < fadeOutDistance) KillPointer();
    }

    /// <summary>
    /// Both ways out end here. The manager may already be gone, and then the pointer is just
    /// switched off.
    /// </summary>
    void Rest()
    {
        (IsEnabled, pointerVisible) = (false, false);
        BattleManager.Instance.OrNone()?.ReturnRadarPointerToPool(this);
    }

    IEnumerator<Wait> Appear()
    {
        // It has been somewhere else before, and turns only slowly.
        Place.LookAt(LookAtPoint with { Y = Place.Position.Y });
        yield return Wait.Seconds(fadeStartDelayTime);
        pointerVisible = true;
        // With the default values one pulse takes 0.5 + 1 + 0.5 = 2 s, after the 0.2 s of delay.
        for (var pulse = 0; pulse < pulses; pulse++)
        {
            Place.PunchScale(punchVector, punchDuration, punchVibration, punchElasticity);
            yield return Wait.For(sprite.FadeTo(fullFadeValue, fadeTime));
            yield return Wait.Seconds(fadeWaitTime);
            yield return Wait.For(sprite.FadeTo(0, fadeTime));
        }
        Deactivate();
    }
}
