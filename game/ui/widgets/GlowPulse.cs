/// <summary>A glow that spreads and fades, again and again, for as long as it is there.</summary>
public sealed class GlowPulse : Component
{
    public required Element glowImage;
    public float scaleAmount = 1.4f, scaleTime = 1, fadeTime = 1;
    public Vector3 startScale = Vector3.One;

    protected override void OnEnabled()
    {
        glowImage.StopTweens();
        glowImage.Place.StopTweens();
        glowImage.Place.LocalScale = startScale;
        glowImage.Opacity = 1;
        glowImage.Place.ScaleTo(scaleAmount, scaleTime).Repeat().RealTime();
        glowImage.FadeTo(0, fadeTime).Repeat().RealTime();
    }
}
