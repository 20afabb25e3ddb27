namespace Corvane.Engine;

/// <summary>Shows an image in a colour, whole or in part.</summary>
public sealed class ImageBox : Element
{
    readonly Action<Painter, Rect> draw;

    public ImageBox() => draw = (painter, area) => Image?.Paint(painter, area, Color);

    public Image? Image { get; set => Repaint(ref field, value); }
    public Color Color { get; set => Repaint(ref field, value); } = Color.White;

    /// <summary>How much is shown, from 0 to 1.</summary>
    public float Fill { get; set => Repaint(ref field, value); } = 1;

    public FillKind FillKind { get; set => Repaint(ref field, value); } = FillKind.Turn;

    protected internal override void Paint(Painter painter, Rect area) => painter.Filled(area, FillKind, Fill, draw);
}
