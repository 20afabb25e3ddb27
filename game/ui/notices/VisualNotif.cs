using Corvane.UI;

/// <summary>Lists at the side of the display what was just won. Coins that come one after the other are told in one sum.</summary>
public sealed class VisualNotif : UIPanel
{
    const float EntryTime = 3, AtEdge = 40;

    public static readonly ViewPart Part =
        new(() => Screens.Display(new VisualNotif(), Spot.TopLeft, new(AtEdge, 548), new(420, 360), new Column { Gap = 12, Across = Align.Start }),
        ViewPart.OverPlay);

    /// <summary>Coins that are not told yet.</summary>
    public int runningTotal;

    /// <summary>Seconds since the last of them.</summary>
    public float timer;

    /// <summary>Seconds without new coins after which they are told.</summary>
    public float showTime = 2;

    /// <summary>Makes room at the edge of the screen for something so wide.</summary>
    public void MakeRoom(float width)
    {
        var list = Get<Element>()!;
        list.Position = list.Position with { X = AtEdge + width };
    }

    protected override void OnStart()
    {
        base.OnStart();
        CraftingResource.E_OnResourceMined += ShowResource;
        CollectableSpawn.SE_ItemPickedUp += ShowItem;
        CurrencyManager.SE_AddedLootCoins += AddCoins;
    }

    protected override void OnDestroyed()
    {
        CraftingResource.E_OnResourceMined -= ShowResource;
        CollectableSpawn.SE_ItemPickedUp -= ShowItem;
        CurrencyManager.SE_AddedLootCoins -= AddCoins;
    }

    protected override void OnFrame()
    {
        if (runningTotal <= 0 || (timer += App.Time.Delta) < showTime) return;
        DataStore.VirtualCurrencyLookup.Get(CurrencyManager.COIN_ID, out var coin);
        Add(coin?.icon, runningTotal);
        (runningTotal, timer) = (0, 0);
    }

    public void Add(Image? icon, int amount)
    {
        var entry = new NotifModule();
        Object.With(entry.Build());
        entry.Setup(icon, amount, EntryTime);
    }

    void ShowResource(CraftingObject resource, int amount) => Add(resource.icon, amount);

    /// <summary>What is shown as a model is seen well enough.</summary>
    void ShowItem(ServerObject item, int amount)
    {
        if (item.displayType == VisualType.SPRITE) Add(item.icon, amount);
    }

    void AddCoins(ServerObject coin, int amount) => (runningTotal, timer) = (runningTotal + amount, 0);
}
