/// <summary>Plays the sounds that have no place of their own, and the music.</summary>
public sealed class SoundManager : Singleton<SoundManager>
{
    public enum BATTLE_SOUNDS { SHIELD_DAMAGE, SHIELD_BROKEN, HEALTH_DAMAGE, DEATH, CRITICAL_HIT, EXPLOSION, SHIELD_PICKUP_USED, HEALTH_PICKUP_USED }

    public void PlaySound(BATTLE_SOUNDS key, bool hasRandomVolume, bool hasRandomPitch, float volume, float pitch) => throw new NotImplementedException();
}
