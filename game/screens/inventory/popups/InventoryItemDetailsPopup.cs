using Corvane.UI;

/// <summary>Describes one item: what it is, and its stats against what the hero wears.</summary>
public abstract class InventoryItemDetailsPopup : Component
{
    public const float Width = 440;

    public readonly ItemDetailsPopupItemView itemView = new();
    public readonly ItemDetailsPopupStatView _statView = new();

    public EquippableItem? item;

    public virtual SceneObject Build()
    {
        var ground = Parts.Panel();
        (ground.Size, ground.Color, ground.LowerColor, ground.Flow) =
            (new(Width, 0), Color.Lerp(Style.Ground, Style.Line, 0.4f), Style.Ground, new Column { Padding = new(16), Gap = 12 });
        return new SceneObject("popup", ground, this).With(itemView.Build(), _statView.Build());
    }

    public virtual void Setup(EquippableItem item, string itemContainerStateText)
    {
        this.item = item;
        itemView.Setup(item, itemContainerStateText);
        _statView.Setup(item);
    }

    /// <summary>For an item that could take the place of another.</summary>
    public virtual void Setup(EquippableItem item, EquippableSlotType equippableType, EquippableItem currentlyEquipped, string itemContainerStateText) =>
        Setup(item, itemContainerStateText);
}
