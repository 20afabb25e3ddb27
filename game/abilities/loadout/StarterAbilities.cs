/// <summary>The abilities of a hero whose player has no artifacts yet: those that the class begins with. For development any others can take their places.</summary>
static class StarterAbilities
{
    /// <summary>Ability ids by slot, in place of the player's own.</summary>
    public static string[]? Granted { get; set; }

    public static void Grant(HeroUnit hero)
    {
        var ids = Granted ?? hero.heroAbilities.currentAblities.slots;
        for (var slot = 0; slot < Math.Min(ids.Length, CurrentAbilities.Slots); slot++)
            if (ids[slot].Length > 0) hero.heroAbilities.ConstructAbility(ids[slot], slot);
    }
}
