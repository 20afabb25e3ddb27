using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>A catalog item with what only the server needs to know of it.</summary>
public sealed record CatalogEntry(CatalogItem Item, string DisplayName, RarityKey Rarity, ItemKind Kind)
{
    public string Id => Item.ItemId;

    /// <summary>Several copies are one stack with a number of uses.</summary>
    public bool IsCounted => Kind is not (ItemKind.Equipment or ItemKind.Bundle);

    /// <summary>The game may grant it as a prize: not equipment, which comes with its rolls, nor what has to be bought or won on a leaderboard.</summary>
    public bool IsPrize => Kind is not (ItemKind.Equipment or ItemKind.Bundle or ItemKind.Badge);

    /// <summary>How many a player may own before the stores stop selling it.</summary>
    public int Limit { get; init; } = int.MaxValue;
}
