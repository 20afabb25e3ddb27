using _SCRIPTS.Quest;
using static DailyRewardBase.DailyRewardType;

/// <summary>
/// Knows behind which buttons something waits for the player. It counts nothing: each check asks whoever it is about, and the badges follow the answers.
/// </summary>
public sealed class CustomUINotificationManager : Singleton<CustomUINotificationManager>
{
    static readonly string[] bots = ["legendary_lootbot", "epic_lootbot", "rare_lootbot"];

    public CustomUINotificationManager() => DontDestroyOnLoadEnabled = false;

    /// <summary>An answer has changed.</summary>
    public static event Action? SE_Changed;

    public bool HasQuestNotification { get; private set => Set(ref field, value); }
    public bool HasDailyQuestNotification { get; private set => Set(ref field, value); }
    public bool HasWeeklyQuestNotification { get; private set => Set(ref field, value); }
    public bool HasMonthlyQuestNotification { get; private set => Set(ref field, value); }
    public bool HasTimelineNotification { get; private set => Set(ref field, value); }
    public bool HasPlayerTimelineNotification { get; private set => Set(ref field, value); }
    public bool HasSeasonTimelineNotification { get; private set => Set(ref field, value); }
    public bool HasFriendNotification { get; private set => Set(ref field, value); }
    public bool HasShopNotification { get; private set => Set(ref field, value); }
    public bool HasBotNotification { get; private set => Set(ref field, value); }
    public bool HasNewArtifactNotification { get; private set => Set(ref field, value); }

    /// <summary>What the button of the full menu says: friends, store, bots and artifacts are no reason to open it.</summary>
    public bool IsMenuMarked => HasQuestNotification || HasTimelineNotification;

    static bool HasCompletedTutorial => PlayfabManager.Instance.OrNone() is { HasCompletedTutorial: true };

    /// <summary>From now on the badges follow the game. A player in the tutorial has other things to do, so that its end calls this.</summary>
    public void Setup()
    {
        foreach (var menu in App.Scenes.FindAll<FullMenuDisplay>()) menu.FullMenuOpened += CheckNotifications;
        CheckNotifications();
    }

    /// <summary>Asks everybody.</summary>
    public void CheckNotifications()
    {
        if (!HasCompletedTutorial) return;
        CheckQuestNotifications();
        CheckTimelineNotifications();
        HasFriendNotification = FriendsManager.HasFriendRequest();
        HasShopNotification = !ShopDisplay.hasVisitedShopThisSession && PlayfabManager.Instance.IsRewardCollectable(DailyEnergyShopReward);
        HasBotNotification = HasBot();
    }

    public void CheckQuestNotifications()
    {
        if (!HasCompletedTutorial || QuestManager.Instance.OrNone() is not { } quests) return;
        HasDailyQuestNotification = quests.HasCollectableDailyQuest();
        HasWeeklyQuestNotification = quests.HasCollectableWeeklyQuest();
        HasMonthlyQuestNotification = quests.HasCollectableMonthlyQuest();
        HasQuestNotification = quests.HasCollectableQuest();
    }

    public void CheckTimelineNotifications()
    {
        if (TimelineManager.Instance.OrNone() is not { } tracks) return;
        HasPlayerTimelineNotification = tracks.ShouldShowPlayerUINotification();
        HasSeasonTimelineNotification = tracks.ShouldShowSeasonUINotification();
        HasTimelineNotification = HasPlayerTimelineNotification || HasSeasonTimelineNotification;
    }

    public static bool HasBot() => Array.Exists(bots, bot => PlayfabManager.GetConsumableItemCount(bot) > 0);
    public static bool HasNewArtifact() => DataStore.Artifacts.itemDataList.Exists(artifact => artifact.ShowNotification());

    /// <summary>Whether the class has an ability that the player could use and has never looked at.</summary>
    public static bool CheckAbilityNotification() =>
        HeroManager.localHero.OrNone() is { } hero && hero.data.abilityData.Any(ability => ability.IsUnlocked() && !HeroAbilities.WasViewed(ability));

    protected override void OnStart()
    {
        ViewManager.instance.ViewBecameCurrentView += ViewBecameCurrentView;
        TimelineManager.SE_ClaimsChanged += CheckTimelineNotifications;
        QuestManager.SE_ClaimsChanged += CheckQuestNotifications;
        QuestManager.SE_QuestCompletionSettled += OnQuestCompleted;
        FriendsManager.E_RefreshFriendsList += CheckNotifications;
        if (HasCompletedTutorial) Setup();
    }

    /// <summary>The canvas and its menu outlive the badges of one login.</summary>
    protected override void OnDestroyed()
    {
        ViewManager.instance.OrNone()?.ViewBecameCurrentView -= ViewBecameCurrentView;
        foreach (var menu in App.Scenes.FindAll<FullMenuDisplay>()) menu.FullMenuOpened -= CheckNotifications;
        TimelineManager.SE_ClaimsChanged -= CheckTimelineNotifications;
        QuestManager.SE_ClaimsChanged -= CheckQuestNotifications;
        QuestManager.SE_QuestCompletionSettled -= OnQuestCompleted;
        FriendsManager.E_RefreshFriendsList -= CheckNotifications;
        base.OnDestroyed();
    }

    void ViewBecameCurrentView(viewName view)
    {
        if (view != viewName.mainView) return;
        HasBotNotification = HasBot();
        HasNewArtifactNotification = HasNewArtifact();
    }

    void OnQuestCompleted(QuestBase quest) => CheckQuestNotifications();

    static void Set(ref bool answer, bool value)
    {
        if (answer == value) return;
        answer = value;
        SE_Changed.Raise();
    }
}
