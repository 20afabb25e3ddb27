namespace Corvane;

/// <summary>
/// What nearly every enemy does: it strolls about until it notices the hero, comes as near as it likes, attacks, rests for a moment in which one can strike
/// back, and gives up when the hero is gone. Of its attacks the first is taken that can begin.
/// </summary>
public sealed class Hunt
{
    /// <summary>Nearer than this it keeps its eyes on the hero instead of on its way.</summary>
    const float Attention = 22;

    /// <summary>Nobody draws back for longer, not even from a hero that keeps coming.</summary>
    const float LongestRetreat = 1.2f;

    /// <summary>Whoever waits for its turn stands so far out, and goes there when it is much nearer.</summary>
    public const float WaitingDistance = 10;

    const float MuchNearer = 3.5f;

    readonly EnemyUnit unit;
    float rest;

    public Hunt(BehaviourGraph graph, EnemyUnit unit, params ReadOnlySpan<EnemyAttack> attacks)
    {
        this.unit = unit;
        var data = unit.data!;
        var hero = new Parameter<SceneObject>(() => HeroManager.localHero?.Object);
        Wander = graph.State("wander").Run(new Tasks.EnemyWander { speed = data.walkSpeed }).OnEnter(GiveUp);
        Chase = graph.State("chase")
            .Run(new Tasks.EnemyMoveToGameObject { target = hero, speed = data.runSpeed, keepDistance = new(() => KeptDistance) })
            .OnFrame(() => LookAtHero(Attention));
        Rest = graph.State("rest").OnFrame(() => LookAtHero(Attention));
        var retreat = graph.State("retreat").Run(new Tasks.EnemyFlee { target = hero, speed = data.runSpeed, fledDistance = data.keepsDistance });

        graph.FromAnywhere(Wander, () => unit.HasLostHero);
        Wander.To(Chase, () => unit.NoticesHero);
        foreach (var attack in attacks) Add(graph, attack);
        if (data.retreatsFrom > 0) Chase.To(retreat, () => unit.HeroDistance < data.retreatsFrom);
        var giveWay = graph.State("give way").Run(new Tasks.EnemyFlee { target = hero, speed = data.runSpeed, fledDistance = WaitingDistance })
            .OnFrame(() => LookAtHero(Attention));
        Chase.To(giveWay, () => unit.isWaiting && unit.HeroDistance < WaitingDistance - MuchNearer && unit.HasFreeLine);
        giveWay.After(LongestRetreat, Chase).Then(Chase);
        Chase.Then(Chase);
        retreat.After(LongestRetreat, Rest).Then(Chase);
        Rest.To(Chase, () => Rest.Age >= rest);
    }

    public GraphState Wander { get; }
    public GraphState Chase { get; }
    public GraphState Rest { get; }

    /// <summary>Nobody stops where the hero's shots do not reach, not even to wait: whoever fights walks on until nothing stands between.</summary>
    float KeptDistance => !unit.HasFreeLine ? 0 : unit.isWaiting ? WaitingDistance : unit.data!.keepsDistance;

    void Add(BehaviourGraph graph, EnemyAttack attack)
    {
        // A crowd that struck together does not strike together again.
        var state = graph.State(attack.Name).Run(attack).OnExit(() => rest = attack.Data.rest * App.Chance.Between(0.8f, 1.4f)).Then(Rest);
        attack.Check();
        Chase.To(state, () => attack.CanBegin);
    }

    /// <summary>Whoever has lost the hero has to notice it anew.</summary>
    void GiveUp()
    {
        LookAtHero(within: 0);
        unit.isAggro &= !unit.HasLostHero;
    }

    void LookAtHero(float within) =>
        unit.locomotion?.lookTarget = unit.HeroDistance < within ? HeroManager.localHero!.Place : null;
}
