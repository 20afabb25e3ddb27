using Corvane.Engine.Desktop;
using Corvane.Server;
using Corvane.Server.Contract;

namespace Corvane.Pictures;

/// <summary>Seasons, boards, reward tracks and new levels of somebody who has been here before.</summary>
sealed class SeasonScreens : Sheet
{
    const int Season = 5;

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        PlayfabManager.CreateCatalogDictionary(new GameContent(Path.Combine(AppContext.BaseDirectory, "content")).Catalog.Items);
        foreach (var screen in Player.Screens)
        {
            Player.Begin(screen);
            Fill();
            Player.Open(viewName.mainView);
            if (Next("hub")) yield return Player.Look();
            Player.Open(viewName.seasonInfoView);
            if (Next("season")) yield return Player.Look();
            Turn<SeasonInfoPanel>();
            if (Next("badges")) yield return Player.Look();
            Player.Open(viewName.riftLeaderboardView);
            if (Next("board")) yield return Player.Look();
            Find<RiftLeaderboardDisplay>().riftLeaderboard.TogglePrizeAndEntries();
            App.RunFor(0.5f);
            if (Next("prizes of the board")) yield return Player.Look();
            Player.Open(viewName.leaderboardPrizesView);
            if (Next("chests")) yield return Player.Look();
            Player.Open(viewName.timelineView);
            App.RunFor(1.5f);
            if (Next("season track")) yield return Player.Look();
            Turn<TimelinePanel>();
            if (Next("hero track")) yield return Player.Look();

            Player.Open(viewName.inventoryView);
            HeroManager.Instance.AddXP(3000);
            PlayerManager.Instance.AddSeasonXP(9000);
            foreach (var page in (string[])["hero level", "season level"])
            {
                App.RunFor(3);
                if (Next(page)) yield return Player.Look();
                Find<LevelUpScreen>().Advance();
            }
            App.RunFor(1);
            Player.Open(viewName.newSeasonView);
            if (Next("new season rises")) yield return Player.Look();
            App.RunFor(2);
            if (Next("new season")) yield return Player.Look();
        }
    }

    static T Find<T>() where T : class => App.Scenes.FindAll<T>()[0];

    /// <summary>Opens the second page of a screen.</summary>
    static void Turn<T>() where T : Component
    {
        Find<T>().Object.GetBelow<TabMenu>()!.tabButtons[1].OnButtonPressed(changeContent: true);
        App.RunFor(2);
    }

    static void Fill()
    {
        if (!PlayfabManager.IsInitialized) App.Scenes.Add(new SceneObject("Account", new PlayfabManager(), new SeasonWatcher(), new TimelineManager()));
        App.RunFor(0.1f);
        var account = PlayfabManager.Instance;
        account._playfabId = "4";
        PlayfabManager.CurrentSeasonLBVersion = Season;
        CurrencyManager.Instance.Trophies = 265;
        PlayfabManager.StoreDictionary["PREMIUM_STORE"] = [new(PlayfabManager.PremiumPassID, new() { ["RM"] = 999 })];
        TimelineManager.Instance.Replace(new());
        foreach (var claim in TimelineManager.Instance.serverData.paragonRewards.Take(10)) claim.standardCollected = true;
        account.riftLeaderboardTop100 = account.riftLeaderboardAroundPlayer = account.seasonLeaderboardTopTen = account.seasonLeaderboardAroundPlayer =
            new([.. Enumerable.Range(0, 12).Select(i => new LeaderboardEntry($"{i}", $"Pilot {i * 37 + 11}", i, 1260 - i * 87))], Season,
                App.Time.Utc.AddDays(12.3));
        PlayerManager.Instance.LocalPlayer.PlayerSeasonData = new()
        {
            currentSeasonVersion = Season,
            seasonHistory = [new() { SeasonVersion = Season, HighestPlayerLevel = 64, HighestRiftLevel = 48 },
                new() { SeasonVersion = 4, HighestPlayerLevel = 102, HighestRiftLevel = 60 },
                new() { SeasonVersion = 2, HighestPlayerLevel = 30, RewardCollected = true }],
        };
        PlayfabManager.InventoryItems =
        [
            new() { ItemId = "lbBadge_season_top_10", ItemClass = "LbBadge", RemainingUses = 2 },
            new() { ItemId = "lbBadge_operation_top_1", ItemClass = "LbBadge", RemainingUses = 1 },
            new() { ItemId = "prize_operation_top_3", ItemClass = "LeaderboardResultPrize", RemainingUses = 1 },
            new() { ItemId = "prize_season_top_100", ItemClass = "LeaderboardResultPrize", RemainingUses = 1 },
        ];
    }
}
