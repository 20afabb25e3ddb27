/// <summary>Gives the hero an ability.</summary>
public class AbilityAssignAttribute : ItemAttribute
{
    public AbilityData? ability;

    /// <summary>Raised whenever such an attribute gives the local hero an ability.</summary>
    public static Action<AbilityData>? OnAbilityAssignAttributeApplied;

    public override string GetDescription(float modifier) => ability?.GetDescription() ?? "";
}
