using Corvane.Engine.Tests;

namespace Corvane.Tests;

/// <summary>Plays the hero as a player does: with the stick and the buttons of the display, on the training ground.</summary>
public sealed class TrainingTests : HeadlessTest
{
    public TrainingTests()
    {
        WorldLayers.Define();
        App.Load(typeof(HeroUnit).Assembly);
        DataStore.Initialise();
        App.Scenes.Load("Training");
        App.RunFor(0.2f);
    }

    static HeroUnit Hero => HeroManager.localHero!;
    static HeroShooting Gun => Hero.heroShooting;

    [Theory]
    [InlineData(Key.W, 45)]
    [InlineData(Key.D, 135)]
    [InlineData(Key.S, 225)]
    [InlineData(Key.A, 315)]
    public void The_hero_runs_where_the_stick_points_on_the_screen_and_halts_soon_after(Key key, float yaw)
    {
        var start = Hero.Place.Position;
        App.Touches.Keys.Press(key);
        App.RunFor(0.5f);
        var way = Hero.Place.Position - start;
        Assert.InRange(way.Length(), 12, 15.5f);
        Assert.InRange(Turn.Difference(yaw, Turn.YawOf(way)), -2, 2);

        App.Touches.Keys.Lift(key);
        App.RunFor(0.5f);
        var halted = Hero.Place.Position;
        Assert.InRange((halted - start).Length() - way.Length(), 0.5f, 5);
        App.RunFor(0.2f);
        Assert.Equal(halted, Hero.Place.Position);
    }
}
