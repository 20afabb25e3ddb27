using _SCRIPTS.Quest;

/// <summary>
/// A quest of one of the three lists. Each kind is a class that listens to one event of the game while the quest is active, and counts.
/// A kind that is about one of several things also makes that choice.
/// </summary>
public abstract class TimedQuest : QuestBase
{
    /// <summary>So little may be missing: what is reported in parts does not add up to the last bit.</summary>
    const float Hair = 0.01f;

    public TimedServerData serverData = new();

    /// <summary>What stands in the world for it.</summary>
    public readonly List<QuestObjectSpawn> ObjectSpawns = [];

    bool isActive;

    /// <summary>A new quest with a target and a choice by chance; none when there is nothing to choose from.</summary>
    public static TimedQuest? GenerateSelectedQuest(TimedQuestType type, QuestData definition)
    {
        var quest = Make(type, definition);
        quest.completedValue = definition.GetRandomCompletedValue();
        if (!quest.SetConditionalData(null)) return null;
        quest.serverData = new TimedServerData
        {
            serverId = Guid.NewGuid().ToString(), scriptableId = definition.scriptableId, questCategory = type.ToString(),
            completedValue = quest.completedValue, customDataId = quest.CustomDataId,
        };
        return quest;
    }

    /// <summary>The quest that was saved. One that this game does not know is gone.</summary>
    public static TimedQuest? GenerateSelectedQuest(TimedServerData record)
    {
        if (!Enum.TryParse<TimedQuestType>(record.questCategory, out var type) || !Enum.IsDefined(type)
            || QuestManager.Instance.GetTimedQuestData(record.scriptableId) is not { } definition) return null;
        var quest = Make(type, definition);
        quest.serverData = record;
        quest.SetValuesFromServerData();
        quest.SetConditionalData(record.customDataId);
        return quest;
    }

    /// <summary>The id of what was chosen, for kinds with a choice.</summary>
    protected virtual string? CustomDataId => null;

    /// <summary>Begins to count. One that counts already, or has nothing left to count, stays as it is.</summary>
    public sealed override void Activate()
    {
        if (isActive || completed) return;
        isActive = true;
        SubscribeToEvents();
    }

    public sealed override void Deactivate()
    {
        if (!isActive) return;
        isActive = false;
        UnsubscribeFromEvents();
    }

    public void UpdateProgress(float amount)
    {
        if (completed) return;
        currentProgress += amount;
        if (completedValue - currentProgress < Hair) OnQuestCompleted();
        SaveServerData();
        E_questProgressed.Raise(amount);
    }

    /// <summary>One more.</summary>
    public void EvaluateQuestCondition() => UpdateProgress(1);

    /// <summary>The target is reached, or counts as reached.</summary>
    public void OnQuestCompleted()
    {
        completed = true;
        SetQuestCompleted();
        DestroyMyQuestObjects();
    }

    /// <summary>Goes back to what the record says.</summary>
    public void SetValuesFromServerData() =>
        (currentProgress, completedValue, completed, collected) = (serverData.currentProgress, serverData.completedValue, serverData.completed,
            serverData.collected);

    /// <summary>Brings the record up to date. What the quest asks for never changes.</summary>
    public void SaveServerData() => (serverData.completed, serverData.collected, serverData.currentProgress) = (completed, collected, currentProgress);

    protected abstract void SubscribeToEvents();
    protected abstract void UnsubscribeFromEvents();

    /// <summary>Chooses what the quest is about: what was saved under an id, or something new without one. False when there is nothing.</summary>
    protected virtual bool SetConditionalData(string? customDataId) => true;

    protected virtual void SetQuestCompleted()
    {
        Deactivate();
        E_questCompleted.Raise(this);
        QuestManager.Announce(this);
        SE_questCompleted.Raise();
    }

    /// <summary>Takes away at once what nobody needs any more. Most things see to their own end.</summary>
    protected virtual void DestroyMyQuestObjects() { }

    /// <summary>A text about the target, with whatever else stands in it.</summary>
    protected string Describe(string term, string name = "", string value = "") =>
        Texts.Fill(CVLocalization.GetTranslation(term), ("AMOUNT", completedValue), (name, value));

    static TimedQuest Make(TimedQuestType type, QuestData definition) => type switch
    {
        TimedQuestType.DefendArea => new TimedQuestDefendArea { data = definition },
        TimedQuestType.KillEnemies => new TimedQuestKill { data = definition },
        TimedQuestType.Collect => new TimedQuestCollect { data = definition },
        TimedQuestType.CompleteDailys => new TimedQuestMilestoneDailys { data = definition },
        TimedQuestType.CompleteWeeklys => new TimedQuestMilestoneWeeklys { data = definition },
        TimedQuestType.CompleteMonthlys => new TimeQuestMilestoneMonthlys { data = definition },
        TimedQuestType.CompleteAllDailys => new TimedQuestMilestoneAllDailys { data = definition },
        TimedQuestType.CompleteAllWeeklys => new TimedQuestMilestoneAllWeeklys { data = definition },
        TimedQuestType.Status => new TimedQuestStatus { data = definition },
        TimedQuestType.FuseItems => new TimedQuestFuseItems { data = definition },
        TimedQuestType.DestroyStructures => new TimedQuestDestroyStructures { data = definition },
        TimedQuestType.CompleteRiftRooms => new TimedQuestCompleteRiftRooms { data = definition },
        TimedQuestType.BuyOperationShopOffering => new TimedQuestBuyOperationBuffs { data = definition },
        TimedQuestType.DestroyDestructableItems => new TimedQuestDestroyDestructableItems { data = definition },
        TimedQuestType.CompleteSpecialOperationRooms => new TimedQuestCompleteSpecialRooms { data = definition },
        TimedQuestType.KillPacks => new TimedQuestKillPacks { data = definition },
        TimedQuestType.OpenLootbots => new TimedQuestOpenLootbots { data = definition },
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    /// <summary>A quest as it is saved.</summary>
    public sealed class TimedServerData
    {
        /// <summary>Its own, whatever it asks for.</summary>
        public string serverId = "";

        public string? scriptableId;
        public float currentProgress;
        public bool completed, collected;
        public float completedValue;

        /// <summary>The name of its <see cref="TimedQuestType"/>.</summary>
        public string? questCategory;

        public string? customDataId;
    }
}
