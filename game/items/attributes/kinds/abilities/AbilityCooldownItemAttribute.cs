/// <summary>Makes an ability ready sooner, by whole seconds.</summary>
public sealed class AbilityCooldownItemAttribute() : RolledAbilityAttribute(3, 6)
{
    /// <summary>
    /// AttributeManager calls this for its sums and products, so whoever reads them through it gets
    /// the number from GetWholeValue and not the inherited one.
    /// </summary>
    public override float GetValue(float modifier) => GetWholeValue(modifier);
    public override string GetDescription(float modifier) =>
        Describe("AbilityCooldownItemAttribute", ("TITLE", ability!.GetTitle()), ("TIME", GetValue(GetValue(modifier))));
    public override string GetShortDescription(float modifier) => Describe("AbilityCooldownItemAttributeShort", ("TIME", GetValue(GetValue(modifier))));
}
