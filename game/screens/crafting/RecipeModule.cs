/*
 * Shows a recipe with its materials, its result and a stepper, and starts the crafting.
 * UpdateMaxCraftAmountDisplay, called by RecipeDisplay on each refresh, sets the stepper's range
 * and the button from GetMaxAmount. Craft turns the chosen amount into the stacks to use and the
 * items to grant, and hands both to CraftingEffectScreen inside an action, so PlayfabManager is
 * asked to craft only when the effect reaches its end.
 */
using Corvane.UI;

/// <summary>A recipe on its blueprint: what comes of it, what it takes, and how often the player wants it made.</summary>
public sealed class RecipeModule(CraftingRecipe recipeData) : Component
{
    /// <summary>
    /// Limits results that are neither a pet nor an artifact, for which no highest rank sets a
    /// bound.
    /// </summary>
    const int MostAtOnce = 100;
    const float Drawing = 470;

    public readonly Stepper amountToCraft = new();
    readonly RequiredMaterialModule[] materials = [.. recipeData.recipe.Select(material => new RequiredMaterialModule(material.Key, material.Value))];
    readonly CVButton craftButton = new() { enableOnShow = false };
    readonly SceneObject craft = Parts.Words("Craft", color: Style.Ground, weight: TypeWeight.Bold),
        complete = Parts.Words("Highest rank", color: Style.Ground, weight: TypeWeight.Bold);

    /// <summary>Every recipe makes one thing.</summary>
    public ServerObject Result => recipeData.result.Keys.Single();

    /// <summary>How many more are of use: each copy of a pet or an artifact is a rank.</summary>
    int Useful => Result switch
    {
        PetData => PetArtifactHelper.MostCopies - (PlayfabManager.GetConsumableItemCount(Result.localItemID) ?? 0),
        ArtifactData artifact => artifact.MaxRank - (artifact.GetRank() ?? 0),
        _ => MostAtOnce,
    };

    public SceneObject Build()
    {
        craftButton.Clicked.Bind(Craft);
        var words = Parts.Panel();
        (words.Size, words.Flow) = (new(470, 0), new Column { Padding = new(32, 30), Gap = 22 });
        return new SceneObject(recipeData.Id, new Element { Share = 1, Flow = new Row { Gap = 36, Across = Align.Stretch, Padding = new(40, 40, 40, 176) } },
            this).With(
            new SceneObject("materials", new Element { Size = new(360, 0), Flow = new Column { Gap = 18, Along = Align.Middle } })
                .With([.. materials.Select(material => material.Build())]),
            Blueprint.Sheet(new Element { Share = 1 },
                new SceneObject("drawing", new ImageBox { Spot = Spot.Middle, Size = new(Drawing), Image = Blueprint.Of(Result) })),
            new SceneObject("words", words).With(
                Parts.Words(Result.displayName, Style.Heading, weight: TypeWeight.Bold, wraps: true),
                Parts.Words($"{Result.rarityData.rarity}".FirstCharToUpper(), Style.Small, Result.rarityData.color, TypeWeight.Bold),
                Parts.Words(Result.description, Style.Body, wraps: true), Parts.Words(recipeData.description, Style.Body, Style.Quiet, wraps: true),
                new SceneObject("room", new Element { Share = 1 }), amountToCraft.Build(), Parts.MainButton(craftButton, craft, complete)));
    }

    /// <summary>For how often the materials last.</summary>
    public int GetMaxAmount() =>
        Math.Max(0, recipeData.recipe.Min(material =>
            Math.Min(Useful, (PlayfabManager.GetConsumableItemCount(material.Key.localItemID) ?? 0) / material.Value)));

    /// <summary>The player has more of some material now, or less.</summary>
    public void UpdateMaxCraftAmountDisplay()
    {
        // The tiles read the inventory themselves, so they are refreshed along with the limit.
        foreach (var material in materials) material.Refresh();
        var most = GetMaxAmount();
        amountToCraft.SetRange(0, most);
        // Each refresh puts the stepper at the largest amount, in place of what was chosen before.
        amountToCraft.Set(most);
        // The button needs both materials and a use for the result, while the words on it depend
        // on the use alone: with too few materials it still reads as craft, but is off.
        craftButton.Switch(most > 0);
        (craft.IsActive, complete.IsActive) = (Useful > 0, Useful <= 0);
    }

    /// <summary>
    /// Nothing is sent until every material has been found: one missing stack ends the method
    /// before the effect starts.
    /// </summary>
    public void Craft()
    {
        var amount = amountToCraft.Value;
        if (amount <= 0) return;
        // Keyed by the stack's instance and not by the item's id, with the total for all crafts: 3
        // crafts at 4 each use 12.
        var uses = new Dictionary<string, int>();
        Log.Info("Recipe___________");
        foreach (var (material, count) in recipeData.recipe)
        {
            if (PlayfabManager.InventoryItems.Find(item => item.ItemId == material.localItemID) is not { } stack)
            {
                Log.Error("Cant find instance id of required item, terminating attempted craft");
                return;
            }
            uses[stack.ItemInstanceId] = amount * count;
            Log.Info($"id:{material.localItemID} instanceID:{stack.ItemInstanceId} amount: {count}");
        }
        // The id is repeated once for each item granted: 2 crafts of a recipe that yields 3 list
        // it six times.
        string[] granted = [.. Enumerable.Repeat(Result.localItemID, amount * recipeData.result[Result])];
        Log.Info("Result__________");
        foreach (var id in granted) Log.Info($"id:{id} amount: {recipeData.result[Result]}");
        CraftingEffectScreen.Instance.Setup(recipeData, () => PlayfabManager.Instance.CraftItem(uses, granted));
    }
}
