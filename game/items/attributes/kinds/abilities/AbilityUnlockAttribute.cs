/// <summary>Says that an ability comes with the item.</summary>
public sealed class AbilityUnlockAttribute : AbilityItemAttribute
{
    public override string GetDescription(float modifier) => Describe("AbilityUnlockItemAttribute", ("TITLE", AbilityData.GetValue(ability!.GetTitle())));
}
