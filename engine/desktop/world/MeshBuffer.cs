/*
 * Loads a mesh once as two vertex arrays, its faces with their normals and a hull with joined
 * corners, and draws many instances of either in one call. The instances are not kept here: Draw
 * points the array's instance fields at a range of the caller's stream buffer each time, so that
 * buffer must be filled and uploaded before.
 */
using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// A mesh in graphics memory. Beside its faces it holds a hull whose faces share their corners: enough for shadows and outlines, with a third of the work.
/// </summary>
sealed class MeshBuffer : IDisposable
{
    const int FirstInstanceField = 3;
    /// <summary>
    /// Eight fields of four floats each, at places 3 to 10, behind position, normal and spread.
    /// </summary>
    const int InstanceFields = 8;

    readonly List<uint> buffers = [];
    readonly uint faces;
    readonly uint hull;
    /// <summary>
    /// Holds for the hull too, as Join renumbers the corners but keeps each of them.
    /// </summary>
    readonly int cornerCount;

    public MeshBuffer(Mesh mesh)
    {
        cornerCount = mesh.Corners.Length;
        faces = LoadArray(mesh.Positions, 1, mesh.Normals, mesh.Corners);
        var (positions, spread, corners) = Join(mesh);
        hull = LoadArray(positions, 2, spread, corners);
    }

    public unsafe void Draw(StreamBuffer<InstanceData> instances, int start, int count, bool isHull)
    {
        if (count == 0) return;
        Rlgl.EnableVertexArray(isHull ? hull : faces);
        Rlgl.EnableVertexBuffer(instances.Id);
        // The draw call has no parameter for a first instance, so the range begins by moving every
        // field's offset by start whole instances.
        for (var field = 0; field < InstanceFields; field++)
            Rlgl.SetVertexAttribute((uint)(FirstInstanceField + field), 4, Rlgl.FLOAT, false, sizeof(InstanceData),
                start * sizeof(InstanceData) + field * sizeof(Vector4));
        Rlgl.DrawVertexArrayElementsInstanced(0, cornerCount, null, count);
    }

    public void Dispose()
    {
        foreach (var buffer in buffers) Rlgl.UnloadVertexBuffer(buffer);
        Rlgl.UnloadVertexArray(faces);
        Rlgl.UnloadVertexArray(hull);
    }

    unsafe uint LoadArray(Vector3[] positions, uint wayField, Vector3[] ways, ushort[] corners)
    {
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        Load(0, positions);
        Load(wayField, ways);
        // The vertex array remembers the corner buffer loaded while it is enabled; that is why
        // Draw can pass null for the corners.
        fixed (ushort* start = corners) buffers.Add(Rlgl.LoadVertexBufferElement(start, corners.Length * sizeof(ushort), false));
        for (var field = 0u; field < InstanceFields; field++)
        {
            Rlgl.EnableVertexAttribute(FirstInstanceField + field);
            // Moves on once per instance instead of once per corner.
            Rlgl.SetVertexAttributeDivisor(FirstInstanceField + field, 1);
        }
        Rlgl.DisableVertexArray();
        return array;
    }

    unsafe void Load(uint place, Vector3[] values)
    {
        fixed (Vector3* start = values) buffers.Add(Rlgl.LoadVertexBuffer(start, values.Length * sizeof(Vector3), false));
        Rlgl.SetVertexAttribute(place, 3, Rlgl.FLOAT, false, 0, 0);
        Rlgl.EnableVertexAttribute(place);
    }

    /// <summary>One corner for each point, and the way from there along which outlines grow without gaps.</summary>
    static (Vector3[] Positions, Vector3[] Spread, ushort[] Corners) Join(Mesh mesh)
    {
        var known = new Dictionary<Vector3, ushort>();
        var sums = new List<Vector3>();
        var joined = new ushort[mesh.Positions.Length];
        for (var i = 0; i < joined.Length; i++)
        {
            if (!known.TryGetValue(mesh.Positions[i], out joined[i]))
            {
                // The new number is the count before adding, so sums and known grow in step. The
                // keys are read back in the order they were added, which holds only as long as
                // nothing is removed from known.
                known[mesh.Positions[i]] = joined[i] = (ushort)sums.Count;
                sums.Add(default);
            }
            sums[joined[i]] += mesh.Normals[i];
        }
        // The three faces at a box's corner sum to (1, 1, 1), which becomes about 0.58 on each
        // axis. Normals that cancel out have no direction, and normalizing them would give NaN, so
        // up stands in.
        var spread = sums.ConvertAll(static sum => sum.LengthSquared() > 1e-6f ? Vector3.Normalize(sum) : Vector3.UnitY);
        return ([.. known.Keys], [.. spread], Array.ConvertAll(mesh.Corners, corner => joined[corner]));
    }
}
