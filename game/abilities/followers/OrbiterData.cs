/// <summary>What circles a hero, and what it does to those whom it meets.</summary>
public sealed class OrbiterData : Definition
{
    /// <summary>Of an <see cref="OrbiterObject"/>.</summary>
    public required Template orb;

    /// <summary>Factors on the hero's damage.</summary>
    public float damage = 1, statusDamage;

    public float statusEffectTime;
    public UnitStatus status;
}
