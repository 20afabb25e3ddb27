/// <summary>The light and air of an area or a room.</summary>
public sealed class EffectsData : Definition
{
    public Color ambientColor = Color.White;
    public Color vignetteColor = Color.Clear;

    public Color sunColor = new(1, 0.97f, 0.9f);

    /// <summary>What is far away fades into it.</summary>
    public Color skyColor = Color.Hex("#B9C9DE");

    /// <summary>How far from the camera that begins, and where nothing else is left. The hero is 62 away.</summary>
    public float fogStart = 70, fogEnd = 190;

    /// <summary>Multiplies the finished picture.</summary>
    public Color tintColor = Color.White;

    public Color AmbientColor => ambientColor;
    public Color VignetteColor => vignetteColor;
}
