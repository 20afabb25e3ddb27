namespace Corvane.Engine;

/// <summary>
/// The meshes behind <see cref="Shapes"/>: one unit across and scaled by the part that uses them. Equal wishes get the same mesh,
/// and bevels come in few steps, so that a whole room is drawn from a handful of meshes.
/// </summary>
public static class Meshes
{
    static readonly Dictionary<(string Kind, Vector4 Measures, int Sides), Mesh> made = [];

    /// <summary>
    /// A box from -0.5 to 0.5 with cut edges; <paramref name="bevel"/> is the cut along each axis, <paramref name="top"/> the width of its upper end.
    /// </summary>
    public static Mesh Box(Vector3 bevel, float top = 1)
    {
        var cut = new Vector3(Step(bevel.X), Step(bevel.Y), Step(bevel.Z));
        var taper = MathF.Round(top * 20) / 20;
        return Share("box", new Vector4(cut, taper), 4, () => MakeBox(cut, taper));
    }

    /// <summary>A shape turned about the y axis: pairs of radius and height, from the bottom up along its outside.</summary>
    public static Mesh Lathe(int sides, params ReadOnlySpan<(float Radius, float Y)> outline)
    {
        var mesh = new MeshBuilder();
        for (var i = 0; i < sides; i++)
        {
            var (from, to) = (Spoke(i, sides), Spoke(i + 1, sides));
            for (var j = 1; j < outline.Length; j++)
            {
                var (low, high) = (outline[j - 1], outline[j]);
                mesh.Face(from * low.Radius + Up(low), to * low.Radius + Up(low), to * high.Radius + Up(high), from * high.Radius + Up(high));
            }
        }
        return mesh.Build();

        static Vector3 Up((float Radius, float Y) point) => new(0, point.Y, 0);
    }

    /// <summary>
    /// A cylinder of radius and height 1 about the origin, with cut rims; <paramref name="top"/> is the radius of its upper end, 0 for a cone.
    /// </summary>
    public static Mesh Cylinder(int sides, float cutAcross, float cutAlong, float top = 1)
    {
        var (across, along) = (Step(cutAcross), Step(cutAlong));
        var taper = MathF.Round(top * 20) / 20;
        return Share("cylinder", new Vector4(across, along, taper, 0), sides, () =>
        {
            var slope = taper - 1;
            var upper = taper == 0 ? 0 : MathF.Max(0, taper - across);
            return Lathe(sides, (0, -0.5f), (1 - across, -0.5f), (1 + slope * along, -0.5f + along), (1 + slope * (1 - along), 0.5f - along), (upper, 0.5f),
                (0, 0.5f));
        });
    }

    /// <summary>A ball of radius 1.</summary>
    public static Mesh Sphere(int sides = 12) => Capsule(sides, 0);

    /// <summary>Half a ball of radius 1 with a flat bottom at y = 0.</summary>
    public static Mesh Dome(int sides = 12) => Share("dome", default, sides, () =>
    {
        Span<(float, float)> outline = stackalloc (float, float)[2 + sides / 4];
        outline[0] = (0, 0);
        for (var i = 1; i < outline.Length; i++) outline[i] = Arc(MathF.PI / 2 * (i - 1) / (outline.Length - 2));
        return Lathe(sides, outline);
    });

    /// <summary>A ball of radius 1, pulled apart by a straight piece.</summary>
    public static Mesh Capsule(int sides, float straight)
    {
        var length = MathF.Round(straight * 4) / 4;
        return Share("capsule", new Vector4(length, 0, 0, 0), sides, () =>
        {
            var steps = sides / 4;
            Span<(float, float)> outline = stackalloc (float, float)[2 * steps + 2];
            for (var i = 0; i <= steps; i++)
            {
                var (radius, y) = Arc(MathF.PI / 2 * i / steps);
                outline[steps - i] = (radius, -y - length / 2);
                outline[steps + 1 + i] = (radius, y + length / 2);
            }
            return Lathe(sides, outline);
        });
    }

    /// <summary>A ring of outer radius 1 and height 1 with cut edges; <paramref name="hole"/> is its inner radius.</summary>
    public static Mesh Ring(int sides, float hole)
    {
        var inner = MathF.Round(hole * 20) / 20;
        return Share("ring", new Vector4(inner, 0, 0, 0), sides, () =>
        {
            var cut = (1 - inner) * 0.25f;
            return Lathe(sides, (inner, 0.5f), (inner, -0.5f), (1 - cut, -0.5f), (1, -0.25f), (1, 0.25f), (1 - cut, 0.5f), (inner, 0.5f));
        });
    }

