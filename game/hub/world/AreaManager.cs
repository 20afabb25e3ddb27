/// <summary>Loads the areas of the open world beside the core scene when the hero comes near, and takes them away again when it has gone.</summary>
public sealed class AreaManager : Singleton<AreaManager>
{
    /// <summary>Where the player is, by the label of the display.</summary>
    public enum PlayerLocation
    {
        Base = 0,
        Outskirts = 1,
        Operation = 2,
        PVP = 3,
        Arena = 4,
    }

    public IReadOnlyList<AreaData> areaDataList = App.Definitions.All<AreaData>();

    /// <summary>The scenes of the areas that stand or are on their way.</summary>
    public readonly List<string> loadedAreas = [];

    /// <summary>It stands with the core scene, and so do the areas that it has loaded.</summary>
    public AreaManager() => DontDestroyOnLoadEnabled = false;

    /// <summary>An area stands.</summary>
    public event Action<AreaData>? E_AreaLoaded;

    public static event Action<PlayerLocation>? E_OnPlayerLocationChanged;

    /// <summary>What the last event told. Without the open world nobody is at home.</summary>
    public static PlayerLocation CurrentLocation { get; private set; } = PlayerLocation.Outskirts;

    public void LoadArea(AreaData areaData)
    {
        if (loadedAreas.Contains(areaData.sceneName)) return;
        loadedAreas.Add(areaData.sceneName);
        StartRoutine(Load(areaData));
    }

    public void UnloadArea(AreaData areaData)
    {
        if (loadedAreas.Remove(areaData.sceneName)) App.Scenes.Unload(areaData.sceneName);
    }

    public static string LocationTypeToString(PlayerLocation location) => location switch
    {
        PlayerLocation.Base => CVLocalization.GetTranslation("Base"),
        PlayerLocation.Outskirts => CVLocalization.GetTranslation("Outskirts"),
        PlayerLocation.Operation => CVLocalization.GetTranslation("Operation"),
        _ => "Unknown",
    };

    internal static void SetLocation(PlayerLocation location)
    {
        CurrentLocation = location;
        E_OnPlayerLocationChanged.Raise(location);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        CurrentLocation = PlayerLocation.Outskirts;
    }

    IEnumerator<Wait> Load(AreaData areaData)
    {
        yield return Wait.For(App.Scenes.Load(areaData.sceneName, beside: true));
        E_AreaLoaded.Raise(areaData);
    }
}
