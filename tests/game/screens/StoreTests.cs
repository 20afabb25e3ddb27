/*
 * Plays purchases through the store tiles and the offer box, and compares what the player sees
 * with what the server has booked. The constructor starts the game and shows the main view; Offer
 * then puts a store item into the box, and Buy presses its button and claims the prizes. A request
 * named in Unanswered is carried out but its reply is lost, while one named in Failing is not
 * carried out. Both sets are changed in the middle of a test to let the server recover. The player
 * begins with 50 gems, which the expected balances build on.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

/// <summary>Buys in the store and in the offer box, from the real server.</summary>
public sealed class StoreTests : BackendTest
{
    public StoreTests()
    {
        StartGame();
        ShowScreens();
    }

    static void ShowScreens()
    {
        // Set before any view opens, or the box could add a welcome offer of its own to the stack
        // that the tests count.
        PurchaseHelper.hasShownWelcomeOffer = true;
        App.Scenes.Add(GameCanvas.Template.Build());
        Views.ChangeView(viewName.mainView);
        App.RunFor(0.5f);
    }

    static ViewManager Views => ViewManager.instance;
    static PurchaseHelper Offers => PurchaseHelper.Instance;
    static viewName View => Views.CurrentView!.name;

    /// <summary>
    /// Searches the stores of the first shop display, whether or not the shop is the current view.
    /// First throws when no tile sells the id, so a missing tile fails the test here.
    /// </summary>
    static StoreModule TileOf(string id) =>
        App.Scenes.FindAll<ShopDisplay>()[0].storeList.SelectMany(store => store.ModuleList).First(tile => tile.playfabItemID == id);

    static void Give(string currency, int amount)
    {
        Currency.AddCurrency(currency, amount, "", instantPush: true, logAnalytics: false);
        App.RunFor(0.2f);
    }

    /// <summary>Much time, in long frames.</summary>
    static void RunFor(int seconds)
    {
        // Ten frames of 0.1 seconds make a second, so RunFor(20) runs 200 frames and gives the
        // game that many chances to ask again.
        for (var i = 0; i < seconds * 10; i++) App.RunFrame(0.1f);
    }

    static void Offer(string id, string store)
    {
        // The store must have been loaded, since the dictionary throws on an unknown name. With
        // addToStack the item lies on top of what the box already holds, and storeItemStack shows
        // how many are left.
        Offers.SetItem(PlayfabManager.StoreDictionary[store].Find(item => item.ItemId == id), store, addToStack: true, notEnoughCurrency: false);
        App.RunFor(0.5f);
    }

    /// <summary>Presses the buy button, and taps through what comes of it.</summary>
    static void Buy(StoreModule? tile = null)
    {
        (tile ?? Offers.currentModule!).OnBuyButtonPress();
        App.RunFor(3);
        // Claims one prize a second until the prize view is gone. The limit of twelve keeps a view
        // that does not close from hanging the test; the check of View that follows then fails.
        for (var i = 0; i < 12 && View == viewName.prizeView; i++)
        {
            App.RunFor(1);
            PrizeManager.Instance.PrizeViewController!.OnClaimButtonPress();
        }
        App.RunFor(1);
    }

    [Fact]
    public void A_tile_of_the_store_leads_to_the_box_that_sells_what_is_missing_first()
    {
        Views.ChangeView(viewName.shopView);
        App.RunFor(0.5f);
        // Pressing a tile buys nothing yet: it opens the box with this one item and no message.
        TileOf("rare_loot_bot_pack").OnBuyButtonPress();
        App.RunFor(0.5f);
        Assert.Equal((viewName.purchaseHelperView, 1, ""), (View, Offers.storeItemStack.Count, Offers.displayMessage.Text));

        // The pack costs 90 gems and the player has 50, so this press charges nothing and puts a
        // gem pack that covers the missing 40 on top.
        Offers.OnBuyButtonPress();
        App.RunFor(0.5f);
        Assert.Equal(("gem_pack_1", "Would you like a top up?"), (Offers.currentModule!.playfabItemID, Offers.displayMessage.Text));
        Assert.Equal((true, "Gems: you need 40 more"), (Offers.shortage.IsShown, Offers.shortage.Text));
        // Buys the gems. The box must then return to the pack below, without a shortage: 50 + 120
        // = 170.
        Buy();
        Assert.False(Offers.shortage.IsShown);
        // The first gems are a fifth more.
        Assert.Equal((170, "rare_loot_bot_pack", viewName.purchaseHelperView), (Currency.LocalGems, Offers.currentModule!.playfabItemID, View));
        // The extra belongs to the first purchase of gems, so it must not be advertised from here
        // on.
        Assert.False(Gateway.CanAdvertiseForFirstPurchaseExtras);
        // Now the pack itself can be paid: 170 - 90 = 80. The stack is empty afterwards, which
        // leads back to the shop where the tile was pressed.
        Buy();
        Assert.Equal((80, 3, viewName.shopView), (Currency.LocalGems, PlayfabManager.GetConsumableItemCount("rare_lootbot"), View));
    }

    [Fact]
    public void The_first_gems_are_offered_and_revealed_with_what_the_tile_has_promised_on_top()
    {
        // The order matters: the first round uses up the extra, so the second has to promise and
        // reveal the plain 100.
        foreach (var (offer, amount) in ((string, int)[])[("100 +20", 120), ("100", 100)])
        {
            Offer("gem_pack_1", "GEM_STORE");
            Assert.Equal(offer, Offers.chestModule.amountLabel.Text);
            // Buy would claim the prize at once, so the button is pressed directly to read the
            // quantity while the prize view is still open.
            Offers.OnBuyButtonPress();
            App.RunFor(4);
            Assert.Equal($"x {amount}", PrizeManager.Instance.PrizeViewController!._prizeQuantity.Text);
            PrizeManager.Instance.PrizeViewController.OnClaimButtonPress();
            App.RunFor(2);
        }
    }

    [Theory]
    [InlineData(nameof(BuyItem), true)]
    [InlineData(nameof(BuyItem), false)]
    public void A_purchase_without_an_answer_is_charged_once_or_not_at_all(string request, bool arrives)
    {
        // The energy pack costs 20 gems, so 30 on the server means charged once and 50 means not
        // charged.
        Offer("energy_pack_1", "GENERAL_STORE");
        var tile = Offers.currentModule!;
        (arrives ? Unanswered : Failing).Add(request);
        tile.OnBuyButtonPress();
        App.RunFor(1);
        // The button is locked while the purchase is open, so a second press cannot start another
        // one.
        Assert.False(tile.buyButton.IsInteractive);
        // From here a repeated request gets its answer. In the other case the request goes on
        // failing until the game gives up.
        if (arrives) Unanswered.Clear();
        RunFor(20);
        Assert.Equal((arrives ? viewName.prizeView : viewName.purchaseHelperView, arrives ? 30 : 50), (View, InventoryOnServer().Balances["SD"]));
        // After a failure the button must work again, or the player could not retry.
        Assert.Equal(!arrives, tile.buyButton.IsInteractive);
    }

    /// <summary>A request waits for its answer longer than the game goes on asking.</summary>
    [Fact]
    public void A_server_that_hangs_is_asked_once_more_before_a_purchase_has_failed()
    {
        Offer("energy_pack_1", "GENERAL_STORE");
        Unanswered.Add(nameof(BuyItem));
        Offers.OnBuyButtonPress();
        // A single frame of twenty seconds uses up the time for asking while the first request
        // still hangs. Many short frames would let the game ask in between and miss this case.
        App.RunFrame(20);
        Unanswered.Clear();
        RunFor(6);
        Assert.Equal((viewName.prizeView, 30), (View, InventoryOnServer().Balances["SD"]));
    }

    /// <summary>The game itself says "Please try again", and the player closes the box and opens it anew.</summary>
    [Theory]
    [InlineData("energy_pack_1", "GENERAL_STORE", nameof(BuyItem), 30)]
    [InlineData("gem_pack_1", "GEM_STORE", nameof(RedeemPurchase), 170)]
    public void Who_tries_again_as_told_pays_once(string id, string store, string request, int gems)
    {
        Offer(id, store);
        Unanswered.Add(request);
        Offers.OnBuyButtonPress();
        RunFor(20);
        // The box is still open as after a failure, yet the server has booked the purchase: 50 -
        // 20 = 30 for the energy, 50 + 120 = 170 for the gems. The game's own count must already
        // agree.
        Assert.Equal((viewName.purchaseHelperView, gems, gems), (View, Currency.LocalGems, InventoryOnServer().Balances["SD"]));
        Unanswered.Clear();
        Views.GoToPreviousView();
        App.RunFor(1);

        // The retry has to be recognised as the same purchase: it brings the prize, and the
        // balance stays as it was.
        Offer(id, store);
        Buy();
        Assert.Equal((viewName.mainView, gems), (View, InventoryOnServer().Balances["SD"]));
        // Once the prize has been handed over, buying the same item is a new purchase, so the
        // balance must move this time.
        Offer(id, store);
        Buy();
        Assert.NotEqual(gems, InventoryOnServer().Balances["SD"]);
    }

    /// <summary>A server that does not answer a purchase seldom answers the question for the inventory right after it.</summary>
    [Theory]
    [InlineData("energy_pack_1", "GENERAL_STORE", nameof(BuyItem), 30)]
    [InlineData("gem_pack_1", "GEM_STORE", nameof(RedeemPurchase), 170)]
    public void What_was_paid_without_an_answer_shows_as_soon_as_the_server_answers_again(string id, string store, string request, int gems)
    {
        Offer(id, store);
        // With the inventory unanswered too, the game cannot learn the new balance while the
        // server is silent.
        Unanswered.UnionWith([request, nameof(ReadInventory)]);
        Offers.OnBuyButtonPress();
        RunFor(20);
        Assert.Equal(viewName.purchaseHelperView, View);
        Unanswered.Clear();
        // Nothing is pressed here. The game has to ask for the inventory again by itself within
        // these seconds.
        RunFor(4);
        Assert.Equal(gems, Currency.LocalGems);
    }

    /// <summary>Told as failed, it would be paid all the same.</summary>
    [Fact]
    public void A_purchase_that_loses_the_connection_is_answered_when_it_is_back()
    {
        Offer("energy_pack_1", "GENERAL_STORE");
        Unanswered.Add(nameof(BuyItem));
        Offers.OnBuyButtonPress();
        App.RunFor(1);
        // The connection is lost while the purchase is still open, and the waiting time that
        // follows must not turn it into a failure.
        Views.ShowReconnectingView();
        RunFor(20);
        Unanswered.Clear();
        RunFor(4);
        var result = ProcessingOverlay.Instance.resultMessageText;
        // The result text has a scale of zero and so cannot be seen: the outcome is held back for
        // as long as the reconnecting view is up.
        Assert.Equal((viewName.ProcessingView, default), (View, result.Place.LocalScale));
        Views.HideReconnectingView();
        // Long enough for the text to grow to full size, and short enough to read it before the
        // prize view takes over.
        App.RunFor(0.5f);
        Assert.Equal(("Purchase successful", Vector3.One), (result.Text, result.Place.LocalScale));
        RunFor(2);
        Assert.Equal((viewName.prizeView, 30), (View, InventoryOnServer().Balances["SD"]));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_season_pass_that_was_told_as_failed_is_there_with_all_it_brings_or_is_not_bought_later(bool arrives)
    {
        Gateway.SetTutorialCompleted();
        Offer("premiumpass_01", "PREMIUM_STORE");
        (arrives ? Unanswered : Failing).Add(nameof(RedeemPurchase));
        // The call that marks the season as premium gets no answer either, so it has to be
        // repeated once the server is back.
        Unanswered.Add("updateCurrentSeasonAsPremium");
        Offers.OnBuyButtonPress();
        RunFor(20);
        // The box stays open in both cases, but a pass that the server has booked must already
        // count as owned.
        Assert.Equal((viewName.purchaseHelperView, arrives), (View, PlayfabManager.PlayerHasPremiumPass));
        Assert.Equal(arrives, TakeSent().Any(sent => sent.StartsWith("updateCurrentSeasonAsPremium", StringComparison.Ordinal)));
        Unanswered.Clear();
        // A purchase that never reached the server must not be carried out now that requests
        // succeed again.
        Failing.Clear();
        RunFor(3);
        // A missing season history counts as having no pass.
        Assert.Equal(arrives, PlayerManager.Instance.LocalPlayer.GetCurrentSeasonHistory()?.HasPremiumPass == true);
        RestartGame();
        App.RunFor(1);
        // Counted on the server after a new login, where a late repeat would show as a second
        // pass, or as one that nobody was told of.
        Assert.Equal(arrives ? 1 : 0, InventoryOnServer().Items.Count(item => item.ItemId == "premiumpass_01"));
    }

    [Fact]
    public void A_purchase_for_money_that_the_game_did_not_live_to_see_arrives_with_the_next_login()
    {
        Gateway.SetTutorialCompleted();
        Offer("premiumpass_01", "PREMIUM_STORE");
        Unanswered.Add(nameof(RedeemPurchase));
        Offers.OnBuyButtonPress();
        App.RunFor(1);
        // The answers come back before the restart, so that the login itself can succeed.
        Unanswered.Clear();
        // Empties the record of sent calls, so the check at the end sees what the restarted game
        // sends.
        TakeSent();
        RestartGame();
        App.RunFor(1);
        Assert.True(PlayfabManager.PlayerHasPremiumPass);
        Assert.Single(PlayfabManager.InventoryItems, item => item.ItemId == "premiumpass_01");
        Assert.Contains(TakeSent(), sent => sent.StartsWith("updateCurrentSeasonAsPremium", StringComparison.Ordinal));
    }

    [Fact]
    public void Whoever_ends_a_hanging_game_and_buys_the_same_again_pays_once()
    {
        Offer("gem_pack_1", "GEM_STORE");
        // Stays in force across the restart, so the purchase made after it hangs as well until the
        // set is cleared.
        Unanswered.Add(nameof(RedeemPurchase));
        Offers.OnBuyButtonPress();
        App.RunFor(1);
        RestartGame();
        ShowScreens();
        Offer("gem_pack_1", "GEM_STORE");
        Offers.OnBuyButtonPress();
        App.RunFor(1);
        Unanswered.Clear();
        RunFor(6);
        // 50 + 120 = 170 is one first pack. A second one booked beside it would have added another
        // 100.
        Assert.Equal((viewName.prizeView, 170), (View, InventoryOnServer().Balances["SD"]));
    }

    [Fact]
    public void Ten_legendary_bots_in_the_banner_count_as_the_offer()
    {
        Give("SD", 2000);
        Offer("legendary_loot_bot_pack", "CHEST_STORE");
        // The tile of the banner is passed in, because Buy would otherwise press the module that
        // the box shows as current.
        Buy(Offers.bannerModule.bundleModule);
        // Buying through the banner has to take the offer off the stack too, or the box would stay
        // open with something already bought.
        Assert.Equal((10, viewName.mainView, 0), (PlayfabManager.GetConsumableItemCount("legendary_lootbot"), View, Offers.storeItemStack.Count));
    }

    /// <summary>
    /// The badge gives the change from the usual price in whole percent: 75 against 100 is -25%,
    /// and a dearer price has no plus sign. The row with 80 expects exactly -19%, so code that
    /// rounds to -20% fails here. An equal price, or a usual price of 0 that cannot be divided by,
    /// gives no badge.
    /// </summary>
    [Theory]
    [InlineData(75u, 100u, "-25%")]
    [InlineData(80u, 100u, "-19%")]
    [InlineData(120u, 100u, "20%")]
    [InlineData(100u, 100u, null)]
    [InlineData(100u, 0u, null)]
    public void A_discount_is_measured_against_the_usual_price(uint price, uint usual, string? badge) =>
        Assert.Equal(badge, StoreModule.DescribeDiscount(price, usual));

    [Fact]
    public void A_shop_that_was_empty_after_the_login_fills_when_the_server_answers()
    {
        // Takes away the stores loaded by the first login; with ReadStore failing, the restart
        // cannot fill them again.
        PlayfabManager.StoreDictionary.Clear();
        Failing.Add("ReadStore");
        RestartGame();
        ShowScreens();
        Failing.Clear();
        // The shop is not open yet, so the stores must be fetched without the player doing
        // anything.
        RunFor(2);
        Views.ChangeView(viewName.shopView);
        App.RunFor(0.5f);
        Assert.True(TileOf("pet_nova").buyButton.Object.IsActive);
    }

    [Fact]
    public void Limits_and_levels_keep_the_button_away()
    {
        var pet = TileOf("pet_nova");
        Assert.Equal(("0/3", true), (pet.limitText.Text, pet.buyButton.Object.IsActive));
        // These calls go straight to the server, past the game, so the limit text cannot change
        // until the inventory is read again below.
        for (var i = 0; i < 3; i++) Call("addCatalogItem", new { itemId = "pet_nova", GameSettingsData.CatalogVersion });
        Gateway.GetUserInventory();
        App.RunFor(0.1f);
        Assert.Equal(("3/3", false), (pet.limitText.Text, pet.buyButton.Object.IsActive));

        pet.catalogItem = pet.catalogItem! with { CustomData = """{"level":"10"}""" };
        // The tile works out its lock from the catalog item when this is called, so it has to
        // follow the change of CustomData.
        pet.SetLevelState();
        Assert.Equal((false, "Level 10", false), (pet.lockedOverlay.IsHidden, pet.levelLockText.Text, pet.buyButton.Object.IsActive));
    }

    /// <summary>
    /// The pack must hold more than is missing: for 299 the pack of 300 will do, for 300 it takes
    /// the one of 1000. For 5000 no pack is larger, so the box stays closed.
    /// </summary>
    [Theory]
    [InlineData(500, "thousand")]
    [InlineData(300, "thousand")]
    [InlineData(299, "hundreds")]
    [InlineData(5000, null)]
    public void The_smallest_pack_that_more_than_covers_the_lack_is_offered(int amountShort, string? offered)
    {
        (string Id, uint Coins)[] packs = [("thousands", 5000), ("thousand", 1000), ("hundreds", 300)];
        // The packs go from large to small, so taking the first that covers the amount would give
        // the wrong one. The store names what is for sale, and the coins in each are read from the
        // catalog entries below.
        PlayfabManager.StoreDictionary["COIN_STORE"] = [.. packs.Select(pack => new StoreItem(pack.Id, new() { ["SD"] = 1 }))];
        foreach (var (id, coins) in packs)
            PlayfabManager.CatalogDictionary[id] = new CatalogItem { ItemId = id, ItemClass = "", Prices = new() { ["SD"] = 1 },
                Bundle = new([], new() { ["CO"] = coins }) };
        Offers.Setup(amountShort, "CO");
        App.RunFor(0.5f);
        Assert.Equal((offered is null ? viewName.mainView : viewName.purchaseHelperView, offered),
            (View, offered is null ? null : Offers.currentModule!.playfabItemID));
    }

    /// <summary>
    /// The first pack still covers 8 sapphite but not 9, which moves the offer to the second. No
    /// pack is offered for starcore, so the box stays closed.
    /// </summary>
    [Theory]
    [InlineData("sapphite", 8, "material_pack_1")]
    [InlineData("sapphite", 9, "material_pack_2")]
    [InlineData("metal", 500, "material_pack_1")]
    [InlineData("starcore", 1, null)]
    public void Missing_materials_are_offered_in_the_smallest_pack_that_covers_them_or_the_largest(string material, int amountShort, string? offered)
    {
        Offers.Setup(material, amountShort);
        App.RunFor(0.5f);
        Assert.Equal((offered is null ? viewName.mainView : viewName.purchaseHelperView, offered),
            (View, offered is null ? null : Offers.currentModule!.playfabItemID));
    }

    /// <summary>The most that the game ever asks for at once: a run, the last rank of the dearest vehicle.</summary>
    [Theory]
    [InlineData("EN", 20, "energy_pack_1")]
    [InlineData("CO", 130_000, "coin_pack_5")]
    public void Whatever_the_game_charges_there_is_a_pack_for_it(string currency, int price, string offered)
    {
        // Uses the stores as the server delivers them, so a change to the packs or their contents
        // can fail this test.
        Offers.Setup(price, currency);
        App.RunFor(0.5f);
        Assert.Equal(offered, Offers.currentModule!.playfabItemID);
    }

    [Theory]
    [InlineData(true, viewName.purchaseHelperView)]
    [InlineData(false, viewName.mainView)]
    public void Only_a_box_that_opens_for_nothing_else_has_a_welcome(bool isPromoted, viewName view)
    {
        // Undoes what ShowScreens has set, so the welcome is still due when the box first opens.
        PurchaseHelper.hasShownWelcomeOffer = false;
        Offer("coin_pack_1", "COIN_STORE");
        // The box was opened for a certain item, so the stack holds that one alone, and the
        // welcome has to wait for a later opening.
        Assert.Equal(("coin_pack_1", 1), (Offers.currentModule!.playfabItemID, Offers.storeItemStack.Count));
        Views.GoToPreviousView();
        App.RunFor(0.5f);

        // The welcome comes from this store. Without it the box has nothing to show and must
        // return to the main view by itself.
        if (!isPromoted) PlayfabManager.StoreDictionary.Remove("VALUE_STORE");
        Views.ChangeView(viewName.purchaseHelperView);
        App.RunFor(1);
        Assert.Equal((view, isPromoted ? 1 : 0), (View, Offers.storeItemStack.Count));
    }

    [Fact]
    public void An_offer_that_is_left_changes_nothing_below_it()
    {
        Views.ChangeView(viewName.shopView);
        App.RunFor(0.5f);
        // The shop stays visible under the information view, which gives three layers once the
        // offer opens on top.
        Views.ChangeView(viewName.informationHelperView, hideCurrent: false);
        App.RunFor(0.5f);
        Offer("energy_pack_1", "GENERAL_STORE");
        Views.GoToPreviousView();
        App.RunFor(0.5f);
        Assert.Equal(viewName.informationHelperView, View);
        Assert.True(App.Scenes.FindAll<ShopDisplay>()[0].Get<ViewElement>()!.IsShown);
    }

    [Fact]
    public void Energy_for_a_video_comes_once_a_day_and_only_for_the_whole_of_it()
    {
        Views.ChangeView(viewName.shopView);
        App.RunFor(0.5f);
        var tile = App.Scenes.FindAll<TimedAdModule>()[0];
        Currency.SubtractCurrency("EN", 50, "");
        // Read after the subtraction, so both checks below count from what is really left.
        var energy = Currency.LocalEnergy;
        tile.ShowAd();
        App.RunFor(5);
        // Closing the video early must bring no energy, and must not use up the reward of the day
        // either.
        App.Scenes.FindAll<Trailer>()[0].Close(isWatched: false);
        App.RunFor(1);
        Assert.Equal((energy, true), (Currency.LocalEnergy, tile.button.IsInteractive));

        // Both videos run to their end without being closed, but the second brings nothing: the
        // sum is 20 and not 40.
        for (var time = 0; time < 2; time++)
        {
            tile.ShowAd();
            App.RunFor(18);
        }
        Assert.Equal(energy + 20, Currency.LocalEnergy);
        // The wait of one day began with the first full video, less than a minute ago.
        Assert.Equal("23H 59M", tile.countdownText.Text);
    }
}
