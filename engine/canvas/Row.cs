namespace Corvane.Engine;

/// <summary>Children side by side, from left to right. What is left over goes to those that ask for a <see cref="Element.Share"/>.</summary>
public sealed record Row : Flow
{
    /// <summary>Where the children stand together, when nobody wants what is left over.</summary>
    public Align Along { get; init; }

    /// <summary>Where each stands in the row's height.</summary>
    public Align Across { get; init; } = Align.Middle;

    internal override float WidthOf(Element parent)
    {
        var (width, count) = (Padding.Sum.X - Gap, 0);
        foreach (var child in Of(parent)) (width, count) = (width + child.WantedWidth + Gap, count + 1);
        return count == 0 ? Padding.Sum.X : width;
    }

    internal override float HeightOf(Element parent, float width)
    {
        var (left, shares, highest) = (width - WidthOf(parent), SharesOf(parent), 0f);
        foreach (var child in Of(parent)) highest = MathF.Max(highest, child.WantedHeight(WidthFor(child, left, shares)));
        return highest + Padding.Sum.Y;
    }

    internal override void Arrange(Element parent)
    {
        var room = parent.Laid.Size - Padding.Sum;
        var (left, shares) = (parent.Laid.Width - WidthOf(parent), SharesOf(parent));
        var at = Padding.Start;
        if (shares == 0) at.X += Shift(Along, left);
        foreach (var child in Of(parent))
        {
            var width = WidthFor(child, left, shares);
            var height = Across == Align.Stretch ? room.Y : child.WantedHeight(width);
            Put(child, at + new Vector2(0, Shift(Across, room.Y - height)), new Vector2(width, height));
            at.X += width + Gap;
        }
    }

    static float SharesOf(Element parent)
    {
        var shares = 0f;
        foreach (var child in Of(parent)) shares += child.Share;
        return shares;
    }

    /// <summary>What a child asks for, and its part of what is left over.</summary>
    static float WidthFor(Element child, float left, float shares) => child.WantedWidth + (shares > 0 ? left * child.Share / shares : 0);
}
