/*
 * Follows an operation from the hub to its results for each screen, then shows news and progress
 * once for a player with an account. Managers are filled by hand before the views that show their
 * data are opened or refreshed. The account part comes after the loop and carries on from the
 * state of the last screen. Next decides on the pictures, while the steps between them run
 * regardless.
 */
using Corvane.Engine.Desktop;
using Corvane.Models;
using Corvane.Server.Contract;

namespace Corvane.Pictures;

/// <summary>The way into an operation and its results, and the menus of the hub, for somebody who has won three operations.</summary>
sealed class OperationScreens : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.Begin(screen);
            // The loop comes by here once for each screen, and the check keeps a second settings
            // manager from being added.
            if (!SettingsManager.IsInitialized) App.Scenes.Add(new SceneObject("Settings", new SettingsManager()));
            OperationManager.Instance.serverData.OperationDatas =
                [new(1, completed: true, rewardCollected: true), new(10, completed: true, rewardCollected: true),
                    new(20, completed: true, rewardCollected: true)];
            (CurrencyManager.Instance.Coins, CurrencyManager.Instance.Gems, CurrencyManager.Instance.Energy) = (12480, 320, 43);
            if (Next("main view")) yield return Player.Look();
            Player.Open(viewName.riftEntryView);
            App.RunFor(0.5f);
            if (Next("operations")) yield return Player.Look();
            // Entry 30 must exist in the display's modDict, as the indexer throws for a missing
            // key if this is a standard dictionary.
            App.Scenes.FindAll<RiftEntryDisplay>()[0].modDict[30].OnEnterPressed();
            App.RunFor(1);
            if (Next("operation")) yield return Player.Look();

            Player.Open(viewName.riftCompletedView);
            // The current operation is set before Show, so the results view can already read it.
            RiftManager.Instance.CurrentOperationData = App.Definitions.Find<FloorData>("ember_works");
            var statistics = new OperationStatistics { EnemiesKilled = 184, TimeTaken = new TimeSpan(0, 11, 42), Level = 30, Completed = true };
            // Takes indices 3, 44, 85 and so on, at most seven. Odd indices count 2 and even ones
            // 1, so the list shows single and multiple finds.
            foreach (var (i, item) in DataStore.EquippableLookup.itemDataList.Index().Where(item => item.Index % 41 == 3).Take(7))
                statistics.CollectedItems[item] = 1 + i % 2;
            statistics.CollectedItems[App.Definitions.Find<VirtualCurrencyData>("CO")!] = 860;
            statistics.CollectedItems[DataStore.LootBotLookup.itemDataList[2]] = 1;
            RiftCompletedView.Instance.Show(statistics, null);
            App.RunFor(1);
            if (Next("completed")) yield return Player.Look();

            Player.Open(viewName.fullMenuView);
            if (Next("menu")) yield return Player.Look();
            Player.Open(viewName.settingsView);
            if (Next("settings")) yield return Player.Look();
        }

        // The last one has an account too, whose server is away.
        var account = new PlayfabManager();
        App.Scenes.Add(new SceneObject("Account", account));
        App.RunFor(0.1f);
        // The same id opens the fifth leaderboard entry below, which reads Pilot 159 with 60 - 4 *
        // 3 = 48.
        account._playfabId = "4";
        account.newsResult = [new("The rifts are open",
            "Six operations wait behind the old gate. Bring a friend, a full clip and something to carry the loot in.", App.Time.Utc),
            new("Old Goldie is back in town", "Every twentieth legendary loot bot now holds a legendary item for certain. Keep count, she does.",
                App.Time.Utc.AddDays(-9))];
        account.riftLeaderboardAroundPlayer =
            new([.. Enumerable.Range(0, 10).Select(i => new LeaderboardEntry($"{i}", $"Pilot {i * 37 + 11}", i, 60 - i * 3))], 1, null);
        Player.Open(viewName.newsView);
        if (Next("news")) yield return Player.Look();
        Player.Open(viewName.riftCompletedView);
        // Empty statistics are enough here, since the picture is of what follows ProgressClicked,
        // eight seconds on.
        RiftCompletedView.Instance.Show(new OperationStatistics(), null);
        RiftCompletedView.Instance.ProgressClicked();
        App.RunFor(8);
        if (Next("progress")) yield return Player.Look();
    }
}