    /// <summary>A ramp from -0.5 to 0.5 that rises from the front to the back.</summary>
    public static Mesh Wedge() => Share("wedge", default, 3, () => Slab(0, (-0.5f, -0.5f), (0.5f, -0.5f), (-0.5f, 0.5f)));

    /// <summary>
    /// An outline seen from the side, pairs of z and y in either direction of turning, one unit thick along x. <paramref name="cut"/> draws its two flat sides
    /// in. Each call makes a mesh: keep it in a static field.
    /// </summary>
    public static Mesh Slab(float cut, params ReadOnlySpan<(float Z, float Y)> outline)
    {
        var rim = new Vector2[outline.Length];
        for (var i = 0; i < rim.Length; i++) rim[i] = new Vector2(outline[i].Z, outline[i].Y);
        if (Polygons.Area(rim) < 0) Array.Reverse(rim);
        var inner = cut > 0 ? Polygons.Shrink(rim, cut) : rim;
        var depth = cut > 0 ? 0.5f - MathF.Min(cut, 0.2f) : 0.5f;

        var mesh = new MeshBuilder();
        for (var i = 0; i < rim.Length; i++)
        {
            var next = (i + 1) % rim.Length;
            mesh.Face(At(rim[i], -depth), At(rim[i], depth), At(rim[next], depth), At(rim[next], -depth));
            mesh.Face(At(rim[i], depth), At(inner[i], 0.5f), At(inner[next], 0.5f), At(rim[next], depth));
            mesh.Face(At(inner[i], -0.5f), At(rim[i], -depth), At(rim[next], -depth), At(inner[next], -0.5f));
        }
        foreach (var (a, b, c) in Polygons.Triangles(inner))
        {
            mesh.Face(At(inner[a], 0.5f), At(inner[c], 0.5f), At(inner[b], 0.5f));
            mesh.Face(At(inner[a], -0.5f), At(inner[b], -0.5f), At(inner[c], -0.5f));
        }
        return mesh.Build();

        static Vector3 At(Vector2 point, float x) => new(x, point.Y, point.X);
    }

