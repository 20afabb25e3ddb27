/// <summary>Gives the hero an ability, in the slot in which the player carries its artifact.</summary>
public class AbilityAssignAttribute : ItemAttribute
{
    public AbilityData? ability;

    public static event Action<AbilityData>? OnAbilityAssignAttributeApplied;

    public override string GetDescription(float modifier) => ability?.GetDescription() ?? "";

    public override void ApplyAttribute(HeroUnit hero, float modifier)
    {
        if (ability is null || ArtifactManager.GetIndexOfAbility(ability) is not (>= 0 and var slot)) return;
        hero.heroAbilities.ConstructAbility(ability.id, slot);
        OnAbilityAssignAttributeApplied.Raise(ability);
    }

    public override void ClearAttribute(HeroUnit hero, float modifier)
    {
        if (ability is not null) hero.heroAbilities.TryDestroyAbility(ability.id);
    }
}
