using static Corvane.Landmarks;
using static Corvane.Street;

namespace Corvane;

/// <summary>
/// The home base. Everything in it is placed as one sees it on the screen, with the landing pad in the middle: x to the right, z up, and a yaw of 180 faces the player.
/// </summary>
static class Hub
{
    /// <summary>The way that the camera looks.</summary>
    public const float Yaw = 45;

    public const float Radius = 58;

    /// <summary>The middles of the decks beside the main one.</summary>
    public static readonly Vector3 Arena = new(-84, 0, -8), Shipyard = new(88, 0, -10);

    public static readonly SceneTemplate Scene = new("LandingSite", 10, Build);

    /// <summary>All places at which robots do their business. They go by the names of their robots.</summary>
    public static IReadOnlyList<Vendor> Vendors { get; } =
    [
        new("Rift", Portal, 0, 49, 180, 7.5f),
        new("Merchant", Stalls.Merchant, 12.6f, 40.6f, 192),
        new("Sales", Stalls.Sales, 22.2f, 36.4f, 201),
        new("Crafting", Stalls.Crafting, -12.6f, 40.6f, 168),
        new("ItemUpgrade", Stalls.Upgrades, -22.2f, 36.4f, 159),
        new("Pets", Stalls.Pets, 37, 21.2f, 216),
        new("Energy", Stalls.Energy, 41.4f, 11, 224),
        new("Stash", Stalls.Stash, -37, 21.2f, 144),
        new("Quest", Stalls.Quests, -41.4f, 11, 136),
        new("Mechanic", Stalls.LootBots, 39, -20, 226),
        new("Dummy", Stalls.Training, -39, -20, 134),
        new("Arena", ArenaGate, -87, 1, 165, 7.5f),
        new("Vehicles", Ship, 90, -8, 215, 10),
    ];

    /// <summary>What fills the base: one line a piece.</summary>
    static readonly (Template Piece, float X, float Z, float Yaw)[] furniture =
    [
        (Globe, 0, 24, 0),

        // Around the landing pad.
        (Lamp, 8, 18, 22), (Lamp, -8, 18, 338), (Lamp, 19, 8, 68), (Lamp, -19, 8, 292), (Lamp, 19, -8, 112), (Lamp, -19, -8, 248), (Lamp, 8, -18, 158), (Lamp, -8, -18, 202),
        (Planter, 13.4f, 26, 0), (Planter, -13.4f, 26, 90), (Planter, 27.6f, 11, 40), (Planter, -27.6f, 11, 200), (Planter, 27, -12.4f, 120), (Planter, -27, -12.4f, 300),
        (Bench, 8.6f, 29, 188), (Bench, -8.6f, 29, 172), (Bench, 29, 4.6f, 250), (Bench, -29, 4.6f, 110),
        (Hedge, 16, -25, 30), (Hedge, -16, -25, 330),

        (Garland, 0, 18, 0), (Garland, 13.4f, 13, 45), (Garland, -13.4f, 13, 315), (Garland, 19, 0, 90), (Garland, -19, 0, 90), (Garland, 13.4f, -13, 135), (Garland, -13.4f, -13, 45),

        // Behind the booths.
        (Radar, 13, 51, 0), (Generator, -14, 51, 0), (Tanks, 23, 47, 205), (Containers, -24, 46.4f, 152), (Vent, 33.4f, 43.4f, 218), (Vent, -33.4f, 43.4f, 142),
        (Containers, 48.6f, 22, 62), (Tanks, -48.4f, 22.6f, 116), (Generator, 51.5f, 12, 0), (Vent, -51.6f, 12, 104), (Pipe, 46, -27, 318), (Pipe, -46, -27, 42),
        (Screen, 0, -44, 180), (Screen, 47, 31, 226), (Screen, -47, 31, 134),

        // Where the ways begin.
        (StarfallGate, -39.6f, 39.6f, 315), (FrostreachGate, 39.6f, 39.6f, 45), (CinderGate, 39.6f, -39.6f, 135),
        (Banner, 7, 33.6f, 180), (Banner, -7, 33.6f, 180), (Banner, 46.4f, 3, 180), (Banner, -46.4f, 3, 180), (Banner, 46.4f, -12.6f, 180), (Banner, -46.4f, -12.6f, 180),
        (OrangeBanner, 27, -39, 180), (OrangeBanner, 39, -27, 180),

        // The terrace above the sea.
        (Bench, -12, -48, 0), (Bench, 12, -48, 0), (Planter, -20, -46, 30), (Planter, 20, -46, 200), (Lamp, -28, -42, 45), (Lamp, 0, -53, 0), (Hedge, -35, -36, 45), (Bench, -31, -31, 45),

        // The arena.
        (RedBanner, -75, 6, 180), (RedBanner, -98, -1, 180), (RedBanner, -74, -19, 180), (RedBanner, -94, -19, 180), (Bollard, -80, -22, 0), (Bollard, -88, -22, 0), (Vent, -98, 3, 140),
        (Brazier, -76.4f, 2, 0), (Brazier, -97.4f, -6, 0), (Brazier, -84, -25, 0),

        // The shipyard.
        (Crane, 100, 0, 200), (Containers, 82, 8, 170), (Tanks, 104, -12, 260), (Lamp, 74, -2, 80), (OrangeBanner, 78, -26, 180), (Generator, 97, -24, 0), (Bollard, 84, -29, 0), (Bollard, 90, -30, 0),
    ];

