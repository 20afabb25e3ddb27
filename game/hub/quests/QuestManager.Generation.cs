namespace _SCRIPTS.Quest;

// How a list is filled: with what every player has to do, and with quests by chance of which no two are of a kind.
public sealed partial class QuestManager
{
    const int RandomWeeklyQuests = 3;

    /// <summary>The class whose abilities quests may ask for.</summary>
    const string ClassWithStatuses = "ship_1";

    public int randomDailyQuests = 5, randomDailyQuestsPremium = 7;

    /// <summary>For development: a quest that takes the place of the first daily one, and its target if it is not to be one of its own.</summary>
    public static (TimedQuestType Kind, float? Target)? Tried { get; set; }

    /// <summary>Where its first thing stands, if it has any.</summary>
    internal Vector3? TriedPlace => Tried is null ? null : activeQuests.dailyQuests.FirstOrDefault()?.ObjectSpawns.FirstOrDefault()?.Place.Position;

    /// <summary>Everything that can be offered, now or when a saved list was made.</summary>
    internal List<QuestData> definitions = [.. App.Definitions.All<QuestData>()];

    public IReadOnlyList<QuestItemData> _collectableQuestItems = App.Definitions.All<QuestItemData>();

    int RandomDailyCount => PlayfabManager.PlayerHasPremiumPass ? randomDailyQuestsPremium : randomDailyQuests;

    public QuestData? GetTimedQuestData(string? questDataId) => definitions.Find(definition => definition.scriptableId == questDataId);

    public QuestItemData? GetRandomQuestItem() => _collectableQuestItems.Count == 0 ? null : App.Chance.Pick(_collectableQuestItems);
    public QuestItemData? FindQuestItem(string? id) => _collectableQuestItems.FirstOrDefault(item => item.Id == id);

    /// <summary>What the abilities that the player has can do to others.</summary>
    public static List<UnitStatus> GetAvailableStatus()
    {
        if (HeroManager.Instance.savedCurrentShipID != ClassWithStatuses) return [];
        var level = HeroManager.Instance.GetClassLevel();
        return [.. HeroManager.PlayedShip.abilityData
            .Where(ability => ability.unlockLevel <= level && ArtifactManager.GetArtifactOfAbility(ability.id) is { IsOwned: true })
            .Select(ability => ability.StatusEffect).Where(status => status != UnitStatus.NONE).Distinct()];
    }

    /// <summary>Of a kind that the list has not yet. A kind with more definitions is drawn more often.</summary>
    public TimedQuest? GetRandomTimedQuest(QuestLifetimeType lifetimeType)
    {
        var candidates = definitions.FindAll(definition => !definition.isRequired && definition.lifetimeType == lifetimeType && !definition.IsMilestone
            && IsFree(definition));
        if (candidates.Count == 0) return null;
        var chosen = candidates[RandomHelper.GetInRange(0, candidates.Count)];
        return TimedQuest.GenerateSelectedQuest(chosen.timedQuestType, chosen);
    }

    void CreateQuests(QuestLifetimeType lifetime)
    {
        foreach (var definition in definitions)
            if (definition.isRequired && definition.lifetimeType == lifetime && IsFree(definition))
                Add(TimedQuest.GenerateSelectedQuest(definition.timedQuestType, definition), lifetime);
        for (var count = lifetime switch { QuestLifetimeType.Daily => RandomDailyCount, QuestLifetimeType.Weekly => RandomWeeklyQuests, _ =>
            0 }; count > 0; count--)
            Add(GetRandomTimedQuest(lifetime), lifetime);
    }

    void Add(TimedQuest? quest, QuestLifetimeType lifetime)
    {
        if (quest is not null) activeQuests[lifetime].Add(quest);
    }

    /// <summary>Whether the list of a definition can take it.</summary>
    bool IsFree(QuestData definition) =>
        !activeQuests[definition.lifetimeType].Exists(quest => quest.data.timedQuestType == definition.timedQuestType)
            && (definition.timedQuestType != TimedQuestType.Status || GetAvailableStatus().Count > 0);

    /// <summary>The season pass gives its quests at once, not only with the next list.</summary>
    void AddPremiumPassQuests()
    {
        PlayfabManager.E_PlayerPurchasedPremiumPass -= AddPremiumPassQuests;
        AddPremiumDailyQuests(randomDailyQuestsPremium - randomDailyQuests);
    }

    void AddPremiumDailyQuests(int amount)
    {
        for (; amount > 0; amount--)
        {
            if (GetRandomTimedQuest(QuestLifetimeType.Daily) is not { } quest) continue;
            activeQuests.dailyQuests.Add(quest);
            Controllers.QuestObjectManager.Instance.OrNone()?.SpawnItems(quest);
            SetQuestActive(quest);
        }
        IsDirty = true;
        Push();
        ShouldRefreshQuests.Raise();
    }

    void AddTriedQuest()
    {
        if (Tried is not var (kind, target)) return;
        if (definitions.Find(definition => definition.timedQuestType == kind) is not { } definition
            || TimedQuest.GenerateSelectedQuest(kind, definition) is not { } quest)
        {
            Log.Warning($"Nobody can be given a quest of the kind {kind} now");
            return;
        }
        quest.completedValue = quest.serverData.completedValue = target ?? quest.completedValue;
        activeQuests.dailyQuests.RemoveAll(other => other.data.timedQuestType == kind);
        activeQuests.dailyQuests.Insert(0, quest);
        TrackQuest(quest);
    }
}
