/*
 * Takes the named uses from the player's stacks first and only then looks for a recipe that fits
 * what was taken, so a refusal after that relies on the whole call being undone.
 */
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Turns materials into items by the recipes. Either all of it happens or nothing.</summary>
public sealed class Crafting(GameContent content, PlayerItems items)
{
    public Inventory Craft(Call call, IReadOnlyDictionary<string, int> usesToTake, IReadOnlyList<string> results)
    {
        // An empty list has no distinct item and is refused like a mixed one.
        var itemId = results.Distinct().Count() == 1 ? results[0] : throw NoRecipe();
        var materials = new Dictionary<string, int>();
        foreach (var (instanceId, uses) in usesToTake)
        {
            // The item must be looked up before Take, which deletes a stack with its last use.
            var material = items.Find(call, instanceId)?.ItemId ?? throw new RefusedException(ErrorCode.NotOwned, "You do not have those materials.");
            materials[material] = materials.GetValueOrDefault(material) + uses;
            items.Take(call, instanceId, uses);
        }
        if (!content.Recipes.Any(recipe => Makes(recipe, materials, itemId, results.Count)))
            throw NoRecipe();
        items.Grant(call, content.Catalog.Find(itemId)!, results.Count);
        return items.Read(call);
    }

    static bool Makes(CraftingRecipe recipe, Dictionary<string, int> materials, string itemId, int count)
    {
        if (!recipe.Result.TryGetValue(itemId, out var perCraft) || count % perCraft != 0)
            return false;
        // Six items at two per craft are three crafts, so a recipe with 4 of a material needs
        // exactly 12. Equal counts rule out materials that the recipe does not name.
        return materials.Count == recipe.Recipe.Count
            && recipe.Recipe.All(material => materials.GetValueOrDefault(material.Key) == material.Value * (count / perCraft));
    }

    static RefusedException NoRecipe() => new(ErrorCode.InvalidRequest, "No recipe makes that of these materials.");
}
