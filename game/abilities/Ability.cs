/// <summary>An ability of a hero, built on the hero from its definition.</summary>
public class Ability : Component
{
    public HeroUnit owner = null!;
    public AbilityData data = null!;

    /// <summary>What the hero's items make of the ability.</summary>
    public float AttributeDamageMultiplier { get; set; } = 1;

    public float AttributeStatusDamageMultiplier { get; set; } = 1;
    public float AttributeStatusChanceAddition { get; set; }
    public float AttributeStatusDurationAddition { get; set; }
}
