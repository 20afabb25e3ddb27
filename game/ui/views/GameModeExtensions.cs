namespace Corvane;

/// <summary>Leads from game modes to views.</summary>
public static class GameModeExtensions
{
    /// <summary>The view over play in a game mode: where every menu leads back to.</summary>
    public static viewName ToView(this GameMode gameMode) => gameMode switch
    {
        GameMode.Operation => viewName.riftView,
        GameMode.Pvp => viewName.PvPView,
        GameMode.Arena => viewName.arenaView,
        _ => viewName.mainView,
    };
}
