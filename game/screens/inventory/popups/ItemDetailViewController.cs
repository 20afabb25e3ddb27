/*
 * Fills the view that shows one item, with its model on a stage at the left and its name, rarity
 * and stats at the right. Build creates the view around an ItemDetailPanel, and Setup puts an item
 * into all parts at once. When the view has finished leaving, the slot is emptied. ItemDetailPanel
 * relies on that: it looks for an item of its own only if the slot is empty when the panel opens.
 */
using Corvane.UI;

/// <summary>One item, large, with everything that it was rolled to.</summary>
public sealed class ItemDetailViewController : Singleton<ItemDetailViewController>
{
    static readonly ViewPart Part = new(() => new ItemDetailViewController().Build(), viewName.itemDetailView);

    public readonly ItemDetailStatView _itemDetailStatView = new();
    public readonly ShipStatView heroStatView = new();
    public readonly ShipInventoryItemDetail _selectedInventoryEquipSlot = new() { modelScaleMultipler = new(1.2f) };
    public readonly Label _itemName = new() { TypeSize = Style.Title, Weight = TypeWeight.Bold, Wraps = true, FitsHeight = true, Across = Align.Start };
    public readonly Label itemRarityLabel = Parts.Text("", Style.Heading, weight: TypeWeight.Bold);

    public ItemDetailViewController() => DontDestroyOnLoadEnabled = false;

    readonly Panel stage = new() { Share = 1, Color = Style.Panel, Corner = Style.WideCorner, ClipsChildren = true, BorderWidth = 3 };

    SceneObject Build()
    {
        // The words have a fixed width, and the stage takes the rest of the row through its share.
        var words = Parts.Panel();
        (words.Size, words.Flow) = (new(1000, 0), new Column { Padding = new(40, 32), Gap = 18 });
        return Screens.Full(viewName.itemDetailView, new ItemDetailPanel(),
            new SceneObject("halves", new Element { Share = 1, Flow = new Row { Gap = 40, Across = Align.Stretch } }, this).With(
            new SceneObject("stage", stage).With(_selectedInventoryEquipSlot.Build()),
            new SceneObject("words", words).With(new SceneObject("name", _itemName), new SceneObject("rarity", itemRarityLabel),
                Parts.Scroll(new SceneObject("lists", new Element { Flow = new Row { Gap = 28, Across = Align.Start } })
                    .With(_itemDetailStatView.Build().Wide(), heroStatView.Build().Wide())))));
    }

    /// <summary>
    /// Can be called again with another item, as each text, colour and model is set anew from it.
    /// </summary>
    public void Setup(EquippableItem item)
    {
        var rarity = item.ItemData.rarityData;
        _itemDetailStatView.Setup(item);
        heroStatView.Setup(item, item.Type);
        _itemName.Text = CVLocalization.GetTranslation(item.ItemData.displayName);
        // This also marks the view as filled, since ItemDetailPanel checks the item of this slot.
        _selectedInventoryEquipSlot.Setup(item);
        (stage.Color, stage.LowerColor, stage.Border) = (Color.Lerp(rarity.inventoryModuleColor, Style.Ground, 0.6f),
            Color.Lerp(rarity.inventoryModuleColor, rarity.color, 0.25f), rarity.color.WithAlpha(0.6f));
        (itemRarityLabel.Text, itemRarityLabel.Color) = (rarity.Words.FirstCharToUpper(), rarity.color);
    }

    /// <summary>
    /// Runs after the out animation and not at its start, so the model stays visible while the view
    /// leaves.
    /// </summary>
    public void OnItemAnimationFinished() => _selectedInventoryEquipSlot.RemoveItem();

    protected override void OnCreated()
    {
        base.OnCreated();
        // Needs this component to stand below a ViewElement by the time it is created; otherwise
        // there is nothing to listen to and this throws.
        GetAbove<ViewElement>()!.OutFinished += OnItemAnimationFinished;
    }
}
