/// <summary>Takes some seconds off all cooldowns at once.</summary>
public sealed class AbilityCooldownAttribute : ItemAttribute
{
    public float cooldownReduction;

    public override void ExecuteAttribute(object argument) => HeroManager.localHero!.heroAbilities.ReduceCooldown(cooldownReduction);
}
