/// <summary>Spray below a vehicle: it flies as long as what is below lies deep enough, such as water between banks.</summary>
public sealed class ShipWaterFX : Component
{
    const float LeastDepth = 1, SecondsBetweenLooks = 0.1f;

    public int layerMask = 1 << WorldLayers.Water;
    public required Particles splashPS, glowPS;

    protected override void OnStart() => StartRoutine(Look());

    IEnumerator<Wait> Look()
    {
        while (true)
        {
            if (App.Physics.Ray(Place.Position, -Place.Up, out var hit, layers: layerMask)) splashPS.IsEmitting = glowPS.IsEmitting = hit.Distance > LeastDepth;
            yield return Wait.RealSeconds(SecondsBetweenLooks);
        }
    }
}
