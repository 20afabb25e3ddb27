/*
 * Shows a bundle either as a grid of small tiles, one for each item and currency in it, or, when
 * it holds no items, as a single sum of money. The base Setup fills itemDictionary, which decides
 * whether the grid is active; ShowAmount then reads that flag and shows the sum only when the grid
 * is off. Setup empties the grid before filling it, so one tile can show one offer after another.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>A tile that also shows everything that is in a bundle.</summary>
public class ChestModule : BundleModule
{
    const float TileSize = 130, Gap = 12, SmallScale = 0.38f;

    public static readonly Template Template = new("Store Bundle", () =>
    {
        var tile = new ChestModule();
        // Sizes are given before scaling: 5 × 130 / 0.38 is about 1710, which at a scale of 0.38
        // comes to 650 on the store tile.
        var (contents, wide) = (tile.itemList.Get<Element>()!, TileSize / SmallScale);
        (contents.Spot, contents.Position, contents.Size, contents.Flow) =
            (Spot.Bottom, new(0, -90), new(5 * wide, TileSize), new Row { Gap = Gap, Along = Align.Middle });
        contents.Place.LocalScale = new(SmallScale);
        return tile.BuildTile(tile.itemList);
    });

    /// <summary>What is in it, in tiles; only there when it holds items.</summary>
    public readonly SceneObject itemList = new("contents", new Element { FitsHeight = true, Flow = new Grid { Cell = new(TileSize), Gap = Gap } });

    /// <summary>How much money is in it, when that is all.</summary>
    public readonly Label amountLabel = new() { Size = new(0, 60), FitsWidth = true, TypeSize = Style.Heading, Weight = TypeWeight.Bold };

    readonly ImageBox amountSign = new() { Size = new(52) };
    readonly SceneObject money;

    public ChestModule() => money = Parts.Row(new SceneObject("sign", amountSign), new SceneObject("amount", amountLabel));

    /// <summary>The tile as it stands in the offer box.</summary>
    public virtual SceneObject Build() => BuildOffer(money, itemList);

    public override void Setup(StoreItem item, string storeID, StoreLocation location)
    {
        base.Setup(item, storeID, location);
        // Has to be set before ShowAmount, which takes it as the sign that there are items.
        itemList.IsActive = itemDictionary is { Count: > 0 };
        // Walks over a copy, so that destroying a child cannot disturb the loop.
        foreach (var old in itemList.Children.ToArray()) old.Destroy();
        ShowAmount();
        if (catalogItem?.Bundle is not { } bundle) return;
        // The base filled itemDictionary from this same bundle, so it is there. A bundle of money
        // alone gets its tiles too, but they stay hidden with the grid.
        foreach (var (id, count) in itemDictionary!.Concat(BundleHelper.GetBundleCurrencyDictionary(bundle)))
            if (DataStore.GetServerObjectById(id) is { } inside)
                itemList.With(Parts.Tile(inside.icon, inside.rarityData.color, isLive ? count.ToString("N0") : ""));
    }

    void ShowAmount()
    {
        // With items in the grid, or no bundle or currency at all, the amount is 0 and the row
        // stays hidden. Otherwise only the first currency counts: 500 with a Bonus of 20 reads
        // "500 +100".
        var (currency, amount) = itemList.IsActive ? default : catalogItem?.Bundle?.Currencies.FirstOrDefault() ?? default;
        money.IsActive = amount > 0;
        if (amount == 0) return;
        amountLabel.Text = amount.ToString("N0") + (Bonus > 0 ? $" +{amount * Bonus / 100:N0}" : "");
        amountSign.Image = DataStore.VirtualCurrencyLookup[currency]?.icon;
    }
}
