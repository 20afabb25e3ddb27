/*
 * Shows one item as an icon on a ground tinted by its rarity, and goes back to a faint empty place
 * when reset.
 */
using Corvane.UI;

/// <summary>A small place for an item that is only looked at.</summary>
public sealed class InventoryModule : Component
{
    public const float Size = 64;

    static readonly Color empty = Color.White.WithAlpha(50 / 255f);

    public readonly Panel background = new() { Size = new(Size), Corner = 12, Color = empty, TakesTouch = false };
    public readonly ImageBox model = new() { Size = new(Size * 0.86f) };

    public EquippableItem? item { get; private set; }

    public SceneObject Build() => new SceneObject("item", background, this).With(new SceneObject("model", model));

    public void Setup(EquippableItem item)
    {
        this.item = item;
        // An unidentified item keeps its icon but is tinted with Shade; white leaves the picture's
        // own colours.
        var (data, isUnidentified) = (item.ItemData, item.CustomItemData.State == ItemState.unidentified);
        (model.Image, model.Color) = (data.icon, isUnidentified ? ShipInventoryItemSlot.Shade : Color.White);
        background.Color = Color.Lerp(Style.Ground, data.rarityData.color, 0.5f);
    }

    /// <summary>
    /// The tint of the icon may stay, since Setup sets it together with the next picture.
    /// </summary>
    public void ResetModule() => (item, model.Image, background.Color) = (null, null, empty);
}
