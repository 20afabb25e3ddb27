using System.Text.Json;
using Corvane.Server.Contract;

namespace _SCRIPTS.Quest;

/// <summary>
/// Keeps the player's daily, weekly and monthly quests: reads and saves them, replaces each list when its time is over, and hands out what they give.
/// Who wants to know whether something waits to be taken, or how long a list lasts, asks here.
/// </summary>
public sealed partial class QuestManager : PlayFabSingleton<QuestManager>
{
    const float timedQuestValidationCheckInterval = 5;

    static readonly QuestLifetimeType[] lifetimes = Enum.GetValues<QuestLifetimeType>();

    public readonly TimedQuests activeQuests = new();

    readonly SaveSlot slot;
    float timedQuestValidationTimer;
    bool isInitialized;

    public QuestManager() => slot = new SaveSlot(() => ServerDictionary);

    /// <summary>A quest has reached its target.</summary>
    public static event Action<QuestBase>? SE_QuestCompleted;

    /// <summary>The same, once everybody has heard of it: also the quests that count quests.</summary>
    public static event Action<QuestBase>? SE_QuestCompletionSettled;

    /// <summary>A reward was taken, or given back since it could not be granted.</summary>
    public static event Action? SE_ClaimsChanged;

    /// <summary>The lists have changed while the game runs.</summary>
    public event Action? ShouldRefreshQuests;

    /// <summary>The lists are there after a login, with the times at which they expire.</summary>
    public event Action? QuestsInitialized;

    public TimedQuests.TimedQuestsServerData ServerData { get; private set; } = new();

    public Dictionary<string, string> ServerDictionary => new() { [UserDataKeys.QuestData] = SerializeData() };

    /// <summary>Something is not saved yet.</summary>
    public bool IsDirty { get => slot.IsDirty; set => slot.IsDirty = value; }

    public override void Initialise(IReadOnlyDictionary<string, UserDataSlot> userData)
    {
        if (slot.HasToRead()) DeserializeData(userData);
        isInitialized = ServerDataInitialized = true;
        QuestsInitialized.Raise();
    }

    /// <summary>For scenes that are played without a login: new quests, which are saved nowhere.</summary>
    public void BeginAlone()
    {
        isInitialized = true;
        Begin();
        foreach (var quest in activeQuests.All) SetQuestActive(quest);
    }

    public void Push(Action? callback = null) => slot.Push(callback);

    /// <summary>Reads the lists again. When that fails, everything stays as it is.</summary>
    public void Pull() => PlayfabManager.Instance.GetUserData([UserDataKeys.QuestData], DeserializeData);

    public bool HasCollectableQuest() => HasCollectableDailyQuest() || HasCollectableWeeklyQuest() || HasCollectableMonthlyQuest();
    public bool HasCollectableDailyQuest() => activeQuests.dailyQuests.Exists(quest => quest.IsCollectable);
    public bool HasCollectableWeeklyQuest() => activeQuests.weeklyQuests.Exists(quest => quest.IsCollectable);
    public bool HasCollectableMonthlyQuest() => activeQuests.monthlyQuests.Exists(quest => quest.IsCollectable);

    /// <summary>Despite its name: there is a daily quest left to do.</summary>
    public bool HasCompletedQuest() => activeQuests.dailyQuests.Exists(quest => !quest.completed);

    public int GetDailyQuestsCompleted() => activeQuests.dailyQuests.Count(quest => quest.completed);

    /// <summary>For development: says when the daily list was made. With 0 it is replaced at the next check.</summary>
    public void DebugSetDailyQuestTime(long time) => ServerData.dailyQuestsServerData.TimeStamp = time;

    /// <summary>The time until a list is replaced.</summary>
    public TimeSpan QuestsExpiresIn(QuestLifetimeType lifetimeType) => ServerData[lifetimeType].QuestsExpiresIn(lifetimeType);

    /// <summary>Takes the reward of a completed quest, once. What cannot be granted can be taken again.</summary>
    public void Collect(QuestBase quest)
    {
        if (!quest.IsCollectable) return;
        quest.collected = true;
        PrizeManager.Instance.Claim(slot, quest.data.questRewards, combinedPrizes: false, TakeBack, () => QuestBase.SE_QuestRewardCollected.Raise(quest));
        SE_ClaimsChanged.Raise();

        void TakeBack()
        {
            quest.collected = false;
            SE_ClaimsChanged.Raise();
        }
    }

