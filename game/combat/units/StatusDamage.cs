using System.Text.Json;

namespace Corvane;

/// <summary>A status that a hit brings along. Its members are keys of what is sent.</summary>
public sealed class StatusDamage(UnitStatus status, float time, float damagePerSecond, DamageTarget targetType)
{
    static readonly JsonSerializerOptions json = new() { IncludeFields = true };

    public UnitStatus status = status;
    public float time = time;
    public float damagePerSecond = damagePerSecond;
    public DamageTarget targetType = targetType;

    public StatusDamage() : this(UnitStatus.NONE, 0, 0, DamageTarget.NONE) { }

    public string ToJson() => JsonSerializer.Serialize(this, json);
}
