/// <summary>The fire shield gives more armour.</summary>
public sealed class FireShieldArmourMultiplierAttribute : AbilityItemAttribute
{
    public float armourMultiplier;

    public override string GetDescription(float modifier) =>
        Describe("FireShieldArmourMultiplierAttribute", ("TITLE", ability!.GetTitle()), ("VALUE", armourMultiplier * 100));
    public override string GetMinMaxDescription() => "0 - 0";
    /// <summary>
    /// The modifier is not used, so each roll adds the same. Bonuses add up: 0.25 and 0.5 make
    /// 0.75. The ability that is set must be a FireShield, or the cast throws.
    /// </summary>
    public override void ApplyAttribute(Ability ability, float modifier) => ((FireShield)ability).attributeArmourdMultiplier += armourMultiplier;
    public override void ClearAttribute(Ability ability, float modifier) => ((FireShield)ability).attributeArmourdMultiplier -= armourMultiplier;
}
