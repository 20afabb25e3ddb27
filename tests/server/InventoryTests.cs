/*
 * Checks what players own: equipment with its saved record, stacks of materials, crafting, loot
 * bots and exchanges. A test gets a new RunningServer and new players, calls functions and then
 * reads the inventory back, because the answer alone does not show what was stored. Equipment is
 * one item per piece with CustomData and no uses, while materials and bots are stacks that count
 * RemainingUses. Much rests on changes being whole: a refused call must leave balances, stacks and
 * records as they were, also when many arrive at once.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Corvane.Models.Playfab;
using Corvane.Server.Contract;

namespace Corvane.Server.Tests;

public sealed class InventoryTests : IDisposable
{
    readonly RunningServer server = new();

    /// <summary>
    /// The record of a piece as the game sends it. Stats is JSON inside a string, and a piece that
    /// is not yet stored has no instance id.
    /// </summary>
    static Dictionary<string, object?> Helmet(string? instanceId = null, string state = "none", int level = 12) => new()
    {
        ["Attribute"] = 45.5,
        ["CustomId"] = "helmet_tin_bonnet",
        ["Level"] = level,
        ["Stats"] = """{"S":12.5,"H":80.25}""",
        ["State"] = state,
        ["PlayfabItemId"] = "helmet_tin_bonnet",
        ["PlayFabInstanceId"] = instanceId,
    };

    /// <summary>
    /// Sends the item as JSON text, whereas modifyPlayerLoot gets its pieces as objects. The id in
    /// the answer is the one the server gave the piece and is needed to change it later.
    /// </summary>
    static async Task<string> AddHelmet(Player player) =>
        (await player.Call<JsonElement>("addPlayerLootStaaggered",
            new { item = JsonSerializer.Serialize(Helmet()), CatalogVersion = "Catalog_v2" })).GetProperty("InstanceId").GetString()!;

    [Fact]
    public async Task Equipment_keeps_the_record_that_was_saved_last()
    {
        using var player = await server.NewPlayer();
        var id = await AddHelmet(player);
        // "GONE" belongs to no item. It comes first on purpose: it must be passed over without
        // keeping the change after it from being saved.
        await player.Call("modifyPlayerLoot", new { itemList = new[] { Helmet("GONE"), Helmet(id, "equipped", 13) } });

        var item = Assert.Single((await player.Send(new ReadInventory())).Items);
        Assert.Equal((id, "Helmet", null), (item.ItemInstanceId, item.ItemClass, item.RemainingUses));
        // Values come back as text whatever they were sent as, 45.5 as "45.5", and the id that was
        // null on adding is now filled in.
        Assert.Equal(
            new Dictionary<string, string>
            {
                ["Attribute"] = "45.5", ["CustomId"] = "helmet_tin_bonnet", ["Level"] = "13", ["Stats"] = """{"S":12.5,"H":80.25}""",
                ["State"] = "equipped", ["PlayfabItemId"] = "helmet_tin_bonnet", ["PlayFabInstanceId"] = id,
            },
            item.CustomData);
    }

    [Fact]
    public async Task Friends_are_seen_in_what_they_wear()
    {
        using var player = await server.NewPlayer();
        using var friend = await server.NewPlayer();
        await friend.Call("SendFriendRequest", new { FriendPlayFabId = player.Id });
        var id = await AddHelmet(friend);
        // The friend is listed without a further step by the player, but the helmet is in state
        // "none", and only what is "equipped" counts as worn.
        Assert.Empty(Assert.Single(await player.Send(new ReadFriends())).Worn!);
        await friend.Call("modifyPlayerLoot", new { itemList = new[] { Helmet(id, "equipped") } });
        Assert.Equal(["helmet_tin_bonnet"], Assert.Single(await player.Send(new ReadFriends())).Worn!);
    }

    [Fact]
    public async Task Nobody_reaches_into_another_players_inventory()
    {
        using var owner = await server.NewPlayer();
        using var thief = await server.NewPlayer();
        var id = await AddHelmet(owner);
        await owner.Call("grantCatalogItems", new { itemIds = new[] { "rare_lootbot" } });
        // Items come in the order they were added, so the helmet is at 0 and the stack of bots at
        // 1.
        var stack = (await owner.Send(new ReadInventory())).Items[1].ItemInstanceId;

        // The call names the owner, and that must not count: whose inventory is meant follows from
        // who is logged in. The answers of these three calls are not looked at, only that the
        // owner's items stay.
        await thief.Call("removePlayerLoot", new { itemList = new[] { new { ItemInstanceId = id, PlayFabId = owner.Id } } });
        await thief.Call("removePlayerLootStaggered", new { removeId = stack });
        await thief.Call("modifyPlayerLoot", new { itemList = new[] { Helmet(id, "stashed") } });
        Assert.Equal(ErrorCode.NotOwned, await thief.ErrorOf(new ConsumeUses(stack, 1)));

        var items = (await owner.Send(new ReadInventory())).Items;
        Assert.Equal([id, stack], items.Select(item => item.ItemInstanceId));
        Assert.Equal("none", items[0].CustomData!["State"]);
    }

    [Fact]
    public async Task First_grants_at_once_end_in_one_stack()
    {
        using var player = await server.NewPlayer();
        // None of the calls knows a stack yet, hence "empty". If two of them each found no stack
        // and made one, there would be two items; 20 * 3 = 60 in a single one shows that they did
        // not.
        await Task.WhenAll(Enumerable.Range(0, 20).Select(_ =>
            player.Call<JsonElement>("GrantResource", new { itemID = "metal", itemInstanceID = "empty", amount = 3, CatalogVersion = "Catalog_v2" })));

        Assert.Equal(60, Assert.Single((await player.Send(new ReadInventory())).Items).RemainingUses);
    }

    /// <summary>
    /// A circuitry takes 30 metal and 3 sapphite. For two, 30 metal are too few and 61 one too
    /// many. The amounts for three are right, but 90 metal are more than the 70 owned.
    /// </summary>
    [Theory]
    [InlineData(30, 3, 1, true)]
    [InlineData(60, 6, 2, true)]
    [InlineData(30, 6, 2, false)]
    [InlineData(61, 6, 2, false)]
    [InlineData(90, 9, 3, false)]
    public async Task Crafting_takes_what_the_recipe_says_or_nothing(int metal, int sapphite, int made, bool succeeds)
    {
        using var player = await server.NewPlayer();
        var (first, second) = (await Own("metal", 70), await Own("sapphite", 20));
        var answer = await player.Call("CraftItem", new
        {
            itemDict = new Dictionary<string, int> { [first.ItemInstanceId] = metal, [second.ItemInstanceId] = sapphite },
            itemsToGrantID = Enumerable.Repeat("circuitry", made),
        });

        Assert.Equal(succeeds, answer.Error is null);
        // After a refusal neither material may be missing, also where only one of them was wrong.
        Assert.Equal(succeeds ? (70 - metal, 20 - sapphite, made) : (70, 20, 0),
            (await player.Uses("metal"), await player.Uses("sapphite"), await player.Uses("circuitry")));

        Task<ItemInstance> Own(string material, int amount) =>
            player.Call<ItemInstance>("GrantResource", new { itemID = material, itemInstanceID = "empty", amount });
    }

    [Fact]
    public async Task Somebody_who_owns_a_lot_and_asks_twice_crafts_once()
    {
        using var player = await server.NewPlayer();
        var piece = new { CustomId = "helmet_tin_bonnet", Level = 1, Stats = """{"H":80.25,"S":12.5,"A":3.75}""", State = "stashed",
            PlayfabItemId = "helmet_tin_bonnet" };
        // Fifty calls with six pieces each make 300, a long inventory, with which the repeated
        // call must still be known.
        for (var i = 0; i < 50; i++) await player.Call("addPlayerLoot", new { itemList = Enumerable.Repeat(piece, 6) });
        var metal = await player.Call<ItemInstance>("GrantResource", new { itemID = "metal", itemInstanceID = "empty", amount = 90 });
        var sapphite = await player.Call<ItemInstance>("GrantResource", new { itemID = "sapphite", itemInstanceID = "empty", amount = 9 });
        // Both calls carry the id "crafting". The material would do for three, so a second
        // crafting would go through unless the id stops it, and leave 30 metal and 2 circuitry.
        for (var i = 0; i < 2; i++)
            await player.Call("CraftItem", new
            {
                itemDict = new Dictionary<string, int> { [metal.ItemInstanceId] = 30, [sapphite.ItemInstanceId] = 3 },
                itemsToGrantID = new[] { "circuitry" },
            }, "crafting");
        Assert.Equal((60, 1), (await player.Uses("metal"), await player.Uses("circuitry")));
    }

    [Fact]
    public async Task Nobody_fills_the_disk_with_equipment()
    {
        using var player = await server.NewPlayer();
        object Item(string attribute) =>
            new { CustomId = "helmet_tin_bonnet", Level = 1, Stats = "{}", State = "none", PlayfabItemId = "helmet_tin_bonnet", Attribute = attribute };
        // Its value is simply 1, so it is the length of the text that has to be refused.
        Assert.NotNull((await player.Call("addPlayerLoot", new { itemList = new[] { Item("1." + new string('0', 100_000)) } })).Error);
        var six = new { itemList = Enumerable.Repeat(Item("1"), 6).ToArray() };
        // These ask for 2400 pieces. A call is carried out whole or not at all, so 333 of them fit
        // and make 1998; one more would reach 2004, over the 2000 allowed. Sent at once, they must
        // not slip past the limit together.
        var answers = await Task.WhenAll(Enumerable.Range(0, 400).Select(_ => player.Call("addPlayerLoot", six)));
        Assert.Contains(answers, answer => answer.Error?.Message.Contains("2000") == true);
        Assert.Equal(1998, (await player.Send(new ReadInventory())).Items.Count);
    }

    [Fact]
    public async Task Every_twentieth_legendary_bot_holds_a_legendary_item()
    {
        var catalog = new GameContent(Path.Combine(AppContext.BaseDirectory, "content")).Catalog;
        using var player = await server.NewPlayer();
        for (var opening = 1; opening <= 40; opening++)
        {
            var bot = await player.Call<ItemInstance>("addCatalogItem", new { itemId = "legendary_lootbot" });
            var result = await player.Call<LootBotOpeningResult>("evaluateDropTable", new { ItemID = "legendary_lootbot" });
            // The bot has to be used up before the next round, or evaluateDropTable would show the
            // same content again and the count would stand still.
            await player.Send(new ConsumeUses(bot.ItemInstanceId, 1));
            var saved = (await player.Send(new ReadUserData(["BotOpenData"])))["BotOpenData"];
            Assert.Equal(result.botOpenData, JsonSerializer.Deserialize<Dictionary<string, int>>(saved));
            // The count goes back to 0 with the twentieth opening: 19 gives 19, 20 gives 0, 21
            // gives 1.
            Assert.Equal(opening % 20, result.botOpenData["legendary_lootbot"]);
            Assert.Equal(3, result.itemIds.Length);
            Assert.All(result.itemIds, id => Assert.InRange(catalog.Find(id)!.Rarity, RarityKey.epic, RarityKey.mythic));
            // Only the 20th and 40th are sure to hold one. The others may by chance, so nothing is
            // asserted of them.
            if (opening % 20 == 0)
                Assert.Contains(result.itemIds, id => catalog.Find(id)!.Rarity == RarityKey.legendary);
        }
    }

    [Fact]
    public async Task A_loot_bot_holds_the_same_until_it_is_used_up_and_counts_once()
    {
        using var player = await server.NewPlayer();
        await player.Call("grantCatalogItems", new { itemIds = (string[])["epic_lootbot", "epic_lootbot"] });
        var looks = new List<LootBotOpeningResult>();
        for (var look = 0; look < 5; look++) looks.Add(await player.Call<LootBotOpeningResult>("evaluateDropTable", new { ItemID = "epic_lootbot" }));
        // The items are joined into text because arrays in a tuple are compared by reference. The
        // count stays at 1 however often one looks, so looking again cannot be used to draw
        // something better.
        Assert.All(looks, look => Assert.Equal((1, string.Join(" ", looks[0].itemIds)), (look.botOpenData["epic_lootbot"], string.Join(" ", look.itemIds))));

        var stack = (await player.Send(new ReadInventory())).Items.Single().ItemInstanceId;
        // Uses up one of the two bots in the stack, which is what makes the next look a new
        // opening with the count 2.
        await player.Call("exchange",
            new { costs = new { CO = 300 }, uses = new Dictionary<string, int> { [stack] = 1 }, currencies = new { }, items = new { },
            equipment = Array.Empty<object>(), changed = Array.Empty<object>(), data = new { } });
        Assert.Equal(2, (await player.Call<LootBotOpeningResult>("evaluateDropTable", new { ItemID = "epic_lootbot" })).botOpenData["epic_lootbot"]);
    }

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Only the first row is allowed. The others ask for more coins than the 500 there are, for an
    /// item that is not given out this way, for a record the player may not write, and for uses of
    /// a stack that is not the player's.
    /// </summary>
    [Theory]
    [InlineData("""{"costs":{"CO":300},"items":{"metal":4},"data":{"QuestData":"new"}}""", true)]
    [InlineData("""{"costs":{"CO":501},"items":{"metal":4},"data":{"QuestData":"new"}}""", false)]
    [InlineData("""{"costs":{"CO":300},"items":{"metal":4,"coin_pack_4":1},"data":{"QuestData":"new"}}""", false)]
    [InlineData("""{"costs":{"CO":300},"items":{"metal":4},"data":{"BotOpenData":"{}"}}""", false)]
    [InlineData("""{"uses":{"somebody's":1},"items":{"metal":4},"data":{"QuestData":"new"}}""", false)]
    public async Task An_exchange_happens_whole_or_not_at_all(string exchange, bool succeeds)
    {
        using var player = await server.NewPlayer();
        var all = JsonNode.Parse("""{"costs":{},"uses":{},"currencies":{"SD":5},"items":{},"equipment":[],"changed":[],"data":{}}""")!.AsObject();
        // Replaces whole entries of the full exchange, so each row need only name what it changes.
        // A JsonNode can have one parent only, hence the clone.
        foreach (var (key, value) in JsonNode.Parse(exchange)!.AsObject()) all[key] = value!.DeepClone();

        Assert.Equal(succeeds, (await player.Call("exchange", all)).Error is null);
        var saved = (await player.Send(new ReadUserData(["QuestData"]))).GetValueOrDefault("QuestData");
        // On success 500 - 300 = 200 CO and 50 + 5 = 55 SD. On failure even the 5 SD, which are
        // part of every row and allowed in themselves, must not arrive.
        Assert.Equal(succeeds ? (200, 55, 4, "new") : (500, 50, 0, null),
            (await player.Balance("CO"), await player.Balance("SD"), await player.Uses("metal"), saved));
    }
}
