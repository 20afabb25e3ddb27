/// <summary>A quest for one of several groups of structures. Its target is how many each of them has.</summary>
public sealed class DestroyStructuresQuestData : QuestData
{
    public List<DestroyStructuresData> destroyStructuresQuestPrefabs = [];

    public DestroyStructuresData? FindQuestPrefab(string id) => destroyStructuresQuestPrefabs.Find(group => group.Id == id);
    public DestroyStructuresData? SelectRandomQuestPrefab() => destroyStructuresQuestPrefabs.Count == 0 ? null : App.Chance.Pick(destroyStructuresQuestPrefabs);
}
