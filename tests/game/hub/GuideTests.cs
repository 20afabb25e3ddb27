/*
 * Tests what the onboarding guide says and where it leads after an operation. The constructor
 * builds a running world with the guide and the first view, each test tells the guide that an
 * operation ended or starts its dialog, and a NewPlayer then reads, taps and walks until a
 * condition holds. The results are the player's diary, the view shown and the flag for the first
 * operation.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

/// <summary>What the guide has to say to those who know the base already.</summary>
public sealed class GuideTests : HeadlessTest
{
    /// <summary>
    /// xUnit makes a new instance for each test, so the diary starts empty and its entries can be
    /// counted.
    /// </summary>
    readonly NewPlayer player = new();

    public GuideTests()
    {
        WorldLayers.Define();
        App.Load(typeof(HeroUnit).Assembly);
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        // Canvas and camera get the same size because the player aims through the camera and taps
        // on the canvas, with one set of screen coordinates.
        App.Canvas.ScreenSize = App.Cameras.Main.ScreenSize = new Vector2(1280, 720);
        App.Scenes.Load("World");
        App.RunFor(0.2f);
        // The guide is added by hand once the world has run, and before the first view opens.
        App.Scenes.Add(new SceneObject("onboarding", new OnboardingManager()));
        ViewManager.instance.InitialView();
        App.RunFor(1);
    }

    static OnboardingManager Guide => OnboardingManager.Instance;

    /// <summary>
    /// The number of lines depends on the level of the beaten boss: two at 10, one at 60 and none
    /// at 15, where the guide stays silent.
    /// </summary>
    [Theory]
    [InlineData(10, 2)]
    [InlineData(60, 1)]
    [InlineData(15, 0)]
    public void It_speaks_of_a_boss_that_it_knows(int level, int lines)
    {
        Guide.OnOperationEnded(new() { DefeatedBoss = true, Level = level });
        player.PlayUntil(() => !NPCManager.Instance.NPCTextViewBusy);
        // No bot may be left in the scene once the talk is over, also when there was nothing to
        // say.
        Assert.Equal((lines, 0), (player.Diary.Count, App.Scenes.FindAll<TutorialBot>().Count));
    }

    [Fact]
    public void It_leads_to_the_artifacts_after_the_first_operation_and_only_then()
    {
        Guide.CompletedOperation1ThisSession = true;
        Guide.OnOperationEnded(new() { DefeatedBoss = true, Level = 10 });
        // The open panel alone is not the end: the hero must also be free to move again, so the
        // guide has let go of everything.
        player.PlayUntil(() => ViewManager.instance.CurrentView?.name == viewName.ArtifactSelectionPanel
            && HeroManager.localHero is { restrictMovement: false });
        Assert.Equal(CVLocalization.GetTranslation("guidebot_core_first_unlock"), player.Diary[^1]);
        // The flag is used up by this visit, which keeps the next operation from leading here
        // again.
        Assert.False(Guide.CompletedOperation1ThisSession);
    }

    [Fact]
    public void It_goes_on_when_a_prize_comes_over_the_artifacts()
    {
        Guide.CompletedOperation1ThisSession = true;
        Guide.OnOperationEnded(new());
        player.PlayUntil(() => ViewManager.instance.CurrentView?.name == viewName.ArtifactSelectionPanel);
        // The manager is given the prize view that the world already holds, so the prize opens
        // over the artifact panel as in play.
        App.Scenes.Add(new SceneObject("prizes", new PrizeManager { PrizeViewController = App.Scenes.FindAll<PrizeViewController>().Single() }));
        PrizeManager.Instance.ShowPrizes([PlayerPrizeReward.BuildPrize("SD", 10)]);
        // The player closes the prize on its way. The guide's line must still come afterwards, or
        // the condition is never met.
        player.PlayUntil(() => player.Diary[^1] == CVLocalization.GetTranslation("guidebot_core_first_unlock"));
    }

    [Fact]
    public void Enter_takes_the_way_back_that_shines()
    {
        // The dialog is started directly, with the tutorial marked as running, to reach the moment
        // where the way back shines. The diary may still be empty then, hence LastOrDefault.
        Guide.StartRoutine(Guide.ShowOperation1CompletedDialog(tutorialInProgress: true));
        player.PlayUntil(() => player.Diary.LastOrDefault() == CVLocalization.GetTranslation("guidebot_core_first_unlock")
            && !NPCManager.Instance.NPCTextViewBusy);
        App.RunFor(6, 1 / 30f);
        // The key goes down and up without a frame between, so the game has to notice even so
        // short a press.
        App.Touches.Keys.Press(Key.Enter);
        App.Touches.Keys.Lift(Key.Enter);
        App.RunFor(1, 1 / 30f);
        Assert.Equal(viewName.mainView, ViewManager.instance.CurrentView!.name);
    }
}
