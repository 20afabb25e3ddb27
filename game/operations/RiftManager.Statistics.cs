using Corvane.Models;
using Corvane.Server.Contract;

// What is counted during a run, and how the player is told.
public sealed partial class RiftManager
{
    /// <summary>Of the running operation, or of the last one.</summary>
    public OperationStatistics currentOperationStatistics = new();

    /// <summary>Where the player stood on the board before the run; nothing when it was not there.</summary>
    public LeaderboardEntry? lastRecordedLeaderboardPosition;

    public DateTime lastRiftStartedTimeUtc;

    public void RegisterForStatistics()
    {
        UnRegisterForStatistics();
        currentOperationStatistics = new OperationStatistics();
        Unit.SE_UnitDied += OnRiftUnitDied;
        CollectableSpawn.SE_ItemPickedUp += OnItemPickedUp;
        CraftingResource.E_OnResourceMined += OnItemPickedUp;
        CurrencyManager.SE_AddedLootCoins += OnItemPickedUp;
        E_RiftBossDefeated += OnOperationBossDefeated;
    }

    public void UnRegisterForStatistics()
    {
        Unit.SE_UnitDied -= OnRiftUnitDied;
        CollectableSpawn.SE_ItemPickedUp -= OnItemPickedUp;
        CraftingResource.E_OnResourceMined -= OnItemPickedUp;
        CurrencyManager.SE_AddedLootCoins -= OnItemPickedUp;
        E_RiftBossDefeated -= OnOperationBossDefeated;
    }

    public void OnRiftUnitDied(Unit unit) => currentOperationStatistics.EnemiesKilled++;

    public void OnItemPickedUp(ServerObject item, int amount)
    {
        var collected = currentOperationStatistics.CollectedItems;
        collected[item] = collected.GetValueOrDefault(item) + amount;
    }

    public void OnOperationBossDefeated() => currentOperationStatistics.DefeatedBoss = true;

    public TimeSpan GetOperationTimeTaken() => App.Time.Utc - lastRiftStartedTimeUtc;

    public void UpdatePlayerLastLeaderboardPosition() => lastRecordedLeaderboardPosition =
        PlayfabManager.Instance.OrNone()?.riftLeaderboardAroundPlayer?.Entries.Find(entry => entry.PlayerId == PlayfabManager.Instance._playfabId);

    /// <summary>Tells the board of a new best, shows the results, and ends when the player closes them.</summary>
    public IEnumerator<Wait> ShowRiftStatistics()
    {
        var statistics = currentOperationStatistics;
        statistics.TimeTaken = GetOperationTimeTaken();
        // A boss room does not raise the level, so that it is that of the last room cleared in either case.
        statistics.Level = statistics.Completed ? currentRiftLevel : currentRiftLevel - 1;
        UpdatePlayerLastLeaderboardPosition();
        var previous = lastRecordedLeaderboardPosition;
        // Whoever only looks into a hard operation has not got there.
        var hasWon = statistics.Completed || statistics.RoomsCompleted > 0;
        if (hasWon && statistics.Level > (previous?.Value ?? 0) && PlayfabManager.Instance.OrNone() is { } backend)
            yield return Wait.For(StartRoutine(PlayfabManager.MakeAwaitableAPICall(done => backend.UpdateRiftLeaderboardStatistic(statistics.Level, done))));

        if (ViewManager.instance.OrNone() is not { } views) yield break;
        var (results, isClosed) = (RiftCompletedView.Instance, false);
        results.ClosedView += Close;
        views.ChangeViewWhenFree(viewName.riftCompletedView, addCurrentToStack: false, viewChangedCallback: () => results.Show(statistics, previous));
        yield return Wait.Until(() => isClosed);
        results.ClosedView -= Close;

        void Close() => isClosed = true;
    }
}
