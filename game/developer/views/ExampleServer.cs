using System.Text.Json;
using _SCRIPTS.PvP;
using Corvane.Server.Contract;

namespace Corvane;

/// <summary>For development: takes the server's place in scenes that are played without a login. What it says comes from the server's own content.</summary>
static class ExampleServer
{
    /// <summary>Nobody answers there, and no server is started for it.</summary>
    const string Nowhere = "http://0.0.0.0:9";

    const int Season = 5;

    static readonly JsonSerializerOptions names = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    /// <summary>Adds what a login would have brought into the game. It comes before the scene: the screens look for it when they are made.</summary>
    public static void StandIn()
    {
        PlayfabManager.ServerAddress = Nowhere;
        var account = new PlayfabManager { HasNoServer = true, newsResult = Read<List<NewsItem>>("news.json") };
        App.Scenes.Add(new SceneObject("Account", new CurrencyManager(), account, new SeasonWatcher(), new TimelineManager(), new DailyLoginRewardManager(),
            new PrizeManager(),
            new PvPManager(), new RankManager(), new PhotonManager(), new SettingsManager()));
        PlayfabManager.CurrentSeasonLBVersion = Season;
        PlayfabManager.PlayerProfile = new("you", "Juniper");
        account._playfabId = "you";
        TimelineManager.Instance.Replace(new());
        DailyLoginRewardManager.Instance.Initialise(new Dictionary<string, UserDataSlot>());
        FillStores();
    }

    static void FillStores()
    {
        var offers = Directory.GetFiles(Path.Combine(App.Options.ContentFolder, "server/catalog")).SelectMany(Read<OrderedDictionary<string, Offer>>);
        PlayfabManager.catalogItems = [.. offers.Select(offer => offer.Value.Describe(offer.Key, ""))];
        PlayfabManager.CreateCatalogDictionary(PlayfabManager.catalogItems);
        foreach (var id in PlayfabManager.STORE_ID_LIST)
            PlayfabManager.StoreDictionary[id] =
                [.. Read<OrderedDictionary<string, OrderedDictionary<string, uint>>>($"stores/{id}.json").Select(item => new StoreItem(item.Key, item.Value))];
        PlayfabManager.Instance.InitializeIAPService();
    }

    static T Read<T>(string file) => JsonSerializer.Deserialize<T>(File.ReadAllText(Path.Combine(App.Options.ContentFolder, "server", file)), names)!;
}
