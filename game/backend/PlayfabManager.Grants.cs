using Corvane.Models.Playfab;
using Corvane.Server.Contract;

// What the player is given: prizes, finds, and what it crafts.
public sealed partial class PlayfabManager
{
    /// <summary>Tells the server that the player owns no stack yet.</summary>
    const string NoStack = "empty";

    /// <summary>Somebody who holds so many ids does not take up another prize, which may fill the call up to the other bound.</summary>
    const int FullCall = 10, MostInCall = 11;

    /// <summary>A material has come in.</summary>
    public static event Action? E_ModifyRemainingUsesSuccess;

    Finds Finds => field ??= new Finds(this);

    /// <summary>
    /// Grants everything in a list. The callback hears whether all of it has arrived; what is granted on this side stays granted in any case.
    /// </summary>
    public void GivePlayerPrizesStaggered(List<PlayerPrizeReward> prizes, Action<bool>? grantedItemsCallback)
    {
        if (prizes.Count == 0) grantedItemsCallback?.Invoke(false);
        else GrantCatalogItems(prizes.FindAll(prize => !GiveHere(prize)), grantedItemsCallback);
    }

    /// <summary>Grants a catalogue item, and tells how that went.</summary>
    public void AddCatalogItem(string itemID, Action? onSuccess, Action? onFailed) => Ask(AddCatalogItemRequest(itemID), answer =>
    {
        // The server may have answered, and refused.
        if (answer.Result<ItemInstance>() is { ItemId.Length: > 0 } granted)
        {
            TakeIn(granted);
            onSuccess?.Invoke();
        }
        else onFailed?.Invoke();
    }, () => onFailed?.Invoke());

    /// <summary>Grants a loot bot of a rarity that the player has found. Nothing else goes by its rarity.</summary>
    public void AddCatalogItem(Rarity.RarityKey rarity, ItemType itemType)
    {
        if (itemType == ItemType.lootbot) AddFoundItem($"{rarity}_{itemType}");
    }

    /// <summary>Grants a catalogue item that the player has found: it arrives, if not at once, then later.</summary>
    public void AddFoundItem(string itemID) => Finds.Add(() => AddCatalogItemRequest(itemID), answer =>
    {
        if (answer.Result<ItemInstance>() is { ItemId.Length: > 0 } granted) TakeIn(granted);
    });

    /// <summary>Grants so much of a material for crafting: it arrives, if not at once, then later.</summary>
    public void GrantResource(string _itemID, int _amountValue) => Finds.Add(() =>
    {
        var stack = InventoryItems.Find(item => item.ItemId == _itemID)?.ItemInstanceId ?? NoStack;
        return CloudScriptRequest("GrantResource", new GrantResource(_itemID, stack, _amountValue, GameSettingsData.CatalogVersion));
    }, OnResourceGranted);

    /// <summary>Turns materials, by their stacks, into so many of an item.</summary>
    public void CraftItem(Dictionary<string, int> dict, string[] grantIDs)
    {
        var request = CloudScriptRequest("CraftItem", new CraftItem(dict, grantIDs));
        request.CallId = Guid.NewGuid().ToString("N");
        AskPatiently(request, answer =>
        {
            if (answer.Result<Inventory>() is not { } inventory)
            {
                LeaveCraftingEffect();
                return;
            }
            SetUserInventory(inventory);
            foreach (var (id, count) in grantIDs.CountOccurrences()) FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdItemCraftedEvent(id, count);
            PrizeManager.Instance.ShowPrizePanelWithPrizes([Prize.BuildPrize(grantIDs[0], grantIDs.Length)], "crafting_item",
                combinedPrizes: false, addCurrentViewToStack: false, hideCurrentView: true, onComplete: null);
        }, error =>
        {
            PlayFabError(error);
            LeaveCraftingEffect();
        });
    }

    /// <summary>Lets the server roll what is in a loot bot. The callback gets the ids, or nothing when it is not to be opened.</summary>
    public void EvaluateDropTable(string itemID, Action<string[]?> callback) =>
        Ask(CloudScriptRequest("evaluateDropTable", new EvaluateDropTable(GameSettingsData.CatalogVersion, itemID)), answer =>
        {
            var opened = answer.Result<LootBotOpeningResult>();
            BotOpenData = opened?.botOpenData ?? BotOpenData;
            callback(opened?.itemIds);
        }, () => callback(null));

