/*
 * Fills and shows the results screen of a finished rift run. Part builds the view once through
 * Build, whose cards hold the labels that are filled later, and OnCreated puts it in Instance for
 * callers to reach. Show then writes what only a rift has, the title, the operation and the level,
 * and hands time, kills, items and the previous entry to the inherited Show. ReadBoard gives the
 * base class the board rows around the player.
 */
using Corvane.Models;
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>The results of a run. It ends for good when they are closed.</summary>
public sealed class RiftCompletedView() : ResultsView(LeaderboardKind.Rift)
{
    const int EntriesAroundPlayer = 10;

    static readonly ViewPart Part = new(() => new RiftCompletedView().Build(), viewName.riftCompletedView);

    public readonly Label levelReachedText = Number();

    readonly OperationCompletedTimelineView timelineView = new();

    public static RiftCompletedView Instance { get; private set; } = null!;

    public SceneObject operationCompletedContent => completedContent;

    public void Show(OperationStatistics statistics, LeaderboardEntry? previous)
    {
        titleText.Text = CVLocalization.GetTranslation(statistics.Completed ? "OperationWon" : "OperationLeft");
        (titleText.Color, light.Color) = statistics.Completed ? (Style.Legendary, Style.Legendary) : (Style.Text, Color.Clear);
        // The subtitle stays empty when there is no RiftManager or it holds no current operation.
        subtitleText.Text = RiftManager.Instance.OrNone()?.CurrentOperationData?.Title ?? "";
        levelReachedText.Text = $"{statistics.Level}";
        StartRoutine(timelineView.Setup(0, 0, 0));
        Show(statistics.TimeTaken, statistics.EnemiesKilled, statistics.CollectedItems, previous);
        // Completed also picks the sound, as it picked title and colours above; a run that was
        // left gets the plain one and no cheer.
        App.Definitions.Find<SoundData>(statistics.Completed ? "legendary_loot" : "screen_open")?.PlaySound();
        if (statistics.Completed) hero.Play(EmoteMoves.Cheer, times: 2);
    }

    protected override void OnCreated() => Instance = this;

    protected override void ReadBoard(PlayfabManager backend, Action<Leaderboard?> show) => backend.GetAroundLeaderboardRift(show, EntriesAroundPlayer);

    SceneObject Build() => Build(Style.Epic,
        [Parts.Fact(Icons.Map, "LevelReached", levelReachedText).Wide(), Parts.Fact(Icons.Skull, "EnemiesBeaten", enemiesKilledValueText).Wide(),
            Parts.Fact(Icons.Clock, "TimeTaken", timeTakenValueText).Wide()], timelineView.Build());
}
