namespace Corvane.Engine;

/// <summary>
/// Finds the colliders near a place. The ground is divided into square cells; the pattern repeats after <see cref="Side"/> cells,
/// so the world has no edge, and what shares a cell from far away is told apart by its box.
/// </summary>
sealed class ColliderGrid
{
    const float CellSize = 8;
    const int Side = 64;
    const int MostCells = 32;

    /// <summary>Whatever lies farther away shares the last cell, so that no place makes a search endless.</summary>
    const int LastCell = 1 << 14;

    readonly List<Collider>?[] cells = new List<Collider>?[Side * Side];

    /// <summary>Floors and long walls would fill too many cells: they are always looked at.</summary>
    readonly List<Collider> wide = [];

    int searches;

    public void Add(Collider collider)
    {
        collider.Cells = CellsOf(collider.Box);
        List(collider, isListed: true);
    }

    public void Remove(Collider collider) => List(collider, isListed: false);

    public void Move(Collider collider)
    {
        var now = CellsOf(collider.Box);
        if (now == collider.Cells) return;
        Remove(collider);
        collider.Cells = now;
        List(collider, isListed: true);
    }

    /// <summary>Adds all colliders whose boxes a box meets on its way along a path.</summary>
    public void Gather(in Bounds box, Vector3 path, List<Collider> found)
    {
        searches++;
        Gather(wide, box, path, found);
        int firstX = CellOf(box.Min.X + MathF.Min(path.X, 0)), lastX = CellOf(box.Max.X + MathF.Max(path.X, 0));
        for (var x = firstX; x <= lastX; x++)
        {
            // The part of the path in which the box lies over this row of cells.
            var (start, end) = (0f, 1f);
            if (firstX != lastX && MathF.Abs(path.X) > 1e-6f)
            {
                float enter = (x * CellSize - box.Max.X) / path.X, leave = ((x + 1) * CellSize - box.Min.X) / path.X;
                start = Math.Clamp(MathF.Min(enter, leave), 0, 1);
                end = Math.Clamp(MathF.Max(enter, leave), 0, 1);
            }
            var firstZ = CellOf(box.Min.Z + MathF.Min(path.Z * start, path.Z * end));
            // Any more would be the same ones again.
            var lastZ = Math.Min(CellOf(box.Max.Z + MathF.Max(path.Z * start, path.Z * end)), firstZ + Side - 1);
            for (var z = firstZ; z <= lastZ; z++)
                if (cells[IndexOf(x, z)] is { Count: > 0 } cell) Gather(cell, box, path, found);
        }
    }

    void Gather(List<Collider> cell, in Bounds box, Vector3 path, List<Collider> found)
    {
        foreach (var collider in cell)
        {
            if (collider.SeenBy == searches) continue;
            collider.SeenBy = searches;
            if (path == default ? box.Meets(collider.Box) : box.Crosses(collider.Box, path)) found.Add(collider);
        }
    }

    void List(Collider collider, bool isListed)
    {
        var covered = collider.Cells;
        if (covered.Count > MostCells)
        {
            if (isListed) wide.Add(collider); else wide.Remove(collider);
            return;
        }
        for (var x = covered.FirstX; x <= covered.LastX; x++)
            for (var z = covered.FirstZ; z <= covered.LastZ; z++)
            {
                var cell = cells[IndexOf(x, z)] ??= [];
                if (isListed) cell.Add(collider); else cell.Remove(collider);
            }
    }

    static GridCells CellsOf(in Bounds box) => new(CellOf(box.Min.X), CellOf(box.Min.Z), CellOf(box.Max.X), CellOf(box.Max.Z));

    static int CellOf(float at) => (int)MathF.Floor(Math.Clamp(at / CellSize, -LastCell, LastCell));

    static int IndexOf(int x, int z) => (x & (Side - 1)) * Side + (z & (Side - 1));
}
