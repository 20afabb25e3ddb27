/// <summary>One of the six places of the hero that hold an item. An empty one shows the outline of what belongs there, and cannot be tapped.</summary>
public sealed class ShipEquipSlot : ShipInventoryItemSlot
{
    /// <summary>Six of them fit below each other on the widest phone.</summary>
    public new const float Size = 124;

    public required EquippableSlotType itemType { get; init; }

    public event Action? EquipSlotClicked;

    /// <summary>A new item was looked at for the first time.</summary>
    public static Action? ItemSeen;

    public override SceneObject Build()
    {
        _outer_backing.Size = new(Size);
        button.Clicked.Add(() => EquipSlotClicked.Raise());
        return base.Build();
    }

    public override void Setup(EquippableItem? item, ParentType parentType = ParentType.unknown)
    {
        base.Setup(item, ParentType.unknown);
        if (item is null) ShowOutline();
        SetInteractable(item is not null);
    }

    public override void RemoveItem()
    {
        base.RemoveItem();
        ShowOutline();
        SetInteractable(false);
    }

    void ShowOutline() => (_model.Image, _model.Color) = (HeroRig.DefaultGear[itemType].icon, Color.White.WithAlpha(0.22f));
}
