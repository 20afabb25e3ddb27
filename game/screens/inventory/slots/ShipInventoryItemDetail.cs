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
        Corvane.UI.ModelStage.Sway(model, data.BestSide, Sway, SecondsOfSway);
    }
}
