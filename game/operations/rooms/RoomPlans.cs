namespace Corvane;

/// <summary>The grounds of the rooms in which one fights.</summary>
static class RoomPlans
{
    /// <summary>One wide hall with room to circle.</summary>
    public static readonly RoomPlan Hall = new()
    {
        Islands = [(0, 0, 44)], Bays = [(-42, 12, 22), (42, 12, 22), (0, 42, 22)], Start = (0, -36), Lairs = [(-24, 4), (24, 4), (0, 30), (2, 10)],
    };

    /// <summary>Two grounds with a narrow place between them.</summary>
    public static readonly RoomPlan Hourglass = new()
    {
        Islands = [(0, -30, 31), (0, 0, 17), (0, 32, 34)], Bays = [(-32, -32, 18), (34, 34, 20)], Start = (0, -54), Lairs = [(-16, -16), (16, -14), (-16, 34), (16, 36)],
    };

    /// <summary>A way around a hole, open in both directions.</summary>
    public static readonly RoomPlan Ring = new()
    {
        Islands = [.. Enumerable.Range(0, 6).Select(i => (42 * MathF.Sin(i * MathF.PI / 3), 42 * MathF.Cos(i * MathF.PI / 3), 25f))], Start = (0, -54), Lairs = [(-38, -16), (38, -16), (-36, 24), (36, 24), (0, 46)],
    };

    /// <summary>A long bend, with the enemies one after the other.</summary>
    public static readonly RoomPlan Crescent = new()
    {
        Islands = [(22, -38, 24), (-10, -32, 26), (-34, -6, 27), (-22, 26, 27), (12, 38, 28)], Bays = [(42, 34, 20), (-46, 32, 18)], Start = (32, -46), Lairs = [(-14, -28), (-36, -4), (-22, 28), (14, 42)],
    };

    /// <summary>A crossing with something at the end of every way.</summary>
    public static readonly RoomPlan Cross = new()
    {
        Islands = [(0, 0, 30), (0, -36, 20), (-40, 2, 22), (40, 2, 22), (0, 40, 24)], Start = (0, -46), Lairs = [(-40, 4), (40, 4), (0, 42), (0, 4)],
    };

    /// <summary>Three terraces that lead up and across.</summary>
    public static readonly RoomPlan Terraces = new()
    {
        Islands = [(-34, -30, 27), (2, -2, 29), (36, 28, 29)], Bays = [(-30, 22, 22), (32, -26, 22)], Start = (-42, -42), Lairs = [(-16, -14), (-2, 8), (14, -8), (32, 24), (42, 38)],
    };
}
