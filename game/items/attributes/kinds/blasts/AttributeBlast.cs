/// <summary>
/// A blast that an attribute sets off around somebody. The local hero's damage is rolled at once; the blast comes a little later,
/// where that somebody stood, also when the attribute is no longer active by then.
/// </summary>
public sealed class AttributeBlast
{
    const DamageTarget Targets = DamageTarget.ENEMY | DamageTarget.ENVIRONMENT;

    /// <summary>The radius for which the effects of blasts are made.</summary>
    const float EffectRadius = 7;

    /// <summary>A factor on the hero's damage.</summary>
    public float damageMultiplier = 2;

    public UnitStatus status;

    /// <summary>From 0 to 1, for each target.</summary>
    public float statusChance = 1;

    public int statusTime = 2;
    public float radius = 20;
    public float delay = 0.5f;
    public Template? explosionEffect;

    public void SetOff(Component middle)
    {
        var position = middle.Place.Position;
        var damage = HeroManager.localHero!.RollDamage(damageMultiplier * GetStrength(), DamageTarget.ENEMY);
        Explosion.DelayedExplosionDamageAndStatus(IEnumeratorObject.Instance, Targets, radius, damage, position, delay, status, statusTime, statusChance, 1);
        if (explosionEffect is not { } effect) return;
        IEnumeratorObject.Instance.PerformActionAfterDelay(() => effect.Create(position, radius / EffectRadius), delay);
    }

    static float GetStrength() =>
        AttributeManager.IsActive<ExplosionDamageItemAttribute>() ? 1 + AttributeManager.GetAdditiveAttributeValue<ExplosionDamageItemAttribute>() : 1;

    internal (string, object)[] Words(object value) => [("STATUS", AbilityData.GetEffect(status)), ("VALUE", value)];
}
