/*
 * Builds the cues for finds, coins, bots, quests and levels. Coin, Loot and Fanfare turn a few
 * pitches into whole groups of tones; the other cues list theirs directly. Loot returns a finished
 * Synth, whereas Fanfare returns only an array of tones, which its callers spread into a larger
 * list, each group with its own start.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>Everything that the player gets. The rarer the find, the longer and fuller it rings.</summary>
static class RewardCues
{
    static readonly Cue pickup = new Synth("pickup", Wood(0, 587, 0.1f), Bell(0.06f, 880, 0.3f, 0.7f)) { Echo = 0.12f };
    static readonly Cue coin1 = Coin("coin 1", 1);
    /// <summary>
    /// The factor 1.12 moves the bells from 988 and 1319 to about 1107 and 1477, with the same
    /// timing.
    /// </summary>
    static readonly Cue coin2 = Coin("coin 2", 1.12f);
    static readonly Cue coins = new Synth("coins", Bell(0, 988, 0.2f), Bell(0.05f, 1175, 0.2f, 0.9f), Bell(0.1f, 1047, 0.2f, 0.8f),
        Bell(0.16f, 1397, 0.45f, 0.9f)) { Echo = 0.15f };
    static readonly Cue gems = new Synth("gems", Bell(0, 1047, 0.4f), Bell(0.07f, 1319, 0.4f, 0.9f), Bell(0.14f, 1976, 0.7f, 0.7f)) { Echo = 0.35f };
    static readonly Cue experience = new Synth("experience", new Tone(Triangle) { Pitch = 523, PitchTo = 1047, Length = 0.2f, LowPass = 2600, Fall = 3 },
        Bell(0.1f, 1047, 0.3f, 0.5f)) { Echo = 0.15f };
    static readonly Cue energy = new Synth("energy", new Tone(Saw) { Pitch = 130, PitchTo = 520, Length = 0.35f, Attack = 0.1f, LowPass = 500, LowPassTo = 3200,
        Spread = 12, Fall = 2 }, Bell(0.25f, 1047, 0.4f, 0.4f)) { Echo = 0.2f };

    /// <summary>
    /// The count of pitches sets the size of a Loot cue. Two give bells of 0.78 seconds, a ground
    /// of 0.7 and an Echo of 0.2; the six of legendary give 1.34, 1.5 and 0.4. List the deepest
    /// first, since the ground is half the first pitch, and give at least one, since an empty list
    /// fails there.
    /// </summary>
    static readonly Cue common = Loot("loot common", 523, 659);
    static readonly Cue rare = Loot("loot rare", 523, 659, 784);
    static readonly Cue epic = Loot("loot epic", 523, 659, 784, 1047);
    static readonly Cue legendary = Loot("loot legendary", 392, 523, 659, 784, 988, 1175);

    static readonly Cue botLands = new Synth("bot lands", Thump(0, 110, 0.2f), Metal(0.01f, 420, 0.2f, 0.5f), Metal(0.09f, 560, 0.12f, 0.3f)) { Echo = 0.1f };
    /// <summary>
    /// The square root crowds the eleven strikes towards the end: they start at 0, 0.39, 0.55 and
    /// so on up to 1.24, the last gap being only about 0.06. Pitch climbs from 380 to 840 and
    /// volume from 0.25 to 0.75 meanwhile.
    /// </summary>
    static readonly Cue botRattles = new Synth("bot rattles",
        [.. Enumerable.Range(0, 11).Select(i => Metal(1.3f * MathF.Sqrt(i / 11f), 380 + 46 * i, 0.1f, 0.25f + 0.05f * i)), Air(0.3f, 300, 5200, 1.1f, 0.3f)])
            { Echo = 0.1f };
    static readonly Cue botBursts = new Synth("bot bursts", Thump(0, 70, 0.4f), Metal(0, 300, 0.3f, 0.6f), Air(0, 5200, 500, 0.6f, 0.5f),
        Bell(0.04f, 1047, 0.8f, 0.5f),
        Bell(0.1f, 1568, 0.9f, 0.4f)) { Echo = 0.3f };
    static readonly Cue splash = new Synth("loot splash", Air(0, 900, 4200, 0.3f, 0.7f), Bell(0.03f, 1319, 0.35f, 0.3f), Thump(0, 140, 0.12f, 0.4f))
        { Echo = 0.25f };

    /// <summary>
    /// The last two fanfares share the start 0.36 and the length 1.2, so the run ends in a held
    /// chord.
    /// </summary>
    static readonly Cue levelUp = new Synth("level up",
        [.. Fanfare(0, 523), .. Fanfare(0.11f, 659), .. Fanfare(0.22f, 784), .. Fanfare(0.36f, 1047, 1.2f), .. Fanfare(0.36f, 659, 1.2f),
            Air(0.2f, 800, 6000, 0.5f, 0.15f)]) { Echo = 0.35f };

    static readonly Cue questDone = new Synth("quest completed", [.. Fanfare(0, 587), .. Fanfare(0.14f, 880, 0.8f), Bell(0.3f, 1175, 0.8f, 0.5f)])
        { Echo = 0.3f };

    static readonly Cue comboStart = new Synth("combo start", Thump(0, 90, 0.16f, 0.6f), Wood(0, 523, 0.1f), Bell(0.07f, 784, 0.3f, 0.6f),
        Air(0, 900, 5200, 0.2f, 0.25f)) { Echo = 0.12f };
    static readonly Cue comboEnd = new Synth("combo end", Bell(0, 784, 0.25f, 0.7f), Bell(0.09f, 988, 0.3f, 0.7f), Bell(0.18f, 1568, 0.7f, 0.6f),
        Air(0, 600, 6000, 0.45f, 0.2f)) { Echo = 0.25f };

    static Synth Coin(string name, float pitch) => new(name, Bell(0, 988 * pitch, 0.14f), Bell(0.05f, 1319 * pitch, 0.32f, 0.9f)) { Echo = 0.1f };

    /// <summary>A chord that opens from the deepest note to the highest, over a warm ground.</summary>
    static Synth Loot(string name, params float[] pitches) => new(name,
        [
            .. pitches.Select((pitch, i) => Bell(i * 0.075f, pitch, 0.5f + 0.14f * pitches.Length, 0.9f)),
            new Tone(Triangle) { Pitch = pitches[0] / 2, Length = 0.3f + 0.2f * pitches.Length, Attack = 0.04f, Spread = 10, LowPass = 1400, Fall = 3,
                Volume = 0.5f },
            Air(0, 1200, 7000, 0.1f * pitches.Length, 0.1f),
        ]) { Echo = 0.1f + 0.05f * pitches.Length };

    /// <summary>
    /// The Saw lies an octave below the Bell, which outlasts it by 0.2 seconds. Hold is a fifth of
    /// the length, so 0.06 at the default 0.3 and 0.24 at 1.2.
    /// </summary>
    static Tone[] Fanfare(float start, float pitch, float length = 0.3f) =>
    [
        new(Saw) { Start = start, Pitch = pitch / 2, Length = length, Attack = 0.015f, Hold = length * 0.2f, LowPass = 2600, LowPassTo = 900, Spread = 10,
            Fall = 3, Volume = 0.5f },
        Bell(start, pitch, length + 0.2f, 0.6f),
    ];
}
