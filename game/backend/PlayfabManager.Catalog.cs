using Corvane.Models.Playfab;
using Corvane.Server.Contract;

// What can be owned and bought, and what loot is made of.
public sealed partial class PlayfabManager
{
    public const string PremiumPassID = "premiumpass_01";

    public static readonly string[] STORE_ID_LIST =
        ["COIN_STORE", "GEM_STORE", "GENERAL_STORE", "CHEST_STORE", "PREMIUM_STORE", "HIDDEN_STORE", "VEHICLE_STORE", "VALUE_STORE"];

    public static IReadOnlyList<CatalogItem> catalogItems = [];

    /// <summary>The catalog by id. Of two items with one id the first counts.</summary>
    public static Dictionary<string, CatalogItem> CatalogDictionary = [];

    /// <summary>What each store sells, in the order of <see cref="STORE_ID_LIST"/>.</summary>
    public static OrderedDictionary<string, List<StoreItem>> StoreDictionary = [];

    public static RandomResultTables? LootTables;

    public IReadOnlyList<NewsItem>? newsResult;

    /// <summary>The store tile that shows the items with a tag.</summary>
    public Dictionary<string, Template> storeModuleDictionary = StoreTiles.ByKind;

    public Action? GetCatalogSuccess;

    public static bool PlayerHasPremiumPass => HasItem(PremiumPassID);

    public void GetCatalog(Action callback) => AskUntilThere(new ReadCatalog(GameSettingsData.CatalogVersion), items =>
    {
        catalogItems = items;
        CreateCatalogDictionary(items);
        GetCatalogSuccess.Raise();
    }, callback);

    public static void CreateCatalogDictionary(IReadOnlyList<CatalogItem> items) =>
        CatalogDictionary = items.DistinctBy(item => item.ItemId).ToDictionary(item => item.ItemId);

    public static CatalogItem? GetCatalogItemById(string id) => CatalogDictionary.GetValueOrDefault(id);

    public void GetStores(Action callback) => StartRoutine(GetStoresCoroutine(callback));

    public static int GetStoreItemRMPrice(string storeItemId) => (int)CatalogDictionary[storeItemId].Prices[nameof(PlayFabVirtualCurrency.RM)];

    /// <summary>Any of the offers that the stores promote. One that two stores sell counts twice.</summary>
    public static StoreItemWrapper? GetRandomPromotedItem()
    {
        var promoted = (from store in StoreDictionary
                        from item in store.Value
                        where GetCatalogItemById(item.ItemId)?.Tags.Contains("promoted") == true
                        select new StoreItemWrapper(item, store.Key)).ToArray();
        return promoted.Length == 0 ? null : App.Chance.Pick(promoted);
    }

    public string? GetStoreModuleID(CatalogItem item) => item.Tags.Find(storeModuleDictionary.ContainsKey);

    public void GetLootTables(Action callback) =>
        AskUntilThere(CloudScriptRequest("getLootTableData", new GetLootTableData(GameSettingsData.CatalogVersion)), answer =>
    {
        LootTables = answer.Result<RandomResultTables>() ?? LootTables;
        LootManager.Instance.Initialise();
    }, callback);

    public void GetNews() => Ask(new ReadNews(), news => newsResult = news);

    IEnumerator<Wait> GetStoresCoroutine(Action callback)
    {
        foreach (var id in STORE_ID_LIST)
            yield return Wait.For(StartRoutine(MakeAwaitableAPICall(done => GetStore(id, done))));
        callback();
    }

    void GetStore(string id, Action done) =>
        AskUntilThere(new ReadStore(id, GameSettingsData.CatalogVersion), store => StoreDictionary[store.StoreId] = store.Items, done);

    /// <summary>
    /// For what the game can begin without, but not go on: the callback comes after the first try, and others follow until there is an answer.
    /// </summary>
    void AskUntilThere<TAnswer>(IRequest<TAnswer> request, Action<TAnswer> answered, Action? callback, bool writesRecords = false) => Ask(request, answer =>
    {
        answered(answer);
        callback?.Invoke();
    }, () =>
    {
        callback?.Invoke();
        TryLater(() => AskUntilThere(request, answered, null, writesRecords));
    }, writesRecords);
}
