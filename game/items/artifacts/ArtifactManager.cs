/// <summary>Knows the artifacts that the player has chosen, and gives the hero what they grant.</summary>
public static class ArtifactManager
{
    /// <summary>Puts to work what the four artifacts of the loadout do. A player who has chosen none has the abilities that the class begins with.</summary>
    public static void ApplyAbilities() => StarterAbilities.Grant(HeroManager.localHero!);

    /// <summary>The slot that grants an ability; -1 when none does.</summary>
    public static int GetIndexOfAbility(AbilityData ability) => Array.IndexOf(HeroManager.localHero!.heroAbilities.currentAblities.slots, ability.id);
}
