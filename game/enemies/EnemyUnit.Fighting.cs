// What an enemy takes, how it dies, whom it hunts, and how it strikes.
public partial class EnemyUnit
{
    /// <summary>On the board of the behaviour graph: an attack is under way.</summary>
    public const string IsAttacking = "isAttacking";

    const float FlashTime = 0.2f;
    const float GroundEffectHeight = 0.3f;

    /// <summary>Where somebody can no longer get to.</summary>
    const float Everywhere = 9999;

    /// <summary>So far away, a vehicle that drives off is not worth running after.</summary>
    const float PassedDistance = 22;

    static readonly Handle flinch = "Take Damage", die = "Die";

    public enum AggroType { Default, AlwaysAggro, AlwaysPatrol }

    /// <summary>In percent, with each hit on a boss.</summary>
    public static int chanceToSpawnSuperOrbWhenBossTakesDamage = 8;

    /// <summary>Knows of the hero, because it was hit or was told.</summary>
    public bool isAggro;

    /// <summary>Nearer than the one it notices the hero, farther than the other it gives up.</summary>
    public float aggroDistance = 40, patrolDistance = 50;

    public float defaultAggroDistance = 40, defaultPatrolDistance = 50;

    /// <summary>Others are near the hero already: it waits at some distance for its turn.</summary>
    public bool isWaiting;

    /// <summary>What it goes back to when the hero lives again.</summary>
    public AggroType previousAggroType;

    /// <summary>What it loses between the parts of its health, by weight.</summary>
    public Dictionary<ConsumableItemData, int> breakpointPickups = [];

    EnemyAttack? attack;
    Routine? attackRoutine;

    /// <summary>How far the hero is, over the ground. Without one it is nowhere.</summary>
    public float HeroDistance
    {
        get
        {
            if (HeroManager.localHero.OrNone() is not { } hero) return float.PositiveInfinity;
            var way = hero.Place.Position - Place.Position;
            return MathF.Sqrt(way.X * way.X + way.Z * way.Z);
        }
    }

    /// <summary>Where the hero stands. Without one the enemy aims at its own feet.</summary>
    protected Vector3 HeroPosition => HeroManager.localHero.OrNone()?.Place.Position ?? Place.Position;

    /// <summary>Level over the ground, however high it flies itself.</summary>
    protected Vector3 WayToHero
    {
        get
        {
            var way = (HeroPosition - Place.Position) with { Y = 0 };
            return way.LengthSquared() > 1e-6f ? Vector3.Normalize(way) : Place.Forward;
        }
    }

    /// <summary>Nothing that stops shots stands between the two.</summary>
    public bool HasFreeLine =>
        HeroManager.localHero.OrNone() is { } hero && Projectile.HasWay(hero.centralBodyTransform.Position, centralBodyTransform.Position);

    /// <summary>Those who fight hand to hand come near a few at a time.</summary>
    public virtual bool TakesTurns => data is { } kind && kind.keepsDistance < Hunt.WaitingDistance;

    /// <summary>The base is out of bounds, also for those who would follow the hero anywhere else.</summary>
    public bool HasLostHero => HeroDistance > patrolDistance || AreaManager.CurrentLocation == AreaManager.PlayerLocation.Base || HasHeroPassed;

    public bool NoticesHero => !HasLostHero && (isAggro || HeroDistance < aggroDistance);

    bool HasHeroPassed => previousAggroType != AggroType.AlwaysAggro && HeroManager.localHero.OrNone() is { super.IsActive: true } rider
        && HeroDistance > PassedDistance && Vector3.Dot(rider.cc.Velocity, WayToHero) > 0;

    public override void TakeDamage(Damage damage)
    {
        if (CurrentHp <= 0 || isInvunerable) return;
        damage.ProcessReceive(this);
        var start = CurrentHp;
        CurrentHp -= damage.value;
        if (HealthUtility.DidHitBreakpoint(HealthBreakpoints, start, CurrentHp, OnHitBreakPoint))
            AttributeManager.ExecuteAttributes<OnEnemyHealthBreakpointItemAttribute>(this);
        CurrentHp = MathF.Max(0, CurrentHp);
        isAggro = true;
        Flash();
        Anim?.Fire(flinch);
        E_TakeDamage.Raise(damage);
        RaiseTakeDamage();
        data?.hitSFX?.PlaySound(Place.Position);
        if (CurrentHp <= 0) KillUnit();
    }

    public override void OnHitBreakPoint(int breakpoint)
    {
        base.OnHitBreakPoint(breakpoint);
        if (breakpointPickups.Count > 0) WeightedRandomizer.From(breakpointPickups).TakeOne().SpawnItem(Place.Position);
    }

