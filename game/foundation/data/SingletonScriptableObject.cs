/// <summary>The base of definitions of which the game has one.</summary>
public abstract class SingletonScriptableObject<T> : Definition where T : SingletonScriptableObject<T>
{
    static T? _instance;

    /// <summary>The definition, or nothing while none is loaded.</summary>
    public static T Instance
    {
        get
        {
            if (_instance is not { IsLoaded: true }) _instance = App.Definitions.All<T>().FirstOrDefault();
            return _instance!;
        }
    }
}
