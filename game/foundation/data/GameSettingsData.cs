using Corvane.Server.Contract;

/// <summary>The settings of the project: under which versions the game meets other players and its backend.</summary>
public sealed class GameSettingsData : SingletonScriptableObject<GameSettingsData>
{
    public string networkVersion = "1";
    public string catalogVersion = "Catalog_v2";
    public bool useLiveNetworkVersionInEditor;
    public RevisionOption cloudScriptOption;
    public int targetCloudScriptRevision = 1;
    public bool disableLoggingInEditor;

    /// <summary>Where the game can be rated and got.</summary>
    public string storePage = "";

    /// <summary>The pages that the settings lead to, by the term of the button.</summary>
    public Dictionary<string, string> links = [];

    /// <summary>Only games with the same version meet. Debug builds are among themselves.</summary>
    public static string NetworkVersion => Instance.networkVersion + (App.Options.IsDebugBuild ? "d" : "");

    public static string CatalogVersion => Instance.catalogVersion;
    public static RevisionOption CloudScriptRevisionOption => Instance.cloudScriptOption;

    /// <summary>The revision of the server functions to call, when the settings ask for a specific one.</summary>
    public static int? TargetCloudScriptRevision => Instance.useSpecificCloudScriptRevision ? Instance.targetCloudScriptRevision : null;

    public static bool GenerateEventsForCloudScript => false;
    public static bool DisableLoggingInEditor => false;

    public bool useSpecificCloudScriptRevision => cloudScriptOption == RevisionOption.Specific;
}
