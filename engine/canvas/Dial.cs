namespace Corvane.Engine;

/// <summary>A ring that fills clockwise from the top: a charge, a cooldown.</summary>
public sealed class Dial : Element
{
    readonly Action<Painter, Rect> draw;

    public Dial() => draw = (painter, area) =>
    {
        if (Width > 0) painter.Frame(area, area.Width / 2, Width, Color);
        else painter.Box(area, area.Width / 2, Color);
    };

    public Color Color { get; set => Repaint(ref field, value); } = Color.White;
    public float Value { get; set => Repaint(ref field, value); } = 1;

    /// <summary>The width of the ring; 0 fills the whole disc.</summary>
    public float Width { get; set => Repaint(ref field, value); } = 8;

    protected internal override void Paint(Painter painter, Rect area) => painter.Filled(area, FillKind.Turn, Value, draw);
}
