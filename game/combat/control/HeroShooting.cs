/// <summary>The hero's gun: finds a target, turns to it, fires, empties and reloads.</summary>
public sealed class HeroShooting : Component
{
#pragma warning disable CS0067 // Nothing fires yet.
    public static event Action<HeroUnit, bool>? SE_HeroWeaponFired, SE_HeroWeaponReloaded, SE_EnemyTargeted, SE_CurrentTargetLost;

    public int RemainingBullets;
    public IDamageable? currentTarget;
    public WeaponItemData currentWeaponData = null!;
    public ProjectileData currentProjectileData = null!;

    public WeaponItemData DefaultWeaponItemData => throw new NotImplementedException();

    public void RunUpdate() { }

    public void Reload() { }
}
