/// <summary>For development: abilities that the hero has in place of those of the player's artifacts.</summary>
static class TriedAbilities
{
    /// <summary>Ability ids by slot.</summary>
    public static string[]? Ids { get; set; }

    /// <summary>Whether there are any, so that nothing else is granted.</summary>
    public static bool Grant(HeroUnit hero)
    {
        if (Ids is null) return false;
        for (var slot = 0; slot < Math.Min(Ids.Length, CurrentAbilities.Slots); slot++)
            if (Ids[slot].Length > 0 && hero.heroAbilities.ConstructAbility(Ids[slot], slot) is { data.PetData: { } pet })
                Corvane.PhotonManager.localPlayerManager?.PlayerPetManager.SpawnLocalPlayerPet(pet);
        return true;
    }
}
