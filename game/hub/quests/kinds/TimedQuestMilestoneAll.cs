using _SCRIPTS.Quest;

/// <summary>
/// The base of quests that count how often a list was completed as a whole. The last quest of a list may complete a milestone of it, so the others are heard
/// first.
/// </summary>
public abstract class TimedQuestMilestoneAll(QuestLifetimeType counted, string term, string time) : TimedQuestMilestone(counted, term, time)
{
    readonly QuestLifetimeType counted = counted;

    protected override void SubscribeToEvents() => QuestManager.SE_QuestCompletionSettled += OnCompletionSettled;
    protected override void UnsubscribeFromEvents() => QuestManager.SE_QuestCompletionSettled -= OnCompletionSettled;

    void OnCompletionSettled(QuestBase quest)
    {
        if (Counts(quest) && QuestManager.Instance.activeQuests[counted].TrueForAll(other => other.completed)) EvaluateQuestCondition();
    }
}
