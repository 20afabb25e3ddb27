/*
 * Builds the sounds of the hero's steps, rolls, wounds and healing from layered tones, some
 * written out here and some made by the helpers of Tones.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>What the hero does and suffers.</summary>
static class HeroCues
{
    static readonly Cue step1 = Step("footstep 1", 1);
    static readonly Cue step2 = Step("footstep 2", 1.12f);
    static readonly Cue step3 = Step("footstep 3", 0.92f);

    static readonly Cue roll = new Synth("roll", Air(0, 500, 2600, 0.2f), Air(0.14f, 2400, 400, 0.24f, 0.8f), Thump(0.3f, 70, 0.1f, 0.35f)) { Echo = 0.05f };

    static readonly Cue hurt = new Synth("hurt",
        new Tone(Triangle) { Pitch = 330, PitchTo = 165, Bend = 0.6f, Length = 0.2f, Spread = 22, LowPass = 1600 }, Thump(0, 75, 0.14f), Tick(0, 1500, 0.3f));

    /// <summary>
    /// Both tones last 1.3 seconds, so they end together. The saw starts an octave above the sine,
    /// 392 against 196, and falls three octaves to 49.
    /// </summary>
    static readonly Cue die = new Synth("die",
        new Tone(Saw) { Pitch = 392, PitchTo = 49, Bend = 1.2f, Length = 1.3f, LowPass = 2000, LowPassTo = 160, Spread = 14, Vibrato = 0.4f, VibratoSpeed = 9,
            Fall = 2, Hold = 0.3f },
        new Tone(Sine) { Pitch = 196, PitchTo = 40, Length = 1.3f, Fall = 2, Volume = 0.7f }, Thump(0, 50, 0.3f)) { Echo = 0.35f };

    static readonly Cue heartbeat = new Synth("heartbeat", Thump(0, 46, 0.2f), Thump(0.24f, 40, 0.24f, 0.75f), Air(0, 200, 90, 0.14f, 0.3f));

    static readonly Cue heal = new Synth("heal", Bell(0, 659, 0.4f), Bell(0.08f, 880, 0.5f, 0.8f), Air(0, 900, 4000, 0.35f, 0.2f)) { Echo = 0.3f };

    /// <summary>
    /// The factor moves the opening low-pass and the thump, not the closing low-pass of 300: 1.12
    /// gives 1064 and 73.92, 0.92 gives 874 and 60.72. Below about 0.32 the filter would open
    /// instead of close.
    /// </summary>
    static Synth Step(string name, float pitch) => new(name,
        new Tone(Noise) { Length = 0.08f, LowPass = 950 * pitch, LowPassTo = 300, HighPass = 90, Attack = 0.004f }, Thump(0, 66 * pitch, 0.06f, 0.3f))
            { Echo = 0.02f };
}
