/*
 * Offers the loot bot pack together with a line for the pack of ten and a display of the
 * guarantee. Build gives the ordinary offer and BuildBanner the tall store tile, both from the
 * same fields. Setup then loads the two offers, and OnShow and OnHide switch the light as the tile
 * comes and goes.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>The legendary loot bots, whatever it is set up for: three of them, how far the sure legendary item is, and ten at once.</summary>
public sealed class BannerModule : ChestModule
{
    public const string Pack = "legendary_loot_bot_pack", PackStore = "CHEST_STORE";
    const string LargePack = "legendary_loot_bot_pack_x10";
    const float LineHeight = 104, PriceWidth = 160;

    public readonly GuaranteeDisplay guaranteeDisplay = new();
    public readonly SingleBundleModule bundleModule = new();

    /// <summary>Shines while the tile can be seen.</summary>
    public readonly SceneObject fx;

    /// <summary>
    /// The light is made here and not in BuildBanner, because Setup, OnShow and OnHide touch it
    /// even when Build, which leaves it out, made the tile.
    /// </summary>
    public BannerModule()
    {
        var glow = new Panel { Size = new(260), Corner = 130, Color = Color.Clear, Border = Style.Legendary.WithAlpha(0.7f), BorderWidth = 6,
            TakesTouch = false };
        fx = new SceneObject("light", glow, new GlowPulse { glowImage = glow, scaleAmount = 2, scaleTime = 2.4f, fadeTime = 2.4f }) { IsActive = false };
    }

    public BundleModule BundleModule => bundleModule;

    public static bool IsFor(string itemID) => itemID is Pack or LargePack;

    public override SceneObject Build()
    {
        bundleModule.purchaseHelper = true;
        return BuildOffer(guaranteeDisplay.Build(), BuildLine());
    }

    /// <summary>The tile for the store, as high as its page.</summary>
    public SceneObject BuildBanner(Element room)
    {
        isLive = true;
        (iconImage.Spot, iconImage.Size) = (Spot.All, new(-24));
        (titleLabel.Size, titleLabel.TypeSize) = (new(0, 52), Style.Heading);
        ground.Spot = Spot.All;
        var buy = Parts.MainButton(buyButton, new SceneObject("currency", currencyIcon), new SceneObject("price", priceLabel)).Sounding("pay");
        priceLabel.Color = Style.Ground;
        return new SceneObject("banner", room, this)
            .With(new SceneObject("ground", ground),
            new SceneObject("column", new Element { Spot = Spot.All, Size = new(-48, -40), Flow = new Column { Gap = 14 } }).With(
            new SceneObject("title", titleLabel), new SceneObject("stage", new Element { Share = 1 })
                .With(fx, new SceneObject("visuals", visualsCanvasGroup).With(new SceneObject("picture", iconImage)), Badge(default)),
            guaranteeDisplay.Build(), BuildLine(), buy));
    }

    public override void Setup(StoreItem item, string storeID, StoreLocation location)
    {
        // The item and storeID passed in are not read: the pack is looked up in its own store. If
        // the store or the pack is missing, the base setup is skipped, while the guarantee and the
        // ten are still set up.
        if (PlayfabManager.StoreDictionary.GetValueOrDefault(PackStore)?.Find(offer => offer.ItemId == Pack) is { } pack) base.Setup(pack, PackStore, location);
        guaranteeDisplay.UpdateDisplay();
        // Stays dark until OnShow, so a tile that is set up out of sight does not shine.
        fx.IsActive = false;
        bundleModule.Setup(LargePack, "HIDDEN_STORE", location);
    }

    public override void OnShow()
    {
        // Read again at each showing, since the guarantee may have moved on since Setup.
        guaranteeDisplay.UpdateDisplay();
        fx.IsActive = true;
    }

    public override void OnHide() => fx.IsActive = false;

    /// <summary>The ten at once, in a line.</summary>
    SceneObject BuildLine()
    {
        // Restyles the bundle's own picture, title and ground instead of making new ones, so this
        // must run before they are hung into the line below.
        var ten = bundleModule;
        (ten.iconImage.Size, ten.titleLabel.Across, ten.titleLabel.Share, ten.titleLabel.Wraps, ten.titleLabel.TypeSize) =
            (new(84), Align.Start, 1, true, Style.Small);
        (ten.ground.Size, ten.ground.Flow) = (new(0, LineHeight), new Row { Gap = 12, Padding = new(12, 0, PriceWidth + 24, 0), Across = Align.Stretch });
        // The button takes 14 + 160 = 174 from the right edge and the row keeps 160 + 24 = 184
        // free, so the title ends 10 before it. Change PriceWidth and both follow.
        return new SceneObject("ten", ten.ground, ten).With(new SceneObject("picture", ten.iconImage), new SceneObject("title", ten.titleLabel),
            ten.BuildButton(new Panel { Spot = Spot.Right, Position = new(-14, 0), Size = new(PriceWidth, 68) }));
    }
}
