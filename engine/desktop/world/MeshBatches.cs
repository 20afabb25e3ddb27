using System.Runtime.InteropServices;

namespace Corvane.Engine.Desktop;

/// <summary>
/// The meshes of one picture in graphics memory. The instances of each mesh lie sorted by the passes that they take part in,
/// so that every pass draws them in one call.
/// </summary>
sealed class MeshBatches : IDisposable
{
    /// <summary>In memory's order: each pass takes a row of neighbours. Of the patterned ones there is a kind for each pattern.</summary>
    enum Kind
    {
        SeeThrough, Plain, Outlined, OutlinedCaster, Caster, CasterOutsideView, PatternedCaster,
        Patterned = PatternedCaster + SurfaceShaders.Patterns, Unseen = Patterned + SurfaceShaders.Patterns, Count,
    }

    const int PicturesKept = 600;

    sealed class Batch(MeshBuffer buffer)
    {
        public readonly MeshBuffer Buffer = buffer;
        public readonly int[] Starts = new int[(int)Kind.Count + 1];
        public int LastUsed;

        public int Count(Kind kind) => Starts[(int)kind + 1] - Starts[(int)kind];
    }

    readonly Dictionary<Mesh, Batch> batches = [];
    readonly List<Batch> patterned = [];
    readonly StreamBuffer<InstanceData> instances = new();
    int picture;

    public void Fill(DrawList list, View view)
    {
        picture++;
        instances.Clear();
        patterned.Clear();
        foreach (var (mesh, added) in list.Meshes)
            if (added.Count > 0) Fill(mesh, CollectionsMarshal.AsSpan(added), view);
        instances.Upload();
        if (picture % PicturesKept == 0) DropUnused();
    }

    public void DrawSolid() => Draw(Kind.Plain, Kind.Caster);
    public void DrawOutlined() => Draw(Kind.Outlined, Kind.OutlinedCaster);

    /// <summary>Draws each pattern with its shader. What came into the world later lies on what was there, and is drawn first: it hides the costly look below.</summary>
    public void DrawPatterned(ShaderProgram[] shaders)
    {
        ShaderProgram? used = null;
        for (var i = patterned.Count - 1; i >= 0; i--)
            for (var pattern = 0; pattern < shaders.Length; pattern++)
            {
                var (caster, other) = (Kind.PatternedCaster + pattern, Kind.Patterned + pattern);
                if (patterned[i].Count(caster) + patterned[i].Count(other) == 0) continue;
                if (used != shaders[pattern]) (used = shaders[pattern]).Use();
                Draw(patterned[i], caster, caster);
                Draw(patterned[i], other, other);
            }
    }

    public void DrawCasters() => Draw(Kind.OutlinedCaster, Kind.Patterned - 1);
    public void DrawSeeThrough() => Draw(Kind.SeeThrough, Kind.SeeThrough);

    public void Dispose()
    {
        foreach (var batch in batches.Values) batch.Buffer.Dispose();
        instances.Dispose();
    }

    void Draw(Kind first, Kind last)
    {
        foreach (var batch in batches.Values)
            if (batch.LastUsed == picture) Draw(batch, first, last);
    }

    void Draw(Batch batch, Kind first, Kind last)
    {
        var start = batch.Starts[(int)first];
        batch.Buffer.Draw(instances, start, batch.Starts[(int)last + 1] - start);
    }

    void Fill(Mesh mesh, ReadOnlySpan<MeshInstance> added, View view)
    {
        if (!batches.TryGetValue(mesh, out var batch)) batches[mesh] = batch = new Batch(new MeshBuffer(mesh));
        batch.LastUsed = picture;

        Span<Kind> kinds = added.Length <= 1024 ? stackalloc Kind[added.Length] : new Kind[added.Length];
        Span<int> next = stackalloc int[(int)Kind.Count + 1];
        next.Clear();
        for (var i = 0; i < added.Length; i++) next[(int)(kinds[i] = KindOf(added[i], mesh.Radius, view)) + 1]++;

        next[0] = instances.Count;
        for (var kind = 0; kind < (int)Kind.Count; kind++) next[kind + 1] += next[kind];
        next.CopyTo(batch.Starts);
        if (next[(int)Kind.PatternedCaster] < next[(int)Kind.Unseen]) patterned.Add(batch);

        var first = instances.Count;
        var taken = instances.Take(added.Length);
        for (var i = 0; i < added.Length; i++) taken[next[(int)kinds[i]]++ - first] = new InstanceData(added[i].World, added[i].Surface);
    }

    static Kind KindOf(in MeshInstance instance, float radius, View view)
    {
        var world = instance.World;
        var scale = MathF.Sqrt(MathF.Max(world.M11 * world.M11 + world.M12 * world.M12 + world.M13 * world.M13, MathF.Max(
            world.M21 * world.M21 + world.M22 * world.M22 + world.M23 * world.M23, world.M31 * world.M31 + world.M32 * world.M32 + world.M33 * world.M33)));
        var isCaster = instance.CastsShadow && instance.Surface.Color.A >= 1;
        if (!view.Sees(world.Translation, radius * scale)) return isCaster ? Kind.CasterOutsideView : Kind.Unseen;
        if (instance.Surface.Color.A < 1) return Kind.SeeThrough;
        if (instance.Surface.Pattern != SurfacePattern.None) return (isCaster ? Kind.PatternedCaster : Kind.Patterned) + (int)instance.Surface.Pattern - 1;
        if (instance.Surface.OutlineWidth > 0) return isCaster ? Kind.OutlinedCaster : Kind.Outlined;
        return isCaster ? Kind.Caster : Kind.Plain;
    }

    void DropUnused()
    {
        foreach (var (mesh, batch) in batches)
        {
            if (picture - batch.LastUsed < PicturesKept) continue;
            batch.Buffer.Dispose();
            batches.Remove(mesh);
        }
    }
}
