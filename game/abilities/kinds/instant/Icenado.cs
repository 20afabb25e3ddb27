/// <summary>A whirlwind of ice that goes where it likes.</summary>
public sealed class Icenado : Ability
{
    /// <summary>
    /// The 6 is written three times, for damage, marker and twister, and must be changed in all
    /// three for the looks to match the reach.
    /// </summary>
    static readonly Template whirl = new("Icenado Twister", () => new SceneObject("Icenado",
        new Tornado { damageRadius = 6, totalTime = 7, damageFrequency = 0.5f, damageTarget = EnemiesAndThings },
        new SoundSource { Cue = PowerCues.Storm, SpatialBlend = 1, IsLooping = true, MaxDistance = 80, PlaysAtOnce = true },
        new Marker { Shape = MarkerShape.Ring, Radius = 6, Color = Ice.Light.WithAlpha(0.6f) }).With(Twister.Build(6, 14, Ice.Light, SpriteShape.Star)));

    public static readonly Template Template =
        Make("Icenado", () => new Icenado { networkSync = false, releaseSFX = Sound("wind_rises"), animationData = AbilityMoves.Spread });

    public Template nadoPrefab = whirl;

    /// <summary>
    /// Damage is rolled once, at the cast, and kept by the whirl as its base. The aim plays no
    /// part: it starts unturned.
    /// </summary>
    protected override void Perform(string dataPacket) => nadoPrefab.Create<Tornado>(Place.Position, Quaternion.Identity).baseDamage = RollHit().value;
}
