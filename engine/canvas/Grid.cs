namespace Corvane.Engine;

/// <summary>Children in cells of one size, row by row.</summary>
public sealed record Grid : Flow
{
    /// <summary>A width of 0 shares the grid's width among its columns.</summary>
    public Vector2 Cell { get; init; } = new(100, 100);

    /// <summary>The number of columns; 0 is as many as fit.</summary>
    public int Columns { get; init; }

    /// <summary>The first child stands at the bottom, and rows grow upwards.</summary>
    public bool StartsAtBottom { get; init; }

    /// <summary>The first child stands at the right, and rows grow to the left.</summary>
    public bool StartsAtRight { get; init; }

    /// <summary>Fills one column after the other; <see cref="Columns"/> then counts the rows.</summary>
    public bool FillsColumns { get; init; }

    internal override float WidthOf(Element parent)
    {
        var (columns, rows) = (Math.Max(1, Columns), Of(parent).Count);
        if (FillsColumns) columns = (rows + columns - 1) / columns;
        return Padding.Sum.X + columns * (Cell.X + Gap) - Gap;
    }

    internal override float HeightOf(Element parent, float width)
    {
        var rows = Shape(parent, width).Rows;
        return Padding.Sum.Y + MathF.Max(0, rows * (Cell.Y + Gap) - Gap);
    }

    internal override void Arrange(Element parent)
    {
        var size = parent.Laid.Size;
        var (columns, rows) = Shape(parent, size.X);
        var cell = Cell.X > 0 ? Cell : Cell with { X = (size.X - Padding.Sum.X + Gap) / columns - Gap };
        var index = 0;
        foreach (var child in Of(parent))
        {
            var (column, row) = FillsColumns ? (index / rows, index % rows) : (index % columns, index / columns);
            var at = Padding.Start + new Vector2(column, row) * (cell + new Vector2(Gap));
            if (StartsAtRight) at.X = size.X - at.X - cell.X;
            if (StartsAtBottom) at.Y = size.Y - at.Y - cell.Y;
            Put(child, at, cell);
            index++;
        }
    }

    (int Columns, int Rows) Shape(Element parent, float width)
    {
        var count = Of(parent).Count;
        var fixedCount = Columns > 0 ? Columns : Cell.X <= 0 ? 1 : Math.Max(1, (int)((width - Padding.Sum.X + Gap + 0.01f) / (Cell.X + Gap)));
        var others = (count + fixedCount - 1) / fixedCount;
        return FillsColumns ? (Math.Max(1, others), fixedCount) : (fixedCount, others);
    }
}
