/*
 * Checks the server's catalogue against the game's own definitions, and how a promoted offer is
 * drawn. The first test needs StartGame, because the login fills the static catalogue; the second
 * sets the static catalogue and stores itself and does without a login.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

public sealed class CatalogTests : BackendTest
{
    [Fact]
    public void Every_offer_of_the_server_is_something_the_game_knows()
    {
        StartGame();
        var known = App.Definitions.All<ServerObject>().Select(definition => definition.serverID).ToHashSet();
        Assert.All(PlayfabManager.catalogItems, item => Assert.Contains(item.ItemId, known));
        Assert.Equal("RM", PlayfabManager.GetCatalogItemById(PlayfabManager.PremiumPassID)!.Prices.GetAt(0).Key);
        Assert.False(PlayfabManager.PlayerHasPremiumPass);
    }

    [Fact]
    public void Promoted_offers_are_drawn_from_all_stores()
    {
        CatalogItem Item(string id, params string[] tags) => new() { ItemId = id, ItemClass = "Bundle", Tags = [.. tags] };
        // The first entry for "b" has no tag and must win over the second, so "b" is never drawn.
        // "gone" is in a store but not in the catalogue and must be passed over.
        PlayfabManager.CreateCatalogDictionary([Item("a", "promoted"), Item("b"), Item("b", "promoted")]);
        PlayfabManager.StoreDictionary = new() { ["COIN_STORE"] = [new("a", []), new("b", []), new("gone", [])], ["VALUE_STORE"] = [new("a", [])] };
        var drawn = Enumerable.Range(0, 100).Select(_ => PlayfabManager.GetRandomPromotedItem()!).ToArray();
        Assert.All(drawn, offer => Assert.Equal("a", offer.storeItem.ItemId));
        Assert.Equal(["COIN_STORE", "VALUE_STORE"], drawn.Select(offer => offer.storeID).Distinct().Order());

        PlayfabManager.StoreDictionary.Clear();
        Assert.Null(PlayfabManager.GetRandomPromotedItem());
    }
}