    /// <summary>A pipe along a line of points, open at its ends. Each call makes a mesh: keep it in a static field.</summary>
    public static Mesh Tube(float radius, int sides, params ReadOnlySpan<Vector3> line)
    {
        var rings = new Vector3[line.Length, sides];
        for (var i = 0; i < line.Length; i++)
        {
            var along = Vector3.Normalize(line[Math.Min(i + 1, line.Length - 1)] - line[Math.Max(i - 1, 0)]);
            var across = Vector3.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitZ));
            for (var side = 0; side < sides; side++)
                rings[i, side] = line[i] + Vector3.Transform(across * radius, Quaternion.CreateFromAxisAngle(along, MathF.Tau * side / sides));
        }
        var mesh = new MeshBuilder();
        for (var i = 1; i < line.Length; i++)
            for (var side = 0; side < sides; side++)
            {
                var next = (side + 1) % sides;
                mesh.Face(rings[i - 1, side], rings[i - 1, next], rings[i, next], rings[i, side]);
            }
        return mesh.Build();
    }

    /// <summary>A stone about 1 in radius. Each number makes another one.</summary>
    public static Mesh Rock(int seed) => Share("rock", new Vector4(seed, 0, 0, 0), 0, () => MakeRock(seed));

    /// <summary>Several parts as one mesh, each where it sits. Each call makes a mesh.</summary>
    public static Mesh Join(IEnumerable<Part> parts)
    {
        var (positions, normals, corners) = (new List<Vector3>(), new List<Vector3>(), new List<ushort>());
        foreach (var part in parts)
        {
            var first = positions.Count;
            var matrix = part.Matrix;
            foreach (var position in part.Mesh.Positions) positions.Add(Vector3.Transform(position, matrix));
            foreach (var normal in part.Mesh.Normals) normals.Add(Vector3.Normalize(Vector3.Transform(normal / part.Size, part.Rotation)));
            foreach (var corner in part.Mesh.Corners) corners.Add(checked((ushort)(first + corner)));
        }
        return new Mesh([.. positions], [.. normals], [.. corners]);
    }

    static Mesh Share(string kind, Vector4 measures, int sides, Func<Mesh> make)
    {
        if (made.TryGetValue((kind, measures, sides), out var mesh)) return mesh;
        return made[(kind, measures, sides)] = make();
    }

    static float Step(float cut) => cut switch
    {
        < 0.01f => 0,
        < 0.035f => 0.025f,
        < 0.07f => 0.05f,
        < 0.13f => 0.1f,
        < 0.21f => 0.17f,
        < 0.31f => 0.25f,
        < 0.42f => 0.36f,
        _ => 0.48f,
    };

    static Vector3 Spoke(int index, int sides)
    {
        // Half a step of turning lays a flat side, not an edge, to the front.
        var (sin, cos) = MathF.SinCos(MathF.Tau * (index % sides + 0.5f) / sides);
        return new Vector3(sin, 0, cos);
    }

    static (float Radius, float Y) Arc(float angle) => angle > 1.5707f ? (0, 1) : (MathF.Cos(angle), MathF.Sin(angle));

    static Mesh MakeBox(Vector3 cut, float top)
    {
        var mesh = new MeshBuilder();
        ReadOnlySpan<int> sides = [-1, 1];
        foreach (var a in sides)
        {
            mesh.OuterFace(X(a, -1, -1), X(a, -1, 1), X(a, 1, 1), X(a, 1, -1));
            mesh.OuterFace(Y(-1, a, -1), Y(-1, a, 1), Y(1, a, 1), Y(1, a, -1));
            mesh.OuterFace(Z(-1, -1, a), Z(-1, 1, a), Z(1, 1, a), Z(1, -1, a));
            foreach (var b in sides)
            {
                mesh.OuterFace(X(a, b, -1), X(a, b, 1), Y(a, b, 1), Y(a, b, -1));
                mesh.OuterFace(X(a, -1, b), X(a, 1, b), Z(a, 1, b), Z(a, -1, b));
                mesh.OuterFace(Y(-1, a, b), Y(1, a, b), Z(1, a, b), Z(-1, a, b));
                foreach (var c in sides) mesh.OuterFace(X(a, b, c), Y(a, b, c), Z(a, b, c));
            }
        }
        return mesh.Build();

        // Every corner of the box is three points, one in each of the faces that meet there.
        Vector3 X(int x, int y, int z) => Taper(new Vector3(x * 0.5f, y * (0.5f - cut.Y), z * (0.5f - cut.Z)));
        Vector3 Y(int x, int y, int z) => Taper(new Vector3(x * (0.5f - cut.X), y * 0.5f, z * (0.5f - cut.Z)));
        Vector3 Z(int x, int y, int z) => Taper(new Vector3(x * (0.5f - cut.X), y * (0.5f - cut.Y), z * 0.5f));
        Vector3 Taper(Vector3 point)
        {
            var width = float.Lerp(1, top, point.Y + 0.5f);
            return new Vector3(point.X * width, point.Y, point.Z * width);
        }
    }

    static Mesh MakeRock(int seed)
    {
        var random = new Random(seed);
        const int Sides = 7;
        ReadOnlySpan<(float Radius, float Y)> rings = [(0.75f, -0.6f), (1, -0.1f), (0.72f, 0.5f)];
        var points = new Vector3[rings.Length, Sides];
        for (var ring = 0; ring < rings.Length; ring++)
            for (var i = 0; i < Sides; i++)
            {
                var size = 0.8f + 0.35f * random.NextSingle();
                points[ring, i] = Spoke(i, Sides) * rings[ring].Radius * size + Vector3.UnitY * (rings[ring].Y + 0.25f * (random.NextSingle() - 0.5f));
            }
        var peak = new Vector3(0.3f * (random.NextSingle() - 0.5f), 0.85f, 0.3f * (random.NextSingle() - 0.5f));
        var foot = new Vector3(0, -0.7f, 0);

        var mesh = new MeshBuilder();
        for (var i = 0; i < Sides; i++)
        {
            var next = (i + 1) % Sides;
            mesh.Face(foot, points[0, next], points[0, i]);
            for (var ring = 1; ring < rings.Length; ring++)
            {
                mesh.Face(points[ring - 1, i], points[ring, next], points[ring, i]);
                mesh.Face(points[ring - 1, i], points[ring - 1, next], points[ring, next]);
            }
            mesh.Face(points[2, i], points[2, next], peak);
        }
        return mesh.Build();
    }
}
