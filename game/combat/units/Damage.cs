using System.Text.Json;

namespace Corvane;

/// <summary>One hit. Everybody who handles it holds the same record, and some change it on the way. Its members are keys of what is sent.</summary>
public sealed class Damage(float damage, DamageTarget damageTarget, bool crit = false, bool luckyHit = false, DamageSource source = DamageSource.NONE)
{
    static readonly JsonSerializerOptions json = new() { IncludeFields = true };

    public float value = damage;
    public bool crit = crit;
    public bool luckyHit = luckyHit;
    public DamageSource source = source;
    public DamageTarget damageTarget = damageTarget;

    public Damage() : this(0, DamageTarget.NONE) { }

    /// <summary>Changes this very hit, and returns it.</summary>
    public Damage Mulitply(float multiplier)
    {
        value *= multiplier;
        return this;
    }

    /// <summary>Raises the hit by what the local hero deals to a receiver in this state. Receivers on the enemy's side call it first.</summary>
    public void ProcessReceive(IDamageable receiver) => throw new NotImplementedException();

    public string ToJson() => JsonSerializer.Serialize(this, json);
}
