/// <summary>All daily quests of a day, so many times.</summary>
public sealed class TimedQuestMilestoneAllDailys() : TimedQuestMilestoneAll(QuestLifetimeType.Daily, "CompleteAllDailiesQuest", "DAILY")
{
    protected override bool CountsTheSame(QuestBase quest) => quest is TimedQuestMilestoneDailys or TimedQuestMilestoneAllDailys;
}
