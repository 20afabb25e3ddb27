/// <summary>The hero's gun: finds a target, turns to it, fires, empties and reloads.</summary>
public sealed class HeroShooting : Component
{
    public static event Action<HeroUnit, bool>? SE_HeroWeaponFired, SE_HeroWeaponReloaded, SE_EnemyTargeted, SE_CurrentTargetLost;

    public int RemainingBullets;
    public IDamageable? currentTarget;
    public WeaponItemData currentWeaponData = null!;
    public ProjectileData currentProjectileData = null!;

    public WeaponItemData DefaultWeaponItemData => throw new NotImplementedException();

    public void RunUpdate()
    {
        SE_HeroWeaponFired.Raise(null!, true);
        SE_HeroWeaponReloaded.Raise(null!, true);
        SE_EnemyTargeted.Raise(null!, true);
        SE_CurrentTargetLost.Raise(null!, true);
        throw new NotImplementedException();
    }

    public void Reload() => throw new NotImplementedException();
}
