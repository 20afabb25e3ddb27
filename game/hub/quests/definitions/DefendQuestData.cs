/// <summary>A quest for one of several areas that have to be held.</summary>
public sealed class DefendQuestData : QuestData
{
    public List<DefendAreaData> defendQuestPrefabs = [];

    public DefendAreaData? FindQuestPrefab(string id) => defendQuestPrefabs.Find(area => area.Id == id);
    public DefendAreaData? SelectRandomQuestPrefab() => defendQuestPrefabs.Count == 0 ? null : App.Chance.Pick(defendQuestPrefabs);
}
