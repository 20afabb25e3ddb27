/*
 * Describes sounds as layers of tones, to be synthesized rather than read from recordings. Each
 * cue is a Synth with a name, its tones, and either an Echo for a single sound or a LoopLength for
 * one that goes on. The start times inside a cue order its events, so layers that belong to one
 * blow have to be moved together. Zap is shared by the two lightning cues.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>What comes from the sky, breaks, cuts or whirls.</summary>
static class PowerCues
{
    /// <summary>
    /// Repeats every 2 seconds, so neither tone has a Length or a Fall. The noise is kept between
    /// 120 and 900, above a low saw that wavers slowly.
    /// </summary>
    public static readonly Cue Storm = new Synth("storm",
        new Tone(Noise) { LowPass = 900, HighPass = 120, Resonance = 0.4f, Volume = 0.8f },
            new Tone(Saw) { Pitch = 74, Spread = 30, LowPass = 420, Vibrato = 2, VibratoSpeed = 3, Volume = 0.4f }) { LoopLength = 2 };

    public static readonly Cue Blade = new Synth("saw blade",
        new Tone(Square) { Pitch = 210, Spread = 24, LowPass = 2600, Vibrato = 0.8f, VibratoSpeed = 10, Volume = 0.3f },
            new Tone(Noise) { LowPass = 6400, HighPass = 2400, Volume = 0.2f }) { LoopLength = 1 };

    /// <summary>
    /// The whistle drops from 1500 to 300 while the rush of air opens from 900 to 5200. Both last
    /// 0.34 seconds, so a change to one length needs the other.
    /// </summary>
    static readonly Cue falls = new Synth("something falls",
        new Tone(Sine) { Pitch = 1500, PitchTo = 300, Length = 0.34f, Attack = 0.03f, Fall = 1.5f, Volume = 0.4f }, Air(0, 900, 5200, 0.34f, 0.8f))
            { Echo = 0.1f };

    /// <summary>Faster and faster, for as long as a large bomb lies there.</summary>
    static readonly Cue counts = new Synth("bomb counts",
        [.. new[] { 0, 0.24f, 0.44f, 0.59f, 0.7f, 0.78f, 0.84f }.Select((start, i) => Metal(start, 1180 + i * 40, 0.06f, 0.5f + i * 0.08f))]) { Echo = 0.08f };

    /// <summary>
    /// The term with i % 3 makes the ticks uneven: they start at 0.12, 0.26, 0.40, 0.45, 0.59, 0.73
    /// and 0.78, so every third gap is 0.05 instead of 0.14. All of them start within the 0.9
    /// seconds of the rising tone.
    /// </summary>
    static readonly Cue creaks = new Synth("ice creaks",
        [.. Enumerable.Range(0, 7).Select(i => Tick(0.12f + i * 0.11f + i % 3 * 0.03f, 3600 + i % 4 * 500, 0.3f + i * 0.06f)),
            new Tone(Sine) { Pitch = 300, PitchTo = 940, Bend = 1.6f, Length = 0.9f, Attack = 0.5f, Vibrato = 1.4f, VibratoSpeed = 17, Fall = 0.6f,
                Volume = 0.25f }]) { Echo = 0.2f };

    /// <summary>
    /// The first noise is the blast, closing from 4600 down to 60. The second starts 0.12 later and
    /// ends at 1.32, within the 1.7 seconds of the first, and so thickens the rumble without
    /// lengthening it.
    /// </summary>
    static readonly Cue large = new Synth("explosion large",
        new Tone(Noise) { Length = 1.7f, LowPass = 4600, LowPassTo = 60, Fall = 4, Attack = 0.002f, Drive = 3 },
        new Tone(Noise) { Start = 0.12f, Length = 1.2f, LowPass = 700, LowPassTo = 90, Fall = 2.5f, Volume = 0.8f },
        Thump(0, 32, 1, 1.1f), Thump(0.06f, 46, 0.5f, 0.7f), Tick(0, 2000, 0.6f)) { Echo = 0.35f };

    /// <summary>
    /// The noise and the thump are the break itself. The bells at 0, 0.04, 0.09 and 0.17, with
    /// ticks among them, are set apart so that single splinters can be heard.
    /// </summary>
    static readonly Cue iceBreaks = new Synth("ice breaks",
        new Tone(Noise) { Length = 0.5f, HighPass = 900, LowPass = 9000, LowPassTo = 2000, Fall = 5, Attack = 0.001f, Drive = 1.4f }, Thump(0, 44, 0.5f, 1.1f),
        Bell(0, 2093, 0.3f, 0.45f), Bell(0.04f, 2794, 0.35f, 0.4f), Bell(0.09f, 1661, 0.4f, 0.35f), Bell(0.17f, 3136, 0.4f, 0.25f), Tick(0.05f, 4000),
            Tick(0.12f, 5000, 0.3f), Tick(0.2f, 4400, 0.25f)) { Echo = 0.35f };

    /// <summary>
    /// All layers start at 0, to be heard as one hit.
    /// </summary>
    static readonly Cue iceLands = new Synth("ice lands",
        Metal(0, 1320, 0.3f, 0.6f), Bell(0, 988, 0.8f, 0.4f), Thump(0, 58, 0.25f),
        new Tone(Noise) { Length = 0.2f, LowPass = 5200, LowPassTo = 800, Attack = 0.001f, Volume = 0.7f }) { Echo = 0.3f };

    /// <summary>
    /// A clear tone sounds first, and the glass breaks at 0.1: noise, first bell and thump share
    /// that start. The tone lasts 0.14, so it runs 0.04 into the break and leaves no gap.
    /// </summary>
    static readonly Cue glass = new Synth("glass breaks",
        new Tone(Sine) { Pitch = 1760, Length = 0.14f, Hold = 0.1f, Fall = 1, Volume = 0.5f },
        new Tone(Noise) { Start = 0.1f, Length = 0.45f, HighPass = 2600, LowPass = 11000, Fall = 5, Attack = 0.001f },
        Bell(0.1f, 3136, 0.3f, 0.4f), Bell(0.15f, 2489, 0.3f, 0.35f), Bell(0.21f, 3729, 0.3f, 0.3f), Bell(0.3f, 2960, 0.35f, 0.25f),
        Thump(0.1f, 60, 0.25f, 0.9f)) { Echo = 0.3f };

    static readonly Cue shout = new Synth("shout",
        new Tone(Saw) { Pitch = 130, PitchTo = 62, Bend = 0.5f, Length = 0.5f, LowPass = 2600, LowPassTo = 300, Resonance = 0.5f, Spread = 26, Fall = 3 },
            Thump(0, 40, 0.5f, 1.1f), Air(0, 5000, 300, 0.45f, 0.8f)) { Echo = 0.4f };

    /// <summary>
    /// Air and saw climb together for 1.1 seconds. The cue for the end of the wind runs both the
    /// other way, from high to low.
    /// </summary>
    static readonly Cue windRises = new Synth("wind rises",
        Air(0, 200, 3600, 1.1f),
        new Tone(Saw) { Pitch = 55, PitchTo = 150, Length = 1.1f, Attack = 0.4f, LowPass = 400, LowPassTo = 1100, Spread = 30, Vibrato = 1.5f,
            VibratoSpeed = 5, Fall = 2, Volume = 0.6f }, Thump(0.1f, 50, 0.3f, 0.7f)) { Echo = 0.25f };

    static readonly Cue windEnds = new Synth("wind ends", Air(0, 3000, 200, 0.9f, 0.9f),
        new Tone(Saw) { Pitch = 140, PitchTo = 45, Length = 0.8f, LowPass = 900, LowPassTo = 200, Spread = 30, Fall = 2.5f, Volume = 0.4f }) { Echo = 0.25f };

    /// <summary>Three, as many as there are waves.</summary>
    static readonly Cue waves = new Synth("lightning waves", [.. Zap(0), .. Zap(0.4f), .. Zap(0.81f)]) { Echo = 0.25f };

    static readonly Cue lightning = new Synth("lightning", [.. Zap(0), Thump(0, 40, 0.4f)]) { Echo = 0.3f };

    /// <summary>
    /// Falls from 620 to 78, about three octaves, in one second. The cue after it climbs back in
    /// 0.4, so that time returns faster than it went.
    /// </summary>
    static readonly Cue slow = new Synth("time slows",
        new Tone(Triangle) { Pitch = 620, PitchTo = 78, Bend = 0.5f, Length = 1, Spread = 18, Fall = 2 }, Thump(0.1f, 44, 0.4f, 0.7f),
        Thump(0.6f, 40, 0.4f, 0.5f)) { Echo = 0.45f };

    static readonly Cue goesOn = new Synth("time goes on", new Tone(Triangle) { Pitch = 90, PitchTo = 660, Bend = 1.6f, Length = 0.4f, Spread = 18, Fall = 2 },
        Air(0, 500, 5000, 0.35f, 0.5f)) { Echo = 0.2f };

    /// <summary>
    /// The rush of air comes first; the roar sets in at 0.08, while the air still sounds, and
    /// carries on to 0.98.
    /// </summary>
    static readonly Cue flames = new Synth("flames", Air(0, 300, 3800, 0.3f),
        new Tone(Noise) { Start = 0.08f, Length = 0.9f, LowPass = 2400, LowPassTo = 500, Fall = 2, Drive = 1 }, Thump(0.05f, 60, 0.3f),
        Metal(0, 520, 0.1f, 0.4f)) { Echo = 0.12f };

    /// <summary>
    /// Metal, bell and thump wait until 0.04, so that the swish is heard just before the blade
    /// hits.
    /// </summary>
    static readonly Cue slash = new Synth("slash",
        new Tone(Noise) { Length = 0.3f, HighPass = 1400, LowPass = 3000, LowPassTo = 11000, Attack = 0.05f, Fall = 4 }, Metal(0.04f, 1480, 0.35f, 0.5f),
            Bell(0.04f, 2217, 0.5f, 0.3f), Thump(0.04f, 70, 0.16f, 0.8f)) { Echo = 0.2f };

    static readonly Cue dash = new Synth("ice dash", Air(0, 1200, 8000, 0.28f, 0.9f), Bell(0.05f, 1976, 0.4f, 0.3f), Bell(0.1f, 2637, 0.45f, 0.3f),
        Thump(0.02f, 90, 0.12f, 0.6f)) { Echo = 0.25f };

    /// <summary>A small one is proud of itself.</summary>
    static readonly Cue cheer = new Synth("follower cheer",
        new Tone(Triangle) { Pitch = 740, PitchTo = 1110, Length = 0.09f, Fall = 3, Vibrato = 0.5f, VibratoSpeed = 30 },
            new Tone(Triangle) { Start = 0.1f, Pitch = 990, PitchTo = 1480, Length = 0.13f, Fall = 3, Vibrato = 0.6f, VibratoSpeed = 30 }) { Echo = 0.1f };

    /// <summary>
    /// One stroke: a saw that plunges from 1700 to 90, and a crack of noise. It lasts 0.32 seconds,
    /// so the waves at 0, 0.4 and 0.81 stay apart; a longer one would run into the next at 0.4.
    /// </summary>
    static Tone[] Zap(float start) =>
    [
        new(Saw) { Start = start, Pitch = 1700, PitchTo = 90, Bend = 0.4f, Length = 0.32f, LowPass = 7000, LowPassTo = 700, Vibrato = 4, VibratoSpeed = 48,
            Spread = 30, Volume = 0.6f },
        new(Noise) { Start = start, Length = 0.3f, LowPass = 9000, LowPassTo = 700, Fall = 5, Attack = 0.001f, Drive = 1, Volume = 0.8f },
    ];
}
