/// <summary>Tornadoes of fire in a row. Whoever stands near when one begins is torn into it.</summary>
public sealed class FireTornado : TargetAbility
{
    /// <summary>
    /// Twice FireRadius, so the burning circles of two neighbours touch without overlapping.
    /// </summary>
    const float Gap = 10;

    /// <summary>What burns, within what is pulled in.</summary>
    const float FireRadius = 5;

    static readonly Color fire = Color.Hex("#FF7A33");

    static readonly Template tornado = new("Fire Tornado Zone", () => new SceneObject("Fire Tornado",
        new AreaDamage { damageTarget = EnemiesAndThings, allowMultipleTriggers = true, damageOnStay = true, timeoutInSeconds = 60 },
        new SphereCollider { Radius = FireRadius, IsTrigger = true },
        new FireTornadoObject { finishSFX = Sound("wind_ends") },
        new SoundSource { Cue = PowerCues.Storm, SpatialBlend = 1, IsLooping = true, MaxDistance = 80, PlaysAtOnce = true },
        ZoneTemplates.Patch(Color.Hex("#3A1A14"), FireRadius, 7.4f))
    { Layer = WorldLayers.Zones }.With(Twister.Build(FireRadius * 1.1f, 13, fire, SpriteShape.Disc)));

    /// <summary>
    /// The mark takes its radius from the pullRadius of the template, so it shows who is pulled in
    /// and follows when that number changes.
    /// </summary>
    public static readonly Template Template = Make("Fire Tornado", () => new FireTornado
    {
        targetRadius = tornado.Get<FireTornadoObject>()!.pullRadius, initialSFX = Sound("ability_aim"), releaseSFX = Sound("wind_rises"),
        animationData = AbilityMoves.Call,
    });

    public Template fireTornadoEffect = tornado;

    protected override int Count => Quantity;
    /// <summary>
    /// Has to agree with Count, because Strike asks SpotAt for each index below its count.
    /// </summary>
    protected override int Spots => Quantity;

    /// <summary>
    /// The row starts at the aim and runs along the world's X axis, whichever way the hero looks:
    /// 0, 10, 20.
    /// </summary>
    protected override Vector3 SpotAt(int index) => new(Gap * index, 0, 0);

    protected override void Strike(Vector3 aim, int count)
    {
        // Each tornado has its own AreaDamage, which has to be tied to this ability separately.
        for (var i = 0; i < count; i++) fireTornadoEffect.Create<AreaDamage>(aim + SpotAt(i) + new Vector3(0, 0.1f, 0), Quaternion.Identity).Initialise(this);
    }
}
