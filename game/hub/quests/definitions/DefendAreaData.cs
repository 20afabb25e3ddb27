/// <summary>An area to be held, and who wants it.</summary>
public sealed class DefendAreaData : QuestObjectData
{
    public SpawnData enemies = null!;

    public DefendQuestArea SpawnQuestItem(Place place)
    {
        var area = Spawn<DefendQuestArea>(place);
        area.continuousSpawner.continuousSpawnData = enemies;
        return area;
    }
}
