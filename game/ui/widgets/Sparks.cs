namespace Corvane.UI;

/// <summary>Sparks that fly up once from any place of a screen.</summary>
public sealed class Sparks : Component
{
    const float Size = 520;

    readonly Element room = new ModelBox { IsFree = true, Spot = Spot.TopLeft with { Pivot = new(0.5f) }, Size = new(Size),
        View = new View { FieldOfView = 30 }.Towards(default, 20, 180) };
    readonly Particles particles;
    readonly SceneObject flight;

    public Sparks(Color color)
    {
        particles = new(Effects.ImpactSparks(color, 1.5f).Emitters.ToArray()) { PlaysAtOnce = false, IsRealTime = true };
        flight = new SceneObject("flight", room) { IsActive = false }.With(new SceneObject("particles", particles));
        particles.Stopped.Add(() => flight.IsActive = false);
    }

    /// <summary>Lies over the whole of what it belongs to, and takes no touch.</summary>
    public SceneObject Build() => new SceneObject("sparks", new Element { IsFree = true, Spot = Spot.All }, this).With(flight);

    public void PlayAt(Element place)
    {
        flight.IsActive = true;
        room.Position = Get<Element>()!.FromPixels(place.MiddlePixel);
        particles.Play();
    }
}
