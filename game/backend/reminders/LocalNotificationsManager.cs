/*
 * Schedules local reminders for new quests, operations and the next season reset. OnStart ties the
 * quest and season reminders to events of the quest and Playfab managers, and schedules the one
 * for operations at once. Every path ends in TrySendNotification, which takes a delay from now and
 * uses the number of the type as the reminder's id. Channel and texts are chosen from the same
 * type.
 */
using _SCRIPTS.Quest;
using Corvane.Server.Contract;

/// <summary>Reminds the player of what waits in the game, while it does something else. What is already on its way stands.</summary>
public sealed class LocalNotificationsManager : Singleton<LocalNotificationsManager>
{
    /// <summary>The numbers are those of the reminders.</summary>
    public enum LocalNotificationType { None, DailyQuestsReady, WeeklyQuestsReady, MonthlyQuestsReady, Operations, NextSeasonReset }

    static readonly TimeSpan timeToPlay = TimeSpan.FromHours(4);

    public void ScheduleOperationNotifications() => TrySendNotification(LocalNotificationType.Operations, timeToPlay);

    /// <summary>When each list of quests is replaced.</summary>
    public void ScheduleQuestNotifications()
    {
        // Each list has its own id, so a daily reminder that still waits does not hold back the
        // weekly or monthly one.
        TrySendNotification(LocalNotificationType.DailyQuestsReady, QuestManager.Instance.QuestsExpiresIn(QuestLifetimeType.Daily));
        TrySendNotification(LocalNotificationType.WeeklyQuestsReady, QuestManager.Instance.QuestsExpiresIn(QuestLifetimeType.Weekly));
        TrySendNotification(LocalNotificationType.MonthlyQuestsReady, QuestManager.Instance.QuestsExpiresIn(QuestLifetimeType.Monthly));
    }

    public void ScheduleSeasonResetNotification(Leaderboard leaderboardResult)
    {
        // Without a next reset nothing is scheduled. Both times must be in UTC for the difference
        // to be right: a reset at 20:00 seen at 18:30 gives a delay of 1:30.
        if (leaderboardResult.NextReset is { } reset) TrySendNotification(LocalNotificationType.NextSeasonReset, reset.ToUniversalTime() - App.Time.Utc);
    }

    public void TrySendNotification(LocalNotificationType type, TimeSpan fireTime)
    {
        // A second call does not move a waiting reminder: one for operations set at 10:00 stays
        // due at 14:00, even if the game starts again at 12:00.
        if (!App.Reminders.IsWaiting((int)type))
            App.Reminders.Schedule((int)type, App.Time.Utc + fireTime, GetChannelId(type), GetTitleText(type), GetDescriptionText(type));
    }

    /// <summary>Whoever does not want to be reminded of one thing can still be reminded of the others.</summary>
    public static string GetChannelId(LocalNotificationType type) => type switch
    {
        LocalNotificationType.DailyQuestsReady or LocalNotificationType.WeeklyQuestsReady or LocalNotificationType.MonthlyQuestsReady => "CH-Missions",
        LocalNotificationType.Operations => "CH-Operations",
        LocalNotificationType.NextSeasonReset => "CH-Season",
        _ => "CH-General",
    };

    public static string GetTitleText(LocalNotificationType type) => CVLocalization.GetTranslation(Terms(type).Title);
    public static string GetDescriptionText(LocalNotificationType type) => CVLocalization.GetTranslation(Terms(type).Text);

    protected override void OnStart()
    {
        // A manager that is absent at this moment is passed over, and its reminders are then not
        // hooked up later.
        PlayfabManager.Instance.OrNone()?.E_SeasonLeaderboardResultSuccess += ScheduleSeasonResetNotification;
        QuestManager.Instance.OrNone()?.QuestsInitialized += ScheduleQuestNotifications;
        // The window may stay open for days, and each has its list.
        QuestManager.Instance.OrNone()?.ShouldRefreshQuests += ScheduleQuestNotifications;
        ScheduleOperationNotifications();
    }

    /// <summary>
    /// Gives translation keys, not texts. A new type needs its pair here, or it falls to the empty
    /// keys.
    /// </summary>
    static (string Title, string Text) Terms(LocalNotificationType type) => type switch
    {
        LocalNotificationType.DailyQuestsReady => ("NotificationDailyQuestTitle", "NotificationDailyQuestDescription"),
        LocalNotificationType.WeeklyQuestsReady => ("NotificationWeeklyQuestTitle", "NotificationWeeklyQuestDescription"),
        LocalNotificationType.MonthlyQuestsReady => ("NotificationMonlthyQuestTitle", "NotificationMonthlyQuestDescription"),
        LocalNotificationType.Operations => ("NotificationOperationTitle", "NotificationOperationDescription"),
        LocalNotificationType.NextSeasonReset => ("NotificationSeasonTitle", "NotificationSeasonDescription"),
        _ => ("", ""),
    };
}
