/// <summary>An artifact or another thing of the catalogue, waiting to be picked up.</summary>
public sealed class ItemSpawn : CollectableSpawn
{
    public static readonly Template Template = new("Item Pickup", () => new SceneObject("Pickup", new ItemSpawn()) { Layer = WorldLayers.Zones });

    public ItemData itemSpawnData = null!;

    public void Setup(ItemData spawnData)
    {
        itemSpawnData = spawnData;
        Show(spawnData, spins: true, shines: true);
    }
}
