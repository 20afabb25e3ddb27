/*
 * Checks the open world: which areas load and unload around the hero, what they contain, and that
 * one can walk and land everywhere. Go moves the local player and lets time run, and the areas
 * follow from that. Location changes and loaded areas are written to one list in the order in
 * which they are heard. An area that the hero has left goes after about 20 seconds, so the tests
 * wait 21 when it has to be gone.
 */
using Corvane.Engine.Tests;
using static AreaManager;

namespace Corvane.Tests;

public sealed class OpenWorldTests : HeadlessTest
{
    static readonly Vector3 home = HeroManager.HOME_TELEPORT_LOCATION;

    readonly List<string> heard = [];

    public OpenWorldTests()
    {
        WorldLayers.Define();
        App.Load(typeof(HeroUnit).Assembly);
        // No server pays here.
        PlayfabManager.DailyRewardsUtcTimestampData.DailyReward = null;
        App.Scenes.Load("World");
        App.RunFor(0.2f);
        // Listening begins after the start has run, so the landing site is not in the list.
        AreaManager.Instance.E_AreaLoaded += area => heard.Add(area.displayName);
        E_OnPlayerLocationChanged += Hear;
    }

    public override void Dispose()
    {
        // The event is static and would go on calling this finished test.
        E_OnPlayerLocationChanged -= Hear;
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        base.Dispose();
    }

    void Hear(PlayerLocation location) => heard.Add(LocationTypeToString(location));

    static void Go(Vector3 place, float seconds = 0.1f)
    {
        PhotonManager.localPlayer!.Place.Position = place;
        App.RunFor(seconds);
    }

    [Fact]
    public void The_hero_arrives_at_the_landing_site()
    {
        Assert.Equal(["LandingSite"], AreaManager.Instance.loadedAreas);
        Assert.True(App.Scenes.IsLoaded("LandingSite"));
    }

    [Fact]
    public void An_area_comes_with_its_name_when_the_hero_does_and_stays_for_a_while_after_it_has_gone()
    {
        var area = Outskirts.Starfall.Centre;
        Go(area);
        Assert.Equal(["Outskirts", "Starfall Hollow"], heard);

        // 15 seconds are too short for the area to go. On the return its name is therefore not
        // heard again, only the change of location.
        Go(home, 15);
        Go(area);
        Assert.Equal(["Outskirts", "Starfall Hollow", "Base", "Outskirts"], heard);

        // Real time counts: the player may have paused the game.
        Go(home, 19.5f);
        Assert.True(App.Scenes.IsLoaded("Starfall"));
        // Stops game time. 19.5 seconds have passed already, and one more real second must be
        // enough to unload the area.
        App.Time.Request(0);
        App.RunFor(1);
        Assert.False(App.Scenes.IsLoaded("Starfall"));
        Assert.Equal(["LandingSite"], AreaManager.Instance.loadedAreas);
    }

    [Fact]
    public void Only_the_local_hero_keeps_an_area_and_it_no_longer_does_once_it_is_gone()
    {
        Go(Outskirts.Cinder.Centre);
        var other = PhotonPlayerManager.Template.Create(Outskirts.Cinder.Centre, Quaternion.Identity);
        App.RunFor(0.1f);
        // The departure of another hero must not take the area from the local one, who still
        // stands there.
        other.Destroy();
        App.RunFor(21);
        Assert.True(App.Scenes.IsLoaded("CinderCoast"));

        PhotonManager.localPlayer!.Destroy();
        App.RunFor(21);
        Assert.Empty(AreaManager.Instance.loadedAreas);
    }

    [Theory]
    [InlineData(GameMode.FreeRoam, "Outskirts")]
    [InlineData(GameMode.Operation, "Operation")]
    [InlineData(GameMode.Pvp, "Unknown")]
    [InlineData(GameMode.Arena, "Unknown")]
    public void What_lies_outside_the_base_depends_on_the_mode(GameMode mode, string place)
    {
        Game.SetCurrentGameMode(mode);
        Go(home + new Vector3(0, 0, 400));
        // The first entry is the location; the name of an area could follow it.
        Assert.Equal(place, heard[0]);
    }

