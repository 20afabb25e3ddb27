/*
 * Builds the sounds of bosses out of synthesised tones: each cue is a Synth that lays several
 * tones over one another, and Start says when a tone comes in. Growl, Stones and Chitter work out
 * the tones that recur; the rest are written in place or come from the static imports. The cues
 * are static fields, so each is made once and shared from then on. None is built from another, so
 * they can stand in any order. BossEffects.Wreck plays Fall.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>The voices of bosses, and what their blows sound like. All of it is large: low, long, and with the room around it.</summary>
static class BossCues
{
    /// <summary>One is gone for good.</summary>
    public static readonly Cue Fall = new Synth("boss fall",
        new Tone(Noise) { Length = 2.2f, LowPass = 4200, LowPassTo = 60, Fall = 3.6f, Attack = 0.003f, Drive = 2 },
        new Tone(Noise) { Start = 0.25f, Length = 1.6f, LowPass = 900, LowPassTo = 80, Fall = 2.4f, Volume = 0.8f },
        new Tone(Saw) { Pitch = 220, PitchTo = 28, Bend = 0.6f, Length = 1.6f, LowPass = 900, LowPassTo = 90, Spread = 22, Fall = 2, Volume = 0.6f },
        Thump(0, 32, 1, 1), Bell(0.1f, 392, 1.6f, 0.2f), Bell(0.2f, 587, 1.8f, 0.16f)) { Echo = 0.4f };

    /// <summary>
    /// The stones begin at 0.1, when the growl is under way, and the seventh at 0.1 + 6 * 0.07 =
    /// 0.52, so the growl has the end, up to 1.5, to itself.
    /// </summary>
    static readonly Cue golemRoar = new Synth("golem roar",
        [Growl(0, 70, 46, 1.5f, 700, 9), new Tone(Noise) { Length = 1.5f, LowPass = 500, LowPassTo = 140, Attack = 0.2f, Fall = 1.6f, Volume = 0.7f },
            .. Stones(0.1f, 7)]) { Echo = 0.3f };

    /// <summary>
    /// Both tones swell slowly, with an Attack of 0.7 and 0.5 where the slam has 0.002, and the
    /// filter opens from 160 to 520 instead of closing, so it builds up without a blow.
    /// </summary>
    static readonly Cue rumble = new Synth("golem rumble",
        new Tone(Noise) { Length = 1.3f, LowPass = 160, LowPassTo = 520, Attack = 0.7f, Fall = 0.8f },
            new Tone(Sine) { Pitch = 38, PitchTo = 52, Length = 1.3f, Attack = 0.5f, Fall = 0.8f, Vibrato = 1, VibratoSpeed = 13 }) { Echo = 0.2f };

    static readonly Cue slam = new Synth("golem slam",
        [new Tone(Noise) { Length = 0.9f, LowPass = 3000, LowPassTo = 80, Fall = 4.5f, Attack = 0.002f, Drive = 2 }, Thump(0, 36, 0.6f, 1),
            .. Stones(0.05f, 6)]) { Echo = 0.3f };

    static readonly Cue stoneBlow = new Synth("stone blow", [Thump(0, 52, 0.3f), Tick(0, 1400, 0.8f), .. Stones(0, 4)]) { Echo = 0.2f };

    /// <summary>
    /// The second growl starts about an octave below the first and 0.05 later. It ends at 1.75, the
    /// first at 1.6, so the roar dies away on the deep voice.
    /// </summary>
    static readonly Cue dragonRoar = new Synth("dragon roar",
        Growl(0, 240, 90, 1.6f, 2600, 23), Growl(0.05f, 122, 62, 1.7f, 1200, 17), Air(0, 900, 3800, 1.5f, 0.5f)) { Echo = 0.35f };

    /// <summary>
    /// One rush of air rises until 0.3 and the other falls from 0.14 on. They overlap, so there is
    /// no gap between the rise and the fall.
    /// </summary>
    static readonly Cue dragonFire = new Synth("dragon fire", Air(0, 400, 3600, 0.3f), Air(0.14f, 3000, 400, 0.7f, 0.8f), Thump(0.05f, 60, 0.3f, 0.8f))
        { Echo = 0.2f };

    static readonly Cue whirlwind = new Synth("whirlwind",
        new Tone(Noise) { Length = 1.4f, LowPass = 900, LowPassTo = 4200, HighPass = 260, Resonance = 0.5f, Attack = 0.1f, Fall = 2 },
            new Tone(Noise) { Length = 1.2f, LowPass = 400, Fall = 3, Volume = 0.8f, Attack = 0.01f }, Thump(0, 46, 0.4f, 0.8f)) { Echo = 0.25f };

    /// <summary>
    /// Each bell is 12 percent higher than the last, and i % 5 brings them back down after the
    /// fifth: 880, 986, 1104, 1236, 1385, then 880 again.
    /// </summary>
    static readonly Cue iceRoar = new Synth("ice roar",
        [Growl(0, 150, 320, 1.4f, 2400, 31), .. Enumerable.Range(0, 8).Select(i => Bell(i * 0.12f, 880 * MathF.Pow(1.12f, i % 5), 0.8f, 0.35f))])
            { Echo = 0.45f };

    /// <summary>
    /// Eight strokes, 0.035 apart, rise from 700 to 700 + 7 * 130 = 1610. The ice quake in
    /// BossZones has eight rows of spikes, 0.03 apart, so sound and sight keep nearly the same
    /// pace.
    /// </summary>
    static readonly Cue iceSpikes = new Synth("ice spikes",
        [.. Enumerable.Range(0, 8).Select(i => Metal(i * 0.035f, 700 + i * 130, 0.2f, 0.5f)),
            new Tone(Noise) { Length = 0.5f, HighPass = 1800, LowPass = 9000, LowPassTo = 3000, Fall = 4, Attack = 0.003f, Volume = 0.7f },
            Thump(0, 60, 0.25f, 0.8f)]) { Echo = 0.3f };

    static readonly Cue bladeSwing = new Synth("ice blade", Air(0, 900, 8000, 0.18f), Bell(0.1f, 2349, 0.5f, 0.4f), Thump(0.08f, 80, 0.14f, 0.6f))
        { Echo = 0.25f };

    /// <summary>A voice from inside the head.</summary>
    static readonly Cue mindRoar = new Synth("mind roar",
        new Tone(Sine) { Pitch = 220, PitchTo = 660, Bend = 1.4f, Length = 1.5f, Attack = 0.2f, Vibrato = 0.7f, VibratoSpeed = 7, Spread = 26, Fall = 1 },
        new Tone(Sine) { Pitch = 233, PitchTo = 622, Bend = 1.4f, Length = 1.5f, Attack = 0.3f, Vibrato = 0.9f, VibratoSpeed = 6, Fall = 1, Volume = 0.7f },
        new Tone(Triangle) { Pitch = 55, Length = 1.5f, Attack = 0.1f, Fall = 1.4f, Volume = 0.7f }) { Echo = 0.5f };

    static readonly Cue mindUp =
        new Synth("mind up", new Tone(Sine) { Pitch = 330, PitchTo = 1760, Length = 0.6f, Vibrato = 0.6f, VibratoSpeed = 12, Fall = 1.6f },
        Air(0, 600, 6000, 0.6f, 0.5f)) { Echo = 0.35f };
    /// <summary>
    /// Sets out from the 1760 at which the way up ends, and the thump at 0.45 comes just before the
    /// tone is over at 0.5.
    /// </summary>
    static readonly Cue mindDown =
        new Synth("mind down", new Tone(Sine) { Pitch = 1760, PitchTo = 220, Length = 0.5f, Vibrato = 0.6f, VibratoSpeed = 12, Fall = 1.6f },
        Air(0, 6000, 500, 0.5f, 0.5f), Thump(0.45f, 60, 0.25f)) { Echo = 0.35f };
    static readonly Cue mindStrike =
        new Synth("mind strike", new Tone(Saw) { Pitch = 1500, PitchTo = 90, Bend = 0.4f, Length = 0.35f, LowPass = 5000, LowPassTo = 600,
        Spread = 20, Volume = 0.6f }, Bell(0, 1047, 0.5f, 0.4f), Thump(0, 58, 0.25f)) { Echo = 0.35f };
    static readonly Cue deflect = new Synth("mind deflect", Bell(0, 1568, 0.3f, 0.6f), Bell(0.02f, 2217, 0.25f, 0.4f), Tick(0, 3200, 0.4f)) { Echo = 0.2f };

    static readonly Cue roachRoar = new Synth("roach roar",
        [new Tone(Saw) { Pitch = 1300, PitchTo = 620, Length = 1.2f, Vibrato = 5, VibratoSpeed = 38, LowPass = 5200, Spread = 30, Fall = 1.4f, Volume = 0.5f },
            .. Chitter(0, 16, 700)]) { Echo = 0.3f };

    /// <summary>
    /// The two sines start at 0.1 and 0.2 and last 0.16 each, so the second, lower one sets in 0.06
    /// before the first is done.
    /// </summary>
    static readonly Cue roachSpit = new Synth("roach spit", [Air(0, 700, 3000, 0.16f),
        new Tone(Sine) { Start = 0.1f, Pitch = 240, PitchTo = 620, Length = 0.16f, Fall = 2 },
        new Tone(Sine) { Start = 0.2f, Pitch = 200, PitchTo = 540, Length = 0.16f, Fall = 2, Volume = 0.7f }, .. Chitter(0.2f, 6, 1100)]) { Echo = 0.15f };
    static readonly Cue rattle = new Synth("roach rattle", Chitter(0, 14, 520)) { Echo = 0.15f };

    /// <summary>
    /// The triangle runs from 116 to 184, twice the growl's 58 to 92, and for the same 1.7: it
    /// stays an octave above. Change the two together, or they drift apart.
    /// </summary>
    static readonly Cue deepRoar = new Synth("deep roar",
        Growl(0, 58, 92, 1.7f, 900, 6),
        new Tone(Triangle) { Pitch = 116, PitchTo = 184, Length = 1.7f, Attack = 0.3f, Vibrato = 0.8f, VibratoSpeed = 5, LowPass = 1400,
            Spread = 14, Fall = 1, Volume = 0.8f }, Air(0, 300, 1800, 1.4f, 0.5f)) { Echo = 0.5f };

    static readonly Cue arm = new Synth("tentacle arm",
        new Tone(Noise) { Length = 0.5f, LowPass = 2600, LowPassTo = 200, Fall = 4, Attack = 0.004f },
            new Tone(Sine) { Pitch = 90, PitchTo = 260, Length = 0.3f, Fall = 2 }, Thump(0, 48, 0.3f)) { Echo = 0.25f };

    static readonly Cue beam =
        new Synth("boss beam", new Tone(Saw) { Pitch = 90, PitchTo = 440, Bend = 2, Length = 1, Attack = 0.6f, LowPass = 500, LowPassTo = 5200,
        Spread = 24, Fall = 0.6f, Volume = 0.6f }, new Tone(Sine) { Pitch = 440, PitchTo = 1760, Length = 1, Attack = 0.7f, Fall = 0.5f, Volume = 0.4f })
            { Echo = 0.25f };

    /// <summary>
    /// The filter closes to half of edge on the way, so a growl of 700 ends at 350 and grows duller
    /// as it fades. Tremble is only the speed of the vibrato; its depth is the same for all growls.
    /// </summary>
    static Tone Growl(float start, float pitch, float to, float length, float edge, float tremble) =>
        new(Saw) { Start = start, Pitch = pitch, PitchTo = to, Length = length, Attack = 0.12f, Vibrato = 2.2f, VibratoSpeed = tremble, LowPass = edge,
            LowPassTo = edge * 0.5f, Spread = 24, Drive = 2.4f, Fall = 1.3f };

    /// <summary>
    /// The i % 3 shifts the knocks so that they fall unevenly, at 0, 0.09, 0.18 and 0.21, and the
    /// remainder of 170 scatters their pitch: 150, 203, 256, 309, then 192. Each is 0.05 quieter
    /// than the last, which leaves nothing at the thirteenth, so keep count at 12 or below.
    /// </summary>
    static Tone[] Stones(float start, int count) =>
        [.. Enumerable.Range(0, count).Select(i => Wood(start + i * 0.07f + i % 3 * 0.02f, 150 + i * 53 % 170, 0.12f, 0.6f - i * 0.05f))];
    /// <summary>
    /// Clicks of 0.045 every 0.05 stay apart from each other. Their pitch goes round in threes:
    /// from 700 it is 700, 826, 952, and 700 again.
    /// </summary>
    static Tone[] Chitter(float start, int count, float pitch) =>
        [.. Enumerable.Range(0, count).Select(i => Wood(start + i * 0.05f, pitch * (1 + i % 3 * 0.18f), 0.045f, 0.5f))];
}
