using Corvane.UI;

/// <summary>A material of a recipe: how much of it the player has, and how much one craft takes.</summary>
public sealed class RequiredMaterialModule(ServerObject serverObject, int requiredAmount) : Component
{
    const float Size = 150;

    public readonly Label amountText = new() { Spot = Spot.BottomEdge, Position = new(0, -10), Size = new(-16, 36), TypeSize = Style.Body, Weight = TypeWeight.Bold };

    static readonly Color missing = new(1, 0, 0);

    public SceneObject Build()
    {
        var tile = Parts.Tile(serverObject.icon, serverObject.rarityData.color);
        tile.Get<Element>()!.Size = new(Size);
        tile.Add(this);
        return new SceneObject("material", new Element { Size = new(0, Size), Flow = new Row { Gap = 18 } }).With(
            tile.With(new SceneObject("amount", amountText)), Parts.Words(serverObject.displayName, Style.Small, Style.Text, TypeWeight.SemiBold, wraps: true).Wide());
    }

    public void Refresh()
    {
        var owned = PlayfabManager.GetConsumableItemCount(serverObject.localItemID);
        amountText.Text = $"{owned}/{requiredAmount}";
        (amountText.Color, amountText.Outline) = owned >= requiredAmount ? (Color.White, Style.Ground.WithAlpha(0.8f)) : (missing, Color.White.WithAlpha(0.9f));
    }
}
