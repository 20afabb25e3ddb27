using static Corvane.Landmarks;
using static Corvane.Street;

namespace Corvane;

/// <summary>
/// The home base. Everything in it is placed as one sees it on the screen, with the landing pad in the middle: x to the right, z up, and a yaw of 180 faces the
/// player.
/// </summary>
static class Hub
{
    /// <summary>The way that the camera looks.</summary>
    public const float Yaw = 45;

    public const float Radius = 50;

    /// <summary>The middles of the decks beside the main one.</summary>
    public static readonly Vector3 Arena = new(-78, 0, -12), Shipyard = new(82, 0, -13);

    /// <summary>Open in the middle, where it is painted all over.</summary>
    static readonly Part deck = Shapes.Of(Meshes.Lathe(16, (Radius, -Land.Thickness), (Radius, 0), (Ways.Middle - 1, 0)));

    public static readonly SceneTemplate Scene = new("LandingSite", 10, Build);

    /// <summary>All places at which robots do their business.</summary>
    public static IReadOnlyList<Vendor> Vendors { get; } =
    [
        new(RiftBot.Template, Portal, 0, 44.3f, 180, 7.5f),
        new(MerchantBot.Template, Stalls.Merchant, 13, 31.6f, 192),
        new(CraftingBot.Template, Stalls.Crafting, -13, 31.6f, 168),
        new(PetsBot.Template, Stalls.Pets, 30.4f, 15.8f, 216),
        new(EnergyBot.Template, Stalls.Energy, 34, 5.2f, 228),
        new(StashBot.Template, Stalls.Stash, -30.4f, 15.8f, 144),
        new(ItemUpgradeBot.Template, Stalls.Upgrades, -34, 5.2f, 132),
        new(SalesBot.Template, Stalls.Sales, 31, -17, 226),
        new(QuestBot.Template, Stalls.Quests, -31, -17, 134),
        new(DummyBot.Template, Stalls.Training, -89, -18, 150),
        new(ArenaBot.Template, ArenaGate, -79, 0, 172, 7.5f),
        new(MechanicBot.Template, Stalls.LootBots, 74, 2, 170),
        new(VehiclesBot.Template, Ship, 87, -12, 215, 10),
    ];

    /// <summary>What fills the base: one line a piece, or a row of a few that belong together.</summary>
    static readonly (Template Piece, float X, float Z, float Yaw)[] furniture =
    [
        (Globe, 0, 21.3f, 0),

        // Around the landing pad.
        (Lamp, -5.5f, 13.4f, 338), (Lamp, 13.4f, 5.5f, 68), (Lamp, 5.5f, -13.4f, 158), (Lamp, -13.4f, -5.5f, 248),
        (Planter, 21.5f, 29.6f, 0), (Planter, -21.5f, 29.6f, 90), (Planter, 23.9f, -11.5f, 120), (Planter, -23.9f, -11.5f, 300),
        (Hedge, 13, -24.4f, 28), (Hedge, -13, -24.4f, 332),

        // Behind the booths.
        (Vent, 14.3f, 42.5f, 194), (Tanks, -15, 42, 166), (Radar, 21.6f, 39.3f, 0), (Generator, -21.4f, 39, 0),
        (Containers, 39.4f, 20.4f, 62), (Generator, 43.8f, 9.8f, 0), (Tanks, -39.8f, 20.6f, 298), (Vent, -44.2f, 9.9f, 282), (Pipe, 38.6f, -23, 117),
        (Pipe, -39, -23.2f, 243),

        // Where the ways begin.
        (StarfallGate, -33.6f, 33.6f, 315), (FrostreachGate, 33.6f, 33.6f, 45), (CinderGate, 33.6f, -33.6f, 135),
        (Banner, 5.6f, 28.4f, 0), (Banner, -5.6f, 28.4f, 180), (Banner, 42, -1, 0), (Banner, -42, -1, 180), (Banner, 40.6f, -12.6f, 0),
        (Banner, -40.6f, -12.6f, 180),
        (OrangeBanner, 24.6f, -33.4f, 180), (OrangeBanner, 33.4f, -24.6f, 0),

        // Where a rider would get stuck in a gap. What lies towards the middle is flush with its neighbours, so that one slides past.
        (Bollard, -28.3f, 40, 0), (Bollard, -40, 28.3f, 0), (Bollard, 28.3f, 40, 0), (Bollard, 40, 28.3f, 0), (Bollard, 28.3f, -40, 0),
        (Bollard, -32.7f, 10.6f, 0), (Bollard, 32.7f, 10.6f, 0),
        (Bench, -29.4f, 8.8f, 90), (Bench, 29.4f, 8.8f, 270), (Hedge, -36.8f, 25.9f, 261), (Hedge, 36.8f, 25.9f, 99),
        (Hedge, -25.9f, 36.8f, 9), (Hedge, 25.9f, 36.8f, 351),

        // The terrace above the sea.
        (Screen, 0, -37, 180), (Bench, -11, -41, 0), (Bench, 11, -41, 0), (Planter, -18, -39, 30), (Planter, 18, -39, 200), (Lamp, -24, -35, 45),
        (Lamp, 0, -46.3f, 0),
        (Hedge, -31, -30.6f, 45), (Bench, -27, -27, 45),

        // The arena.
        (Brazier, -70, -3, 0), (Brazier, -89, -4.4f, 0), (Brazier, -72, -27, 0), (RedBanner, -67.7f, 2.1f, 0), (RedBanner, -91.6f, 1, 180),
        (RedBanner, -64, -22, 0), (RedBanner, -79.6f, -30, 180), (Bollard, -75.6f, -30, 0),

        // The shipyard.
        (Crane, 99, -1, 210), (Hull, 86.9f, 6.5f, 97), (Containers, 101, -12, 82), (Tanks, 97.6f, -25, 130), (Generator, 75, -31, 0), (Lamp, 65.4f, -1.6f, 70),
        (OrangeBanner, 66, -24, 180), (Bollard, 85, -35, 0), (Bollard, 91, -34, 0),
    ];

