/// <summary>Throws a rolled item before the hero, of the rarity of its example and for the same slot.</summary>
public sealed class OperationRandomEquippableItemData : OperationInventoryItemData
{
    const float Throw = 9;

    public EquippableItemData itemData = null!;

    public override void UseItem(float value)
    {
        var hero = HeroManager.localHero!.cc.Place;
        if (LootManager.Instance.SpawnItem(itemData.rarityData.rarity, RiftManager.SlotOf(itemData), HeroManager.Instance.GetClassLevel()) is { } pickup)
            pickup.Place.Position = hero.Position + hero.Forward * Throw;
    }

    public override string GetDescription(float value) => Describe("SupplyIsGear", rarityData.Words);
}
