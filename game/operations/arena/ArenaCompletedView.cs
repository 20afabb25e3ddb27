/*
 * Shows how long the hero lasted in the arena and whether that beats the player's earlier time.
 * ArenaManager opens the view, calls Show from the view-changed callback and waits for ClosedView
 * before it clears the arena. OnCreated sets the Instance that the manager reaches it by.
 */
using Corvane.Server.Contract;
using Corvane.UI;

namespace _SCRIPTS.Arena;

/// <summary>The results of a visit to the arena. The arena is cleared away when they are closed.</summary>
public sealed class ArenaCompletedView() : ResultsView(LeaderboardKind.Arena)
{
    static readonly ViewPart Part = new(() => new ArenaCompletedView().Build(), viewName.arenaCompletedView);

    public static ArenaCompletedView Instance { get; private set; } = null!;

    public SceneObject arenaCompletedContent => completedContent;

    public void Show(ArenaStatistics statistics, LeaderboardEntry? previous)
    {
        // The previous entry was read before this time was posted, so a run isn't compared with
        // itself. No entry counts as 0; an equal time isn't a best: 95000 ms against 95000 gets
        // the plain title and sound.
        var isBest = statistics.TimeTaken.TotalMilliseconds > (previous?.Value ?? 0);
        titleText.Text = CVLocalization.GetTranslation(nameof(viewName.arenaCompletedView));
        (titleText.Color, light.Color) = isBest ? (Style.Legendary, Style.Legendary) : (Style.Text, Color.Clear);
        subtitleText.Text = CVLocalization.GetTranslation(isBest ? "ArenaBest" : "ArenaNotBest");
        Show(statistics.TimeTaken, statistics.EnemiesKilled, statistics.CollectedItems, previous);
        App.Definitions.Find<SoundData>(isBest ? "legendary_loot" : "screen_open")?.PlaySound();
        if (isBest) hero.Play(EmoteMoves.Cheer, times: 2);
    }

    protected override void OnCreated() => Instance = this;

    protected override void ReadBoard(PlayfabManager backend, Action<Leaderboard?> show) => backend.GetAroundLeaderboardArena(show);

    SceneObject Build() => Build(Style.Rare,
        [Parts.Fact(Icons.Clock, "TimeTaken", timeTakenValueText).Wide(), Parts.Fact(Icons.Skull, "EnemiesBeaten", enemiesKilledValueText).Wide()]);
}
