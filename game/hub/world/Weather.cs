namespace Corvane;

/// <summary>Lets the particles of its object fall about the hero for as long as it is near a place.</summary>
sealed class Weather : Component
{
    public required Vector3 Centre { get; init; }
    public required float Reach { get; init; }

    Particles particles = null!;

    protected override void OnCreated() => particles = Get<Particles>()!;

    protected override void OnFrame()
    {
        var hero = PhotonManager.localPlayer.OrNone();
        particles.IsEmitting = hero is not null && Vector3.Distance(hero.Place.Position, Centre) < Reach;
        if (particles.IsEmitting) Place.Position = hero!.Place.Position;
    }
}
