/// <summary>For development: shows an effect again and again.</summary>
public sealed class explosionTest : Component
{
    const float SecondsBetween = 1;

    public required Template explosion;

    protected override void OnCreated() => StartRoutine(Explode());

    IEnumerator<Wait> Explode()
    {
        // Shows the first effect at once and another after each wait, counted in real seconds
        // rather than game time. The loop has no exit of its own.
        while (true)
        {
            Object.With(explosion.Build());
            yield return Wait.RealSeconds(SecondsBetween);
        }
    }
}
