namespace Corvane.Engine;

/// <summary>A shape of triangles, built once in code and shared by everything that looks like it. Seen from outside its corners run clockwise.</summary>
public sealed class Mesh
{
    public Mesh(Vector3[] positions, Vector3[] normals, ushort[] corners)
    {
        (Positions, Normals, Corners) = (positions, normals, corners);
        foreach (var p in positions)
        {
            Radius = MathF.Max(Radius, p.Length());
            Reach = Vector3.Max(Reach, Vector3.Abs(p));
        }
    }

    public Vector3[] Positions { get; }
    public Vector3[] Normals { get; }

    /// <summary>Three indices a triangle.</summary>
    public ushort[] Corners { get; }

    /// <summary>How far the shape reaches from its origin.</summary>
    public float Radius { get; }

    /// <summary>The same along each axis.</summary>
    public Vector3 Reach { get; }
}
