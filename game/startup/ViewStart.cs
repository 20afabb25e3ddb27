namespace Corvane;

/// <summary>For development: goes into the game by itself, gives an account that has nothing yet a bit of everything, and opens a view.</summary>
sealed class ViewStart(viewName view) : Component
{
    const int Level = 20, Pieces = 36, Operations = 6;

    protected override void OnStart() => StartRoutine(Open());

    IEnumerator<Wait> Open()
    {
        while (!HeroManager.localHero.Exists() || ViewManager.instance.OrNone()?.CurrentView is null)
        {
            TakeOfferedName();
            yield return Wait.NextFrame;
        }
        if (InventoryManager.Instance.bag.Count == 0) Fill();
        ViewManager.instance.ChangeViewWhenFree(view);
    }

    /// <summary>Whoever wants to look at a view has no time for the tutorial.</summary>
    static void TakeOfferedName()
    {
        if (App.Scenes.FindAll<StartPanelController>() is not [{ _nameSelectionPanel.IsActive: true, _confirmNameButton.IsInteractive: true } login]) return;
        PlayfabManager.Instance.SetTutorialCompleted();
        login.SubmitPlayerName();
    }

    /// <summary>Without a login, on the training ground, only what the server need not know of.</summary>
    static void Fill()
    {
        if (!PlayfabManager.IsInitialized) _SCRIPTS.Quest.QuestManager.Instance.BeginAlone();
        HeroManager.Instance.SetLevels(Level);
        if (RiftManager.InstanceIsInitialized) HeroManager.Instance.SetOperationCompleteUpTo(Operations);
        var found = DataStore.EquippableLookup.itemDataList.FindAll(item => item.rarityData.rarity != Rarity.RarityKey.none);
        for (var i = 0; i < Pieces; i++)
        {
            var item = new EquippableItem(found[i * 7 % found.Count], 1 + i % Level);
            // Of what nobody knows, every second piece has been identified.
            if (i % 2 == 0) item.CustomItemData.SetState(ItemState.none);
            InventoryManager.Instance.Add(item, overrideBagLimit: true);
            if (i % 4 == 3) StashManager.Instance.Stash(item);
        }
        ServerObject[] others = [.. DataStore.LootBotLookup.itemDataList, .. DataStore.CraftingLookup.itemDataList, .. DataStore.Artifacts.itemDataList];
        List<PlayerPrizeReward> prizes = [.. DataStore.VirtualCurrencyLookup.itemDataList.Select(currency => new PlayerPrizeReward(currency, 50_000)),
            .. others.Select(other => new PlayerPrizeReward(other, other is CraftingObject ? 200 : 2))];
        PlayfabManager.Instance.OrNone()?.GivePlayerPrizesStaggered(prizes, null);
    }
}
