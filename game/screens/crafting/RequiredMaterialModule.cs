/*
 * Shows one material of a recipe as a tile with owned and required amounts, and opens a purchase
 * for the shortfall. RecipeModule builds it and calls Refresh when the inventory changes; Refresh
 * decides whether the tile can be pressed, and Buy passes on the shortfall as it stands at the
 * tap.
 */
using Corvane.UI;

/// <summary>A material of a recipe: how much of it the player has, and how much one craft takes. A tap offers what is missing, if it is sold.</summary>
public sealed class RequiredMaterialModule(ServerObject serverObject, int requiredAmount) : Component
{
    const float Size = 150;

    public readonly Label amountText = new() { Spot = Spot.BottomEdge, Position = new(0, -10), Size = new(-16, 36), TypeSize = Style.Body,
        Weight = TypeWeight.Bold };

    static readonly Color missing = new(1, 0, 0);

    readonly ImageBox more = new() { Spot = Spot.TopRight, Position = new(-10, 10), Size = new(36), Image = Icons.Plus, Color = Style.Accent };

    /// <summary>
    /// Negative when there is more than enough: 8 owned of 5 required gives -3. An unknown count is
    /// taken as 0.
    /// </summary>
    int Missing => requiredAmount - (PlayfabManager.GetConsumableItemCount(serverObject.localItemID) ?? 0);

    public SceneObject Build()
    {
        var tile = Parts.Tile(serverObject.icon, serverObject.rarityData.color, pressed: Buy);
        tile.Get<Element>()!.Size = new(Size);
        // Joins the tile's own object, because Refresh looks there for the button.
        tile.Add(this);
        return new SceneObject("material", new Element { Size = new(0, Size), Flow = new Row { Gap = 18 } }).With(
            tile.With(new SceneObject("amount", amountText), new SceneObject("more", more)),
            Parts.Words(serverObject.displayName, Style.Small, Style.Text, TypeWeight.SemiBold, wraps: true).Wide());
    }

    public void Refresh()
    {
        // The pack is looked up only if something is missing.
        var isOffered = Missing > 0 && PurchaseHelper.GetLowestPackItem(serverObject.localItemID, Missing) is not null;
        (more.IsHidden, Get<CVButton>()!.IsInteractive) = (!isOffered, isOffered);
        // Leads back to the owned amount: 5 - (-3) = 8, shown as 8/5.
        var owned = requiredAmount - Missing;
        amountText.Text = $"{owned}/{requiredAmount}";
        (amountText.Color, amountText.Outline) = owned >= requiredAmount ? (Color.White, Style.Ground.WithAlpha(0.8f)) : (missing, Color.White.WithAlpha(0.9f));
    }

    void Buy() => PurchaseHelper.Instance.Setup(serverObject.localItemID, Missing);
}
