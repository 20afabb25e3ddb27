/// <summary>A currency. Its id is its code.</summary>
public sealed class VirtualCurrencyData : ItemData
{
    /// <summary>
    /// Parsed anew at each read, minding case; an Id that is no member's name throws.
    /// </summary>
    public PlayFabVirtualCurrency virtualCurrencyType => Enum.Parse<PlayFabVirtualCurrency>(Id);

    public override ServerObjectType serverObjectType => ServerObjectType.VIRTUAL_CURRENCY;
    public override Template itemPrefab => CurrencySpawn.Template;

    /// <summary>
    /// A caller that knows only ItemData gets a pickup of quantity 1.
    /// </summary>
    public override SceneObject SpawnItem(Vector3 position) => SpawnItem(position, 1);

    public SceneObject SpawnItem(Vector3 position, int quantity)
    {
        var pickup = SpawnItemObject(position);
        // Relies on itemPrefab being the CurrencySpawn template.
        pickup.Get<CurrencySpawn>()!.Setup(this, quantity);
        return pickup;
    }
}
