/// <summary>A rolled piece of equipment, waiting to be picked up.</summary>
public sealed class EquippableItemSpawn : CollectableSpawn
{
    public static readonly Template Template = new("Equipment Pickup", () => new SceneObject("Pickup", new EquippableItemSpawn()) { Layer = WorldLayers.Zones });

    public EquippableItem itemSpawnData = null!;

    public void Setup(EquippableItem spawnData)
    {
        itemSpawnData = spawnData;
        Show(spawnData.ItemData, spins: true, shines: true);
    }
}
