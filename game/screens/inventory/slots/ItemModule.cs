/*
 * Draws a square tile for one object, with picture, name, rarity colours and an amount. Build
 * assembles the parts and connects the button, Setup fills them from a VisualizableObject, and
 * Clear empties the texts and the picture. A click runs OnSelected, which raises E_OnSelected, but
 * the button starts out inactive until ActivateSelectionButton is called.
 */
using Corvane.UI;

/// <summary>A tile for anything that can be shown, with how many of it there are. Its name shows while the mouse is over it.</summary>
public class ItemModule(float size = ItemModule.Size) : Component
{
    public const float Size = 152;

    public readonly Panel parentRect = new() { Size = new(size), Corner = Style.Corner, BorderWidth = 3 };
    /// <summary>
    /// Follows the constructor's size: at the default 152 the picture is 121.6 wide and high.
    /// </summary>
    public readonly ImageBox iconImage = new() { Size = new(size * 0.8f) };
    public readonly Label amountLabel = new() { TypeSize = Style.Small, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 32) };
    /// <summary>
    /// Starts hidden because NameUnderMouse uncovers it. That class looks for a direct child of the
    /// tile called "name", so the name given in Build has to stay the same.
    /// </summary>
    public readonly Label displayNameLabel = new() { Spot = Spot.BottomEdge, Position = new(0, -8), Size = new(-14, 44), IsHidden = true,
        TypeSize = Style.Tiny, LineHeight = 0.85f, Weight = TypeWeight.SemiBold, Wraps = true, Down = Align.End, Outline = Style.Ground.WithAlpha(0.6f),
        OutlineWidth = 3 };
    public readonly Panel amountObject = new() { Spot = Spot.TopRight, Position = new(-8, 8), Size = new(0, 32), FitsWidth = true, Corner = 10,
        Color = Style.Ground.WithAlpha(0.8f), TakesTouch = false, Flow = new Row { Padding = new(10, 0) } };
    public readonly CVButton selectButton = new() { disableAfterClick = false, enableOnShow = false, showDisabledAlpha = false, IsInteractive = false };

    public VisualizableObject? vo;

    public event Action? E_OnSelected;

    public virtual SceneObject Build()
    {
        selectButton.Clicked.Add(OnSelected);
        return new SceneObject("tile", parentRect, selectButton, new UIInteractionSoundPlayer(), this).With(
            new SceneObject("icon", iconImage), new SceneObject("name", displayNameLabel),
            new SceneObject("amount", amountObject).With(new SceneObject("text", amountLabel)));
    }

    /// <summary>Single things need no number.</summary>
    public virtual void Setup(VisualizableObject vo, int? amount = null)
    {
        this.vo = vo;
        var rarity = vo.rarityData;
        (iconImage.Image, displayNameLabel.Text, amountLabel.Text) =
            (vo.icon, vo is ServerObject named ? CVLocalization.GetTranslation(named.displayName) : "", $"{amount}");
        // Null, 1 and anything lower hide the badge, while 2 shows "2". The text is written either
        // way, and is empty for null.
        amountObject.IsHidden = amount is null or <= 1;
        (parentRect.Color, parentRect.LowerColor, parentRect.Border) = (Color.Lerp(rarity.inventoryModuleColor, Style.Ground, 0.55f),
            Color.Lerp(rarity.inventoryModuleColor, rarity.color, 0.25f), rarity.color.WithAlpha(0.7f));
    }

    /// <summary>Without it a tile is only looked at.</summary>
    public void ActivateSelectionButton() => selectButton.IsInteractive = true;

    public virtual void OnSelected() => E_OnSelected.Raise();

    /// <summary>
    /// The panel keeps the colours of the last rarity until the next Setup.
    /// </summary>
    public void Clear()
    {
        (vo, iconImage.Image, amountLabel.Text, displayNameLabel.Text) = (null, null, "", "");
        amountObject.IsHidden = true;
    }
}
