/// <summary>The kinds of guns.</summary>
public enum WeaponType { NONE, RIFLE, SNIPER, SHOTGUN, PISTOL }
