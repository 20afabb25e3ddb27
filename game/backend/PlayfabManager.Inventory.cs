using Corvane.Server.Contract;

// What the player owns.
public sealed partial class PlayfabManager
{
    const int RevokedAtOnce = 25;

    static bool hasInventory;

    /// <summary>Everything in the player's inventory. A read replaces the list.</summary>
    public static List<ItemInstance> InventoryItems = [];

    public static Action<List<ItemInstance>>? E_GetUserInventorySuccess;
    public Action<float>? E_GetUserEnergyMaxSuccess;

    /// <summary>How many of an item the player owns: 0 without it, nothing when it is not counted.</summary>
    public static int? GetConsumableItemCount(string id) => InventoryItems.Find(item => item.ItemId == id) is { } owned ? owned.RemainingUses : 0;

    public static bool HasItem(string id) => InventoryItems.Exists(item => item.ItemId == id);

    public void InitUserInventory(Action callback) => Ask(new ReadInventory(), answer =>
    {
        SetUserInventory(answer);
        hasInventory = true;
        callback();
    }, callback);

    public void GetUserInventory(Action<Inventory?>? callback = null) => Ask(new ReadInventory(), answer =>
    {
        SetUserInventory(answer);
        callback?.Invoke(answer);
    }, () => callback?.Invoke(null));

    public void SetUserInventory(Inventory answer)
    {
        InventoryItems = answer.Items;
        E_GetUserInventorySuccess.Raise(InventoryItems);
        var energy = answer.Recharges[CurrencyManager.ENERGY_ID];
        CurrencyManager.Instance.SetEnergyRechargeTimes(energy.SecondsToNext);
        foreach (var (code, balance) in answer.Balances)
            CurrencyManager.Instance.SetCurrency(code, balance);
        E_GetUserEnergyMaxSuccess.Raise(energy.Maximum);
    }

    /// <summary>Empties the inventory, a batch at a time. The callback runs once the last batch is on its way.</summary>
    public void RemoveAllPlayerInventoryItems(List<ItemInstance> items, Action callback) =>
        StartRoutine(RemovePlayerInventoryItemsQueue([.. InventoryItems], callback));

    IEnumerator<Wait> RemovePlayerInventoryItemsQueue(List<ItemInstance> items, Action callback)
    {
        foreach (var (i, batch) in items.Chunk(RevokedAtOnce).Index())
        {
            if (i > 0)
                yield return Wait.Seconds(0.2f);
            var entries = batch.Select(item => new { item.ItemInstanceId, PlayFabId = _playfabId });
            Ask(CloudScriptRequest("removePlayerLoot", new { itemList = entries }), _ => { });
        }
        InventoryItems = [];
        callback();
    }
}
