/*
 * Shows the daily, weekly and monthly quests as letters in one shared list, next to a talking
 * robot and a clock. Choosing a tab calls Show, which throws away the old letters, sorts the
 * quests of that lifetime and delivers a new letter for each. The quest manager's events come back
 * in through OnTrackQuestChanged, UpdateQuests and RefreshWhenShown, which either repaint the
 * letters or build them anew. The manager is looked up in OnStart and may be missing, in which
 * case the list stays empty.
 */
using _SCRIPTS.Quest;
using Corvane.UI;

/// <summary>The player's quests in three tabs. The letter box that brings them stands beside them and spits them out.</summary>
public sealed class QuestPanelView : UIPanel
{
    const float SecondsLocked = 1, SecondsBetweenLetters = 0.07f, Throw = 700;

    static readonly ViewPart Part = new(() => new QuestPanelView().Build(), viewName.questView);

    /// <summary>
    /// The letters of the open tab in the order they are shown. Show empties it and Deliver appends
    /// to it; its count also sets the delay of the next letter.
    /// </summary>
    public readonly List<QuestView> _timedQuestViews = [];
    public readonly Label remainingTimeText = new() { TypeSize = Style.Body, Weight = TypeWeight.SemiBold, FitsWidth = true, Size = new(0, 40) };

    /// <summary>The tabs by their lists.</summary>
    public readonly IReadOnlyList<(QuestLifetimeType Lifetime, SceneObject Button, TabContent Content)> tabs;

    readonly TabMenu menu = new();
    readonly RobotHost postman = new(QuestBot.look) { Distance = 28 };
    readonly SceneObject list = Parts.Column(), scroll;
    /// <summary>
    /// Null until OnStart, and afterwards too if there is no manager, so code that can run without
    /// one has to allow for that.
    /// </summary>
    QuestManager? quests;

    /// <summary>Something is shown over the screen, such as a reward, and leads back to it.</summary>
    bool isCovered;

    public QuestPanelView()
    {
        hasUpdateRoutine = true;
        scroll = Parts.Scroll(list);
        // The order has to follow the numeric values of QuestLifetimeType, because Refresh uses
        // the lifetime as an index into this list.
        tabs =
        [
            Tab(QuestLifetimeType.Daily, "QuestsDaily", badges => badges.HasDailyQuestNotification),
            Tab(QuestLifetimeType.Weekly, "QuestsWeekly", badges => badges.HasWeeklyQuestNotification),
            Tab(QuestLifetimeType.Monthly, "QuestsMonthly", badges => badges.HasMonthlyQuestNotification),
        ];

        (QuestLifetimeType, SceneObject, TabContent) Tab(QuestLifetimeType lifetime, string term, Func<CustomUINotificationManager, bool> isWaiting)
        {
            var content = new QuestTab(() => Show(lifetime));
            return (lifetime, Parts.Tab(menu, content, term, null).With(new CustomUINotification(isWaiting).Build()), content);
        }
    }

    public QuestLifetimeType currentShownQuestsLifetime { get; private set; }

    /// <summary>Builds everything anew, and opens the tab of the tracked quest.</summary>
    public void Refresh()
    {
        // Without a manager or a tracked quest the daily tab opens.
        var lifetime = quests?.trackedQuest?.data.lifetimeType ?? QuestLifetimeType.Daily;
        // The menu is first put on no tab, so that the next call is a change even if the wanted
        // tab was open already.
        menu.DisplayContent(null, changeContent: false);
        menu.DisplayContent(tabs[(int)lifetime].Content, changeContent: true);
    }

    protected override void OnStart()
    {
        base.OnStart();
        quests = QuestManager.Instance.OrNone();
        if (quests is null) return;
        quests.E_TrackedQuestChanged += OnTrackQuestChanged;
        quests.ShouldRefreshQuests += RefreshWhenShown;
        QuestManager.SE_ClaimsChanged += UpdateQuests;
    }

    protected override void OnDestroyed()
    {
        // This event is static and would keep a destroyed panel reachable. It is removed before
        // the null check, which does no harm if OnStart never added it.
        QuestManager.SE_ClaimsChanged -= UpdateQuests;
        if (quests is null) return;
        quests.E_TrackedQuestChanged -= OnTrackQuestChanged;
        quests.ShouldRefreshQuests -= RefreshWhenShown;
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        // Coming back from something shown on top keeps the tab the player was on; a fresh opening
        // jumps to the tab of the tracked quest.
        if (isCovered) Show(currentShownQuestsLifetime);
        else Refresh();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        // If this view is the previous one at the moment it closes, something has been opened over
        // it and the player is expected back.
        isCovered = ViewManager.instance.TryGetPreviousView()?.name == viewName.questView;
    }

    protected override IEnumerator<Wait> UpdateRoutine()
    {
        while (true)
        {
            ShowRemainingTime();
            // Real seconds, so the clock keeps counting while game time is paused.
            yield return Wait.RealSeconds(1);
        }
    }

