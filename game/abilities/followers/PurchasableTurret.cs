using Corvane.UI;

/// <summary>
/// A turret of the place that fights for whoever puts coins in: it is bought by stepping on its pad, and is for sale again when its time is up.
/// </summary>
public sealed class PurchasableTurret : TurretAbility
{
    const float SecondsBought = 15, PadRadius = 4;

    public static readonly Template Template = new("Purchasable Turret", () =>
    {
        var label = new Label { Size = new(0, 44), FitsWidth = true, TypeSize = Style.Body, Weight = TypeWeight.Bold, Color = Style.Text };
        var price = new SceneObject("Price",
            new Panel { Order = -1, Size = new(0, 46), FitsWidth = true, Corner = 23, Color = Style.Ground.WithAlpha(0.9f), Border = Style.Accent,
            Flow = new Row { Gap = 10, Padding = new(14, 0, 20, 0) } }, new WorldAnchor { Offset = new(0, 8, 0) }, new ReadableSign()).With(
            new SceneObject("Coin", new ImageBox { Image = Icons.Coin, Size = new(32), Color = Style.Legendary }), new SceneObject("Number", label));
        var turret = new PurchasableTurret { uiCanvas = price, priceLabel = label, purchaseSFX = App.Definitions.Find<SoundData>("turret_up") };
        var built = TurretLooks.BuildVendor(turret).With(price);
        built.Add(new SphereCollider { Radius = PadRadius, IsTrigger = true });
        built.Add(new Marker { Shape = MarkerShape.Ring, Radius = PadRadius, Color = Style.Accent });
        built.Layer = WorldLayers.Zones;
        return built;
    });

    public int price = 2;
    public SoundData? purchaseSFX;

    /// <summary>Shows the price while it is for sale.</summary>
    public SceneObject uiCanvas = null!;

    public Label priceLabel = null!;

    /// <summary>The player wants it. It costs nothing while it fights, or when there are too few coins.</summary>
    public void OnChosen()
    {
        if (IsActive || !CurrencyManager.Instance.HasEnoughCurrency(CurrencyManager.COIN_ID, price, out _)) return;
        CurrencyManager.Instance.SubtractCurrency(CurrencyManager.COIN_ID, price, "operation_buff");
        OnSuccess();
    }

    protected override void OnStart() => priceLabel.Text = price.ToString();

    protected override void OnContactEnter(Collider other)
    {
        if (other.Object.Layer == WorldLayers.LocalPlayer) OnChosen();
    }

    void OnSuccess()
    {
        purchaseSFX?.PlaySound(Place.Position);
        Initialise(HeroManager.localHero!);
        SetForSale(false);
        this.PerformActionAfterDelay(() => SetForSale(true), SecondsBought);
    }

    void SetForSale(bool isForSale) => (IsActive, uiCanvas.IsActive) = (!isForSale, isForSale);
}
