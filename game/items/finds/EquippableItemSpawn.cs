/// <summary>A rolled piece of equipment, waiting to be picked up. With a full bag it stays where it is.</summary>
public sealed class EquippableItemSpawn : CollectableSpawn
{
    /// <summary>Nobody knows a legendary item before it is identified.</summary>
    const string Unknown = "???";

    public static readonly Template Template = MakeTemplate("Equipment Pickup", () => new EquippableItemSpawn());

    public EquippableItem itemSpawnData = null!;

    public void Setup(EquippableItem spawnData)
    {
        itemSpawnData = spawnData;
        var definition = spawnData.ItemData;
        Show(definition, spins: true, shines: true, definition.rarityData.rarity == Rarity.RarityKey.legendary
            ? Unknown : CVLocalization.GetTranslation(definition.displayName));
    }

    public override void Use()
    {
        if (IsGranted || InventoryManager.Instance.Add(itemSpawnData, overrideBagLimit: false))
        {
            Finish(itemSpawnData.ItemData, 1, bursts: true);
            return;
        }
        ViewManager.instance.OrNone()?.ShowNotificationPopup(notificationViewName.inventoryFull);
        PlaySound(SoundManager.INVENTORY_SOUND_NAME.FULL);
    }
}
