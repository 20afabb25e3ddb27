using _SCRIPTS.Quest;

/// <summary>The base of quests that count the completed quests of one list, but never those that count the same.</summary>
public abstract class TimedQuestMilestone(QuestLifetimeType counted, string term, string time) : TimedQuest
{
    public override string GetDescription() => Describe(term, "TIME", CVLocalization.GetTranslation(time));

    /// <summary>Whether a quest of the counted list is one of those that count it.</summary>
    protected abstract bool CountsTheSame(QuestBase quest);

    protected override void SubscribeToEvents() => QuestManager.SE_QuestCompleted += OnQuestCompleted;
    protected override void UnsubscribeFromEvents() => QuestManager.SE_QuestCompleted -= OnQuestCompleted;

    protected bool Counts(QuestBase quest) => quest.data.lifetimeType == counted && !CountsTheSame(quest);

    void OnQuestCompleted(QuestBase quest)
    {
        if (Counts(quest)) EvaluateQuestCondition();
    }
}
