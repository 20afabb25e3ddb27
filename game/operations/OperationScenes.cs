using _SCRIPTS.Arena;

namespace Corvane;

/// <summary>What scenes need in which operations are played, and a scene that begins with one.</summary>
static class OperationScenes
{
    /// <summary>For development: an operation from its first room on, alone and without a login.</summary>
    public static readonly SceneTemplate Rift = new("Rift", 92, () =>
    [
        .. TrainingGround.Managers(), TransitionScreen.Build(),
        .. Managers(), Land.Island(30, Soil.Deck).At(HeroManager.HOME_TELEPORT_LOCATION),
        new SceneObject("Start", new RiftStart()).At(HeroManager.HOME_TELEPORT_LOCATION),
    ]);

    public static IEnumerable<SceneObject> Managers() =>
    [
        new SceneObject("Operations", new RiftManager(), new OnRiftEnterExit()),
        new SceneObject("Battle", new BattleManager(), new WorldSpawnManager()),
        new SceneObject("Guide", new NavMeshGuideManager()),
        .. Arena(),
    ];

    static IEnumerable<SceneObject> Arena()
    {
        var ground = ArenaGround.Build();
        return [ground, new SceneObject("Arena Manager", new ArenaManager { arena = ground.Get<_SCRIPTS.Arena.Arena>()! })];
    }
}
