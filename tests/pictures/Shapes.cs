/*
 * Builds four small meshes when the class is first used and keeps them for scenes to share. Box
 * and Ball come from helpers, Rock is a coarse ball with its points pushed in or out and its faces
 * made flat, and Floor is one square written out by hand. Triangles list their corners so that the
 * cross product of the edges from the first corner points outwards, and Flatten relies on that for
 * its normals.
 */
namespace Corvane.Pictures;

/// <summary>Plain bodies for the scenes that show light and air.</summary>
static class Shapes
{
    public static readonly Mesh Box = MakeBox();
    public static readonly Mesh Ball = MakeBall(10, 16);
    public static readonly Mesh Rock = Flatten(MakeBall(4, 6));
    public static readonly Mesh Floor =
        new([new(-1, 0, -1), new(-1, 0, 1), new(1, 0, 1), new(1, 0, -1)], [Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, Vector3.UnitY], [0, 1, 2, 0, 2, 3]);

    /// <summary>
    /// Gives each triangle three corners of its own, so that neighbours can differ in their normals
    /// and edges look hard. A ball of 4 rows and 6 columns has 48 triangles and becomes 144
    /// corners.
    /// </summary>
    static Mesh Flatten(Mesh round)
    {
        // The factor runs from 0.85 to 1.15 and depends on the position alone, so a point that
        // several triangles share moves alike in each and no gap opens.
        var positions = Array.ConvertAll(round.Corners,
            corner => round.Positions[corner] * (0.85f + 0.3f * MathF.Abs(MathF.Sin(round.Positions[corner].X * 9 + round.Positions[corner].Y * 5))));
        var normals = new Vector3[positions.Length];
        for (var i = 0; i < positions.Length; i += 3)
        {
            var normal = Vector3.Cross(positions[i + 1] - positions[i], positions[i + 2] - positions[i]);
            // Some triangles at the poles have two corners in one place and no area. Their cross
            // product cannot be normalised, so they point up instead.
            normals[i] = normals[i + 1] = normals[i + 2] = normal.LengthSquared() > 1e-9f ? Vector3.Normalize(normal) : Vector3.UnitY;
        }
        return new Mesh(positions, normals, Enumerable.Range(0, positions.Length).Select(i => (ushort)i).ToArray());
    }

    static Mesh MakeBox()
    {
        var positions = new List<Vector3>();
        var normals = new List<Vector3>();
        var corners = new List<ushort>();
        foreach (var normal in new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ })
        {
            // The side must not be parallel to the normal, or the cross product below would be
            // zero.
            var side = MathF.Abs(normal.Y) > 0 ? Vector3.UnitX : Vector3.UnitY;
            AddFace(positions, normals, corners, normal, side, Vector3.Cross(side, normal));
        }
        return new Mesh([.. positions], [.. normals], [.. corners]);
    }

    static void AddFace(List<Vector3> positions, List<Vector3> normals, List<ushort> corners, Vector3 normal, Vector3 side, Vector3 up)
    {
        // Corners count on from the points already there: the third face starts at 8 and adds 8,
        // 9, 10, 8, 10, 11.
        var first = positions.Count;
        positions.AddRange([normal - side - up, normal - side + up, normal + side + up, normal + side - up]);
        normals.AddRange([normal, normal, normal, normal]);
        foreach (var corner in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3]) corners.Add((ushort)(first + corner));
    }

    static Mesh MakeBall(int rows, int columns)
    {
        var points = new Vector3[(rows + 1) * (columns + 1)];
        var corners = new List<ushort>();
        for (var row = 0; row <= rows; row++)
            for (var column = 0; column <= columns; column++)
            {
                var (down, around) = (MathF.PI * row / rows, MathF.Tau * column / columns);
                points[row * (columns + 1) + column] = new Vector3(MathF.Sin(down) * MathF.Cos(around), MathF.Cos(down), MathF.Sin(down) * MathF.Sin(around));
                // The last row and column only end the cells before them and begin none of their
                // own.
                if (row == rows || column == columns) continue;
                var at = row * (columns + 1) + column;
                foreach (var corner in (ReadOnlySpan<int>)[at, at + 1, at + columns + 2, at, at + columns + 2, at + columns + 1]) corners.Add((ushort)corner);
            }
        // With radius 1 around the origin, each point is also its own normal.
        return new Mesh(points, points, [.. corners]);
    }
}
