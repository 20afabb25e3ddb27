/*
 * Runs the settings, calendar and news screens against a backend and checks what is sent and what
 * is shown afterwards. The constructor loads the data, starts the game, builds the canvas and
 * opens the main view, in that order, and each test goes on from there.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

/// <summary>Screens that have to do with the player's account.</summary>
public sealed class AccountScreenTests : BackendTest
{
    public AccountScreenTests()
    {
        DataStore.Initialise();
        StartGame();
        App.Scenes.Add(GameCanvas.Template.Build());
        App.RunFrame(0.01f);
        Open(viewName.mainView);
    }

    static void Open(viewName view)
    {
        // The change of views takes time, so the game runs on until the new view can be checked.
        ViewManager.instance.ChangeView(view);
        App.RunFor(0.8f);
    }

    [Fact]
    public void The_account_hears_of_the_language_once_when_the_settings_are_closed()
    {
        Open(viewName.settingsView);
        App.Texts.Choose("en");
        App.Texts.Choose("en");
        // Drops what was sent so far, so that the next call tells only what closing the settings
        // sends.
        TakeSent();
        Open(viewName.mainView);
        Assert.Single(TakeSent(), request => request.Contains("Language"));
        Open(viewName.settingsView);
        // Nothing was chosen on this visit, so closing must stay silent.
        Open(viewName.mainView);
        Assert.DoesNotContain(TakeSent(), request => request.Contains("Language"));
    }

    [Fact]
    public void A_day_of_the_calendar_that_the_server_does_not_grant_is_closed_again()
    {
        // Collects the day behind the back of the screen, which makes the server refuse the claim
        // below.
        Call("collectDailyReward", new CollectDailyReward("DailyLoginReward"));
        Open(viewName.dailyLoginRewardsView);
        var days = App.Scenes.FindAll<DailyLoginRewardsPanel>().Single().listItems;
        days[0].Claim();
        App.RunFor(1);
        Assert.Equal((28, false, viewName.dailyLoginRewardsView), (days.Count, days[0].isClaimed, ViewManager.instance.CurrentView!.name));
    }

    [Fact]
    public void From_the_present_of_a_day_the_way_leads_on()
    {
        Open(viewName.dailyLoginRewardsView);
        App.Scenes.FindAll<DailyLoginRewardsPanel>().Single().listItems[0].Claim();
        App.RunFor(1);
        Assert.Equal(viewName.prizeView, ViewManager.instance.CurrentView!.name);
        // Going back skips the calendar and ends in the main view.
        ViewManager.instance.GoToPreviousView();
        App.RunFor(1);
        Assert.Equal(viewName.mainView, ViewManager.instance.CurrentView!.name);
    }

    [Fact]
    public void News_stand_in_the_order_in_which_they_came_and_outlast_a_missing_answer()
    {
        Gateway.newsResult = [new NewsItem("Second", "b", App.Time.Utc), new NewsItem("First", "a", App.Time.Utc)];
        Open(viewName.newsView);
        var panel = App.Scenes.FindAll<NewsPanel>().Single();
        Assert.Equal(["Second", "First"], panel.moduleList.Select(module => module.title.Text));
        Open(viewName.mainView);
        // Null stands for an answer that never came, and the two entries from before must remain.
        Gateway.newsResult = null;
        Open(viewName.newsView);
        Assert.Equal(2, panel.moduleList.Count);
    }
}