    [Theory]
    [InlineData(Key.W, Key.A, 0)]
    [InlineData(Key.W, Key.D, 1)]
    [InlineData(Key.S, Key.D, 2)]
    public void The_hero_runs_straight_from_the_landing_pad_into_an_outskirt(Key one, Key other, int outskirt)
    {
        App.Touches.Keys.Press(one);
        App.Touches.Keys.Press(other);
        App.RunFor(5);
        // Holding two keys for five seconds, without any steering, has to end within reach of the
        // outskirt's centre.
        Assert.InRange(Vector3.Distance(PhotonManager.localPlayer!.Place.Position, Outskirts.All[outskirt].Centre), 0, Outskirt.Reach);
    }

    /// <summary>Every thing is there once in 20 hours, whether the area goes meanwhile or the whole game does.</summary>
    [Fact]
    public void What_one_has_emptied_stays_empty_until_the_next_day()
    {
        foreach (var outskirt in Outskirts.All)
        {
            Go(outskirt.Centre);
            var all = Goods(outskirt).ToArray();
            Assert.Equal(outskirt.Veins.Length, all.Count(goods => goods is CraftingResource));
            Assert.Single(all.OfType<WorldLootBox>());
            Assert.True(all.Length > 8);
            // The first thing is spared, so that one that was left alone can be told from those
            // that were emptied.
            foreach (var goods in all.Skip(1)) goods.TakeDamage(new Damage(1e9f, DamageTarget.ENVIRONMENT));
            // Veins that outlive the great blow are worn down a point at a time. The search starts
            // anew for each blow and ends when no vein has health left.
            while (all.Skip(1).OfType<CraftingResource>().FirstOrDefault(vein => vein.CurrentHp > 0) is { } vein)
                vein.TakeDamage(new Damage(1, DamageTarget.ENEMY));
            // Long enough to unload the area, so what is found on the return was built anew and
            // not merely left standing.
            Go(home, 21);
            Go(outskirt.Centre);
            Assert.Single(Goods(outskirt));

            Go(home, 21);
            // A single frame of 72000 seconds, which is 20 hours.
            App.RunFrame(20 * 3600);
            Go(outskirt.Centre);
            Assert.Equal(all.Length, Goods(outskirt).Count());
            Go(home, 21);
        }

        static IEnumerable<DamageableRewardObject> Goods(Outskirt outskirt) =>
            App.Scenes.FindAll<DamageableRewardObject>().Where(goods => Vector3.Distance(goods.Place.Position, outskirt.Centre) < 100);
    }

    [Fact]
    public void One_can_walk_from_home_to_every_robot_and_to_every_lair()
    {
        LoadEverything();
        var ends = Hub.Vendors.Select(vendor => (vendor.Robot.Name, Position: vendor.Pad)).Concat(
            App.Scenes.FindAll<WorldUnitSpawnPosition>().Select(lair => (lair.data.Id, lair.Place.Position))).ToArray();
        // Vendors, lairs and one more for each guard. A spawn position that is missing would
        // otherwise go unnoticed, as only those found are walked to.
        Assert.Equal(Hub.Vendors.Count + Outskirts.All.Sum(outskirt => outskirt.Lairs.Length + (outskirt.Guard is null ? 0 : 1)), ends.Length);
        var path = new List<Vector3>();
        Assert.All(ends, end =>
        {
            Assert.True(App.Ground.IsWalkable(end.Position), $"{end} is blocked");
            Assert.Equal(PathKind.Complete, App.Ground.FindPath(home, end.Position, path));
        });
    }

    [Fact]
    public void Where_one_can_walk_there_is_ground_and_elsewhere_there_is_water_or_something_in_the_way()
    {
        LoadEverything();
        // One buffer serves all rays. The ray returns the number of hits, which cuts off what an
        // earlier point left behind.
        var hits = new Hit[24];
        for (var x = -10f; x < 350; x += 3.7f)
            for (var z = -260f; z < 210; z += 3.7f)
            {
                var point = new Vector3(x, 2, z);
                var ground = hits[..App.Physics.Ray(point, -Vector3.UnitY, hits, 20, 1 << WorldLayers.Terrain)];
                // Walkable points need ground at height 0. Where there is ground but no walkable
                // spot within 1.6, a collider within 2.5 has to explain it.
                if (App.Ground.IsWalkable(point)) Assert.True(ground.Length > 0 && MathF.Abs(ground[0].Point.Y) < 0.01f, $"{point} has no ground");
                // Walkers keep a unit away from every edge.
                else if (ground.Length > 0 && !App.Ground.TryNearest(point, out _, within: 1.6f))
                    Assert.True(App.Physics.Overlap(point, 2.5f, new Collider?[1], 1 << WorldLayers.Default | 1 << WorldLayers.Helpers) > 0,
                        $"{point} looks open and is not");
                // Holds for each point of the grid, under land as well, so that nothing opens into
                // the void.
                Assert.True(App.Physics.Ray(point, -Vector3.UnitY, out _, 20, 1 << WorldLayers.Water), $"{point} has no bottom");
            }
    }

