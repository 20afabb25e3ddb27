/*
 * Runs a search quest that starts by itself as soon as it is created. Build sets out the robot and
 * the points; OnCreated brings the points down to the ground, and StartQuest puts parts on some of
 * them. Each pickup raises an event that ends in OnItemPickedUp, which counts it and, when there
 * are enough, points the way to the robot. The quest is completed only when the robot calls
 * TurnInQuest.
 */
using Corvane.UI;

/// <summary>Somebody has lost its things all over the room. The hero may bring them back.</summary>
public sealed class OperationQuestFindItems : OperationQuest
{
    const int Points = 8;
    const float NearestGround = 30;

    public static readonly Template Template = new("Find Items", Build);

    public SceneObject boxParticles = null!;

    /// <summary>What is to be found; it carries a <see cref="CollectableRiftItem"/>.</summary>
    public Template collectableItemPrefab = CollectableRiftItem.Template;

    /// <summary>Where things may lie. Each run chooses others.</summary>
    public List<Place> colletableSpawnPoints = [];

    public OperationQuestCollectItemsBot questBot = null!;
    public List<CollectableSpawn> itemsToCollect = [];
    public int itemsCollected, requiredItemsToCollect = 5;
    public TargetPointerTransform? targetPointer;

    public bool CollectedEnough => itemsCollected >= requiredItemsToCollect;

    public override void StartQuest()
    {
        if (QuestActive || QuestCompleted) return;
        SpawnCollectables();
        boxParticles.IsActive = true;
        SetBotUIText();
        QuestActive = true;
    }

    public void SpawnCollectables()
    {
        // Each part needs a point of its own. Checked before anything is created, so a failure
        // leaves no parts behind.
        if (colletableSpawnPoints.Count < requiredItemsToCollect) throw new ArgumentException("Not enough spawn points for Operation Quest - Find Items");
        // A copy, so that drawing points does not shorten the quest's own list.
        var free = new List<Place>(colletableSpawnPoints);
        for (var i = 0; i < requiredItemsToCollect; i++)
        {
            // Drawn points leave the list, so none is used twice: with 8 points and 5 parts the
            // draws are from 8, 7, 6, 5 and 4.
            var index = RandomHelper.GetInRange(0, free.Count);
            var item = collectableItemPrefab.Create(free[index].Object).Get<CollectableRiftItem>()!;
            free.RemoveAt(index);
            item.E_ItemPickedUp += OnItemPickedUp;
            itemsToCollect.Add(item);
        }
    }

    public void SetBotUIText() => questBot.SetWorldText($"{itemsCollected}/{requiredItemsToCollect}");

    public void OnItemPickedUp()
    {
        if (!QuestActive || QuestCompleted) return;
        itemsCollected++;
        SetBotUIText();
        // Shown once and then kept, even if more parts are picked up. Without a battle manager it
        // stays null.
        if (CollectedEnough) targetPointer ??= BattleManager.Instance.OrNone()?.ShowTargetPointer(questBot.Place);
    }

    /// <summary>Gives back what was found, if that is all.</summary>
    public void TurnInQuest()
    {
        if (!QuestCompleted && CollectedEnough) OnQuestCompleted();
    }

    public override void OnQuestCompleted()
    {
        base.OnQuestCompleted();
        boxParticles.IsActive = false;
        questBot.SetWorldText("");
        TryRemoveInteractiveItemAction(QuestAction);
        Toast("mission-completed");
        RemoveTargetPointer();
        SpawnRewardItems();
    }

    /// <summary>
    /// Runs both on completion and when the quest is destroyed, so the pointer does not outlive a
    /// quest left unfinished. Clearing the field forgets the hidden pointer.
    /// </summary>
    public void RemoveTargetPointer()
    {
        BattleManager.Instance.OrNone()?.HideTargetPointer(targetPointer);
        targetPointer = null;
    }

    protected override void OnCreated()
    {
        // Comes before StartQuest, because the parts are created at the points. A point with no
        // ground within reach stays where it is.
        foreach (var point in colletableSpawnPoints)
            if (App.Ground.TryNearest(point.Position, out var ground, NearestGround)) point.Position = ground;
        StartQuest();
    }

    protected override void OnDestroyed() => RemoveTargetPointer();

    static SceneObject Build()
    {
        var quest = new OperationQuestFindItems { boxParticles = AreaLooks.Hidden("Waits", Effects.LootGlow(Style.Warm)) };
        var robot = OperationQuestCollectItemsBot.Build(quest);
        (quest.questBot, quest.interactiveItem, quest.rewardSpawnLocation) = (robot.Get<OperationQuestCollectItemsBot>()!, robot.GetBelow<InteractiveItem>()!,
            robot.Place);
        var built = new SceneObject("Find Items", quest).With(robot, quest.boxParticles);
        for (var i = 0; i < Points; i++)
        {
            // Steps of 45 degrees, alternating between an inner circle of 17 and an outer one of
            // 30: i = 3 lies at 135 degrees, 30 away. This spreads the parts in distance as well
            // as direction.
            var point = new SceneObject("Point").At(Turn.Direction(i * 360f / Points) * (i % 2 == 0 ? 17 : 30));
            quest.colletableSpawnPoints.Add(point.Place);
            built.With(point);
        }
        return built;
    }
}
