namespace Corvane.Engine;

/// <summary>A round bar that fills to the right: health, progress, a charge.</summary>
public class Bar : Element
{
    readonly Action<Painter, Rect> draw;

    public Bar() => draw = Draw;

    /// <summary>From 0 to 1; what lies outside is cut.</summary>
    public float Value
    {
        get;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (field == value) return;
            field = value;
            Repaint();
            OnValueChanged();
        }
    }

    public Color Color { get; set => Repaint(ref field, value); } = Color.White;
    public Color? LowerColor { get; set => Repaint(ref field, value); }
    public Color Ground { get; set => Repaint(ref field, value); } = Color.Black.WithAlpha(0.4f);

    /// <summary>The free edge between the ground and the filling.</summary>
    public float Margin { get; set => Repaint(ref field, value); }

    protected virtual void OnValueChanged() { }

    void Draw(Painter painter, Rect area) => painter.Box(area, area.Height / 2, Color, LowerColor ?? Color);

    protected internal override void Paint(Painter painter, Rect area)
    {
        painter.Box(area, area.Height / 2, Ground);
        var room = area.Shrink(Margin);
        // The filling ends round; one shorter than it is high is cut off its first round end.
        if (Value * room.Width >= room.Height) Draw(painter, room with { Size = room.Size * new Vector2(Value, 1) });
        else painter.Filled(room with { Size = new Vector2(room.Height) }, FillKind.Right, Value * room.Width / MathF.Max(1, room.Height), draw);
    }
}
