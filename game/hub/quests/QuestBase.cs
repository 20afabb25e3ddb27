/// <summary>What every quest has: its task, how far it has come, and what it gives.</summary>
public abstract class QuestBase
{
    public required QuestData data;
    public float currentProgress, completedValue;

    /// <summary>The target was reached; the reward was taken.</summary>
    public bool completed, collected;

    public Action<QuestBase>? E_questCompleted;

    /// <summary>Raised after every step, with what it was worth.</summary>
    public Action<float>? E_questProgressed;

    /// <summary>Some quest has reached its target, whoever wants to know which.</summary>
    public static Action? SE_questCompleted;

    /// <summary>A reward has arrived at the player.</summary>
    public static Action<QuestBase>? SE_QuestRewardCollected;

    /// <summary>From 0 to 1.</summary>
    public float Progress => completed ? 1 : completedValue > 0 ? Math.Clamp(currentProgress / completedValue, 0, 1) : 0;

    public bool IsCollectable => completed && !collected;

    public abstract void Activate();
    public abstract void Deactivate();

    /// <summary>The task, in the player's language.</summary>
    public abstract string GetDescription();

    /// <summary>Where it is played. Milestones are played everywhere.</summary>
    public string GetLocation() => data.gameplayType switch
    {
        QuestData.GameplayType.world => CVLocalization.GetTranslation("Outskirts"),
        QuestData.GameplayType.operation => CVLocalization.GetTranslation("Operations"),
        QuestData.GameplayType.world_operation_combo => $"{CVLocalization.GetTranslation("Operations")}/{CVLocalization.GetTranslation("Outskirts")}",
        _ => "",
    };
}
