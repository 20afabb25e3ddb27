/// <summary>A quest that can be offered: what it asks for, where it is played, and what it gives.</summary>
public class QuestData : Definition
{
    public enum GameplayType { world, operation, world_operation_combo, mission_milestone }

    public List<Prize> questRewards = [];
    public TimedQuestType timedQuestType;
    public GameplayType gameplayType;
    public QuestLifetimeType lifetimeType;

    /// <summary>Part of every list, while the others are drawn by chance.</summary>
    public bool isRequired;

    /// <summary>The targets of which a new quest gets one.</summary>
    public List<float> possibleCompletedValues = [];

    /// <summary>What records know it by.</summary>
    public string scriptableId => Id;

    public bool IsInWorld => gameplayType is GameplayType.world or GameplayType.world_operation_combo;
    public bool IsInOperations => gameplayType is GameplayType.operation or GameplayType.world_operation_combo;

    /// <summary>It counts other quests.</summary>
    public bool IsMilestone => timedQuestType is >= TimedQuestType.CompleteDailys and <= TimedQuestType.CompleteAllWeeklys;

    /// <summary>Without targets it is 0, and the first thing that counts completes the quest.</summary>
    public float GetRandomCompletedValue() => possibleCompletedValues.Count == 0 ? 0 : App.Chance.Pick(possibleCompletedValues);
}
