/// <summary>Something comes down on the aim and bursts there. What lies there for a moment first shakes the ground at its landing too.</summary>
public abstract class FallingAbility : TargetAbility
{
    /// <summary>What falls; it ends by itself.</summary>
    public Template bombPrefab = null!;

    /// <summary>What its landing does to the ground.</summary>
    public Template? crackedGroundFX;

    public Template explosionFX = null!;

    /// <summary>Of the landing, and of what lies there until it bursts.</summary>
    public SoundData? hitGroundSFX, afterHitSFX;

    /// <summary>Seconds from the cast to the landing, and to the burst.</summary>
    public float landingTime = 0.1f, explosionTime = 1;

    /// <summary>What the burst does to the camera: for how long, how far, how fast.</summary>
    public (float Duration, float Amplitude, float Frequency) shake = (0.8f, 3, 2);

    protected FallingAbility() => (initialSFX, releaseSFX, animationData) = (Sound("ability_aim"), Sound("something_falls"), AbilityMoves.Call);

    protected override void Strike(Vector3 aim, int count)
    {
        bombPrefab.Create(aim, Quaternion.Identity);
        if (crackedGroundFX is not null) this.PerformActionAfterDelay(() => Land(aim), landingTime);
        this.PerformActionAfterDelay(() => Explode(aim), explosionTime);
    }

    /// <summary>Hits all who stand where the mark lay.</summary>
    protected virtual void Burst(Vector3 aim) => Blast(aim, targetRadius, RollHit());

    void Land(Vector3 aim)
    {
        Shake(0.3f, 2, 1);
        hitGroundSFX?.PlaySound(aim);
        afterHitSFX?.PlaySound(aim);
        crackedGroundFX!.Create(aim, Quaternion.Identity);
    }

    void Explode(Vector3 aim)
    {
        Shake(shake.Duration, shake.Amplitude, shake.Frequency);
        finishSFX?.PlaySound(aim);
        explosionFX.Create(aim, Quaternion.Identity);
        Burst(aim);
    }
}
