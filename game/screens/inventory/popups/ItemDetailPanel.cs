/// <summary>The panel of the view that shows one item. Opened by itself, it shows whatever is at hand.</summary>
public sealed class ItemDetailPanel : UIPanel
{
    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        var details = ItemDetailViewController.Instance;
        if (details._selectedInventoryEquipSlot.item is null && FindAny() is { } item) details.Setup(item);
    }

    static EquippableItem? FindAny()
    {
        var worn = HeroManager.localHero.OrNone()?.shipEquippedItems.GetAllEquippedItems() ?? [];
        return worn.Concat(InventoryManager.Instance.OrNone()?.bag ?? [])
            .FirstOrDefault(item => item?.CustomItemData.State is not (null or ItemState.unidentified));
    }
}
