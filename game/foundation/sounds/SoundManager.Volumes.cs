public sealed partial class SoundManager
{
    /// <summary>The names of the two volumes, in the mix and in the preferences of the device.</summary>
    public const string MUSIC_VOL = "MUSIC_VOL", SFX_VOL = "SFX_VOL";

    public const float SOUND_VOL_CUTOFF = -60;
    public const float SOUND_AMP_CUTOFF = 0.05f;

    const float Silence = -80;

    /// <summary>Six decibels are half as loud.</summary>
    const float DecibelsOfHalf = 6;

    static readonly Dictionary<string, SoundGroup> groups = new() { [MUSIC_VOL] = SoundGroup.Music, [SFX_VOL] = SoundGroup.Effects };

    /// <summary>Sets a volume from 0 to 1, and keeps it.</summary>
    public void SetVolume(string mixerString, float amplitude)
    {
        App.Preferences.Set(mixerString, amplitude);
        if (groups.TryGetValue(mixerString, out var group)) App.Sound.SetVolume(group, DecibelFromAmplitude(amplitude));
    }

    /// <summary>In decibels.</summary>
    public float GetVolume(string mixerString) => groups.TryGetValue(mixerString, out var group) ? App.Sound.Volume(group) : 0;

    public float GetAmplitude(string mixerString) => AmplitudeFromDecibel(GetVolume(mixerString));

    public static float DecibelFromAmplitude(float amplitude) => amplitude < SOUND_AMP_CUTOFF ? Silence : DecibelsOfHalf * MathF.Log2(amplitude);

    public static float AmplitudeFromDecibel(float decibel) => decibel <= SOUND_VOL_CUTOFF ? 0 : MathF.Pow(2, decibel / DecibelsOfHalf);
}
