/// <summary>The fire shield gives more shield.</summary>
public sealed class FireShieldShieldMultiplierAttribute : AbilityItemAttribute
{
    public float shieldMultiplier;

    public override string GetDescription(float modifier) =>
        Describe("FireShieldShieldMultiplierAttribute", ("TITLE", ability!.GetTitle()), ("VALUE", shieldMultiplier * 100));
    public override string GetMinMaxDescription() => "0 - 0";
    /// <summary>
    /// Adds to what other attributes have given, so that ClearAttribute can take back just this
    /// share. That holds only while shieldMultiplier keeps the value it had when it was applied.
    /// </summary>
    public override void ApplyAttribute(Ability ability, float modifier) => ((FireShield)ability).attributeShieldMultiplier += shieldMultiplier;
    public override void ClearAttribute(Ability ability, float modifier) => ((FireShield)ability).attributeShieldMultiplier -= shieldMultiplier;
}
