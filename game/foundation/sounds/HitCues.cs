/*
 * Builds the sounds of hits, broken shields, explosions, wrecked robots and crates. Each cue is a
 * stack of layers, mixing tones written out here with those that the helpers of Tones make. The
 * three metal hits come from one recipe, Metallic, so a change there is heard in all three, while
 * the other cues are tuned one by one.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>What happens to those who are hit, and to the world around them.</summary>
static class HitCues
{
    static readonly Cue metal1 = Metallic("hit metal 1", 540);
    static readonly Cue metal2 = Metallic("hit metal 2", 610);
    static readonly Cue metal3 = Metallic("hit metal 3", 480);

    static readonly Cue critical = new Synth("hit critical",
        Metal(0, 760, 0.2f, 0.7f), Bell(0.01f, 1568, 0.3f, 0.45f), Tick(0, 2600), Thump(0, 80, 0.12f)) { Echo = 0.14f };

    static readonly Cue shield = new Synth("hit shield",
        new Tone(Sine) { Pitch = 880, PitchTo = 640, Length = 0.2f, Ring = 1.4f, RingRatio = 1.5f, Fall = 5 }, Air(0, 4000, 1200, 0.1f, 0.2f));

    /// <summary>
    /// The bells step down, 1865, 1397, 1108, while the saw slides from 980 to 110, so all the
    /// pitched layers fall together.
    /// </summary>
    static readonly Cue shieldBroken = new Synth("shield broken",
        new Tone(Saw) { Pitch = 980, PitchTo = 110, Bend = 0.6f, Length = 0.5f, LowPass = 3600, LowPassTo = 400, Spread = 20, Volume = 0.6f },
        Bell(0, 1865, 0.25f, 0.4f), Bell(0.05f, 1397, 0.3f, 0.4f), Bell(0.11f, 1108, 0.35f, 0.4f), Air(0, 6000, 600, 0.4f, 0.4f)) { Echo = 0.25f };

    /// <summary>
    /// The second noise starts 0.05 seconds late and runs for 0.7, so it ends at 0.75, inside the
    /// 1.1 seconds of the first. It adds body under a filter that starts much lower, at 900 instead
    /// of 3800.
    /// </summary>
    public static readonly Cue Explosion = new Synth("explosion",
        new Tone(Noise) { Length = 1.1f, LowPass = 3800, LowPassTo = 90, Fall = 4.5f, Attack = 0.003f, Drive = 2 },
        new Tone(Noise) { Start = 0.05f, Length = 0.7f, LowPass = 900, LowPassTo = 120, Fall = 3, Volume = 0.8f },
        Thump(0, 42, 0.55f, 0.75f)) { Echo = 0.25f };

    static readonly Cue smallExplosion = new Synth("explosion small",
        new Tone(Noise) { Length = 0.45f, LowPass = 4200, LowPassTo = 160, Fall = 5, Attack = 0.002f, Drive = 1.2f }, Thump(0, 58, 0.28f, 0.65f))
            { Echo = 0.15f };

    static readonly Cue robotDown = new Synth("robot destroyed",
        new Tone(Saw) { Pitch = 520, PitchTo = 60, Bend = 0.7f, Length = 0.42f, LowPass = 2400, LowPassTo = 250, Spread = 16, Volume = 0.55f },
        new Tone(Noise) { Length = 0.35f, LowPass = 3200, LowPassTo = 200, Volume = 0.7f, Attack = 0.002f },
        Metal(0.03f, 330, 0.2f, 0.4f), Thump(0, 62, 0.22f, 0.6f)) { Echo = 0.15f };

    static readonly Cue crate = new Synth("crate broken",
        Wood(0, 210, 0.12f), Wood(0.03f, 290, 0.1f, 0.7f), Wood(0.07f, 240, 0.12f, 0.5f),
        new Tone(Noise) { Length = 0.2f, LowPass = 2600, LowPassTo = 500, Volume = 0.6f, Attack = 0.002f }, Thump(0, 85, 0.12f));

    /// <summary>
    /// Only the metal and the thump follow the pitch, the thump at a fifth of it: 540 gives 108,
    /// 610 gives 122, 480 gives 96. The tick stays at 2200 and ties the variants together.
    /// </summary>
    static Synth Metallic(string name, float pitch) => new(name,
        Metal(0, pitch, 0.11f, 0.6f), Tick(0, 2200, 0.35f), Thump(0, pitch / 5, 0.06f, 0.45f)) { Echo = 0.05f };
}
