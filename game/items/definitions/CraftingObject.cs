/// <summary>A crafting material.</summary>
public sealed class CraftingObject : ServerObject
{
    public override ServerObjectType serverObjectType => ServerObjectType.CRAFTING_ITEM;
}
