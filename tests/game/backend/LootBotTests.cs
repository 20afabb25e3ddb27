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

    static ViewManager Views => ViewManager.instance;
    static LootBotPanel Screen => LootBotPanel.Instance;
    static LootPortalManager Portal => LootPortalManager.Instance;
    static PrizeViewController Reveal => PrizeManager.Instance.PrizeViewController!;

    static int BotsOnServer => InventoryOnServer().Items.Find(item => item.ItemId == Bot)?.RemainingUses ?? 0;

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
        for (var i = 0; i < 10 && Views.CurrentView!.name == viewName.prizeView; i++)
        {
            App.RunFor(1.5f);
            if (Reveal._prizeName.Text.Length > 0) names.Add($"{Reveal._prizeName.Text} {Reveal._prizeQuantity.Text}".Trim());
            Reveal.OnClaimButtonPress();
            Reveal.OnClaimButtonPress();
            App.RunFor(0.8f);
        }
        return names;
    }

    [Fact]
    public void An_opening_takes_one_bot_and_its_price_and_brings_three_things()
    {
        Own(Bot, 2);
        var (openings, finished, rolled) = (0, 0, new List<ItemData>());
        Screen.LootbotOpened += () => openings++;
        Reveal.E_FinishedShowingPrizes.Add(() => finished++);
        Portal.E_RolledItems += rolled.AddRange;
        ChooseBot();
        Assert.Equal("x 2", Screen.SelectedModule!._lootBots.Text);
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
        Assert.Equal(rolled.Count(item => item is EquippableItemData), InventoryManager.Instance.bag.Count);
    }

    public enum Lack { Room, Bot, Coins, Roll, Consumption }

    [Theory]
    [InlineData(Lack.Room, "Your bag is full", viewName.inventoryView)]
    [InlineData(Lack.Bot, "Nothing left to use", viewName.lootBotView)]
    [InlineData(Lack.Coins, "You cannot afford this yet", viewName.lootBotView)]
    [InlineData(Lack.Roll, null, viewName.lootBotView)]
    [InlineData(Lack.Consumption, null, viewName.lootBotView)]
    public void Without_all_that_it_takes_a_bot_stays_closed(Lack lack, string? message, viewName view)
    {
        Own(Bot, lack == Lack.Bot ? 0 : 1);
        ChooseBot();
        if (lack == Lack.Room) InventoryManager.Instance.capacity = 2;
        if (lack == Lack.Coins) Currency.SubtractCurrency("CO", 300, "");
        if (lack == Lack.Roll) Failing.Add("evaluateDropTable");
        if (lack == Lack.Consumption) Failing.Add(nameof(ConsumeUses));
        var coins = Currency.LocalCoins;
        TakeSent();
        Screen.OpenButton();
        App.RunFor(1);
        Assert.Equal(lack >= Lack.Roll, TakeSent().Any(sent => sent.StartsWith("evaluateDropTable", StringComparison.Ordinal)));
        Assert.Equal((coins, view), (Currency.LocalCoins, Views.CurrentView!.name));
        Assert.True(Views.CurrentView.elements[0].IsShown);
        if (message is not null) Assert.Equal(message, ((NotificationPopupView)Views.notificationView!)._message.Text);
        Failing.Clear();
        Assert.Equal(lack == Lack.Bot ? 0 : 1, BotsOnServer);

        if (lack < Lack.Roll) return;
        Screen.OpenButton();
        App.RunFor(12);
        Assert.Equal(viewName.prizeView, Views.CurrentView.name);
    }

    [Fact]
    public void An_artifact_of_the_highest_rank_turns_into_moonstones_and_pets_arrive_too()
    {
        Own(Artifact, 2);
        ChooseBot();
        LootPortalManager.rolledItemDatas = [DataStore.GetItemDataById(Artifact)!, DataStore.GetItemDataById("pet_volt")!, DataStore.GetItemDataById(Artifact)!];
        Portal.StartGemBreakdown(() => Portal.StartRoutine(Portal.SpawnLoot()));
        App.RunFor(12);
        var artifact = DataStore.GetItemDataById(Artifact)!;
        var stones = Portal.moonStoneDictionary[artifact.rarityData.rarity];
        var name = CVLocalization.GetTranslation(artifact.displayName);
        Assert.Equal([name, CVLocalization.GetTranslation(DataStore.GetItemDataById("pet_volt")!.displayName), name, $"Moonstones x {stones}"], ClaimAll());
        App.RunFor(3);
        var inventory = InventoryOnServer();
        Assert.Equal((3, stones), (inventory.Items.Find(item => item.ItemId == Artifact)!.RemainingUses, inventory.Balances["MS"]));
        Assert.Contains(inventory.Items, item => item.ItemId == "pet_volt");
    }

    [Fact]
    public void When_the_loot_cannot_be_granted_the_screen_comes_back()
    {
        ChooseBot();
        Failing.Add("grantCatalogItems");
        LootPortalManager.rolledItemDatas = [DataStore.GetItemDataById(Artifact)!];
        Portal.StartGemBreakdown(() => Portal.StartRoutine(Portal.SpawnLoot()));
        App.RunFor(1);
        Assert.False(Views.CurrentView!.elements[0].IsShown);
        App.RunFor(9);
        Assert.Equal((viewName.lootBotView, true), (Views.CurrentView.name, Views.CurrentView.elements[0].IsShown));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4.6f)]
    [InlineData(7)]
    public void Loot_is_not_lost_when_the_scene_changes_during_the_show(float seconds)
    {
        ChooseBot();
        LootPortalManager.rolledItemDatas = [.. new[] { "rifle_copper_hornet", "helmet_tin_bonnet", Artifact }.Select(id => DataStore.GetItemDataById(id)!)];
        Portal.StartGemBreakdown(() => Portal.StartRoutine(Portal.SpawnLoot()));
        App.RunFor(seconds);
        Portal.Object.Destroy();
        App.RunFor(3);
        Assert.Equal(["helmet_tin_bonnet", "rifle_copper_hornet"], InventoryManager.Instance.bag.Select(item => item.ItemData.localItemID).Order());
        Assert.Equal(1, InventoryOnServer().Items.Find(item => item.ItemId == Artifact)?.RemainingUses);
    }

    [Fact]
    public void What_the_bag_has_no_room_for_waits_for_the_next_opening()
    {
        ChooseBot();
        LootPortalManager.rolledItemDatas = [.. new[] { "rifle_copper_hornet", "helmet_tin_bonnet", "arms_rag_wraps" }.Select(id => DataStore.GetItemDataById(id)!)];
        InventoryManager.Instance.capacity = 2;
        Portal.StartGemBreakdown(() => Portal.StartRoutine(Portal.SpawnLoot()));
        App.RunFor(12);
        Assert.Equal(2, ClaimAll().Count);
        Assert.Equal(2, InventoryManager.Instance.bag.Count);
        InventoryManager.Instance.capacity = 10;
        LootPortalManager.rolledItemDatas = [DataStore.GetItemDataById(Artifact)!];
        Portal.StartGemBreakdown(() => Portal.StartRoutine(Portal.SpawnLoot()));
        App.RunFor(12);
        Assert.Equal(2, ClaimAll().Count);
        Assert.Equal("arms_rag_wraps", InventoryManager.Instance.bag[2].ItemData.localItemID);
    }
}
