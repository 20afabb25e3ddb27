/*
 * Reduces a bundle to one number under the tile, with a tag for the first-purchase bonus. Setup
 * writes both texts, while OnRefresh only switches the tag on or off. GemStoreContent refreshes
 * its tiles after a gem purchase, so the tag can vanish without a new Setup.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>A tile that sells a lot of one thing: a pouch of coins, three loot bots.</summary>
public sealed class SingleBundleModule : BundleModule
{
    public static readonly Template Template = new("Store Pack", () => new SingleBundleModule().Build());

    public readonly Label amountLabel = new() { Spot = Spot.BottomEdge, Position = new(0, -90), Size = new(-24, 42), TypeSize = Style.Body,
        Weight = TypeWeight.Bold, Outline = Style.Ground.WithAlpha(0.7f) };
    public readonly Label bonusText = new() { Size = new(0, 36), FitsWidth = true, TypeSize = Style.Small, Weight = TypeWeight.Bold, Color = Style.Ground };

    /// <summary>There while the first gems that are paid for are some more.</summary>
    public readonly SceneObject bonusTag;

    public SingleBundleModule() =>
        bonusTag = new SceneObject("bonus",
            new Panel { Spot = Spot.TopLeft, Position = new(10, 58), Size = new(0, 38), FitsWidth = true, Corner = 12, Color = Style.Accent,
            TakesTouch = false, Flow = new Row { Padding = new(12, 0) } }) { IsActive = false }
        .With(new SceneObject("text", bonusText));

    public override void Setup(StoreItem item, string storeID, StoreLocation location)
    {
        base.Setup(item, storeID, location);
        // Items go before money: the count of the last item entry is taken, else the first
        // currency, else 0, which leaves the label empty.
        var amount = itemDictionary is { Count: > 0 } items ? items.Values.Last() : (int)(catalogItem?.Bundle?.Currencies.Values.FirstOrDefault() ?? 0);
        amountLabel.Text = amount > 0 ? amount.ToString("N0") : "";
        // Written even while the tag is hidden, so OnRefresh need not work it out. With a bonus of
        // 20, an amount of 500 gives "+100".
        bonusText.Text = "+" + (PlayfabManager.FirstTimePurchaseBonus / 100f * amount).ToString();
        OnRefresh();
    }

    public override void OnRefresh() => bonusTag.IsActive = Bonus > 0;

    SceneObject Build() => BuildTile(new SceneObject("amount", amountLabel), bonusTag);
}
