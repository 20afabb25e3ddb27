/// <summary>What is made of which materials.</summary>
public sealed class CraftingRecipe : Definition
{
    public Dictionary<CraftingObject, int> recipe = [];
    public Dictionary<ServerObject, int> result = [];
    [Wording] public string description = "";

    public string id => Id;

    /// <summary>
    /// The term is built from the ID: a recipe "Blade" reads "Blade_description", so a new ID needs
    /// a new term.
    /// </summary>
    public string GetDescription() => CVLocalization.GetTranslation(id + "_description");
}
