public sealed class WeaponItemData : EquippableItemData
{
    public WeaponType weaponType;

    public override EquippableSlotType type => EquippableSlotType.Weapon;
}
