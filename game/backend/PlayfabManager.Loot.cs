using Corvane.Controllers;
using Corvane.Models.Playfab;
using Corvane.Server.Contract;

// The player's rolled items. A new one, and one that is given up, are a request each; changes go together.
public sealed partial class PlayfabManager
{
    const int ChangedAtOnce = 6;
    const float SecondsBetweenAdditions = 0.1f, SecondsBetweenChanges = 0.2f, SecondsBetweenRemovals = 0.3f;

    /// <summary>What the player no longer has, until the server has said the same.</summary>
    readonly List<EquippableItem> givenUp = [];

    public PlayFabInventoryManager playFabInventoryManager { get; } = new();

    public void AddPlayerLootStaggered(List<EquippableItem> itemsToAdd) => SendInTurn(itemsToAdd, SecondsBetweenAdditions, AddLoot);

    public void ModifyPlayerLoot(List<EquippableItem> itemsToModify) => SendInTurn(itemsToModify.Chunk(ChangedAtOnce), SecondsBetweenChanges, ModifyLoot);

    /// <summary>Takes items out of the player's possession.</summary>
    public void RemovePlayerLootStaggered(List<EquippableItem> itemsToRemove)
    {
        givenUp.AddRange(itemsToRemove);
        SendInTurn(itemsToRemove, SecondsBetweenRemovals, RemoveLoot);
    }

    /// <summary>Takes up the removals that have not been answered.</summary>
    internal void RemoveGivenUpLoot() => SendInTurn([.. givenUp], SecondsBetweenRemovals, RemoveLoot);

    void AddLoot(EquippableItem item)
    {
        var record = item.CustomItemData;
        if (record.SyncedWithServer) return;
        record.SetSyncedWithServer(true);
        var request = CloudScriptRequest("addPlayerLootStaaggered", new AddPlayerLootStaaggered(record.ToJson(), GameSettingsData.CatalogVersion));
        request.CallId = record.AdditionId;
        Ask(request, answer => OnLootAdded(record, answer), () => OnLootNotAdded(record));
    }

    static void OnLootAdded(EquippableItem.CustomData record, FunctionAnswer answer)
    {
        if (answer.Result<AddedLoot>() is not { InstanceId.Length: > 0 } added)
        {
            Log.Warning($"The server does not take {record.CustomId}: {answer.Error?.Message}");
            OnLootNotAdded(record);
            return;
        }
        record.PlayFabInstanceId = added.InstanceId;
        App.Preferences.Set("ViewedItem_" + added.InstanceId, 0);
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
        if (item.CustomItemData.PlayFabInstanceId is { Length: > 0 } id)
            Ask(CloudScriptRequest("removePlayerLootStaggered", new RemovePlayerLootStaggered(id)), _ => givenUp.Remove(item));
        else
            AddLoot(item);
    }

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
