/// <summary>What is made of which materials.</summary>
public sealed class CraftingRecipe : Definition
{
    public Dictionary<CraftingObject, int> recipe = [];
    public Dictionary<ServerObject, int> result = [];
}