    /// <summary>Dies. Whoever pays for it hears of it at once; the body stays for as long as its death is played.</summary>
    public virtual void KillUnit()
    {
        var self = new Held<EnemyUnit>(this);
        CleanUpUnitUI();
        CurrentHp = 0;
        if (UnitCollider is not null) UnitCollider.IsEnabled = false;
        E_UnitDied.Raise(this);
        RaiseUnitDied(this);
        data?.deathSFX?.PlaySound(Place.Position);
        MainCameraManager.Instance.OrNone()?.ShakeCamera(0.2f, 1, 1);
        // Those who heard of it may have cleared the place.
        if (self.Value is null) return;
        StopRoutines();
        StateMachine?.Stop();
        AttributeManager.ExecuteAttributes<OnEnemyDeathItemAttribute>(this);
        LeaveRemains();
        if (hasDeathAnimation && !ignoreDeathAnimation)
        {
            DeathAnimationClean();
            Anim?.Fire(die);
            this.PerformActionAfterDelay(CleanupAfterDeath, deathCleanUpTime);
            return;
        }
        ignoreDeathAnimation = false;
        CleanupAfterDeath();
    }

    /// <summary>What a hit of this life is worth. Attacks multiply it.</summary>
    public Damage RollDamage()
    {
        var balance = GameBalancer.Instance;
        var from = (int)MathF.Round(scaledEnemyData.scaledDamage * balance.GetAttackRngMin);
        var to = (int)MathF.Round(scaledEnemyData.scaledDamage * balance.GetAttackRngMax);
        return new Damage(App.Chance.Whole(from, to), DamageTarget.PLAYER) { origin = Place.Position };
    }

    public void AddHP(float val)
    {
        CurrentHp += val;
        E_AddHP.Raise(val);
    }

    public void SetChaseTarget(ClassInfo targetShip) => chaseTarget = targetShip.Place;

    public void SetAggroBehaviour(AggroType type, bool savePrevious)
    {
        if (savePrevious) previousAggroType = type;
        if (type == AggroType.AlwaysAggro) SetAlwaysAggro();
        else if (type == AggroType.AlwaysPatrol) SetAlwaysPatrol();
        else SetDefaultAggro();
    }

    public void SetDefaultAggro()
    {
        previousAggroType = AggroType.Default;
        (aggroDistance, patrolDistance) = (defaultAggroDistance, defaultPatrolDistance);
    }

    public void SetAlwaysAggro()
    {
        aggroDistance = patrolDistance = Everywhere;
        isAggro = true;
        locomotion?.locomotionActive = true;
    }

    public void SetAlwaysPatrol() => aggroDistance = patrolDistance = 0;

    /// <summary>The hero has died: there is nobody to hunt.</summary>
    public void SetTemporaryPatrol(HeroUnit hero, bool isLocalPlayer)
    {
        if (isLocalPlayer) SetAlwaysPatrol();
    }

    public void SetPreviousAggro(HeroUnit hero, bool isLocalPlayer)
    {
        if (isLocalPlayer) SetAggroBehaviour(previousAggroType, savePrevious: false);
    }

    /// <summary>The behaviour graph begins an attack.</summary>
    internal void Begin(EnemyAttack attack)
    {
        this.attack = attack;
        StateMachine!.Board.Set(IsAttacking, true);
    }

    /// <summary>The behaviour graph has left its attack. What has not happened of it yet does not happen any more.</summary>
    internal void BreakOff()
    {
        attackRoutine?.Stop();
        StateMachine!.Board.Set(IsAttacking, false);
    }

    /// <summary>Runs an attack that takes time. It ends with the enemy, or when the enemy is stunned.</summary>
    protected Routine Attack(IEnumerator<Wait> steps) => attackRoutine = StartRoutine(steps);

    /// <summary>The hit of one of the attacks that stand in its definition file.</summary>
    protected Damage Roll(string attack) => RollDamage().Mulitply(data!.attacks[attack].power);

    /// <summary>Strikes at the hero. Whoever has left the mark on the ground in time is missed; without a mark nobody is.</summary>
    protected void Strike(string attack)
    {
        data!.attacks[attack].strikeSFX?.PlaySound(Place.Position);
        if (this.attack is not { ReachesHero: false }) HeroManager.localHero.OrNone()?.TakeDamage(Roll(attack));
    }

    /// <summary>Leaves a zone that hurts as much as one of the attacks, and is heard.</summary>
    protected AreaDamage Leave(Template zone, Vector3 point, string attack, float size = 1)
    {
        var left = zone.Create<AreaDamage>(point, Quaternion.Identity);
        left.Place.LocalScale *= size;
        left.Initialise(Roll(attack).value, 0, 0, UnitStatus.NONE);
        data!.attacks[attack].strikeSFX?.PlaySound(Place.Position);
        return left;
    }

    void LeaveRemains()
    {
        if (data?.remains is not { } template) return;
        var zone = template.Create<AreaDamage>(Place.Position with { Y = 0 }, Quaternion.Identity);
        var hit = RollDamage().value * data.remainsPower;
        zone.Initialise(hit, hit / 2, zone.statusEffectTime, zone.status);
    }

    /// <summary>Turns to the hero at once.</summary>
    public void FaceHero() => Place.Yaw = Turn.YawOf(WayToHero);

    /// <summary>Hides the bars over its head, or shows them again. The dead have none.</summary>
    protected void ShowUnitUI(bool isShown) => unitUI?.Object.IsActive = isShown && CurrentHp > 0;

    void Flash()
    {
        if (unitRenderer is null) return;
        unitRenderer.Flash = Color.White.WithAlpha(0.4f);
        unitRenderer.Glide(Color.White.WithAlpha(0), FlashTime, f => f.Flash, (f, v) => f.Flash = v);
    }
}
