/*
 * Builds the cues for shots, reloads and the empty gun. Rifle, Pistol and Follower make variations
 * of one recipe from a pitch factor near 1, while the heavier guns have a single cue each. A shot
 * starts nearly all its layers at 0, so that they fuse into one bang. A reload instead spreads its
 * tones over time, and tones with an equal start form one mechanical step.
 */
using static Corvane.Engine.Waveform;
using static Tones;

/// <summary>Shots and what belongs to them. What is heard many times a second has several variations.</summary>
static class WeaponCues
{
    /// <summary>
    /// The factors lie on both sides of 1, so the variations differ without the gun as a whole
    /// sounding higher or lower.
    /// </summary>
    static readonly Cue rifle1 = Rifle("rifle shot 1", 1);
    static readonly Cue rifle2 = Rifle("rifle shot 2", 1.06f);
    static readonly Cue rifle3 = Rifle("rifle shot 3", 0.95f);
    static readonly Cue pistol1 = Pistol("pistol shot 1", 1);
    static readonly Cue pistol2 = Pistol("pistol shot 2", 1.07f);

    static readonly Cue shotgun = new Synth("shotgun shot",
        new Tone(Noise) { Length = 0.34f, LowPass = 5200, LowPassTo = 260, Fall = 5, Attack = 0.002f, Drive = 1.5f },
        new Tone(Saw) { Pitch = 420, PitchTo = 90, Bend = 0.4f, Length = 0.16f, LowPass = 2400, LowPassTo = 400, Spread = 25, Volume = 0.5f },
        Thump(0, 58, 0.26f, 0.6f)) { Echo = 0.16f };

    /// <summary>
    /// The noise lasts 0.7 seconds, twice the 0.34 of the shotgun, and outlives the Saw at 0.3 and
    /// the Thump at 0.4, which leaves it as the tail.
    /// </summary>
    static readonly Cue sniper = new Synth("sniper shot",
        new Tone(Noise) { Length = 0.7f, LowPass = 7500, LowPassTo = 200, Fall = 7, Attack = 0.001f, Drive = 1 },
        new Tone(Saw) { Pitch = 2100, PitchTo = 150, Bend = 0.35f, Length = 0.3f, LowPass = 6000, LowPassTo = 500, Spread = 12, Volume = 0.5f },
        Thump(0, 48, 0.4f, 0.6f)) { Echo = 0.35f };

    /// <summary>
    /// Sets no Echo, so that of Synth itself applies.
    /// </summary>
    static readonly Cue enemy = new Synth("enemy shot",
        new Tone(Triangle) { Pitch = 620, PitchTo = 210, Bend = 0.6f, Length = 0.2f, Spread = 18, LowPass = 2200 },
        Air(0, 2600, 500, 0.14f, 0.25f));

    static readonly Cue vehicle = new Synth("vehicle shot",
        new Tone(Saw) { Pitch = 640, PitchTo = 70, Bend = 0.4f, Length = 0.3f, LowPass = 3600, LowPassTo = 350, Spread = 20, Fall = 4 },
        new Tone(Noise) { Length = 0.26f, LowPass = 4800, LowPassTo = 300, Fall = 5, Attack = 0.002f, Drive = 1, Volume = 0.7f },
        Thump(0, 52, 0.3f, 0.8f)) { Echo = 0.16f };

    static readonly Cue follower1 = Follower("follower shot 1", 1);
    static readonly Cue follower2 = Follower("follower shot 2", 1.09f);

    /// <summary>
    /// Three steps: the opening at 0, the Air from 0.1 to 0.3, and the closing at 0.34, where
    /// Metal, Tick and Thump must keep the same start.
    /// </summary>
    static readonly Cue reload = new Synth("reload",
        Metal(0, 520, 0.08f, 0.5f), Tick(0, 1600, 0.5f),
        Air(0.1f, 800, 2400, 0.2f, 0.25f),
        Metal(0.34f, 390, 0.1f, 0.7f), Tick(0.34f, 1200, 0.6f), Thump(0.34f, 110, 0.07f, 0.4f)) { Echo = 0.05f };

