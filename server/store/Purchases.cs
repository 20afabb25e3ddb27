using System.Text.Json;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Buying: offers of the stores for a currency of the game, and products for real money.</summary>
public sealed class Purchases(GameContent content, PlayerItems items, ServerSettings settings)
{
    public GrantedItems Buy(Call call, BuyItem purchase)
    {
        var entry = Listed(purchase.ItemId);
        var offer = content.Stores.Find(purchase.StoreId)?.Items.Find(item => item.ItemId == purchase.ItemId);
        if (offer is null || purchase.Currency == Currencies.RealMoney
            || !offer.Prices.TryGetValue(purchase.Currency, out var price) || price != purchase.Price)
            throw new RefusedException(ErrorCode.NotForSale, "The store does not sell that at this price.");
        if (items.CountOf(call, entry.Id) >= entry.Limit)
            throw new RefusedException(ErrorCode.NotForSale, "You own as many of these as you can.");
        if (!Currencies.TrySpend(call, purchase.Currency, purchase.Price))
            throw new RefusedException(ErrorCode.NotEnoughCurrency, "You do not have enough to buy that.");
        return new GrantedItems(items.Grant(call, entry, 1, new ItemOrigin(purchase.StoreId, null, purchase.Currency, price)));
    }

    /// <summary>
    /// Grants the goods of a real-money purchase, and the same goods again when the answer got lost. Only a server whose operator lets
    /// players try the store without money does so: there is no payment service here that could vouch for a purchase.
    /// </summary>
    public GrantedItems Redeem(Call call, RedeemPurchase purchase)
    {
        if (!settings.AcceptsTestPurchases)
            throw new RefusedException(ErrorCode.NotForSale, "This server takes no purchases for real money.");
        var entry = Listed(purchase.ItemId);
        if (!entry.Item.Prices.TryGetValue(Currencies.RealMoney, out var price) || purchase.PurchaseId.Length is < 16 or > 64)
            throw new RefusedException(ErrorCode.NotForSale, "That is not sold for real money.");
        var granted = call.Records.Text($"select granted from purchases where id = {purchase.PurchaseId} and player = {call.PlayerId}");
        if (granted is not null)
            return new GrantedItems(JsonSerializer.Deserialize<List<ItemInstance>>(granted, Wire.Json)!);

        var goods = items.Grant(call, entry, 1, new ItemOrigin(null, null, Currencies.RealMoney, price));
        if (IsGemPack(entry) && !call.Records.List($"select item from purchases where player = {call.PlayerId}", row => row.GetString(0))
            .Any(item => IsGemPack(content.Catalog.Find(item))))
            GrantBonus(call, entry.Item.Bundle!);
        call.Records.Execute($"""
            insert into purchases (id, player, item, bought, granted)
            values ({purchase.PurchaseId}, {call.PlayerId}, {entry.Id}, {call.NowMilliseconds}, {JsonSerializer.Serialize(goods, Wire.Json)})
            """);
        UserData.Store(call, UserDataKeys.RealMoneyPurchases, "true");
        return new GrantedItems(goods);
    }

    /// <summary>Notes that the game has shown the goods of a purchase.</summary>
    public void Record(Call call, string itemId)
    {
        var recorded = call.Records.Execute($"update purchases set recorded = 1 where player = {call.PlayerId} and item = {itemId}");
        if (recorded == 0)
            throw new RefusedException(ErrorCode.NotOwned, "There is no such purchase.");
    }

    /// <summary>The first gems that a player pays for are some more.</summary>
    void GrantBonus(Call call, Contents pack)
    {
        foreach (var (code, amount) in pack.Currencies)
            Currencies.Change(call, code, (long)amount * content.TitleData.FirstPurchaseBonus / 100);
    }

    static bool IsGemPack(CatalogEntry? entry) => entry?.Item.Tags.Contains("gem_pack") == true;

    CatalogEntry Listed(string itemId) =>
        content.Catalog.Find(itemId) ?? throw new RefusedException(ErrorCode.NotForSale, "There is no such item.");
}
