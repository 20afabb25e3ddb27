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

    static OnboardingManager Onboarding => OnboardingManager.Instance;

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
        // A slow reader takes three times as long.
        Assert.InRange(App.Time.Now, 30, 150);
        Assert.True(Gateway.HasCompletedTutorial);
        Assert.NotNull(HeroManager.Instance.equippedDictionary[EquippableSlotType.Weapon]);

        player.PlayUntil(() => RiftManager.Instance.current_room.Exists() && HeroManager.localHero is { isTeleporting: false });
        Assert.False(HeroManager.localHero!.isInvunerable);
        Onboarding.CompletedOperation1ThisSession = true;
        RiftManager.Instance.ExitRift();
        player.PlayUntil(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView && !ViewManager.IS_IN_TRANSITION);
        OperationTest.LeaveResults();
        player.PlayUntil(() => !Onboarding.tutorialController.Exists());
        Assert.Contains(CVLocalization.GetTranslation("guidebot_core_info"), player.Diary);
        Assert.Equal(CVLocalization.GetTranslation("t-finished"), player.Diary[^1]);
        Assert.Equal((false, false), (Onboarding.CompletedOperation1ThisSession, HeroManager.localHero!.restrictMovement));
        Assert.Empty(FindLocked());
    }

    /// <summary>Buttons that the tutorial has forgotten to give back.</summary>
    static IEnumerable<string> FindLocked()
    {
        var buttons = new List<Button>();
        MasterCanvas.Instance.Object.CollectBelow(buttons, withInactive: true);
        return buttons.Where(button => button.Get<Element>() is { IsTouchable: false } && button.Get<UIPanel>() is null).Select(button => button.Object.Name);
    }
}
