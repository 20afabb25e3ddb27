public enum WeaponType
{
    NONE = 0,
    RIFLE = 1,
    SNIPER = 2,
    SHOTGUN = 3,
    PISTOL = 4,
}
