/// <summary>The pet comes down like a star.</summary>
public sealed class DragonMeteor : PetStrike
{
    const float Radius = 10, Seconds = 3;

    static readonly Color star = Color.Hex("#FF6FD0");

    static readonly Template zone = new("Star Fire", () =>
    {
        var flames = Effects.Fire(Radius);
        flames.Tint = Color.Lerp(star, Color.White, 0.3f);
        return new SceneObject("Star Fire",
            new AreaDamage { damageTarget = EnemiesAndThings, allowMultipleTriggers = true, damageOnStay = true, timeoutInSeconds = Seconds },
            new SphereCollider { Radius = Radius, IsTrigger = true }, flames, new SoundSource { Cue = ZoneCues.Fire, SpatialBlend = 1, PlaysAtOnce = true })
        { Layer = WorldLayers.Zones }.With(new SceneObject("Ground", ZoneTemplates.Patch(Color.Hex("#4A1F5A"), Radius, Seconds)), new SceneObject("Light", Effects.LevelUp(star)));
    });

    static readonly Template blast = new("Star Blast", () => new SceneObject("Blast", ZoneTemplates.Burst(Radius, star, SpriteShape.Star), new SelfDestruct { selfdestruct_in = 2 })
        .With(new SceneObject("Fire", Effects.Explosion(Radius * 0.8f, Color.Hex("#FFC64A")))));

    public static readonly Template Template = Make("Dragon Meteor", () => new DragonMeteor { attack = "Wing Attack", areaEffector = zone, explosionFX = blast, targetRadius = Radius, finishSFX = Sound("large_explosion") });
}
