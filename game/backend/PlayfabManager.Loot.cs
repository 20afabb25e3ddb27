using Corvane.Controllers;
using Corvane.Models.Playfab;
using Corvane.Server.Contract;

// The player's rolled items. A new one is a request of its own, changes go together, and what is given up goes with what it has brought.
public sealed partial class PlayfabManager
{
    const int ChangedAtOnce = 6;
    const float SecondsBetweenAdditions = 0.1f, SecondsBetweenChanges = 0.2f, SecondsBetweenRemovals = 0.3f;

    /// <summary>What the player no longer has, until the server has said the same.</summary>
    readonly HashSet<EquippableItem> givenUp = [];

    public PlayFabInventoryManager playFabInventoryManager { get; } = new();

    public void AddPlayerLootStaggered(List<EquippableItem> itemsToAdd) => SendInTurn(itemsToAdd, SecondsBetweenAdditions, AddLoot);

    /// <summary>Adds several at once. Their ids, without which nothing about them can be changed, come with the next login.</summary>
    public void AddPlayerLoot(List<EquippableItem> itemsToAdd) => SendInTurn(itemsToAdd.Chunk(ChangedAtOnce), SecondsBetweenChanges, AddLoot);

    public void ModifyPlayerLoot(List<EquippableItem> itemsToModify) => SendInTurn(itemsToModify.Chunk(ChangedAtOnce), SecondsBetweenChanges, ModifyLoot);

    /// <summary>
    /// Takes items out of the player's possession, together with all that they have brought: the levels of class and season, also in a run, and the trophies.
    /// Whenever the game is killed, the player has either the items or that.
    /// </summary>
    public void RemovePlayerLootStaggered(List<EquippableItem> itemsToRemove)
    {
        var (classes, player, trophies) = (HeroManager.Instance.Slot, PlayerManager.Instance, CurrencyManager.Instance.BeginTrophyExchange());
        var left = itemsToRemove;
        classes.Lend();
        player.Slot.Claim(Join, End);

        void Join(Exchange exchange)
        {
            classes.WriteInto(exchange);
            if (trophies > 0) exchange.Give(Prize.BuildPrize(CurrencyManager.TROHPIES_ID, trophies));
            left = itemsToRemove.FindAll(item => item.CustomItemData.PlayFabInstanceId is not { Length: > 0 });
            foreach (var item in itemsToRemove.Except(left)) exchange.uses[item.CustomItemData.PlayFabInstanceId!] = 1;
        }

        void End(bool isSettled)
        {
            classes.TakeBack(isSettled);
            CurrencyManager.Instance.EndTrophyExchange(trophies, isSettled);
            if (!isSettled)
            {
                left = itemsToRemove;
                player.LocalPlayer.SetXPDirty();
            }
            // What the server did not know yet, or did not take, goes by itself.
            givenUp.UnionWith(left);
            SendInTurn(left, SecondsBetweenRemovals, RemoveLoot);
        }
    }

    /// <summary>The same, many at a time.</summary>
    public void RemovePlayerLootBulk(List<EquippableItem> itemsToRemove)
    {
        givenUp.UnionWith(itemsToRemove);
        SendInTurn(itemsToRemove.Chunk(RevokedAtOnce), SecondsBetweenRevocations, RemoveLoot);
    }

    /// <summary>Takes up the removals that have not been answered.</summary>
    internal void RemoveGivenUpLoot() => RemovePlayerLootBulk([.. givenUp]);

    /// <summary>Saves what stands with any item of the inventory. Whether that has happened, nobody hears.</summary>
    public void UpdateUserInventoryItemCustomData(ItemInstance item) =>
        Client.Send(CloudScriptRequest("UpdateItemCustomData", new UpdateItemCustomData(item.CustomData!, item.ItemInstanceId)), _ => { }, _ => { });

    void AddLoot(EquippableItem item)
    {
        var record = item.CustomItemData;
        if (record.SyncedWithServer) return;
        record.SetSyncedWithServer(true);
        var request = CloudScriptRequest("addPlayerLootStaaggered", new AddPlayerLootStaaggered(record.ToJson(), GameSettingsData.CatalogVersion));
        request.CallId = record.AdditionId;
        Ask(request, answer =>
        {
            OnLootAdded(record, answer);
            // It may be given up by now, and would come back if the game ended before the next save.
            if (record.PlayFabInstanceId is { Length: > 0 }) RemoveLoot(item);
        }, () => OnLootNotAdded(record));
    }

