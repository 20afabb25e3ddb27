/*
 * Checks the life of daily, weekly and monthly quests: how they are drawn, saved, replaced,
 * rewarded and tracked. The constructor starts a game for each test, and the tests then read or
 * change the lists and ServerData of the one QuestManager instance. Put adds a chosen quest past
 * the random draw, Complete fills it up, and Saved reads back what the server holds. Writes and
 * answers of the gateway need the app's clock to run, so a test lets time pass before it looks at
 * a result. RestartGame shows what survives on the server alone.
 */
using System.Text.Json;
using _SCRIPTS.Quest;
using Corvane.Server.Contract;

namespace Corvane.Tests;

/// <summary>The quests of a player on the real server.</summary>
public sealed class TimedQuestTests : BackendTest
{
    public TimedQuestTests() => StartGame();

    static QuestManager Quests => QuestManager.Instance;

    static List<TimedQuest> Daily => Quests.activeQuests.dailyQuests;

    /// <summary>What is saved, and taken from there by the next start.</summary>
    static TimedQuests.TimedQuestsServerData Saved()
    {
        // Gives a pending write time to reach the server, as the read below would otherwise return
        // the older record.
        App.RunFor(0.1f);
        string? text = null;
        Gateway.GetUserData([UserDataKeys.QuestData], slots => text = slots[UserDataKeys.QuestData].Value);
        // The callback fills the text only when a frame runs. Without this frame it would still be
        // null, and Deserialize throws on null.
        App.RunFrame(0.01f);
        return JsonSerializer.Deserialize<TimedQuests.TimedQuestsServerData>(text!, Wire.Json)!;
    }

    /// <summary>
    /// UpdateProgress takes an increment and not a total, so only the missing part is passed: a
    /// quest at 0.3 of 5 gets 4.7.
    /// </summary>
    static void Complete(QuestBase quest) => ((TimedQuest)quest).UpdateProgress(quest.completedValue - quest.currentProgress);

    static TimedQuest Put(QuestLifetimeType lifetime, string id, float target)
    {
        // The id must exist among the definitions, because a null here fails on the next line.
        var definition = Quests.GetTimedQuestData(id)!;
        var quest = TimedQuest.GenerateSelectedQuest(definition.timedQuestType, definition)!;
        // The target goes into the live quest and its server record alike, so that the game and
        // the saved state agree on when it is complete.
        quest.completedValue = quest.serverData.completedValue = target;
        // The quest is appended, so it is the last of its list and of the saved records. Nothing
        // here checks for a second quest of the same type.
        Quests.activeQuests[lifetime].Add(quest);
        Quests.SetQuestActive(quest);
        return quest;
    }

    [Fact]
    public void A_new_player_gets_three_lists_and_finds_them_again()
    {
        Assert.Equal((6, 5, 3), (Daily.Count, Quests.activeQuests.weeklyQuests.Count, Quests.activeQuests.monthlyQuests.Count));
        // Within one list no quest type may occur twice. Between lists this is not checked.
        foreach (var lifetime in Enum.GetValues<QuestLifetimeType>())
            Assert.Equal(Quests.activeQuests[lifetime].Count, Quests.activeQuests[lifetime].Select(quest => quest.data.timedQuestType).Distinct().Count());
        // A "{[" left in a description would be a placeholder that nobody filled in.
        Assert.All(Quests.activeQuests.All,
            quest => Assert.True(quest.completedValue > 0 && quest.GetDescription().Length > 0 && !quest.GetDescription().Contains("{[")
            && quest.data.questRewards.TrueForAll(prize => prize.serverObject is not null)));

        // One quest is left untouched, one is begun and one is completed, so the three saved
        // values 0, 0.3 and the full target can be told apart and also prove the order of the
        // records.
        Daily[1].UpdateProgress(0.3f);
        Complete(Daily[2]);
        Quests.Push();
        Assert.Equal([0, 0.3f, Daily[2].completedValue], Saved().dailyQuestsServerData.questsServerDatas.Take(3).Select(record => record.currentProgress));
        var before = Describe();
        RestartGame();
        Assert.Equal(before, Describe());

        // Compares by text, because a restart builds new quest objects and references would
        // differ.
        static string[] Describe() =>
            [.. Quests.activeQuests.All.Select(quest => $"{quest.serverData.serverId} {quest.GetDescription()} {quest.currentProgress} {quest.completed}")];
    }

