/*
 * Follows the badges of the menu from their first appearance until their reason is gone. The one
 * test logs in, adds the notification manager, opens the timeline, collects its prizes and finds
 * items, and checks the manager's flags along the way. The order counts, since a stage starts from
 * what the one before has left.
 */
namespace Corvane.Tests;

public sealed class MenuBadgeTests : BackendTest
{
    [Fact]
    public void Badges_say_what_waits_until_it_is_taken()
    {
        StartGame();
        Gateway.SetTutorialCompleted();
        GameCanvas.Template.Create();
        App.Scenes.Add(new SceneObject("badges", new CustomUINotificationManager()));
        App.RunFrame(1 / 60f);
        var badges = CustomUINotificationManager.Instance;
        Assert.Equal((true, true, false), (badges.IsMenuMarked, badges.HasPlayerTimelineNotification, badges.HasSeasonTimelineNotification));
        App.Scenes.FindAll<FullMenuDisplay>()[0].timelineButton.Get<Button>()!.Clicked.Raise();
        App.RunFor(1);
        Assert.Equal(TimelineViewType.meteor, App.Scenes.FindAll<TimelinePanel>()[0].currentView!.viewType);
        App.Scenes.Add(SalesBot.Template.Build());
        App.RunFrame(1 / 60f);
        // Counted before the collecting, because badges with other reasons may be among them; the
        // number has to fall, not to reach zero.
        var shown = App.Scenes.FindAll<CustomUINotification>().Count(badge => badge.isShown);

        TimelineManager.Instance.ColletAllAvailableClassPrizes();
        App.RunFor(0.2f);
        Assert.Equal((false, false), (badges.IsMenuMarked, badges.HasTimelineNotification));
        Assert.True(App.Scenes.FindAll<CustomUINotification>().Count(badge => badge.isShown) < shown);

        Gateway.AddFoundItem("epic_lootbot");
        App.RunFor(0.2f);
        // A found bot sets its own flag without marking the menu.
        badges.CheckNotifications();
        Assert.Equal((true, false), (badges.HasBotNotification, badges.IsMenuMarked));

        // Each login has badges of its own, and the canvas outlives them.
        badges.Object.Destroy();
        // The variable still holds the destroyed manager. Neither the artifact found now nor the
        // view shown next may reach it, so its flag stays false.
        Gateway.AddFoundItem("artifact_12");
        App.RunFor(0.2f);
        ViewManager.instance.ShowView(ViewManager.instance.views.Find(view => view.name == viewName.mainView)!);
        Assert.False(badges.HasNewArtifactNotification);
    }
}
