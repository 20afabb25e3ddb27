/// <summary>A gun.</summary>
public sealed partial class WeaponItemData : EquippableItemData
{
    static readonly Handle muzzle = "Muzzle";

    public WeaponItemData() => pivotOffset = new Vector3(0, -0.2f, -0.6f);

    public override EquippableSlotType type => EquippableSlotType.Weapon;

    public WeaponType weaponType;
    public ProjectileData projectileData = null!;

    /// <summary>Where shots leave, against the hand that holds the gun: at the model's "Muzzle", unless something else is given.</summary>
    public Vector3 fireOffset { get => field != default ? field : Muzzle; set; }

    public SoundData? reloadSFX, emptyClipSFX;
    public Image? typeIcon;

    /// <summary>From the side, muzzle up, so that a long gun fills the picture.</summary>
    protected override Image MakeIcon() => ModelImage.Of(modelPrefab!, yaw: 112, pitch: 16, roll: 32);

    Vector3 Muzzle => model?.Models.FirstOrDefault(joint => joint.Name == muzzle)?.Position ?? default;
}
