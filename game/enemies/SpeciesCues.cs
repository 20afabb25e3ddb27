/*
 * Builds the warning and blow sounds of enemies from synthesised layers, once, when the class is
 * first used. Each cue is a Synth with a name, its layers and an echo. A layer is either a Tone
 * spelled out by its properties or a short helper such as Thump, Tick or Air, whose first argument
 * sets when it begins, in seconds. Layers with the same start sound as one hit, and later starts
 * make the rhythm. Longer runs come from Enumerable.Range, where the index moves start, pitch and
 * often loudness together.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>More voices of enemies: how each of them warns, and what its blow sounds like.</summary>
static class SpeciesCues
{
    static readonly Cue rooGrunt = new Synth("roo grunt",
        new Tone(Saw) { Pitch = 170, PitchTo = 320, Bend = 1.6f, Length = 0.3f, Attack = 0.03f, LowPass = 1500, Drive = 1.4f, Fall = 1.4f },
        Air(0, 600, 1800, 0.3f, 0.4f)) { Echo = 0.08f };

    /// <summary>
    /// Two punches 0.14 apart, each a Thump with a Tick on the same start; move both of a pair
    /// together or the punch splits.
    /// </summary>
    static readonly Cue glove = new Synth("boxing glove", Thump(0, 80, 0.16f), Tick(0, 1100, 0.9f), Thump(0.14f, 70, 0.18f), Tick(0.14f, 1000, 0.9f))
        { Echo = 0.1f };

    /// <summary>
    /// The gaps shrink: the ticks start at 0, 0.086, 0.164 and so on up to 0.5, the last gap being
    /// only 0.014. The formula peaks near i = 11, so with more than 12 ticks the later ones would
    /// start before earlier ones.
    /// </summary>
    static readonly Cue scorpionTick = new Synth("scorpion ticks",
        [.. Enumerable.Range(0, 11).Select(i => Metal(i * (0.09f - i * 0.004f), 900 + i * 70, 0.05f, 0.3f + i * 0.05f)), Air(0, 2400, 6000, 0.8f, 0.2f)])
        { Echo = 0.1f };
    /// <summary>
    /// The Air begins first and the Metal and Thump follow together at 0.06, so the swing is heard
    /// before the hit.
    /// </summary>
    static readonly Cue sting = new Synth("sting", Air(0, 1000, 8000, 0.1f, 0.9f), Metal(0.06f, 1400, 0.14f), Thump(0.06f, 80, 0.14f)) { Echo = 0.14f };

    /// <summary>
    /// The remainder is taken before the multiplication, so the pitch climbs 900, 1110, 1320, 1530
    /// and starts over, three times in the 12 knocks.
    /// </summary>
    static readonly Cue chitter = new Synth("spider chitter", [.. Enumerable.Range(0, 12).Select(i => Wood(i * 0.045f, 900 + i % 4 * 210, 0.04f, 0.5f))])
        { Echo = 0.1f };
    static readonly Cue quickBite = new Synth("quick bite", Wood(0, 520, 0.06f), Wood(0.03f, 380, 0.07f), Tick(0, 2600, 0.7f), Thump(0, 100, 0.1f, 0.7f))
        { Echo = 0.06f };

    /// <summary>It hisses, and the rattle gets faster.</summary>
    static readonly Cue hiss = new Synth("hiss",
        [new Tone(Noise) { Length = 0.75f, HighPass = 2600, LowPass = 9000, Attack = 0.15f, Fall = 1, Volume = 0.7f },
            .. Enumerable.Range(0, 14).Select(i => Tick(0.75f * MathF.Sqrt(i / 14f), 3600, 0.6f))]) { Echo = 0.08f };

    static readonly Cue fangs = new Synth("fangs", Air(0, 700, 5200, 0.1f, 0.8f), Wood(0.07f, 300, 0.09f), Tick(0.07f, 2200, 0.9f), Thump(0.07f, 85, 0.14f))
        { Echo = 0.1f };

    /// <summary>
    /// The low-pass opens from 1100 to 2200 while the pitch rises from 84 to 190, so the growl
    /// brightens as it climbs.
    /// </summary>
    static readonly Cue growl = new Synth("creepy growl",
        new Tone(Saw) { Pitch = 84, PitchTo = 190, Bend = 1.4f, Length = 0.65f, Attack = 0.1f, Vibrato = 3, VibratoSpeed = 21, LowPass = 1100, LowPassTo = 2200,
            Spread = 20, Drive = 2, Fall = 0.9f }) { Echo = 0.12f };

    static readonly Cue chomp = new Synth("chomp", Wood(0, 190, 0.12f), Wood(0.02f, 150, 0.14f), Tick(0, 1500, 1), Thump(0, 62, 0.2f)) { Echo = 0.1f };

    /// <summary>
    /// The Thump at 0.28 lands just before the falling tone ends at 0.3. After a short pause a
    /// second tone rises an octave, from 620 to 1240.
    /// </summary>
    static readonly Cue whistle = new Synth("falling whistle", new Tone(Sine) { Pitch = 1700, PitchTo = 420, Length = 0.3f, Fall = 0.8f, Volume = 0.7f },
        Thump(0.28f, 90, 0.16f),
        new Tone(Sine) { Start = 0.36f, Pitch = 620, PitchTo = 1240, Length = 0.4f, Attack = 0.2f, Vibrato = 1, VibratoSpeed = 18, Fall = 0.6f,
        Volume = 0.5f }) { Echo = 0.12f };
    /// <summary>
    /// Four cuts, each an Air with a Bell 0.04 behind it. Both ranges need the same count and the
    /// same 0.075 step to stay paired.
    /// </summary>
    static readonly Cue petals = new Synth("petal knives", [.. Enumerable.Range(0, 4).Select(i => Air(i * 0.075f, 1600, 8600, 0.11f, 0.9f)),
        .. Enumerable.Range(0, 4).Select(i => Bell(0.04f + i * 0.075f, 2637, 0.14f, 0.2f))]) { Echo = 0.12f };

    static readonly Cue creak = new Synth("cactus creak", [.. Enumerable.Range(0, 10).Select(i => Wood(i * 0.055f, 210 + i * 16, 0.05f, 0.4f + i * 0.05f))])
        { Echo = 0.06f };
    static readonly Cue bonk = new Synth("bonk", Wood(0, 240, 0.2f), Wood(0, 361, 0.16f, 0.6f), Thump(0, 74, 0.2f), Tick(0, 1500, 0.6f)) { Echo = 0.12f };

    /// <summary>
    /// The gaps tighten from 0.16 to 0.14 to 0.12, and the pitch stays level for two knocks before
    /// it climbs.
    /// </summary>
    static readonly Cue knock = new Synth("shell knocks", Wood(0, 330, 0.12f), Wood(0.16f, 330, 0.12f), Wood(0.3f, 392, 0.12f), Wood(0.42f, 466, 0.14f))
        { Echo = 0.2f };
    static readonly Cue largeClaw = new Synth("large claw", Air(0, 500, 2400, 0.12f, 0.7f), Metal(0.05f, 420, 0.2f, 0.6f), Wood(0.05f, 170, 0.16f),
        Thump(0.05f, 52, 0.24f)) { Echo = 0.16f };

    /// <summary>
    /// The Ticks at 0 and 0.5 frame the sweep, which lasts 0.6; a change of its length means moving
    /// the second one.
    /// </summary>
    static readonly Cue servo =
        new Synth("scorp servo", new Tone(Square) { Pitch = 180, PitchTo = 900, Bend = 1.5f, Length = 0.6f, LowPass = 2400, Vibrato = 0.4f,
        VibratoSpeed = 30, Fall = 0.6f, Volume = 0.4f }, Tick(0, 2600), Tick(0.5f, 3200)) { Echo = 0.06f };
    static readonly Cue dart = new Synth("scorp dart", Air(0, 800, 6400, 0.14f), Metal(0.08f, 1100, 0.09f, 0.7f), Metal(0.1f, 1320, 0.09f, 0.5f),
        Thump(0.08f, 90, 0.12f)) { Echo = 0.1f };

    static readonly Cue buzz =
        new Synth("dragonfly buzz", new Tone(Saw) { Pitch = 150, PitchTo = 290, Bend = 1.4f, Length = 0.55f, Attack = 0.06f, Vibrato = 1.2f,
        VibratoSpeed = 34, LowPass = 2600, Spread = 30, Fall = 0.7f, Volume = 0.6f }) { Echo = 0.05f };
    /// <summary>
    /// The second, lower tone enters at 0.05 while the first still sounds, so the two fall together
    /// as one chirp.
    /// </summary>
    static readonly Cue chirp = new Synth("dragonfly shot", new Tone(Sine) { Pitch = 1900, PitchTo = 620, Bend = 0.5f, Length = 0.16f, Fall = 3 },
        new Tone(Sine) { Start = 0.05f, Pitch = 1500, PitchTo = 500, Length = 0.14f, Fall = 3, Volume = 0.6f }, Tick(0, 3000, 0.5f)) { Echo = 0.12f };

    /// <summary>
    /// The two Metal hits fall inside the 0.8 of the rising tone, the second higher and louder than
    /// the first.
    /// </summary>
    static readonly Cue plates = new Synth("metalon plates",
        new Tone(Saw) { Pitch = 70, PitchTo = 130, Length = 0.8f, Attack = 0.2f, Ring = 3, RingRatio = 2.3f, LowPass = 1900, Drive = 1, Fall = 0.7f,
            Volume = 0.7f },
            Metal(0.2f, 260, 0.3f, 0.4f), Metal(0.5f, 310, 0.3f, 0.5f)) { Echo = 0.16f };

    static readonly Cue heavyShot = new Synth("metalon shot", Metal(0, 300, 0.2f, 0.6f), Thump(0, 62, 0.24f), Air(0, 1800, 400, 0.24f, 0.5f)) { Echo = 0.14f };

    /// <summary>
    /// Each Air lasts 0.13 but the next begins after 0.1, so the nine overlap into one swelling
    /// rustle instead of separate puffs.
    /// </summary>
    static readonly Cue rustle =
        new Synth("leaf rustle", [.. Enumerable.Range(0, 9).Select(i => Air(i * 0.1f, 1800 + i * 260, 5200, 0.13f, 0.4f + i * 0.06f))]) { Echo = 0.08f };
    static readonly Cue leafStorm = new Synth("leaf storm", Air(0, 1200, 7600, 0.3f), Air(0.1f, 6400, 900, 0.5f, 0.8f), Thump(0, 60, 0.22f, 0.8f),
        Bell(0.02f, 1319, 0.3f, 0.2f)) { Echo = 0.18f };

    static readonly Cue spout =
        new Synth("whirl spout", new Tone(Noise) { Length = 1, LowPass = 500, LowPassTo = 2400, HighPass = 160, Resonance = 0.7f, Attack = 0.3f,
        Fall = 0.7f }, new Tone(Sine) { Pitch = 180, PitchTo = 420, Length = 1, Attack = 0.3f, Vibrato = 2, VibratoSpeed = 7, Fall = 0.8f, Volume = 0.4f })
            { Echo = 0.14f };

    /// <summary>
    /// Odd steps are lifted by 240, so the pitches hop 620, 900, 700, 980, 780, 1060. Each note
    /// lasts 0.07 of a 0.09 step, which leaves a small silence between them.
    /// </summary>
    static readonly Cue giggle = new Synth("goblin giggle", [.. Enumerable.Range(0, 6).Select(i => new Tone(Square) { Start = i * 0.09f,
        Pitch = 620 + i % 2 * 240 + i * 40, PitchTo = 520 + i * 50, Length = 0.07f, LowPass = 3600, Fall = 1.5f, Volume = 0.5f }),
        .. Enumerable.Range(0, 4).Select(i => Bell(0.1f + i * 0.11f, 2093 + i * 180, 0.2f, 0.2f))]) { Echo = 0.1f };
    /// <summary>
    /// The exponent i * 5 % 12 runs 0, 5, 10, 3, 8, 1 and on, meeting each value from 0 to 11 once,
    /// so the 12 bells leap about without repeating a pitch. The factor 1.122 is about a whole
    /// tone.
    /// </summary>
    static readonly Cue jackpot = new Synth("goblin jackpot",
        [new Tone(Noise) { Length = 0.4f, LowPass = 3600, LowPassTo = 200, Fall = 4.5f, Attack = 0.002f, Drive = 1 }, Thump(0, 60, 0.26f),
            .. Enumerable.Range(0, 12).Select(i => Bell(0.08f + i * 0.06f, 1047 * MathF.Pow(1.122f, i * 5 % 12), 0.4f, 0.3f))]) { Echo = 0.22f };

    static readonly Cue rival = new Synth("rival beeps", new Tone(Triangle) { Pitch = 660, Length = 0.08f, Fall = 1 },
        new Tone(Triangle) { Start = 0.12f, Pitch = 880, Length = 0.12f, Fall = 1.4f }) { Echo = 0.08f };

    /// <summary>Ticks for three seconds, faster and faster.</summary>
    static readonly Cue packFuse = new Synth("pack fuse", [.. Enumerable.Range(0, 16).Select(i => new Tone(Square) { Start = 2.9f * MathF.Sqrt(i / 16f),
        Pitch = 880 + i * 40, Length = 0.05f, LowPass = 4000, Fall = 2, Volume = 0.4f + i * 0.03f })]) { Echo = 0.06f };

    /// <summary>
    /// Five knocks drop from 700 to 340 between 0.05 and 0.21, and the Thump at 0.3 comes after the
    /// last, while the tone still falls.
    /// </summary>
    static readonly Cue insectDeath = new Synth("insect death",
        [new Tone(Saw) { Pitch = 1500, PitchTo = 300, Bend = 0.8f, Length = 0.4f, Vibrato = 4, VibratoSpeed = 40, LowPass = 4400, LowPassTo = 900, Fall = 2,
            Volume = 0.4f }, .. Enumerable.Range(0, 5).Select(i => Wood(0.05f + i * 0.04f, 700 - i * 90, 0.06f, 0.6f)), Thump(0.3f, 74, 0.18f, 0.7f)])
                { Echo = 0.12f };

    /// <summary>
    /// The Thump at 0.4 comes before the tone ends at 0.5 and the noise at 0.6, so the fall is
    /// heard under the fading hiss.
    /// </summary>
    static readonly Cue serpentDeath = new Synth("serpent death",
        new Tone(Noise) { Length = 0.6f, HighPass = 1800, LowPass = 8000, LowPassTo = 2200, Attack = 0.01f, Fall = 3, Volume = 0.7f },
            new Tone(Sine) { Pitch = 700, PitchTo = 120, Length = 0.5f, Vibrato = 1.5f, VibratoSpeed = 13, Fall = 2, Volume = 0.6f },
            Thump(0.4f, 70, 0.2f, 0.7f)) { Echo = 0.14f };
}
