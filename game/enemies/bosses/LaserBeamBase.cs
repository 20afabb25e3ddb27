/// <summary>A beam that goes on until it meets something, and hurts a hero who stands in it several times a second. How it is drawn differs.</summary>
public abstract class LaserBeamBase : Component
{
    public float MaxLength = 45;

    /// <summary>Of the strip in which it is seen to hurt.</summary>
    public float width = 2.2f;

    /// <summary>What stops it: heroes, and whatever one can hide behind.</summary>
    public int layerMask = 1 << WorldLayers.LocalHero | WarningLine.Cover;

    /// <summary>Exactly those are hurt.</summary>
    public DamageTarget damageTarget = DamageTarget.PLAYER;

    public float damageFrequency = 0.2f;

    /// <summary>Seconds since the last hit, counted while it meets something.</summary>
    public float damageTimer;

    /// <summary>Of one hit.</summary>
    public float Damage { get; set; } = 100;

    /// <summary>How far it comes by now.</summary>
    protected virtual float Range => MaxLength;

    /// <summary>Seconds for which it only shows where it is.</summary>
    public virtual float HarmlessTime => 0;

    protected virtual bool IsHarmless => false;

    protected abstract void Show(float length);

    protected override void OnFrame()
    {
        var isStopped = App.Physics.Ray(Place.Position, Place.Forward, out var hit, Range, layerMask, withTriggers: true);
        Show(isStopped ? hit.Distance : Range);
        if (!isStopped || IsHarmless) return;
        damageTimer += App.Time.Delta;
        if (damageTimer <= damageFrequency) return;
        damageTimer = 0;
        if (hit.Collider.Get<IDamageable>() is { } target && target.DamageTarget == damageTarget) target.TakeDamage(new Damage(Damage, damageTarget));
    }
}