    static RunFunction AddCatalogItemRequest(string itemID) =>
        CloudScriptRequest("addCatalogItem", new AddCatalogItem(itemID, GameSettingsData.CatalogVersion));

    /// <summary>Grants what does not need the server's word, and tells whether that was so.</summary>
    bool GiveHere(PlayerPrizeReward prize)
    {
        var definition = prize.serverObject!;
        switch (definition.serverObjectType)
        {
            case ServerObjectType.VIRTUAL_CURRENCY:
                CurrencyManager.Instance.AddCurrency(definition.serverID, prize.quantity, "reward", instantPush: false, logAnalytics: true);
                return true;
            case ServerObjectType.LOOT_ITEM:
                KeepLoot(prize.item ?? throw new ArgumentException($"{definition.Id} was not rolled before it was granted"));
                FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdLootCollectedEvent(definition.localItemID, $"{definition.rarityData.rarity}");
                return true;
            case ServerObjectType.CRAFTING_ITEM:
                GrantResource(definition.serverID, prize.quantity);
                return true;
            default:
                return false;
        }
    }

    /// <summary>What the player was shown as won is kept: with a full bag in the stash, and when that is full as well, in the bag all the same.</summary>
    static void KeepLoot(EquippableItem item)
    {
        var bag = InventoryManager.Instance;
        if (bag.Add(item, overrideBagLimit: false)) return;
        if (!StashManager.Instance.CanAdd())
        {
            bag.Add(item, overrideBagLimit: true);
            return;
        }
        item.CustomItemData.SetState(ItemState.stashed);
        StashManager.Instance.Add(item);
        bag.ImmediateAdd(item);
    }

    /// <summary>Grants so many at once, and the others when these have come.</summary>
    void GrantCatalogItems(List<PlayerPrizeReward> prizes, Action<bool>? callback)
    {
        if (prizes.Count == 0)
        {
            callback?.Invoke(true);
            return;
        }
        var (ids, others) = TakeCall(prizes);
        Ask(CloudScriptRequest("grantCatalogItems", new GrantCatalogItems(ids, GameSettingsData.CatalogVersion)), answer =>
        {
            if (answer.Error is not null)
            {
                callback?.Invoke(false);
                return;
            }
            GrantCatalogItems(others, callback);
            GetUserInventory();
        }, () =>
        {
            callback?.Invoke(false);
            GetUserInventory();
        });
    }

    /// <summary>
    /// The ids that go into one call, one for each unit, and the prizes that are left. The caller's own records stay as they are: they are shown afterwards.
    /// </summary>
    static (List<string> Ids, List<PlayerPrizeReward> Others) TakeCall(List<PlayerPrizeReward> prizes)
    {
        var ids = new List<string>();
        var others = new List<PlayerPrizeReward>();
        foreach (var prize in prizes)
        {
            var count = ids.Count < FullCall ? Math.Clamp(prize.quantity, 0, MostInCall - ids.Count) : 0;
            ids.AddRange(Enumerable.Repeat(prize.serverObject!.serverID, count));
            if (count < prize.quantity) others.Add(new PlayerPrizeReward(prize.serverObject, prize.quantity - count));
        }
        return (ids, others);
    }

    void OnResourceGranted(FunctionAnswer answer)
    {
        if (answer.Result<ItemInstance>() is not { ItemInstanceId.Length: > 0 } result) return;
        if (result.ItemId.Length > 0) TakeIn(result);
        else ModifyRemainingUses(result.ItemInstanceId, result.RemainingUses ?? 0);
        E_ModifyRemainingUsesSuccess.Raise();
        FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdResourceCollectedEvent(
            InventoryItems.Find(item => item.ItemInstanceId == result.ItemInstanceId)?.ItemId ?? result.ItemId);
    }

    /// <summary>What was not answered may have been crafted all the same.</summary>
    void LeaveCraftingEffect()
    {
        GetUserInventory();
        if (ViewManager.instance.OrNone() is { CurrentView.name: viewName.craftingEffectView } views) views.GoToPreviousView();
    }
}
