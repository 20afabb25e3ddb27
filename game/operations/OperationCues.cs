/*
 * Builds each cue once, when the class is initialised, as a named Synth of layered tones, most
 * with an echo over the whole. Tones come from the shared helpers of Tones, from Tone objects
 * spelled out in place, or from the local helpers Rise, Stones and Beep, which work out runs of
 * similar tones by index. Those helpers read no field, so the cues can be reordered freely. Start
 * times count from the beginning of the cue, so moving one layer leaves the others where they are.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>What is heard in the rooms of operations: zones that are won, pillars that break, chests that fall, and cards that are turned.</summary>
static class OperationCues
{
    static readonly Cue zone = new Synth("zone won", Bell(0, 659, 0.5f), Bell(0.09f, 988, 0.6f, 0.9f), Bell(0.18f, 1319, 0.9f, 0.7f),
        Air(0, 800, 5200, 0.5f, 0.25f)) { Echo = 0.3f };

    /// <summary>
    /// The fifth and last bell of the run starts at 0.02 + 4 * 0.07 = 0.3, just when the saw comes
    /// in beneath it; another number of pitches would part the two.
    /// </summary>
    static readonly Cue area = new Synth("area won",
        [Thump(0, 52, 0.5f), .. Rise(0.02f, 392, 523, 659, 784, 1047),
            new Tone(Saw) { Start = 0.3f, Pitch = 262, Length = 1.2f, Attack = 0.03f, Hold = 0.3f, LowPass = 2400, LowPassTo = 700, Spread = 14, Fall = 2.4f,
            Volume = 0.5f }]) { Echo = 0.4f };

    /// <summary>
    /// The thump starts at 0.5, when the attack of the noise ends.
    /// </summary>
    static readonly Cue rises = new Synth("boss rises",
        new Tone(Noise) { Length = 2, LowPass = 200, LowPassTo = 4200, Attack = 0.5f, Fall = 1.6f },
        new Tone(Saw) { Pitch = 36, PitchTo = 92, Length = 1.8f, Attack = 0.6f, LowPass = 400, LowPassTo = 1400, Spread = 22, Fall = 1.4f, Drive = 1.4f },
        Thump(0.5f, 34, 1, 1.1f)) { Echo = 0.4f };

    static readonly Cue wakes = new Synth("pillar wakes",
        new Tone(Saw) { Pitch = 65, PitchTo = 196, Length = 1.1f, Attack = 0.3f, LowPass = 400, LowPassTo = 2800, Spread = 18, Fall = 1.8f, Volume = 0.7f },
        Bell(0.5f, 392, 1, 0.5f), Bell(0.6f, 587, 1.1f, 0.45f)) { Echo = 0.4f };
    /// <summary>
    /// The last of the nine stones starts at 0.1 + 0.64 + 0.04 = 0.78, within the 1.05 of both long
    /// tones.
    /// </summary>
    static readonly Cue trembles = new Synth("pillar trembles",
        [new Tone(Noise) { Length = 1.05f, LowPass = 200, LowPassTo = 1600, Attack = 0.9f, Fall = 0.6f },
        new Tone(Sine) { Pitch = 40, PitchTo = 160, Length = 1.05f, Attack = 0.7f, Vibrato = 1, VibratoSpeed = 17, Fall = 0.6f }, .. Stones(0.1f, 9)])
        { Echo = 0.2f };
    static readonly Cue breaks = new Synth("pillar breaks",
        [new Tone(Noise) { Length = 1.3f, LowPass = 5200, LowPassTo = 90, Fall = 4, Attack = 0.002f, Drive = 2 }, Thump(0, 32, 0.9f, 1.1f),
        .. Stones(0.05f, 12)]) { Echo = 0.4f };
    static readonly Cue falls = new Synth("chest falls",
        new Tone(Sine) { Pitch = 1760, PitchTo = 220, Length = 1, Attack = 0.05f, Fall = 0.5f, Volume = 0.5f }, Air(0, 4200, 500, 1, 0.7f)) { Echo = 0.2f };
    static readonly Cue lands = new Synth("chest lands", Thump(0, 38, 0.8f, 1.2f), Wood(0, 130, 0.3f), Metal(0.01f, 392, 0.5f, 0.6f),
        Metal(0.12f, 523, 0.4f, 0.4f), new Tone(Noise) { Length = 0.5f, LowPass = 2400, LowPassTo = 120, Fall = 5, Attack = 0.002f }) { Echo = 0.3f };
    static readonly Cue opens = new Synth("great chest",
        [Wood(0, 196, 0.3f), Metal(0.04f, 660, 0.3f, 0.5f), .. Rise(0.18f, 523, 659, 784, 1047, 1319, 1568), Air(0.1f, 900, 7000, 1.1f, 0.3f),
        new Tone(Triangle) { Start = 0.2f, Pitch = 262, Length = 1.8f, Attack = 0.1f, Spread = 12, LowPass = 1600, Fall = 2, Volume = 0.6f }]) { Echo = 0.5f };

    static readonly Cue orb = new Synth("buff experience", Bell(0, 1319, 0.12f, 0.8f), Bell(0.035f, 1760, 0.22f, 0.6f)) { Echo = 0.12f };
    static readonly Cue card = new Synth("card common", Air(0, 1200, 5200, 0.14f, 0.5f), Wood(0.05f, 392, 0.12f, 0.7f), Bell(0.08f, 784, 0.4f, 0.7f))
        { Echo = 0.2f };
    static readonly Cue epicCard = new Synth("card epic", Air(0, 1200, 6200, 0.2f, 0.5f), Thump(0.04f, 80, 0.2f, 0.6f), Bell(0.06f, 784, 0.5f, 0.8f),
        Bell(0.14f, 1175, 0.7f, 0.7f)) { Echo = 0.3f };
    /// <summary>
    /// Four bells, from 0.06 to 0.27, where the epic card has two.
    /// </summary>
    static readonly Cue legendaryCard =
        new Synth("card legendary", [Air(0, 1000, 7000, 0.3f, 0.5f), Thump(0.04f, 60, 0.3f, 0.8f), .. Rise(0.06f, 784, 988, 1175, 1568)]) { Echo = 0.45f };
    static readonly Cue taken = new Synth("card taken",
        [Thump(0, 70, 0.25f), .. Rise(0, 523, 784, 1047),
        new Tone(Saw) { Pitch = 131, PitchTo = 523, Length = 0.4f, Attack = 0.05f, LowPass = 700, LowPassTo = 4200, Spread = 16, Fall = 2, Volume = 0.4f }])
        { Echo = 0.3f };

    static readonly Cue starFlies =
        new Synth("star flies", Air(0, 900, 6000, 0.2f), new Tone(Sine) { Pitch = 523, PitchTo = 1568, Length = 0.2f, Fall = 1.4f, Volume = 0.4f });
    static readonly Cue starLands = new Synth("star lands", Thump(0, 90, 0.16f), Bell(0, 1047, 0.4f, 0.8f)) { Echo = 0.2f };
    static readonly Cue starShines = new Synth("star shines", Bell(0, 1568, 0.5f, 0.6f), Bell(0.05f, 2093, 0.7f, 0.4f)) { Echo = 0.4f };

    static readonly Cue beep1 = Beep("bot beep 1", 660, 880, 740), beep2 = Beep("bot beep 2", 880, 620, 990), beep3 = Beep("bot beep 3", 520, 780, 1040);

    /// <summary>
    /// The first argument is a time, the rest are pitches. Each bell starts 0.07 after the one
    /// before and gets a third argument larger by 0.12, so that six pitches end with 1.1.
    /// </summary>
    static Tone[] Rise(float start, params float[] pitches) => [.. pitches.Select((pitch, i) => Bell(start + i * 0.07f, pitch, 0.5f + i * 0.12f, 0.85f))];
    /// <summary>
    /// Scatters without chance, so a cue sounds alike each time. Starts are unevenly spaced: 0,
    /// 0.1, 0.2, 0.24. Pitches wrap within 140 to 329: 140, 187, 234, 281, 328, 185. The last
    /// argument shrinks by 0.035 a stone and would turn negative from the nineteenth on.
    /// </summary>
    static Tone[] Stones(float start, int count) =>
        [.. Enumerable.Range(0, count).Select(i => Wood(start + i * 0.08f + i % 3 * 0.02f, 140 + i * 47 % 190, 0.12f, 0.6f - i * 0.035f))];
    /// <summary>
    /// Tones of 0.08 start 0.09 apart, which keeps them separate. Each glides up by 12 percent, as
    /// from 660 to about 739.
    /// </summary>
    static Synth Beep(string name, params float[] pitches) =>
        new(name, [.. pitches.Select((pitch, i) => new Tone(Square) { Start = i * 0.09f, Pitch = pitch, PitchTo = pitch * 1.12f, Length = 0.08f,
            LowPass = 2400, Fall = 1.6f, Volume = 0.4f })]) { Echo = 0.12f };
}
