/*
 * Checks that what the player did in the base survives a sudden end of the game. The constructor
 * plays the way into the hub and finishes the login; each test then does one thing on a screen,
 * runs a single short frame and calls RestartGame. That one frame is all the time the game gets to
 * send the change, so a longer run there would hide a late save.
 */
namespace Corvane.Tests;

/// <summary>The game is killed right after something was done in the base.</summary>
public sealed class KilledGameTests : BackendTest
{
    public KilledGameTests()
    {
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
        WorldLayers.Define();
        App.Canvas.ScreenSize = App.Cameras.Main.ScreenSize = new Vector2(1280, 720);
        WayIntoHub.Play();
        FinishLogin();
    }

    static ShipInventoryViewController Bag => App.Scenes.FindAll<ShipInventoryViewController>()[0];

    public override void Dispose()
    {
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        App.Quit();
        base.Dispose();
    }

    [Fact]
    public void What_was_fused_has_counted()
    {
        // One point short of the next level, so that the fusion raises the level and its reward
        // shows in the trophies as well.
        PlayerManager.Instance.LocalPlayer.LevelData.xP = PlayerManager.Instance.LocalPlayer.LevelData.NextLevelXP() - 1;
        InventoryManager.Instance.Add(new EquippableItem(DataStore.EquippableLookup["rifle_longwatch"]!, 1), overrideBagLimit: true);
        // Gives the new item time to be saved, so that the fusion is the one change at risk.
        App.RunFor(3);
        Open(viewName.inventoryView);
        Bag.inventoryBagContainer.SetNewSelectedSlot(0);
        App.RunFor(0.5f);
        Bag.FuseItem();
        // Read before the restart, to compare the progress with what the server returns.
        var (level, progress) = (PlayerManager.Instance.GetSeasonLevel(), PlayerManager.Instance.LocalPlayer.LevelData.xP);
        Assert.Equal((2, 5), (level, CurrencyManager.Instance.LocalTrophies));
        App.RunFrame(0.01f);
        RestartGame();
        Assert.Empty(InventoryManager.Instance.bag);
        Assert.Equal((2, 5), (PlayerManager.Instance.GetSeasonLevel(), CurrencyManager.Instance.LocalTrophies));
        // The progress may come back one point lower, but not higher.
        Assert.InRange(PlayerManager.Instance.LocalPlayer.LevelData.xP, progress - 1, progress);
    }

    [Fact]
    public void The_ability_that_was_chosen_is_at_hand()
    {
        const string Artifact = "artifact_37";
        Gateway.GivePlayerPrizesStaggered([PlayerPrizeReward.BuildPrize(Artifact, 1)], null);
        HeroManager.Instance.SetLevels(60);
        App.RunFor(3);
        Open(viewName.abilityView);
        var screen = App.Scenes.FindAll<ClassDisplayPanel>()[0];
        // The ability is taken from the artifact's own definition, so the cast fails if its
        // attribute 1 no longer assigns one.
        screen.DisplayAbility(((AbilityAssignAttribute)DataStore.Artifacts[Artifact]!.attributeDictionary[1]).ability!);
        // The slot chosen here is the key under which the loadout must name the artifact after the
        // restart.
        screen.AssignAbility(2);
        Open(viewName.mainView);
        App.RunFrame(0.01f);
        RestartGame();
        Assert.Equal(Artifact, ArtifactManager.serverData.loadoutDictionary[2]);
    }

    static void Open(viewName view)
    {
        // A running transition has to end first, and a view must be there, before another is asked
        // for. The second wait makes sure that the new view has really arrived.
        Play(() => !ViewManager.IS_IN_TRANSITION && ViewManager.instance.CurrentView is not null);
        ViewManager.instance.ChangeView(view);
        Play(() => !ViewManager.IS_IN_TRANSITION && ViewManager.instance.CurrentView!.name == view);
    }

    static void Play(Func<bool> until) => Patience.Until(until, () => App.RunFrame(1 / 60f));
}
