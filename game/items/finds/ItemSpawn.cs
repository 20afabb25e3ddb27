/// <summary>An artifact or another thing of the catalogue, waiting to be picked up.</summary>
public sealed class ItemSpawn : CollectableSpawn
{
    public static readonly Template Template = MakeTemplate("Item Pickup", () => new ItemSpawn());

    public ItemData itemSpawnData = null!;

    public void Setup(ItemData spawnData)
    {
        itemSpawnData = spawnData;
        Show(spawnData, spins: true, shines: true, CVLocalization.GetTranslation(spawnData.displayName));
    }

    public override void Use()
    {
        if (!IsGranted) PlayfabManager.Instance.OrNone()?.AddFoundItem(itemSpawnData.localItemID);
        Finish(itemSpawnData, 1, bursts: true);
    }
}
