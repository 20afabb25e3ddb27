/*
 * Builds the sounds of ground zones and elemental blasts as public cues, each a Synth of layered
 * tones held in a static readonly field. They are made once and shared by whoever reads them. Zone
 * and blast cues run out by themselves, while the electric hum alone has a LoopLength and repeats.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>Zones on the ground, and blasts of every element.</summary>
static class ZoneCues
{
    /// <summary>
    /// The first air sweeps up from 300 to 2600 and the second, from 0.3, back down from 2400 to
    /// 500. The ticks are unevenly spaced, 0.16 and then 0.25 apart, so that they don't fall into a
    /// beat.
    /// </summary>
    public static readonly Cue Fire = new Synth("zone fire",
        Air(0, 300, 2600, 0.5f), Air(0.3f, 2400, 500, 1, 0.7f), Thump(0, 58, 0.3f, 0.8f), Tick(0.2f, 2400, 0.25f), Tick(0.36f, 3000, 0.2f),
        Tick(0.61f, 2600, 0.18f)) { Echo = 0.15f };

    public static readonly Cue Frost = new Synth("zone frost",
        Air(0, 5200, 1400, 0.9f, 0.5f), Bell(0.05f, 1568, 0.6f, 0.35f), Bell(0.16f, 2093, 0.6f, 0.3f), Bell(0.3f, 1865, 0.8f, 0.25f)) { Echo = 0.35f };

    /// <summary>
    /// The three sines are rising bubbles that don't overlap: the first ends at 0.08 + 0.12 = 0.2
    /// and the next begins at 0.24. The last ends at 0.52, still under the noise of 0.7.
    /// </summary>
    public static readonly Cue Poison = new Synth("zone poison",
        new Tone(Noise) { Length = 0.7f, LowPass = 1400, LowPassTo = 300, Attack = 0.03f, Fall = 3, Volume = 0.7f },
        new Tone(Sine) { Start = 0.08f, Pitch = 190, PitchTo = 420, Length = 0.12f, Fall = 2 },
        new Tone(Sine) { Start = 0.24f, Pitch = 240, PitchTo = 560, Length = 0.11f, Fall = 2, Volume = 0.8f },
        new Tone(Sine) { Start = 0.41f, Pitch = 210, PitchTo = 480, Length = 0.11f, Fall = 2, Volume = 0.6f }) { Echo = 0.15f };

    public static readonly Cue Hum = new Synth("electric hum",
        new Tone(Saw) { Pitch = 100, Spread = 18, LowPass = 900, Volume = 0.6f },
            new Tone(Square) { Pitch = 400, Vibrato = 0.6f, VibratoSpeed = 9, LowPass = 2400, Volume = 0.14f },
            new Tone(Noise) { LowPass = 7000, HighPass = 3000, Volume = 0.08f }) { LoopLength = 2 };

    public static readonly Cue FrostBlast = new Synth("blast frost",
        new Tone(Noise) { Length = 0.4f, HighPass = 1600, LowPass = 9000, LowPassTo = 2600, Fall = 5, Attack = 0.002f }, Thump(0, 55, 0.35f, 1.1f),
        Bell(0, 2093, 0.4f, 0.4f), Bell(0.05f, 2637, 0.45f, 0.35f), Bell(0.12f, 1568, 0.6f, 0.3f)) { Echo = 0.3f };

    /// <summary>
    /// Here the two bubbles do overlap: the first lasts until 0.06 + 0.16 = 0.22, the second begins
    /// at 0.18.
    /// </summary>
    public static readonly Cue PoisonBlast = new Synth("blast poison",
        new Tone(Noise) { Length = 0.5f, LowPass = 2200, LowPassTo = 180, Fall = 4, Attack = 0.003f, Drive = 1 }, Thump(0, 60, 0.3f, 1.1f),
        new Tone(Sine) { Start = 0.06f, Pitch = 150, PitchTo = 520, Length = 0.16f, Fall = 2, Volume = 0.7f },
            new Tone(Sine) { Start = 0.18f, Pitch = 200, PitchTo = 640, Length = 0.12f, Fall = 2, Volume = 0.5f }) { Echo = 0.16f };

    public static readonly Cue ElectricBlast = new Synth("blast electric",
        new Tone(Saw) { Pitch = 1900, PitchTo = 110, Bend = 0.4f, Length = 0.35f, LowPass = 7000, LowPassTo = 800, Vibrato = 4, VibratoSpeed = 52, Spread = 30,
            Volume = 0.6f },
        new Tone(Noise) { Length = 0.3f, LowPass = 9000, LowPassTo = 900, Fall = 5, Attack = 0.001f, Drive = 1 }, Thump(0, 58, 0.3f)) { Echo = 0.2f };
}
