/// <summary>Splashes when something falls into it.</summary>
public sealed class WaterEffectTrigger : Component
{
    public required Particles ps;

    protected override void OnContactEnter(Collider other) => ps.Play();
}