    SceneObject Build()
    {
        var screen = Screens.Full(viewName.questView, this,
            new SceneObject("content", new Element { Share = 1, Flow = new Row { Gap = 28, Across = Align.Stretch } }).With(
            postman.Build(new Element { Size = new(360, 0) }),
            new SceneObject("post", new Element { Share = 1, Flow = new Column { Gap = 24 } }, menu)
                .With(Parts.Row([.. tabs.Select(tab => tab.Button.Wide())]), scroll)));
        // The clock goes into an object named "row" that has to exist in the screen just made; the
        // empty element with a share pushes it to the far end.
        screen.Find("row")!.With(new SceneObject("room", new Element { Share = 1 }),
            new SceneObject("clock", new ImageBox { Image = Icons.Clock, Size = new(34), Color = Style.Quiet }), new SceneObject("time", remainingTimeText));
        return screen;
    }

    /// <summary>What is left to do comes first, then what is done; above all stand those that count the others.</summary>
    void Show(QuestLifetimeType lifetime)
    {
        // Set before the early return below, so the clock and a later reopening know the tab even
        // when it has no quests.
        currentShownQuestsLifetime = lifetime;
        foreach (var letter in _timedQuestViews) letter.Object.Destroy();
        _timedQuestViews.Clear();
        if (quests is null || quests.activeQuests[lifetime].Count == 0) return;
        var sorted = quests.activeQuests[lifetime].OrderBy(quest => quest.completed).ToArray();
        // The sort is stable and puts open quests before completed ones; for milestones that order
        // is then reversed. With open milestone M1, done milestone M2, done quest A and open quest
        // B, the list reads M2, M1, B, A.
        foreach (var quest in sorted.Where(quest => quest.data.IsMilestone).Reverse().Concat(sorted.Where(quest => !quest.data.IsMilestone))) Deliver(quest);
        // Letters are built as untracked, so the tracked one gets its mark only here.
        UpdateQuests();
        ShowRemainingTime();
        // Nobody is to search for a reward.
        scroll.Get<ScrollView>()!.Centre((_timedQuestViews.Find(letter => letter.quest.IsCollectable) ?? _timedQuestViews[0]).Get<Element>()!);
        // One reward to collect is enough for the first line; the second needs every quest
        // completed; anything else gets the third.
        postman.Say(sorted.Any(quest => quest.IsCollectable) ? "Quests_ready" : sorted.All(quest => quest.completed) ? "Quests_done" : "Quests_open");
        postman.Do("Greet");
    }

    void Deliver(QuestBase quest)
    {
        var view = new QuestView(quest);
        var letter = view.Build();
        // The manager cannot be null here, since Show returns before delivering anything without
        // one.
        view.E_ClickedQuestTrackButton += _ => quests!.TrackQuest(quest);
        view.E_ClickedCollectButton += _ => Collect(quest);
        // The count is read before the letter is added, so the first starts at once and the third
        // after 0.14 seconds.
        letter.Add(new TweenAnimation
            { way = Entrance.From(-Throw, 0) with { Scale = 0.3f, Seconds = 0.35f, Delay = _timedQuestViews.Count * SecondsBetweenLetters } });
        _timedQuestViews.Add(view);
        list.With(letter);
        letter.Get<TweenAnimation>()!.Restart();
    }

    void Collect(QuestBase quest)
    {
        quests!.Collect(quest);
        quests.SetTrackedQuest();
        // All letters are locked for one real second, not just the one tapped, so a quick second
        // tap collects nothing. The unlocking goes through the list as it is by then, which may
        // hold the letters of another tab.
        foreach (var letter in _timedQuestViews) letter.ToggleButtons(false);
        this.PerformActionAfterRealtimeDelay(() => _timedQuestViews.ForEach(letter => letter.ToggleButtons(true)), SecondsLocked);
    }

    void UpdateQuests() => OnTrackQuestChanged(quests?.trackedQuest);

    void OnTrackQuestChanged(QuestBase? tracked)
    {
        // With no tracked quest the comparison fails for each letter and none is marked.
        foreach (var letter in _timedQuestViews) letter.UpdateQuest(letter.quest == tracked);
    }

    void RefreshWhenShown()
    {
        if (Get<ViewElement>()!.IsShown) Refresh();
    }

    void ShowRemainingTime()
    {
        // No manager counts as no time left, the same as a lifetime that has run out.
        var left = quests?.QuestsExpiresIn(currentShownQuestsLifetime) ?? TimeSpan.Zero;
        remainingTimeText.Text = left > TimeSpan.Zero ? NumberDisplay.Left(left) : CVLocalization.GetTranslation("NoTimeLeft");
    }

    /// <summary>All tabs share one list, which is filled by whichever opens.</summary>
    sealed class QuestTab(Action show) : TabContent
    {
        public override void Show() => show();
        /// <summary>
        /// Nothing to clear away, because the next tab's Show empties the shared list itself.
        /// </summary>
        public override void Hide() { }
    }
}
