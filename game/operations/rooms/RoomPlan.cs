namespace Corvane;

/// <summary>
/// The ground plan of a room, as one sees it on the screen: x to the right, z up, and the hero comes in from below. Each run mirrors it and fills it anew.
/// </summary>
sealed record RoomPlan
{
    /// <summary>What is always there. Together they are in one piece.</summary>
    public required (float X, float Z, float Radius)[] Islands { get; init; }

    /// <summary>Each may be there or not. They hang on the others, and may hold a find.</summary>
    public (float X, float Z, float Radius)[] Bays { get; init; } = [];

    public required (float X, float Z) Start { get; init; }

    /// <summary>Where enemies stand.</summary>
    public (float X, float Z)[] Lairs { get; init; } = [];

    /// <summary>The first of them and the one farthest from it: whoever fights at one is not noticed at the other.</summary>
    public (float X, float Z)[] FarApart => Lairs.Length < 2 ? Lairs
        : [Lairs[0], Lairs.MaxBy(lair => Vector2.DistanceSquared(new(lair.X, lair.Z), new(Lairs[0].X, Lairs[0].Z)))];

    /// <summary>Other places that stay free, with the room that they need.</summary>
    public (float X, float Z, float Radius)[] Clearings { get; init; } = [];

    /// <summary>How much stands about, against a common room.</summary>
    public float Density { get; init; } = 1;
}
