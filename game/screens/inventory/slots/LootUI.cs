using Corvane.UI;

/// <summary>The name of an item in the colour of its rarity.</summary>
public sealed class LootUI : Component
{
    readonly Label label = Parts.Text("", Style.Heading, weight: TypeWeight.Bold);

    public SceneObject Build() => new("loot", label, this);

    /// <summary>Without an item nothing stands there.</summary>
    public void Setup(EquippableItem? item) =>
        (label.Text, label.Color) = item is null
            ? ("", Style.Quiet) : (CVLocalization.GetTranslation(item.ItemData.displayName), item.ItemData.rarityData.color);
}
