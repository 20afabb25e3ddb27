/*
 * Puts four leaderboards into the tabs of one screen and drives them together. Opening the panel
 * updates the four boards, whichever tab is in front, and the prize button turns the page of all
 * four, so that they stay on the same page when the player changes tabs.
 */
using Corvane.UI;

/// <summary>The boards of the season: who went deepest, who rose highest, who lasted longest, and who won the most duels.</summary>
public sealed class RiftLeaderboardDisplay : UIPanel
{
    static readonly ViewPart Part = new(() => new RiftLeaderboardDisplay().Build(), viewName.riftLeaderboardView);

    public readonly LeaderboardView riftLeaderboard = new(LeaderboardKind.Rift), seasonLeaderboard = new(LeaderboardKind.Season),
        arenaLeaderboard = new(LeaderboardKind.Arena), versusLeaderboard = new(LeaderboardKind.Versus);

    /// <summary>
    /// The array is made anew at each call, but it holds the same four views.
    /// </summary>
    public LeaderboardView[] Boards => [riftLeaderboard, seasonLeaderboard, arenaLeaderboard, versusLeaderboard];

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        foreach (var board in Boards) board.UpdateLeaderboardDisplay();
    }

    SceneObject Build()
    {
        var screen = Screens.Full(viewName.riftLeaderboardView, this, Parts.Tabs(
            ("BoardOfOperations", Icons.Blades, riftLeaderboard.Build()), ("BoardOfSeason", SeasonPlanet.Sign, seasonLeaderboard.Build()),
            ("BoardOfArena", Icons.Arena, arenaLeaderboard.Build()), ("BoardOfDuels", Icons.Duel, versusLeaderboard.Build())));
        // Find must come upon an object named "row" in the finished screen, or this line throws.
        // The empty "room" takes a share of the width ahead of the two buttons.
        screen.Find("row")!.With(new SceneObject("room", new Element { Share = 1 }), new SeasonInfoButton().Build(),
            Parts.Button("PrizesOfBoards", TogglePrizes, icon: Icons.Gift, isRepeated: true));
        return screen;
    }

    void TogglePrizes()
    {
        foreach (var board in Boards) board.TogglePrizeAndEntries();
    }
}
