/// <summary>The base of managers that own one save slot of the player. They live as long as the program.</summary>
public abstract class PlayFabSingleton<T> : ManagerBase<T> where T : PlayFabSingleton<T>
{
    public static bool IsInitialized => Instance.Exists();

    /// <summary>Set by the manager itself once it has read its slot. The login waits for it.</summary>
    public bool ServerDataInitialized { get; set; }

    protected override bool SurvivesSceneLoads => true;

    /// <summary>Reads the manager's slot out of all saved data of the player.</summary>
    public abstract void Initialise(IReadOnlyDictionary<string, UserDataSlot> userData);
}
