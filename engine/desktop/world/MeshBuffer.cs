using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>A mesh in graphics memory. Beside the normals it holds a second set that is shared by all corners at one point, along which outlines grow without gaps.</summary>
sealed class MeshBuffer : IDisposable
{
    const int FirstInstanceField = 3;
    const int InstanceFields = 8;

    readonly uint array;
    readonly uint[] buffers;
    readonly int cornerCount;

    public unsafe MeshBuffer(Mesh mesh)
    {
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        buffers = [Load(0, mesh.Positions), Load(1, mesh.Normals), Load(2, Spread(mesh)), 0];
        fixed (ushort* corners = mesh.Corners) buffers[3] = Rlgl.LoadVertexBufferElement(corners, mesh.Corners.Length * sizeof(ushort), false);
        cornerCount = mesh.Corners.Length;
        for (var field = 0u; field < InstanceFields; field++)
        {
            Rlgl.EnableVertexAttribute(FirstInstanceField + field);
            Rlgl.SetVertexAttributeDivisor(FirstInstanceField + field, 1);
        }
        Rlgl.DisableVertexArray();
    }

    public unsafe void Draw(StreamBuffer<InstanceData> instances, int start, int count)
    {
        if (count == 0) return;
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(instances.Id);
        for (var field = 0; field < InstanceFields; field++)
            Rlgl.SetVertexAttribute((uint)(FirstInstanceField + field), 4, Rlgl.FLOAT, false, sizeof(InstanceData), start * sizeof(InstanceData) + field * sizeof(Vector4));
        Rlgl.DrawVertexArrayElementsInstanced(0, cornerCount, null, count);
    }

    public void Dispose()
    {
        foreach (var buffer in buffers) Rlgl.UnloadVertexBuffer(buffer);
        Rlgl.UnloadVertexArray(array);
    }

    static unsafe uint Load(uint place, Vector3[] values)
    {
        fixed (Vector3* start = values)
        {
            var buffer = Rlgl.LoadVertexBuffer(start, values.Length * sizeof(Vector3), false);
            Rlgl.SetVertexAttribute(place, 3, Rlgl.FLOAT, false, 0, 0);
            Rlgl.EnableVertexAttribute(place);
            return buffer;
        }
    }

    static Vector3[] Spread(Mesh mesh)
    {
        var sums = new Dictionary<Vector3, Vector3>();
        for (var i = 0; i < mesh.Positions.Length; i++)
            sums[mesh.Positions[i]] = sums.GetValueOrDefault(mesh.Positions[i]) + mesh.Normals[i];
        return Array.ConvertAll(mesh.Positions, p => sums[p].LengthSquared() > 1e-6f ? Vector3.Normalize(sums[p]) : Vector3.UnitY);
    }
}
