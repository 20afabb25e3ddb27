/*
 * Builds the cues for handling items, each a Synth put together once, when the static fields are
 * initialised, from tones laid over one another. The first number given to a Tones helper is its
 * start in seconds, so a tone's place in the argument list does not tell when it sounds: unequip
 * lists a Thump at 0.02 after an Air at 0.03. Echo is set last, per cue.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>What is done with items.</summary>
static class ItemCues
{
    /// <summary>
    /// The Air ends at 0.09, just as the Bell begins. Metal, Tick and Thump share the start 0.06 to
    /// land as one blow, so move them together.
    /// </summary>
    static readonly Cue equip = new Synth("equip",
        Air(0, 700, 2600, 0.09f, 0.35f), Metal(0.06f, 560, 0.12f, 0.6f), Tick(0.06f, 1900, 0.5f), Thump(0.06f, 92, 0.09f, 0.6f),
        Bell(0.09f, 1175, 0.22f, 0.25f)) { Echo = 0.08f };

    static readonly Cue unequip = new Synth("unequip",
        Tick(0, 1500, 0.5f), Metal(0, 420, 0.1f, 0.55f), Air(0.03f, 2400, 600, 0.14f, 0.4f), Thump(0.02f, 80, 0.08f, 0.4f)) { Echo = 0.05f };

    /// <summary>Two become one: they come together, and what is left rings.</summary>
    static readonly Cue fuse = new Synth("fuse",
        new Tone(Saw) { Pitch = 110, PitchTo = 440, Length = 0.5f, Attack = 0.25f, LowPass = 500, LowPassTo = 3400, Spread = 22, Fall = 2, Volume = 0.6f },
        Air(0, 400, 5200, 0.5f, 0.4f), Thump(0.46f, 58, 0.3f, 0.9f), Metal(0.46f, 640, 0.2f, 0.4f),
        Bell(0.48f, 880, 0.6f, 0.6f), Bell(0.52f, 1319, 0.8f, 0.5f), Bell(0.6f, 1760, 0.9f, 0.35f)) { Echo = 0.35f };

    /// <summary>
    /// Four bells climb from 784 to 1568, an octave, and the last rings longest.
    /// </summary>
    static readonly Cue identified = new Synth("identified",
        Bell(0, 784, 0.25f, 0.5f), Bell(0.06f, 988, 0.25f, 0.5f), Bell(0.12f, 1319, 0.3f, 0.5f), Bell(0.2f, 1568, 0.8f, 0.7f), Air(0, 1200, 7000, 0.4f, 0.25f))
            { Echo = 0.35f };

    static readonly Cue hammer = new Synth("hammer", Thump(0, 96, 0.1f, 0.8f), Metal(0, 690, 0.2f, 0.6f), Tick(0, 2300, 0.5f), Bell(0, 1480, 0.18f, 0.2f))
        { Echo = 0.12f };

    /// <summary>
    /// The second bell enters at 0.2, while the Saw is still climbing until 0.3.
    /// </summary>
    static readonly Cue boost = new Synth("status quickened",
        new Tone(Saw) { Pitch = 220, PitchTo = 880, Length = 0.3f, Attack = 0.04f, LowPass = 900, LowPassTo = 4200, Spread = 14, Fall = 2.5f, Volume = 0.6f },
        Bell(0.12f, 988, 0.3f, 0.5f), Bell(0.2f, 1480, 0.5f, 0.45f), Air(0, 800, 5200, 0.3f, 0.3f)) { Echo = 0.2f };

    static readonly Cue shieldUp = new Synth("shield charged",
        new Tone(Sine) { Pitch = 440, PitchTo = 880, Length = 0.4f, Attack = 0.06f, Ring = 1.2f, RingRatio = 1.5f, Fall = 3 }, Air(0, 900, 4200, 0.3f, 0.25f),
            Bell(0.16f, 1175, 0.5f, 0.4f)) { Echo = 0.25f };
}
