/// <summary>All weekly quests of a week, so many times.</summary>
public sealed class TimedQuestMilestoneAllWeeklys() : TimedQuestMilestoneAll(QuestLifetimeType.Weekly, "CompleteAllWeeklysQuest", "Weekly")
{
    protected override bool CountsTheSame(QuestBase quest) => quest is TimedQuestMilestoneWeeklys or TimedQuestMilestoneAllWeeklys;
}
