namespace Corvane.Engine;

/// <summary>A bar that a finger sets.</summary>
public sealed class Slider : Bar
{
    public Slider() => TakesTouch = true;

    /// <summary>Raised with the new value, whoever set it.</summary>
    public event Action<float>? Changed;

    public bool IsInteractive { get; set; } = true;
    public Color Handle { get; set => Repaint(ref field, value); } = Color.White;

    /// <summary>The height of the bar itself; the element may be higher, to be easy to hit.</summary>
    public float Thickness { get; set => Repaint(ref field, value); } = 16;

    float Radius => Laid.Height / 2;

    protected override void OnValueChanged() => Changed.Raise(Value);
    protected override void OnTouchDown(Finger finger) => Follow(finger);
    protected override void OnDrag(Finger finger) => Follow(finger);

    protected internal override void Paint(Painter painter, Rect area)
    {
        base.Paint(painter, new Rect(0, (area.Height - Thickness) / 2, area.Width, Thickness));
        var size = MathF.Min(area.Height, Thickness * 2.5f);
        var knob = new Rect(Radius + (area.Width - 2 * Radius) * Value - size / 2, (area.Height - size) / 2, size, size);
        painter.Shadow(knob, size / 2, 10, Color.Black.WithAlpha(0.4f));
        painter.Box(knob, size / 2, Handle);
    }

    void Follow(Finger finger)
    {
        if (IsInteractive) Value = (FromPixels(finger.Position).X - Radius) / MathF.Max(1, Laid.Width - 2 * Radius);
    }
}
