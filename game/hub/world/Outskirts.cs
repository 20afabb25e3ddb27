/*
 * Holds the data of three islands and turns each into a scene. OpenWorld goes through the list of
 * them for its lights, loading volumes and bridges, while each scene runs Outskirt.Build on one
 * island. A Centre is in world space, but the other places are measured from it and turned by the
 * island's Yaw. Static fields are filled from top to bottom, so the scenes and the list must stay
 * below the islands, or they would meet null.
 */
using static Corvane.CinderPieces;
using static Corvane.FrostreachPieces;
using static Corvane.StarfallPieces;

namespace Corvane;

/// <summary>The three outskirts, and the scenes that they stand in.</summary>
static class Outskirts
{
    /// <summary>
    /// The first lair is the knot of the trails: one leads there from the way in at (0, -46), and
    /// the others start from it, so reordering Lairs moves them. With no Guard, the loot box is
    /// built alone.
    /// </summary>
    public static readonly Outskirt Starfall = new()
    {
        Id = "starfall", Centre = new(120, 0, 108), Seed = 7, Soil = Soil.Space, Sound = WorldSounds.Deep,
        Islands = [(0, 0, 44), (-42, 22, 25), (40, 28, 27), (0, 50, 24)],
        Lairs = [(-6, 28), (-44, 24), (42, 30), (2, 56)],
        Sights = [(Pillars, -17, -22, 150), (Pillars, 24, 4, 210), (Crystals, 15, -26, 0), (Pillars, -30, 8, 100), (Adrift, 10, 34, 0)],
        Treasure = (6, 64, 190), Defence = (-20, -2), Structures = (22, 20),
        Rocks = [Crystals, MoonRocks, MoonRocks, Adrift], Plants = [BulbTree, BulbTree, Crystals], Grass = [StarGrass], Patches = [Moss, Moss, Mire],
        Step = StarStep,
        Shore = [MoonCliff, MoonStone],
        Air = Skies.Motes,
        Props = [PropTemplates.Crate, PropTemplates.Crate, PropTemplates.ItemCrate, PropTemplates.Barrel, PropTemplates.ExplodePlant,
            PropTemplates.ExplodePlant], Veins = [ResourceTemplates.Amythite, ResourceTemplates.Metal, ResourceTemplates.Metal],
    };

    /// <summary>
    /// The nucleus lies at (-36, -8), the middle of the last and smallest island, so move both
    /// together. The Id also finds the enemies, as "frostreach_enemies".
    /// </summary>
    public static readonly Outskirt Frostreach = new()
    {
        Id = "frostreach", Centre = new(256, 0, -28), Seed = 21, Soil = Soil.Ice, Sound = WorldSounds.Wind,
        Islands = [(0, 0, 42), (-34, 32, 27), (38, 16, 26), (12, 60, 25), (-36, -8, 20)],
        Lairs = [(6, 28), (-36, 34), (44, 20)],
        Sights = [(IceArch, 16, -20, 195), (Probe, -16, -18, 0), (IceArch, -22, 16, 130), (FrostreachPieces.IceSpikes, 24, 6, 0)], Treasure = (10, 57, 170),
        Defence = (-10, -2), Structures = (-8, 32), Guard = "elder_golem", Nuclei = [(-36, -8)],
        Rocks = [FrostreachPieces.IceSpikes, Drift, Drift], Plants = [SnowFir, SnowFir, SnowFir, FrostreachPieces.IceSpikes], Grass = [FrostGrass],
        Patches = [Snow, Snow, Pond], Step = SnowStep,
        Shore = [IceCliff, IceFloe, IceFloe],
        Air = Skies.Snow, Props = [PropTemplates.Crate, PropTemplates.Crate, PropTemplates.ItemCrate, PropTemplates.Barrel, PropTemplates.FreezePlant,
            PropTemplates.FreezePlant], Veins = [ResourceTemplates.Sapphite, ResourceTemplates.Sapphite],
    };

    /// <summary>
    /// The box at (22, 60) is about 14 from the middle of the last island, whose radius is 22. Its
    /// yaw of 180 turns the guards' offset of 4 towards the base, to (22, 56).
    /// </summary>
    public static readonly Outskirt Cinder = new()
    {
        Id = "cinder", Centre = new(120, 0, -164), Seed = 40, Soil = Soil.Lava, Sound = WorldSounds.Rumble,
        Islands = [(0, 0, 43), (42, 14, 26), (-42, 10, 25), (-18, 46, 25), (24, 46, 22)],
        Lairs = [(-4, 26), (44, 16), (-44, 12), (-18, 52), (26, 50)],
        Sights = [(Wreck, -18, -18, 200), (Fumarole, 16, -24, 0), (Basalt, 24, 0, 0), (Wreck, 6, 34, 320)], Treasure = (22, 60, 180), Defence = (-20, 6),
        Structures = (24, 24), Guard = "great_snake",
        Rocks = [Basalt, LavaRocks, LavaRocks, Fumarole], Plants = [CharredTree, CharredTree, Basalt], Grass = [EmberGrass], Patches = [Ash, Crust],
        Step = AshStep,
        Shore = [LavaCliff, LavaStone],
        Air = Skies.Embers, Props = [PropTemplates.Crate, PropTemplates.Crate, PropTemplates.ItemCrate, PropTemplates.Barrel, PropTemplates.FirePlant,
            PropTemplates.FirePlant, PropTemplates.Trap],
        Veins = [ResourceTemplates.Volcanite, ResourceTemplates.Metal, ResourceTemplates.Metal],
    };

    /// <summary>
    /// Build is an iterator, so naming it here places nothing and looks up no definitions until a
    /// scene enumerates it.
    /// </summary>
    public static readonly SceneTemplate StarfallScene = new("Starfall", 11, Starfall.Build), FrostreachScene = new("Frostreach", 12, Frostreach.Build),
        CinderScene = new("CinderCoast", 13, Cinder.Build);

    public static IReadOnlyList<Outskirt> All { get; } = [Starfall, Frostreach, Cinder];
}
