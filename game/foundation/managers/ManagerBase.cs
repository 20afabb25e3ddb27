/// <summary>
/// What the bases of all managers share. The first live manager of a class is its instance; a later one takes its own object away.
/// Whoever overrides the created or destroyed hook calls the base first.
/// </summary>
public abstract class ManagerBase<T> : Component where T : ManagerBase<T>
{
    /// <summary>The manager, or nothing while there is none.</summary>
    public static T Instance { get; private set; } = null!;

    protected abstract bool SurvivesSceneLoads { get; }

    protected override void OnCreated()
    {
        if (Instance.Exists())
        {
            Object.Destroy();
            return;
        }
        Instance = (T)this;
        if (SurvivesSceneLoads) Object.IsKept = true;
    }

    protected override void OnDestroyed()
    {
        if (Instance == this) Instance = null!;
    }
}
