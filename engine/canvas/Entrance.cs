namespace Corvane.Engine;

/// <summary>How an element comes onto the screen; it leaves the same way back.</summary>
public sealed record Entrance
{
    public static readonly Entrance None = new() { Seconds = 0, IsClear = false };
    public static readonly Entrance Fade = new();
    public static readonly Entrance Grow = new() { Scale = 0.8f, Overshoots = true };

    /// <summary>Slides in from a place this far from its own.</summary>
    public static Entrance From(float x, float y) => new() { Offset = new Vector2(x, y) };

    public float Seconds { get; init; } = 0.25f;
    public float Delay { get; init; }
    public Vector2 Offset { get; init; }
    public float Scale { get; init; } = 1;

    /// <summary>Begins see-through.</summary>
    public bool IsClear { get; init; } = true;

    /// <summary>Goes a little too far before it rests.</summary>
    public bool Overshoots { get; init; }

    public float TotalTime => Delay + Seconds;

    internal (Vector2 Offset, float Scale, float Opacity) At(float part)
    {
        var t = Seconds <= 0 ? MathF.Floor(part) : Math.Clamp((part * TotalTime - Delay) / Seconds, 0, 1);
        var left = 1 - t;
        var way = Overshoots ? 1 - left * left * (2.7f * left - 1.7f) : 1 - left * left * left;
        return (Offset * (1 - way), Scale + (1 - Scale) * way, IsClear ? MathF.Min(1, t * 1.5f) : 1);
    }
}
