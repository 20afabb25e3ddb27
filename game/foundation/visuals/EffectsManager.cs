/// <summary>Gives a place its light.</summary>
public static class EffectsManager
{
    public static void ApplySettings(EffectsData data) => Approach(data, 1);

    /// <summary>Leads the light a part of the way from what it is to that of a place.</summary>
    public static void Approach(EffectsData data, float part)
    {
        var air = App.Atmosphere;
        air.Ambient = Color.Lerp(air.Ambient, data.AmbientColor, part);
        air.Vignette = Color.Lerp(air.Vignette, data.VignetteColor, part);
        air.SunLight = Color.Lerp(air.SunLight, data.sunColor, part);
        air.Sky = air.Fog = Color.Lerp(air.Fog, data.skyColor, part);
        air.FogStart = float.Lerp(air.FogStart, data.fogStart, part);
        air.FogEnd = float.Lerp(air.FogEnd, data.fogEnd, part);
        air.Tint = Color.Lerp(air.Tint, data.tintColor, part);
    }
}
