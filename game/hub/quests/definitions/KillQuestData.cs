/// <summary>A quest for a species out of a table.</summary>
public sealed class KillQuestData : QuestData
{
    public SpawnData spawnData = null!;
}
