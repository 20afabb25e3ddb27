/*
 * Lists what the first two scenes are made of. Launcher holds the managers for accounts, rooms,
 * heroes and items, together with the login view and start panel; Core adds the camera, controls,
 * canvas and the managers of play in the world. Each template gets a function instead of finished
 * objects, so the objects are made when that function runs. SceneEventManager recognises both
 * scenes by the names given here.
 */
namespace Corvane;

/// <summary>The scenes from launch to the hub. What stands in the launcher lives as long as the program.</summary>
static class StartupScenes
{
    /// <summary>
    /// Components named in one entry share an object, as the inventory and the stash do, and go
    /// together if it is destroyed. PhotonPlayerManager uses HeroManager.Instance without a check
    /// when a player becomes the local one, so the hero manager has to be there before any player
    /// is.
    /// </summary>
    public static readonly SceneTemplate Launcher = new("Launcher", 0, () =>
    [
        new SceneObject("Routines", new IEnumeratorObject()),
        new SceneObject("Pool Manager", new PoolManager()),
        new SceneObject("Time Manager", new TimeManager()),
        new SceneObject("Analytics", new FirebaseAnalyticsService()),
        new SceneObject("Sound Manager", new SoundManager()),
        new SceneObject("Settings Manager", new SettingsManager()),
        new SceneObject("Game Balancer", new GameBalancer()),
        new SceneObject("Unit Manager", new UnitManager()),
        new SceneObject("Photon Manager", new PhotonManager(), new MasterClientHandler()),
        new SceneObject("Scene Event Manager", new Controllers.SceneEventManager()),
        new SceneObject("Duels", new PvPManager(), new _SCRIPTS.PvP.RankManager()),
        new SceneObject("Currency Manager", new CurrencyManager()),
        new SceneObject("Playfab Manager", new PlayfabManager()),
        new SceneObject("Hero Manager", new HeroManager()),
        new SceneObject("Player Manager", new PlayerManager()),
        new SceneObject("Operation Manager", new OperationManager()),
        new SceneObject("Quests", new _SCRIPTS.Quest.QuestManager()),
        new SceneObject("Reward Tracks", new TimelineManager()),
        new SceneObject("Login Calendar", new DailyLoginRewardManager()),
        new SceneObject("Reminders", new LocalNotificationsManager()),
        new SceneObject("Season Watcher", new SeasonWatcher()),
        new SceneObject("Inventory", new InventoryManager(), new StashManager()),
        new SceneObject("Loot Manager", new LootManager()),
        new SceneObject("Prize Manager", new PrizeManager()),
        LoginVista.Build(),
        StartPanelController.Build(),
    ]);

    /// <summary>
    /// The camera starts at the home teleport location and gets its target once a local player
    /// appears. The two spread entries put whole lists of objects straight into this scene, so what
    /// they return is part of Core like the rest.
    /// </summary>
    public static readonly SceneTemplate Core = new("Core", 1, () =>
    [
        MainCameraManager.Template.Build().At(HeroManager.HOME_TELEPORT_LOCATION),
        Controls.Template.Build(),
        GameCanvas.Template.Build(),
        TransitionScreen.Build(),
        PortalScene.Build(),
        new SceneObject("Menu Badges", new CustomUINotificationManager()),
        new SceneObject("Reviews", new InAppReviewProvider()),
        new SceneObject("Chat Manager", new ChatManager()),
        new SceneObject("Onboarding", new OnboardingManager()),
        .. OperationScenes.Managers(),
        new SceneObject("Pet Artifacts", new PetArtifactHelper()),
        .. OpenWorld.Build(),
    ]);
}
