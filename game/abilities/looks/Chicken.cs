/// <summary>Goes with a puff and a cry.</summary>
public sealed class Chicken : Component
{
    public Template? destroyParticleSystem;
    public SoundData? destroySFX;

    protected override void OnDestroyed()
    {
        destroyParticleSystem?.Create(Place.Position, Quaternion.Identity);
        destroySFX?.PlaySound(Place.Position);
    }
}
