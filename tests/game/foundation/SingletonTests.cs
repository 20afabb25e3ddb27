/*
 * Checks which manager holds the single instance when a second one appears, when the holder is
 * destroyed, when the scene changes and when the game starts anew. Make adds a manager to the
 * running scenes, and DontDestroyOnLoadEnabled decides whether it outlasts them.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public class SingletonTests : HeadlessTest
{
    sealed class Manager : Singleton<Manager>;

    static readonly SceneTemplate next = new("next", 1, () => []);

    static Manager Make(bool isKept = true)
    {
        var manager = new Manager { DontDestroyOnLoadEnabled = isKept };
        App.Scenes.Add(new SceneObject("manager", manager));
        return manager;
    }

    static void LoadNextScene()
    {
        // Replaces the current scene instead of adding to it; the frame then lets the change take
        // effect.
        App.Scenes.Load(next, beside: false);
        App.RunFrame(0.01f);
    }

    [Fact]
    public void The_first_manager_stays_and_a_later_one_takes_its_object_away()
    {
        var first = Make();
        var second = Make();
        // The later manager is gone as soon as it is added, before a frame has run.
        Assert.True(second.Object.IsGone);
        App.RunFrame(0.01f);
        Assert.Same(first, Manager.Instance);

        first.Object.Destroy();
        // Destroying the holder frees the place at once, otherwise the third manager would be
        // turned away like the second.
        Assert.False(Manager.IsInitialized);
        var third = Make();
        App.RunFrame(0.01f);
        Assert.Same(third, Manager.Instance);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_manager_survives_another_scene_only_when_it_is_kept(bool isKept)
    {
        Make(isKept);
        LoadNextScene();
        Assert.Equal(isKept, Manager.IsInitialized);
        Assert.Equal(isKept, Manager.Instance is not null);
    }

    [Fact]
    public void A_new_program_begins_without_the_managers_of_the_last()
    {
        Make();
        // The instance is static, so without a reset on start it would leak from one game into the
        // next.
        App.Start(App.Options);
        Assert.Null(Manager.Instance);
    }
}
