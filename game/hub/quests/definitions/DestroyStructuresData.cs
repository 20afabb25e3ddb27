/// <summary>A group of structures to be destroyed.</summary>
public sealed class DestroyStructuresData : QuestObjectData
{
    public DestroyStructures SpawnQuestItem(Place place) => Spawn<DestroyStructures>(place);
}
