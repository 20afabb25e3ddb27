using Corvane.UI;

namespace Corvane;

/// <summary>The scenes from launch to the hub. What stands in the launcher lives as long as the program.</summary>
static class StartupScenes
{
    public static readonly SceneTemplate Launcher = new("Launcher", 0, () =>
    [
        new SceneObject("Routines", new IEnumeratorObject()),
        new SceneObject("Pool Manager", new PoolManager()),
        new SceneObject("Sound Manager", new SoundManager()),
        new SceneObject("Settings Manager", new SettingsManager()),
        new SceneObject("Game Balancer", new GameBalancer()),
        new SceneObject("Unit Manager", new UnitManager()),
        new SceneObject("Photon Manager", new PhotonManager()),
        new SceneObject("Scene Event Manager", new Controllers.SceneEventManager()),
        new SceneObject("Currency Manager", new CurrencyManager()),
        new SceneObject("Playfab Manager", new PlayfabManager()),
        new SceneObject("Hero Manager", new HeroManager()),
        new SceneObject("Hub Entry", new HubEntry()),
    ]);

    public static readonly SceneTemplate Core = new("Core", 1, () =>
    [
        MainCameraManager.Template.Build().At(HeroManager.HOME_TELEPORT_LOCATION),
        Controls.Template.Build(),
        GameCanvas.Template.Build(),
        new SceneObject("Onboarding", new OnboardingManager()),
        .. OpenWorld.Build(),
    ]);
}
