namespace _SCRIPTS.Quest;

// The one quest that the display shows while one plays. If it has a place in the world, an arrow leads there.
public sealed partial class QuestManager
{
    TargetPointerBase? currentTargetPointer;

    public QuestBase? trackedQuest { get; private set; }

    /// <summary>Raised with the quest that is tracked now, or with none before another one is.</summary>
    public event Action<QuestBase?>? E_TrackedQuestChanged;

    public void TrackQuest(QuestBase quest)
    {
        if (quest == trackedQuest) return;
        if (trackedQuest is not null) UntrackCurrentQuest();
        trackedQuest = quest;
        ShowPointer(quest);
        E_TrackedQuestChanged.Raise(quest);
    }

    /// <summary>Chooses what fits to where the player is. What the player has chosen stays as long as it can be done there.</summary>
    public void SetTrackedQuest()
    {
        if (PlayfabManager.Instance.OrNone() is { HasCompletedTutorial: false }) return;
        if (BattleManager.InRift)
        {
            if (trackedQuest is null or { collected: true } or { data.gameplayType: QuestData.GameplayType.world } && FindForOperation() is { } found)
                TrackQuest(found);
        }
        else if (trackedQuest is { collected: false, data.IsInWorld: true })
        {
            // An operation takes all arrows away.
            ShowPointer(trackedQuest);
        }
        else if (FindForWorld() is { } quest) TrackQuest(quest);
        else UntrackCurrentQuest();
    }

    void UntrackCurrentQuest()
    {
        HidePointer();
        if (trackedQuest is null) return;
        E_TrackedQuestChanged.Raise(null);
        trackedQuest = null;
    }

    QuestBase? FindForWorld() =>
        activeQuests.All.FirstOrDefault(quest => quest is { completed: false, data.IsInWorld: true })
            ?? activeQuests.dailyQuests.Find(quest => quest.data.IsInWorld);

    QuestBase? FindForOperation() =>
        activeQuests.dailyQuests.Where(quest => quest.data.IsInOperations).OrderBy(quest => quest.completed).ThenBy(quest => quest.data.gameplayType)
            .FirstOrDefault();

    void ShowPointer(QuestBase quest)
    {
        HidePointer();
        if (quest.completed || Controllers.QuestObjectManager.Instance.OrNone() is not { } things) return;
        if (things.GetQuestLocation(quest) is { } place)
            currentTargetPointer = BattleManager.Instance.OrNone()?.ShowTargetPointer(BattleManager.TargetPointerType.Normal, place.Position);
        else if (quest is TimedQuestCollect) things.CreateCollectableTracker();
    }

    void HidePointer()
    {
        BattleManager.Instance.OrNone()?.HideTargetPointer(currentTargetPointer);
        currentTargetPointer = null;
        Controllers.QuestObjectManager.Instance.OrNone()?.HideCollectableTracker();
    }
}
