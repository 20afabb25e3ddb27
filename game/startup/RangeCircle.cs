/// <summary>Shows the local player on the ground how far its hero shoots.</summary>
public sealed class RangeCircle : Component
{
    HeroShooting shooting = null!;
    Marker ring = null!;

    public static SceneObject Build() =>
        new("Range", new Marker { Shape = MarkerShape.Ring, Color = Color.Hex("#00FFFD").WithAlpha(0.12f) }, new RangeCircle());

    protected override void OnCreated() => (shooting, ring) = (Object.Parent!.GetBelow<HeroShooting>()!, Get<Marker>()!);

    protected override void OnFrame() => ring.Radius = shooting.Range;
}
