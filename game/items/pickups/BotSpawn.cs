/// <summary>A loot bot, waiting to be picked up.</summary>
public sealed class BotSpawn : CollectableSpawn
{
    public static readonly Template Template = new("Loot Bot Pickup", () => new SceneObject("Pickup", new BotSpawn()) { Layer = WorldLayers.Zones });

    /// <summary>
    /// Null until Setup has run, because the template builds the pickup without data; call Setup on
    /// a new one before reading this.
    /// </summary>
    public LootBotData itemSpawnData = null!;

    public void Setup(LootBotData spawnData)
    {
        itemSpawnData = spawnData;
        Show(spawnData, spins: false, shines: true);
    }
}
