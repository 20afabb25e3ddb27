/// <summary>How often pickups appear during a run, each from 0 to 100.</summary>
public sealed class PickupSpawnData : Definition
{
    public float healthPickupSpawnRate;
    public float shieldPickupSpawnRate;
    public float xpPickupSpawnRate;
    public float superPickupSpawnRate;
    public float starDustPickupSpawnRate;
    public float gameplayPickupSpawnRate;

    /// <summary>What a gameplay pickup can be, and how often it is that.</summary>
    public Dictionary<ConsumableItemData, int> pickups = [];

    /// <summary>One of these is in the crate that a run drops for a met bonus, and in the chest of an outskirt, where no vehicle needs charging.</summary>
    public List<ConsumableItemData> bonusCrate = [], lootBox = [];
}
