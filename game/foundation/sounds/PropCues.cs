/*
 * Builds the cues for things that are hit, broken or opened. Crates and stones are hit often and
 * so have two variations each, made by Knock and Stone from one recipe and a pitch factor. The
 * others are single recipes in which overlapping start times join the stages of the sound.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>Boxes, barrels, plants and stones under fire, and how they give in.</summary>
static class PropCues
{
    static readonly Cue crate1 = Knock("crate hit 1", 1);
    static readonly Cue crate2 = Knock("crate hit 2", 1.14f);

    static readonly Cue plantHit = new Synth("plant hit",
        new Tone(Noise) { Length = 0.12f, LowPass = 3800, LowPassTo = 900, HighPass = 500, Attack = 0.01f, Fall = 4 }, Wood(0, 180, 0.07f, 0.5f))
            { Echo = 0.04f };

    /// <summary>
    /// The Sine rises until 0.14, but the noise enters at 0.04 and the Thump at 0.05, so the burst
    /// cuts into the swelling.
    /// </summary>
    static readonly Cue plantBurst = new Synth("plant burst",
        new Tone(Sine) { Pitch = 130, PitchTo = 460, Bend = 1.4f, Length = 0.14f, Fall = 2 },
        new Tone(Noise) { Start = 0.04f, Length = 0.4f, LowPass = 3200, LowPassTo = 260, Fall = 4, Attack = 0.004f, Drive = 1 },
        Thump(0.05f, 60, 0.3f, 0.9f)) { Echo = 0.16f };

    /// <summary>
    /// The second Air starts at 0.12, before the first ends at 0.3, which leaves no gap between
    /// flare and fall.
    /// </summary>
    static readonly Cue fireBurst = new Synth("fire burst",
        Air(0, 400, 4200, 0.3f), Air(0.12f, 3600, 300, 0.8f, 0.9f), Thump(0.04f, 52, 0.35f, 0.9f), Tick(0.3f, 2600, 0.3f), Tick(0.42f, 3100, 0.22f))
            { Echo = 0.18f };

    static readonly Cue chestOpen = new Synth("chest open",
        Metal(0, 420, 0.1f, 0.6f), Tick(0, 1600, 0.5f), Air(0.04f, 500, 3200, 0.3f, 0.3f), Thump(0.2f, 90, 0.14f, 0.6f),
        Bell(0.16f, 659, 0.4f, 0.6f), Bell(0.24f, 831, 0.4f, 0.6f), Bell(0.32f, 988, 0.5f, 0.6f), Bell(0.42f, 1319, 0.9f, 0.7f)) { Echo = 0.3f };

    static readonly Cue stone1 = Stone("stone hit 1", 1);
    static readonly Cue stone2 = Stone("stone hit 2", 1.12f);

    static readonly Cue stoneBroken = new Synth("stone broken",
        new Tone(Noise) { Length = 0.3f, LowPass = 2800, LowPassTo = 200, Fall = 4, Attack = 0.002f, Drive = 1 }, Thump(0, 70, 0.2f, 0.9f),
        Tick(0.09f, 1500, 0.5f), Tick(0.16f, 1900, 0.4f), Tick(0.26f, 1700, 0.3f), Bell(0.06f, 1568, 0.5f, 0.5f), Bell(0.14f, 2093, 0.6f, 0.4f))
            { Echo = 0.2f };

    /// <summary>
    /// The factor scales pitches and leaves times alone: 1.14 lifts the Wood from 230 to 262.2 with
    /// the same length.
    /// </summary>
    static Synth Knock(string name, float pitch) =>
        new(name, Wood(0, 230 * pitch, 0.1f), Tick(0, 1600 * pitch, 0.45f), Thump(0, 95 * pitch, 0.07f, 0.5f)) { Echo = 0.04f };

    /// <summary>
    /// With 1.12 the Metal goes from 880 to 985.6.
    /// </summary>
    static Synth Stone(string name, float pitch) =>
        new(name, Tick(0, 1300 * pitch, 0.7f), Metal(0, 880 * pitch, 0.09f, 0.35f), Thump(0, 100 * pitch, 0.07f, 0.7f)) { Echo = 0.06f };
}
