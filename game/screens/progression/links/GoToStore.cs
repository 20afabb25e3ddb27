/// <summary>Leads to the page on which the game can be got and rated.</summary>
public static class GoToStore
{
    public static void GoToStorePage() => App.Browsing?.Invoke(GameSettingsData.Instance.storePage);
}