    [Fact]
    public void Nobody_is_asked_for_what_only_an_ability_does_that_is_yet_to_be_found()
    {
        HeroManager.Instance.SetLevels(9);
        Assert.DoesNotContain(UnitStatus.FROZEN, QuestManager.GetAvailableStatus());
        // The gift is the one thing that changes between the two checks, so it alone must make the
        // status available.
        Gateway.GivePlayerPrizesStaggered([new PlayerPrizeReward(DataStore.Artifacts["artifact_31"]!, 1)], null);
        App.RunFor(0.5f);
        Assert.Contains(UnitStatus.FROZEN, QuestManager.GetAvailableStatus());
    }

    [Fact]
    public void Only_the_list_whose_time_is_over_is_replaced()
    {
        var (day, week) = (Daily[0], Quests.activeQuests.weeklyQuests[0]);
        // The stamp lies 86,400,000 ms back, which is one day. At this limit the list must still
        // be kept, as the same first quest shows.
        Quests.ServerData.dailyQuestsServerData.TimeStamp = new DateTimeOffset(App.Time.Utc).ToUnixTimeMilliseconds() - 86_400_000;
        Quests.ValidateTimedQuestsAndSpawnObjects();
        Assert.Same(day, Daily[0]);

        var refreshed = 0;
        Quests.ShouldRefreshQuests += () => refreshed++;
        // One millisecond more puts the list past its day. This time nobody calls the validation:
        // the running game has to notice by itself within the 5.2 seconds.
        Quests.ServerData.dailyQuestsServerData.TimeStamp -= 1;
        // A completed quest whose reward was not collected goes with the old list, hence no
        // collectable quest afterwards.
        Complete(Daily[1]);
        App.RunFor(5.2f);
        Assert.Equal((6, 1, false), (Daily.Count, refreshed, Quests.HasCollectableQuest()));
        Assert.NotSame(day, Daily[0]);
        Assert.Same(week, Quests.activeQuests.weeklyQuests[0]);
        Assert.InRange(Quests.QuestsExpiresIn(QuestLifetimeType.Daily).TotalHours, 23.9, 24);
    }

    [Fact]
    public void Whoever_leaves_the_game_open_is_told_of_new_quests_every_day()
    {
        App.Scenes.Add(new SceneObject("reminders", new LocalNotificationsManager()));
        App.RunFrame(0.01f);
        LocalNotificationsManager.Instance.ScheduleQuestNotifications();
        var told = 0;
        // Only the title for new daily quests is counted, so other reminders cannot disturb the
        // number.
        App.Notifying = (_, title, _) =>
            told += title == LocalNotificationsManager.GetTitleText(LocalNotificationsManager.LocalNotificationType.DailyQuestsReady) ? 1 : 0;
        for (var day = 1; day <= 4; day++)
        {
            // A single frame jumps over a whole day. The reminder is then given out, and the six
            // seconds let the game replace the list and plan the next reminder before the count is
            // compared.
            App.RunFrame(86_400);
            App.Reminders.GiveDue(isPlayerAway: true);
            App.RunFor(6);
            Assert.Equal(day, told);
        }
    }

    [Fact]
    public void A_list_from_a_clock_that_was_ahead_keeps_its_quests_and_lasts_a_day()
    {
        var quests = Daily.ToArray();
        // With a stamp 400 days ahead, the list would last about 401 days if the stamp were taken
        // as it is. Validation must bring the remaining time back to a day without drawing new
        // quests.
        Quests.ServerData.dailyQuestsServerData.TimeStamp += 400L * 86_400_000;
        Quests.ValidateTimedQuestsAndSpawnObjects();
        Assert.Equal(quests, Daily);
        Assert.InRange(Quests.QuestsExpiresIn(QuestLifetimeType.Daily).TotalHours, 23.9, 24);
    }

