using Corvane.UI;

/// <summary>A card of the shop: one thing, free of charge.</summary>
public sealed class RiftShopModule : OfferCard
{
    /// <summary>It turns freely, and may reach over the edge of its ground.</summary>
    const float ModelSize = 290;

    public readonly Label title = Text(Style.Heading, TypeWeight.Bold);

    /// <summary>What is offered; nothing more once it was taken.</summary>
    public RiftItemData? riftItemData;

    public float rolledValue;

    public SceneObject Build() => Build(new SceneObject("title", title), new SceneObject("description", description));

    public void Setup(RiftItemData item)
    {
        (riftItemData, rolledValue) = (item, item.GetQuantity());
        StartRoutine(Open(item.rarityData.color, () => Reveal(item)));
    }

    public override void OnApplyButtonPress()
    {
        if (riftItemData is not { } item) return;
        riftItemData = null;
        item.UseItem(rolledValue);
        Grow();
        OperationShop.Select(this);
    }

    /// <summary>Quick fingers may have taken it by now.</summary>
    void Reveal(RiftItemData item)
    {
        PlayRevealSound((int)item.rarityData.rarity - 1);
        buffIcon.Size = new(ModelSize);
        item.SpawnVisuals(buffIcon.Object);
        (title.Text, description.Text) = (CVLocalization.GetTranslation(item.displayName), item.GetDescription(rolledValue));
    }
}
