/*
 * Completes a weekly quest and follows its badge from the list up to the menu, then collects the
 * rewards and expects the badge to go out.
 */
using _SCRIPTS.Quest;

namespace Corvane.Tests;

public sealed class BadgeTests : BackendTest
{
    static CustomUINotificationManager Badges => CustomUINotificationManager.Instance;

    [Fact]
    public void A_completed_quest_marks_its_list_and_the_menu_until_its_reward_is_taken()
    {
        StartGame();
        Gateway.SetTutorialCompleted();
        GameCanvas.Template.Create();
        App.Scenes.Add(new SceneObject("badges", new CustomUINotificationManager()));
        App.RunFrame(0.01f);
        Assert.False(Badges.HasQuestNotification);

        var quest = QuestManager.Instance.activeQuests.weeklyQuests[3];
        // Progress by the full required value completes the quest in one call, and only the weekly
        // badge may answer.
        quest.UpdateProgress(quest.completedValue);
        Assert.Equal((false, true, false), (Badges.HasDailyQuestNotification, Badges.HasWeeklyQuestNotification, Badges.HasMonthlyQuestNotification));
        Assert.True(Badges.HasQuestNotification && Badges.IsMenuMarked);

        // The quests are copied to an array first, so that collecting may change them while the
        // loop runs.
        foreach (var done in QuestManager.Instance.activeQuests.All.Where(quest => quest.IsCollectable).ToArray()) QuestManager.Instance.Collect(done);
        Assert.False(Badges.HasQuestNotification || Badges.HasWeeklyQuestNotification);
    }
}
