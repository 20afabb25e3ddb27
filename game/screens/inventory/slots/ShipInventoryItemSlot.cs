/*
 * Shows one item in a cell and is the base for other ways of showing one. Setup stores the item,
 * then sets picture, name, colours and level from it, and RemoveItem takes the cell back to its
 * empty look. Both go through Paint for the colours and ToggleItemLevel for the badge.
 * InstantiateModel can be overridden, which ShipInventoryItemDetail uses to put a live model in
 * place of the picture. An unidentified item shows its shape, a placeholder name and "?" as its
 * level.
 */
using Corvane.UI;

/// <summary>A cell that shows one item: its picture on the colours of its rarity, and its level. Its name shows while the mouse is over it.</summary>
public class ShipInventoryItemSlot : Component
{
    /// <summary>Where the item is that a cell shows.</summary>
    public enum ParentType { unknown, inventory, stash, lootbotopening }

    public const float Size = 132;

    /// <summary>What is left of a picture when only its shape is shown.</summary>
    internal static readonly Color Shade = Color.Hex("#1B2142");

    public readonly Panel _outer_backing = new() { Size = new(Size), Corner = Style.Corner, BorderWidth = 3 };
    public readonly Panel _item_level_image = new() { Spot = Spot.TopLeft, Position = new(8, 8), Size = new(0, 30), FitsWidth = true, Corner = 10,
        TakesTouch = false, Flow = new Row { Padding = new(9, 0) } };
    public readonly Panel _selectionOutline = new() { Spot = Spot.All, Size = new(8), Corner = Style.Corner + 4, Color = Color.Clear, Border = Style.Accent,
        BorderWidth = 5, TakesTouch = false, IsHidden = true };
    /// <summary>
    /// Measured from this class's own Size, so it is 105.6 also in a ShipEquipSlot, which shrinks
    /// the backing to 124 but not the picture.
    /// </summary>
    public readonly ImageBox _model = new() { Size = new(Size * 0.8f) };
    public readonly Label _itemDisplayName = new() { Spot = Spot.BottomEdge, Position = new(0, -7), Size = new(-10, 44), IsHidden = true,
        TypeSize = Style.Tiny, LineHeight = 0.85f, Weight = TypeWeight.SemiBold, Color = Style.Text, Outline = Style.Ground.WithAlpha(0.6f), OutlineWidth = 3,
        Wraps = true, Down = Align.End };
    public readonly Label _itemLevelText = new() { Size = new(0, 30), FitsWidth = true, TypeSize = Style.Tiny, Weight = TypeWeight.Bold };
    public readonly CVButton button = new() { disableAfterClick = false, enableOnShow = false };

    public EquippableItem? item;
    public EquippableItemData? data;
    /// <summary>
    /// StashInventoryViewController reads this to decide which way an item moves, so a cell must be
    /// set up with the place its item is really in.
    /// </summary>
    public ParentType parentType;

    public bool IsSelected
    {
        set
        {
            _selectionOutline.IsHidden = !value;
            _outer_backing.Shadow = value ? Style.Accent.WithAlpha(0.5f) : Color.Clear;
        }
    }

    /// <summary>
    /// False for an empty cell, since null does not equal the state.
    /// </summary>
    protected bool IsUnidentified => item?.CustomItemData.State == ItemState.unidentified;

    public virtual SceneObject Build() =>
        new SceneObject("slot", _outer_backing, button, this).With(
            new SceneObject("picture", _model),
            new SceneObject("name", _itemDisplayName),
            new SceneObject("level", _item_level_image).With(new SceneObject("text", _itemLevelText)),
            new SceneObject("selected", _selectionOutline));

    /// <summary>
    /// The fields are stored first because InstantiateModel and IsUnidentified read them. With a
    /// null item the picture and the colours are not touched here: ShipEquipSlot draws its outline
    /// after this call, and RemoveItem is what resets them.
    /// </summary>
    public virtual void Setup(EquippableItem? item, ParentType parentType)
    {
        (this.item, this.parentType, data) = (item, parentType, item?.ItemData);
        _itemDisplayName.Text = "";
        if (data is not null)
        {
            InstantiateModel();
            _itemDisplayName.Text = IsUnidentified ? StatLine.Unknown : CVLocalization.GetTranslation(data.displayName);
            Paint(data.rarityData);
        }
        ToggleItemLevel(item is not null);
        // A cell that is filled again starts without the mark of an earlier selection.
        IsSelected = false;
    }

    public virtual void RemoveItem()
    {
        (item, data, _model.Image) = (null, null, null);
        Paint(null);
        ToggleItemLevel(false);
        Hide();
    }

    /// <summary>
    /// Empties the texts but leaves the badge and the picture alone.
    /// </summary>
    public virtual void Hide() => _itemDisplayName.Text = _itemLevelText.Text = "";

    /// <summary>Nobody knows yet what an unidentified item looks like.</summary>
    public virtual void InstantiateModel() => (_model.Image, _model.Color) = (data!.icon, IsUnidentified ? Shade : Color.White);

    /// <summary>
    /// Needs an item, as the level is read from it. ToggleItemLevel therefore gets true from Setup
    /// only when there is one.
    /// </summary>
    public void SetItemLevel() => _itemLevelText.Text = IsUnidentified ? "?" : $"{item!.LevelData.level}";

    public void ToggleItemLevel(bool isShown)
    {
        _item_level_image.IsHidden = !isShown;
        if (isShown) SetItemLevel();
    }

    /// <summary>Whether the cell can be tapped.</summary>
    public void SetInteractable(bool isInteractive) => _outer_backing.TakesTouch = button.IsInteractive = isInteractive;

    /// <summary>
    /// Setup may have run before this, and painting the empty look then would wipe out the colours
    /// of the rarity.
    /// </summary>
    protected override void OnCreated()
    {
        if (item is null) Paint(null);
    }

    /// <summary>
    /// Null stands for an empty cell. With a rarity, the upper colour lies 55% of the way from the
    /// inventory colour to the ground colour, and the lower one 25% of the way to the rarity's own
    /// colour.
    /// </summary>
    protected void Paint(Rarity? rarity)
    {
        _outer_backing.Color = rarity is null ? Style.Ground.WithAlpha(0.55f) : Color.Lerp(rarity.inventoryModuleColor, Style.Ground, 0.55f);
        _outer_backing.LowerColor = rarity is null ? null : Color.Lerp(rarity.inventoryModuleColor, rarity.color, 0.25f);
        _outer_backing.Border = rarity is null ? Style.Line : rarity.color.WithAlpha(0.75f);
        _item_level_image.Color = rarity?.levelBackingColor ?? Color.Clear;
    }
}
