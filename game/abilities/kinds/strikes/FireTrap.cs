/// <summary>A fire on the ground, that burns whoever walks into it and whoever stays.</summary>
public sealed class FireTrap : TargetAbility
{
    /// <summary>
    /// Seconds times the flames, the damage and the scorched ground alike, so that none of them
    /// outlasts the others by design.
    /// </summary>
    const float Radius = 6, Seconds = 6;

    public static readonly Template Template = Make("Fire Trap", () => new FireTrap { targetRadius = Radius, initialSFX = Sound("ability_aim"),
        releaseSFX = Sound("bomb_throw"), animationData = AbilityMoves.Call });

    static readonly Template ignition =
        new("Fire Trap Ignition", () => new SceneObject("Ignition", Effects.Explosion(Radius * 0.8f, Color.Hex("#FF7A33")).AndEnd()));

    static readonly Template trap = new("Fire Trap Zone", () =>
    {
        var flames = Effects.Fire(Radius).AndEnd();
        // Gives each emitter the length of the damage, so that flames are seen for as long as the
        // zone burns.
        foreach (var emitter in flames.Emitters) emitter.Length = Seconds;
        // The ignition is built in as a child, so creating the zone brings the first burst of fire
        // with it and Strike needs no second Create.
        return new SceneObject("Fire Trap",
            new AreaDamage { damageTarget = EnemiesAndThings, allowMultipleTriggers = true, damageOnStay = true, timeoutInSeconds = Seconds },
            new SphereCollider { Radius = Radius, IsTrigger = true }, flames, new SoundSource { Cue = ZoneCues.Fire, SpatialBlend = 1, PlaysAtOnce = true })
        { Layer = WorldLayers.Zones }.With(new SceneObject("Ground", ZoneTemplates.Patch(Color.Hex("#3A1A14"), Radius, Seconds)), ignition.Build());
    });

    public Template fireTrapEffect = trap;

    protected override void Strike(Vector3 aim, int count)
    {
        // Create hands back the AreaDamage of the new zone, which gets its ability here; the zone
        // lies 0.1 above the aim.
        fireTrapEffect.Create<AreaDamage>(aim + new Vector3(0, 0.1f, 0), Quaternion.Identity).Initialise(this);
        Shake(0.4f, 2, 1);
    }
}
