/*
 * Walks the player's bag, item, artifact and stash views for each of Player.Screens. Fill first
 * deals out the same belongings, then Draw goes from view to view, lets game time run between
 * steps and yields a picture wherever Next agrees to the name. The steps between pictures run
 * whatever Next answers, because later ones build on the selection or the open view they leave
 * behind.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The bag and the stash of somebody who has played for a while.</summary>
sealed class InventorySheet : Sheet
{
    static readonly string[] worn = ["rifle_copper_hornet", "helmet_saltguard_visor", "body_copperleaf_mail"];

    static ShipInventoryViewController Bag => App.Scenes.FindAll<ShipInventoryViewController>()[0];

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.Begin(screen);
            Fill();
            Player.Open(viewName.inventoryView);
            if (Next("bag")) yield return Player.Look();

            Select(item => item.Type == EquippableSlotType.Weapon && item.CustomItemData.State == ItemState.none);
            if (Next("weapon")) yield return Player.Look();
            Select(item => item.Type == EquippableSlotType.Backpack && item.CustomItemData.State == ItemState.none);
            if (Next("backpack")) yield return Player.Look();
            Select(item => item.CustomItemData.State == ItemState.unidentified);
            Bag.IdentifyItem();
            App.RunFor(1);
            // One second after the request shows the work under way; two more seconds lead to the
            // result.
            if (Next("identifying")) yield return Player.Look();
            App.RunFor(2);
            if (Next("identified")) yield return Player.Look();

            // currentSlot is still the slot of the unidentified item picked above, so a selection
            // must come before this.
            Bag.OnRequestItemDetailView(Bag.currentSlot!.Slot.item);
            App.RunFor(1);
            if (Next("item")) yield return Player.Look();
            Player.Open(viewName.inventoryView);
            Select(item => item.Type == EquippableSlotType.Legs && item.CustomItemData.State == ItemState.none);
            Bag.FuseItem();
            App.RunFor(0.15f);
            if (Next("fusing")) yield return Player.Look();
            Player.Open(viewName.abilityView);
            if (Next("abilities")) yield return Player.Look();
            Player.Open(viewName.ArtifactSelectionPanel);
            if (Next("artifacts")) yield return Player.Look();
            App.Scenes.FindAll<ArtifactSlot>()[2].OnAssignPressed();
            App.RunFor(1);
            if (Next("artifact choice")) yield return Player.Look();
            Player.Open(viewName.stashView);
            if (Next("stash")) yield return Player.Look();
        }
    }

    static void Select(Predicate<EquippableItem> wanted)
    {
        var bag = Bag.inventoryBagContainer;
        // The exclamation marks check nothing at run time, so Fill has to provide a match for
        // every predicate used in Draw.
        bag.SelectSlot(bag.items.Find(cell => wanted(cell.item!))!);
        App.RunFor(0.5f);
    }

    static void Fill()
    {
        PlayfabManager.InventoryItems.Clear();
        // Leaves out every third artifact, so owned and missing ones mix. Index 0 gets 1 use, 1
        // gets 2, 2 is skipped and 3 gets 1 again.
        foreach (var (i, artifact) in DataStore.Artifacts.itemDataList.Index().Where(found => found.Index % 3 != 2))
            PlayfabManager.InventoryItems.Add(new() { ItemId = artifact.localItemID, RemainingUses = 1 + i % 3 });
        InventoryManager.Instance.RemoveAllItems();
        StashManager.Instance.RemoveAllItems();
        var hero = HeroManager.localHero!;
        HeroManager.Instance.SetLevels(9);
        foreach (var id in worn)
            if (DataStore.EquippableLookup[id] is { } data) hero.Equip(new EquippableItem(data, 4));
        var found = DataStore.EquippableLookup.itemDataList.FindAll(item => item.rarityData.rarity != Rarity.RarityKey.none);
        // Steps of 7 with wrapping spread the picks over the catalogue: with 50 entries, i = 8
        // takes 56 % 50 = 6. The second argument runs from 1 to 9 and starts over.
        for (var i = 0; i < 26; i++) InventoryManager.Instance.Add(new EquippableItem(found[i * 7 % found.Count], 1 + i % 9), overrideBagLimit: true);
        foreach (var (i, item) in InventoryManager.Instance.bag.Index().Where(found => found.Index % 5 == 1))
        {
            // The instance id and the preference key share the index, which ties the two together.
            // Among 26 items these are 1, 6, 11, 16 and 21.
            item.CustomItemData.PlayFabInstanceId = $"{i}";
            App.Preferences.Set($"ViewedItem_{i}", 0);
        }
        for (var i = 0; i < 9; i++) StashManager.Instance.Stash(new EquippableItem(found[(i * 11 + 3) % found.Count], 2 + i));
    }
}
