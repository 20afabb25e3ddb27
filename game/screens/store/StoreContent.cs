using Corvane.Server.Contract;

/// <summary>What one store of the server sells, a tile for each offer. The tags of a thing choose its kind of tile.</summary>
public class StoreContent(string playfabStoreID) : Component
{
    const string PlainTile = "single_item";

    public readonly string playfabStoreID = playfabStoreID;
    public List<StoreItem> storeItems = [];
    public List<StoreModule> ModuleList = [];

    /// <summary>Where the tiles stand.</summary>
    public SceneObject parentTransform = null!;

    public virtual void SetupStore()
    {
        foreach (var old in ModuleList) old.Object.Destroy();
        (storeItems, ModuleList) = (PlayfabManager.StoreDictionary.GetValueOrDefault(playfabStoreID) ?? [], []);
        foreach (var item in storeItems)
        {
            if (FindTemplate(item) is not { } template) continue;
            var tile = template.Create(parentTransform).Get<StoreModule>()!;
            tile.Setup(item, playfabStoreID, StoreLocation.SHOP);
            ModuleList.Add(tile);
        }
    }

    public virtual void OnModulesShown()
    {
        // What is for sale may have come since.
        if (ModuleList.Count == 0) SetupStore();
        ModuleList.ForEach(tile => tile.OnShow());
    }

    public virtual void OnModulesHidden() => ModuleList.ForEach(tile => tile.OnHide());
    public virtual void RefreshModules() => ModuleList.ForEach(tile => tile.OnRefresh());

    protected override void OnStart()
    {
        App.Texts.LanguageChanged += SetupStore;
        SetupStore();
    }

    protected override void OnDestroyed() => App.Texts.LanguageChanged -= SetupStore;

    /// <summary>Nothing for what no tile can show.</summary>
    static Template? FindTemplate(StoreItem item)
    {
        if (PlayfabManager.GetCatalogItemById(item.ItemId) is not { } thing || PlayfabManager.Instance.OrNone() is not { } account) return null;
        var kind = thing.Tags.Count == 0 ? PlainTile : account.GetStoreModuleID(thing);
        return kind is null ? null : account.storeModuleDictionary.GetValueOrDefault(kind);
    }
}
