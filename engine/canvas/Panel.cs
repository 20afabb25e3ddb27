namespace Corvane.Engine;

/// <summary>A box with round corners: plain or running from one colour to another, with a border and a soft shadow if wanted.</summary>
public class Panel : Element
{
    public Panel() => TakesTouch = true;

    public Color Color { get; set => Repaint(ref field, value); } = Color.White;

    /// <summary>The colour at the bottom, when it is another than at the top.</summary>
    public Color? LowerColor { get; set => Repaint(ref field, value); }

    public float Corner { get; set => Repaint(ref field, value); }
    public Color Border { get; set => Repaint(ref field, value); } = Color.Clear;
    public float BorderWidth { get; set => Repaint(ref field, value); } = 2;

    /// <summary>Lies around the box; in a bright colour it is a glow.</summary>
    public Color Shadow { get; set => Repaint(ref field, value); } = Color.Clear;

    public float ShadowSize { get; set => Repaint(ref field, value); } = 24;

    /// <summary>Moves the shadow down, as if the light came from above.</summary>
    public float ShadowDrop { get; set => Repaint(ref field, value); }

    protected internal override float ClipCorner => Corner;

    protected internal override void Paint(Painter painter, Rect area)
    {
        painter.Shadow(area with { Start = new Vector2(0, ShadowDrop) }, Corner, ShadowSize, Shadow);
        painter.Box(area, Corner, Color, LowerColor ?? Color);
        if (!ClipsChildren) PaintBorder(painter, area);
    }

    protected internal override void PaintOver(Painter painter, Rect area)
    {
        if (ClipsChildren) PaintBorder(painter, area);
    }

    void PaintBorder(Painter painter, Rect area)
    {
        if (Border.A > 0) painter.Frame(area, Corner, BorderWidth, Border);
    }
}
