/*
 * Checks the walkable ground: how it is built from plates and obstacles, how points and paths are
 * found on it, and how walkers move over it. Place adds an object to the scenes, which changes the
 * ground, and AssertNear compares points within a tolerance. The ground keeps one unit away from
 * edges and obstacles, and most expected numbers follow from that. Walker tests send a walker off
 * with GoTo, let time pass and look at where it stands.
 */
using System.Globalization;
using Clipper2Lib;

namespace Corvane.Engine.Tests;

public class GroundTests : HeadlessTest
{
    static SceneObject Place(SceneObject o)
    {
        App.Scenes.Add(o);
        return o;
    }

    static void AssertNear(Vector3 expected, Vector3 actual, float within = 0.1f) =>
        Assert.True(Vector3.Distance(expected, actual) < within, $"expected {expected}, was {actual}");

    /// <summary>Rocks that leave room between them never cut the ground in two, however they lie.</summary>
    [Fact]
    public void One_gets_across_every_field_of_rocks()
    {
        // The fixed seed gives the same fields on each run, so a failure can be repeated.
        var dice = new Random(1);
        var path = new List<Vector3>();
        for (var field = 0; field < 150; field++)
        {
            // The plate is turned and far from the origin, so points have to go through ToWorld.
            var ground = Place(new SceneObject("field", GroundPlate.Round(44)).At(new Vector3(1800, 0, 0), 45));
            var rocks = new List<Vector3>();
            for (var tries = 0; tries < 300; tries++)
            {
                // The square root spreads the rocks evenly over the disc; without it they would
                // crowd in the middle.
                var rock = Turn.Direction(dice.NextSingle() * 360) * (38 * MathF.Sqrt(dice.NextSingle()));
                // Start and goal at z = -40 and 40 stay free. Centres 9 apart leave about 2.7
                // between two rocks of 6 by 2 even corner to corner, more than the 2 taken by the
                // margins on both sides.
                if (MathF.Abs(rock.Z) > 32 || rocks.Exists(other => Vector3.Distance(other, rock) < 9)) continue;
                rocks.Add(rock);
                ground.With(new SceneObject("rock", tries % 3 == 0 ? Obstacle.Rectangle(6, 2) : Obstacle.Round(1.5f + dice.NextSingle()))
                    .At(rock, dice.NextSingle() * 360));
            }
            Assert.Equal(PathKind.Complete, App.Ground.FindPath(ground.Place.ToWorld(new(0, 0, -40)), ground.Place.ToWorld(new(0, 0, 40)), path));
            ground.Destroy();
        }
    }

    /// <summary>Grounds of real rooms, one a line, whose outlines cross each other once they have fewer corners.</summary>
    [Fact]
    public void Outlines_that_cross_each_other_can_be_divided()
    {
        foreach (var line in File.ReadLines(Path.Combine(AppContext.BaseDirectory, "ground", "crossing-grounds.txt")))
        {
            var ground = new PathsD(line.Split('|').Select(outline => new PathD(outline.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(ReadCorner))));
            // Triangles may be wound either way, so each counts by its absolute area. The ground's
            // own area is signed as a whole, and outlines wound the other way, such as holes,
            // subtract from it.
            var divided = GroundBuilder.Divide(ground).Sum(triangle => Math.Abs(Clipper.Area(triangle)));
            Assert.Equal(Clipper.Area(ground), divided, 5.0);
        }

        static PointD ReadCorner(string corner)
        {
            var place = corner.Split(',');
            // The file uses decimal points, which a machine's own culture might read differently.
            return new PointD(double.Parse(place[0], CultureInfo.InvariantCulture), double.Parse(place[1], CultureInfo.InvariantCulture));
        }
    }

