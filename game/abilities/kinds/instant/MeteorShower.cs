/// <summary>For as long as it is held the sky takes aim at everybody around the hero. Then it lets go.</summary>
public sealed class MeteorShower : RingAbility
{
    const float Radius = 30, FallTime = 0.14f, StrayTime = 0.5f;
    const int Strays = 14;

    static readonly Template blast = ZoneTemplates.Blast("Meteor Blast", () => Effects.Explosion(4.5f, Meteor.Fire), HitCues.Explosion);
    static readonly Template meteor = Meteor.Make("Aimed Meteor", 1.3f, new(6, 30, 18), FallTime, blast);
    static readonly Template stray = Meteor.Make("Stray Meteor", 0.7f, new(10, 34, 26), 0.3f,
        new("Stray Blast", () => new SceneObject("Blast", Effects.Explosion(2.2f, Meteor.Fire).AndEnd())));

    public static readonly Template Template = Make("Meteor Shower", () => new MeteorShower
    {
        radius = Radius, expansionTime = 1.5f, meteorFXPrefab = stray, explosionFX = meteor, initialSFX = Sound("ability_charge"),
        releaseSFX = Sound("something_falls"),
        animationData = AbilityMoves.Call,
    });

    /// <summary>What comes down beside the targets, only to be seen.</summary>
    public Template meteorFXPrefab = stray;

    /// <summary>However short the press was, by now the sky has seen everybody.</summary>
    protected override void OnLetGo()
    {
        ReachTo(radius);
        base.OnLetGo();
    }

    protected override void Perform(string dataPacket)
    {
        base.Perform(dataPacket);
        Shake(0.8f, 3, 2);
        for (var i = 0; i < Strays; i++) this.PerformActionAfterDelay(FallSomewhere, StrayTime * i / Strays);
    }

    protected override void Strike(Unit unit) => unit.TakeDamage(RollHit(data.damageMultiplier));

    void FallSomewhere()
    {
        var way = App.Chance.InCircle() * Radius;
        meteorFXPrefab.Create(Place.Position + new Vector3(way.X, 0, way.Y), Quaternion.Identity);
    }
}
