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
        var highest = 0f;
        foreach (var child in Of(parent)) highest = MathF.Max(highest, child.WantedHeight(child.WantedWidth));
        return highest + Padding.Sum.Y;
    }

    internal override void Arrange(Element parent)
    {
        var room = parent.Laid.Size - Padding.Sum;
        var (left, shares) = (parent.Laid.Width - WidthOf(parent), 0f);
        foreach (var child in Of(parent)) shares += child.Share;
        var at = Padding.Start;
        if (shares == 0) at.X += Shift(Along, left);
        foreach (var child in Of(parent))
        {
            var width = child.WantedWidth + (shares > 0 ? left * child.Share / shares : 0);
            var height = Across == Align.Stretch ? room.Y : child.WantedHeight(width);
            Put(child, at + new Vector2(0, Shift(Across, room.Y - height)), new Vector2(width, height));
            at.X += width + Gap;
        }
    }
}
