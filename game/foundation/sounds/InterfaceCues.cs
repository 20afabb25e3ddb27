/*
 * Builds the short sounds of buttons and screens, mostly from the helpers of Tones, with the error
 * tones written out here.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>What buttons and screens sound like.</summary>
static class InterfaceCues
{
    static readonly Cue tap = new Synth("ui tap", Wood(0, 620, 0.09f), Tick(0, 2400, 0.12f)) { Echo = 0.03f };
    static readonly Cue slide = new Synth("ui slide", Air(0, 900, 3800, 0.16f), Wood(0.05f, 740, 0.1f, 0.35f)) { Echo = 0.03f };
    static readonly Cue open = new Synth("ui open", Wood(0, 523, 0.16f), Wood(0.07f, 784, 0.24f), Air(0, 700, 4200, 0.24f, 0.2f)) { Echo = 0.12f };
    /// <summary>
    /// Mirrors the open cue: the wood goes from 784 to 523 instead of from 523 to 784, and the air
    /// sweeps down instead of up. Change the two together to keep them a pair.
    /// </summary>
    static readonly Cue close = new Synth("ui close", Wood(0, 784, 0.12f), Wood(0.06f, 523, 0.2f), Air(0, 3800, 600, 0.2f, 0.2f)) { Echo = 0.08f };

    static readonly Cue launch = new Synth("ui launch", Thump(0, 130, 0.26f), Wood(0, 392, 0.16f, 0.8f), Air(0.04f, 400, 5200, 0.5f, 0.5f),
        Bell(0.16f, 784, 0.5f, 0.4f)) { Echo = 0.14f };
    static readonly Cue pay = new Synth("ui pay", Wood(0, 620, 0.08f), Metal(0.04f, 2093, 0.12f, 0.5f), Metal(0.1f, 2637, 0.16f, 0.5f),
        Tick(0.1f, 3200, 0.15f)) { Echo = 0.05f };

    /// <summary>
    /// The lower second tone starts at 0.13 seconds, just before the first ends at 0.14, so the two
    /// join without a gap.
    /// </summary>
    static readonly Cue error = new Synth("ui error",
        new Tone(Triangle) { Pitch = 233, Length = 0.14f, Hold = 0.06f, LowPass = 1500, Spread = 8 },
        new Tone(Triangle) { Start = 0.13f, Pitch = 185, Length = 0.26f, Hold = 0.08f, LowPass = 1200, Spread = 8 });

    static readonly Cue swap = new Synth("ui swap", Wood(0, 587, 0.1f), Wood(0.08f, 698, 0.14f), Tick(0.08f, 2000, 0.1f)) { Echo = 0.05f };
}
