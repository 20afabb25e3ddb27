using Corvane;
using Corvane.Server.Contract;

// What the world gives the player.
public sealed partial class PlayfabManager
{
    /// <summary>Tells the server that the player owns no stack yet.</summary>
    const string NoStack = "empty";

    /// <summary>A material has come in.</summary>
    public static event Action? E_ModifyRemainingUsesSuccess;

    /// <summary>Sets how much is left of something that the player owns.</summary>
    public static void ModifyRemainingUses(string instanceID, int remainginUses)
    {
        if (InventoryItems.Find(item => item.ItemInstanceId == instanceID) is { } owned) owned.RemainingUses = remainginUses;
    }

    /// <summary>Grants a loot bot of a rarity. Nothing else goes by its rarity.</summary>
    public void AddCatalogItem(Rarity.RarityKey rarity, ItemType itemType)
    {
        if (itemType == ItemType.lootbot) AddCatalogItem($"{rarity}_{itemType}", null, null);
    }

    public void AddCatalogItem(string itemID, Action? onSuccess, Action? onFailed) =>
        Ask(CloudScriptRequest("addCatalogItem", new { itemId = itemID, GameSettingsData.CatalogVersion }), answer =>
        {
            // The server may have answered, and refused.
            if (answer.Result<ItemInstance>() is { ItemId.Length: > 0 } granted)
            {
                InventoryItems.Add(granted);
                onSuccess?.Invoke();
            }
            else onFailed?.Invoke();
        }, () => onFailed?.Invoke());

    /// <summary>Grants so much of a material for crafting. It either begins a stack or adds to the one that the player has; when it fails, nobody is told.</summary>
    public void GrantResource(string _itemID, int _amountValue)
    {
        var stack = InventoryItems.Find(item => item.ItemId == _itemID)?.ItemInstanceId ?? NoStack;
        var request = CloudScriptRequest("GrantResource", new { itemID = _itemID, itemInstanceID = stack, amount = _amountValue, GameSettingsData.CatalogVersion });
        Client.Send(request, answer =>
        {
            if (answer.Result<ItemInstance>() is not { ItemInstanceId.Length: > 0 } result) return;
            if (result.ItemId.Length > 0) InventoryItems.Add(result);
            else ModifyRemainingUses(result.ItemInstanceId, result.RemainingUses ?? 0);
            E_ModifyRemainingUsesSuccess.Raise();
        }, _ => { });
    }
}
