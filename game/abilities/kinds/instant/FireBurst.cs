/// <summary>Sets the first three on fire whom its ring reaches.</summary>
public sealed class FireBurst : RingAbility
{
    const float BurnTime = 10;

    /// <summary>
    /// Static fields are filled in the order written, and burst comes after this one. It is read
    /// inside the lambda, which must not run before then.
    /// </summary>
    public static readonly Template Template = Make("Fire Burst", () => new FireBurst
    {
        mostTargets = 3, explosionFX = burst, initialSFX = Sound("ability_charge"), releaseSFX = Sound("explosion"), animationData = AbilityMoves.Spread,
    });

    static readonly Template burst = ZoneTemplates.Blast("Fire Burst Blast", () => Effects.Explosion(4, Color.Hex("#FF7A33")), ZoneCues.Fire);

    protected override void Strike(Unit unit)
    {
        unit.TakeDamage(RollHit(data.damageMultiplier));
        // Rolled anew, so the burn can differ from the hit above.
        unit.SetStatus(new StatusDamage(UnitStatus.BURNED, BurnTime, RollHit(data.damageMultiplier).value, DamageTarget.ALL));
    }
}
