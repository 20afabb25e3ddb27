/// <summary>The quests that the player has: three lists, each of which is replaced as a whole when its time is over.</summary>
public sealed class TimedQuests
{
    public readonly List<TimedQuest> dailyQuests = [], weeklyQuests = [], monthlyQuests = [];

    public IEnumerable<TimedQuest> All => dailyQuests.Concat(weeklyQuests).Concat(monthlyQuests);

    public List<TimedQuest> this[QuestLifetimeType lifetimeType] => lifetimeType switch
    {
        QuestLifetimeType.Daily => dailyQuests,
        QuestLifetimeType.Weekly => weeklyQuests,
        QuestLifetimeType.Monthly => monthlyQuests,
        _ => throw new ArgumentOutOfRangeException(nameof(lifetimeType)),
    };

    public TimedQuest? FindQuest(string id) => All.FirstOrDefault(quest => quest.serverData.serverId == id);

    public void RemoveQuests(QuestLifetimeType lifetimeType) => this[lifetimeType].Clear();

    /// <summary>Brings all records up to date.</summary>
    public void SaveServerData()
    {
        foreach (var quest in All) quest.SaveServerData();
    }

    /// <summary>The lists as they are saved.</summary>
    public sealed class TimedQuestsServerData
    {
        public TimedQuestGroupServerData dailyQuestsServerData = new(), weeklyQuestsServerData = new(), monthlyQuestsServerData = new();

        public TimedQuestGroupServerData this[QuestLifetimeType lifetimeType] => lifetimeType switch
        {
            QuestLifetimeType.Daily => dailyQuestsServerData,
            QuestLifetimeType.Weekly => weeklyQuestsServerData,
            QuestLifetimeType.Monthly => monthlyQuestsServerData,
            _ => throw new ArgumentOutOfRangeException(nameof(lifetimeType)),
        };

        /// <summary>One list, and when it was made.</summary>
        public sealed class TimedQuestGroupServerData
        {
            public List<TimedQuest.TimedServerData> questsServerDatas = [];

            /// <summary>Milliseconds since 1970, by the clock of this device.</summary>
            public long TimeStamp;

            static long Now => new DateTimeOffset(App.Time.Utc).ToUnixTimeMilliseconds();

            public void Stamp() => TimeStamp = Now;

            /// <summary>A clock that was ahead has left a time still to come, and with it a list that would last as long as the clock was wrong.</summary>
            public void CorrectStamp() => TimeStamp = Math.Min(TimeStamp, Now);

            /// <summary>The time that is left; less than nothing once it is over.</summary>
            public TimeSpan QuestsExpiresIn(QuestLifetimeType lifetimeType) =>
                TimeSpan.FromDays(lifetimeType switch { QuestLifetimeType.Daily => 1, QuestLifetimeType.Weekly => 7, _ => 30 })
                    - TimeSpan.FromMilliseconds(Now - TimeStamp);
        }
    }
}
