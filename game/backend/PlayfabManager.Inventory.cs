using Corvane.Server.Contract;

// What the player owns.
public sealed partial class PlayfabManager
{
    const int RevokedAtOnce = 25, MostOvertaken = 3;
    const float SecondsBetweenRevocations = 0.2f;

    static bool hasInventory;

    /// <summary>Rises whenever the list changes, so that an answer from before can be told.</summary>
    static int inventoryChanges;

    Routine? readAgain;
    Action? whenReadAgain;

    /// <summary>Everything in the player's inventory. A read replaces the list.</summary>
    public static List<ItemInstance> InventoryItems = [];

    public static Action<List<ItemInstance>>? E_GetUserInventorySuccess;
    public Action<float>? E_GetUserEnergyMaxSuccess;

    /// <summary>How many of an item the player owns: 0 without it, nothing when it is not counted.</summary>
    public static int? GetConsumableItemCount(string id) => InventoryItems.Find(item => item.ItemId == id) is { } owned ? owned.RemainingUses : 0;

    public static bool HasItem(string id) => InventoryItems.Exists(item => item.ItemId == id);

    public bool OwnsAnyArtifact() => DataStore.Artifacts.itemDataList.Exists(artifact => HasItem(artifact.localItemID));

    /// <summary>Sets how much is left of something that the player owns.</summary>
    public static void ModifyRemainingUses(string instanceID, int remainginUses)
    {
        inventoryChanges++;
        if (InventoryItems.Find(item => item.ItemInstanceId == instanceID) is { } owned) owned.RemainingUses = remainginUses;
    }

    /// <summary>Takes in what a container held. Each item takes the place of the first one of its kind.</summary>
    public static void AddNewItemsToInventory(List<ItemInstance> items)
    {
        foreach (var item in items) TakeIn(item, owned => owned.ItemId == item.ItemId);
    }

    public void InitUserInventory(Action callback) => Ask(new ReadInventory(), answer =>
    {
        SetUserInventory(answer);
        hasInventory = true;
        callback();
    }, callback);

    /// <summary>
    /// Reads the inventory again, as soon as the server answers. The callback does not wait for that: it gets nothing when the first try has failed.
    /// An answer that something has overtaken is asked for once more.
    /// </summary>
    public void GetUserInventory(Action<Inventory?>? callback = null, Action? whenRead = null)
    {
        var overtaken = 0;
        Read();

        void Read()
        {
            var (changes, balances) = (inventoryChanges, CurrencyManager.Instance.BalancesTold);
            Ask(new ReadInventory(), answer =>
            {
                var isNewest = balances == CurrencyManager.Instance.BalancesTold;
                if (changes != inventoryChanges || !isNewest && ++overtaken < MostOvertaken)
                {
                    Read();
                    return;
                }
                // Whoever gains something all the time learns the balances from that.
                SetUserInventory(isNewest ? answer : answer with { Balances = [] });
                callback?.Invoke(answer);
                whenRead?.Invoke();
            }, () =>
            {
                callback?.Invoke(null);
                whenReadAgain += whenRead;
                // One reading is enough for all that have failed.
                readAgain?.Stop();
                readAgain = TryLater(() =>
                {
                    var allWaiting = whenReadAgain;
                    whenReadAgain = null;
                    GetUserInventory(whenRead: allWaiting);
                });
            });
        }
    }

    public void SetUserInventory(Inventory answer)
    {
        inventoryChanges++;
        InventoryItems = answer.Items;
        E_GetUserInventorySuccess.Raise(InventoryItems);
        var energy = answer.Recharges[CurrencyManager.ENERGY_ID];
        CurrencyManager.Instance.SetEnergyRechargeTimes(energy.SecondsToNext);
        foreach (var (code, balance) in answer.Balances)
            CurrencyManager.Instance.SetCurrency(code, balance);
        E_GetUserEnergyMaxSuccess.Raise(energy.Maximum);
    }

    /// <summary>Uses up so many of an item. The callback gets nothing when that did not happen.</summary>
    public void ConsumeItem(string itemId, int consumeCount, Action<StackUses?> callback)
    {
        if (InventoryItems.Find(item => item.ItemId == itemId) is not { } owned)
        {
            callback(null);
            return;
        }
        Ask(new ConsumeUses(owned.ItemInstanceId, consumeCount), left =>
        {
            ModifyRemainingUses(left.ItemInstanceId, left.RemainingUses);
            callback(left);
        }, () => callback(null));
    }

    /// <summary>Takes everything away, a batch at a time, also what is worn and stored. The callback runs once the last batch is on its way.</summary>
    public void RemoveAllPlayerInventoryItems(List<ItemInstance> items, Action callback) =>
        StartRoutine(RemovePlayerInventoryItemsQueue([.. InventoryItems], callback));

    IEnumerator<Wait> RemovePlayerInventoryItemsQueue(List<ItemInstance> items, Action callback)
    {
        foreach (var (i, batch) in items.Chunk(RevokedAtOnce).Index())
        {
            if (i > 0)
                yield return Wait.Seconds(SecondsBetweenRevocations);
            Ask(CloudScriptRequest("removePlayerLoot", Revocations(batch.Select(item => item.ItemInstanceId))), _ => { });
        }
        ForgetItems();
        callback();
    }

    static void ForgetItems()
    {
        inventoryChanges++;
        InventoryItems = [];
        InventoryManager.Instance.RemoveAllItems();
        HeroManager.Instance.RemoveAllItems();
        StashManager.Instance.RemoveAllItems();
    }

    /// <summary>What was granted is in the inventory at once. A stack that has grown takes its own place.</summary>
    static void TakeIn(ItemInstance granted) => TakeIn(granted, owned => owned.ItemInstanceId == granted.ItemInstanceId);

    static void TakeIn(ItemInstance granted, Predicate<ItemInstance> isReplaced)
    {
        inventoryChanges++;
        if (InventoryItems.FindIndex(isReplaced) is >= 0 and var index) InventoryItems[index] = granted;
        else InventoryItems.Add(granted);
    }
}
