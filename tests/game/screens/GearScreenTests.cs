/*
 * Drives the crafting, vehicle, upgrade and pet screens and compares what they show with what the
 * server holds. Own grants things through the gateway, Open and Recipe bring up a view, and
 * OnServer or InventoryOnServer reads the result from the server. Names put into Unanswered are
 * calls whose work is done but whose answer is lost, while those in Failing are not carried out;
 * both stay in force until cleared. RestartGame drops the screens, so ShowScreens has to follow it
 * before a test touches them again.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

/// <summary>Crafts, upgrades, chooses pets and vehicles on their screens, with the real server behind them.</summary>
public sealed class GearScreenTests : BackendTest
{
    public GearScreenTests()
    {
        // Set before the game starts, so that it has no reason to open the offer over the views
        // compared here.
        PurchaseHelper.hasShownWelcomeOffer = true;
        StartGame();
        Gateway.SetTutorialCompleted();
        ShowScreens();
    }

    static ViewManager Views => ViewManager.instance;
    static viewName View => Views.CurrentView!.name;

    /// <summary>
    /// Gives 0 for an item that is missing as well as for one without a count of uses.
    /// </summary>
    static int OnServer(string id) => InventoryOnServer().Items.Find(item => item.ItemId == id)?.RemainingUses ?? 0;

    static void ShowScreens()
    {
        App.Scenes.Add(new SceneObject("Pet Artifacts", new PetArtifactHelper()));
        App.Scenes.Add(GameCanvas.Template.Build());
        PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, default);
        Views.ChangeView(viewName.mainView);
        App.RunFor(0.5f);
    }

    static T Open<T>(viewName view) where T : Component
    {
        // The component is looked up only after the view has had time to appear, and the first one
        // found is taken.
        Views.ChangeView(view);
        App.RunFor(0.5f);
        return App.Scenes.FindAll<T>()[0];
    }

    /// <summary>
    /// Opens the crafting view as a side effect, so calling it also leaves whatever view was shown
    /// before.
    /// </summary>
    static RecipeModule Recipe(string result) => Open<RecipeDisplay>(viewName.craftingView).modules.Find(recipe => recipe.Result.localItemID == result)!;

    /// <summary>The card of the vehicle that everybody has.</summary>
    static VehicleModule Rambler() => App.Scenes.FindAll<VehicleModule>().First(card => card.data.localItemID == VehicleManager.Default_Vehicle_ID);

    static void Own(string id, int count)
    {
        // Adds to what is already owned, and the wait lets the grant arrive at the server.
        Gateway.GivePlayerPrizesStaggered([new PlayerPrizeReward(DataStore.GetServerObjectById(id), count)], null);
        App.RunFor(0.5f);
    }

    [Fact]
    public void A_craft_starts_with_as_much_as_there_is_and_reveals_what_came_of_it()
    {
        Own("metal", 95);
        Own("sapphite", 59);
        var bots = OnServer("rare_lootbot");
        var bluebell = Recipe("rare_lootbot");
        // One copy costs 40 metal and 8 sapphite. The 95 metal suffice for two and the 59 sapphite
        // for seven, so metal sets the limit; two copies leave 15 and 43.
        Assert.Equal(2, bluebell.amountToCraft.Value);
        bluebell.Craft();
        App.RunFor(3);
        Assert.Equal((viewName.prizeView, bots + 2, 15, 43), (View, OnServer("rare_lootbot"), OnServer("metal"), OnServer("sapphite")));
        // One material is short now.
        Assert.Equal(0, bluebell.amountToCraft.Value);
        // With an amount of 0 nothing starts, and the prize view stays.
        bluebell.Craft();
        App.RunFor(0.5f);
        Assert.Equal(viewName.prizeView, View);
    }

    /// <summary>
    /// In each row owned and crafted add up to 3, the highest rank. The materials would pay for
    /// more, so it is the rank that sets the amount.
    /// </summary>
    [Theory]
    [InlineData("pet_volt", "circuitry", 0, 3)]
    [InlineData("pet_volt", "circuitry", 2, 1)]
    [InlineData("artifact_91", "starcore", 1, 2)]
    [InlineData("artifact_91", "starcore", 3, 0)]
    public void No_material_is_taken_for_copies_that_make_nothing_stronger(string result, string material, int owned, int crafted)
    {
        Own(material, 50);
        Own("sapphite", 200);
        if (owned > 0) Own(result, owned);
        var recipe = Recipe(result);
        Assert.Equal(crafted, recipe.amountToCraft.Value);
        recipe.Craft();
        App.RunFor(3);
        Assert.Equal((3, 0), (OnServer(result), recipe.amountToCraft.Value));
        // Crafting with an amount of 0 must not add a fourth copy.
        recipe.Craft();
        App.RunFor(3);
        // Looks over all artifacts, so a rank above 3 is also noticed on the ability that comes
        // with a pet.
        Assert.Equal((3, 3), (OnServer(result), DataStore.Artifacts.itemDataList.Max(artifact => artifact.GetRank())));
    }

    [Fact]
    public void The_arrow_keys_lead_from_one_recipe_to_the_next()
    {
        var volt = Recipe("pet_volt");
        var bench = App.Scenes.FindAll<RecipeDisplay>()[0];
        // The bench starts at the first recipe, so the index of the wanted one is also the number
        // of presses.
        for (var i = 0; i < bench.modules.IndexOf(volt); i++)
        {
            App.Touches.Keys.Press(Key.Right);
            App.Touches.Keys.Lift(Key.Right);
            App.RunFor(0.5f);
        }
        Assert.Equal(bench.modules.IndexOf(volt), bench.recipeParent.Index);
    }

    [Fact]
    public void What_was_crafted_is_shown_also_when_the_first_answer_gets_lost()
    {
        Own("starcore", 3);
        // The server makes the item and takes the starcore, but the client does not hear of it
        // until the answers come through again.
        Unanswered.Add("CraftItem");
        Recipe("artifact_91").Craft();
        App.RunFor(3);
        Unanswered.Clear();
        App.RunFor(3);
        Assert.Equal((viewName.prizeView, 1, 0), (View, OnServer("artifact_91"), OnServer("starcore")));
    }

    [Fact]
    public void What_was_not_crafted_leads_back_to_the_bench()
    {
        Own("starcore", 3);
        var moon = Open<RecipeDisplay>(viewName.craftingView).modules.Find(recipe => recipe.Result.localItemID == "artifact_91")!;
        Failing.Add("CraftItem");
        moon.Craft();
        // Long enough for the client to give up repeating the call and return to the bench.
        App.RunFor(13);
        Assert.Equal((viewName.craftingView, 1, 3), (View, moon.amountToCraft.Value, OnServer("starcore")));
    }

    /// <summary>
    /// The upgrade costs 15,000, so the first row keeps 5,000 and the second falls 1,000 short and
    /// pays nothing.
    /// </summary>
    [Theory]
    [InlineData(20_000, true)]
    [InlineData(14_000, false)]
    public void A_rank_of_a_vehicle_and_its_price_change_hands_together(int coins, bool isEnough)
    {
        // AddCurrency takes a difference, so subtracting the present balance leaves exactly the
        // wanted one, even when that means taking coins away.
        Currency.AddCurrency("CO", coins - Currency.LocalCoins, "", instantPush: true, logAnalytics: false);
        App.RunFor(0.5f);
        Views.ChangeView(viewName.vehicleView);
        App.RunFor(0.5f);
        var rambler = Rambler();
        Assert.False(rambler.buyButton.Object.IsActive);
        rambler.OnUpgradePressed();
        App.RunFor(1);
        Assert.Equal(isEnough ? viewName.upgradeLegendaryEffectView : viewName.purchaseHelperView, View);
        // The server holds one use after the upgrade while the rank below is 2, because the first
        // rank of this vehicle needs no entry in the inventory.
        Assert.Equal((isEnough ? 1 : 0, isEnough ? coins - 15_000 : coins), (OnServer(VehicleManager.Default_Vehicle_ID), InventoryOnServer().Balances["CO"]));
        if (!isEnough) return;
        // The effect plays out and leads back to the vehicles, where the next price is shown.
        App.RunFor(5);
        Assert.Equal((viewName.vehicleView, 2, "25,000"), (View, rambler.data.GetRank(), rambler.upgradeCost.Text));
    }

    [Fact]
    public void Hasty_clicks_pay_for_one_rank_and_the_next_can_be_bought_afterwards()
    {
        Currency.AddCurrency("CO", 100_000 - Currency.LocalCoins, "", instantPush: true, logAnalytics: false);
        App.RunFor(0.5f);
        Views.ChangeView(viewName.vehicleView);
        App.RunFor(1);
        var rambler = Rambler();
        // The first rank costs 15,000 and the second 25,000, so 100,000 falls to 85,000 and then
        // to 60,000. Five clicks in each round must pay only once.
        foreach (var coins in new[] { 85_000, 60_000 })
        {
            for (var clicks = 0; clicks < 5; clicks++)
            {
                App.Touches.Press(rambler.upgradeButton.Get<Element>()!.MiddlePixel).Lift();
                App.RunFor(0.1f, 0.02f);
            }
            App.RunFor(6);
            Assert.Equal((viewName.vehicleView, coins), (View, InventoryOnServer().Balances["CO"]));
        }
    }

    /// <summary>The player looks at something else while the server is slow, comes back, and presses again.</summary>
    [Theory]
    [InlineData(viewName.vehicleView, 15_000)]
    [InlineData(viewName.itemUpgradeView, 1500)]
    public void An_upgrade_that_is_not_answered_yet_cannot_be_paid_again(viewName view, int price)
    {
        // The item is at level 9, so a class at level 12 leaves it room to rise.
        HeroManager.Instance.SetLevels(12);
        var item = new EquippableItem(DataStore.EquippableLookup["rifle_kingfishers_due"]!, 9);
        item.CustomItemData.SetState(ItemState.none);
        InventoryManager.Instance.Add(item, overrideBagLimit: true);
        Currency.AddCurrency("CO", 100_000 - Currency.LocalCoins, "", instantPush: true, logAnalytics: false);
        App.RunFor(1);

        // The server takes the coins at the first press, but the client cannot know that yet.
        Unanswered.Add("exchange");
        for (var time = 0; time < 3; time++)
        {
            Views.ChangeView(view);
            App.RunFor(1);
            var button = view == viewName.itemUpgradeView ? App.Scenes.FindAll<ItemUpgradePanel>()[0].upgradeButton : Rambler().upgradeButton;
            // Only the first visit finds the button ready. As long as the answer is missing,
            // opening the view again must not enable it.
            Assert.Equal(time == 0, button.IsInteractive);
            App.Touches.Press(button.Get<Element>()!.MiddlePixel).Lift();
            App.RunFor(1);
            Views.GoToPreviousView();
            App.RunFor(1);
        }
        Unanswered.Clear();
        App.RunFor(4);
        // One price is gone after three presses: 85,000 coins remain for the vehicle, 98,500 for
        // the item.
        Assert.Equal((viewName.mainView, 100_000 - price), (View, InventoryOnServer().Balances["CO"]));
    }

    [Fact]
    public void The_vehicle_that_was_chosen_is_there_again_and_so_is_the_choice_of_none()
    {
        Assert.Equal((VehicleManager.Default_Vehicle_ID, false), (VehicleManager.serverData.vehicleID, VehicleManager.IsDirty));
        // The empty text stands for the choice of no vehicle, which has to be stored like any
        // other.
        foreach (var choice in new[] { "vehicle_skyhook", "" })
        {
            if (choice.Length > 0) VehicleManager.EquipVehicle(choice, SetDirty: true);
            else VehicleManager.UnequipVehicle(VehicleManager.serverData.vehicleID);
            Failing.Add(nameof(WriteUserData));
            VehicleManager.PushVehicleState(false);
            App.RunFor(0.5f);
            // A failed write must leave the choice marked as unsaved, or the second push would
            // have nothing to send.
            Assert.True(VehicleManager.IsDirty);
            Failing.Clear();
            VehicleManager.PushVehicleState(false);
            App.RunFor(0.5f);
            // After a restart the choice can only come from what was stored.
            RestartGame();
            Assert.Equal((choice, false), (VehicleManager.serverData.vehicleID, VehicleManager.IsDirty));
        }
    }

    [Fact]
    public void A_legendary_item_rises_to_the_level_of_the_class_or_keeps_its_own()
    {
        HeroManager.Instance.SetLevels(12);
        var item = new EquippableItem(DataStore.EquippableLookup["rifle_kingfishers_due"]!, 9);
        item.CustomItemData.SetState(ItemState.none);
        InventoryManager.Instance.Add(item, overrideBagLimit: true);
        Currency.AddCurrency("CO", 2000 - Currency.LocalCoins, "", instantPush: true, logAnalytics: false);
        App.RunFor(1);

        var smith = Open<ItemUpgradePanel>(viewName.itemUpgradeView);
        Assert.Equal("1,500", smith.upgradeCostLabel.Text);
        smith.UpgradeItemButtonClicked();
        App.RunFor(1);
        // The level jumps from 9 straight to 12, that of the class, for a single price: 2,000 less
        // 1,500 leaves 500.
        Assert.Equal((12, 500), (item.LevelData.level, InventoryOnServer().Balances["CO"]));
        App.RunFor(5);
        // The item has caught up with the class, so there is nothing to buy.
        Assert.Equal((viewName.itemUpgradeView, false), (View, smith.upgradeButton.Object.IsActive));
        // The server keeps the level as text.
        Assert.Equal("12", InventoryOnServer().Items.Find(owned => owned.ItemId == item.CustomItemData.PlayfabItemId)!.CustomData!["Level"]);

        // A higher class makes an upgrade possible again, but the 500 coins left do not pay for
        // it, so the item stays at 12.
        HeroManager.Instance.SetLevels(14);
        Views.ChangeView(viewName.mainView);
        App.RunFor(0.5f);
        Open<ItemUpgradePanel>(viewName.itemUpgradeView).UpgradeItemButtonClicked();
        App.RunFor(1);
        Assert.Equal((viewName.purchaseHelperView, 12), (View, item.LevelData.level));
    }

    [Fact]
    public void A_rank_that_was_won_counts_at_once_for_who_carries_the_artifact()
    {
        // Each rank of a carried artifact adds one entry to the active list. The artifact_55 is
        // carried from the start, whereas artifact_31 is only owned and adds none.
        Assert.Equal(1, Ranks());
        Own("artifact_55", 1);
        Assert.Equal(2, Ranks());
        Own("artifact_31", 1);
        Assert.Equal(2, Ranks());

        static int Ranks() => AttributeManager.ActiveAttributeList.Count(active => active.artifactID is "artifact_55" or "artifact_31");
    }

    [Fact]
    public void What_makes_room_for_a_pet_is_named_and_comes_back_when_the_pet_stays_at_home()
    {
        foreach (var id in (string[])["artifact_31", "artifact_32", "pet_volt"]) Own(id, 1);
        // Fills the two ability slots left beside artifact_55 and artifact_45, so the pet has to
        // push something out.
        ArtifactManager.CarryAbility("artifact_31", 2);
        ArtifactManager.CarryAbility("artifact_32", 3);
        Press();
        Assert.Equal("pet_volt", Pet.OfLocalPlayer!.ID);
        // The last ability slot is the one cleared, and the alert names what lay there.
        Assert.Contains(CVLocalization.GetTranslation(DataStore.Artifacts["artifact_32"]!.displayName), AlertModule.Instance.textMessage.Text);
        Views.ChangeView(viewName.mainView);
        App.RunFor(0.5f);
        RestartGame();
        ShowScreens();
        // The pet still follows after the restart, so this press sends it home, and artifact_32
        // returns to its slot.
        Press();
        Assert.Equal(["artifact_55", "artifact_45", "artifact_31", "artifact_32"], ArtifactManager.serverData.loadoutDictionary.Values.Take(4));

        static void Press() => Open<InventoryPetContainer>(viewName.petView).items.Find(card => card.data.localItemID == "pet_volt")!.OnFollowPressed();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_ability_of_a_pet_comes_once_although_the_server_did_not_answer(bool isGranted)
    {
        (isGranted ? Unanswered : Failing).Add("grantCatalogItems");
        // Adds the pet on the server alone. The client learns of it with the next inventory and
        // then asks for the ability that belongs to it.
        Call("addCatalogItem", new { itemId = "pet_volt", GameSettingsData.CatalogVersion });
        Gateway.GetUserInventory();
        App.RunFor(3);
        Unanswered.Clear();
        Failing.Clear();
        App.RunFor(12);
        DataStore.TryGetArtifactFromPet("pet_volt", out var volt);
        // Whether the first grant was carried out or not, repeating it must end with one copy and
        // not two.
        Assert.Equal((1, 1), (OnServer(volt!.localItemID), volt.GetRank()));
    }

    [Fact]
    public void A_pet_that_was_won_brings_its_ability_and_comes_along_in_place_of_the_one_before()
    {
        Own("pet_volt", 1);
        // Four copies of the pet bring only three of its ability, since a third rank is the
        // highest.
        Own("pet_brisk", 4);
        App.RunFor(1);
        DataStore.TryGetArtifactFromPet("pet_volt", out var volt);
        DataStore.TryGetArtifactFromPet("pet_brisk", out var brisk);
        Assert.Equal((1, 3), (OnServer(volt!.localItemID), OnServer(brisk!.localItemID)));

        var cards = Open<InventoryPetContainer>(viewName.petView).items;
        Press("pet_volt");
        Press("pet_brisk");
        // This pet is not owned, so the press changes nothing and pet_brisk keeps following in
        // slot 2, where it replaced pet_volt.
        Press("pet_gyro");
        Assert.Equal("pet_brisk", PetManager.CurrentlyFollowing()!.ItemID);
        Assert.Equal(["artifact_55", "artifact_45", brisk.localItemID, ""], ArtifactManager.serverData.loadoutDictionary.Values.Take(4));
        Assert.Equal(("pet_brisk", "PA4"), (Pet.OfLocalPlayer!.ID, HeroManager.localHero!.heroAbilities.Abilities[2]!.data.id));
        Views.ChangeView(viewName.mainView);
        App.RunFor(0.5f);
        RestartGame();
        Assert.Equal("pet_brisk", PetManager.CurrentlyFollowing()!.ItemID);
        ShowScreens();
        Assert.Equal("pet_brisk", Pet.OfLocalPlayer!.ID);
        // The restart made new cards. Press reads this variable at each call, so it has to be set
        // anew before the next press.
        cards = Open<InventoryPetContainer>(viewName.petView).items;
        // Pressing the pet that already follows sends it away.
        Press("pet_brisk");
        Assert.Null(PetManager.CurrentlyFollowing());
        Assert.Null(Pet.OfLocalPlayer);
        // Its button can be chosen, too.
        Assert.True(AbilitySelectionPanel.TryAssign(DataStore.PetLookup["pet_volt"]!.Ability!, 3));
        // Assigning the ability is enough to bring the pet along.
        Assert.Equal(("pet_volt", volt.localItemID), (Pet.OfLocalPlayer!.ID, ArtifactManager.serverData.loadoutDictionary[3]));
        // Of two that way only the one that is sent away goes.
        Assert.True(AbilitySelectionPanel.TryAssign(DataStore.PetLookup["pet_brisk"]!.Ability!, 2));
        Press("pet_volt");
        Assert.Equal(("pet_brisk", "pet_brisk"), (PetManager.CurrentlyFollowing()?.ItemID, Pet.OfLocalPlayer?.ID));

        void Press(string id) => cards.Find(card => card.data.localItemID == id)!.OnFollowPressed();
    }
}
