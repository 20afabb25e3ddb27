/// <summary>The pet comes down like a star.</summary>
public sealed class DragonMeteor : PetStrike
{
    /// <summary>
    /// Radius sets both picture and harm: trigger, emitters, ground patch and blast are built from
    /// it, and as targetRadius it goes to BlastAway. Seconds has to fit PetStrike.Act, which
    /// destroys the zone 1 + 2 = 3 seconds after creating it, so a longer value here would be cut
    /// off there.
    /// </summary>
    const float Radius = 10, Seconds = 3;

    static readonly Color star = Color.Hex("#FF6FD0"), sun = Color.Hex("#FFC64A");

    static readonly Template zone = new("Star Fire", () => new SceneObject("Star Fire",
        new AreaDamage { damageTarget = EnemiesAndThings, allowMultipleTriggers = true, damageOnStay = true, timeoutInSeconds = Seconds },
        new SphereCollider { Radius = Radius, IsTrigger = true }, new SoundSource { Cue = ZoneCues.Fire, SpatialBlend = 1, PlaysAtOnce = true },
        new Particles(
            new Emitter { Burst = 20, Rate = 60, Length = Seconds, Life = (0.5f, 1), From = EmitFrom.Disc, Radius = Radius * 0.9f, Speed = (3, 9), Gravity = -8,
                Size = (0.9f, 2.2f), Sizes = [0.4f, 1, 0], Shape = SpriteShape.Star, Turned = (0, 90), Spin = (-120, 120),
                Colors = [Color.Hex("#FFF3C4").Times(1.3f), sun.Times(1.2f), star.Times(1.1f)] },
            new Emitter { Burst = 8, Rate = 40, Length = Seconds, Life = (0.4f, 0.8f), From = EmitFrom.Disc, Radius = Radius * 0.8f, Speed = (2, 6),
                Gravity = -10,
                Size = (1.6f, 3.2f), Sizes = [0.3f, 1, 0.7f, 0], Shape = SpriteShape.Disc,
                Colors = [sun.Times(1.2f), star, Color.Hex("#7A4DFF").WithAlpha(0.7f)] }))
    { Layer = WorldLayers.Zones }.With(new SceneObject("Ground", ZoneTemplates.Patch(star, Radius, Seconds)), new SceneObject("Light", Effects.LevelUp(star))));

    /// <summary>
    /// Act creates the blast and keeps no hold on it, so it has to take itself away after 2
    /// seconds. The fire in it is made for 0.8 of the radius, 8 of 10.
    /// </summary>
    static readonly Template blast =
        new("Star Blast", () => new SceneObject("Blast", ZoneTemplates.Burst(Radius, star, SpriteShape.Star), new SelfDestruct { selfdestruct_in = 2 })
        .With(new SceneObject("Fire", Effects.Explosion(Radius * 0.8f, sun))));

    /// <summary>
    /// The sound is played twice in one use, when the pet arrives and again at the blast.
    /// </summary>
    public static readonly Template Template = Make("Dragon Meteor", () => new DragonMeteor { attack = "Wing Attack", areaEffector = zone, explosionFX = blast,
        targetRadius = Radius, finishSFX = Sound("large_explosion") });
}