    [Fact]
    public void A_reward_comes_once_however_long_the_server_is_away()
    {
        var quest = Put(QuestLifetimeType.Daily, "daily_FuseItems", 1);
        // Collecting before completion must change nothing.
        Quests.Collect(quest);
        Assert.False(quest.collected);
        Complete(quest);
        Assert.True(Quests.HasCollectableDailyQuest());

        var coins = InventoryOnServer().Balances["CO"];
        // While the exchange fails, two attempts are made. Neither may pay out yet, and together
        // they must not pay twice later.
        Failing.Add("exchange");
        Quests.Collect(quest);
        Quests.Collect(quest);
        App.RunFor(1);
        Assert.Equal(coins, InventoryOnServer().Balances["CO"]);

        Failing.Clear();
        // The three seconds leave time for the pending exchange to get through. The third Collect
        // must then add nothing: the total is 400 more, not 800 or 1200.
        App.RunFor(3);
        Quests.Collect(quest);
        App.RunFor(1);
        Assert.Equal((true, coins + 400), (quest.collected, InventoryOnServer().Balances["CO"]));
        Assert.True(Saved().dailyQuestsServerData.questsServerDatas[^1].collected);
    }

    [Fact]
    public void A_text_that_is_no_record_does_not_keep_anybody_out()
    {
        // This is valid JSON of the wrong shape, a number where an object belongs. The player gets
        // a fresh list of six instead of a failed start.
        Gateway.UpdateUserData(new Dictionary<string, string> { [UserDataKeys.QuestData] = "{ \"dailyQuestsServerData\": 7 }" }, _ => { });
        App.RunFor(0.1f);
        RestartGame();
        Assert.Equal(6, Daily.Count);

        // Two records are spoiled in different ways, by an unknown category and by a definition
        // that does not exist. Only these two are dropped and the gaps are not refilled: 6 - 2 =
        // 4.
        Daily[0].serverData.questCategory = "TellJokes";
        Daily[1].serverData.scriptableId = "gone";
        Gateway.UpdateUserData(Quests.ServerDictionary, _ => { });
        App.RunFor(0.1f);
        RestartGame();
        Assert.Equal(4, Daily.Count);
    }

    [Fact]
    public void Milestones_count_what_others_complete()
    {
        // The drawn quests are deactivated before the lists are cleared, so that they do not go on
        // counting events next to the ones put in below.
        foreach (var quest in Quests.activeQuests.All.ToArray()) quest.Deactivate();
        foreach (var lifetime in Enum.GetValues<QuestLifetimeType>()) Quests.activeQuests[lifetime].Clear();
        // The one that waits for all is heard before the milestone that belongs to them.
        var all = Put(QuestLifetimeType.Weekly, "weekly_CompleteAllDailys", 2);
        var some = Put(QuestLifetimeType.Daily, "daily_CompleteDailys", 2);
        var (fuse, open) = (Put(QuestLifetimeType.Daily, "daily_FuseItems", 1), Put(QuestLifetimeType.Daily, "daily_OpenLootbots", 1));
        // The first event completes "open", whose target is 1, and so gives "some" its first
        // point. The second event must not count "open" again, so "some" stays at 1 of 2.
        LootBotPanel.LootbotOpened.Raise();
        LootBotPanel.LootbotOpened.Raise();
        Assert.Equal((1, 0), (some.currentProgress, all.currentProgress));
        // This is the second completion for "some", which completes in turn. Only then are all
        // dailies done, and "all" gets its point although it heard of "fuse" before "some" did.
        Complete(fuse);
        Assert.Equal((true, 1), (some.completed, all.currentProgress));
        Assert.True(open.completed);
    }

