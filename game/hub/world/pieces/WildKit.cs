using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>What the pieces of all outskirts have in common: patches of ground, stepping stones, spikes and grass.</summary>
static class WildKit
{
    static readonly Mesh crystal = Meshes.Lathe(6, (0.6f, 0), (1, 0.66f), (0, 1));
    static readonly Mesh blade = Meshes.Lathe(5, (0, 0), (1, 0.3f), (0.5f, 0.8f), (0, 1));

    /// <summary>Another ground, lying flat on the first, with a brim if it has one.</summary>
    public static Template Patch(string name, int seed, Surface surface, Surface? brim = null)
    {
        var dice = new Random(seed);
        var outline = Enumerable.Range(0, 13).Select(i => Turn.Direction(i * 360f / 13) * (4.4f + 3 * dice.NextSingle()))
            .Select(corner => (corner.Z, corner.X));
        var blob = Meshes.Slab(0, [.. outline]);
        var look = new Model(name) { Of(blob, 0.14f).Turned(0, 0, 90).In(surface) };
        if (brim is { } edge) look.Add(Of(blob, 0.1f, 1.14f, 1.14f).Turned(0, 0, 90).In(edge));
        return Piece.Free(name, look);
    }

    /// <summary>A patch that one's feet splash in.</summary>
    public static Template Wet(Template patch, Color drops)
    {
        const float Reach = 4;
        return new(patch.Name, () =>
        {
            var splash = new Particles(
                new Emitter { Burst = 1, Life = 0.6f, Middle = new(0, 0.2f, 0), Size = Reach * 2, Sizes = [0.2f, 0.8f, 1], Shape = SpriteShape.Ring,
                    IsFlat = true, Colors = [drops, drops.WithAlpha(0)] },
                new Emitter { Burst = 26, Life = (0.4f, 0.8f), From = EmitFrom.Disc, Radius = Reach * 0.6f, Speed = (8, 16), Angle = 30, Gravity = 40,
                    Size = (0.3f, 0.7f), Sizes = [0.6f, 1, 0], Colors = [Color.White, drops] })
            { PlaysAtOnce = false };
            return patch.Build().With(new SceneObject("Splash", new SphereCollider { Radius = Reach, IsTrigger = true },
                new WaterEffectTrigger { ps = splash }, splash) { Layer = WorldLayers.Thresholds });
        });
    }

    /// <summary>A tree that looks otherwise in each place.</summary>
    public static Template Tree(string name, float radius, params Model[] looks)
    {
        var merged = Array.ConvertAll(looks, look => look.Merge());
        return Piece.Round(name, radius, new Model(name), extra: null, fill: tree =>
        {
            var trees = Array.ConvertAll(merged, look => new SceneObject(look.Name.ToString(), new Figure(look)) { IsActive = false });
            tree.Add(new RandomTree { treeArray = trees });
            tree.With(trees);
        });
    }

    /// <summary>A flat stone of a trail.</summary>
    public static Template Step(string name, Surface surface) => Piece.Free(name, new Model(name)
    {
        Cylinder(1.9f, 0.34f, 0.94f, 0.1f, 7).At(0, 0.06f, 0).In(surface), Cylinder(0.9f, 0.3f, 0.94f, 0.1f, 6).At(2.1f, 0.04f, 1.3f).In(surface)
    });

    /// <summary>A crystal or spike, leaning so many degrees towards a yaw.</summary>
    public static Part Shard(float x, float z, float height, float radius, float lean, float yaw, Surface surface, float y = 0) =>
        Of(crystal, radius, height, radius).At(x, y, z).Turned(lean, yaw, 0).In(surface);

    /// <summary>Grass, with a few blades that shine.</summary>
    public static Model Tuft(string name, Surface leaf, Surface light) => new(name)
    {
        Enumerable.Range(0, 7).Select(i =>
            Of(blade, 0.16f, 1 + i % 3 * 0.5f, 0.16f).At(0.3f * MathF.Sin(i * 2.4f), 0, 0.3f * MathF.Cos(i * 2.4f)).Turned(16 + i * 5, i * 137, 0)
                .In(i % 3 == 0 ? light : leaf)),
    };
}
