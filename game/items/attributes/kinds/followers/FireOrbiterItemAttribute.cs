/// <summary>The same with fires that burn hotter.</summary>
public sealed class FireOrbiterItemAttribute : OrbiterChangeItemAttribute
{
    public float damagePercentage;
    public ModifierType modifierType = ModifierType.Additive;

    public override string GetDescription(float modifier) =>
        Describe("FireOrbiterItemAttribute", ("VALUE", AbilityData.GetPercentageValue(damagePercentage * 100, modifierType)));
    /// <summary>
    /// The base class gives an empty short text; here the full one is repeated.
    /// </summary>
    public override string GetShortDescription(float modifier) => GetDescription(modifier);
    /// <summary>
    /// Only reports the number; the ring itself is still set up and reset by the inherited apply
    /// and clear.
    /// </summary>
    public override float GetValue(float modifier) => damagePercentage;
}
