/// <summary>A box with something useful in it.</summary>
public sealed class ItemCrate : DamageableRewardObject
{
    public required ConsumableItemData itemData;

    protected override void OnZeroHealth()
    {
        itemData.SpawnItem(Place.Position);
        base.OnZeroHealth();
    }
}
