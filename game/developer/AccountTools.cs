/*
 * Lays out a grid of buttons from a table that pairs each caption with an action. Build turns each
 * row of the table into a DeveloperButton, in table order, so a new tool needs a new row and
 * nothing else. An action looks up its manager only when pressed, and skips its call when that
 * lookup gives null.
 */
namespace Corvane;

/// <summary>For development: what can be done to the account and its connection, a button each.</summary>
static class AccountTools
{
    /// <summary>
    /// Nine tools in two columns make five lines, the last holding a single button.
    /// </summary>
    const int Columns = 2;

    static readonly (string Name, Action Work)[] tools =
    [
        ("End the season", () => SeasonWatcher.Instance.OrNone()?.StartTestSeasonChangeOver()),
        ("Report season level", () => PlayfabManager.Instance.OrNone()?.UpdateSeasonLeaderboardStatistic(PlayerManager.Instance.GetSeasonLevel())),
        ("Free season points", () => HeroManager.Instance.OrNone()?.ForceResetSeasonPoints()),
        ("Forget operations", () => OperationManager.Instance.OrNone()?.ResetData()),
        ("Empty inventory", () => HeroManager.Instance.OrNone()?.ClearInventory()),
        ("Forget preferences", () => PhotonManager.Instance.OrNone()?.DeletePlayerPrefs()),
        ("Drop connection", () => PhotonManager.Instance.OrNone()?.DisconnectPlayer()),
        ("Say: online", () => ChatManager.Instance.OrNone()?.SetOnlineStatus()),
        ("Log in again", () => PhotonManager.Instance.OrNone()?.LoadLauncherScene()),
    ];

    public static SceneObject Build() =>
        new SceneObject("account", new Element { FitsHeight = true, Flow = new Grid { Columns = Columns, Cell = new(0, 30), Gap = 8 } }).With(
        [.. tools.Select(tool => DeveloperButton.Build(new Label { Text = tool.Name }, tool.Work))]);
}
