/*
 * Builds one cue for each status that can befall a unit and offers them as public fields. Each cue
 * layers short tones from the shared helpers with sweeps of its own, and the start times decide
 * what strikes first. Bubble is the one local helper, used for the poison alone.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>What befalls a unit, at the moment when it does.</summary>
static class StatusCues
{
    public static readonly Cue Burn = new Synth("status burned",
        Air(0, 500, 3200, 0.18f, 0.8f), Air(0.12f, 3000, 500, 0.5f, 0.7f),
        new Tone(Noise) { Start = 0.05f, Length = 0.5f, LowPass = 900, LowPassTo = 300, Fall = 3, Drive = 1.5f, Volume = 0.6f },
        Tick(0.1f, 2400, 0.25f), Tick(0.19f, 3000, 0.2f), Tick(0.33f, 2600, 0.16f)) { Echo = 0.08f };

    /// <summary>
    /// The noise is kept between 2800 and 9000, above the Thump at 92, so the low blow stays apart
    /// from the crackle.
    /// </summary>
    public static readonly Cue Freeze = new Synth("status frozen",
        Bell(0, 1865, 0.3f, 0.5f), Bell(0.04f, 2349, 0.35f, 0.45f), Bell(0.09f, 2794, 0.5f, 0.35f),
        new Tone(Noise) { Length = 0.3f, HighPass = 2800, LowPass = 9000, Attack = 0.01f, Fall = 4, Volume = 0.45f },
        Tick(0.02f, 3400, 0.5f), Tick(0.07f, 2900, 0.4f), Thump(0, 92, 0.14f, 0.5f)) { Echo = 0.28f };

    public static readonly Cue Thaw = new Synth("status thawed",
        Tick(0, 2200, 0.6f), Bell(0, 2093, 0.16f, 0.45f), Bell(0.03f, 1568, 0.18f, 0.4f), Bell(0.08f, 2637, 0.2f, 0.3f),
        new Tone(Noise) { Length = 0.22f, HighPass = 2000, LowPass = 8000, Fall = 5, Volume = 0.5f }) { Echo = 0.2f };

    public static readonly Cue Stun = new Synth("status stunned",
        new Tone(Square) { Pitch = 180, PitchTo = 90, Length = 0.22f, LowPass = 3600, LowPassTo = 700, Vibrato = 5, VibratoSpeed = 46, Volume = 0.45f },
        Bell(0.1f, 1047, 0.25f, 0.4f), Bell(0.2f, 1319, 0.25f, 0.35f), Bell(0.3f, 1047, 0.4f, 0.3f), Thump(0, 80, 0.12f, 0.7f)) { Echo = 0.15f };

    /// <summary>
    /// The last bubble starts at 0.26 and ends at 0.35, together with the Air; lengthen both if
    /// bubbles are added.
    /// </summary>
    public static readonly Cue Poison = new Synth("status poisoned",
        Bubble(0, 260), Bubble(0.09f, 340), Bubble(0.16f, 300), Bubble(0.26f, 420), Air(0, 1600, 500, 0.35f, 0.35f)) { Echo = 0.12f };

    /// <summary>
    /// Both tones fall side by side about a fifth apart, 311 over 208 down to 147 over 98, so
    /// change their pitches in pairs.
    /// </summary>
    public static readonly Cue Curse = new Synth("status cursed",
        new Tone(Saw) { Pitch = 208, PitchTo = 98, Length = 0.7f, Attack = 0.08f, LowPass = 1500, LowPassTo = 300, Spread = 24, Vibrato = 0.5f,
            VibratoSpeed = 7, Fall = 2.5f, Volume = 0.7f },
        new Tone(Sine) { Pitch = 311, PitchTo = 147, Length = 0.7f, Attack = 0.05f, Fall = 2.5f, Volume = 0.45f }, Air(0, 2400, 300, 0.6f, 0.3f))
            { Echo = 0.35f };

    /// <summary>
    /// The pitch rises to 2.4 times its start within 0.09 seconds, so 260 ends at 624.
    /// </summary>
    static Tone Bubble(float start, float pitch) =>
        new(Sine) { Start = start, Pitch = pitch, PitchTo = pitch * 2.4f, Bend = 1.6f, Length = 0.09f, Attack = 0.01f, Fall = 2 };
}
