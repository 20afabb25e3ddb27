using System.Runtime.InteropServices;

namespace Corvane.Engine;

/// <summary>
/// What is to be drawn in one picture, as plain data. Visuals fill it each frame, the renderer reads it; its memory is kept from frame to frame.
/// </summary>
public sealed class DrawList
{
    readonly Dictionary<Mesh, List<MeshInstance>> meshes = [];
    readonly List<Sprite> sprites = [];
    readonly List<RibbonPoint> ribbonPoints = [];
    readonly List<(int Start, int Count, bool IsLight)> ribbons = [];
    readonly List<(int Start, int Count, float Rank)> areas = [];

    public Dictionary<Mesh, List<MeshInstance>> Meshes => meshes;
    public ReadOnlySpan<Sprite> Sprites => CollectionsMarshal.AsSpan(sprites);
    public ReadOnlySpan<(int Start, int Count, bool IsLight)> Ribbons => CollectionsMarshal.AsSpan(ribbons);

    /// <summary>The highest rank first, once they are sorted.</summary>
    public ReadOnlySpan<(int Start, int Count, float Rank)> Areas => CollectionsMarshal.AsSpan(areas);

    public ReadOnlySpan<RibbonPoint> RibbonPoints => CollectionsMarshal.AsSpan(ribbonPoints);

    /// <summary>The colour in which the one figure shows that is seen through what covers it.</summary>
    public Color? ShownThrough { get; set; }

    public void Add(Mesh mesh, in Matrix4x4 world, in Surface surface, bool castsShadow = true, bool isShownThrough = false)
    {
        ref var instances = ref CollectionsMarshal.GetValueRefOrAddDefault(meshes, mesh, out _);
        (instances ??= []).Add(new MeshInstance(world, surface, castsShadow, isShownThrough));
    }

    public void Add(in Sprite sprite) => sprites.Add(sprite);

    public void AddRibbon(ReadOnlySpan<RibbonPoint> points, bool isLight = true)
    {
        if (points.Length < 2) return;
        ribbons.Add((ribbonPoints.Count, points.Length, isLight));
        ribbonPoints.AddRange(points);
    }

    /// <summary>A part of the ground, as a ribbon that lies on it. However many overlap, each point shows one colour: that of the highest rank.</summary>
    public void AddArea(ReadOnlySpan<RibbonPoint> points, float rank)
    {
        if (points.Length < 2) return;
        areas.Add((ribbonPoints.Count, points.Length, rank));
        ribbonPoints.AddRange(points);
    }

    public void SortAreas() => areas.Sort(static (a, b) => b.Rank.CompareTo(a.Rank));

    public void Clear()
    {
        foreach (var instances in meshes.Values) instances.Clear();
        sprites.Clear();
        ribbons.Clear();
        areas.Clear();
        ribbonPoints.Clear();
        ShownThrough = null;
    }
}