    void AddLoot(EquippableItem[] items)
    {
        SetSynced(true);
        var request = CloudScriptRequest("addPlayerLoot", new PlayerLootList(items.Select(item => item.CustomItemData)));
        request.CallId = Guid.NewGuid().ToString("N");
        AskPatiently(request, answer => SetSynced(answer.Error is null), error =>
        {
            PlayFabError(error);
            SetSynced(false);
        });

        void SetSynced(bool isSynced) => Array.ForEach(items, item => item.CustomItemData.SetSyncedWithServer(isSynced));
    }

    static void OnLootAdded(EquippableItem.CustomData record, FunctionAnswer answer)
    {
        if (answer.Result<AddedLoot>() is not { InstanceId.Length: > 0 } added)
        {
            Log.Warning($"The server does not take {record.CustomId}: {answer.Error?.Message}");
            OnLootNotAdded(record);
            return;
        }
        OnLootArrived(record, added.InstanceId);
    }

    /// <summary>The server has the item, which is marked as new until the player looks at it.</summary>
    static void OnLootArrived(EquippableItem.CustomData record, string instanceId)
    {
        record.PlayFabInstanceId = instanceId;
        App.Preferences.Set("ViewedItem_" + instanceId, 0);
    }

    /// <summary>The timed save tries again. If the server has it after all, then as it was when it was first sent.</summary>
    static void OnLootNotAdded(EquippableItem.CustomData record)
    {
        record.SetSyncedWithServer(false);
        record.SetDirtyExplicit(true);
    }

    void ModifyLoot(EquippableItem[] items)
    {
        // What changes after this moment is not in the request, and makes the item dirty again.
        SetDirty(items, false);
        Ask(CloudScriptRequest("modifyPlayerLoot", new PlayerLootList(items.Select(item => item.CustomItemData))),
            answer =>
            {
                if (answer.Error is { } error) Log.Warning($"The server does not save a change of items: {error.Message}");
                playFabInventoryManager.CanCallModify = true;
            },
            () =>
            {
                SetDirty(items, true);
                playFabInventoryManager.CanCallModify = true;
            });
    }

    static void SetDirty(EquippableItem[] items, bool isDirty)
    {
        foreach (var item in items) item.CustomItemData.SetDirtyExplicit(isDirty);
    }

    /// <summary>The server removes an item by the id that it gave it. One that has not got there has none, and must get there first.</summary>
    void RemoveLoot(EquippableItem item)
    {
        // A retry may have taken it away while it was still waiting for its turn.
        if (!givenUp.Contains(item)) return;
        if (item.CustomItemData.PlayFabInstanceId is { Length: > 0 } id)
            Ask(CloudScriptRequest("removePlayerLootStaggered", new RemovePlayerLootStaggered(id)), _ => givenUp.Remove(item));
        else
            AddLoot(item);
    }

    void RemoveLoot(EquippableItem[] items)
    {
        var known = items.Where(item => item.CustomItemData.PlayFabInstanceId is { Length: > 0 }).ToArray();
        foreach (var item in items.Except(known)) AddLoot(item);
        if (known.Length > 0)
            Ask(CloudScriptRequest("removePlayerLoot", Revocations(known.Select(item => item.CustomItemData.PlayFabInstanceId!))),
                _ => givenUp.ExceptWith(known));
    }

    PlayerLootList Revocations(IEnumerable<string> instanceIds) => new(instanceIds.Select(id => new { ItemInstanceId = id, PlayFabId = _playfabId }));

    /// <summary>Sends the first at once and the others one after another. When the game ends there is no time for that.</summary>
    void SendInTurn<T>(IEnumerable<T> batches, float secondsBetween, Action<T> send)
    {
        StartRoutine(Send());

        IEnumerator<Wait> Send()
        {
            var isFirst = true;
            foreach (var batch in batches)
            {
                if (!isFirst && !App.IsQuitting) yield return Wait.Seconds(secondsBetween);
                isFirst = false;
                send(batch);
            }
        }
    }
}
