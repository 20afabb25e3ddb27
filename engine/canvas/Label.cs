namespace Corvane.Engine;

/// <summary>A text. It may carry <see cref="TextTags"/>; one that comes from elsewhere is marked as plain, and shown as it was written.</summary>
public class Label : Element
{
    const float LeastShrink = 0.4f;

    readonly TextBlock block = new();
    bool isStale = true;
    float laidWidth;

    public string Text { get; set => Rewrite(ref field, value ?? ""); } = "";
    public float TypeSize { get; set => Rewrite(ref field, value); } = 30;
    public TypeWeight Weight { get; set => Rewrite(ref field, value); } = TypeWeight.Medium;
    public Color Color { get; set => Repaint(ref field, value); } = Color.White;

    /// <summary>Brackets are text, whatever stands between them.</summary>
    public bool IsPlain { get; set => Rewrite(ref field, value); }

    /// <summary>Breaks lines between words. Otherwise a text too long for its element is drawn smaller.</summary>
    public bool Wraps { get; set => Rewrite(ref field, value); }

    /// <summary>The height of a line in parts of the typeface's own.</summary>
    public float LineHeight { get; set => Rewrite(ref field, value); } = 1;

    public Align Across { get; set => Rewrite(ref field, value); } = Align.Middle;
    public Align Down { get; set => Repaint(ref field, value); } = Align.Middle;

    /// <summary>Lies around the letters, to set them off from the world.</summary>
    public Color Outline { get; set => Repaint(ref field, value); } = Color.Clear;

    public float OutlineWidth { get; set => Repaint(ref field, value); } = 4;

    protected override float ContentWidth => Lay(float.PositiveInfinity).Size.X;

    protected override float ContentHeight(float width) => Lay(Wraps ? width : float.PositiveInfinity).Size.Y;

    protected internal override void Paint(Painter painter, Rect area)
    {
        var (text, start, scale) = Fit(area);
        if (Outline.A > 0)
            foreach (ref readonly var glyph in text.Glyphs)
                painter.Glyph(glyph.Weight, glyph.Glyph, glyph.Size * scale, start + glyph.At * scale, Outline, OutlineWidth);
        foreach (ref readonly var glyph in text.Glyphs)
            painter.Glyph(glyph.Weight, glyph.Glyph, glyph.Size * scale, start + glyph.At * scale, glyph.Color ?? Color);
    }

    /// <summary>Where the text begins in the element, and how much smaller it is drawn to find room.</summary>
    private protected (TextBlock Text, Vector2 Start, float Scale) Fit(Rect area)
    {
        var text = Lay(Wraps ? area.Width : float.PositiveInfinity);
        var scale = Wraps || area.Width <= 0 || text.Size.X <= area.Width ? 1 : MathF.Max(LeastShrink, area.Width / text.Size.X);
        // Lines of a wrapped text are aligned within the element, those of others within the longest.
        var width = Wraps ? area.Width : text.Size.X * scale;
        return (text, area.Start + new Vector2(Shift(Across, area.Width - width), Shift(Down, area.Height - text.Size.Y * scale)), scale);
    }

    TextBlock Lay(float width)
    {
        if (!isStale && laidWidth == width) return block;
        (isStale, laidWidth) = (false, width);
        block.Lay(Text, new TextStyle(TypeSize, Weight, null, false), width, !IsPlain, LineHeight);
        block.AlignIn(float.IsFinite(width) ? width : block.Size.X, Across);
        return block;
    }

    static float Shift(Align align, float room) => align switch { Align.Middle => room / 2, Align.End => room, _ => 0 };

    void Rewrite<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        isStale = true;
        if (FitsWidth || FitsHeight) Relayout(); else Repaint();
    }
}
