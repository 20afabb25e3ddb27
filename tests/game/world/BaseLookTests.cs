/*
 * Checks the base as a place to stand, ride and look at: ground that outlasts its picture, gaps
 * between obstacles, the way past the booths and the hands of the idle robot. The constructor only
 * defines the layers and loads the assembly, so each test loads the world or builds the object
 * that it needs. The checks measure distances in the running scene rather than compare stored
 * layouts.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public sealed class BaseLookTests : HeadlessTest
{
    public BaseLookTests()
    {
        WorldLayers.Define();
        App.Load(typeof(HeroUnit).Assembly);
    }

    [Fact]
    public void The_land_of_the_base_can_be_out_of_sight_while_one_still_stands_on_it()
    {
        App.Scenes.Load("World");
        App.RunFor(0.5f);
        // Hides only the land. Walking and the ray downwards must still find ground at height 0,
        // or the hero would have nothing to stand on.
        TerrainMeshes.Instance.EnableObject(false);
        App.RunFrame(1 / 60f);
        var home = HeroManager.HOME_TELEPORT_LOCATION;
        Assert.True(App.Ground.IsWalkable(home + new Vector3(3, 0, 3)));
        Assert.True(App.Physics.Ray(home + new Vector3(3, 5, 3), -Vector3.UnitY, out var hit));
        Assert.Equal(0, hit.Point.Y, 0.1f);

        HeroManager.Instance.TeleportPlayerHome(reviveOnFinish: false);
        // No frame has run since the teleport, so the call itself must bring the land back.
        Assert.True(TerrainMeshes.Instance.Object.IsActiveInScene);
    }

    /// <summary>What is neither wide enough for a rider nor as good as closed is a trap: it gets its nose in, and hangs there.</summary>
    [Fact]
    public void Between_two_things_there_is_room_for_a_rider_or_none_at_all()
    {
        // Gaps between these two widths are the traps. One of 1.7 fails, while 1.0 counts as
        // closed and 2.4 as open.
        const float Rider = 2.3f, Nose = 1.1f;
        App.Scenes.Load("World");
        App.RunFor(0.2f);
        // Takes the obstacles within 130 units of home, with their corners turned into world
        // positions and the height dropped.
        var things = App.Scenes.FindAll<Obstacle>().Where(thing => Vector3.Distance(thing.Place.Position, HeroManager.HOME_TELEPORT_LOCATION) < 130)
            .Select(thing => Array.ConvertAll(thing.Outline, corner => Flat(thing.Place.ToWorld(new(corner.X, 0, corner.Y))))).ToArray();
        // Without this the loops below would pass on an empty world.
        Assert.True(things.Length > 100);
        // Compares each thing only with those before it, so that a pair is measured once.
        foreach (var (i, one) in things.Index())
            foreach (var other in things[..i])
            {
                // Where two outlines do not cross, their shortest distance has a corner at one end
                // at least. So it is enough to try the corners of each against the sides of the
                // other.
                var (from, to) = one.Select(corner => (corner, Nearest(corner, other))).Concat(other.Select(corner => (corner, Nearest(corner, one))))
                    .MinBy(pair => Vector2.Distance(pair.Item1, pair.Item2));
                // The middle decides whether a third thing fills the gap: its outline has to pass
                // within 0.55 of it.
                var (gap, middle) = (Vector2.Distance(from, to), (from + to) / 2);
                // Something else may stand in it.
                Assert.True(gap is < Nose or > Rider
                    || things.Any(third => third != one && third != other && Vector2.Distance(Nearest(middle, third), middle) < Nose / 2),
                    $"{gap} at {Vector2.Transform(middle - Flat(Hub.ToWorld(0, 0)), Matrix3x2.CreateRotation(Hub.Yaw * MathF.PI / 180))}");
            }

        static Vector2 Flat(Vector3 point) => new(point.X, point.Z);

        static Vector2 Nearest(Vector2 point, Vector2[] outline) => outline.Select((from, i) =>
        {
            // The remainder leads from the last corner back to the first and closes the outline.
            var side = outline[(i + 1) % outline.Length] - from;
            // Clamping keeps the result on the side. For a side from (0, 0) to (4, 0) and the
            // point (6, 3) the share is 24 / 16 = 1.5, which becomes 1 and gives the corner (4,
            // 0).
            return from + side * Math.Clamp(Vector2.Dot(point - from, side) / side.LengthSquared(), 0, 1);
        }).MinBy(candidate => Vector2.Distance(candidate, point));
    }

    /// <summary>A wall may stop whoever rides straight at it, but not whoever then steers to one side.</summary>
    [Theory]
    [InlineData(20, 7, Key.D)]
    [InlineData(-20, 7, Key.A)]
    [InlineData(30, 26.2f, Key.D)]
    [InlineData(-30, 26.2f, Key.A)]
    [InlineData(25, 31, Key.W)]
    [InlineData(-25, 31, Key.W)]
    public void A_rider_slides_past_the_gaps_beside_the_booths(float x, float z, Key outwards)
    {
        App.Scenes.Load("World");
        App.RunFor(0.5f);
        var hero = HeroManager.localHero!;
        hero.ActivateSuper();
        App.RunFor(1);
        Assert.True(hero.super.IsActive);
        // One side may be blocked, so the better of both rides counts. It has to cover more than 5
        // units in the half second of steering.
        Assert.True((outwards == Key.W ? MathF.Max(Ride(Key.A), Ride(Key.D)) : MathF.Max(Ride(Key.W), Ride(Key.S))) > 5);

        float Ride(Key aside)
        {
            var rider = PhotonManager.localPlayer!.Place;
            (rider.Position, rider.Rotation) = (Hub.ToWorld(x, z), Turn.Yaw(Hub.Yaw + (outwards == Key.W ? 0 : 90 * MathF.Sign(x))));
            App.Touches.Keys.Press(outwards);
            App.RunFor(2);
            // Measured only after two seconds of riding outwards, when the rider is already up
            // against whatever stops it. The way there does not count.
            var start = hero.Place.Position;
            App.Touches.Keys.Press(aside);
            App.RunFor(0.5f);
            var way = Vector3.Distance(start, hero.Place.Position);
            App.Touches.Keys.Lift(aside);
            App.Touches.Keys.Lift(outwards);
            // Lets a second pass without keys, so that this ride does not carry over into the
            // next.
            App.RunFor(1);
            return way;
        }
    }

    [Fact]
    public void Both_hands_follow_what_the_figure_holds_until_it_lets_go()
    {
        var robot = IdleRobot.Template.Build();
        App.Scenes.Add(robot);
        var (figure, hold) = (robot.Get<Figure>()!, robot.Get<IKControl>()!);
        App.RunFor(0.8f);
        // Both hands are measured against the same object. Rounding to one decimal lets a few
        // hundredths pass as 0.
        Assert.Equal((0f, 0f), (Away("Hand_Left"), Away("Hand_Right")));
        hold.ikActive = false;
        App.RunFor(0.5f);
        Assert.True(Away("Hand_Left") > 0.5f);

        float Away(string hand) => MathF.Round(Vector3.Distance(figure.PositionOf(hand), hold.rightHandObj!.Position), 1);
    }
}
