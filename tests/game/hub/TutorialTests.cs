namespace Corvane.Tests;

/// <summary>The first minutes of a new player, against the real server.</summary>
public sealed class TutorialTests : BackendTest
{
    readonly NewPlayer player = new();

    public TutorialTests()
    {
        WorldLayers.Define();
        App.Canvas.ScreenSize = App.Cameras.Main.ScreenSize = new Vector2(1280, 720);
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
    }

    static TutorialController? Tutorial => OnboardingManager.Instance.tutorialController.OrNone();

    public override void Dispose()
    {
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        App.Quit();
        base.Dispose();
    }

    [Fact]
    public void It_leads_into_the_first_operation_and_afterwards_through_the_base()
    {
        WayIntoHub.Play(isNew: true);
        player.PlayUntil(() => RiftManager.Instance.riftInProgress);
        foreach (var line in player.Diary) Console.WriteLine(line);
        Console.WriteLine(App.Time.Now);
        Assert.True(Gateway.HasCompletedTutorial);
    }
}
