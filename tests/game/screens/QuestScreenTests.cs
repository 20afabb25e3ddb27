/*
 * Checks the quest list, its tabs and the display of the tracked quest in the Training scene. The
 * constructor loads the scene, lets it run briefly and starts the quests, which the tests track
 * and advance through the QuestManager singleton before they read the screens. Open clears the
 * view stack first, so each view opened by it starts afresh; the test of the way back from a prize
 * changes the view directly, to have something to return to.
 */
using _SCRIPTS.Quest;
using Corvane.Engine.Tests;
using Corvane.UI;

namespace Corvane.Tests;

public sealed class QuestScreenTests : HeadlessTest
{
    public QuestScreenTests()
    {
        WorldLayers.Define();
        App.Load(typeof(ViewManager).Assembly);
        App.Scenes.Load("Training");
        App.RunFor(0.2f);
        Quests.BeginAlone();
    }

    static QuestManager Quests => QuestManager.Instance;
    static QuestPanelView Screen => App.Scenes.FindAll<QuestPanelView>().Single();

    static void Open(viewName view)
    {
        ViewManager.instance.ClearViewStack();
        ViewManager.instance.ChangeView(view);
        App.RunFor(1);
    }

    [Fact]
    public void The_screen_opens_where_the_tracked_quest_is()
    {
        var weekly = Quests.activeQuests.weeklyQuests;
        var tracked = weekly[3];
        // Tracking has to come before Open, because the screen picks its tab from the tracked
        // quest as it opens.
        Quests.TrackQuest(tracked);
        weekly[2].UpdateProgress(weekly[2].completedValue);
        Open(viewName.questView);
        Assert.Equal(QuestLifetimeType.Weekly, Screen.currentShownQuestsLifetime);
        // Milestones on top, the last one first; what is done at the end.
        Assert.Equal([weekly[1], weekly[0], weekly[3], weekly[4], weekly[2]], Screen._timedQuestViews.Select(letter => letter.quest));
        // Whole minutes are shown: a week less the second or so that has run gives 6D 23H 59M.
        Assert.Equal("6D 23H 59M", Screen.remainingTimeText.Text);
        var (open, done) = (Screen._timedQuestViews[2], Screen._timedQuestViews[4]);
        Assert.Equal((true, false, false), (open._trackButton.IsActive, open._collectButton.IsActive, open._finishedNotification.IsActive));
        Assert.Equal((false, true, false), (done._trackButton.IsActive, done._collectButton.IsActive, done._finishedNotification.IsActive));

        // Row 3 holds weekly[4] in the order checked above, so its button moves the tracking
        // there.
        Screen._timedQuestViews[3]._trackButton.Get<CVButton>()!.Clicked.Raise();
        Assert.Same(weekly[4], Quests.trackedQuest);
        Quests.activeQuests.dailyQuests[1].UpdateProgress(7.9f);
        Screen.tabs[0].Button.Get<TabButton>()!.OnButtonPressed(changeContent: true);
        Assert.Equal(Quests.activeQuests.dailyQuests.Count, Screen._timedQuestViews.Count);
    }

    /// <summary>There may be more rewards to take beside it.</summary>
    [Fact]
    public void Whoever_has_taken_a_reward_comes_back_to_the_list_that_it_was_in()
    {
        Open(viewName.questView);
        Screen.tabs[1].Button.Get<TabButton>()!.OnButtonPressed(changeContent: true);
        ViewManager.instance.ChangeView(viewName.prizeView);
        App.RunFor(1);
        ViewManager.instance.GoToPreviousView();
        App.RunFor(1);
        Assert.Equal((viewName.questView, QuestLifetimeType.Weekly), (ViewManager.instance.CurrentView!.name, Screen.currentShownQuestsLifetime));
        // The chosen tab is kept only for the way back from the prize. A fresh visit starts with
        // the daily quests again.
        Open(viewName.mainView);
        Open(viewName.questView);
        Assert.Equal(QuestLifetimeType.Daily, Screen.currentShownQuestsLifetime);
    }

    [Fact]
    public void The_display_follows_the_tracked_quest_and_folds()
    {
        Open(viewName.mainView);
        var display = App.Scenes.FindAll<QuestProgressHUD>().First(display => display.Get<ViewElement>()!.IsShown);
        var (quest, next) = (Quests.activeQuests.weeklyQuests[0], Quests.activeQuests.weeklyQuests[1]);
        // A goal of 10 makes the numbers known: 2.5 is written as 2/10, without its fraction,
        // while the slider stands at the exact 0.25.
        quest.completedValue = 10;
        Quests.TrackQuest(quest);
        quest.UpdateProgress(2.5f);
        Assert.Equal((quest.GetDescription(), "2/10", 0.25f), (display._questDescription.Text, display._progress.Text, display.progressSlider.Value));
        Quests.TrackQuest(next);
        // Progress of a quest that is no longer tracked must not reach the display, which stays at
        // 0 for the new one.
        quest.UpdateProgress(1);
        Assert.StartsWith("0/", display._progress.Text);

        var reward = display.panel.Find("QuestRewardWaits")!;
        Assert.False(reward.IsActive);
        next.UpdateProgress(next.completedValue);
        Assert.True(reward.IsActive);

        display.ToggleHud();
        App.RunFor(0.2f);
        // Folding shrinks the panel to no width; it stays in the scene, so the second toggle can
        // bring it back.
        Assert.Equal(0, display.panel.Place.LocalScale.X);
        display.ToggleHud();
        App.RunFor(0.2f);
        Assert.Equal(1, display.panel.Place.LocalScale.X);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    public void No_tracked_quest_lies_over_the_chat(string language)
    {
        App.Texts.Choose(language);
        Open(viewName.mainView);
        var display = App.Scenes.FindAll<QuestProgressHUD>().First(display => display.Get<ViewElement>()!.IsShown);
        var chat = App.Scenes.Find("chat")!.Get<Element>()!.CanvasArea.Start.Y;
        // The height of the panel depends on the text, hence on the language and, for kill quests,
        // on the enemy named. So each quest that can be generated is measured, and a kill quest
        // once more for every enemy it can ask for.
        foreach (var definition in App.Definitions.All<QuestData>())
        {
            if (TimedQuest.GenerateSelectedQuest(definition.timedQuestType, definition) is not { } quest) continue;
            Check(quest);
            if (quest is not TimedQuestKill wanted) continue;
            foreach (var (_, enemy) in UnitManager.Instance.GetPossibleEnemies(((KillQuestData)definition).spawnData!))
            {
                wanted.enemy = enemy;
                Check(wanted);
            }
        }

        void Check(TimedQuest quest)
        {
            // The same kill quest comes here repeatedly with only its enemy changed; null in
            // between gives the display a change of quest each time.
            display.OnTrackedQuestChanged(null);
            display.OnTrackedQuestChanged(quest);
            Assert.True(display.panel.Get<Element>()!.CanvasArea.End.Y <= chat, quest.GetDescription());
        }
    }
}
