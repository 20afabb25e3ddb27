/// <summary>The last bullet of a clip leaves with a blast around the hero.</summary>
public sealed class ExplosionEmptyClipItemAttribute : OnEmptyClipItemAttribute
{
    public AttributeBlast blast = new();

    public override string GetDescription(float modifier) =>
        Describe("ExplosionEmptyClipItemAttribute", blast.Words(AbilityData.GetPercentageValue(blast.damageMultiplier * 100, ModifierType.None)));

    public override void ExecuteAttribute(object argument) => blast.SetOff((HeroUnit)argument);
}
