/// <summary>The gun that is put down stands longer.</summary>
public sealed class OverdriveDurationAttribute() : RolledAbilityAttribute(1, 20)
{
    public override float GetValue(float modifier) => GetWholeValue(modifier);
    public override string GetDescription(float modifier) =>
        Describe("OverdriveDurationAttribute", ("TITLE", ability!.GetTitle()), ("QUANTITY", GetWholeValue(modifier)));
    /// <summary>
    /// Adds the whole number that the description names: if it says 5, the change grows by 5.
    /// Clearing subtracts the same number, so both have to go through GetValue.
    /// </summary>
    public override void ApplyAttribute(Ability ability, float modifier) => ((Overdrive)ability).attributeDurationChange += GetValue(modifier);
    public override void ClearAttribute(Ability ability, float modifier) => ((Overdrive)ability).attributeDurationChange -= GetValue(modifier);
}
