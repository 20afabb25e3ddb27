/*
 * Builds the sounds of enemies out of layered tones instead of recordings. Each cue is a Synth of
 * several parts, many of them starting at different moments, with an optional echo over the whole.
 * Bubble and Shriek hold the shapes that several cues share, so a change to either is heard in all
 * of those.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>The voices of enemies. What warns of an attack rises, what ends one falls.</summary>
static class EnemyCues
{
    /// <summary>
    /// Nine knocks, 0.075 apart: the last comes at 0.6, with 788 in place of 420 and 0.96 in place
    /// of 0.4, so the rattle climbs towards the attack.
    /// </summary>
    static readonly Cue crabRattle = new Synth("crab rattle", [.. Enumerable.Range(0, 9).Select(i => Wood(i * 0.075f, 420 + i * 46, 0.06f, 0.4f + i * 0.07f)),
        Air(0, 400, 2600, 0.75f, 0.2f)]) { Echo = 0.06f };

    static readonly Cue crabSnap = new Synth("crab snap",
        Wood(0, 260, 0.1f), Metal(0, 880, 0.08f, 0.5f), Tick(0, 2400, 0.8f), Thump(0, 70, 0.16f)) { Echo = 0.1f };

    /// <summary>
    /// Both tones climb about two octaves in two seconds, from 130 to 520 and from 196 to 780, and
    /// so stay roughly a fifth apart.
    /// </summary>
    static readonly Cue peaSwells = new Synth("pea swells",
        new Tone(Sine) { Pitch = 130, PitchTo = 520, Bend = 1.6f, Length = 2, Attack = 0.3f, Vibrato = 0.6f, VibratoSpeed = 14, Fall = 0.5f, Volume = 0.6f },
        new Tone(Triangle) { Pitch = 196, PitchTo = 780, Bend = 1.6f, Length = 2, Attack = 0.8f, LowPass = 1800, Fall = 0.5f, Volume = 0.3f }) { Echo = 0.08f };

    /// <summary>
    /// The turn of the swelling: the pitch drops from 880 to 160 within 0.18 seconds.
    /// </summary>
    static readonly Cue peaShot = new Synth("pea shot",
        new Tone(Sine) { Pitch = 880, PitchTo = 160, Bend = 0.4f, Length = 0.18f, Fall = 4 }, Thump(0, 85, 0.16f), Tick(0, 1600, 0.6f),
        Air(0, 2400, 500, 0.2f, 0.35f)) { Echo = 0.1f };

    static readonly Cue batShriek1 = Shriek("bat shriek 1", 1);
    static readonly Cue batShriek2 = Shriek("bat shriek 2", 1.16f);

    /// <summary>
    /// The crack and the thump wait until 0.1, so that the rush of air is heard before them.
    /// </summary>
    static readonly Cue whip = new Synth("whip",
        Air(0, 700, 7000, 0.14f, 0.8f), new Tone(Noise) { Start = 0.1f, Length = 0.09f, HighPass = 1800, LowPass = 9000, Attack = 0.001f, Fall = 6 },
        Thump(0.1f, 90, 0.1f, 0.6f)) { Echo = 0.14f };

    /// <summary>
    /// The second tone rises from 0.09 to 0.16, inside the falling first one, which lasts from 0.04
    /// to 0.18.
    /// </summary>
    static readonly Cue spit = new Synth("spit",
        Air(0, 1200, 4200, 0.1f, 0.7f), new Tone(Sine) { Start = 0.04f, Pitch = 460, PitchTo = 190, Length = 0.14f, Fall = 3 },
            new Tone(Sine) { Start = 0.09f, Pitch = 320, PitchTo = 610, Length = 0.07f, Fall = 2, Volume = 0.5f });

    /// <summary>
    /// The thump at 0.4 comes while the falling tone, 0.5 long, is dying away.
    /// </summary>
    static readonly Cue plantDeath = new Synth("plant death",
        new Tone(Triangle) { Pitch = 520, PitchTo = 90, Bend = 0.8f, Length = 0.5f, Vibrato = 2, VibratoSpeed = 11, LowPass = 2200, Fall = 2 },
        new Tone(Noise) { Length = 0.3f, LowPass = 2600, LowPassTo = 300, Attack = 0.002f, Volume = 0.6f }, Thump(0.4f, 60, 0.22f, 0.8f)) { Echo = 0.14f };

    static readonly Cue beastDeath = new Synth("beast death",
        new Tone(Saw) { Pitch = 980, PitchTo = 150, Bend = 0.7f, Length = 0.45f, Vibrato = 1.6f, VibratoSpeed = 17, LowPass = 3200, LowPassTo = 600,
            Spread = 14, Fall = 2.5f, Volume = 0.6f },
        Air(0, 3200, 500, 0.3f, 0.4f), Thump(0.42f, 66, 0.2f, 0.7f)) { Echo = 0.16f };

    /// <summary>
    /// Seven bubbles from 0 to 0.78. Each lasts 0.1 and the next follows after 0.13, which leaves a
    /// short gap between them; pitch climbs from 180 to 384.
    /// </summary>
    static readonly Cue gurgle = new Synth("splish gurgle", [.. Enumerable.Range(0, 7).Select(i => Bubble(i * 0.13f, 180 + i * 34, 0.5f + i * 0.07f))])
        { Echo = 0.1f };

    static readonly Cue splishHit = new Synth("splish hit", Bubble(0, 260, 1), Air(0, 3000, 800, 0.1f, 0.4f));

    /// <summary>
    /// The bubbles come at uneven moments and pitches, unlike the steady climb of the gurgle.
    /// </summary>
    static readonly Cue splishDeath = new Synth("splish death",
        new Tone(Noise) { Length = 0.5f, LowPass = 5200, LowPassTo = 300, Attack = 0.004f, Fall = 4 }, Bubble(0.06f, 150, 0.8f), Bubble(0.2f, 220, 0.6f),
            Bubble(0.31f, 190, 0.5f), Thump(0, 70, 0.2f, 0.7f)) { Echo = 0.14f };

    /// <summary>
    /// Rises to 2.4 times its pitch in a tenth of a second: 260 ends at 624.
    /// </summary>
    static Tone Bubble(float start, float pitch, float volume) =>
        new(Sine) { Start = start, Pitch = pitch, PitchTo = pitch * 2.4f, Length = 0.1f, Fall = 2, Volume = volume };

    /// <summary>
    /// Pitch scales both ends of the sweep and nothing else: 1.16 gives 1044 to 2668 in place of
    /// 900 to 2300, with the same length, vibrato and air.
    /// </summary>
    static Synth Shriek(string name, float pitch) => new(name,
        new Tone(Saw) { Pitch = 900 * pitch, PitchTo = 2300 * pitch, Bend = 0.7f, Length = 0.32f, Attack = 0.04f, Vibrato = 1.2f, VibratoSpeed = 26,
            LowPass = 5200,
            Spread = 12, Fall = 2, Volume = 0.5f },
        Air(0, 2000, 7000, 0.3f, 0.25f)) { Echo = 0.18f };
}
