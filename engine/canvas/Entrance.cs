namespace Corvane.Engine;

/// <summary>How an element comes onto the screen; it leaves the same way back.</summary>
public sealed record Entrance
{
    public static readonly Entrance None = new() { Seconds = 0 };
    public static readonly Entrance Fade = new();
    public static readonly Entrance Grow = new() { Scale = 0.8f, Ease = Ease.OutBack };

    /// <summary>Slides in from a place this far from its own.</summary>
    public static Entrance From(float x, float y) => new() { Offset = new Vector2(x, y) };

    public float Seconds { get; init; } = 0.25f;
    public float Delay { get; init; }
    public Ease Ease { get; init; } = Ease.OutCubic;

    /// <summary>Where it begins, seen from its own place.</summary>
    public Vector2 Offset { get; init; }

    /// <summary>The size with which it begins.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Begins see-through.</summary>
    public bool IsClear { get; init; } = true;

    /// <summary>Shows an element at a part of its way in, whatever its own place and opacity are.</summary>
    public void Apply(Element element, float part)
    {
        var way = Ease.At(part);
        element.ShowEntry(Offset * (1 - way), Scale + (1 - Scale) * way, IsClear ? MathF.Min(1, part * 1.5f) : 1);
    }
}
