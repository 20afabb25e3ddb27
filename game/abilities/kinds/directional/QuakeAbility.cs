/// <summary>The ground breaks open in a line before the hero, and strikes all who stand on it.</summary>
public abstract class QuakeAbility : DirectionalAbility
{
    /// <summary>The zone with its looks; it begins at the hero and ends by itself.</summary>
    public Template quakePS = null!;

    public SoundData? quakeSFX = Sound("quake");

    protected QuakeAbility() => (animationData, animationDelay, initialSFX) = (AbilityMoves.Slam, AbilityMoves.SlamTime, Sound("ability_aim"));

    protected override void PostAnimation(Quaternion direction, int quantity)
    {
        quakePS.Create<AreaDamage>(Place.Position, direction).Initialise(this);
        Shake(0.4f, 2, 1);
        quakeSFX?.PlaySound(Place.Position);
    }
}