    /// <summary>
    /// The same three steps as in reload, but closing at 0.26.
    /// </summary>
    static readonly Cue reloadPistol = new Synth("reload pistol",
        Tick(0, 1900, 0.45f), Metal(0, 640, 0.06f, 0.45f), Air(0.08f, 1000, 2800, 0.14f, 0.2f), Metal(0.26f, 500, 0.08f, 0.6f), Tick(0.26f, 1500, 0.55f),
            Thump(0.26f, 130, 0.05f, 0.3f)) { Echo = 0.04f };

    /// <summary>
    /// Tick and Wood come twice, at 0 and 0.18, the second Wood slightly higher at 205 so that it
    /// is no plain repeat. The action follows at 0.42 and 0.56.
    /// </summary>
    static readonly Cue reloadShotgun = new Synth("reload shotgun",
        Tick(0, 900, 0.4f), Wood(0, 190, 0.07f, 0.6f), Tick(0.18f, 900, 0.4f), Wood(0.18f, 205, 0.07f, 0.6f),
        Air(0.38f, 600, 1800, 0.1f, 0.4f), Metal(0.42f, 310, 0.09f, 0.7f), Metal(0.56f, 250, 0.12f, 0.8f), Tick(0.56f, 1100, 0.6f),
        Thump(0.56f, 90, 0.09f, 0.6f)) { Echo = 0.07f };

    /// <summary>
    /// One Air rises from 0.06 and the other falls from 0.46, ending at 0.6 exactly where the
    /// closing blow begins.
    /// </summary>
    static readonly Cue reloadSniper = new Synth("reload sniper",
        Metal(0, 700, 0.08f, 0.5f), Tick(0, 2200, 0.4f), Air(0.06f, 900, 3200, 0.16f, 0.3f), Metal(0.24f, 560, 0.1f, 0.5f),
        Air(0.46f, 3000, 900, 0.14f, 0.3f), Metal(0.6f, 430, 0.16f, 0.8f), Tick(0.6f, 1500, 0.6f), Thump(0.6f, 100, 0.08f, 0.5f)) { Echo = 0.1f };

    static readonly Cue empty = new Synth("weapon empty", Tick(0, 1800, 0.6f), Metal(0, 860, 0.05f, 0.35f)) { Echo = 0.02f };

    /// <summary>
    /// The factor reaches the Saw and the Thump, but the Tick stays at 2600. With 1.06 the Saw runs
    /// from 1219 to 201.4.
    /// </summary>
    static Synth Rifle(string name, float pitch) => new(name,
        new Tone(Saw) { Pitch = 1150 * pitch, PitchTo = 190 * pitch, Bend = 0.45f, Length = 0.13f, LowPass = 4600, LowPassTo = 700, Spread = 14, Fall = 4 },
        Tick(0, 2600, 0.5f),
        Thump(0, 78 * pitch, 0.1f, 0.6f)) { Echo = 0.08f };

    /// <summary>Small and bright, since it is heard all the time beside the hero's own gun.</summary>
    static Synth Follower(string name, float pitch) => new(name,
        new Tone(Triangle) { Pitch = 1700 * pitch, PitchTo = 520 * pitch, Bend = 0.5f, Length = 0.09f, LowPass = 4200, Spread = 10, Fall = 4 },
        Tick(0, 3200, 0.25f)) { Echo = 0.06f };

    /// <summary>
    /// Here too the Tick is fixed: 1.07 moves the Square to 1048.6 falling to 278.2, and the attack
    /// stays the same.
    /// </summary>
    static Synth Pistol(string name, float pitch) => new(name,
        new Tone(Square) { Pitch = 980 * pitch, PitchTo = 260 * pitch, Bend = 0.5f, Length = 0.1f, LowPass = 3000, LowPassTo = 700, Volume = 0.7f },
        Tick(0, 2200, 0.4f),
        Thump(0, 95 * pitch, 0.09f, 0.8f)) { Echo = 0.08f };
}
