using Corvane.UI;

namespace Corvane;

/// <summary>The scenes from launch to the hub. What stands in the launcher lives as long as the program.</summary>
static class StartupScenes
{
    const float PadRadius = 60;

    static readonly Model pad = new("Landing Pad")
    {
        Shapes.Cylinder(PadRadius, 6, sides: 48).At(0, -3, 0).In(new Surface(Color.Hex("#C3CFE2")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#2FB7B5") }),
        Shapes.Ring(PadRadius + 0.6f, 0.8f, 0.98f, 48).At(0, -0.5f, 0).In(Paint.CyanLight),
    };

    public static readonly SceneTemplate Launcher = new("Launcher", 0, () =>
    [
        new SceneObject("Routines", new IEnumeratorObject()),
        new SceneObject("Pool Manager", new PoolManager()),
        new SceneObject("Sound Manager", new SoundManager()),
        new SceneObject("Game Balancer", new GameBalancer()),
        new SceneObject("Unit Manager", new UnitManager()),
        new SceneObject("Photon Manager", new PhotonManager(), new MasterClientHandler()),
        new SceneObject("Scene Event Manager", new Controllers.SceneEventManager()),
        new SceneObject("Currency Manager", new CurrencyManager()),
        new SceneObject("Playfab Manager", new PlayfabManager()),
        new SceneObject("Hero Manager", new HeroManager()),
        LoginVista.Build(),
        StartPanelController.Build(),
    ]);

    public static readonly SceneTemplate Core = new("Core", 1, () =>
    [
        MainCameraManager.Template.Build(),
        Controls.Template.Build(),
        GameCanvas.Template.Build(),
        TransitionScreen.Build(),
        new SceneObject("Chat Manager", new ChatManager()),
        new SceneObject("Onboarding", new OnboardingManager()),
        new SceneObject("Landing Pad", Floor.Round(PadRadius), new BoxCollider { Size = new(2 * PadRadius, 6, 2 * PadRadius), Centre = new(0, -3, 0) }, new Figure(pad))
            { Layer = WorldLayers.Terrain }.At(HeroManager.HOME_TELEPORT_LOCATION),
    ]);
}