    [Fact]
    public void Ground_comes_and_goes_with_its_floors()
    {
        Assert.False(App.Ground.TryNearest(Vector3.Zero, out _));
        var room = Place(new SceneObject("room", GroundPlate.Rectangle(40, 20)).At(new Vector3(100, 2, 0)));
        Assert.True(App.Ground.TryNearest(new Vector3(100, 0, 30), out var nearest));
        // The plate ends at z = 10 and the margin takes 1. The height comes from the floor, not
        // from the point asked about.
        AssertNear(new Vector3(100, 2, 9), nearest);
        // The nearest ground is about 21.1 away, just beyond the limit.
        Assert.False(App.Ground.TryNearest(new Vector3(100, 0, 30), out _, within: 20));

        // The nearest edge of the ground is at z = 9; the one in x is 14 away.
        Assert.Equal(9, App.Ground.RoomAround(new Vector3(105, 2, 0)), 0.1f);
        Assert.Equal(0, App.Ground.RoomAround(new Vector3(100, 2, 30)));

        room.Destroy();
        Assert.False(App.Ground.TryNearest(new Vector3(100, 0, 0), out _));
    }

    /// <summary>A place and a strip of land beside it, kept 1 from every edge: x from -19 to 19, and from 19 to 59.</summary>
    [Theory]
    [InlineData(3, 2, 3, 2)]
    [InlineData(17, 0, 14, 0)]
    [InlineData(-200, 0, -14, 0)]
    [InlineData(26, 0, 16, 0)]
    [InlineData(50, 30, 50, 0)]
    public void Who_needs_room_finds_the_nearest_that_there_is(float x, float z, float nearestX, float nearestZ)
    {
        Place(new SceneObject("place", GroundPlate.Rectangle(40, 40)));
        Place(new SceneObject("strip", GroundPlate.Rectangle(42, 6)).At(new Vector3(39, 0, 0)));
        // Room 5 is found up to about 14 from the middle of the place, while the strip offers 2 at
        // most. If there is none in reach, the roomiest point in reach is given: x = 16 is 10 away
        // from 26, and at x = 50 it is the strip's middle line. The case of -200 shows that the
        // limit counts from the nearest ground, not from the point itself.
        Assert.True(App.Ground.TryNearestWithRoom(new Vector3(x, 0, z), 5, out var nearest, within: 10));
        AssertNear(new Vector3(nearestX, 0, nearestZ), nearest, 1.5f);
    }

    [Fact]
    public void Paths_go_around_obstacles_by_the_shortest_way()
    {
        Place(new SceneObject("room", GroundPlate.Rectangle(60, 60)));
        // The wall runs from x = -29 to 9. The gap of 1 on its left is swallowed by the margins,
        // so only the right end is open.
        Place(new SceneObject("wall", Obstacle.Rectangle(38, 4)).At(new Vector3(-10, 0, 0)));
        var path = new List<Vector3>();
        Assert.Equal(PathKind.Complete, App.Ground.FindPath(new Vector3(0, 0, -20), new Vector3(0, 0, 20), path));
        // The wall ends at x = 9; a walker keeps one unit away from its corners.
        Assert.Equal(3, path.Count);
        AssertNear(new Vector3(10, 0, -3), path[0], 0.6f);
        AssertNear(new Vector3(10, 0, 3), path[1], 0.6f);
        AssertNear(new Vector3(0, 0, 20), path[2]);
    }

    [Fact]
    public void In_a_window_a_way_that_opens_is_there_moments_later()
    {
        App.Start(App.Options with { HasWindow = true });
        Place(new SceneObject("room", GroundPlate.Rectangle(60, 20)));
        // The wall is longer than the room is deep and cuts it in two.
        var wall = Place(new SceneObject("wall", Obstacle.Rectangle(4, 30)));
        var path = new List<Vector3>();
        Assert.Equal(PathKind.Partial, App.Ground.FindPath(new Vector3(-20, 0, 0), new Vector3(20, 0, 0), path));
        wall.Destroy();
        var isOpen = false;
        for (var tries = 0; tries < 5000 && !isOpen; tries++)
        {
            App.RunFrame(0.01f);
            isOpen = App.Ground.FindPath(new Vector3(-20, 0, 0), new Vector3(20, 0, 0), path) == PathKind.Complete;
            // Frames here pass simulated time only; sleeping gives work on other threads real time
            // to finish. The limit on tries ends the wait if the way never opens.
            if (!isOpen) Thread.Sleep(5);
        }
        Assert.True(isOpen);
    }

