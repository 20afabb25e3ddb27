using Corvane.Server.Contract;
using Corvane.UI;

namespace _SCRIPTS.Arena;

/// <summary>The results of a visit to the arena. The arena is cleared away when they are closed.</summary>
public sealed class ArenaCompletedView : UIPanel
{
    const float SecondsToRank = 4.5f;

    static readonly ViewPart Part = new(() => new ArenaCompletedView().Build(), viewName.arenaCompletedView);

    public readonly Label timeTakenValueText = RiftCompletedView.Number(), enemiesKilledValueText = RiftCompletedView.Number();
    public readonly Label rankText = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Color = Style.Legendary, Size = new(0, 44) };

    /// <summary>The player has seen enough.</summary>
    public Action? ClosedView;

    public static ArenaCompletedView Instance { get; private set; } = null!;

    public void Show(ArenaStatistics statistics, LeaderboardEntry? previous)
    {
        timeTakenValueText.Text = statistics.TimeTaken.ToString(@"mm\:ss");
        (enemiesKilledValueText.Text, rankText.Text) = (statistics.EnemiesKilled.ToString(), "");
        this.PerformActionAfterDelay(() => PlayfabManager.Instance.OrNone()?.GetAroundLeaderboardArena(board =>
        {
            if (board?.Entries.Find(entry => entry.PlayerId == PlayfabManager.Instance._playfabId) is { } entry) rankText.Text = RiftCompletedView.RankLine(entry, previous);
        }), SecondsToRank);
    }

    public void ProgressClicked() => ViewManager.instance.HideCurrentView();

    protected override void OnCreated() => Instance = this;

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        StopRoutines();
    }

    protected override void OnOutAnimationsStart()
    {
        base.OnOutAnimationsStart();
        ClosedView.Raise();
    }

    SceneObject Build()
    {
        disableMainCamera = true;
        var ground = new Panel { Spot = Spot.All, Order = 2, Color = Color.Lerp(Style.Ground, Style.Rare, 0.22f), LowerColor = Style.Ground, Flow = new Column { Padding = new(160, 120), Gap = 48, Along = Align.Middle } };
        return new SceneObject("Arena Results", ground, new ViewElement { In = Entrance.Fade }, this).With(
            Parts.Words(viewName.arenaCompletedView.ToString(), 92, Style.Legendary, TypeWeight.Bold),
            Parts.Row(RiftCompletedView.Fact(Icons.Gear, "TimeTaken", timeTakenValueText), RiftCompletedView.Fact(Icons.Skull, "EnemiesBeaten", enemiesKilledValueText)),
            new SceneObject("rank", rankText), Parts.Pair(Parts.Button("Continue", ProgressClicked, isMain: true)));
    }
}
