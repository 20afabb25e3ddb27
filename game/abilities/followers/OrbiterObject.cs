/// <summary>One of those who circle the hero. It burns out after a while, and another comes.</summary>
public sealed class OrbiterObject : PoolableObject
{
    public AreaDamage areaDamage = null!;

    public void Initialise(OrbiterData data)
    {
        var damage = HeroManager.localHero!.RollDamage(1, DamageTarget.ENEMY).value * data.damage
            * (1 + AttributeManager.GetAdditiveAttributeValue<FireOrbiterItemAttribute>());
        areaDamage.Initialise(damage, data.statusDamage, data.statusEffectTime, data.status);
    }

    protected override void OnCreated() => areaDamage = Get<AreaDamage>()!;
}
