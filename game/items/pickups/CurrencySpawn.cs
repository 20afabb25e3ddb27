/// <summary>An amount of a currency, waiting to be picked up.</summary>
public sealed class CurrencySpawn : CollectableSpawn
{
    public static readonly Template Template = new("Currency Pickup", () => new SceneObject("Pickup", new CurrencySpawn()) { Layer = WorldLayers.Zones });

    public VirtualCurrencyData itemSpawnData = null!;
    public int quantity = 1;

    public void Setup(VirtualCurrencyData spawnData, int quantity)
    {
        (itemSpawnData, this.quantity) = (spawnData, quantity);
        // Show gets the currency but not the quantity, so amounts of 1 and 500 look alike; with
        // shines false it does not read particleSystemScale either.
        Show(spawnData, spins: true, shines: false);
    }
}
