/*
 * Turns the one general signal that a scene has loaded into static events, chosen by the scene's
 * name. A name without a case raises nothing, so renaming a scene means changing its case too. The
 * events belong to no instance, so listeners stay subscribed until they remove themselves.
 */
namespace Corvane.Controllers;

/// <summary>Tells the game's scenes apart, so that each listener hears only of its own.</summary>
public sealed class SceneEventManager : Singleton<SceneEventManager>
{
    public static event Action? LauncherSceneLoaded;
    public static event Action? CoreSceneLoaded;
    public static event Action? LandingSiteSceneLoaded;
    public static event Action? EnemyTestingSceneLoaded;
    /// <summary>
    /// Follows the scene's own event for LandingSite and EnemyTesting; Launcher and Core do not
    /// raise it.
    /// </summary>
    public static event Action? AnyMainSceneLoaded;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Only the manager in charge subscribes; a second subscription would raise each event
        // twice per load.
        if (Instance == this)
            App.Scenes.Loaded += OnSceneLoaded;
    }

    protected override void OnDestroyed()
    {
        // A second launcher brings another manager, which goes at once.
        if (Instance == this)
            App.Scenes.Loaded -= OnSceneLoaded;
        base.OnDestroyed();
    }

    static void OnSceneLoaded(Scene scene, bool isBeside)
    {
        switch (scene.Name)
        {
            case "Launcher":
                LauncherSceneLoaded.Raise();
                break;
            case "Core":
                CoreSceneLoaded.Raise();
                break;
            case "LandingSite":
                LandingSiteSceneLoaded.Raise();
                AnyMainSceneLoaded.Raise();
                break;
            case "EnemyTesting":
                EnemyTestingSceneLoaded.Raise();
                AnyMainSceneLoaded.Raise();
                break;
        }
    }
}
