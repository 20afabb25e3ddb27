/// <summary>What materials make what.</summary>
public sealed class CraftingRecipe : Definition
{
    public Dictionary<CraftingObject, int> recipe = [];
    public Dictionary<ServerObject, int> result = [];
}
