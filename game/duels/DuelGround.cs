using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>Where duels are fought: a stage in the sky, the same from both ends, with cover to fight around.</summary>
static class DuelGround
{
    const float Radius = 42;

    /// <summary>From the middle to where a fighter begins. On every screen it sees the other one.</summary>
    const float StartDistance = 10;

    static readonly Surface sky = new(Color.Hex("#3A1A4E")) { Pattern = SurfacePattern.Water, Accent = Color.Hex("#A0468F"), PatternSize = 24,
        Rim = Color.Clear };

    static readonly Model mark = new Model("Duel Mark")
    {
        Box(0.5f, 0.1f, 56, 0).At(0, 0.05f, 0).In(Soil.Line), Ring(9, 0.2f, 0.96f, 24).At(0, 0.08f, 0).In(Soil.Line),
    }.Merge();

    /// <summary>Behind one may hide, over the other one may shoot. Each has its twin across the middle.</summary>
    static readonly (Template Piece, float X, float Z, float Yaw)[] cover =
    [
        (RoomKit.Space.Engine, 0, 18, 0), (RoomKit.Space.Barricade, 15, 8, 70), (RoomKit.Space.Barricade, 13, -16, -40), (RoomKit.Space.Beacon, 29, 18, 0),
        (RoomKit.Space.Beacon, 29, -18, 0),
    ];

    public static readonly Template Template = new("Duel Arena", Build);

    /// <summary>Far away from everything else, on every device at the same place.</summary>
    public static Vector3 Place => new(-1800, 0, 1800);

    /// <summary>Where the fighters begin, left and right on the screen.</summary>
    public static Vector3 Start(bool isFirst) => Place + Turn.Direction(OperationRooms.Yaw + (isFirst ? -90 : 90)) * StartDistance;

    static SceneObject Build()
    {
        var arena = new SceneObject("Duel Arena").With(Land.Sea(520, sky), Land.Island(Radius, Soil.Space, 24), new SceneObject("Mark", new Figure(mark)));
        arena.Place.LocalRotation = Turn.Euler(0, OperationRooms.Yaw, 0);
        foreach (var piece in RoomKit.Space.Fence(default, Radius, 0.99f, () => RoomKit.Space.Wall, (_, _) => false)) arena.With(piece);
        foreach (var (piece, x, z, yaw) in cover) arena.With(piece.Build().At(new(x, 0, z), yaw), piece.Build().At(new(-x, 0, -z), yaw + 180));
        return arena;
    }
}
