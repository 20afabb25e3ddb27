/*
 * Turns chord names and the signs of the parts into finished notes, each with a start in samples
 * and a volume for each side. Render reads the strikes of the parts, makes each distinct sound
 * once and then places the strikes. SongPlayback reads the resulting Notes, which are empty until
 * Prepare has run.
 */
using System.Globalization;

namespace Corvane.Engine;

/// <summary>Music composed from patterns: chords, a bar for each, and parts that play them. Parts join in and fall silent with the heat of the mix.</summary>
public sealed class Song(string name, float beatsPerMinute, string chords, params SongPart[] parts) : Cue(name)
{
    const int BeatsPerBar = 4;
    const float Soft = 0.55f;

    /// <summary>Music stands behind the effects.</summary>
    const float Level = 0.6f;

    readonly Chord[] bars = chords.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(chord => new Chord(chord)).ToArray();

    public override float Length => bars.Length * BarLength;

    internal IReadOnlyList<SongPart> Parts => parts;
    internal SongNote[] Notes { get; private set; } = [];

    float BarLength => BeatsPerBar * 60 / beatsPerMinute;

    internal override Playback Begin() => new SongPlayback(this);

    protected override void Render()
    {
        var strikes = Enumerable.Range(0, parts.Length).SelectMany(Read).ToArray();
        // Strikes with equal part, note and length share one array, so nobody may change it while
        // playing.
        var sounds = strikes.Select(strike => strike.Sound).Distinct().AsParallel().ToDictionary(sound => sound, Make);
        // Playback walks the notes with one rising index and relies on this order.
        Notes = strikes.Select(strike => Place(strike, sounds[strike.Sound])).OrderBy(note => note.Start).ToArray();
    }

    /// <summary>Reads the bars of a part.</summary>
    IEnumerable<Strike> Read(int part)
    {
        var count = 0;
        for (var bar = 0; bar < bars.Length; bar++)
        {
            var signs = parts[part].Bars[bar % parts[part].Bars.Length];
            var step = BarLength / signs.Length;
            for (var at = 0; at < signs.Length; at++)
            {
                if (signs[at] is "." or "-") continue;
                // Holds count only within their bar. At 120 beats a minute a bar lasts 2 seconds,
                // so among eight signs "1 - -" sounds for 3 steps of 0.25, or 0.75 seconds.
                var steps = 1 + signs.Skip(at + 1).TakeWhile(sign => sign == "-").Count();
                foreach (var sign in signs[at].Split('+'))
                {
                    var note = sign is "x" or "o" ? 0 : bars[bar].Note(int.Parse(sign, CultureInfo.InvariantCulture), parts[part].Octave);
                    // The count runs on through joined tones and across bars, so the tones of one
                    // chord also take turns between the sides.
                    yield return new Strike(new NoteSound(part, note, steps * step), bar * BarLength + at * step, sign == "o", count++ % 2 == 0);
                }
            }
        }
    }

    float[] Make(NoteSound sound) => parts[sound.Part].Instrument.Render(sound.Note, sound.Seconds);

    SongNote Place(Strike strike, float[] samples)
    {
        var part = parts[strike.Sound.Part];
        var side = part.Side + (strike.IsLeft ? -part.Width : part.Width);
        var volume = Level * part.Volume * (strike.IsSoft ? Soft : 1);
        // A side of -0.3 gives 1 on the left and 0.7 on the right; the nearer side is not raised
        // above the note's volume.
        return new SongNote((int)(strike.Start * Sound.Rate), strike.Sound.Part, samples, volume * MathF.Min(1, 1 - side), volume * MathF.Min(1, 1 + side));
    }

    /// <summary>A note that sounds the same wherever it stands in the song, and so is made once.</summary>
    readonly record struct NoteSound(int Part, int Note, float Seconds);

    readonly record struct Strike(NoteSound Sound, float Start, bool IsSoft, bool IsLeft);
}
