/*
 * Checks things the player sees: wounds felt on screen, ship spray, circles, borrowed joints,
 * backdrop colours, scattered points, grass and curved lines. Most tests put components into a
 * scene with Put, let time pass with Step or App.RunFor, and read the state left behind, such as a
 * colour, an emitter flag or a list of points. The run times belong to the checks, since fades and
 * leans need them to finish.
 */
namespace Corvane.Tests;

public class VisualTests : HeroTest
{
    [Fact]
    public void Only_the_local_hero_s_wounds_are_felt()
    {
        // The same shake is handed to the damage effect and kept here, so that its elapsed time
        // can be read after the hit.
        var shake = new CameraShake();
        Put("camera", default, new CameraRig(), shake, new TakeDamageScreenEffect { camShake = shake });
        Step();
        var another = Vanguard.Template.Create(new Vector3(30, 0, 0)).Get<HeroUnit>()!;
        // It must become a remote player before it is hit, because the effect has to tell it apart
        // from Hero. Its wound is ten times the local one and still leaves the flash at exactly
        // zero.
        another.InitialiseRemotePlayer(1);
        another.TakeDamage(new Damage(10, DamageTarget.PLAYER));
        Assert.Equal(0, App.Atmosphere.Flash.A);
        Hero.TakeDamage(new Damage(1, DamageTarget.PLAYER));
        Assert.True(App.Atmosphere.Flash.A > 0.5f);
        Assert.True(shake.ShakeElapsedTime > 0);
        // The flash has to fade by itself: 0.6 seconds after the hit its alpha may be at most 0.01
        // from zero.
        App.RunFor(0.6f);
        Assert.Equal(0, App.Atmosphere.Flash.A, 0.01f);
    }

    [Fact]
    public void Spray_flies_over_deep_water_only()
    {
        // The box is 2 high around y = -10, so the surface lies at -9 and the water reaches from x
        // = 40 to 80. The flight is thus 3, 0.5 and 6 above it, and only the half unit expects no
        // spray.
        Put("sea", new(60, -10, 0), new BoxCollider { Size = new(40, 2, 40) }).Layer = WorldLayers.Water;
        // Neither emitter starts by itself, so emission seen later must come from ShipWaterFX.
        var (splash, glow) = (new Particles(new Emitter { Rate = 5 }) { PlaysAtOnce = false }, new Particles(new Emitter { Rate = 5 }) { PlaysAtOnce = false });
        var ship = Put("ship", new(60, -6, 0), splash, glow, new ShipWaterFX { splashPS = splash, glowPS = glow });
        (float Height, bool Expected)[] flight = [(-6, true), (-8.5f, false), (-3, true)];
        // The order on, off, on shows that the spray both stops and starts again.
        foreach (var (height, expected) in flight)
        {
            ship.Place.Position = new(60, height, 0);
            App.RunFor(0.2f);
            Assert.Equal((expected, expected), (splash.IsEmitting, glow.IsEmitting));
        }
        // At x = 200 there is no water below the ship, and the splash is expected to emit there
        // too.
        ship.Place.Position = new(200, 0, 0);
        App.RunFor(0.2f);
        Assert.True(splash.IsEmitting);
    }

    [Fact]
    public void A_circle_closes_on_its_first_point()
    {
        var circle = new DrawCircle { _segments = 4 };
        Put("circle", default, circle);
        // Points for a radius of 10, clockwise from the top. Four segments need five points, the
        // last one repeating the first.
        Vector3[] expected = [new(0, 10, 0), new(10, 0, 0), new(0, -10, 0), new(-10, 0, 0), new(0, 10, 0)];
        Step();
        AssertPoints(1);
        // Doubling both radii has to show after one step without another call, hence the factor 2.
        circle._horizRadius = circle._vertRadius = 20;
        Step();
        AssertPoints(2);
        // With the check switched off a new radius is not picked up: the points stay at 20, factor
        // 2, although the field says 5.
        circle._checkValuesChanged = false;
        circle._horizRadius = 5;
        Step();
        AssertPoints(2);

        void AssertPoints(float size)
        {
            for (var i = 0; i < expected.Length; i++) Assert.Equal(0, Vector3.Distance(expected[i] * size, circle.Points[i]), 0.001f);
        }
    }

