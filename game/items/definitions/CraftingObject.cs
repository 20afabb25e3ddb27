/// <summary>A material for crafting.</summary>
public sealed class CraftingObject : ServerObject
{
    public Color color = Color.White;

    /// <summary>
    /// Keeps materials apart from equipment, which is LOOT_ITEM, and from artifacts.
    /// </summary>
    public override ServerObjectType serverObjectType => ServerObjectType.CRAFTING_ITEM;
}
