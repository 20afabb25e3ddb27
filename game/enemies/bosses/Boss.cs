/// <summary>
/// The base of all bosses. They come with a roar, roar again whenever a part of their health is gone, and fall apart in a row of blasts.
/// Most of them cannot be stunned.
/// </summary>
public abstract class Boss : EnemyUnit
{
    /// <summary>Before it begins to fight.</summary>
    const float ArrivalTime = 1.8f;

    static readonly Handle arrive = "Arrive", roar = "Roar";

    /// <summary>It sees all of its room.</summary>
    protected Boss() => (defaultAggroDistance, defaultPatrolDistance) = (70, 90);

    public override void SetStatus(StatusDamage statusDamage)
    {
        if (statusDamage.status != UnitStatus.STUNNED || CanBeStunned) base.SetStatus(statusDamage);
    }

    protected virtual bool CanBeStunned => false;

    public override bool TakesTurns => false;

    /// <summary>What is left of it lies where it stood.</summary>
    protected override Vector3 DeathPoint => Place.Position;

    public override void TakeDamage(Damage damage)
    {
        base.TakeDamage(damage);
        if (App.Chance.Between(0, 1) * 100 <= chanceToSpawnSuperOrbWhenBossTakesDamage) BattleManager.Instance.OrNone()?.SpawnSuperOrb(Place.Position);
    }

    public override void OnHitBreakPoint(int breakpoint)
    {
        base.OnHitBreakPoint(breakpoint);
        Roar(roar);
    }

    public override void KillUnit()
    {
        var self = new Held<Boss>(this);
        base.KillUnit();
        if (self.Value is null) return;
        StartRoutine(FallApart());
    }

    protected sealed override void Behave(BehaviourGraph graph)
    {
        var arrival = graph.State("arrive").OnEnter(() => Roar(arrive));
        arrival.After(ArrivalTime, Fight(graph).Wander);
    }

    /// <summary>Writes down how it fights. Of its attacks the first is taken that can begin, so the heaviest stand first and have long pauses.</summary>
    protected abstract Hunt Fight(BehaviourGraph graph);

    void Roar(Handle move)
    {
        Anim?.Fire(move);
        data!.roarSFX?.PlaySound(Place.Position);
        BossEffects.Roar.Create(Place.Position);
        MainCameraManager.Instance.OrNone()?.ShakeCamera(0.8f, 2, 2);
    }

    /// <summary>Blast after blast, faster and faster, until the body goes.</summary>
    IEnumerator<Wait> FallApart()
    {
        for (var pause = 0.42f; pause > 0.07f; pause *= 0.8f)
        {
            BossEffects.Pop.Create(centralBodyTransform.Position + App.Chance.InSphere() * size * 2);
            data!.hitSFX?.PlaySound(Place.Position);
            MainCameraManager.Instance.OrNone()?.ShakeCamera(0.2f, 1, 2);
            yield return Wait.Seconds(pause);
        }
    }
}
