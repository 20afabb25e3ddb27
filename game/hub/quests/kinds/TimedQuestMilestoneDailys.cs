/// <summary>So many daily quests.</summary>
public sealed class TimedQuestMilestoneDailys() : TimedQuestMilestone(QuestLifetimeType.Daily, "CompleteDailiesQuest", "DAILY")
{
    /// <summary>
    /// Both kinds that count dailys are left out, so milestones cannot advance one another.
    /// </summary>
    protected override bool CountsTheSame(QuestBase quest) => quest is TimedQuestMilestoneDailys or TimedQuestMilestoneAllDailys;
}
