using Corvane.Engine.Desktop;
using Corvane.Server.Contract;

namespace Corvane.Pictures;

/// <summary>Seasons, boards and reward tracks of somebody who has been here before.</summary>
sealed class SeasonScreens : Sheet
{
    const int Season = 5;

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.Begin(screen);
            Fill();
            foreach (var view in (viewName[])[viewName.seasonInfoView, viewName.riftLeaderboardView])
            {
                Player.Open(view);
                App.RunFor(0.5f);
                yield return Player.Look();
            }
            App.Scenes.FindAll<RiftLeaderboardDisplay>()[0].riftLeaderboard.TogglePrizeAndEntries();
            App.RunFor(0.5f);
            yield return Player.Look();
            Player.Open(viewName.leaderboardPrizesView);
            yield return Player.Look();
            Player.Open(viewName.timelineView);
            App.RunFor(1.5f);
            yield return Player.Look();
            App.Scenes.FindAll<TimelinePanel>()[0].Object.GetBelow<TabMenu>()!.tabButtons[1].OnButtonPressed(changeContent: true);
            App.RunFor(2);
            yield return Player.Look();
            Player.Open(viewName.inventoryView);
            HeroManager.Instance.AddXP(3000);
            PlayerManager.Instance.AddSeasonXP(9000);
            App.RunFor(2);
            yield return Player.Look();
            App.Scenes.FindAll<LevelUpScreen>()[0].Advance();
            App.RunFor(2.5f);
            yield return Player.Look();
            App.Scenes.FindAll<LevelUpScreen>()[0].Advance();
            App.RunFor(1);
            Player.Open(viewName.newSeasonView);
            yield return Player.Look();
            App.RunFor(2);
            yield return Player.Look();
        }
    }

    static void Fill()
    {
        if (!PlayfabManager.IsInitialized) App.Scenes.Add(new SceneObject("Account", new PlayfabManager(), new SeasonWatcher(), new TimelineManager()));
        App.RunFor(0.1f);
        var account = PlayfabManager.Instance;
        account._playfabId = "4";
        PlayfabManager.CurrentSeasonLBVersion = Season;
        CurrencyManager.Instance.Trophies = 265;
        TimelineManager.Instance.Replace(new());
        foreach (var claim in TimelineManager.Instance.serverData.paragonRewards.Take(10)) claim.standardCollected = true;
        account.riftLeaderboardTop100 = account.riftLeaderboardAroundPlayer = account.seasonLeaderboardTopTen = account.seasonLeaderboardAroundPlayer =
            new([.. Enumerable.Range(0, 12).Select(i => new LeaderboardEntry($"{i}", $"Pilot {i * 37 + 11}", i, 1260 - i * 87))], Season, App.Time.Utc.AddDays(12.3));
        PlayerManager.Instance.LocalPlayer.PlayerSeasonData = new()
        {
            currentSeasonVersion = Season,
            seasonHistory = [new() { SeasonVersion = Season, HighestPlayerLevel = 64, HighestRiftLevel = 48 }, new() { SeasonVersion = 4, HighestPlayerLevel = 102, HighestRiftLevel = 60 }, new() { SeasonVersion = 2, HighestPlayerLevel = 30, RewardCollected = true }],
        };
        PlayfabManager.CreateCatalogDictionary([.. from board in (string[])["operation", "season", "arena"] from place in LeaderboardKind.Brackets select Chest($"prize_{board}_top_{place}", $"lbBadge_{board}_top_{place}")]);
        PlayfabManager.InventoryItems =
        [
            new() { ItemId = "lbBadge_season_top_10", ItemClass = "LbBadge", RemainingUses = 2 }, new() { ItemId = "lbBadge_operation_top_1", ItemClass = "LbBadge", RemainingUses = 1 },
            new() { ItemId = "prize_operation_top_3", ItemClass = "LeaderboardResultPrize", RemainingUses = 1 }, new() { ItemId = "prize_season_top_100", ItemClass = "LeaderboardResultPrize", RemainingUses = 1 },
        ];
    }

    static CatalogItem Chest(string id, string badge) => new() { ItemId = id, ItemClass = "LeaderboardResultPrize", Container = new([badge, "legendary_lootbot", "epic_lootbot", "epic_lootbot"], new() { ["SD"] = 200, ["CO"] = 10000 }) };
}
