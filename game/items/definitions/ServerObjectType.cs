/// <summary>How a prize of a definition is granted.</summary>
public enum ServerObjectType
{
    ITEM = 0,
    VIRTUAL_CURRENCY = 1,
    LOOT_ITEM = 2,
    CRAFTING_ITEM = 3,
    PET = 4,
    ARTIFACT = 5,
}