    /// <summary>Replaces the lists whose time is over, also in the world. The others go on as they are.</summary>
    public void ValidateTimedQuestsAndSpawnObjects()
    {
        if (!isInitialized || Array.TrueForAll(lifetimes, IsValid)) return;
        UntrackCurrentQuest();
        ReplaceExpired();
        Controllers.QuestObjectManager.Instance.OrNone()?.LoadObjectsAndActivateQuests();
        ShouldRefreshQuests.Raise();
    }

    /// <summary>Lets a quest count, unless it does or is done.</summary>
    public void SetQuestActive(TimedQuest quest)
    {
        quest.Activate();
        quest.E_questProgressed -= OnQuestProgressed;
        quest.E_questProgressed += OnQuestProgressed;
    }

    /// <summary>Tells everybody of a completed quest.</summary>
    internal static void Announce(QuestBase quest)
    {
        SE_QuestCompleted.Raise(quest);
        SE_QuestCompletionSettled.Raise(quest);
    }

    protected override void OnStart()
    {
        PlayfabManager.Instance.OrNone()?.TimedSaves.Add(() => Push());
        SE_QuestCompleted += OnQuestCompleted;
        RiftManager.E_RiftStarted += SetTrackedQuest;
        RiftManager.E_RiftEnded += SetTrackedQuest;
        PlayfabManager.E_PlayerPurchasedPremiumPass += AddPremiumPassQuests;
        if (Tried is not null && !PlayfabManager.IsInitialized) BeginAlone();
    }

    protected override void OnDestroyed()
    {
        SE_QuestCompleted -= OnQuestCompleted;
        RiftManager.E_RiftStarted -= SetTrackedQuest;
        RiftManager.E_RiftEnded -= SetTrackedQuest;
        PlayfabManager.E_PlayerPurchasedPremiumPass -= AddPremiumPassQuests;
        foreach (var quest in activeQuests.All) quest.Deactivate();
        base.OnDestroyed();
    }

    protected override void OnFrame()
    {
        timedQuestValidationTimer += App.Time.Delta;
        if (timedQuestValidationTimer <= timedQuestValidationCheckInterval) return;
        timedQuestValidationTimer = 0;
        ValidateTimedQuestsAndSpawnObjects();
    }

    /// <summary>Another login may be another player's.</summary>
    void DeserializeData(IReadOnlyDictionary<string, UserDataSlot> result)
    {
        slot.Clear();
        UntrackCurrentQuest();
        ServerData = slot.Read<TimedQuests.TimedQuestsServerData>(result, UserDataKeys.QuestData) ?? new();
        foreach (var lifetime in lifetimes)
        {
            Drop(lifetime);
            activeQuests[lifetime].AddRange(ServerData[lifetime].questsServerDatas.Select(TimedQuest.GenerateSelectedQuest).OfType<TimedQuest>());
        }
        Begin();
    }

    void Begin()
    {
        ReplaceExpired();
        AddTriedQuest();
        Controllers.QuestObjectManager.Instance.OrNone()?.LoadObjectsAndActivateQuests();
    }

    string SerializeData()
    {
        activeQuests.SaveServerData();
        foreach (var lifetime in lifetimes) ServerData[lifetime].questsServerDatas = activeQuests[lifetime].ConvertAll(quest => quest.serverData);
        return JsonSerializer.Serialize(ServerData, Wire.Json);
    }

    bool IsValid(QuestLifetimeType lifetime)
    {
        ServerData[lifetime].CorrectStamp();
        return QuestsExpiresIn(lifetime) >= TimeSpan.Zero;
    }

    void ReplaceExpired()
    {
        foreach (var lifetime in lifetimes)
        {
            if (IsValid(lifetime)) continue;
            if (lifetime == QuestLifetimeType.Daily && activeQuests.dailyQuests.Count > 0)
                FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdDailyTimedQuestsExpiredEvent(GetDailyQuestsCompleted(), activeQuests.dailyQuests.Count);
            Drop(lifetime);
            CreateQuests(lifetime);
            ServerData[lifetime].Stamp();
            IsDirty = true;
        }
    }

    /// <summary>What was not taken in time is lost.</summary>
    void Drop(QuestLifetimeType lifetime)
    {
        foreach (var quest in activeQuests[lifetime])
        {
            quest.Deactivate();
            Controllers.QuestObjectManager.Instance.OrNone()?.DestroyQuestObjects(quest);
        }
        activeQuests.RemoveQuests(lifetime);
    }

    void OnQuestProgressed(float amount) => IsDirty = true;

    void OnQuestCompleted(QuestBase quest)
    {
        if (quest == trackedQuest) HidePointer();
        ViewManager.instance.OrNone()?.ShowQuestCompletedPopup(quest);
    }
}
