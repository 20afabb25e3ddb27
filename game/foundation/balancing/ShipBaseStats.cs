/// <summary>The stats of a hero class that are the same at every level. The four of guns count only while it wears no gun of its own.</summary>
public sealed class ShipBaseStats : Definition
{
    /// <summary>Without any armour every hit counts in full.</summary>
    public float baseArmor = 1;

    public float baseShieldRegen;

    /// <summary>Percent of the normal speed.</summary>
    public float baseAttackSpeed = 100;

    /// <summary>Chances from 0 to 100.</summary>
    public float baseCritChance, baseDodgeChance, baseLuckyHitChance;

    public float baseMovementSpeed = 30;

    /// <summary>The factor of a critical hit.</summary>
    public float baseCritDamage = 1.5f;

    public float baseFireRate = 3, baseRange = 30, baseReloadTime = 1.5f, baseClipSize = 12;
}
