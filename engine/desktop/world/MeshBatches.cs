/*
 * Sorts each mesh's instances by the passes that draw them, so that a pass needs a single range
 * per mesh. Fill comes first in each picture: it writes the instances of all meshes into one
 * shared stream buffer, notes in each batch where its kinds begin, and uploads the buffer once.
 * The Draw methods then only look up ranges, and pass over batches that the latest Fill did not
 * touch. Batches outlive the picture, since loading a mesh costs more than keeping it for a while.
 */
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
        /// <summary>
        /// The order is a rule of the passes: DrawSolid takes Plain to Caster, DrawOutlined takes
        /// Outlined to OutlinedCaster, and DrawCasters takes ShownThrough to the last
        /// PatternedCaster. A kind put elsewhere joins or leaves passes without any error.
        /// </summary>
        SeeThrough, Plain, Outlined, ShownThrough, OutlinedCaster, Caster, CasterOutsideView, PatternedCaster,
        Patterned = PatternedCaster + SurfaceShaders.Patterns, Unseen = Patterned + SurfaceShaders.Patterns, Count,
    }

    const int PicturesKept = 600;

    /// <summary>Shadows end on ground and water, which lie no deeper than this.</summary>
    const float Deepest = -6;

    sealed class Batch(MeshBuffer buffer, float size)
    {
        public readonly MeshBuffer Buffer = buffer;
        public readonly float Size = size;
        /// <summary>
        /// Places in the shared buffer, not within the mesh. The extra entry at the end lets the
        /// last kind find its end as the others do.
        /// </summary>
        public readonly int[] Starts = new int[(int)Kind.Count + 1];
        public int LastUsed;

        public int Count(Kind kind) => Starts[(int)kind + 1] - Starts[(int)kind];
    }

    readonly Dictionary<Mesh, Batch> batches = [];

    /// <summary>
    /// Small ones first: they hide much of the large ones, which then need not be lit. Nothing changes its place, or faces in one plane would flicker.
    /// </summary>
    readonly List<Batch> order = [];

    readonly StreamBuffer<InstanceData> instances = new();
    /// <summary>
    /// The sun's way, stretched until it falls by exactly one: (1, -0.5, 0) becomes (2, -1, 0).
    /// Null makes every caster outside the view count as throwing its shadow into it.
    /// </summary>
    Vector3? shadowWay;
    int picture;

    /// <summary>How far before the eye the figure begins that is shown through what covers it.</summary>
    public float NearestShown { get; private set; }

    public void Fill(DrawList list, View view, Vector3 sun)
    {
        // Counting up first puts all batches out of use until the inner Fill stamps them again.
        picture++;
        // A low sun throws shadows too long to follow.
        shadowWay = sun.Y < -0.2f ? sun / -sun.Y : null;
        instances.Clear();
        NearestShown = float.MaxValue;
        foreach (var (mesh, added) in list.Meshes)
            if (added.Count > 0) Fill(mesh, CollectionsMarshal.AsSpan(added), view);
        instances.Upload();
        if (picture % PicturesKept == 0) DropUnused();
    }

    public void DrawSolid() => Draw(Kind.Plain, Kind.Caster);
    public void DrawOutlined() => Draw(Kind.Outlined, Kind.OutlinedCaster, isHull: true);
    public void DrawCasters() => Draw(Kind.ShownThrough, Kind.Patterned - 1, isHull: true);
    public void DrawShownThrough(bool isHull) => Draw(Kind.ShownThrough, Kind.ShownThrough, isHull);
    public void DrawSeeThrough() => Draw(Kind.SeeThrough, Kind.SeeThrough);

    /// <summary>Draws each pattern with its shader.</summary>
    public void DrawPatterned(ShaderProgram[] shaders)
    {
        ShaderProgram? used = null;
        foreach (var batch in order)
        {
            // The kinds from PatternedCaster up to Unseen are neighbours, so equal starts mean
            // that the mesh has no patterned instance in view.
            if (batch.LastUsed != picture || batch.Starts[(int)Kind.PatternedCaster] == batch.Starts[(int)Kind.Unseen]) continue;
            for (var pattern = 0; pattern < shaders.Length; pattern++)
            {
                // Shader 0 belongs to the pattern of value 1, as KindOf subtracts one. The two
                // ranges lie apart, hence two draws.
                var (caster, other) = (Kind.PatternedCaster + pattern, Kind.Patterned + pattern);
                if (batch.Count(caster) + batch.Count(other) == 0) continue;
                if (used != shaders[pattern]) (used = shaders[pattern]).Use();
                Draw(batch, caster, caster);
                Draw(batch, other, other);
            }
        }
    }

    public void Dispose()
    {
        foreach (var batch in order) batch.Buffer.Dispose();
        instances.Dispose();
    }

    void Draw(Kind first, Kind last, bool isHull = false)
    {
        foreach (var batch in order)
            if (batch.LastUsed == picture) Draw(batch, first, last, isHull);
    }

    void Draw(Batch batch, Kind first, Kind last, bool isHull = false)
    {
        // The last kind is included: the range ends where the kind after it starts.
        var start = batch.Starts[(int)first];
        batch.Buffer.Draw(instances, start, batch.Starts[(int)last + 1] - start, isHull);
    }

    Batch Add(Mesh mesh, ReadOnlySpan<MeshInstance> instances)
    {
        var size = 0f;
        // Only the instances of the mesh's first picture decide its size; later ones leave its
        // place in the order alone.
        foreach (ref readonly var instance in instances) size = MathF.Max(size, mesh.Radius * ScaleOf(instance.World));
        var batch = new Batch(new MeshBuffer(mesh), size);
        // Walks from the back and stops behind equals: a new 3 among 1, 3, 5 lands between 3 and
        // 5.
        var at = order.Count;
        while (at > 0 && order[at - 1].Size > size) at--;
        order.Insert(at, batch);
        return batches[mesh] = batch;
    }

    /// <summary>
    /// A counting sort. With 10 instances already in the buffer and the kinds Plain, SeeThrough,
    /// Plain, the starts become 10 for SeeThrough, 11 for Plain and 13 for Outlined, so the plain
    /// ones go to 11 and 12.
    /// </summary>
    void Fill(Mesh mesh, ReadOnlySpan<MeshInstance> added, View view)
    {
        if (!batches.TryGetValue(mesh, out var batch)) batch = Add(mesh, added);
        batch.LastUsed = picture;

        Span<Kind> kinds = added.Length <= 1024 ? stackalloc Kind[added.Length] : new Kind[added.Length];
        Span<int> next = stackalloc int[(int)Kind.Count + 1];
        next.Clear();
        // Counts one entry too high, so that the running sum below turns counts into starts.
        for (var i = 0; i < added.Length; i++) next[(int)(kinds[i] = KindOf(added[i], mesh.Radius, view)) + 1]++;

        next[0] = instances.Count;
        for (var kind = 0; kind < (int)Kind.Count; kind++) next[kind + 1] += next[kind];
        // Must be copied before the instances are placed, since placing moves each entry of next
        // forward.
        next.CopyTo(batch.Starts);

        var first = instances.Count;
        var taken = instances.Take(added.Length);
        for (var i = 0; i < added.Length; i++)
        {
            taken[next[(int)kinds[i]]++ - first] = new InstanceData(added[i].World, added[i].Surface);
            if (added[i].IsShownThrough) NearestShown = MathF.Min(NearestShown, Nearest(added[i].World, mesh.Reach, view));
        }
    }

    static float Nearest(in Matrix4x4 world, Vector3 reach, View view)
    {
        // The view's way measured along each axis of the mesh, scale included. For an unscaled
        // mesh with reach (1, 1, 1), seen straight along z from 10 away, the result is 10 - 1 = 9.
        var ahead = Vector3.TransformNormal(view.Forward, Matrix4x4.Transpose(world));
        return Vector3.Dot(world.Translation - view.Position, view.Forward) - Vector3.Dot(Vector3.Abs(ahead), reach);
    }

    /// <summary>
    /// The first match wins: a see-through surface loses its pattern, and a patterned one its
    /// outline. Only an opaque, outlined caster without pattern can become ShownThrough.
    /// </summary>
    Kind KindOf(in MeshInstance instance, float radius, View view)
    {
        var (middle, reach) = (instance.World.Translation, radius * ScaleOf(instance.World));
        var isCaster = instance.CastsShadow && instance.Surface.Color.A >= 1;
        if (!view.Sees(middle, reach)) return isCaster && ThrowsShadowInto(view, middle, reach) ? Kind.CasterOutsideView : Kind.Unseen;
        if (instance.Surface.Color.A < 1) return Kind.SeeThrough;
        if (instance.Surface.Pattern != SurfacePattern.None) return (isCaster ? Kind.PatternedCaster : Kind.Patterned) + (int)instance.Surface.Pattern - 1;
        if (instance.Surface.OutlineWidth > 0) return !isCaster ? Kind.Outlined : instance.IsShownThrough ? Kind.ShownThrough : Kind.OutlinedCaster;
        return isCaster ? Kind.Caster : Kind.Plain;
    }

    /// <summary>
    /// Sweeps the sphere from its middle down to Deepest. From height 4 with the way (2, -1, 0) it
    /// falls 10 and drifts 20 sideways.
    /// </summary>
    bool ThrowsShadowInto(View view, Vector3 middle, float reach) =>
        shadowWay is not { } way || view.Sees(middle, middle + way * MathF.Max(0, middle.Y - Deepest), reach);

    /// <summary>
    /// The longest of the three axes, so that the sphere still holds a mesh stretched unevenly: a
    /// scale of (1, 3, 2) gives 3.
    /// </summary>
    static float ScaleOf(in Matrix4x4 world) => MathF.Sqrt(MathF.Max(world.M11 * world.M11 + world.M12 * world.M12 + world.M13 * world.M13, MathF.Max(
        world.M21 * world.M21 + world.M22 * world.M22 + world.M23 * world.M23, world.M31 * world.M31 + world.M32 * world.M32 + world.M33 * world.M33)));

    void DropUnused()
    {
        foreach (var (mesh, batch) in batches)
        {
            // As this runs once in 600 pictures, a batch goes between 600 and 1199 pictures after
            // its last use. Removing entries from a Dictionary does not break the loop over it.
            if (picture - batch.LastUsed < PicturesKept) continue;
            batch.Buffer.Dispose();
            batches.Remove(mesh);
            order.Remove(batch);
        }
    }
}
