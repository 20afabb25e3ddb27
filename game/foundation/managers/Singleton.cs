/// <summary>The base of most managers.</summary>
public abstract class Singleton<T> : ManagerBase<T> where T : Singleton<T>
{
    /// <summary>Lives on when another scene is loaded. Without it the manager goes with its scene.</summary>
    public bool DontDestroyOnLoadEnabled = true;

    public static bool IsInitialized => Instance.Exists();

    protected override bool SurvivesSceneLoads => DontDestroyOnLoadEnabled;
}
