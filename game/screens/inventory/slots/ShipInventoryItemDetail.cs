/// <summary>Shows the model of an item, live and by itself, where there is room for it.</summary>
public sealed class ShipInventoryItemDetail : ShipInventoryItemSlot
{
    const float Sway = 32, SecondsOfSway = 3.2f;

    public readonly Element _modelParent = new() { Spot = Spot.All };

    /// <summary>Nothing is no size, and leaves the model as it is.</summary>
    public Vector3 modelScaleMultipler;

    public override SceneObject Build() => new SceneObject("item", new Element { Spot = Spot.All }, this).With(new SceneObject("model", _modelParent));

    public override void Setup(EquippableItem? item, ParentType parentType = ParentType.unknown)
    {
        RemoveItem();
        (this.item, data) = (item, item?.ItemData);
        if (item is not null) InstantiateModel();
    }

    public override void RemoveItem()
    {
        (item, data) = (null, null);
        foreach (var old in _modelParent.Object.Children.ToArray()) old.Destroy();
    }

    public override void InstantiateModel()
    {
        var model = data!.SpawnUIModel(_modelParent.Object);
        if (IsUnidentified) ItemData.ChangeRendererMaterials(model, EquippableItemData.UIUnidentifiedMaterial);
        if (modelScaleMultipler == default) modelScaleMultipler = Vector3.One;
        model.Place.LocalScale *= modelScaleMultipler;
        // A gun is seen from the side, and so looks smaller than it is; a backpack is seen from behind.
        var (yaw, size) = data.type switch { EquippableSlotType.Weapon => (72, 1.35f), EquippableSlotType.Backpack => (205, 1), _ => (12, 1) };
        model.Place.LocalScale *= size;
        model.Place.LocalRotation *= Turn.Yaw(yaw - Sway);
        model.Place.LocalTurnTo(model.Place.LocalRotation * Turn.Yaw(2 * Sway), SecondsOfSway).Ease(Ease.InOutSine).RealTime().BackAndForth();
    }
}
