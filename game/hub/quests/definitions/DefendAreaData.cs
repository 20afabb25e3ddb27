/// <summary>An area to be held.</summary>
public sealed class DefendAreaData : QuestObjectData
{
    public DefendQuestArea SpawnQuestItem(Place place) => Spawn<DefendQuestArea>(place);
}
