/*
 * Checks what purchases cost and give, in the store's currencies and with real money. A test logs
 * in a new player, who starts with 50 SD and 500 CO, buys something and compares the balances and
 * items afterwards. Expected sums are therefore the starting amounts plus and minus what the test
 * itself did.
 */
using Corvane.Server.Contract;

namespace Corvane.Server.Tests;

public sealed class StoreTests : IDisposable
{
    readonly RunningServer server = new(settings => settings with { AcceptsTestPurchases = true });

    /// <summary>
    /// The first row is the valid offer, and the next four each change one part of it: price, sign,
    /// currency or store. The sixth is a real offer at 150 SD, more than the 50 a new player has.
    /// </summary>
    [Theory]
    [InlineData("coin_pack_1", "SD", 40, "COIN_STORE", null)]
    [InlineData("coin_pack_1", "SD", 1, "COIN_STORE", ErrorCode.NotForSale)]
    [InlineData("coin_pack_1", "SD", -40, "COIN_STORE", ErrorCode.NotForSale)]
    [InlineData("coin_pack_1", "CO", 40, "COIN_STORE", ErrorCode.NotForSale)]
    [InlineData("coin_pack_1", "SD", 40, "GEM_STORE", ErrorCode.NotForSale)]
    [InlineData("coin_pack_2", "SD", 150, "COIN_STORE", ErrorCode.NotEnoughCurrency)]
    [InlineData("gem_pack_1", "RM", 199, "GEM_STORE", ErrorCode.NotForSale)]
    public async Task A_purchase_costs_what_the_store_says(string item, string currency, int price, string store, int? error)
    {
        using var player = await server.NewPlayer();
        Assert.Equal(error, await player.ErrorOf(new BuyItem(item, currency, price, store, "Catalog_v2")));
        // A sale leaves 50 - 40 = 10 SD and adds 2500 CO; a refusal must leave both balances
        // untouched.
        Assert.Equal(error is null ? (10, 3000) : (50, 500), (await player.Balance("SD"), await player.Balance("CO")));
    }

    [Fact]
    public async Task A_bundle_gives_its_items_and_currencies_and_a_limit_holds()
    {
        using var player = await server.NewPlayer();
        await player.Call("addCurrencySafe", new { addValue = 100_000, currency = "CO" });
        await player.Send(new BuyItem("vehicle_4", "CO", 15000, "VEHICLE_STORE", "Catalog_v2"));
        // 85,500 CO are left, enough for a second one, so it is the limit that refuses and not the
        // price.
        Assert.Equal(ErrorCode.NotForSale, await player.ErrorOf(new BuyItem("vehicle_4", "CO", 15000, "VEHICLE_STORE", "Catalog_v2")));

        await player.Call("addCurrencySafe", new { addValue = 150, currency = "SD" });
        var goods = await player.Send(new BuyItem("starter_bundle", "SD", 150, "VALUE_STORE", "Catalog_v2"));
        // Three lootbots come as one item with three uses, not as three items.
        Assert.Equal([("rare_lootbot", 3), ("metal", 50)], goods.Items.Select(item => (item.ItemId, item.RemainingUses ?? 0)));
        Assert.Equal((500 + 100_000 - 15_000 + 5000, 160), (await player.Balance("CO"), await player.Balance("EN")));
    }

    [Fact]
    public async Task A_purchase_asked_for_twice_under_one_id_happens_once()
    {
        using var player = await server.NewPlayer();
        var purchase = new BuyItem("energy_pack_1", "SD", 20, "GENERAL_STORE", "Catalog_v2", Guid.NewGuid().ToString("N"));
        await player.Send(purchase);
        await player.Send(purchase);
        // 50 - 20 = 30 SD; a second charge would leave 10.
        Assert.Equal((30, 161), (await player.Balance("SD"), await player.Balance("EN")));
    }

    [Fact]
    public async Task A_real_money_purchase_is_granted_once_and_remembered()
    {
        using var player = await server.NewPlayer();
        var purchase = new RedeemPurchase("gem_pack_1", Guid.NewGuid().ToString(), "Catalog_v2");
        // Nothing has been redeemed yet, so the function answers with an error and the history
        // below stays empty.
        Assert.NotNull((await player.Call("recordPurchase", new { itemId = "gem_pack_1", catalogVersion = "Catalog_v2" })).Error);
        Assert.Empty(await player.Send(new ReadUserData(["RMPurchaseHistory"])));
        await player.Send(purchase);
        await player.Send(purchase);

        // The first gems are a fifth more.
        Assert.Equal(170, await player.Balance("SD"));
        // A new id makes it another purchase, which brings the plain 100.
        await player.Send(purchase with { PurchaseId = Guid.NewGuid().ToString() });
        Assert.Equal(270, await player.Balance("SD"));
        Assert.Null((await player.Call("recordPurchase", new { itemId = "gem_pack_1", catalogVersion = "Catalog_v2" })).Error);
        Assert.Single(await player.Send(new ReadUserData(["RMPurchaseHistory"])));
    }

    public void Dispose() => server.Dispose();
}
