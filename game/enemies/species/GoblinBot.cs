/// <summary>Does not fight. It carries a fortune and runs; every hit shakes coins out of it. After a while it is gone, and so is the fortune.</summary>
public sealed class GoblinBot : EnemyUnit
{
    const int CoinsOfHit = 1, CoinsOfBreakpoint = 20, FewestDrops = 2, MostDrops = 4;
    const float DropHeight = 10, DropDistance = 10;

    /// <summary>How near the hero may come before it runs, and how far away it feels safe again.</summary>
    const float FearedDistance = 24, FledDistance = 34;

    /// <summary>Seconds after its first fright, at which it gets away.</summary>
    const float TimeToEscape = 14;

    public static readonly Template Template =
        EnemyBody.Make("Goblin Bot", GoblinBotLook.Template, height: 4, girth: 1.6f, () => new GoblinBot { hasDeathAnimation = true });

    public SoundData? explosionSFX, startedFlee;

    double escapeTime;

    public override void OnSpawn() => escapeTime = double.PositiveInfinity;

    public override void TakeDamage(Damage damage)
    {
        base.TakeDamage(damage);
        DropCoins(CoinsOfHit);
    }

    public override void OnHitBreakPoint(int breakpoint)
    {
        base.OnHitBreakPoint(breakpoint);
        DropCoins(CoinsOfBreakpoint);
    }

    public override void KillUnit()
    {
        base.KillUnit();
        var origin = centralBodyTransform.Position;
        for (var drops = RandomHelper.GetInRangeMaxInclusive(FewestDrops, MostDrops); drops > 0; drops--)
            if (LootManager.Instance.OrNone()?.RollForDrop(origin + new Vector3(0, DropHeight, 0), EnemyRarity.Special, ignoreDropPercentage: true) is { } drop)
                drop.Place.JumpTo(Controls.GetBestPositionFromEdge(origin, DropDistance), 1, 2, 1);
        DropCoins(CoinsOfBreakpoint);
        explosionSFX?.PlaySound(Place.Position);
    }

    /// <summary>It ends, and nobody gets anything for it.</summary>
    public void Escape() => base.KillUnit();

    public void StartedFlee()
    {
        escapeTime = Math.Min(escapeTime, App.Time.Now + TimeToEscape);
        startedFlee?.PlaySound(Place.Position);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        explosionSFX = App.Definitions.Find<SoundData>("goblin_explosion");
        startedFlee = App.Definitions.Find<SoundData>("goblin_flee");
    }

    protected override void Behave(BehaviourGraph graph)
    {
        var wander = graph.State("wander").Run(new Corvane.Tasks.EnemyWander { speed = data!.walkSpeed });
        var flee = graph.State("flee").OnEnter(StartedFlee)
            .Run(new Corvane.Tasks.EnemyFlee { target = new(() => HeroManager.localHero?.Object), speed = data.runSpeed, fledDistance = FledDistance });
        var escape = graph.State("escape").OnEnter(Vanish);
        graph.FromAnywhere(escape, () => App.Time.Now >= escapeTime);
        wander.To(flee, () => NoticesHero && HeroDistance < FearedDistance);
        flee.Then(wander);
    }

    void Vanish()
    {
        data!.teleportPS?.Create(Place.Position);
        data.teleportSFX?.PlaySound(Place.Position);
        ignoreDeathAnimation = true;
        Escape();
    }

    void DropCoins(int coins) => PoolManager.Instance.SpawnCoins(Game.GetCoinValue(coins), centralBodyTransform.Position);
}
