/// <summary>The base of small tasks that somebody in a room has for the hero. They are optional, and done once.</summary>
public abstract class OperationQuest : Component
{
    /// <summary>In the list of a pad, after the talk.</summary>
    protected const int QuestAction = 1;

    const float ToastTime = 2;

    public InteractiveItem interactiveItem = null!;

    /// <summary>Where the reward falls when there is no run.</summary>
    public Place rewardSpawnLocation = null!;

    public bool QuestActive { get; protected set; }
    public bool QuestCompleted { get; protected set; }

    protected static Room? CurrentRoom => RiftManager.Instance.OrNone()?.current_room.OrNone();

    public abstract void StartQuest();

    public virtual void OnQuestCompleted() => (QuestActive, QuestCompleted) = (false, true);

    /// <summary>There is nothing more to be done here. Who stands on the pad sees it at once.</summary>
    public void TryRemoveInteractiveItemAction(int index)
    {
        if (!interactiveItem.Exists() || index >= interactiveItem.Actions.Count) return;
        interactiveItem.Actions.RemoveAt(index);
        interactiveItem.InvokeTriggerExit();
    }

    public void SpawnRewardItems()
    {
        if (CurrentRoom is { } room) RiftManager.Instance.SpawnBonusCrateOperationXP(room.Object);
        else LootManager.Instance.OrNone()?.RollForDrop(rewardSpawnLocation.Position, EnemyRarity.Basic, ignoreDropPercentage: true);
    }

    protected static void Toast(string term) => AlertModule.Instance.OrNone()?.Show(CVLocalization.GetTranslation(term), AlertType.DEFAULT, ToastTime);
}
