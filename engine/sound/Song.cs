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
        var notes = new List<SongNote>();
        for (var part = 0; part < parts.Length; part++) Write(part, notes);
        Notes = notes.OrderBy(note => note.Start).ToArray();
    }

    void Write(int part, List<SongNote> notes)
    {
        var made = new Dictionary<(int Note, int Steps), float[]>();
        var playing = parts[part];
        for (var bar = 0; bar < bars.Length; bar++)
        {
            var signs = playing.Bars[bar % playing.Bars.Length];
            var step = BarLength / signs.Length;
            for (var at = 0; at < signs.Length; at++)
            {
                if (signs[at] is "." or "-") continue;
                var steps = 1 + signs.Skip(at + 1).TakeWhile(sign => sign == "-").Count();
                foreach (var sign in signs[at].Split('+'))
                {
                    var isStruck = sign is "x" or "o";
                    var note = isStruck ? 0 : bars[bar].Note(int.Parse(sign), playing.Octave);
                    if (!made.TryGetValue((note, steps), out var samples)) made[(note, steps)] = samples = playing.Instrument.Render(note, steps * step);
                    var side = playing.Side + (notes.Count % 2 == 0 ? playing.Width : -playing.Width);
                    var volume = Level * playing.Volume * (sign == "o" ? Soft : 1);
                    var start = (int)((bar * BarLength + at * step) * Sound.Rate);
                    notes.Add(new SongNote(start, part, samples, volume * MathF.Min(1, 1 - side), volume * MathF.Min(1, 1 + side)));
                }
            }
        }
    }
}
