namespace Corvane.Engine;

/// <summary>The light and air of the place that the camera is in. Change it at any time; the next picture shows it.</summary>
public sealed class Atmosphere
{
    /// <summary>The way the sun's light travels.</summary>
    public Vector3 Sun { get; set; } = Vector3.Normalize(new Vector3(0.75f, -1, -0.1f));

    public Color SunLight { get; set; } = new(1, 0.97f, 0.9f);
    public Color Ambient { get; set; } = Color.Hex("#7884A4");
    public Color Sky { get; set; } = Color.Hex("#B9C9DE");
    public Color Fog { get; set; } = Color.Hex("#B9C9DE");
    public float FogStart { get; set; } = 70;
    public float FogEnd { get; set; } = 190;

    /// <summary>The colour that the picture's corners fade to; its opacity is the strength.</summary>
    public Color Vignette { get; set; } = Color.Hex("#0E1326").WithAlpha(0.28f);

    /// <summary>Light from the edges of the picture for a moment, in the place of the vignette: for a hit.</summary>
    public Color Flash { get; set; } = Color.Clear;

    /// <summary>The same for as long as a danger lasts; a flash outshines it.</summary>
    public Color Alarm { get; set; } = Color.Clear;

    public Color Tint { get; set; } = Color.White;

    /// <summary>What the edges fade to right now.</summary>
    internal Color Edge => Color.Lerp(Color.Lerp(Vignette, Alarm.WithAlpha(1), Alarm.A), Flash.WithAlpha(1), Flash.A);
}
