/// <summary>A quest whose things lie about in the world while it is a daily one.</summary>
public sealed class CollectQuestData : QuestData;
