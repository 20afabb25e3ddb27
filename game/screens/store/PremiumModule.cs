/*
 * Keeps the buy button of the season pass in step with whether the player owns it. Setup,
 * enabling, a new inventory and a successful purchase all end in UpdateBuyButtonLabel, which asks
 * PlayfabManager afresh and stores no answer of its own. The same class serves the store tile,
 * through Template, and the offer box, through Build.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>The season pass. Nobody needs two, and the rewards that are due for it are taken at once.</summary>
public sealed class PremiumModule : StoreModule
{
    public static readonly Template Template = new("Season Pass", () => new PremiumModule().BuildTile());

    public Image checkMarkSprite = Icons.Check, lockSprite = Icons.Lock;

    /// <summary>The tile stands on the season's track.</summary>
    public bool isTimeline;

    public readonly Label remainingTimeInfoText = Parts.Text("", color: Style.Warm, weight: TypeWeight.SemiBold);

    public PremiumModule() => singlePurchase = true;

    /// <summary>The tile as it stands in the offer box.</summary>
    public SceneObject Build() => BuildOffer(new SceneObject("time", remainingTimeInfoText));

    public override void Setup(StoreItem item, string storeID, StoreLocation location)
    {
        base.Setup(item, storeID, location);
        UpdateBuyButtonLabel();
        SetDaysRemaining();
    }

    /// <summary>
    /// Shows "?" when there is no SeasonWatcher or it has no number of days. The text is written
    /// once for each call and does not count down by itself.
    /// </summary>
    public void SetDaysRemaining() =>
        remainingTimeInfoText.Text = CVLocalization.GetTranslation("days_remaining")
            .Replace("{[TIME]}", $"{SeasonWatcher.Instance.OrNone()?.DaysUntilNextSeasonReset?.ToString() ?? "?"}");

    public void UpdateBuyButtonLabel()
    {
        // Enabling and inventory news also lead here, and without an offer there is nothing to
        // label.
        if (storeItem is null) return;
        var isOwned = singlePurchase && PlayfabManager.HasItem(playfabItemID);
        // Owned comes first and shows the check mark, on the track or off it. Not owned on the
        // track shows the lock; not owned elsewhere leaves label and icon as they stand.
        if (!isOwned && !isTimeline) return;
        (priceLabel.Text, currencyIcon.Image, currencyIcon.Object.IsActive) = isOwned
            ? (CVLocalization.GetTranslation("Owned"), checkMarkSprite, true) : (CVLocalization.GetTranslation("ACTIVATE"), lockSprite, true);
    }

    public override void BuyCallback(bool success)
    {
        base.BuyCallback(success);
        if (!success) return;
        UpdateBuyButtonLabel();
        TimelineManager.Instance.ColletAllAvailableSeasonPrizes();
    }

    protected override void OnEnabled() => UpdateBuyButtonLabel();

    protected override void OnInventory(List<ItemInstance> inventory) => UpdateBuyButtonLabel();
}
