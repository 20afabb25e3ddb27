/*
 * Follows a loot bot from choosing it through opening to claiming the prizes, then shows the drop
 * chances, for each screen. Fill supplies the inventory, prices and drop tables before any view
 * opens. The contents are fixed by inside rather than rolled, and both the opening and the prize
 * view work from the same rolledItemDatas. Next only decides on pictures; the steps between them
 * run in any case.
 */
using System.Text.Json;
using Corvane.Engine.Desktop;
using Corvane.Models.Playfab;
using Corvane.Server.Contract;

namespace Corvane.Pictures;

/// <summary>A loot bot from the choice to the last prize.</summary>
sealed class PrizeSheet : Sheet
{
    /// <summary>
    /// Fill also puts the second entry into the inventory, so that prize is one the player already
    /// owns.
    /// </summary>
    static readonly string[] inside = ["rifle_copper_hornet", "artifact_42", "rifle_kingfishers_due"];

    static PrizeViewController Reveal => App.Scenes.FindAll<PrizeViewController>()[0];

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.Begin(screen);
            Fill();
            Player.Open(viewName.lootBotView);
            App.RunFor(1);
            if (Next("loot bots")) yield return Player.Look();
            LootBotPanel.Instance._epicLootBotModule.SelectBot();
            // Picks the first tile that holds an item, so at least one must do so after the bot is
            // selected.
            LootBotPanel.Instance.potentialDisplay.moduleList.Find(tile => tile.item is not null)!.OnClickButton();
            App.RunFor(1.5f);
            if (Next("chosen loot bot")) yield return Player.Look();

            LootPortalManager.rolledItemDatas = [.. inside.Select(id => DataStore.GetItemDataById(id)!)];
            // The rewards are made from the list set just above, so the two lines must keep this
            // order.
            LootPortalManager.rewards = LootPortalManager.Instance.MakeRewards(LootPortalManager.rolledItemDatas);
            LootPortalManager.Instance.StartGemBreakdown(() => LootPortalManager.Instance.StartRoutine(LootPortalManager.Instance.SpawnLoot()));
            // The waits add up: the pictures fall at 1.8, 2.2, 2.55, 3.05, 3.75 and 6.15 seconds
            // after the start.
            foreach (var seconds in (float[])[1.8f, 0.4f, 0.35f, 0.5f, 0.7f, 2.4f])
            {
                App.RunFor(seconds);
                if (Next("opening")) yield return Player.Look();
            }
            LootPortalManager.Instance.Object.Destroy();

            ViewManager.instance.ChangeView(viewName.prizeView);
            App.RunFor(0.5f);
            // The three items and the currency make four prizes, which the count of the loop below
            // must match.
            Reveal.ShowPrizes([.. LootPortalManager.rolledItemDatas.Select(Win), PlayerPrizeReward.BuildPrize("MS", 40)], null);
            for (var i = 0; i < 4; i++)
            {
                App.RunFor(2);
                if (Next("prize")) yield return Player.Look();
                Reveal.OnClaimButtonPress();
            }
            App.RunFor(1);
            Player.Open(viewName.dropPercentageView);
            // The percentages come from LootManager, whose drop tables Fill has set.
            App.Scenes.FindAll<DropPercentageView>()[0].Setup(LootManager.Instance.GetAllLootBotPercentages());
            if (Next("drop chances")) yield return Player.Look();
        }
    }

    /// <summary>
    /// Equipment is rolled into an actual item first; anything else is wrapped as it is, with an
    /// amount of 1.
    /// </summary>
    static PlayerPrizeReward Win(ItemData data) =>
        data is EquippableItemData equipment ? PrizeManager.CreateItemPlayerPrize(equipment.Roll(), 1) : new PlayerPrizeReward(data, 1);

    static void Fill()
    {
        // Stocks fall by 3 from one bot to the next: 7, 4, 1 for the first three.
        PlayfabManager.InventoryItems =
            [.. LootBotModule.Bots.Select((bot, i) => new ItemInstance { ItemId = bot.serverID, ItemInstanceId = bot.serverID, RemainingUses = 7 - 3 * i }),
                new ItemInstance { ItemId = inside[1], RemainingUses = 1 }];
        // Opening costs rise by 600: 300, 900, 1500. With two dollar signs only double braces
        // insert a value, so the single ones stay as JSON.
        PlayfabManager.CreateCatalogDictionary(
            [.. LootBotModule.Bots.Select((bot, i) => new CatalogItem
            { ItemId = bot.serverID, ItemClass = "", CustomData = $$"""{"openingCost":"{{300 + 600 * i}}"}""" })]);
        LootManager.Instance.SetDropTables(ReadTables());
        PlayfabManager.BotOpenData = new() { ["legendary_lootbot"] = 13 };
    }

    /// <summary>The server's own odds.</summary>
    static RandomResultTables ReadTables()
    {
        var file = Path.Combine(AppContext.BaseDirectory, "content", "server", "drop-tables.json");
        // Ordered dictionaries keep tables and entries in the order of the file.
        var tables = JsonSerializer.Deserialize<OrderedDictionary<string, OrderedDictionary<string, int>>>(File.ReadAllText(file))!;
        // Each entry's key becomes the node's item id and its number the node's value.
        return new(new(tables.Select(table =>
            KeyValuePair.Create(table.Key,
                new RandomResultTable(table.Key, [.. table.Value.Select(node => new ResultTableNode(ResultTableNodeType.ItemId, node.Key, node.Value))])))));
    }
}
