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
        TerrainMeshes.Instance.EnableObject(false);
        App.RunFrame(1 / 60f);
        var home = HeroManager.HOME_TELEPORT_LOCATION;
        Assert.True(App.Ground.IsWalkable(home + new Vector3(3, 0, 3)));
        Assert.True(App.Physics.Ray(home + new Vector3(3, 5, 3), -Vector3.UnitY, out var hit));
        Assert.Equal(0, hit.Point.Y, 0.1f);

        HeroManager.Instance.TeleportPlayerHome(reviveOnFinish: false);
        Assert.True(TerrainMeshes.Instance.Object.IsActiveInScene);
    }

    [Fact]
    public void Both_hands_follow_what_the_figure_holds_until_it_lets_go()
    {
        var robot = IdleRobot.Template.Build();
        App.Scenes.Add(robot);
        var (figure, hold) = (robot.Get<Figure>()!, robot.Get<IKControl>()!);
        App.RunFor(0.8f);
        Assert.Equal((0f, 0f), (Away("Hand_Left"), Away("Hand_Right")));
        hold.ikActive = false;
        App.RunFor(0.5f);
        Assert.True(Away("Hand_Left") > 0.5f);

        float Away(string hand) => MathF.Round(Vector3.Distance(figure.PositionOf(hand), hold.rightHandObj!.Position), 1);
    }
}
