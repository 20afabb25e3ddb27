using Corvane.Engine.Desktop;
using Corvane.Server;

namespace Corvane.Pictures;

/// <summary>The store, page by page, the offers that it leads to, and the video that pays for some things.</summary>
sealed class StoreSheet : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        var content = new GameContent(Path.Combine(AppContext.BaseDirectory, "content"));
        foreach (var screen in Player.Screens)
        {
            PlayfabManager.CreateCatalogDictionary(content.Catalog.Items);
            foreach (var id in PlayfabManager.STORE_ID_LIST) PlayfabManager.StoreDictionary[id] = content.Stores.Find(id)!.Items;
            Player.Begin(screen);
            if (!PlayfabManager.IsInitialized) App.Scenes.Add(new SceneObject("Account", new PlayfabManager()));
            (CurrencyManager.Instance.Coins, CurrencyManager.Instance.Gems, CurrencyManager.Instance.Energy) = (12480, 320, 43);
            PlayfabManager.Instance.CanAdvertiseForFirstPurchaseExtras = true;
            PlayfabManager.BotOpenData = new() { ["legendary_lootbot"] = 13 };
            PlayfabManager.catalogItems = content.Catalog.Items;
            PlayfabManager.Instance.InitializeIAPService();
            var shop = App.Scenes.FindAll<ShopDisplay>()[0];
            shop.storeList.ForEach(store => store.SetupStore());
            Player.Open(viewName.shopView);
            for (var page = 0; page < shop.contentList.Count; page++)
            {
                shop.MoveContentToPosition(page);
                App.RunFor(1);
                if (Next("page")) yield return Player.Look();
            }
            foreach (var (id, store) in new[] { ("starter_bundle", "VALUE_STORE"), ("legendary_loot_bot_pack", "CHEST_STORE"),
                ("premiumpass_01", "PREMIUM_STORE"), ("coin_pack_3", "COIN_STORE") })
            {
                PurchaseHelper.Instance.SetItem(PlayfabManager.StoreDictionary[store].Find(item => item.ItemId == id), store, addToStack: true,
                    notEnoughCurrency: true);
                App.RunFor(1);
                if (Next("offer")) yield return Player.Look();
            }
            Player.Open(viewName.moonstoneHelperView);
            if (Next("moonstones")) yield return Player.Look();
        }
        Trailer.Play(_ => { });
        for (var shot = 0; shot < 5; shot++)
        {
            App.RunFor(shot == 0 ? 1 : 2.8f);
            if (Next("trailer")) yield return Player.Look();
        }
    }
}
