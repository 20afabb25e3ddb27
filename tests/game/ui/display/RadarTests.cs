/*
 * Checks what leads the player to a goal: the radar's pointers to enemies and the guide line along
 * the ground. Pointers are read through the positions they look at, the guide through the points
 * that it draws. Battle manager and radar are in the scene before each test, and enemies are
 * spawned along the x axis.
 */
namespace Corvane.Tests;

public sealed class RadarTests : EnemyTest
{
    readonly PlayerRadar radar = new();

    public RadarTests()
    {
        App.Scenes.Add(new SceneObject("battle", new BattleManager()));
        App.Scenes.Add(new SceneObject("radar", radar));
        App.RunFrame(1 / 60f);
    }

    /// <summary>
    /// Since enemies stand on the x axis, the rounded X tells which one a pointer means. Sorting
    /// makes the result independent of the pointers' order.
    /// </summary>
    static float[] Pointed =>
        [.. App.Scenes.FindAll<RadarTargetPointer>().Where(pointer => pointer.IsEnabled).Select(pointer => MathF.Round(pointer.LookAtPoint.X)).Order()];

    void Ping()
    {
        // Starts the routine directly instead of waiting for the radar to do so.
        radar.StartRoutine(radar.DisplayRadarRoutine());
        App.RunFor(0.1f);
    }

    [Fact]
    public void A_ping_points_to_the_four_nearest_enemies_and_without_any_nothing_is_seen()
    {
        Ping();
        Assert.Empty(Pointed);
        // Spawned out of order, so that the four nearest cannot simply be the first four.
        foreach (var distance in (float[])[90, 50, 70, 60, 80, 100]) Spawn(Enemies.CRAB, new Vector3(distance, 0, 0));
        Ping();
        Assert.Equal([50, 60, 70, 80], Pointed);
        App.RunFor(2.5f);
        Assert.Empty(Pointed);
    }

    [Fact]
    public void The_guide_leads_on_foot_around_what_stands_in_the_way_for_as_long_as_its_target_is_there()
    {
        var guide = new NavMeshGuideManager();
        App.Scenes.Add(new SceneObject("guide", guide));
        App.Scenes.Add(new SceneObject("wall", Obstacle.Round(8)).At(new(20, 0, 0)));
        var target = new SceneObject("target").At(new(40, 0, 0));
        App.Scenes.Add(target);
        App.RunFrame(1 / 60f);
        Assert.Equal(0, Drawn());
        guide.Activate(target.Place);
        App.RunFor(1);
        // The wall of radius 8 stands at x = 20, before the target at x = 40. A straight line
        // would need two points, a bend needs more.
        Assert.True(Drawn() > 2);
        target.Destroy();
        App.RunFor(0.1f);
        Assert.Equal(0, Drawn());

        static int Drawn()
        {
            var list = new DrawList();
            foreach (var line in App.Scenes.FindAll<GuideLine>().Where(line => line.IsOn)) line.Draw(list);
            return list.RibbonPoints.Length;
        }
    }

    [Fact]
    public void It_looks_around_after_the_last_one_in_range_and_not_while_the_hero_has_a_target()
    {
        Spawn(Enemies.CRAB, new Vector3(90, 0, 0));
        var near = Spawn(Enemies.CRAB, new Vector3(8, 0, 0));
        // Seven seconds pass without a ping while the near crab lives. After its death half a
        // second is enough, and the crab at 90 is pointed at.
        App.RunFor(7);
        Assert.Empty(Pointed);
        Kill(near);
        App.RunFor(0.5f);
        Assert.Single(Pointed);
    }
}
