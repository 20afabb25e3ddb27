using Corvane.Engine.Tests;

namespace Corvane.Tests;

/// <summary>A test with the real content and the balancer that reads it.</summary>
public abstract class BalancedTest : HeadlessTest
{
    protected BalancedTest()
    {
        App.Load(typeof(GameBalancer).Assembly);
        DataStore.Initialise();
        Balance = new GameBalancer();
        App.Scenes.Add(new SceneObject("managers", Balance, new UnitManager(), new PlayerManager()));
    }

    protected GameBalancer Balance { get; }
}