    [Fact]
    public void What_is_reported_in_parts_adds_up()
    {
        var quest = Put(QuestLifetimeType.Daily, "daily_FuseItems", 30);
        // 300 steps of 0.1 make 30, but 0.1 has no exact float value and the sum may miss 30
        // slightly. The quest must complete all the same.
        for (var i = 0; i < 300; i++) quest.UpdateProgress(0.1f);
        Assert.True(quest.completed);
        Assert.InRange(quest.currentProgress, 29.98f, 30.02f);
    }

    [Fact]
    public void The_season_pass_brings_two_more_at_once()
    {
        // The event is raised twice, but the two extra quests come once: 6 + 2 = 8, not 10.
        PlayfabManager.E_PlayerPurchasedPremiumPass.Raise();
        PlayfabManager.E_PlayerPurchasedPremiumPass.Raise();
        Assert.Equal(8, Daily.Count);
    }

    [Fact]
    public void A_kind_with_more_definitions_is_drawn_more_often()
    {
        // One definition in four is of the other type, so about 3/4 of 2000 draws, 1500, should be
        // KillPacks. The band of 100 to either side is some five standard deviations wide, which
        // makes a chance failure very rare.
        Quests.definitions = [Make(TimedQuestType.FuseItems), Make(TimedQuestType.KillPacks), Make(TimedQuestType.KillPacks), Make(TimedQuestType.KillPacks)];
        // Types that are already in the list are not drawn, so it has to be empty first. Drawing
        // alone adds nothing to the list, or the 2000 draws would run out of types.
        Daily.Clear();
        var packs = Enumerable.Range(0, 2000).Count(_ => Quests.GetRandomTimedQuest(QuestLifetimeType.Daily) is TimedQuestKillPacks);
        Assert.InRange(packs, 1400, 1600);
        Put(QuestLifetimeType.Daily, "KillPacks", 1);
        Assert.IsType<TimedQuestFuseItems>(Quests.GetRandomTimedQuest(QuestLifetimeType.Daily));
        Put(QuestLifetimeType.Daily, "FuseItems", 1);
        Assert.Null(Quests.GetRandomTimedQuest(QuestLifetimeType.Daily));

        // The id is the name of the type, which is how Put finds these definitions below.
        static QuestData Make(TimedQuestType type) => new() { Id = $"{type}", timedQuestType = type };
    }

    [Fact]
    public void A_quest_is_tracked_until_its_reward_is_taken()
    {
        // Before the tutorial is completed no quest is tracked at all.
        Gateway.SetTutorialCompleted();
        Daily.Clear();
        var (fuse, open) = (Put(QuestLifetimeType.Daily, "daily_FuseItems", 1), Put(QuestLifetimeType.Daily, "daily_OpenLootbots", 1));
        Quests.TrackQuest(fuse);
        Complete(fuse);
        // Completion alone does not end the tracking, because the reward is still to be collected.
        // After Collect the same call moves on to the other quest.
        Quests.SetTrackedQuest();
        Assert.Same(fuse, Quests.trackedQuest);
        Quests.Collect(fuse);
        Quests.SetTrackedQuest();
        Assert.Same(open, Quests.trackedQuest);
    }

    [Fact]
    public void The_tracked_quest_fits_to_where_the_player_is()
    {
        Quests.activeQuests.weeklyQuests.Clear();
        Daily.Clear();
        var packs = Put(QuestLifetimeType.Daily, "daily_KillPacks", 1);
        var fuse = Put(QuestLifetimeType.Weekly, "weekly_FuseItems", 1);
        var heard = new List<QuestBase?>();
        Quests.SetTrackedQuest();
        Assert.Null(Quests.trackedQuest);
        Gateway.SetTutorialCompleted();
        Quests.E_TrackedQuestChanged += heard.Add;
        Quests.SetTrackedQuest();
        Quests.TrackQuest(fuse);
        Quests.TrackQuest(packs);
        // Although packs was chosen by hand, it gives way to the weekly fuse quest, which fits the
        // base. Listeners hear null between two different quests, so the old one is reported as
        // gone before the new one comes.
        Quests.SetTrackedQuest();
        Assert.Equal([fuse, null, packs, null, fuse], heard);
    }
}
