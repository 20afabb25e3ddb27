/// <summary>Lets the particles of its object burst when somebody asks for it: a movement, or a moment of a scene.</summary>
public sealed class TrailSystem : Component
{
    Particles ps = null!;

    public void Burst() => ps.Play();

    protected override void OnCreated() => ps = Get<Particles>()!;
}
