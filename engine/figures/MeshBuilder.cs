namespace Corvane.Engine;

/// <summary>Gathers flat faces into a <see cref="Mesh"/>. Each face has corners of its own, so that its edges stay crisp in the light.</summary>
public sealed class MeshBuilder
{
    readonly List<Vector3> positions = [];
    readonly List<Vector3> normals = [];
    readonly List<ushort> corners = [];

    /// <summary>Adds a flat convex face; seen from outside its points run clockwise. Points that fall together are left out.</summary>
    public void Face(params ReadOnlySpan<Vector3> points)
    {
        var first = positions.Count;
        var normal = Vector3.Zero;
        for (var i = 0; i < points.Length; i++)
        {
            var next = points[(i + 1) % points.Length];
            if (Vector3.DistanceSquared(points[i], next) < 1e-10f) continue;
            normal += Vector3.Cross(points[i] - points[0], next - points[0]);
            positions.Add(points[i]);
        }
        var count = positions.Count - first;
        if (count < 3 || normal.LengthSquared() < 1e-14f)
        {
            positions.RemoveRange(first, count);
            return;
        }
        normal = Vector3.Normalize(normal);
        for (var i = 0; i < count; i++) normals.Add(normal);
        for (var i = 2; i < count; i++) corners.AddRange([(ushort)first, (ushort)(first + i - 1), (ushort)(first + i)]);
    }

    /// <summary>Adds a face of a convex shape around the origin and turns it outward, whichever way its points run.</summary>
    public void OuterFace(params Span<Vector3> points)
    {
        var middle = Vector3.Zero;
        var normal = Vector3.Zero;
        for (var i = 0; i < points.Length; i++)
        {
            middle += points[i];
            normal += Vector3.Cross(points[i] - points[0], points[(i + 1) % points.Length] - points[0]);
        }
        if (Vector3.Dot(normal, middle) < 0) points.Reverse();
        Face(points);
    }

    public Mesh Build() => new([.. positions], [.. normals], [.. corners]);
}
