/*
 * Composes the songs of the game, each from a list of sixteen chords and a set of parts with a
 * pattern of their own. The upright bar splits a pattern into groups, and the patterns here have
 * one, two, four or eight of them, counts that divide sixteen evenly; keep to that when adding a
 * part. Parts that play notes set an Octave, with the bass in 2, while the drums, hats and shaker
 * leave it out. A part without a Heat does not depend on the mood, so those alone must carry the
 * song.
 */
using static Instruments;

/// <summary>The music of the game. Parts with a heat join in when the mood of the mix asks for it.</summary>
static class Music
{
    /// <summary>
    /// The kick has a Heat of 0.3 and the pluck one of 0.5, with the 0.4 of SoundMoods.Default
    /// between them. Changing either number or that mood shifts which parts belong to the calm
    /// state.
    /// </summary>
    static readonly Cue hub = new Song("music hub", 84, "Dmaj7 Bm7 Gmaj7 Asus4 Dmaj7 F#m7 Gmaj7 A Bm7 F#m7 Gmaj7 Dmaj7 Em7 Gmaj7 Asus4 A",
        new SongPart(Pad, "1+2+3 - - -") { Octave = 4, Volume = 0.34f, Width = 0.35f },
        new SongPart(Bass, "1 - - - - - . 1 | 1 - - - - . 3 -") { Octave = 2, Volume = 0.36f },
        new SongPart(Piano, ". 3 . 5 . 6 . 5 | . 3 . 5 . 4 . .") { Octave = 4, Volume = 0.42f, Width = 0.3f },
        new SongPart(Bells, "5 - - . 6 - - - | . . . . . . . . | 7 - - . 6 - 5 - | 4 - - - . . . . | . . . . 5 - 6 - | 5 - - - - . . . | . . 6 - 7 - 8 - | 7 - - - . . . .") { Octave = 4, Volume = 0.44f, Side = 0.15f },
        new SongPart(Shaker, "o . x . o . x o") { Volume = 0.16f, Side = -0.3f },
        new SongPart(Kick, "x . . . . . o . | x . . . . o . .") { Volume = 0.3f, Heat = 0.3f },
        new SongPart(Pluck, "1 3 5 3 6 5 3 5") { Octave = 5, Volume = 0.16f, Width = 0.5f, Heat = 0.5f }) { Echo = 0.22f };

    /// <summary>
    /// The snare and piano at 0.5 lie below the 0.6 of SoundMoods.Operation and the lead at 0.8
    /// above it.
    /// </summary>
    static readonly Cue operation = new Song("music operation", 112, "Am Am F G Am Am F Em Am C F G Dm F Em Em",
        new SongPart(Pad, "1+2+3 - - -") { Octave = 4, Volume = 0.2f, Width = 0.4f },
        new SongPart(Bass, "1 1 . 1 1 . 1 1 | 1 1 . 1 1 . 4 3") { Octave = 2, Volume = 0.34f },
        new SongPart(Pluck, "1 3 5 4 3 5 4 2 1 3 5 4 6 5 4 3") { Octave = 4, Volume = 0.36f, Width = 0.45f },
        new SongPart(Kick, "x . x . x . x . | x . x . x . x o") { Volume = 0.5f },
        new SongPart(Snare, ". x . x") { Volume = 0.42f, Heat = 0.5f },
        new SongPart(Hat, ". o x o . o x o . o x o . o x x") { Volume = 0.28f, Side = 0.25f },
        new SongPart(Piano, "5 - . 4 - . 3 - | . . . . . . . . | 5 - . 6 - . 7 - | 6 - - - . . . .") { Octave = 4, Volume = 0.4f, Side = -0.2f, Heat = 0.5f },
        new SongPart(Lead, ". . . . . . . . | 3 - - 4 5 - - - | . . . . . . . . | 6 - 5 - 4 - 3 -") { Octave = 4, Volume = 0.24f, Heat = 0.8f })
            { Echo = 0.16f };

    /// <summary>
    /// Snare, brass and second melody share the Heat 0.7, so they belong to one step of intensity.
    /// </summary>
    static readonly Cue boss = new Song("music boss", 132, "Dm Dm A# A Dm Dm Gm A Dm F A# C Gm Dm A A",
        new SongPart(Bass, "1 1 4 1 1 4 1 3 1 1 4 1 1 4 3 2") { Octave = 2, Volume = 0.4f },
        new SongPart(Kick, "x . . x . . x . | x . . x . x x .") { Volume = 0.52f },
        new SongPart(Pad, "1+2+3 - - -") { Octave = 4, Volume = 0.2f, Width = 0.4f },
        new SongPart(Drum, ". . o . x . o x | . . o . x o x x") { Volume = 0.36f, Side = -0.2f },
        new SongPart(Snare, ". . x . . . x . | . . x . . . x o") { Volume = 0.46f, Heat = 0.7f },
        new SongPart(Hat, "x o o x o o x o") { Volume = 0.3f, Side = 0.3f },
        new SongPart(Brass, "1+3 - . 1+3 . . . . | . . . . . . 3+5 . | 1+3 - . 1+3 . . . . | 1+3 - - - 2+4 - - -")
            { Octave = 4, Volume = 0.3f, Width = 0.2f, Heat = 0.7f },
        new SongPart(Pluck, "4 5 6 5 4 5 6 7 6 5 4 5 6 5 4 3") { Octave = 4, Volume = 0.3f, Width = 0.5f, Heat = 0.7f }) { Echo = 0.16f };

    /// <summary>
    /// The last group of the snare has eight steps where its other three have four, which makes the
    /// fill at the end; groups of one pattern need not be equally long.
    /// </summary>
    static readonly Cue super = new Song("music super", 144, "Em C G D Em C Am B Em G C D C D Em Em",
        new SongPart(Bass, "1 4 1 4 1 4 1 4") { Octave = 2, Volume = 0.38f },
        new SongPart(Kick, "x . x . x . x .") { Volume = 0.5f },
        new SongPart(Snare, ". x . x | . x . x | . x . x | . x o x x x x x") { Volume = 0.42f },
        new SongPart(Hat, ". x . x . x . x") { Volume = 0.34f, Side = 0.25f },
        new SongPart(Pad, "1+2+3 - - -") { Octave = 4, Volume = 0.18f, Width = 0.4f },
        new SongPart(Pluck, "1 2 3 4 5 4 3 2 1 2 3 4 5 6 5 4") { Octave = 4, Volume = 0.3f, Width = 0.5f },
        new SongPart(Lead, "3 - - 4 - 5 - - | 6 - 5 - 4 - - . | 5 - - 4 - 3 - - | 4 - 5 - 6 - - .") { Octave = 4, Volume = 0.3f, Heat = 0.5f })
            { Echo = 0.16f };
}
