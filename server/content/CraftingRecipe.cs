/*
 * Reads the crafting recipes from the definition files that the game also uses, and checks their
 * items and counts against the finished catalog, throwing at the first mistake.
 */
namespace Corvane.Server;

/// <summary>What the server reads of a crafting recipe: materials for one craft, and what comes of it.</summary>
public sealed record CraftingRecipe(Dictionary<string, int> Recipe, Dictionary<string, int> Result)
{
    public static IReadOnlyList<CraftingRecipe> Read(ContentReader content, Catalog catalog)
    {
        var recipes = new List<CraftingRecipe>();
        foreach (var (file, id, _, recipe) in content.ReadDefinitions<CraftingRecipe>("CraftingRecipes"))
        {
            // An unknown item gives a null kind, which is not Material either, so it is refused
            // too.
            foreach (var (item, count) in recipe.Recipe)
                if (catalog.Find(item)?.Kind != ItemKind.Material || count < 1)
                    throw new ContentException(file, $"{id}.recipe.{item}", "a crafting material and a count of 1 or more");
            // The count is tested first because Single throws unless there is exactly one result.
            if (recipe.Result.Count != 1 || catalog.Find(recipe.Result.Keys.Single())?.IsPrize != true || recipe.Result.Values.Single() < 1)
                throw new ContentException(file, $"{id}.result", "one catalog item that can be granted and a count of 1 or more");
            recipes.Add(recipe);
        }
        return recipes;
    }
}
