using static Corvane.Engine.Waveform;

/// <summary>The tones from which many cues are put together. Pitches are in hertz, times in seconds.</summary>
static class Tones
{
    /// <summary>A clear little bell.</summary>
    public static Tone Bell(float start, float pitch, float length = 0.5f, float volume = 1) =>
        new(Sine) { Start = start, Pitch = pitch, Length = length, Volume = volume, Ring = 0.8f, RingRatio = 3.5f, Fall = 6, LowPass = 7500 };

    /// <summary>A soft wooden note, for everything that is touched.</summary>
    public static Tone Wood(float start, float pitch, float length = 0.12f, float volume = 1) =>
        new(Triangle) { Start = start, Pitch = pitch * 1.15f, PitchTo = pitch, Bend = 0.2f, Length = length, Volume = volume, Fall = 6, LowPass = 2600 };

    /// <summary>A blow that is felt rather than heard.</summary>
    public static Tone Thump(float start, float pitch, float length = 0.18f, float volume = 1) =>
        new(Sine) { Start = start, Pitch = pitch * 3, PitchTo = pitch, Bend = 0.3f, Length = length, Volume = volume, Fall = 4, Attack = 0.002f, Drive = 0.6f };

    /// <summary>Air that moves from one brightness to another.</summary>
    public static Tone Air(float start, float from, float to, float length, float volume = 1) =>
        new(Noise) { Start = start, LowPass = from, LowPassTo = to, HighPass = MathF.Min(from, to) * 0.4f, Length = length, Volume = volume,
            Attack = length * 0.35f, Fall = 2.5f };

    /// <summary>The short bright tick at the start of a blow.</summary>
    public static Tone Tick(float start, float pitch = 3000, float volume = 0.4f) =>
        new(Noise) { Start = start, HighPass = pitch, LowPass = pitch * 3, Length = 0.03f, Volume = volume, Attack = 0.001f, Fall = 6 };

    /// <summary>Struck metal, short and dry.</summary>
    public static Tone Metal(float start, float pitch, float length = 0.14f, float volume = 1) =>
        new(Sine) { Start = start, Pitch = pitch, Length = length, Volume = volume, Ring = 5, RingRatio = 2.76f, Fall = 6, Attack = 0.001f, LowPass = 7000 };
}
