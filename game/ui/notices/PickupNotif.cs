using Corvane.UI;

/// <summary>Lists at the side of the display, below the combo, what was picked up and works for a while.</summary>
public sealed class PickupNotif : UIPanel
{
    public static readonly ViewPart Part =
        new(() => Screens.Display(new PickupNotif(), Spot.TopRight, new(-40, 452), new(420, 300), new Column { Gap = 12, Across = Align.End }),
        ViewPart.OverPlay);

    protected override void OnStart()
    {
        base.OnStart();
        ConsumableItemData.SE_ConsumableItemPickedUp += Add;
    }

    protected override void OnDestroyed() => ConsumableItemData.SE_ConsumableItemPickedUp -= Add;

    void Add(ConsumableItemData item)
    {
        if (!item.showNotif) return;
        var entry = new PickupModule();
        Object.With(entry.Build());
        entry.Setup(CVLocalization.GetTranslation(item.itemName), item.notificationDuration);
    }
}
