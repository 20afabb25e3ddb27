/// <summary>Gives the hero an ability.</summary>
public class AbilityAssignAttribute : ItemAttribute
{
    public AbilityData? ability;

    public override string GetDescription(float modifier) => ability?.GetDescription() ?? "";
}
