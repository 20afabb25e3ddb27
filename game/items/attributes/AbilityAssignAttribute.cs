/// <summary>Gives the hero an ability, in the slot in which the player carries its artifact.</summary>
public class AbilityAssignAttribute : ItemAttribute
{
    public AbilityData? ability;

    public static event Action<AbilityData>? OnAbilityAssignAttributeApplied;

    public override string GetDescription(float modifier) => ability?.GetDescription() ?? "";

    public override void ApplyAttribute(HeroUnit hero, float modifier)
    {
        // An ability whose index comes back below 0 is not built; then no pet is spawned and the
        // event is not raised either. Index 0 is a valid slot.
        if (ability is null || ArtifactManager.GetIndexOfAbility(ability.id) is not (>= 0 and var slot)) return;
        hero.heroAbilities.ConstructAbility(ability.id, slot);
        if (ability is { PetAbility: true, PetData: { } pet }) PhotonManager.localPlayerManager.OrNone()?.PlayerPetManager.SpawnLocalPlayerPet(pet);
        OnAbilityAssignAttributeApplied.Raise(ability);
    }

    public override void ClearAttribute(HeroUnit hero, float modifier)
    {
        if (ability is null) return;
        // Has to come before the search for another pet below, which could otherwise pick this
        // very ability and spawn its pet again.
        hero.heroAbilities.TryDestroyAbility(ability.id);
        // Goes on only if the pet that is out has the ID of this ability's pet. A pet that came
        // from elsewhere stays.
        if (PhotonManager.localPlayerManager.OrNone()?.PlayerPetManager is not { SpawnedPet: { } pet } pets || pet.ID != ability.PetData?.localItemID) return;
        // Another ability may need a pet, too.
        if (Array.FindLast(hero.heroAbilities.Abilities, left => left?.data.PetData is not null) is { data.PetData: { } next }) pets.SpawnLocalPlayerPet(next);
        else pets.TryDestroyCurrentPet();
    }
}