    [Fact]
    public void What_cannot_be_reached_is_approached()
    {
        Place(new SceneObject("here", GroundPlate.Rectangle(20, 20)));
        Place(new SceneObject("island", GroundPlate.Rectangle(20, 20)).At(new Vector3(40, 0, 0)));
        var path = new List<Vector3>();
        Assert.Equal(PathKind.Partial, App.Ground.FindPath(Vector3.Zero, new Vector3(40, 0, 0), path));
        // The plate ends at x = 10, so its walkable ground ends at 9, the point nearest to the
        // island.
        AssertNear(new Vector3(9, 0, 0), path[^1]);
    }

    [Fact]
    public void A_maze_of_random_obstacles_gives_paths_that_never_cross_them()
    {
        Place(new SceneObject("room", GroundPlate.Rectangle(150, 150)));
        for (var i = 0; i < 80; i++)
            Place(new SceneObject("rock", Obstacle.Round(App.Chance.Between(2, 5)))
                .At(new Vector3(App.Chance.Between(-70, 70), 0, App.Chance.Between(-70, 70)), App.Chance.Between(0, 360)));
        var path = new List<Vector3>();
        for (var i = 0; i < 100; i++)
        {
            var from = App.Ground.RandomPoint(Vector3.Zero, 70);
            // Rocks may close off a pocket, so a partial path is accepted; between two points on
            // the ground there must be some path.
            if (App.Ground.FindPath(from, App.Ground.RandomPoint(Vector3.Zero, 70), path) == PathKind.None) Assert.Fail("no path at all");
            foreach (var corner in path)
            {
                // Samples each leg in steps of a tenth. A point counts as on the ground if the
                // nearest ground is less than 0.1 away.
                for (var part = 0f; part <= 1; part += 0.1f)
                {
                    var point = Vector3.Lerp(from, corner, part);
                    Assert.True(App.Ground.TryNearest(point, out var nearest) && Vector3.Distance(point, nearest) < 0.1f, $"path leaves the ground at {point}");
                }
                from = corner;
            }
        }
    }

    [Fact]
    public void A_walker_goes_where_it_is_sent_and_stops_there()
    {
        Place(new SceneObject("room", GroundPlate.Rectangle(60, 60)));
        Place(new SceneObject("wall", Obstacle.Rectangle(20, 4)));
        var walker = new Walker { Speed = 20, StoppingDistance = 2 };
        Place(new SceneObject("walker", walker).At(new Vector3(0, 0, -15)));
        Assert.True(walker.GoTo(new Vector3(0, 0, 15)));
        App.RunFor(1);
        // The way around the wall is longer than 30 units, so at speed 20 one second cannot be
        // enough, while five in all are.
        Assert.True(walker.HasPath);
        App.RunFor(4);
        Assert.False(walker.HasPath);
        // The stopping distance of 2 and a little slack.
        AssertNear(new Vector3(0, 0, 15), walker.Place.Position, 2.2f);
        Assert.Equal(0, walker.Velocity.Length(), 2);
    }

    [Fact]
    public void A_warp_to_nowhere_fails_and_changes_nothing()
    {
        Place(new SceneObject("room", GroundPlate.Rectangle(20, 20)));
        var walker = new Walker();
        Place(new SceneObject("walker", walker));
        Assert.False(walker.Warp(new Vector3(100, 0, 0)));
        Assert.Equal(Vector3.Zero, walker.Place.Position);
        Assert.True(walker.Warp(new Vector3(5, 0, 5)));
        AssertNear(new Vector3(5, 0, 5), walker.Place.Position);
    }

