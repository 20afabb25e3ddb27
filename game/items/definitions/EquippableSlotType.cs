public enum EquippableSlotType
{
    None = 0,
    Weapon = 1,
    Body = 2,
    Legs = 3,
    Helmet = 4,
    Arms = 5,
    Backpack = 6,
}
