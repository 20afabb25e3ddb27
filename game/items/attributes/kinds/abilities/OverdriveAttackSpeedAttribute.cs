/// <summary>The gun that is put down fires faster.</summary>
public sealed class OverdriveAttackSpeedAttribute() : RolledAbilityAttribute(0.01f, 10)
{
    /// <summary>
    /// Rounds before the cast, which would only cut off the fraction: a value of 1.239 reads 124,
    /// not 123.
    /// </summary>
    public override string GetDescription(float modifier) =>
        Describe("OverdriveAttackSpeedAttribute", ("TITLE", ability!.GetTitle()), ("MULTIPLIER", (int)MathF.Round(GetValue(modifier) * 100)));
    public override void ApplyAttribute(Ability ability, float modifier) => ((Overdrive)ability).attributeAttackSpeedMultiplier += GetValue(modifier);
    /// <summary>
    /// Works the value out again from the modifier, which ActiveAttribute keeps unchanged.
    /// </summary>
    public override void ClearAttribute(Ability ability, float modifier) => ((Overdrive)ability).attributeAttackSpeedMultiplier -= GetValue(modifier);
}
