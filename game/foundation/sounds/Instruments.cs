/*
 * Describes each voice of the music as a function that turns a note's pitch and seconds into the
 * tones to sound. The pitched voices derive their tones from the pitch, and all but the pluck also
 * stretch with the seconds. The percussion ignores both, so a hit is the same whatever note is
 * written for it.
 */
using static Corvane.Engine.Waveform;

/// <summary>What the game's music is played on.</summary>
static class Instruments
{
    /// <summary>
    /// For the saw, Attack and Hold add up to the note's seconds, and the remaining 1.4 are its
    /// tail, which overlaps the next chord. A note of 2 seconds holds for 1.4 and lasts 3.4. Hold
    /// stays at 0 or above only for notes of at least 0.6 seconds.
    /// </summary>
    public static readonly Instrument Pad = new((pitch, seconds) =>
    [
        new(Saw) { Pitch = pitch, Length = seconds + 1.4f, Attack = 0.6f, Hold = seconds - 0.6f, Fall = 3, Spread = 11, LowPass = 1200 + 2 * pitch },
        new(Triangle) { Pitch = pitch, Length = seconds + 1.4f, Attack = 0.3f, Hold = seconds - 0.4f, Fall = 3, Volume = 0.7f },
    ]);

    public static readonly Instrument Piano = new((pitch, seconds) =>
    [
        new(Sine) { Pitch = pitch, Length = 1.2f + seconds, Ring = 1.3f, RingRatio = 1, Fall = 6 },
        new(Sine) { Pitch = pitch * 4, Length = 0.3f, Volume = 0.12f, Fall = 7 },
    ]);

    /// <summary>
    /// The ring ratio of 3.5 lies between whole overtones, where the piano's 1 lies on the note
    /// itself; that makes the sound bell-like.
    /// </summary>
    public static readonly Instrument Bells = new((pitch, seconds) =>
    [
        new(Sine) { Pitch = pitch, Length = 1.8f + seconds, Ring = 0.9f, RingRatio = 3.5f, Fall = 7 },
        new(Sine) { Pitch = pitch * 2, Length = 0.8f, Volume = 0.2f, Fall = 6 },
    ]);

    /// <summary>
    /// The length is 0.4 seconds however long the note. The filter follows the pitch and ends 500
    /// above it, so the fundamental is never cut: 440 sweeps from 4400 to 940.
    /// </summary>
    public static readonly Instrument Pluck = new((pitch, _) =>
        [new(Saw) { Pitch = pitch, Length = 0.4f, LowPass = 2200 + 5 * pitch, LowPassTo = 500 + pitch, Spread = 8, Fall = 6 }]);

    /// <summary>
    /// The saw's filter closes to 260 whatever the pitch, so the unfiltered sine carries the
    /// fundamental of higher notes.
    /// </summary>
    public static readonly Instrument Bass = new((pitch, seconds) =>
    [
        new(Saw) { Pitch = pitch, Length = seconds + 0.08f, Hold = seconds * 0.4f, LowPass = 900, LowPassTo = 260, Resonance = 0.15f, Fall = 3,
            Attack = 0.005f },
        new(Sine) { Pitch = pitch, Length = seconds + 0.08f, Hold = seconds * 0.5f, Fall = 3, Attack = 0.005f, Volume = 0.9f },
    ]);

    public static readonly Instrument Lead = new((pitch, seconds) =>
    [
        new(Square) { Pitch = pitch, Length = seconds + 0.25f, Hold = seconds * 0.7f, Attack = 0.02f, LowPass = 2400, Spread = 7, Vibrato = 0.12f,
            VibratoSpeed = 5.5f, Fall = 4 },
        new(Triangle) { Pitch = pitch, Length = seconds + 0.25f, Hold = seconds * 0.7f, Attack = 0.02f, Fall = 4 },
    ]);

    public static readonly Instrument Brass = new((pitch, seconds) =>
        [new(Saw) { Pitch = pitch, Length = seconds + 0.3f, Hold = seconds * 0.6f, Attack = 0.03f, LowPass = 2600, LowPassTo = 700, Spread = 14, Drive = 0.5f,
            Fall = 3 }]);

    public static readonly Instrument Kick = new((_, _) =>
        [new(Sine) { Pitch = 170, PitchTo = 46, Bend = 0.3f, Length = 0.3f, Attack = 0.001f, Fall = 4, Drive = 0.5f },
            new(Noise) { Length = 0.015f, LowPass = 3500, Volume = 0.2f, Attack = 0.001f }]);

    public static readonly Instrument Snare = new((_, _) =>
        [new(Noise) { Length = 0.2f, HighPass = 900, LowPass = 7000, Attack = 0.001f },
            new(Sine) { Pitch = 260, PitchTo = 180, Bend = 0.3f, Length = 0.12f, Volume = 0.8f, Attack = 0.001f }]);

    public static readonly Instrument Hat = new((_, _) => [new(Noise) { Length = 0.06f, HighPass = 7000, LowPass = 14000, Attack = 0.001f, Fall = 6 }]);

    /// <summary>
    /// The attack of 0.025 seconds takes over a quarter of the length, which makes a soft swish
    /// where the hat, with 0.001, clicks.
    /// </summary>
    public static readonly Instrument Shaker = new((_, _) => [new(Noise) { Length = 0.09f, HighPass = 4500, LowPass = 9000, Attack = 0.025f, Fall = 5 }]);

    public static readonly Instrument Drum = new((_, _) =>
        [new(Sine) { Pitch = 190, PitchTo = 82, Bend = 0.4f, Length = 0.4f, Attack = 0.002f, Fall = 4 },
            new(Noise) { Length = 0.1f, LowPass = 1200, Volume = 0.35f, Attack = 0.002f }]);
}
