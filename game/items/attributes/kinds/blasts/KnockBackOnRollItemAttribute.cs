/// <summary>A roll throws back the enemies around the place where it began.</summary>
public sealed class KnockBackOnRollItemAttribute : OnStartRollItemAttribute
{
    /// <summary>A factor on the hero's damage.</summary>
    public float damageMultiplier = 2;

    public float radius = 20;
    public float delay = 0.5f;

    /// <summary>How long, how far and how high they fly.</summary>
    public float time = 0.5f, power = 8, verticalPower = 1;

    public override string GetDescription(float modifier) => Describe("KnockBackOnRollItemAttribute");

    public override void ExecuteAttribute(object argument)
    {
        var hero = (HeroUnit)argument;
        var damage = hero.RollDamage(damageMultiplier, DamageTarget.ENEMY);
        Explosion.DelayedExplosionDamageAndForce(IEnumeratorObject.Instance, DamageTarget.ENEMY, hero.Place.Position, radius, damage, verticalPower, time,
            power, delay);
    }
}
