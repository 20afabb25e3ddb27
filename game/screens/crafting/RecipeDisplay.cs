using Corvane.UI;

/// <summary>The workshop: a bench with a blueprint for everything that can be made.</summary>
public sealed class RecipeDisplay : UIPanel
{
    static readonly ViewPart Part = new(() => new RecipeDisplay().Build(), viewName.craftingView);

    public readonly List<RecipeModule> modules = [.. App.Definitions.All<CraftingRecipe>().Select(recipe => new RecipeModule(recipe))];
    public readonly Carousel recipeParent = new();

    readonly RobotHost host = new(CraftingBot.look);

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        host.Say("CraftingHello");
    }

    SceneObject Build()
    {
        foreach (var module in modules) recipeParent.Cards.With(module.Build());
        recipeParent.ShowTiles(modules.Select(module => module.Result));
        return Screens.Full(viewName.craftingView, this, host.BuildBeside(Workbench.Build(), recipeParent.Build()));
    }
}
