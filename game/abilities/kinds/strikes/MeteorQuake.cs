/// <summary>A piece of some other world comes in from the side.</summary>
public sealed class MeteorQuake : FallingAbility
{
    /// <summary>
    /// Seconds sets the meteor's flight, landingTime and explosionTime together, so a change keeps
    /// them in step; Radius does the same for target, blast and cracks.
    /// </summary>
    const float Radius = 8, Seconds = 0.7f;

    static readonly Template blast = new("Meteor Quake Blast", () => new SceneObject("Blast", Effects.Explosion(Radius, Meteor.Fire).AndEnd()));
    /// <summary>
    /// With 8 as radius, each piece of a rift advances 8 / 3 = 2.67, and the smoke gets 8 * 0.6 =
    /// 4.8.
    /// </summary>
    static readonly Template cracks = Cracks.Make("Meteor Cracks", Radius, Meteor.Fire, 1.6f);
    static readonly Template meteor = Meteor.Make("Quake Meteor", 2, new(8, 30, 40), Seconds);

    public static readonly Template Template = Make("Meteor Quake", () => new MeteorQuake
    {
        networkSync = false, targetRadius = Radius, bombPrefab = meteor, crackedGroundFX = cracks, explosionFX = blast, landingTime = Seconds,
        explosionTime = Seconds,
        finishSFX = Sound("large_explosion"),
    });
}
