/// <summary>The base of managers that carry tables and other structured data. They live as long as the program.</summary>
public abstract class OdinSerializedSingleton<T> : ManagerBase<T> where T : OdinSerializedSingleton<T>
{
    public static bool InstanceIsInitialized => Instance.Exists();

    protected override bool SurvivesSceneLoads => true;
}
