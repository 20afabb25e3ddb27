using Corvane;

/// <summary>
/// The base of those that throw acid to where the hero is going. A mark grows there for a second, the bomb flies for another, and leaves a pool.
/// If the thrower dies meanwhile, there is none.
/// </summary>
public abstract class Thrower(Handle trigger) : EnemyUnit
{
    const string Bomb = "Bomb";

    /// <summary>How far ahead of a running hero it aims.</summary>
    const float Lead = 5;

    const float MarkSize = 10, PoolSize = 3, BombHeight = 10;

    /// <summary>Where the bomb is to land.</summary>
    public Vector3 rangeAttackPosition1;

    public Ease throwEase = Ease.Linear;
    public Template warningFX = AcidBomb.Mark, acidBombFX = AcidBomb.Template, acidFX = ZoneTemplates.AcidPool;

    public void RangeAttack() => Attack(Throw(data!.attacks[Bomb]));

    protected override void Behave(BehaviourGraph graph) => new Hunt(graph, this, new EnemyAttack(Bomb, RangeAttack, seconds: 3));

    IEnumerator<Wait> Throw(AttackData attack)
    {
        rangeAttackPosition1 = Aim();
        Grow(warningFX.Create(rangeAttackPosition1), MarkSize, 1);
        Anim!.Set(EnemyAttack.WindUp, true);
        yield return Wait.Seconds(1);

        Anim.Set(EnemyAttack.WindUp, false);
        Anim.Fire(trigger);
        var bomb = acidBombFX.Create(Place.Position);
        Grow(bomb, 1, 0.2f);
        bomb.Place.JumpTo(rangeAttackPosition1, BombHeight, 1, 1).Ease(throwEase).Then(bomb.Destroy);
        attack.throwSFX?.PlaySound(Place.Position);
        yield return Wait.Seconds(1);

        var pool = acidFX.Create<AreaDamage>(rangeAttackPosition1, Quaternion.Identity);
        pool.Place.LocalScale = new(PoolSize);
        pool.Initialise(Roll(Bomb).value, 0, 0, UnitStatus.NONE);
        attack.strikeSFX?.PlaySound(Place.Position);
        yield return Wait.Seconds(1);
    }

    Vector3 Aim()
    {
        if (HeroManager.localHero.OrNone() is not { } hero) return Place.Position;
        var way = hero.cc.Velocity;
        return hero.Place.Position + (way.Length() > 1e-5f ? Vector3.Normalize(way) * Lead : default) with { Y = 0 };
    }

    static void Grow(SceneObject thing, float size, float seconds)
    {
        thing.Place.LocalScale = default;
        thing.Place.ScaleTo(size, seconds);
    }
}