    /// <summary>What one may come back to every day, and who hangs about.</summary>
    static readonly (Template Piece, float X, float Z, float Yaw)[] sights =
    [
        (DailyRewardLootbox.Template, -20, -1, 150), (DailyRewardEnergy.Template, 20, -3, 210), (IdleRobot.Template, -7.2f, -41, 180),
        (ShipyardPad.Template, 91, -27, 180),
    ];

    /// <summary>What lies or hangs in nobody's way.</summary>
    static readonly (Template Piece, float X, float Z, float Yaw)[] trifles =
    [
        (Grate, 23, 26, 45), (Grate, -23, 26, 135), (Grate, 28.6f, -6.6f, 90), (Grate, -28.6f, -6.6f, 90), (Grate, 19, -29, 30), (Grate, -19, -29, 150),
        (Grate, 8, -31, 0),
        (Grate, -8, -31, 0), (Grate, 73, -20, 20), (Grate, 90, -24, 60), (Grate, -84, -26, 20), (Grate, -70, -12, 0),
        (Cable, 17.6f, 37, 20), (Cable, -17.6f, 37, 160), (Cable, 38, 13.6f, 65), (Cable, -38, 13.6f, 115), (Cable, 36.4f, -23.4f, 300),
        (Cable, -36.4f, -23.4f, 60),
        (Cable, 91, -21, 40),
    ];

    /// <summary>Where something may lie that somebody has lost.</summary>
    public static readonly (float X, float Z)[] Corners = [(-80, -22), (82, -26), (5, -43), (-19, -29)];

    /// <summary>What swims around the base.</summary>
    static readonly (Template Piece, float X, float Z, float Yaw)[] offshore =
    [
        (Turbine, -20, 68, 200), (Turbine, 0, 76, 190), (Turbine, 19, 69, 170), (Turbine, 70, 34, 215), (Turbine, 88, 28, 205), (Turbine, -76, 30, 150),
        (Turbine, -60, 38, 160),
        (Buoy, -11, 58, 0), (Buoy, 13, 58, 0), (Buoy, 58, 13, 0), (Buoy, -57, 14, 0), (Buoy, -54, -32, 0), (Buoy, 53, -32, 0), (Buoy, -18, -59, 0),
        (Buoy, 11, -61, 0),
        (Buoy, 30, -63, 0), (Buoy, -42, -49, 0), (Buoy, -104, -20, 0), (Buoy, 112, -4, 0),
    ];

