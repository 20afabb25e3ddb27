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
    public Template warningFX = EnemyMark.Template, acidBombFX = AcidBomb.Template, acidFX = ZoneTemplates.AcidPool;

    public void RangeAttack() => Attack(Throw(data!.attacks[Bomb]));

    protected override void Behave(BehaviourGraph graph) => Fight(graph);

    /// <summary>What else it can do comes first.</summary>
    protected Hunt Fight(BehaviourGraph graph, params ReadOnlySpan<EnemyAttack> others) =>
        new(graph, this, [.. others, new EnemyAttack(Bomb, RangeAttack, seconds: 3) { WantsFreeLine = true }]);

    IEnumerator<Wait> Throw(AttackData attack)
    {
        rangeAttackPosition1 = Aim();
        EnemyMark.Show(warningFX, rangeAttackPosition1, MarkSize, growTime: 1, seconds: 2);
        Anim!.Set(EnemyAttack.WindUp, true);
        yield return Wait.Seconds(1);

        Anim.Set(EnemyAttack.WindUp, false);
        Anim.Fire(trigger);
        var bomb = acidBombFX.Create(Place.Position);
        bomb.Place.LocalScale = default;
        bomb.Place.ScaleTo(1, 0.2f);
        bomb.Place.JumpTo(rangeAttackPosition1, BombHeight, 1, 1).Ease(throwEase).Then(bomb.Destroy);
        attack.throwSFX?.PlaySound(Place.Position);
        yield return Wait.Seconds(1);

        Leave(acidFX, rangeAttackPosition1, Bomb, PoolSize);
        yield return Wait.Seconds(1);
    }

    Vector3 Aim()
    {
        if (HeroManager.localHero.OrNone() is not { } hero) return Place.Position;
        var way = hero.cc.Velocity;
        return hero.Place.Position + (way.Length() > 1e-5f ? Vector3.Normalize(way) * Lead : default) with { Y = 0 };
    }
}
