/*
 * Walks through the store and four offers on each of Player.Screens, then plays the trailer once,
 * on the last of those screens. Player.Load has to come first, and BeginInMiddle starts the game
 * for a screen before the shop is looked up in it. Time runs on even where Next skips a picture.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The store, page by page, the offers that it leads to, and the video that pays for some things.</summary>
sealed class StoreSheet : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.BeginInMiddle(screen);
            var shop = App.Scenes.FindAll<ShopDisplay>()[0];
            Player.Open(viewName.shopView);
            // Begins at 1, so the page at index 0 gets no picture. One index picks both the tab
            // and the content, so the two lists must keep the same order.
            for (var page = 1; page < shop.contentList.Count; page++)
            {
                shop.Object.GetBelow<TabMenu>()!.tabButtons[page].OnButtonPressed(changeContent: true);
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
        }
        Trailer.Play(_ => { });
        for (var shot = 0; shot < 5; shot++)
        {
            // The five shots fall at 1, 3.8, 6.6, 9.4 and 12.2 s of the trailer.
            App.RunFor(shot == 0 ? 1 : 2.8f);
            if (Next("trailer")) yield return Player.Look();
        }
    }
}