    [Theory]
    [InlineData(0, 0, -22)]
    [InlineData(1, 0, -22)]
    [InlineData(1, 12, 80)]
    [InlineData(2, 0, -22)]
    public void Behind_every_bridge_and_where_riders_come_ashore_one_can_look_around_first(int outskirt, float x, float z)
    {
        Go(Outskirts.All[outskirt].ToWorld((x, z)), 3);
        Assert.True(App.Ground.IsWalkable(PhotonManager.localPlayer!.Place.Position));
        Assert.DoesNotContain(UnitManager.Instance.activeUnits, unit => unit.NoticesHero);
        // The counterpart at (0, 8): here somebody must notice the hero, which shows that the
        // quiet before was not for want of enemies.
        Go(Outskirts.All[outskirt].ToWorld((0, 8)), 3);
        Assert.Contains(UnitManager.Instance.activeUnits, unit => unit.NoticesHero);
    }

    [Fact]
    public void Enemies_wait_in_every_outskirt_outside_of_all_walls_and_go_with_it()
    {
        // Fetched once before the first visit, so the checks below rely on this list changing in
        // place.
        var units = UnitManager.Instance.activeUnits;
        foreach (var outskirt in Outskirts.All)
        {
            Go(outskirt.Centre, 0.3f);
            Assert.NotEmpty(units);
            Assert.All(units, unit =>
            {
                Assert.True(App.Ground.TryNearest(unit.Place.Position, out _, within: 0.5f), $"{unit} at {unit.Place.Position} is off the ground");
                // Looks two units above the feet, so the ground itself is not taken for a wall.
                Assert.Equal(0, App.Physics.Overlap(unit.Place.Position + new Vector3(0, 2, 0), 0.4f, new Collider?[1], 1 << WorldLayers.Default));
            });
            Go(home, 21);
            Assert.DoesNotContain(units, unit => Vector3.Distance(unit.Place.Position, outskirt.Centre) < 60);
        }
    }

    /// <summary>From the water one gets to the shore.</summary>
    [Fact]
    public void Whoever_gets_off_a_vehicle_is_where_it_was()
    {
        const float FarthestStep = 10;
        var (hero, way) = (HeroManager.localHero!, new List<Vector3>());
        for (var x = -105f; x <= 115; x += 11)
            for (var z = -65f; z <= 60; z += 11)
            {
                var place = Hub.ToWorld(x, z);
                // Each point of the grid starts with a fresh ride, which is moved to the place and
                // then ended at once.
                hero.super.Activate(resuming: false, overrideRank: 0);
                App.RunFrame(0.01f);
                Go(place, 0.02f);
                hero.DeactivateSuperInstantly();
                App.RunFrame(0.01f);
                Assert.True(App.Ground.TryNearest(place, out var shore));
                // Measured from the nearest walkable spot, as the place may be water. The half
                // unit on top is tolerance.
                Assert.InRange(Vector3.Distance(hero.Place.Position, shore), 0, FarthestStep + 0.5f);
                Assert.Equal(PathKind.Complete, App.Ground.FindPath(hero.Place.Position, home, way));
                // With more than 5 units of room around there is no reason to be moved, so the
                // hero must stay where the vehicle was.
                if (App.Ground.RoomAround(place) > 5) Assert.InRange(Vector3.Distance(hero.Place.Position, place), 0, 0.5f);
            }
    }

    static void LoadEverything()
    {
        // Loads the areas without a visit. The hero is not near to keep them, so callers check
        // right away and run no further time.
        foreach (var outskirt in Outskirts.All) AreaManager.Instance.LoadArea(outskirt.Area);
        App.RunFor(0.1f);
    }
}
