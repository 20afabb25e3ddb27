namespace Corvane.Engine;

/// <summary>What the player chose for the picture. Change it at any time; the window follows. Without a window it is only kept.</summary>
public sealed class Display
{
    PictureQuality quality = PictureQuality.Medium;
    float renderScale = 1;

    /// <summary>A level that does not exist means the nearest one that does.</summary>
    public PictureQuality Quality
    {
        get => quality;
        set => quality = (PictureQuality)Math.Clamp((int)value, 0, (int)PictureQuality.High);
    }

    /// <summary>The size that the world is drawn in, as a part of the window's. The interface stays sharp.</summary>
    public float RenderScale
    {
        get => renderScale;
        set => renderScale = Math.Clamp(value, 0.25f, 1);
    }

    /// <summary>Frames a second; 0 is as many as the screen shows.</summary>
    public int FrameRate { get; set; } = 60;

    public bool IsFullScreen { get; set; }
}
