namespace Corvane.Engine;

/// <summary>Children below each other, from top to bottom. What is left over goes to those that ask for a <see cref="Element.Share"/>.</summary>
public sealed record Column : Flow
{
    /// <summary>Where the children stand together, when nobody wants what is left over.</summary>
    public Align Along { get; init; }

    /// <summary>Where each stands in the column's width.</summary>
    public Align Across { get; init; } = Align.Stretch;

    internal override float WidthOf(Element parent)
    {
        var widest = 0f;
        foreach (var child in Of(parent)) widest = MathF.Max(widest, child.WantedWidth);
        return widest + Padding.Sum.X;
    }

    internal override float HeightOf(Element parent, float width)
    {
        var (height, count) = (Padding.Sum.Y - Gap, 0);
        foreach (var child in Of(parent)) (height, count) = (height + child.WantedHeight(WidthFor(child, width - Padding.Sum.X)) + Gap, count + 1);
        return count == 0 ? Padding.Sum.Y : height;
    }

    internal override void Arrange(Element parent)
    {
        var room = parent.Laid.Size - Padding.Sum;
        var (left, shares) = (parent.Laid.Height - HeightOf(parent, parent.Laid.Width), 0f);
        foreach (var child in Of(parent)) shares += child.Share;
        var at = Padding.Start;
        if (shares == 0) at.Y += Shift(Along, left);
        foreach (var child in Of(parent))
        {
            var width = WidthFor(child, room.X);
            var height = child.WantedHeight(width) + (shares > 0 ? left * child.Share / shares : 0);
            Put(child, at + new Vector2(Shift(Across, room.X - width), 0), new Vector2(width, height));
            at.Y += height + Gap;
        }
    }

    float WidthFor(Element child, float room) => Across == Align.Stretch ? room : child.WantedWidth;
}
