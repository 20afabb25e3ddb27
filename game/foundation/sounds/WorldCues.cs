/*
 * Builds layered sound cues in code, each one Synth made from several tones, with echo or loop
 * length set on the whole. The static readonly fields are filled once, so a cue is described here
 * and not rebuilt for each use. One-shot cues give their tones a Length; the looped ones leave it
 * out and set LoopLength on the Synth.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>Doors, machines and dangers of the world.</summary>
static class WorldCues
{
    static readonly Cue portal = new Synth("portal",
        Air(0, 250, 3600, 0.9f, 0.5f),
        new Tone(Saw) { Pitch = 82, PitchTo = 330, Length = 1, Attack = 0.4f, LowPass = 400, LowPassTo = 2400, Spread = 20, Vibrato = 0.2f, Fall = 1.5f,
            Volume = 0.6f },
        Bell(0.7f, 880, 0.8f, 0.35f), Bell(0.78f, 1319, 0.9f, 0.3f)) { Echo = 0.4f };

    /// <summary>
    /// Loops, so no tone has a Length or a glide in pitch. The sine is at twice the triangle's
    /// pitch, 220 to 110, an octave above.
    /// </summary>
    static readonly Cue portalHum = new Synth("portal hum",
        new Tone(Triangle) { Pitch = 110, Spread = 16, LowPass = 700 }, new Tone(Sine) { Pitch = 220, Vibrato = 0.15f, VibratoSpeed = 1, Volume = 0.4f },
        new Tone(Noise) { LowPass = 900, HighPass = 300, Volume = 0.12f }) { LoopLength = 2 };

    /// <summary>
    /// The glide ends at 0.3, and the thump at 0.24 comes in just before that.
    /// </summary>
    static readonly Cue teleport = new Synth("teleport",
        new Tone(Sine) { Pitch = 300, PitchTo = 1900, Length = 0.3f, Ring = 1, RingRatio = 2, Attack = 0.04f, Fall = 2 }, Air(0, 800, 6500, 0.3f, 0.4f),
        Thump(0.24f, 65, 0.2f, 0.5f)) { Echo = 0.3f };

    static readonly Cue ability = new Synth("ability",
        new Tone(Saw) { Pitch = 165, PitchTo = 660, Bend = 0.6f, Length = 0.32f, Attack = 0.03f, LowPass = 900, LowPassTo = 4000, Spread = 18, Fall = 3 },
        Air(0, 600, 5000, 0.3f, 0.35f), Thump(0.02f, 60, 0.2f, 0.7f)) { Echo = 0.2f };

    static readonly Cue engine = new Synth("engine",
        new Tone(Saw) { Pitch = 55, Spread = 18, LowPass = 520, Resonance = 0.2f },
        new Tone(Square) { Pitch = 110, LowPass = 700, Volume = 0.3f, Vibrato = 0.1f, VibratoSpeed = 2 },
        new Tone(Noise) { LowPass = 600, HighPass = 120, Volume = 0.15f }) { LoopLength = 2, Echo = 0.02f };
}
