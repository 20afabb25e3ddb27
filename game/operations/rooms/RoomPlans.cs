namespace Corvane;

/// <summary>
/// The grounds of all rooms. Enemies stand so far from the start that they do not notice the hero at once.
/// Where a room has something of its own in it, its plan is the same to both sides.
/// </summary>
static class RoomPlans
{
    /// <summary>One wide hall with room to circle.</summary>
    public static readonly RoomPlan Hall = new()
    {
        Islands = [(0, 0, 44)], Bays = [(-42, 12, 22), (42, 12, 22), (0, 42, 22)], Start = (0, -36), Lairs = [(-27, 10), (27, 10), (-11, 30), (12, 28)],
    };

    /// <summary>Two grounds with a narrow place between them.</summary>
    public static readonly RoomPlan Hourglass = new()
    {
        Islands = [(0, -30, 31), (0, 0, 17), (0, 32, 34)], Bays = [(-32, -32, 18), (34, 34, 20)], Start = (0, -54),
        Lairs = [(-14, -9), (14, -8), (-16, 34), (16, 36)],
    };

    /// <summary>A way around a hole, open in both directions.</summary>
    public static readonly RoomPlan Ring = new()
    {
        Islands = [.. Enumerable.Range(0, 6).Select(i => (42 * MathF.Sin(i * MathF.PI / 3), 42 * MathF.Cos(i * MathF.PI / 3), 25f))], Start = (0, -54),
        Lairs = [(-38, -16), (38, -16), (-36, 24), (36, 24), (0, 46)],
    };

    /// <summary>A long bend, with the enemies one after the other.</summary>
    public static readonly RoomPlan Crescent = new()
    {
        Islands = [(22, -38, 24), (-10, -32, 26), (-34, -6, 27), (-22, 26, 27), (12, 38, 28)], Bays = [(42, 34, 20), (-46, 32, 18)], Start = (32, -46),
        Lairs = [(-14, -28), (-36, -4), (-22, 28), (14, 42)],
    };

    /// <summary>A crossing with something at the end of every way.</summary>
    public static readonly RoomPlan Cross = new()
    {
        Islands = [(0, 0, 30), (0, -36, 20), (-40, 2, 22), (40, 2, 22), (0, 40, 24)], Start = (0, -46), Lairs = [(-42, 6), (42, 6), (0, 44), (0, 12)],
    };

    /// <summary>Three terraces that lead up and across.</summary>
    public static readonly RoomPlan Terraces = new()
    {
        Islands = [(-34, -30, 27), (2, -2, 29), (36, 28, 29)], Bays = [(-30, 22, 22), (32, -26, 22)], Start = (-42, -42),
        Lairs = [(-6, 2), (14, -4), (32, 22), (42, 38)],
    };

    /// <summary>Where the ruins of a sleeping obelisk lie, about its middle.</summary>
    public static readonly (float X, float Z)[] Ruins = [(0, 40), (-38, -12), (38, -12)];

    /// <summary>Where turrets are for sale in rooms that have to be held.</summary>
    public static readonly (float X, float Z)[] Turrets = [(-17, -11), (17, -11)];

    static readonly (float X, float Z, float Radius)[] turretClearings = [.. Turrets.Select(place => (place.X, place.Z, 5f))];

    /// <summary>A round place with a zone in its middle, and ways to it from all sides.</summary>
    public static readonly RoomPlan Keep = new()
    {
        Islands = [(0, 6, 36), (-36, 6, 18), (36, 6, 18), (0, 40, 18), (0, -30, 18)], Bays = [(-28, 32, 18), (28, 32, 18)], Start = (0, -34),
        Clearings = [(0, 6, 17), (-38, 6, 6), (38, 6, 6), (0, 40, 6), .. turretClearings], Density = 0.8f,
    };

    /// <summary>A wide pit with a chest in its middle.</summary>
    public static readonly RoomPlan Pit = new() { Islands = [(0, 6, 46)], Bays = [(-42, 20, 20), (42, 20, 20), (0, 50, 18)], Start = (0, -31),
        Clearings = [(0, 6, 14), .. turretClearings], Density = 0.9f };

    /// <summary>An obelisk with a ruin in each of three directions.</summary>
    public static readonly RoomPlan Sanctuary = new()
    {
        Islands = [(0, 0, 32), (0, 40, 24), (-38, -12, 24), (38, -12, 24)], Bays = [(-28, 30, 18), (28, 30, 18)], Start = (0, -25),
        Clearings = [(0, 0, 11), .. Ruins.Select(ruin => (ruin.X, ruin.Z, 13f))], Density = 0.7f,
    };

    /// <summary>Open ground as far as one sees, to be crossed at speed.</summary>
    public static readonly RoomPlan Course = new()
    {
        Islands = [(0, 0, 285)], Start = (0, 0), Lairs = [(-110, 70), (110, 70), (-110, -70), (110, -70), (0, 130), (0, -130)], Clearings = [(0, 12, 10)],
        Density = 8,
    };

    /// <summary>Just enough ground to rest on.</summary>
    public static readonly RoomPlan Islet = new() { Islands = [(0, 0, 26)], Start = (0, -14), Clearings = [(0, 6, 12)], Density = 0.35f };

    /// <summary>A stage at the end of a way, with little to hide behind.</summary>
    public static readonly RoomPlan Stage = new()
    {
        Islands = [(0, 10, 48), (0, -42, 17), (0, -62, 16)], Start = (0, -66),
        Clearings = [(0, 8, 26), (0, 38, 12), (20, 34, 8), (-16, 26, 6), (0, -26, 16), (0, -46, 10)], Density = 0.6f,
    };
}
