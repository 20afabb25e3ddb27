/*
 * Builds the arena's stage and wires its Arena and spawner together. The object starts inactive;
 * ArenaManager switches it on before a fight and off once the hero is home. The start marker
 * becomes the hero's spawn point, and the hidden light becomes the exit portal that Arena shows
 * and hides.
 */
using static Corvane.Engine.Shapes;

namespace _SCRIPTS.Arena;

/// <summary>Where the arena lies: a round stage in the sky, far from everything else.</summary>
static class ArenaGround
{
    const float Radius = 58;

    static readonly Vector3 place = new(-1800, 0, 0);
    static readonly Surface sky = new(Color.Hex("#241A5E")) { Pattern = SurfacePattern.Water, Accent = Color.Hex("#5B46C8"), PatternSize = 24,
        Rim = Color.Clear };

    static readonly Model mark = new Model("Arena Mark")
    {
        Cylinder(19, 0.1f, soft: 0, sides: 8).At(0, 0.05f, 0).In(new(Color.Hex("#3B4470")) { Rim = Color.Clear }),
        Ring(19, 0.2f, 0.98f, 8).At(0, 0.08f, 0).In(Soil.Line), Ring(11, 0.2f, 0.965f, 8).At(0, 0.08f, 0).In(Soil.Line),
    }.Merge();

    public static SceneObject Build()
    {
        var spawner = new ArenaContinuousSpawner();
        var start = new SceneObject("Start").At(new(0, 0, -8));
        var light = AreaLooks.Hidden("Light", AreaLooks.Glow(9, AreaLooks.Done));
        var arena = new Arena { spawner = spawner, playerSpawnPoint = start.Place, exitPortal = light };
        var built = new SceneObject("Arena", arena, spawner) { IsActive = false }
            .With(Land.Sea(520, sky), Land.Island(Radius, Soil.Deck, 24), new SceneObject("Mark", new Figure(mark)), start, light);
        // Eight gates ring the centre at 46, or about 46.7 on the diagonals (33 by 33), which
        // keeps them within the radius of 58. The boss has one gate, nearer in at 30.
        spawner._spawnPositions = AreaLooks.Gates(built, (0, 46), (33, 33), (46, 0), (33, -33), (0, -46), (-33, -33), (-46, 0), (-33, 33));
        spawner._bossSpawnPosition = AreaLooks.Gates(built, (0, 30))[0];
        // Counts the pieces the fence asks for: numbers 0, 4, 8 and so on become bulwarks, the
        // three between them walls.
        var count = 0;
        foreach (var piece in RoomKit.Ice.Fence(default, Radius, 0.99f, () => count++ % 4 == 0 ? RoomKit.Ice.Bulwark : RoomKit.Ice.Wall, (_, _) => false))
            built.With(piece);
        foreach (var yaw in (ReadOnlySpan<float>)[45, 135, 225, 315]) built.With(RoomKit.Ice.Beacon.Build().At(Turn.Direction(yaw) * 29));
        return built.At(place, OperationRooms.Yaw);
    }
}
