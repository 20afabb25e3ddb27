/// <summary>
/// The layers of the world, and what meets what. A hero has two colliders: its mover, which bumps into walls and is felt by zones, pads and pickups,
/// and its body, which is hit. Shots meet bodies, props and the ground, and nothing that is only there to be walked into.
/// </summary>
public static class WorldLayers
{
    /// <summary>Props and scenery.</summary>
    public const int Default = 0;

    public const int Water = 4;
    public const int UI = 5;
    public const int Terrain = 8;
    public const int Enemy = 9;

    /// <summary>The mover of this device's hero, and whatever else collects and opens things for it.</summary>
    public const int LocalPlayer = 10;

    /// <summary>The shots of this device's hero and its followers.</summary>
    public const int OwnShots = 11;

    public const int OtherPlayers = 12;

    /// <summary>The body of this device's hero: what enemies hit.</summary>
    public const int LocalHero = 13;

    public const int EnemyShots = 14;

    /// <summary>Damage zones, pads, pickups and doors: everything that waits for somebody to come.</summary>
    public const int Zones = 15;

    public const int QuestObjects = 16;

    /// <summary>Volumes of the world that only the mover of this device's hero sets off: areas to load, places where enemies wait.</summary>
    public const int Thresholds = 17;

    /// <summary>Robots that want to help: one walks around them, and shoots past them.</summary>
    public const int Helpers = 18;

    /// <summary>The shots of other players' heroes and their followers.</summary>
    public const int OtherShots = 22;

    static readonly (int Layer, int[] Meets)[] shots =
    [
        (OwnShots, [Default, Terrain, Enemy]),
        (OtherShots, [Default, Terrain, LocalHero]),
        (EnemyShots, [Default, Terrain, LocalHero]),
    ];

    /// <summary>Tells the engine. To be called once after the start of the program.</summary>
    public static void Define()
    {
        var layers = App.Layers;
        layers.Define(Default, "Default");
        layers.Define(Water, "Water");
        layers.Define(UI, "UI");
        layers.Define(Terrain, "Terrain");
        layers.Define(Enemy, "Enemy");
        layers.Define(LocalPlayer, "LocalPlayer");
        layers.Define(OwnShots, "OwnShots");
        layers.Define(OtherPlayers, "OtherPlayers");
        layers.Define(LocalHero, "LocalHero");
        layers.Define(EnemyShots, "EnemyShots");
        layers.Define(Zones, "Zones");
        layers.Define(QuestObjects, "QuestObjects");
        layers.Define(Thresholds, "Thresholds");
        layers.Define(Helpers, "Helpers");
        layers.Define(OtherShots, "OtherShots");

        foreach (var (shot, meets) in shots)
            for (var other = 0; other < Layers.Count; other++)
                if (!meets.Contains(other)) layers.Separate(shot, other);

        for (var other = 0; other < Layers.Count; other++)
            if (other != LocalPlayer) layers.Separate(Thresholds, other);

        layers.Separate(Zones, Zones);
        layers.Separate(Zones, Terrain);
        // Bodies are only there to be hit; nobody is stopped by a crowd.
        foreach (var mover in (ReadOnlySpan<int>)[LocalPlayer, OtherPlayers])
            foreach (var body in (ReadOnlySpan<int>)[LocalHero, Enemy, LocalPlayer, OtherPlayers]) layers.Separate(mover, body);
        foreach (var scenery in (ReadOnlySpan<int>)[Default, Terrain, Water, Enemy, Helpers]) layers.Separate(LocalHero, scenery);
    }
}
