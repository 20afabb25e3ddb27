using Corvane.Engine.Desktop;
using Corvane.Server;
using Corvane.Server.Contract;

namespace Corvane.Pictures;

/// <summary>The screens where the player makes, chooses and betters what it takes along.</summary>
sealed class GearScreens : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        var content = new GameContent(Path.Combine(AppContext.BaseDirectory, "content"));
        foreach (var screen in Player.Screens)
        {
            PlayfabManager.CreateCatalogDictionary(content.Catalog.Items);
            foreach (var id in PlayfabManager.STORE_ID_LIST) PlayfabManager.StoreDictionary[id] = content.Stores.Find(id)!.Items;
            Player.Begin(screen);
            if (!PlayfabManager.IsInitialized) App.Scenes.Add(new SceneObject("Account", new PlayfabManager()));
            CurrencyManager.Instance.Coins = 52480;
            HeroManager.Instance.SetLevels(22);
            Own("metal", 214); Own("sapphite", 37); Own("amythite", 9); Own("circuitry", 9); Own("pet_cinder", 1); Own("pet_volt", 1); Own("pet_nova", 1);
                Own("vehicle_admiral", 2);
            Own("artifact_12", 2); Own("artifact_17", 1);
            PetManager.SetInventory(PlayfabManager.InventoryItems);
            (ArtifactManager.serverData.seasonLoadoutDictionary[0], ArtifactManager.serverData.seasonLoadoutDictionary[3]) = ("artifact_12", "artifact_17");
            HeroManager.localHero!.currentParagonPoints.paragonStats[0].points = 17;

            Player.Open(viewName.craftingView);
            if (Next("crafting")) yield return Player.Look();
            var recipes = App.Scenes.FindAll<RecipeDisplay>()[0];
            recipes.recipeParent.GoTo(5);
            App.RunFor(1);
            if (Next("crafting pet")) yield return Player.Look();
            CraftingEffectScreen.Instance.Setup(App.Definitions.Find<CraftingRecipe>("recipe_epic_lootbot")!, () => { });
            App.RunFor(0.95f);
            if (Next("crafted")) yield return Player.Look();
            App.RunFor(1);

            Player.Open(viewName.petView);
            App.RunFor(2);
            if (Next("pets")) yield return Player.Look();
            var pets = App.Scenes.FindAll<InventoryPetContainer>()[0];
            for (var i = 1; i < pets.items.Count; i++)
            {
                pets.Show(i);
                App.RunFor(3);
                if (Next("pet")) yield return Player.Look();
            }

            var hangar = App.Scenes.FindAll<VehiclePanel>()[0];
            hangar.storeContent.SetupStore();
            for (var i = 0; i < hangar.storeContent.ModuleList.Count; i++)
            {
                VehiclePanel.OpenWithFocus(hangar.storeContent.ModuleList[i].playfabItemID);
                App.RunFor(2);
                if (Next("vehicle")) yield return Player.Look();
                Player.Open(viewName.mainView);
            }

            var item = new EquippableItem(DataStore.EquippableLookup["rifle_kingfishers_due"]!, 14);
            item.CustomItemData.SetState(ItemState.none);
            InventoryManager.Instance.bag = [item];
            Player.Open(viewName.itemUpgradeView);
            if (Next("upgrade")) yield return Player.Look();
            Player.Open(viewName.upgradeLegendaryEffectView);
            App.RunFor(1.2f);
            if (Next("upgrading")) yield return Player.Look();
            Player.Open(viewName.mainView);
            App.RunFor(4);
            Player.Open(viewName.paragonView);
            if (Next("paragon")) yield return Player.Look();
            Player.Open(viewName.ArtifactSelectionPanel);
            if (Next("loadout")) yield return Player.Look();
            Player.Open(viewName.abilityView);
            if (Next("abilities")) yield return Player.Look();
            Player.Open(viewName.fullMenuView);
            if (Next("menu")) yield return Player.Look();
        }
    }

    static void Own(string id, int count) => PlayfabManager.InventoryItems.Add(new ItemInstance { ItemId = id, ItemInstanceId = id, RemainingUses = count });
}
