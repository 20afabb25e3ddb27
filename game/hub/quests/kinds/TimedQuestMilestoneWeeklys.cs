/// <summary>So many weekly quests.</summary>
public sealed class TimedQuestMilestoneWeeklys() : TimedQuestMilestone(QuestLifetimeType.Weekly, "CompleteWeeklysQuest", "Weekly")
{
    /// <summary>
    /// Weekly milestones, single or for the whole list, must not feed one another's count.
    /// </summary>
    protected override bool CountsTheSame(QuestBase quest) => quest is TimedQuestMilestoneWeeklys or TimedQuestMilestoneAllWeeklys;
}
