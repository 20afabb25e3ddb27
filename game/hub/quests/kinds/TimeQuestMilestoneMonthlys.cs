/// <summary>So many monthly quests.</summary>
public sealed class TimeQuestMilestoneMonthlys() : TimedQuestMilestone(QuestLifetimeType.Monthly, "CompleteMonthlysQuest", "Monthly")
{
    /// <summary>
    /// Without this, a completed monthly milestone would advance the others of its own kind.
    /// </summary>
    protected override bool CountsTheSame(QuestBase quest) => quest is TimeQuestMilestoneMonthlys;
}
