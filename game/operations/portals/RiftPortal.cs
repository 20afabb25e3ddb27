/*
 * Carries the shared course of a purchase for the portals of a run. MakeTemplate builds stand, pad
 * and sign around a portal and binds the pad's action to OnChosen; that pays through TryPay if a
 * price is asked, and only then calls OnSuccess. Derived portals fill in icon and text in their
 * own Setup, and override OnSuccess to hand over what they sell. Setup reads cost and item, so
 * both must be set before it runs.
 */
using Corvane.UI;

/// <summary>A stand that offers one thing, for a price or for nothing. Choosing pays, gives, and may lead on to the map.</summary>
public class RiftPortal : Component
{
    protected const string Reason = "operation_buff";

    const float PadRadius = 4.5f, LabelHeight = 8;

    public readonly Label description = new() { TypeSize = Style.Small, FitsWidth = true, Size = new(0, 34) };
    public readonly Label costLabel = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 40) };
    public readonly ImageBox icon = new() { Size = new(72) }, currencyIcon = new() { Size = new(36), Image = Icons.Coin, Color = Style.Legendary };
    public readonly Panel background = Parts.Panel(20);

    /// <summary>The pad before it; its first action is the choice.</summary>
    public InteractiveItem item = null!;

    public SoundData? purchaseSFX, buffSFX;
    public bool requiresPurchase, showRiftMap;

    /// <summary>In coins.</summary>
    public int cost;

    public Rarity? rarity;

    public static event Action? OperationBuffPurchased;

    /// <summary>
    /// The label is written from cost as it stands now; a later change of cost does not show until
    /// Setup runs again.
    /// </summary>
    public virtual void Setup(bool requiresPurchase, bool showRiftMap)
    {
        (this.requiresPurchase, this.showRiftMap) = (requiresPurchase, showRiftMap);
        item.Actions[0].Title = requiresPurchase ? "Buy" : "Select";
        currencyIcon.Object.IsActive = costLabel.Object.IsActive = requiresPurchase;
        costLabel.Text = cost.ToString();
    }

    /// <summary>
    /// A free offer goes straight to OnSuccess and never reaches TryPay. If the payment fails
    /// nothing else happens, and the offer stays open.
    /// </summary>
    public virtual void OnChosen()
    {
        if (!requiresPurchase || TryPay(CurrencyManager.COIN_ID, cost)) OnSuccess();
    }

    /// <summary>
    /// Gives sound, particles and the map, but leaves the object in place. Overrides call this
    /// first and destroy the object last, since the effects here need its position. Without a
    /// rarity the collecting effect is left out.
    /// </summary>
    public virtual void OnSuccess()
    {
        if (requiresPurchase)
        {
            OperationBuffPurchased.Raise();
            purchaseSFX?.PlaySound(Place.Position);
        }
        buffSFX?.PlaySound(Place.Position);
        rarity?.portalCollectPS.Create(Place.Position);
        if (showRiftMap) ViewManager.instance.ChangeViewWhenFree(viewName.riftMapView);
    }

    /// <summary>
    /// Call it once for a portal: the particles are created on its object, and a second call would
    /// add more beside the first.
    /// </summary>
    public virtual void SetRarity(Rarity.RarityKey key)
    {
        rarity = DataStore.RarityDataLookup[key];
        background.Border = rarity.color;
        rarity.portalPS.Create(Object);
    }

    /// <summary>Takes the price, or says what is missing and takes nothing.</summary>
    protected static bool TryPay(string currency, int price)
    {
        if (CurrencyManager.Instance.HasEnoughCurrency(currency, price, out var amountShort))
        {
            CurrencyManager.Instance.SubtractCurrency(currency, price, Reason);
            return true;
        }
        // Only for a lack of coins or gems is the purchase helper set up with the missing amount;
        // other currencies just fail.
        if (currency is CurrencyManager.COIN_ID or CurrencyManager.GEM_ID) PurchaseHelper.Instance.OrNone()?.Setup(amountShort, currency);
        return false;
    }

    protected static Template MakeTemplate(string name, Func<RiftPortal> make) => new(name, () =>
    {
        // The builder calls make anew, so portals share neither labels nor actions. OnChosen is
        // virtual, so binding it through the base type still runs the override of the derived
        // portal.
        var portal = make();
        (portal.purchaseSFX, portal.buffSFX) = (App.Definitions.Find<SoundData>("coins"), App.Definitions.Find<SoundData>("portal_opens"));
        var choose = new InteractiveAction { title = "Select", icon = Icons.Hand };
        choose.action.Bind(portal.OnChosen);
        var pad = InteractiveItem.Build(PadRadius, choose);
        portal.item = pad.Get<InteractiveItem>()!;
        (portal.background.Size, portal.background.FitsWidth, portal.background.Flow) = (new(0, 96), true, new Row { Gap = 14, Padding = new(18, 12) });
        (portal.background.Order, portal.background.IsTouchable) = (-1, false);
        return new SceneObject(name, portal)
            .With(PortalLooks.Stand(), pad,
                new SceneObject("offer", portal.background, new WorldAnchor { Offset = new(0, LabelHeight, 0) }, new ReadableSign()).With(
                    new SceneObject("icon", portal.icon), new SceneObject("text", portal.description), new SceneObject("currency", portal.currencyIcon),
                    new SceneObject("price", portal.costLabel)));
    });
}
