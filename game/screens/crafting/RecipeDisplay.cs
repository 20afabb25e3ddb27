/*
 * Lays out one card for each crafting recipe on the workbench, with a count of every crafting
 * material beside them. Build puts the cards into the carousel and the counts into the row.
 * Refresh then brings both up to date from PlayfabManager, once at the start and again whenever
 * the inventory arrives or remaining uses change.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>The workshop: a bench with a blueprint for everything that can be made.</summary>
public sealed class RecipeDisplay : UIPanel
{
    static readonly ViewPart Part = new(() => new RecipeDisplay().Build(), viewName.craftingView);

    /// <summary>
    /// Made once from the definitions, in the order in which they are listed. Build uses that order
    /// for both the cards and the carousel's tiles, so that they match.
    /// </summary>
    public readonly List<RecipeModule> modules = [.. App.Definitions.All<CraftingRecipe>().Select(recipe => new RecipeModule(recipe))];
    public readonly Carousel recipeParent = new();

    /// <summary>How much the player has of every material.</summary>
    readonly Dictionary<CraftingObject, Label> owned = DataStore.CraftingLookup.itemDataList.ToDictionary(material => material, _ => Parts.Text(""));

    readonly RobotHost host = new(CraftingBot.look) { Distance = 29 };

    /// <summary>
    /// A material with no known count shows 0. The modules work out their own limits from the same
    /// inventory.
    /// </summary>
    public void Refresh()
    {
        foreach (var (material, count) in owned) count.Text = $"{PlayfabManager.GetConsumableItemCount(material.localItemID) ?? 0}";
        modules.ForEach(module => module.UpdateMaxCraftAmountDisplay());
    }

    protected override void OnCreated()
    {
        PlayfabManager.E_ModifyRemainingUsesSuccess += Refresh;
        PlayfabManager.E_GetUserInventorySuccess += OnInventory;
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Draws the counts once without waiting for an event.
        Refresh();
    }

    protected override void OnDestroyed()
    {
        PlayfabManager.E_ModifyRemainingUsesSuccess -= Refresh;
        PlayfabManager.E_GetUserInventorySuccess -= OnInventory;
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        host.Say("CraftingHello");
    }

    /// <summary>
    /// The list is not read, because Refresh asks PlayfabManager for each count.
    /// </summary>
    void OnInventory(List<ItemInstance> inventory) => Refresh();

    SceneObject Build()
    {
        foreach (var module in modules) recipeParent.Cards.With(module.Build());
        recipeParent.ShowTiles(modules.Select(module => module.Result));
        var screen = Screens.Full(viewName.craftingView, this, host.BuildBeside(Workbench.Build(), recipeParent.Build()));
        screen.Find("row")!.With(new SceneObject("room", new Element { Share = 1 }))
            .With([.. owned.Select(material => Parts.Pill(material.Key.icon!, material.Value))]);
        return screen;
    }
}
