using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvane;

/// <summary>One hit. Everybody who handles it holds the same record, and some change it on the way. Its members are keys of what is sent.</summary>
public sealed class Damage(float damage, DamageTarget damageTarget, bool crit = false, bool luckyHit = false, DamageSource source = DamageSource.NONE)
{
    static readonly JsonSerializerOptions json = new() { IncludeFields = true };

    /// <summary>What the hero deals more to whom. The bonuses build on each other in this order.</summary>
    static readonly (UnitStatus Status, ModifierStatType Stat, float Weight)[] bonuses =
    [
        (UnitStatus.BURNED, ModifierStatType.Damage_To_Burned, 1),
        (UnitStatus.FROZEN, ModifierStatType.Damage_To_Frozen, 1),
        (UnitStatus.STUNNED, ModifierStatType.Damage_To_Stunned, 1),
        (UnitStatus.POISONED, ModifierStatType.Damage_To_Poisoned, 1),
        (UnitStatus.CURSED, ModifierStatType.Damage_To_Cursed, 1.2f),
    ];

    public float value = damage;
    public bool crit = crit;
    public bool luckyHit = luckyHit;
    public DamageSource source = source;
    public DamageTarget damageTarget = damageTarget;

    /// <summary>Where whoever dealt it stood, if that is known here: for those who measure fights.</summary>
    [JsonIgnore] public Vector3? origin;

    /// <summary>Fired by a gun. In a duel the opponent's device fires the same shot itself, and need not be told of this one.</summary>
    [JsonIgnore] public bool isShot;

    public Damage() : this(0, DamageTarget.NONE) { }

    /// <summary>Changes this very hit, and returns it.</summary>
    public Damage Mulitply(float multiplier)
    {
        value *= multiplier;
        return this;
    }

    /// <summary>Raises the hit by what the local hero deals to a receiver in this state. Receivers on the enemy's side call it first.</summary>
    public void ProcessReceive(IDamageable receiver)
    {
        if (HeroManager.localHero.OrNone()?.heroStats is not { } stats) return;
        foreach (var (status, stat, weight) in bonuses)
            if (receiver.HasStatus(status)) value += value * stats.GetHeroStat(stat) * weight;
        if (receiver is EnemyUnit { rarity: >= EnemyRarity.Pack }) value += value * stats.GetHeroStat(ModifierStatType.Damage_To_Elites);
    }

    public string ToJson() => JsonSerializer.Serialize(this, json);
}