    /// <summary>What lies or floats in nobody's way.</summary>
    static readonly (Template Piece, float X, float Z, float Yaw)[] trifles =
    [
        (Grate, 17, 31, 30), (Grate, -17, 31, 150), (Grate, 36, 0, 90), (Grate, -36, 0, 90), (Grate, 22, -33, 30), (Grate, -22, -33, 150), (Grate, 9, -37, 0), (Grate, -9, -37, 0), (Grate, 30, 32, 45), (Grate, -30, 32, 135),
        (Grate, 76, -18, 20), (Grate, 94, -17, 60), (Grate, -90, -15, 20), (Grate, -76, -10, 0),

        (Cable, 18, 45.6f, 20), (Cable, -18, 45.4f, 160), (Cable, 44.4f, 17, 65), (Cable, -44.4f, 17, 115), (Cable, -92, 4, 10), (Cable, 94, 4, 100), (Cable, 98, -17, 40), (Cable, 44, -24, 140), (Cable, -44, -24, 40),
    ];

    /// <summary>What swims around the base.</summary>
    static readonly (Template Piece, float X, float Z, float Yaw)[] offshore =
    [
        (Turbine, -24, 78, 200), (Turbine, -4, 86, 190), (Turbine, 18, 80, 170), (Turbine, 78, 36, 215), (Turbine, 94, 28, 205), (Turbine, -82, 34, 150), (Turbine, -66, 44, 160),
        (Buoy, -12, 66, 0), (Buoy, 14, 67, 0), (Buoy, 66, 16, 0), (Buoy, -64, 18, 0), (Buoy, -62, -34, 0), (Buoy, 60, -36, 0), (Buoy, -20, -68, 0), (Buoy, 12, -70, 0), (Buoy, 34, -72, 0), (Buoy, -48, -56, 0), (Buoy, -110, -20, 0), (Buoy, 118, -4, 0),
    ];

    /// <summary>The parcels' ways through the air: middle, reach, height, seconds.</summary>
    static readonly (float X, float Z, Vector2 Reach, float Height, float Seconds)[] couriers =
    [
        (0, 20, new(34, 17), 12, 21), (-30, 6, new(22, 30), 14, -26), (50, -2, new(40, 14), 13, 24), (4, -20, new(40, 18), 11, -30), (20, 30, new(14, 22), 15, 17),
    ];

    /// <summary>A point of the base in the world.</summary>
    public static Vector3 ToWorld(float x, float z) => HeroManager.HOME_TELEPORT_LOCATION + Vector3.Transform(new Vector3(x, 0, z), Turn.Yaw(Yaw));

    /// <summary>What one stands on. It is there as long as the open world is.</summary>
    public static SceneObject BuildGround() => new SceneObject("Base Ground").At(HeroManager.HOME_TELEPORT_LOCATION, Yaw).With(
        Land.Island(Radius, Soil.Deck), Land.Island(21, Soil.Deck, 12).At(Arena), Land.Island(25, Soil.Deck, 12).At(Shipyard),
        Land.Bridge(new(-50, 0, -5), Arena, 11, Soil.Deck), Land.Bridge(new(50, 0, -5), Shipyard, 11, Soil.Deck));

    static IEnumerable<SceneObject> Build()
    {
        yield return new SceneObject("Base").At(HeroManager.HOME_TELEPORT_LOCATION, Yaw).With([
            Ways.Build(),
            .. Vendors.Select(vendor => Put(vendor.Booth, vendor.X, vendor.Z, vendor.Yaw)),
            .. furniture.Select(thing => Put(thing.Piece, thing.X, thing.Z, thing.Yaw)),
            .. trifles.Select(thing => Put(thing.Piece, thing.X, thing.Z, thing.Yaw)),
            .. offshore.Select(thing => Put(thing.Piece, thing.X, thing.Z, thing.Yaw, -Land.WaterDepth)),
            .. couriers.Select(way => Fly(way.Reach, way.Height, way.Seconds).At(new(way.X, 0, way.Z))),
            .. Railings(),
            new SceneObject("Sound", new SoundSource { Cue = WorldSounds.Harbour, IsLooping = true, PlaysAtOnce = true, SpatialBlend = 1, MinDistance = Radius, MaxDistance = 2 * Radius, Volume = 0.25f }),
        ]);
    }

    static SceneObject Put(Template piece, float x, float z, float yaw, float y = 0) => piece.Build().At(new(x, y, z), yaw);

    static SceneObject Fly(Vector2 reach, float height, float seconds)
    {
        var courier = Courier.Build();
        courier.Add(new Circuit { Reach = reach, Height = height, Seconds = seconds });
        return courier;
    }

    /// <summary>Two to a side of the deck, wherever no way leads out.</summary>
    static IEnumerable<SceneObject> Railings()
    {
        const float side = 22.5f, edge = Radius * 0.98f - 0.9f;
        foreach (var yaw in (float[])[0, side, 3 * side, 5 * side, 7 * side, 8 * side, 9 * side, 10 * side, 11 * side, 13 * side, 15 * side])
            foreach (var aside in (float[])[-5.4f, 5.4f])
            {
                var at = Turn.Direction(yaw) * edge + Turn.Direction(yaw + 90) * aside;
                yield return Put(Railing, at.X, at.Z, yaw);
            }
    }
}
