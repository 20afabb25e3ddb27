/// <summary>A group of structures to be destroyed, and who guards them.</summary>
public sealed class DestroyStructuresData : QuestObjectData
{
    public SpawnData enemies = null!;

    public DestroyStructures SpawnQuestItem(Place place)
    {
        var group = Spawn<DestroyStructures>(place);
        group.continuousSpawner.continuousSpawnData = enemies;
        return group;
    }
}
