namespace Corvane;

/// <summary>
/// What rooms are made of in one of the three places that operations lead to. What lies and grows there is that of the outskirts in the same direction.
/// </summary>
sealed record Surroundings
{
    const int EliteLevel = 31;

    public static readonly Surroundings DeepSpace = new()
    {
        Nature = Outskirts.Starfall, Kit = RoomKit.Space, Light = "space_light", Enemies = "deep_space_enemies", Elite = "deep_space_elite",
        Waves = "deep_space_waves",
        Depth = new Surface(Color.Hex("#1E1850")) { Pattern = SurfacePattern.Water, Accent = Color.Hex("#4A3AA8"), PatternSize = 22, Rim = Color.Clear },
        Props = [PropTemplates.Crate, PropTemplates.Crate, PropTemplates.Barrel, PropTemplates.ExplodePlant],
    };

    public static readonly Surroundings Ice = new()
    {
        Nature = Outskirts.Frostreach, Kit = RoomKit.Ice, Light = "ice_light", Enemies = "ice_enemies", Elite = "ice_elite", Waves = "ice_waves",
        Depth = new Surface(Color.Hex("#3E86B8")) { Pattern = SurfacePattern.Water, Accent = Color.Hex("#9AD8F0"), PatternSize = 16, Rim = Color.Clear },
        Props = [PropTemplates.Crate, PropTemplates.Crate, PropTemplates.Barrel, PropTemplates.FreezePlant],
    };

    public static readonly Surroundings Volcano = new()
    {
        Nature = Outskirts.Cinder, Kit = RoomKit.Volcano, Light = "volcano_light", Enemies = "volcano_enemies", Elite = "volcano_elite",
        Waves = "volcano_waves",
        Depth = new Surface(Color.Hex("#5A1A0C")) { Pattern = SurfacePattern.Lava, Accent = Color.Hex("#D8601C"), PatternSize = 24,
            Glow = Color.Hex("#4A1204").Times(0.35f), Rim = Color.Clear },
        Props = [PropTemplates.Crate, PropTemplates.Crate, PropTemplates.Barrel, PropTemplates.FirePlant],
    };

    public required Outskirt Nature { get; init; }
    public required RoomKit Kit { get; init; }

    /// <summary>What lies below the ground and around it.</summary>
    public required Surface Depth { get; init; }

    /// <summary>What can be shot at.</summary>
    public required Template[] Props { get; init; }

    /// <summary>The id of the light.</summary>
    public required string Light { get; init; }

    /// <summary>The ids of those who are met there: first the one table, and from <see cref="EliteLevel"/> on the other.</summary>
    public required string Enemies { get; init; }

    public required string Elite { get; init; }

    /// <summary>The id of those who come in waves.</summary>
    public required string Waves { get; init; }

    /// <summary>The place that an operation leads to: where its last room lies.</summary>
    public static Surroundings Of(FloorData operation) => operation.rows.SelectMany(row => row).LastOrDefault(room => room != RoomKeys.NONE).ToString() switch
    {
        var room when room.EndsWith("_ICE", StringComparison.Ordinal) => Ice,
        var room when room.EndsWith("_VOLCANO", StringComparison.Ordinal) => Volcano,
        _ => DeepSpace,
    };

    /// <summary>Whoever is met at the level of the run.</summary>
    public SpawnData CurrentEnemies => GetEnemies(RiftManager.Instance.OrNone()?.currentRiftLevel ?? 1);

    public SpawnData GetEnemies(int level) => App.Definitions.Find<SpawnData>(level < EliteLevel ? Enemies : Elite)!;
}
