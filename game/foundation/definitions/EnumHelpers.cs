/// <summary>Leads from the other classifications of an item to the slot that it is worn in.</summary>
public static class EnumHelpers
{
    public static EquippableSlotType GetItemSlotType(ItemType itemType) => itemType switch
    {
        ItemType.weapon => EquippableSlotType.Weapon,
        ItemType.legs => EquippableSlotType.Legs,
        ItemType.helmet => EquippableSlotType.Helmet,
        ItemType.arms => EquippableSlotType.Arms,
        ItemType.backpack => EquippableSlotType.Backpack,
        ItemType.body => EquippableSlotType.Body,
        _ => EquippableSlotType.None,
    };

    /// <summary>The slot of a class in the server's catalogue, which is written exactly so.</summary>
    public static EquippableSlotType ClassToSlotType(string itemClass) => itemClass switch
    {
        "Weapon" => EquippableSlotType.Weapon,
        "Legs" => EquippableSlotType.Legs,
        "Helmet" => EquippableSlotType.Helmet,
        "Arms" => EquippableSlotType.Arms,
        "Backpack" => EquippableSlotType.Backpack,
        "Body" => EquippableSlotType.Body,
        _ => EquippableSlotType.None,
    };
}