    [Fact]
    public void A_mapped_model_goes_with_the_joints_of_the_other_figure()
    {
        var wearer = new Figure(new Model("Body") { new Model("Back", 0, 2, 0) });
        // Both models have a "Back" at different heights, and only the cape has a "Hem". This
        // separates joints that are shared from joints the wearer has to gain.
        var cape = new Figure(new Model("Cape") { new Model("Back", 0, 9, 0), new Model("Hem") });
        Put("wearer", default, wearer);
        var map = new MapBones { target = wearer };
        Put("cape", new(50, 0, 0), cape, map);
        map.MapBonesCall();
        Assert.True(cape.IsHidden && wearer.Has("Hem"));
        // The shared joint keeps the wearer's height of 2. A 9, or an x near 50, would mean that
        // the cape had moved it.
        Assert.Equal(new Vector3(0, 2, 0), wearer.PositionOf("Back"));

        wearer.Object.SetChildLayers("UI");
        Assert.Equal(WorldLayers.UI, wearer.Object.Layer);
    }

    /// <summary>
    /// The three lengths are ends counted from the start, not widths: 250 lies in region 3 because
    /// region 2 ends at 200. Past 300 none of the three colours applies and white is expected.
    /// </summary>
    [Theory]
    [InlineData(50, 1)]
    [InlineData(150, 2)]
    [InlineData(250, 3)]
    [InlineData(350, 0)]
    public void A_backdrop_takes_the_colour_of_its_region(float scroll, int region)
    {
        Color[] colors = [Color.White, Color.Hex("#FF0000"), Color.Hex("#00FF00"), Color.Hex("#0000FF")];
        var (content, image) = (new Element(), new ImageBox());
        Put("list", default, content);
        var backdrop = new ParalaxBackground { content = content, area1Length = 100, area2Length = 200, area3Length = 300, area1Color = colors[1],
            area2Color = colors[2], area3Color = colors[3], imageList = { image } };
        App.Scenes.Add(new SceneObject("backdrop", new Element(), backdrop).With(new SceneObject("image", image)));
        // Scrolling forward moves the content to the left, so a scroll of 150 is a position of
        // -150.
        content.Position = new Vector2(-scroll, 0);
        App.RunFor(0.7f);
        Assert.Equal(colors[region], image.Color);
    }

    [Fact]
    public void Points_are_scattered_as_far_apart_as_asked()
    {
        // Three points are asked for within 5, but 100 apart. Only one can be placed, and the
        // method returns fewer instead of breaking the distance.
        Assert.Single(TransformUtility.GetPositions(Vector3.Zero, 3, 5, 100));
        Assert.Empty(TransformUtility.GetPositions(Vector3.Zero, 0, 5, 1));
        var points = TransformUtility.GetPositions(new(10, 3, 0), 5, 20, 4);
        Assert.Equal(5, points.Count);
        Assert.All(points, point => Assert.Equal(3, point.Y));
        // Each point finds itself at distance 0, so exactly one match means that no other point is
        // nearer than 4.
        Assert.All(points, point => Assert.Single(points, other => Vector3.Distance(point, other) < 4));
    }

    [Fact]
    public void Grass_leans_away_from_who_walks_through_and_rises_again()
    {
        Put("holder", default, new InteractionHolder());
        var grass = Put("grass", new(1, 0, 0), new Figure(new Model("Blade") { Shapes.Cone(0.2f, 1) }), new GivesWay());
        App.Cameras.Main.Towards(default, 60, 45, 20);
        App.RunFor(1);
        // The grass stands on the positive x side of the hero, so leaning away tips its top
        // towards positive x. More than 0.3 is a tilt of over 17 degrees.
        Assert.True(grass.Place.Up.X > 0.3f);
        Hero.cc.Place.Position = new(20, 0, 0);
        App.RunFor(2);
        // An upward part of 1, to three decimals, means that the blade stands straight again two
        // seconds after the hero has gone.
        Assert.Equal(1, grass.Place.Up.Y, 3);
    }

    [Fact]
    public void A_curved_line_keeps_its_points_and_has_no_corners_between_them()
    {
        // The middle corner is a right angle, where a plain line would give a dot product of 0
        // between its two halves.
        var (line, corners) = (new CurvedLineRenderer(), new Vector3[] { new(0, 0, 0), new(4, 4, 0), new(8, 0, 0) });
        Put("line", default, line);
        line.SetPointsFromPositions([.. corners.Select(corner => new SceneObject("corner").At(corner).Place)], 4, 3, segmentSize: 0.5f);
        // The given points must be among the drawn ones exactly, not just nearly, since the sets
        // compare by equality.
        Assert.Superset(corners.ToHashSet(), line.Points.ToHashSet());
        // Starts at 2 because two neighbouring pieces need three points. A dot product above 0.8
        // allows a turn of less than 37 degrees from one piece to the next.
        for (var i = 2; i < line.Points.Count; i++)
            Assert.True(Vector3.Dot(Vector3.Normalize(line.Points[i - 1] - line.Points[i - 2]), Vector3.Normalize(line.Points[i] - line.Points[i - 1])) > 0.8f);
    }
}
