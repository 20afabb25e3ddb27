/// <summary>A gun.</summary>
public sealed class WeaponItemData : EquippableItemData
{
    public override EquippableSlotType type => EquippableSlotType.Weapon;

    public WeaponType weaponType;
    public ProjectileData projectileData = null!;

    /// <summary>Where shots leave, against the hand that holds the gun.</summary>
    public Vector3 fireOffset;

    public SoundData? reloadSFX, emptyClipSFX;
    public Image? typeIcon;
}