    /// <summary>Who goes round and round: middle, reach, height, seconds. The shuttles keep over the water, so that they never hide the hero.</summary>
    static readonly (Template Piece, float X, float Z, Vector2 Reach, float Height, float Seconds)[] circuits =
    [
        (Shuttle, 0, 80, new(46, 13), 7, 22), (Shuttle, -36, -76, new(44, 12), 5, -25),
        (Courier, 0, 18, new(32, 14), 12, 21), (Courier, -40, 4, new(24, 30), 14, -26), (Courier, 56, -4, new(34, 14), 13, 24),
        (Courier, 4, -22, new(38, 14), 11, -30), (Courier, 24, 26, new(14, 20), 15, 17),
        (Sweeper, 0, -29.6f, new(17, 1.6f), 0, 17), (Sweeper, 46, -7.6f, new(13, 1.4f), 0, -15), (Sweeper, -46, -7.2f, new(13, 1.4f), 0, 14),
    ];

    /// <summary>A point of the base in the world.</summary>
    public static Vector3 ToWorld(float x, float z) => HeroManager.HOME_TELEPORT_LOCATION + Vector3.Transform(new Vector3(x, 0, z), Turn.Yaw(Yaw));

    /// <summary>What one stands on. It is there as long as the open world is; its look can be hidden.</summary>
    public static SceneObject BuildGround()
    {
        SceneObject[] land = [Land.Island(Radius, Soil.Yard, body: deck), Land.Island(21, Soil.Yard, 12).At(Arena), Land.Island(25, Soil.Yard, 12).At(Shipyard),
        Land.Bridge(new(-44, 0, -6.6f), Arena, 11, Soil.Yard), Land.Bridge(new(44, 0, -6.8f), Shipyard, 11, Soil.Yard)];
        var meshes = new SceneObject("Meshes", new TerrainMeshes { DontDestroyOnLoadEnabled = false }).With(Ways.Build());
        var ground = new SceneObject("Base Ground").With(land).With(meshes);
        foreach (var piece in land) piece.Find(Land.Look)!.SetParent(meshes);
        return ground.At(HeroManager.HOME_TELEPORT_LOCATION, Yaw);
    }

    static IEnumerable<SceneObject> Build()
    {
        yield return new SceneObject("Base").At(HeroManager.HOME_TELEPORT_LOCATION, Yaw).With([
            .. Vendors.Select(vendor => Put(vendor.Booth, vendor.X, vendor.Z, vendor.Yaw)),
            .. Vendors.Select(vendor => vendor.Robot.Build().At(vendor.Place, vendor.Yaw)),
            .. furniture.Select(thing => Put(thing.Piece, thing.X, thing.Z, thing.Yaw)),
            .. sights.Select(thing => Put(thing.Piece, thing.X, thing.Z, thing.Yaw)),
            .. trifles.Select(thing => Put(thing.Piece, thing.X, thing.Z, thing.Yaw)),
            .. offshore.Select(thing => Put(thing.Piece, thing.X, thing.Z, thing.Yaw, -Land.WaterDepth)),
            .. circuits.Select(way => Send(way.Piece, way.Reach, way.Height, way.Seconds).At(new(way.X, 0, way.Z))),
            .. Railings(),
            WorldSounds.Over(Radius, WorldSounds.Harbour),
        ]);
    }

    static SceneObject Put(Template piece, float x, float z, float yaw, float y = 0) => piece.Build().At(new(x, y, z), yaw);

    static SceneObject Send(Template piece, Vector2 reach, float height, float seconds)
    {
        var sent = piece.Build();
        sent.Add(new Circuit { Reach = reach, Height = height, Seconds = seconds });
        return sent;
    }

    /// <summary>Two to a side of the deck, wherever no way leads out.</summary>
    static IEnumerable<SceneObject> Railings()
    {
        const float side = 22.5f, edge = Radius * 0.98f - 0.9f;
        foreach (var yaw in (float[])[0, side, 3 * side, 7 * side, 8 * side, 9 * side, 10 * side, 13 * side, 15 * side])
            foreach (var aside in (float[])[-4.9f, 4.9f])
            {
                var at = Turn.Direction(yaw) * edge + Turn.Direction(yaw + 90) * aside;
                yield return Put(Railing, at.X, at.Z, yaw);
            }
    }
}
