/// <summary>A thing to be found.</summary>
public sealed class QuestItemData : QuestObjectData
{
    /// <summary>
    /// Made from the template when first read, then kept.
    /// </summary>
    public Image icon => field ??= ModelImage.Of(template);

    public QuestItemSpawn SpawnQuestItem(Place spawnPosition)
    {
        var item = Spawn<QuestItemSpawn>(spawnPosition);
        item.itemData = this;
        // The template must bring a QuestItemUI below it, since none is added here.
        item.Object.GetBelow<QuestItemUI>()!.Setup(this);
        return item;
    }
}
