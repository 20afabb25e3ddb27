/*
 * Checks when reminders are given, to whom, and what is left of them after a restart.
 * App.Notifying is replaced by a handler that fills the shared list, and GiveDue is called by hand
 * with word of whether the player is away.
 */
namespace Corvane.Engine.Tests;

public sealed class RemindersTests : HeadlessTest
{
    readonly List<string> shown = [];

    /// <summary>
    /// The second row passes no texts, so expected is empty: who plays sees nothing, yet the
    /// reminder is used up all the same.
    /// </summary>
    [Theory]
    [InlineData(true, "missions Quests new ones")]
    [InlineData(false)]
    public void The_desktop_reminds_those_who_are_elsewhere_once_and_nobody_who_plays(bool isAway, params string[] expected)
    {
        App.Notifying = (channel, title, text) => shown.Add($"{channel} {title} {text}");
        App.Reminders.Schedule(1, App.Time.Utc.AddMinutes(2), "missions", "Quests", "new ones");
        App.Reminders.GiveDue(isAway);
        Assert.Equal((true, 0), (App.Reminders.IsWaiting(1), shown.Count));
        // One second more than the two minutes; the two calls after it must give the reminder
        // once.
        App.RunFor(121, 1);
        App.Reminders.GiveDue(isAway);
        App.Reminders.GiveDue(isAway);
        Assert.Equal(expected, shown);
        Assert.False(App.Reminders.IsWaiting(1));
    }

    /// <summary>So it is while the window is minimised.</summary>
    [Fact]
    public void A_reminder_comes_on_time_while_no_frame_runs()
    {
        App.Start(App.Options with { HasWindow = true });
        App.Notifying = (channel, title, text) => shown.Add(title);
        // No frame moves the app's time here, so the reminder is set by the system's clock.
        App.Reminders.Schedule(1, DateTime.UtcNow.AddMilliseconds(50), "", "Quests", "");
        // Asks again until the reminder has come, and gives up after five seconds rather than
        // hang.
        SpinWait.SpinUntil(() =>
        {
            App.Reminders.GiveDue(isPlayerAway: true);
            return shown.Count > 0;
        }, TimeSpan.FromSeconds(5));
        Assert.Equal(["Quests"], shown);
    }

    [Fact]
    public void A_reminder_outlasts_the_program_but_not_its_time()
    {
        App.Reminders.Schedule(1, App.Time.Utc.AddHours(1), "", "a", "");
        App.Reminders.Schedule(2, App.Time.Utc.AddHours(3), "", "b", "");
        // Starting two hours later, the reminder due after one hour is dropped and the one due
        // after three still waits.
        App.Start(App.Options with { StartsAt = App.Time.Utc.AddHours(2) });
        Assert.Equal((false, true), (App.Reminders.IsWaiting(1), App.Reminders.IsWaiting(2)));
    }
}
