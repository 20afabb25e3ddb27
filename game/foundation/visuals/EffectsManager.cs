/// <summary>Gives a place its light.</summary>
public static class EffectsManager
{
    public static void ApplySettings(EffectsData data) => (App.Atmosphere.Ambient, App.Atmosphere.Vignette) = (data.AmbientColor, data.VignetteColor);
}
