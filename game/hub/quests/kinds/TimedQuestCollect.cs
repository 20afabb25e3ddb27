/*
 * Advances a quest when the item that SE_QuestItemCollected reports is the one that
 * SetConditionalData settled on.
 */
using _SCRIPTS.Controllers;
using _SCRIPTS.Quest;

/// <summary>Things of one kind to be found. Whatever they lie there for, each counts.</summary>
public sealed class TimedQuestCollect : TimedQuest
{
    public QuestItemData? questItem;

    protected override string? CustomDataId => questItem?.Id;

    public override string GetDescription() => Describe("CollectQuest", "ITEM_NAME", questItem?.GetItemName() ?? "");

    protected override bool SetConditionalData(string? customDataId)
    {
        // A null id means a new random choice. Any other id, such as the one CustomDataId gave out
        // earlier, has to lead back to the same item.
        questItem = customDataId is null ? QuestManager.Instance.GetRandomQuestItem() : QuestManager.Instance.FindQuestItem(customDataId);
        // False tells the caller that no item was found, so the quest has nothing to count.
        return questItem is not null;
    }

    protected override void SubscribeToEvents() => QuestItemSpawn.SE_QuestItemCollected += OnCollected;
    protected override void UnsubscribeFromEvents() => QuestItemSpawn.SE_QuestItemCollected -= OnCollected;

    protected override void DestroyMyQuestObjects() => QuestObjectManager.Instance.OrNone()?.DestroyQuestObjects(this);

    void OnCollected(QuestItemData item)
    {
        if (item == questItem) EvaluateQuestCondition();
    }
}
