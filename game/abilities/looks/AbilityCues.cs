/*
 * Builds the sounds of abilities from layers of simple tones instead of recordings. Each cue is a
 * named Synth whose layers sound together, and a layer that should come later carries its own
 * start in seconds, counted from the start of the cue. Pitches and filter limits are in hertz;
 * where a second value is given, the layer glides from the first to it. The lengths are plain
 * numbers, so a cue that must fit a movement or an effect has to be retimed by hand.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>What abilities sound like from the press to the end, beyond the blasts that they share with everything else.</summary>
static class AbilityCues
{
    /// <summary>The finger is down, and a mark lies on the ground.</summary>
    static readonly Cue aim = new Synth("ability aim", Air(0, 900, 4200, 0.16f, 0.35f), Bell(0.02f, 988, 0.16f, 0.25f)) { Echo = 0.1f };

    /// <summary>
    /// Kept to 0.07 seconds so that it reads as a click; 1320 is a fourth above the 988 of the aim
    /// bell.
    /// </summary>
    static readonly Cue target = new Synth("ability target", new Tone(Square) { Pitch = 1320, Length = 0.07f, LowPass = 4200, Volume = 0.4f },
        Tick(0, 4200, 0.25f));

    /// <summary>
    /// The noise closes from 1700 down to 160 within 0.3 seconds, which leaves only the low thump's
    /// weight at the end.
    /// </summary>
    public static readonly Cue Land = new Synth("something lands", Thump(0, 52, 0.3f),
        new Tone(Noise) { Length = 0.3f, LowPass = 1700, LowPassTo = 160, Attack = 0.002f, Volume = 0.7f }) { Echo = 0.12f };

    /// <summary>
    /// Passing by is made of two opposite glides: the noise opens from 500 to 5200 while the engine
    /// sinks from 240 to 92.
    /// </summary>
    static readonly Cue plane = new Synth("ability plane",
        new Tone(Noise) { Length = 2, LowPass = 500, LowPassTo = 5200, Attack = 0.5f, Hold = 0.15f, Fall = 3.5f, Resonance = 0.3f },
        new Tone(Saw) { Pitch = 240, PitchTo = 92, Bend = 1.5f, Length = 1.8f, Attack = 0.45f, Spread = 28, LowPass = 1500, Fall = 3, Volume = 0.6f })
            { Echo = 0.22f };

    /// <summary>
    /// The @ is needed because throw is a C# keyword.
    /// </summary>
    static readonly Cue @throw = new Synth("ability throw", Air(0, 700, 3200, 0.18f, 0.8f), Wood(0, 330, 0.08f, 0.4f)) { Echo = 0.05f };
    /// <summary>
    /// Has no echo and stays within 0.12 seconds, so that quick bounces do not blur together.
    /// </summary>
    static readonly Cue bounce = new Synth("bomb bounce", Metal(0, 420, 0.12f, 0.7f), Thump(0, 90, 0.1f, 0.6f), Tick(0, 2600, 0.3f));

    /// <summary>
    /// Three thumps at 0, 0.09 and 0.19 are unevenly spaced, so they rumble instead of beating
    /// time.
    /// </summary>
    static readonly Cue quake = new Synth("ability quake",
        new Tone(Noise) { Length = 1, LowPass = 1500, LowPassTo = 90, Attack = 0.004f, Drive = 2, Fall = 3 }, Thump(0, 38, 0.6f), Thump(0.09f, 44, 0.4f, 0.8f),
            Thump(0.19f, 40, 0.4f, 0.6f)) { Echo = 0.25f };

    /// <summary>Grows with the ring, for as long as the finger may hold it.</summary>
    static readonly Cue charge = new Synth("ability charge",
        new Tone(Saw) { Pitch = 82, PitchTo = 330, Length = 1.3f, Attack = 0.5f, Hold = 0.5f, Spread = 20, LowPass = 700, LowPassTo = 3600, Fall = 2,
            Volume = 0.7f },
            Air(0, 300, 5200, 1.2f, 0.35f)) { Echo = 0.2f };

    /// <summary>
    /// The four bells start at growing gaps (0.08, 0.09, 0.12) and ring over each other, as the
    /// notes of one chord.
    /// </summary>
    static readonly Cue frostWave = new Synth("ability frost wave",
        new Tone(Noise) { Length = 1, LowPass = 9000, LowPassTo = 1200, HighPass = 700, Attack = 0.02f, Fall = 3.5f }, Thump(0, 48, 0.45f),
        Bell(0.05f, 1568, 0.9f, 0.4f), Bell(0.13f, 2093, 0.9f, 0.35f), Bell(0.22f, 2637, 1, 0.3f), Bell(0.34f, 1976, 1.1f, 0.25f)) { Echo = 0.4f };

    /// <summary>
    /// Rises two octaves, 110 to 440; shieldDown takes the same way back, so change both together.
    /// </summary>
    static readonly Cue shieldUp = new Synth("ability shield up",
        new Tone(Sine) { Pitch = 110, PitchTo = 440, Bend = 0.5f, Length = 0.6f, Ring = 1.2f, RingRatio = 2, Fall = 2.5f },
            new Tone(Noise) { Length = 0.5f, LowPass = 3800, LowPassTo = 300, Attack = 0.002f, Drive = 1, Volume = 0.8f }, Thump(0, 50, 0.4f)) { Echo = 0.25f };

    /// <summary>
    /// Mirrors shieldUp from 440 to 110, without its thump, so that the end is lighter than the
    /// start.
    /// </summary>
    static readonly Cue shieldDown = new Synth("ability shield down",
        new Tone(Sine) { Pitch = 440, PitchTo = 110, Length = 0.5f, Ring = 1, RingRatio = 2, Fall = 3 }, Air(0, 3600, 400, 0.4f, 0.4f)) { Echo = 0.2f };

    /// <summary>
    /// All layers start at 0: a delay would split the one hit into several.
    /// </summary>
    static readonly Cue deflect = new Synth("ability deflect", Metal(0, 980, 0.18f, 0.6f), Bell(0, 1865, 0.3f, 0.4f), Tick(0, 3400, 0.4f)) { Echo = 0.12f };

    /// <summary>
    /// Two clanks, 330 then 440, climb a fourth while the motor rises; the thump at 0.28 sets the
    /// turret down.
    /// </summary>
    static readonly Cue turretUp = new Synth("ability turret up",
        Metal(0, 330, 0.16f, 0.6f), Metal(0.12f, 440, 0.16f, 0.6f),
        new Tone(Saw) { Start = 0.05f, Pitch = 70, PitchTo = 280, Length = 0.5f, LowPass = 1800, Spread = 16,
            Fall = 2.5f, Volume = 0.6f }, Thump(0.28f, 62, 0.2f)) { Echo = 0.12f };

    /// <summary>
    /// The clank waits until 0.34, when the motor has nearly run down from 260 to 55.
    /// </summary>
    static readonly Cue turretDown = new Synth("ability turret down", new Tone(Saw) { Pitch = 260, PitchTo = 55, Length = 0.5f, LowPass = 1500, LowPassTo = 300,
        Spread = 16, Fall = 2.5f, Volume = 0.6f }, Metal(0.34f, 280, 0.16f, 0.5f));

    /// <summary>
    /// The vibrato wavers 13 times a second on a glide of one octave, 620 to 1240.
    /// </summary>
    static readonly Cue hex = new Synth("ability hex",
        new Tone(Sine) { Pitch = 620, PitchTo = 1240, Length = 0.5f, Vibrato = 1.6f, VibratoSpeed = 13, Fall = 2.5f, Volume = 0.6f },
        Bell(0.06f, 1480, 0.6f, 0.4f),
            Bell(0.18f, 1976, 0.7f, 0.35f)) { Echo = 0.35f };

    /// <summary>
    /// Two syllables: the first ends at 0.09 and the second starts at 0.12, so 0.03 seconds of
    /// silence part them.
    /// </summary>
    static readonly Cue chicken = new Synth("chicken",
        new Tone(Saw) { Pitch = 620, PitchTo = 880, Length = 0.09f, LowPass = 2600, Vibrato = 1, VibratoSpeed = 40, Volume = 0.6f },
            new Tone(Saw) { Start = 0.12f, Pitch = 700, PitchTo = 1250, Bend = 0.7f, Length = 0.22f, LowPass = 3200, Vibrato = 1.2f, VibratoSpeed = 36,
                Fall = 3,
            Volume = 0.7f }) { Echo = 0.08f };

    /// <summary>
    /// The glide covers two octaves, 196 to 784, and the bell at 1568 adds one more on top.
    /// </summary>
    static readonly Cue speed = new Synth("ability speed",
        Air(0, 400, 6000, 0.6f, 0.7f), new Tone(Triangle) { Pitch = 196, PitchTo = 784, Bend = 0.8f, Length = 0.45f, Spread = 14, Fall = 2.5f },
        Bell(0.3f, 1568, 0.4f, 0.4f)) { Echo = 0.2f };

    /// <summary>The vehicle comes: a whistle that falls, and all the weight of the world at its end.</summary>
    static readonly Cue vehicleFall = new Synth("vehicle falls",
        new Tone(Sine) { Pitch = 1900, PitchTo = 240, Bend = 1.3f, Length = 0.62f, Attack = 0.05f, Hold = 0.45f, Fall = 2, Vibrato = 0.2f, VibratoSpeed = 12,
            Volume = 0.5f },
        new Tone(Noise) { Length = 0.62f, LowPass = 700, LowPassTo = 5600, Attack = 0.45f, Fall = 1.5f, Volume = 0.8f }) { Echo = 0.1f };

    /// <summary>
    /// The engine starts only at 0.12, after the blow, so that the impact is heard first.
    /// </summary>
    static readonly Cue vehicleLands = new Synth("vehicle lands",
        new Tone(Noise) { Length = 1.4f, LowPass = 3600, LowPassTo = 70, Attack = 0.002f, Drive = 2.5f, Fall = 4 }, Thump(0, 34, 0.9f, 1.2f),
        Metal(0.01f, 210, 0.4f, 0.5f), Metal(0.05f, 333, 0.3f, 0.35f),
        new Tone(Saw) { Start = 0.12f, Pitch = 46, PitchTo = 130, Length = 0.9f, Attack = 0.08f, Hold = 0.3f, LowPass = 500, LowPassTo = 1700, Spread = 18,
            Fall = 2.5f,
            Volume = 0.8f }) { Echo = 0.25f };

    /// <summary>
    /// The motor climbs as the noise closes from 4800 to 500, both over the same 0.9 seconds.
    /// </summary>
    static readonly Cue vehicleLeaves = new Synth("vehicle leaves",
        new Tone(Saw) { Pitch = 90, PitchTo = 380, Length = 0.9f, LowPass = 900, LowPassTo = 3400, Spread = 22, Fall = 2, Volume = 0.6f },
            new Tone(Noise) { Length = 0.9f, LowPass = 4800, LowPassTo = 500, Attack = 0.06f, Fall = 3 }) { Echo = 0.2f };

    static readonly Cue leap = new Synth("hero leaps", Air(0, 500, 4200, 0.3f, 0.8f), Thump(0, 80, 0.12f, 0.7f));

    /// <summary>
    /// The notes 147, 220 and 294 are root, fifth and octave, 0.13 seconds apart; bell and thump
    /// share the start of the last.
    /// </summary>
    static readonly Cue vehicleReady = new Synth("vehicle ready",
        new Tone(Saw) { Pitch = 147, Length = 0.5f, Hold = 0.2f, Spread = 14, LowPass = 2400, Fall = 3, Volume = 0.5f },
        new Tone(Saw) { Start = 0.13f, Pitch = 220, Length = 0.6f, Hold = 0.2f, Spread = 14, LowPass = 2800, Fall = 3, Volume = 0.5f },
        new Tone(Saw) { Start = 0.26f, Pitch = 294, Length = 0.9f, Hold = 0.35f, Spread = 14, LowPass = 3400, Fall = 3, Volume = 0.5f },
        Bell(0.26f, 1175, 0.9f, 0.4f),
            Thump(0.26f, 56, 0.3f)) { Echo = 0.3f };
}