    [Fact]
    public void A_walker_placed_while_off_starts_from_there()
    {
        Place(new SceneObject("room", GroundPlate.Rectangle(60, 60)));
        var walker = new Walker { Speed = 10 };
        Place(new SceneObject("walker", walker));
        walker.IsEnabled = false;
        walker.Place.Position = new Vector3(20, 0, 0);
        // A disabled walker refuses to be sent anywhere.
        Assert.False(walker.GoTo(Vector3.Zero));
        walker.IsEnabled = true;
        walker.GoTo(new Vector3(20, 0, 5));
        App.RunFor(0.3f);
        // The goal lies straight ahead along z, so x stays at 20 unless the walker starts from its
        // old place at the origin.
        Assert.Equal(20, walker.Place.Position.X, 1);
    }

    /// <summary>In a crowd one gets back behind a wall, or through a door before one has reached its post, and others stand in it.</summary>
    [Theory]
    [InlineData(10, -6)]
    [InlineData(-10, 5)]
    public void A_walker_that_is_pushed_off_its_way_finds_another(float from, float pushedTo)
    {
        Place(new SceneObject("room", GroundPlate.Rectangle(60, 60)));
        // The walls leave a door from x = -6 to 0 and a passage at the right, from 24 to 30.
        foreach (var x in new[] { -18, 12 }) Place(new SceneObject("wall", Obstacle.Rectangle(24, 2)).At(new Vector3(x, 0, 0)));
        var walker = new Walker();
        Place(new SceneObject("walker", walker).At(new Vector3(10, 0, from)));
        walker.GoTo(new Vector3(10, 0, 20));
        App.RunFor(0.2f);
        // The first case puts the walker behind the wall it had no need to pass. The second puts
        // it past the door, whose corners are still ahead on its old path, with a walker of radius
        // 3 filling the opening.
        walker.Place.Position = new Vector3(pushedTo < 0 ? 10 : -3, 0, pushedTo);
        if (pushedTo > 0) Place(new SceneObject("crowd", new Walker { Radius = 3, IsCarried = true }).At(new Vector3(-3, 0, 0)));
        App.RunFor(8);
        AssertNear(new Vector3(10, 0, 20), walker.Place.Position, 0.6f);
    }

    [Fact]
    public void Two_that_were_pressed_into_one_corner_get_out_of_it()
    {
        Place(new SceneObject("room", GroundPlate.Rectangle(60, 60)));
        var walkers = Enumerable.Range(0, 2).Select(_ => new Walker()).ToArray();
        // The room's ground ends at -29, so both stand on exactly the same point in its outermost
        // corner, facing the same way.
        foreach (var walker in walkers) Place(new SceneObject("walker", walker).At(new Vector3(-29, 0, -29), 45));
        foreach (var walker in walkers) walker.GoTo(Vector3.Zero);
        App.RunFor(6);
        // The tolerance of 4 leaves room for two walkers that cannot both stand on the goal.
        Assert.All(walkers, walker => AssertNear(Vector3.Zero, walker.Place.Position, 4));
    }

    [Fact]
    public void Walkers_do_not_stand_in_each_other()
    {
        Place(new SceneObject("room", GroundPlate.Rectangle(60, 60)));
        var walkers = Enumerable.Range(0, 8).Select(i => new Walker { Speed = 15 }).ToArray();
        for (var i = 0; i < walkers.Length; i++) Place(new SceneObject("walker", walkers[i]).At(new Vector3(i * 5 - 20, 0, -20)));
        // All eight share one goal, which forces them together at the end.
        foreach (var walker in walkers) walker.GoTo(new Vector3(0, 0, 10));
        App.RunFor(5);
        foreach (var one in walkers)
            foreach (var other in walkers)
                if (one != other) Assert.True(Vector3.Distance(one.Place.Position, other.Place.Position) > 1.5f);
    }
}
