/// <summary>The light of an area or a room.</summary>
public sealed class EffectsData : Definition
{
    public Color ambientColor = Color.White;
    public Color vignetteColor = Color.Clear;

    public Color AmbientColor => ambientColor;
    public Color VignetteColor => vignetteColor;
}
