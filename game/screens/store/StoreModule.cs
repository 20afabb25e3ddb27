/*
 * Sells one store offer through a tile. Setup takes the offer, picks the currency that is both
 * shown and paid, fills the labels, and then works out the purchase limit and level lock from the
 * catalogue's custom data. A press runs OnBuyButtonPress, which opens the offer box or, in the
 * tile that stands there, sends the purchase to PlayfabManager; BuyCallback ends it. Inventory and
 * level events repeat the limit and level steps as long as the tile lives. The shared parts are
 * arranged by BuildTile or BuildOffer, and BuildOffer has to come before Setup because it sets the
 * flags that Setup and the press read.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>
/// The base of every tile that sells something: its title, price, discount, purchase limit and level lock. In the store a press only leads to the offer box;
/// the tile that stands there buys.
/// Whoever derives from it puts the parts together, and fills in the rest when the tile is set up.
/// </summary>
public abstract class StoreModule : Component
{
    const float PictureSize = 200, OfferPicture = 520, OfferHeight = 560;
    const float LockedOpacity = 0.2f, SecondsPerTurn = 12;

    public readonly Label titleLabel = new() { Size = new(0, 36), TypeSize = Style.Body, Weight = TypeWeight.Bold };
    public readonly Label priceLabel = new() { Size = new(0, 44), TypeSize = Style.Body, Weight = TypeWeight.Bold, FitsWidth = true };
    public readonly Label discountLabel = new() { Size = new(0, 36), TypeSize = Style.Small, Weight = TypeWeight.Bold, Color = Style.Ground, FitsWidth = true };
    public readonly Label limitText = new() { Size = new(80, 32), TypeSize = Style.Small, Weight = TypeWeight.SemiBold, Color = Style.Quiet };
    public readonly Label levelLockText = new() { Size = new(0, 40), TypeSize = Style.Body, Weight = TypeWeight.Bold };
    public readonly ImageBox iconImage = new(), currencyIcon = new() { Size = new(40) };
    /// <summary>
    /// Setup and BuyCallback turn it on, and OnBuyButtonPress turns it off for the length of a
    /// purchase, so both automatic switches are off.
    /// </summary>
    public readonly CVButton buyButton = new() { disableAfterClick = false, enableOnShow = false };

    /// <summary>In the colour of the thing's rarity.</summary>
    public readonly Panel ground = new() { Color = Style.Ground, Corner = Style.WideCorner, BorderWidth = 3, TakesTouch = false };

    /// <summary>Below a model that stands there alone.</summary>
    public readonly Panel soloItemShadow = new() { Spot = Spot.Bottom, Position = new(0, -40), Size = new(320, 44), Corner = 22,
        Color = Style.Ground.WithAlpha(0.4f), TakesTouch = false };

    /// <summary>Lies over the tile while the hero's level is too low.</summary>
    public readonly Element lockedOverlay = new() { Spot = Spot.All, Flow = new Column { Along = Align.Middle, Across = Align.Middle, Gap = 12 } };

    /// <summary>Holds what fades under it.</summary>
    public readonly Element visualsCanvasGroup = new() { Spot = Spot.All };

    /// <summary>
    /// Filled by Setup. currencyKey is the first key of the offer's prices, and the label, the
    /// icon, the discount and the payment all go by it.
    /// </summary>
    public string playfabItemID = "", currencyKey = "", storeID = "";
    /// <summary>
    /// Null until an offer has been set up; presses, inventory events and level events do nothing
    /// before that.
    /// </summary>
    public StoreItem? storeItem;
    /// <summary>
    /// Where this is null there is no usual price to compare with, no limit and no required level.
    /// </summary>
    public CatalogItem? catalogItem;
    public StoreLocation location;
    /// <summary>
    /// Setup reads it, so it has to be set before.
    /// </summary>
    public bool showItemTitle = true;

    /// <summary>Nobody needs two of them.</summary>
    public bool singlePurchase;

    /// <summary>The tile stands in the offer box, and buys at once.</summary>
    public bool purchaseHelper;

    /// <summary>Shows the model itself. Among many offers a still picture does.</summary>
    protected bool isLive;

    /// <summary>A purchase that this tile began is over, with whether it succeeded.</summary>
    public event Action<bool>? E_OnPurchaseResult;

    public CatalogItem? CatalogItem => catalogItem;
    public string CurrencyKey => currencyKey;

    /// <summary>
    /// The badge wraps discountLabel, and a field initializer may not refer to another instance
    /// field; the constructor body runs after all of them.
    /// </summary>
    protected StoreModule() =>
        discountBadge = new SceneObject("discount",
            new Panel { Spot = Spot.TopRight, Size = new(0, 38), FitsWidth = true, Corner = 12, Color = Style.Good, TakesTouch = false,
            Flow = new Row { Padding = new(12, 0) } })
        .With(new SceneObject("text", discountLabel));

    /// <summary>
    /// Decides only whether the buy button is there. OnBuyButtonPress asks for limit and level
    /// itself, so an override changes what is seen and not what a press lets through.
    /// </summary>
    protected virtual bool IsForSale => !IsLevelLocked() && !IsLimited();

    /// <summary>What the game knows of the thing for sale.</summary>
    protected ServerObject? Definition => DataStore.GetServerObjectById(playfabItemID);

    readonly SceneObject discountBadge;
    readonly Label description = new() { FitsHeight = true, Wraps = true, TypeSize = Style.Small, Color = Style.Quiet, Across = Align.Start };

    /// <summary>
    /// Zero without an offer, or when the offer has no price in currencyKey.
    /// </summary>
    int Price => storeItem is { } offer && offer.Prices.TryGetValue(currencyKey, out var price) ? (int)price : 0;

    /// <summary>
    /// Looks the offer up in the store's list and passes it to the other Setup, so that an override
    /// of that one runs too. If the store or the item is unknown, only the location changes and the
    /// tile keeps the offer it had.
    /// </summary>
    public virtual void Setup(string itemID, string storeID, StoreLocation location)
    {
        this.location = location;
        if (PlayfabManager.StoreDictionary.GetValueOrDefault(storeID)?.Find(item => item.ItemId == itemID) is { } offer) Setup(offer, storeID, location);
    }

    /// <summary>
    /// The order matters: the item, its ID and the catalogue entry come first, because the title,
    /// price, discount, limit and level are all read through them. SetLevelState comes last, since
    /// a locked tile has to hide the limit text that SetLimitState may just have turned on.
    /// </summary>
    public virtual void Setup(StoreItem item, string storeID, StoreLocation location)
    {
        (storeItem, this.storeID, this.location) = (item, storeID, location);
        (catalogItem, playfabItemID) = (PlayfabManager.GetCatalogItemById(item.ItemId), item.ItemId);
        titleLabel.Text = Definition is { } definition ? CVLocalization.GetTranslation(definition.displayName) : "";
        titleLabel.IsEnabled = showItemTitle;
        if (Definition?.rarityData.color is { } color)
            (ground.Color, ground.LowerColor, ground.Border) = (Color.Lerp(Style.Ground, color, 0.12f), Color.Lerp(Style.Ground, color, 0.42f),
                color.WithAlpha(0.8f));
        // One pair decides what is shown and what is paid.
        currencyKey = item.Prices.GetAt(0).Key;
        priceLabel.Text = PriceText();
        buyButton.EnableButton();
        // Real money needs no icon, since PriceText writes the currency into the amount when the
        // product is known.
        currencyIcon.Object.IsActive = currencyKey != CurrencyManager.REAL_MONEY_ID;
        currencyIcon.Image = DataStore.VirtualCurrencyLookup[currencyKey]?.icon;
        ShowDiscount();
        ShowVisuals();
        SetLimitState();
        SetLevelState();
    }

    /// <summary>How much a price is below the usual one, as the badge says it.</summary>
    public static string? DescribeDiscount(uint price, uint usualPrice)
    {
        // Dividing floats by zero gives infinity or NaN and no exception, so the test for a usual
        // price of 0 can wait for the next line. A price of 750 against 1000 gives 0.75 and so
        // "-25%"; 2 against 3 gives "-33%", as the cast cuts toward zero. Equal prices give null,
        // which hides the badge.
        var ratio = (float)price / usualPrice;
        return usualPrice == 0 || ratio == 1 ? null : $"{(int)((1 - ratio) * -100)}%";
    }

    public void OnBuyButtonPress()
    {
        // Limit and level are asked again here, because the button's visibility is only as fresh
        // as the last event that set it.
        if (storeItem is null || ViewManager.IS_IN_TRANSITION || (singlePurchase && PlayfabManager.HasItem(playfabItemID)) || IsLimited() || IsLevelLocked())
            return;
        // Three ways out: a tile on a page hands its offer to the offer box, a tile in the box
        // without enough currency sets the helper up for the missing amount, and otherwise the
        // purchase goes out.
        if (!purchaseHelper) PurchaseHelper.Instance.SetItem(storeItem, storeID, addToStack: true, notEnoughCurrency: false);
        else if (!CurrencyManager.Instance.HasEnoughCurrency(currencyKey, Price, out var amountShort)) PurchaseHelper.Instance.Setup(amountShort, currencyKey);
        else
        {
            // Off before the request leaves, so that a second press cannot send another one while
            // the first is under way.
            buyButton.DisableButton();
            PlayfabManager.Instance.StorePurchase(playfabItemID, currencyKey, Price, storeID, this, processingOverlayUsesConfirmButton: true,
                waitForInventoryRefreshBeforeCallback: true);
        }
    }

    /// <summary>
    /// Runs for success and failure alike. An override has to call this one, or the button stays
    /// off and nobody hears the result. The button goes on before the event, so a listener that
    /// changes it has the last word.
    /// </summary>
    public virtual void BuyCallback(bool success)
    {
        buyButton.EnableButton();
        E_OnPurchaseResult?.Invoke(success);
    }

    /// <summary>Something about the offers has changed.</summary>
    public virtual void OnRefresh() { }

    public virtual void OnShow() { }
    public virtual void OnHide() { }

    /// <summary>The most that a player may own; -1 without a limit.</summary>
    public int GetStackableLimit() => ReadNumber("limit", -1);

    /// <summary>
    /// Zero stands for no required level.
    /// </summary>
    public int GetRequiredLevel() => ReadNumber("level", 0);

    /// <summary>
    /// With a limit of 3, owning 2 still allows a purchase and owning 3 does not. A limit of 0 or
    /// below counts as none.
    /// </summary>
    public bool IsLimited() => GetStackableLimit() is > 0 and var limit && PlayfabManager.GetConsumableItemCount(playfabItemID) >= limit;
    /// <summary>
    /// A required level of 10 locks the tile at class level 9 and opens it at 10.
    /// </summary>
    public bool IsLevelLocked() => GetRequiredLevel() is > 0 and var level && HeroManager.Instance.GetClassLevel() < level;

    /// <summary>
    /// Shows how many are owned out of the limit, such as "2/5", and nothing without a limit. It
    /// reads the count afresh, so it can be repeated after every change of the inventory.
    /// </summary>
    public void SetLimitState()
    {
        var limit = GetStackableLimit();
        limitText.IsEnabled = limit > 0;
        limitText.Text = limit > 0 ? $"{PlayfabManager.GetConsumableItemCount(playfabItemID)}/{limit}" : "";
        SetBuyButtonState();
    }

    public void SetLevelState()
    {
        var (level, isLocked) = (GetRequiredLevel(), IsLevelLocked());
        lockedOverlay.IsHidden = !isLocked;
        visualsCanvasGroup.Opacity = isLocked ? LockedOpacity : 1;
        if (isLocked) levelLockText.Text = $"{CVLocalization.GetTranslation("Level")} {level}";
        // Tiles without a required level are left out, so that they keep what showItemTitle and
        // SetLimitState decided.
        if (level > 0) titleLabel.IsEnabled = limitText.IsEnabled = !isLocked;
        SetBuyButtonState();
    }

    /// <summary>
    /// Touches only whether the button's object is active. Turning the button on or off is left to
    /// Setup, the press and BuyCallback, so an inventory event in the middle of a purchase does not
    /// call EnableButton.
    /// </summary>
    public void SetBuyButtonState() => buyButton.Object.IsActive = IsForSale;

    protected override void OnCreated() => buyButton.Clicked.Bind(OnBuyButtonPress);

    /// <summary>
    /// Both events are static and outlive the tile. OnDestroyed has to take off the same two
    /// handlers, or a destroyed tile would be kept in memory and still be called; overrides of
    /// either method must call the base.
    /// </summary>
    protected override void OnStart()
    {
        PlayfabManager.E_GetUserInventorySuccess += OnInventory;
        XPLevel.E_EntityLeveledUp += OnLevelUp;
    }

    protected override void OnDestroyed()
    {
        PlayfabManager.E_GetUserInventorySuccess -= OnInventory;
        XPLevel.E_EntityLeveledUp -= OnLevelUp;
    }

    /// <summary>The player's inventory was read again.</summary>
    protected virtual void OnInventory(List<ItemInstance> inventory)
    {
        if (storeItem is not null) SetLimitState();
    }

    /// <summary>
    /// Whichever XPLevel rose, the answer is the same: SetLevelState asks HeroManager for the class
    /// level again.
    /// </summary>
    void OnLevelUp(XPLevel level)
    {
        if (storeItem is not null) SetLevelState();
    }

    /// <summary>Puts the parts together as a tile of a store page. What else there is stands between the picture and the price.</summary>
    protected SceneObject BuildTile(params ReadOnlySpan<SceneObject> more)
    {
        (titleLabel.Spot, titleLabel.Position, titleLabel.Size, titleLabel.TypeSize, titleLabel.Wraps) =
            (Spot.TopEdge, new(0, 6), new(-24, 60), Style.Small, true);
        (iconImage.Spot, iconImage.Position, iconImage.Size) = (Spot.Top, new(0, 60), new(PictureSize));
        (limitText.Spot, limitText.Position) = (Spot.TopLeft, new(10, 58));
        var tile = new SceneObject("offer", ground, this);
        // The button sits on a child that covers the tile, so it is pointed at the tile as a
        // whole.
        buyButton.targetTransform = tile.Place;
        // The lock and the button stand beside the visuals and not inside them, so the low opacity
        // of a locked tile does not fade the sign and the level.
        return tile.With(
            new SceneObject("visuals", visualsCanvasGroup).With(new SceneObject("title", titleLabel), new SceneObject("picture", iconImage)).With(more)
                .With(new SceneObject("limit", limitText), Badge(new(-10, 58))),
            BuildLock(), BuildButton(new Panel { Spot = Spot.BottomEdge, Position = new(0, -14), Size = new(-28, 68) }));
    }

    /// <summary>All of the tile can be tapped; what shows is the price.</summary>
    internal SceneObject BuildButton(Panel price)
    {
        (price.Corner, price.Color, price.Border, price.Flow) =
            (Style.Corner, Style.Ground.WithAlpha(0.72f), Style.Text.WithAlpha(0.28f), new Row { Gap = 10, Along = Align.Middle });
        return new SceneObject("buy", new Element { Spot = Spot.All, IsFree = true, TakesTouch = true }, buyButton, new UIInteractionSoundPlayer())
            .Sounding("pay").With(
            new SceneObject("price", price).With(new SceneObject("currency", currencyIcon), new SceneObject("amount", priceLabel)));
    }

    /// <summary>Puts the parts together for the offer box: the thing itself stands there live, and beside it is what there is to say.</summary>
    protected SceneObject BuildOffer(params ReadOnlySpan<SceneObject> more)
    {
        // Has to be set before Setup: isLive makes ShowVisuals spawn the model instead of the
        // picture, and purchaseHelper makes a press buy.
        purchaseHelper = isLive = true;
        (ground.Size, iconImage.Spot, iconImage.Size) = (new(OfferPicture, OfferHeight), Spot.All, new(-40));
        (titleLabel.TypeSize, titleLabel.Size, titleLabel.Across) = (Style.Heading, new(0, 56), Align.Start);
        (priceLabel.Color, limitText.Across) = (Style.Ground, Align.Start);
        // Comes back inactive, so whoever shows the offer has to activate it. The empty "room"
        // takes the height that is left and pushes the pay button to the end of the column.
        return new SceneObject("offer", new Element { Size = new(0, OfferHeight), Flow = new Row { Gap = 40, Across = Align.Stretch } }, this)
            { IsActive = false }.With(
            new SceneObject("stage", ground)
                .With(new SceneObject("visuals", visualsCanvasGroup).With(new SceneObject("shadow", soloItemShadow), new SceneObject("picture", iconImage)),
                Badge(new(-18, 18)), BuildLock()),
            new SceneObject("words", new Element { Share = 1, Flow = new Column { Gap = 16 } })
                .With(new SceneObject("title", titleLabel), new SceneObject("description", description), new SceneObject("limit", limitText)).With(more).With(
                new SceneObject("room", new Element { Share = 1 }),
                Parts.MainButton(buyButton, new SceneObject("currency", currencyIcon), new SceneObject("price", priceLabel)).Shining().Sounding("pay")));
    }

    void ShowVisuals()
    {
        // Without a definition the description and the picture stay as they were.
        if (Definition is not { } thing) return;
        description.Text = CVLocalization.GetTranslation(thing.description);
        if (!isLive)
        {
            iconImage.Image = thing.icon;
            return;
        }
        // The box is used for one offer after another, so the last model has to go first. The copy
        // keeps the loop independent of the list that Destroy may change.
        foreach (var old in iconImage.Object.Children.ToArray()) old.Destroy();
        (soloItemShadow.IsHidden, iconImage.Place.LocalScale) = (!thing.showAsSoloModel, new(thing.purchaseHelperScaleMultiplier));
        // One turn in 12 seconds is 30 degrees a second; the even speed hides the point where the
        // turn starts over.
        if (thing.SpawnVisuals(iconImage.Object) is { } model && thing.rotateSoloModel)
            model.Place.TurnBy(new(0, 360, 0), SecondsPerTurn).Ease(Ease.Linear).RealTime().Repeat();
    }

    SceneObject BuildLock() => new SceneObject("lock", lockedOverlay).With(
        new SceneObject("sign", new ImageBox { Image = Icons.Lock, Size = new(64), Color = Style.Quiet }), new SceneObject("level", levelLockText));

    /// <summary>
    /// There is one badge for each tile, so a second call moves the same object instead of making
    /// another. A layout should place it once.
    /// </summary>
    protected SceneObject Badge(Vector2 position)
    {
        discountBadge.Get<Panel>()!.Position = position;
        return discountBadge;
    }

    /// <summary>Money as the player's country writes it, everything else as a whole number.</summary>
    string PriceText()
    {
        // Falls back to the plain number when there is no manager, no shop service or no such
        // product yet.
        if (currencyKey != CurrencyManager.REAL_MONEY_ID || PlayfabManager.Instance.OrNone()?.IAPService?.GetProduct(playfabItemID) is not { } product)
            return Price.ToString("N0");
        // A currency code without a known culture gives the bare number, with no sign.
        return CurrencyCodeHelper.GetCultureInfoFromISOCurrencyCode(product.IsoCurrencyCode) is { } culture
            ? product.LocalizedPrice.ToString("C", culture) : product.LocalizedPrice.ToString();
    }

    void ShowDiscount()
    {
        // A catalogue entry without a price in this currency counts as 0, for which
        // DescribeDiscount gives null, and the badge goes.
        var usual = catalogItem is not null && catalogItem.Prices.TryGetValue(currencyKey, out var price) ? price : 0;
        var discount = DescribeDiscount((uint)Price, usual);
        discountBadge.IsActive = discount is not null;
        discountLabel.Text = discount ?? "";
    }

    /// <summary>
    /// The custom data is a JSON object of strings and is parsed at each call. {"limit":"3"} gives
    /// 3; absent or unreadable data, or an absent key, gives the missing value; a text that is no
    /// number gives 0, which both callers' users treat as no restriction.
    /// </summary>
    int ReadNumber(string key, int missing) =>
        catalogItem?.CustomData is { } data && Json.TryRead<Dictionary<string, string>>(data, out var values) && values.TryGetValue(key, out var text)
            ? int.TryParse(text, out var number) ? number : 0 : missing;
}
