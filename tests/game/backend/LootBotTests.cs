/*
 * Plays the opening of a loot bot through the client's screens and compares what the player sees
 * with what the real server has stored. The constructor starts the game and builds the canvas and
 * the portal scene; a test then gives itself bots with Own, picks one with ChooseBot, presses
 * OpenButton, lets time pass with App.RunFor and taps the prizes away with ClaimAll. Some tests
 * disturb requests through the Failing and Unanswered sets and clear them before the game is
 * expected to recover. The sums rest on a start with 500 coins and a price of 300.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

/// <summary>Opens loot bots on their screen, with what the real server says is inside.</summary>
public sealed class LootBotTests : BackendTest
{
    const string Bot = "rare_lootbot", Artifact = "artifact_12";
    const int Price = 300;

    public LootBotTests()
    {
        StartGame();
        App.Scenes.Add(GameCanvas.Template.Build());
        App.Scenes.Add(PortalScene.Build());
        App.RunFrame(0.01f);
    }

    /// <summary>
    /// These are properties, so the singleton is looked up at each use and a test that restarts the
    /// game gets the one that is current then.
    /// </summary>
    static ViewManager Views => ViewManager.instance;
    static LootBotPanel Screen => LootBotPanel.Instance;
    static LootPortalManager Portal => LootPortalManager.Instance;
    static PrizeViewController Reveal => PrizeManager.Instance.PrizeViewController!;

    /// <summary>
    /// Asks the server and not the client; a bot that is missing from the inventory, as after the
    /// last one is used up, counts as 0.
    /// </summary>
    static int BotsOnServer => InventoryOnServer().Items.Find(item => item.ItemId == Bot)?.RemainingUses ?? 0;

    /// <summary>
    /// Calls the server directly, so the client learns of the items through GetUserInventory and
    /// the frame after it. With a count of 0 it just reads the inventory again.
    /// </summary>
    static void Own(string id, int count)
    {
        for (var i = 0; i < count; i++) Call("addCatalogItem", new { itemId = id, GameSettingsData.CatalogVersion });
        Gateway.GetUserInventory();
        App.RunFrame(0.01f);
    }

    static void ChooseBot()
    {
        Views.ChangeView(viewName.lootBotView);
        App.RunFor(0.6f);
        Screen._rareLootBotModule.SelectBot();
    }

    /// <summary>Taps through the prizes, and tells their names.</summary>
    static List<string> ClaimAll()
    {
        var names = new List<string>();
        // Ends when the last claim leaves the prize view; the limit of ten keeps a view that does
        // not close from looping for ever.
        for (var i = 0; i < 10 && Views.CurrentView!.name == viewName.prizeView; i++)
        {
            App.RunFor(1.5f);
            // A card without a name is tapped but not counted. Trim takes off the space that is
            // left when the quantity is empty, so such a prize gives its bare name.
            if (Reveal._prizeName.Text.Length > 0) names.Add($"{Reveal._prizeName.Text} {Reveal._prizeQuantity.Text}".Trim());
            // Both presses come without a frame between them. The tests count on the pair using up
            // one prize, since three contents must give three names.
            Reveal.OnClaimButtonPress();
            Reveal.OnClaimButtonPress();
            App.RunFor(0.8f);
        }
        return names;
    }

    /// <summary>
    /// At the start there are 500 coins and no bot, so the price has its usual colour while the
    /// button is off. Own turns the button on without a new selection; the colour is checked again
    /// after SelectBot, with 299 coins, one short of the price.
    /// </summary>
    [Fact]
    public void The_button_tells_what_an_opening_still_lacks()
    {
        ChooseBot();
        Assert.Equal((false, Corvane.UI.Style.Text), (CanOpen(), Screen.coinAmountLabel.Color));
        Own(Bot, 1);
        Assert.True(CanOpen());
        CurrencyManager.Instance.Coins = Price - 1;
        Screen._rareLootBotModule.SelectBot();
        Assert.Equal(Corvane.UI.Style.Danger, Screen.coinAmountLabel.Color);

        static bool CanOpen() => Screen.openButton.Object.Find("OpenLootBot")!.IsActive;
    }

    [Fact]
    public void An_opening_takes_one_bot_and_its_price_and_brings_three_things()
    {
        Own(Bot, 2);
        var (openings, finished, rolled) = (0, 0, new List<ItemData>());
        LootBotPanel.LootbotOpened += () => openings++;
        Reveal.E_FinishedShowingPrizes.Add(() => finished++);
        Portal.E_RolledItems += rolled.AddRange;
        ChooseBot();
        Assert.Equal("x 2", Screen.SelectedModule!._lootBots.Text);
        // Pressed twice without a frame between; one opening, three rolled items and one bot less
        // show that the second press has no effect.
        Screen.OpenButton();
        Screen.OpenButton();
        App.RunFor(12);
        Assert.Equal((1, 3), (openings, rolled.Count));
        // An artifact that can rise no further comes with a card of moonstones.
        Assert.Equal(3, ClaimAll().Count(name => !name.StartsWith("Moonstones")));
        Assert.Equal((1, viewName.lootBotView), (finished, Views.CurrentView!.name));
        Assert.Equal(1, BotsOnServer);
        Assert.Equal("x 1", Screen.SelectedModule._lootBots.Text);
        Assert.Equal(500 - Price, InventoryOnServer().Balances["CO"]);
        // Gear takes places in the bag and the other contents must not, so the bag holds as many
        // items as there are EquippableItemData among the rolled ones.
        Assert.Equal(rolled.Count(item => item is EquippableItemData), InventoryManager.Instance.bag.Count);
    }

    [Fact]
    public void Gear_from_a_bot_is_marked_as_new_in_the_bag()
    {
        // The exchange gives the reward on the server, and its callback puts the same item into
        // the bag, so the slot can be found by comparing with gear.item.
        var gear = Portal.MakeRewards([DataStore.GetWeaponItemsOfRarity(Rarity.RarityKey.rare)[0]])[0];
        var exchange = new Exchange();
        exchange.Give(gear);
        Gateway.Settle(exchange, _ => InventoryManager.Instance.Add(gear.item!, overrideBagLimit: true));
        App.RunFrame(0.01f);
        Views.ChangeView(viewName.inventoryView);
        App.RunFor(0.6f);
        Assert.True(App.Scenes.FindAll<InventoryItemSlot>().Single(slot => slot.item == gear.item).Seen);
    }

    /// <summary>It makes room for the stats of what could be inside.</summary>
    [Fact]
    public void The_stage_keeps_its_camera_below_an_offer()
    {
        // No bot is owned, so the press leads to an offer instead of an opening. The camera is
        // checked after the way back from that offer, and it must go off when the main view takes
        // over.
        ChooseBot();
        Screen.OpenButton();
        App.RunFor(1);
        Assert.Equal(viewName.purchaseHelperView, Views.CurrentView!.name);
        Views.GoToPreviousView();
        App.RunFor(1);
        Assert.True(Portal.portalCamera.Object.IsActive);
        Views.ChangeView(viewName.mainView);
        App.RunFor(1);
        Assert.False(Portal.portalCamera.Object.IsActive);
    }

    [Fact]
    public void Whoever_leaves_before_the_server_answers_is_told_what_was_inside()
    {
        Own(Bot, 1);
        var openings = 0;
        LootBotPanel.LootbotOpened += () => openings++;
        var (rolled, reported) = (new List<ItemData>(), 0);
        Portal.E_RolledItems += rolled.AddRange;
        App.Scenes.Add(new SceneObject("reports", new FirebaseAnalyticsService()));
        App.RunFrame(0.01f);
        Log.Written += CountReports;
        ChooseBot();
        Screen.OpenButton();
        // No frame runs between the press and this change of view, so the answer comes when the
        // shop is already open. It counts as an opening but must not pull the player out of the
        // shop; the prizes wait for the main view.
        Views.ChangeView(viewName.shopView);
        App.RunFor(2);
        Assert.Equal((1, viewName.shopView), (openings, Views.CurrentView!.name));
        Views.ChangeView(viewName.mainView);
        App.RunFor(2);
        Assert.Equal(3, ClaimAll().Count(name => !name.StartsWith("Moonstones")));
        Assert.Equal((1, viewName.mainView), (openings, Views.CurrentView.name));
        Log.Written -= CountReports;
        Assert.Equal((3, 3), (rolled.Count, reported));

        // A named function and not a lambda, so that the same handler can be taken off Log.Written
        // again. One line is expected for each of the three things.
        void CountReports(string line, bool isError) => reported += line.StartsWith("Event loot_collected") ? 1 : 0;
    }

    /// <summary>Another bot, opened while the show of the first one goes on unseen, has none of its own.</summary>
    [Theory]
    [InlineData(GameMode.Operation, 1)]
    [InlineData(GameMode.FreeRoam, 1)]
    [InlineData(GameMode.FreeRoam, 2)]
    public void Whoever_is_hit_during_the_show_can_fight_and_sees_later_what_was_inside(GameMode mode, int bots)
    {
        Own(Bot, bots);
        // 500 coins and 300 more make 800, enough for two openings.
        Currency.AddCurrency("CO", Price, "", instantPush: true, logAnalytics: false);
        Game.SetCurrentGameMode(mode);
        ChooseBot();
        Screen.OpenButton();
        App.RunFor(1);
        Assert.True(Portal.skipArea.IsActive);
        // This is what a hit does.
        Views.ResetToMainView();
        App.RunFor(0.5f);
        Assert.False(Portal.skipArea.IsActive);
        if (bots > 1)
        {
            ChooseBot();
            Screen.OpenButton();
        }
        App.RunFor(12);
        // In an operation the prizes hold back even after 12 seconds: the rift view stays, and it
        // takes free roam and the main view to bring them.
        if (mode == GameMode.Operation)
        {
            Assert.Equal(viewName.riftView, Views.CurrentView!.name);
            Game.SetCurrentGameMode(GameMode.FreeRoam);
            Views.ChangeView(viewName.mainView);
            App.RunFor(2);
        }
        // Two bots give six names in a single run of ClaimAll, so the contents of the second must
        // join those of the first and not replace them.
        Assert.Equal(3 * bots, ClaimAll().Count(name => !name.StartsWith("Moonstones")));
        Assert.Equal((0, bots > 1 ? viewName.lootBotView : viewName.mainView), (BotsOnServer, Views.CurrentView!.name));
    }

    /// <summary>
    /// The balance is emptied and pushed first, so the 307 coins of AddLootCoins are all there is
    /// to pay with. The 7 left on the server show that they got there with the opening, less the
    /// price of 300.
    /// </summary>
    [Fact]
    public void Coins_that_were_picked_up_in_an_operation_pay_for_an_opening_there()
    {
        Own(Bot, 1);
        Currency.SubtractCurrency("CO", 500, "");
        Currency.Push();
        Game.SetCurrentGameMode(GameMode.Operation);
        Currency.AddLootCoins(Price + 7);
        ChooseBot();
        Screen.OpenButton();
        App.RunFor(2);
        Assert.Equal((0, 7), (BotsOnServer, InventoryOnServer().Balances["CO"]));
    }

    /// <summary>
    /// The order matters, because the test compares with Roll. What stands before it is noticed by
    /// the client, which then sends no evaluateDropTable; Roll and CoinsOnServer come to light
    /// after that request.
    /// </summary>
    public enum Lack { Room, Bot, Coins, Roll, CoinsOnServer }

    /// <summary>
    /// Whatever is missing, the client's coins and the bot on the server must be as before. The
    /// offer is the pack that the purchase helper shows, or null where none is expected.
    /// </summary>
    [Theory]
    [InlineData(Lack.Room, null, viewName.inventoryView)]
    [InlineData(Lack.Bot, "rare_loot_bot_pack", viewName.purchaseHelperView)]
    [InlineData(Lack.Coins, "coin_pack_1", viewName.purchaseHelperView)]
    [InlineData(Lack.Roll, null, viewName.lootBotView)]
    [InlineData(Lack.CoinsOnServer, null, viewName.lootBotView)]
    public void Without_all_that_it_takes_a_bot_stays_closed(Lack lack, string? offer, viewName view)
    {
        Own(Bot, lack == Lack.Bot ? 0 : 1);
        ChooseBot();
        // An opening can bring three things, so two places are too few.
        if (lack == Lack.Room) InventoryManager.Instance.capacity = 2;
        if (lack == Lack.Coins) Currency.SubtractCurrency("CO", 300, "");
        if (lack == Lack.Roll) Failing.Add("evaluateDropTable");
        // Takes the coins by a direct call, so the server has 200 while the client still reckons
        // with 500 and lets the press through.
        if (lack == Lack.CoinsOnServer) Call("subtractCurrencySafe", new SubtractCurrencySafe(300, "CO"));
        // Read after the preparations, since Lack.Coins lowers this balance itself. TakeSent
        // likewise drops the requests sent so far, so that the check below sees those of the
        // press.
        var coins = Currency.LocalCoins;
        TakeSent();
        Screen.OpenButton();
        App.RunFor(1);
        Assert.Equal(lack >= Lack.Roll, TakeSent().Any(sent => sent.StartsWith("evaluateDropTable", StringComparison.Ordinal)));
        Assert.Equal((coins, view), (Currency.LocalCoins, Views.CurrentView!.name));
        Assert.True(Views.CurrentView.elements[0].IsShown);
        if (offer is not null) Assert.Equal(offer, PurchaseHelper.Instance.currentModule!.playfabItemID);
        Failing.Clear();
        Assert.Equal(lack == Lack.Bot ? 0 : 1, BotsOnServer);

        // The client's own refusals end here. After a failure on the server the popup must tell of
        // it, and the next press must work once the cause is gone, so the first attempt may leave
        // no lock behind.
        if (lack < Lack.Roll) return;
        Assert.Equal(CVLocalization.GetTranslation("popup_error"), AlertModule.Instance.textMessage.Text);
        if (lack == Lack.CoinsOnServer) Call("addCurrencySafe", new AddCurrencySafe(300, "CO"));
        Screen.OpenButton();
        App.RunFor(12);
        Assert.Equal(viewName.prizeView, Views.CurrentView.name);
    }

    /// <summary>Plays the show for contents of the test's choice.</summary>
    static void Show(params string[] contents)
    {
        // Fills the static lists of the portal by hand and starts the show directly, without using
        // up a bot or coins. The loot is spawned from the callback of the gem breakdown, so the
        // order of the show is kept.
        LootPortalManager.rolledItemDatas = [.. contents.Select(id => DataStore.GetItemDataById(id)!)];
        LootPortalManager.rewards = Portal.MakeRewards(LootPortalManager.rolledItemDatas);
        Portal.StartGemBreakdown(() => Portal.StartRoutine(Portal.SpawnLoot()));
        App.RunFor(12);
    }

    /// <summary>
    /// With two copies owned, the first artifact of the show still counts as one, and the second is
    /// past the highest rank. Three contents therefore give four cards, with the moonstones right
    /// after the last artifact.
    /// </summary>
    [Fact]
    public void An_artifact_of_the_highest_rank_turns_into_moonstones()
    {
        Own(Artifact, 2);
        ChooseBot();
        Show(Artifact, "pet_volt", Artifact);
        var artifact = DataStore.GetItemDataById(Artifact)!;
        var name = CVLocalization.GetTranslation(artifact.displayName);
        Assert.Equal([name, CVLocalization.GetTranslation(DataStore.GetItemDataById("pet_volt")!.displayName), name,
            $"Moonstones x {Portal.moonStoneDictionary[artifact.rarityData.rarity]}"], ClaimAll());
    }

    /// <summary>
    /// The game ends 0.2, 1.2 or 7.2 seconds after the press. What was won has to be on the server
    /// by the first of these, whatever the show has reached.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(7)]
    public void What_was_paid_for_is_the_players_when_the_game_is_killed_during_the_show(float seconds)
    {
        Gateway.SetTutorialCompleted();
        Own(Bot, 1);
        ChooseBot();
        Screen.OpenButton();
        App.RunFor(0.2f + seconds);
        // Kept before the restart, to compare it with what the new login reads: gear by its id in
        // the bag, other things by HasItem, with currency left out.
        var got = LootPortalManager.rewards;
        Assert.Equal(3, got.Count);
        RestartGame();
        Assert.Equal((0, 500 - Price), (BotsOnServer, Currency.LocalCoins));
        Assert.Equal(got.Where(prize => prize.item is not null).Select(prize => prize.serverObject!.serverID).Order(),
            InventoryManager.Instance.bag.Select(item => item.ItemData.localItemID).Order());
        Assert.All(got.Where(prize => prize.item is null && prize.serverObject is not VirtualCurrencyData),
            prize => Assert.True(PlayfabManager.HasItem(prize.serverObject!.serverID)));
    }

    /// <summary>The tutorial waits until the bot is gone.</summary>
    [Fact]
    public void What_an_opening_has_changed_shows_although_the_inventory_could_not_be_read()
    {
        Own(Bot, 2);
        ChooseBot();
        // The opening goes through while reading the inventory fails. Both numbers at the end are
        // the client's own: 2 bots less 1, and 500 coins less 300.
        Failing.Add("ReadInventory");
        Screen.OpenButton();
        App.RunFor(3);
        Failing.Clear();
        App.RunFor(2);
        Assert.Equal((1, 500 - Price), (PlayfabManager.GetConsumableItemCount(Bot), Currency.LocalCoins));
    }

    [Fact]
    public void An_opening_whose_answer_is_lost_happens_once()
    {
        Own(Bot, 2);
        ChooseBot();
        // The server does the exchange but its answer is lost, so the second press meets an
        // opening that the client cannot yet call done. It must not pay again: one bot and 200
        // coins stay.
        Unanswered.Add("exchange");
        Screen.OpenButton();
        App.RunFor(1);
        Unanswered.Clear();
        Screen.OpenButton();
        App.RunFor(14);
        Assert.Equal(viewName.prizeView, Views.CurrentView!.name);
        Assert.Equal((1, 500 - Price), (BotsOnServer, InventoryOnServer().Balances["CO"]));
    }
}
