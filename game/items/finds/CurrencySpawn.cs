/// <summary>An amount of a currency, waiting to be picked up.</summary>
public sealed class CurrencySpawn : CollectableSpawn
{
    public static readonly Template Template = MakeTemplate("Currency Pickup", () => new CurrencySpawn());

    public VirtualCurrencyData itemSpawnData = null!;
    public int quantity = 1;

    public void Setup(VirtualCurrencyData spawnData, int quantity)
    {
        (itemSpawnData, this.quantity) = (spawnData, quantity);
        // The label bears the translated name alone, without the amount.
        Show(spawnData, spins: true, shines: false, CVLocalization.GetTranslation(spawnData.displayName));
    }

    public override void Use()
    {
        // With IsGranted set the player has the amount already, and adding it here would pay
        // twice. Finish reports the full quantity in both cases.
        if (!IsGranted) CurrencyManager.Instance.AddCurrency(itemSpawnData.localItemID, quantity, "", instantPush: false, logAnalytics: true);
        Finish(itemSpawnData, quantity, bursts: false);
    }
}
