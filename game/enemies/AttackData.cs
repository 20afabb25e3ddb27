/// <summary>
/// When an enemy begins an attack, how it warns of it, and how long it rests afterwards. Distances are from middle to middle, times in seconds.
/// </summary>
public sealed class AttackData
{
    /// <summary>It begins when the hero is at least so far away, and within reach.</summary>
    public float from;

    public float reach = 5;

    /// <summary>Multiplies the hit that the enemy rolls.</summary>
    public float power = 1;

    /// <summary>
    /// Where a blow falls: a sector of so many degrees, 360 being all around, or a strip of a width.
    /// It is marked on the ground before it falls, and whoever has left the mark is missed. Shots and throws, which warn by themselves, have neither.
    /// </summary>
    public float angle, width;

    /// <summary>It is kept back until no more than this part of the enemy's health is left.</summary>
    public float below = 1;

    /// <summary>From the first sign until the attack begins.</summary>
    public float windUp;

    /// <summary>In which the enemy stands and can be struck back at.</summary>
    public float rest = 1;

    /// <summary>From one such attack until the next.</summary>
    public float pause;

    public bool IsMarked => angle > 0 || width > 0;

    public ProjectileData? projectile;

    /// <summary>Heard with the first sign, when something is thrown, and when the blow falls or the throw bursts.</summary>
    public SoundData? warningSFX, throwSFX, strikeSFX;
}
