/*
 * Shows the outcome of a finished run: title, time, kills, level, collected things and leaderboard
 * rank. Show fills all but the rank at once and starts a routine that asks for the board after a
 * delay and writes the rank when the answer comes. ProgressClicked hides the view, and ClosedView
 * is raised as the out animations start, so whoever waits for the end of the screen listens there.
 * Closing the panel stops a routine that is still waiting.
 */
using Corvane;
using Corvane.Models;
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>The results of a run. It grants nothing: it shows what was recorded, and the run ends for good when it is closed.</summary>
public sealed class RiftCompletedView : UIPanel
{
    const float SecondsToRank = 4.5f;
    /// <summary>
    /// How many entries are asked for around the player; DescribeRank then looks for the player's
    /// own among them.
    /// </summary>
    const int EntriesAroundPlayer = 10;

    static readonly ViewPart Part = new(() => new RiftCompletedView().Build(), viewName.riftCompletedView);

    /// <summary>What was collected, kind after kind.</summary>
    static readonly ServerObjectType[] order = [ServerObjectType.ARTIFACT, ServerObjectType.ITEM, ServerObjectType.VIRTUAL_CURRENCY, ServerObjectType.CRAFTING_ITEM, ServerObjectType.LOOT_ITEM];

    public readonly Label titleText = Parts.Text("", 92, weight: TypeWeight.Bold);
    public readonly Label timeTakenValueText = Number(), enemiesKilledValueText = Number(), levelReachedText = Number();
    public readonly Label rankText = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Color = Style.Legendary, Size = new(0, 44) };

    /// <summary>
    /// Build puts this grid into the scroll area while it is still empty; ShowCollected fills it
    /// once there are statistics.
    /// </summary>
    readonly SceneObject collected = new("collected", new Element { FitsHeight = true, Flow = new Grid { Cell = new(148, 148), Gap = 20 } });

    public static RiftCompletedView Instance { get; private set; } = null!;

    /// <summary>The player has seen enough.</summary>
    public Action? ClosedView;

    /// <summary>
    /// The entry in previous is the player's place before this run and may be null; it serves to
    /// tell how far the player has climbed. The rank is emptied here, so that an earlier run's does
    /// not stand there during the wait.
    /// </summary>
    public void Show(OperationStatistics statistics, LeaderboardEntry? previous)
    {
        titleText.Text = CVLocalization.GetTranslation(statistics.Completed ? "OperationWon" : "OperationLeft");
        titleText.Color = statistics.Completed ? Style.Legendary : Style.Text;
        timeTakenValueText.Text = statistics.TimeTaken.ToString(@"mm\:ss");
        (enemiesKilledValueText.Text, levelReachedText.Text, rankText.Text) = (statistics.EnemiesKilled.ToString(), statistics.Level.ToString(), "");
        ShowCollected(statistics);
        StartRoutine(LoadLeaderboardRank(previous));
    }

    /// <summary>Goes on to the hub.</summary>
    public void ProgressClicked() => ViewManager.instance.HideCurrentView();

    protected override void OnCreated() => Instance = this;

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        // In a debug build that runs the simulation on, the screen closes itself after two
        // seconds, which is before the rank would be asked for at 4.5.
        if (App.Options.IsDebugBuild && RiftManager.ContinueSimulation) this.PerformActionAfterDelay(ProgressClicked, 2);
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        // A player who goes on before SecondsToRank has passed ends the wait here, and the board
        // is not asked for.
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
        titleText.Across = Align.Middle;
        var ground = new Panel { Spot = Spot.All, Order = 2, Color = Color.Lerp(Style.Ground, Style.Epic, 0.22f), LowerColor = Style.Ground, Flow = new Column { Padding = new(160, 64), Gap = 36 } };
        return new SceneObject("Results", ground, new ViewElement { In = Entrance.Fade }, this).With(
            new SceneObject("title", titleText),
            Parts.Row(Fact(Icons.Burst, "LevelReached", levelReachedText), Fact(Icons.Skull, "EnemiesBeaten", enemiesKilledValueText), Fact(Icons.Gear, "TimeTaken", timeTakenValueText)),
            new SceneObject("rank", rankText),
            Parts.Words("Collected", Style.Heading, Style.Quiet, TypeWeight.Bold), Parts.Scroll(collected),
            Parts.Pair(Parts.Button("Continue", ProgressClicked, isMain: true)));
    }

    internal static Label Number() => new() { TypeSize = 76, Weight = TypeWeight.Bold, Size = new(0, 92) };

    internal static SceneObject Fact(Icon icon, string term, Label value) => Parts.Card(
        new SceneObject("sign", new Element { Size = new(0, 48), Flow = new Row { Gap = 14, Along = Align.Middle } }).With(new SceneObject("icon", new ImageBox { Image = icon, Color = Style.Accent, Size = new(40) }), Parts.Words(term, Style.Body, Style.Quiet)),
        new SceneObject("value", value)).Wide();

    /// <summary>
    /// Kinds missing from order are left out, so a new kind of reward has to be entered there to
    /// appear.
    /// </summary>
    void ShowCollected(OperationStatistics statistics)
    {
        // Sorts by the place of the kind in order, so artifacts (0) come before crafting items (3)
        // and loot (4). Loot is then sorted from the highest rarity value down. The other kinds
        // all get the same second key, and as the sort is stable they keep the order in which the
        // dictionary gives them.
        var shown = statistics.CollectedItems.Where(found => order.Contains(found.Key.serverObjectType)).OrderBy(found => Array.IndexOf(order, found.Key.serverObjectType))
            .ThenByDescending(found => found.Key.serverObjectType == ServerObjectType.LOOT_ITEM ? found.Key.rarityData.rarity : default);
        // A count is written from two upwards; a single find shows just its icon.
        collected.Fill(shown, found => Parts.Tile(found.Key.icon, found.Key.rarityData.color, found.Value > 1 ? found.Value.ToString() : ""));
    }

    /// <summary>The board needs a moment to take in what the player has just reached.</summary>
    IEnumerator<Wait> LoadLeaderboardRank(LeaderboardEntry? previous)
    {
        yield return Wait.Seconds(SecondsToRank);
        // Without a PlayfabManager the request is skipped and the rank stays empty.
        PlayfabManager.Instance.OrNone()?.GetAroundLeaderboardRift(board => rankText.Text = DescribeRank(board, previous), EntriesAroundPlayer);
    }

    /// <summary>The player's place on a board, and how far it has climbed; nothing when it is not there.</summary>
    internal static string DescribeRank(Leaderboard? board, LeaderboardEntry? previous)
    {
        // A missing board and a board without the player both give an empty text, so callers need
        // no check of their own.
        if (board?.Entries.Find(entry => entry.PlayerId == PlayfabManager.Instance._playfabId) is not { } entry) return "";
        // Positions count from zero at the top, so a smaller one is better and the old minus the
        // new is the climb. From 41 to 36 gives 5, shown as rank 37 and "+5"; the way back gives
        // "-5". Without an earlier entry it reads "+0".
        var climbed = previous is null ? 0 : previous.Position - entry.Position;
        return CVLocalization.GetTranslation("you_are_rank").Replace("{[RANK]}", $"{entry.Position + 1}").Replace("{[GAINED]}", $"{(climbed < 0 ? "-" : "+")}{Math.Abs(climbed)}");
    }
}
