/// <summary>The opponent of those who want to practise a duel: somebody in the suit that all begin with, who shoots in bursts and keeps moving.</summary>
public sealed class AIPlayer : EnemyUnit
{
    const int Shots = 4;
    const float TimeBetweenShots = 0.22f;

    /// <summary>A duel is not over because one walks away.</summary>
    const float Anywhere = 9999;

    static readonly Handle shooting = "Shooting", holdingFire = "HoldingFire";
    static readonly Color rival = Color.Hex("#FF9C9C");

    public static readonly Template Template = EnemyBody.Make("AI Player", new Template("AI Player Model",
        () => new SceneObject("Model", new Figure(HeroSkeleton.Joints), new Animator(HeroMoves.Graph))),
        height: 5, girth: 1.3f, () => new AIPlayer { hasDeathAnimation = true, defaultAggroDistance = Anywhere, defaultPatrolDistance = Anywhere });

    public void RangeAttack() => Attack(Burst(data!.attacks["Burst"].projectile!));

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (slot, gear) in HeroRig.DefaultGear) HeroRig.Show(unitRenderer!, slot, gear);
        unitRenderer!.Tint = rival;
    }

    protected override void Behave(BehaviourGraph graph) => new Hunt(graph, this,
        new EnemyAttack("Burst", RangeAttack, Shots * TimeBetweenShots)
            { Before = () => Anim!.Set(holdingFire, true), After = () => Anim!.Set(holdingFire, false), WantsFreeLine = true });

    /// <summary>All shots go to where the hero is at that moment, so whoever runs is missed by most.</summary>
    IEnumerator<Wait> Burst(ProjectileData projectile)
    {
        for (var shot = 0; shot < Shots; shot++)
        {
            Anim!.Fire(shooting);
            projectile.Fire(Roll("Burst"), centralBodyTransform.Position + Place.Forward * 2, Quaternion.Identity, WayToHero);
            yield return Wait.Seconds(TimeBetweenShots);
        }
    }
}
