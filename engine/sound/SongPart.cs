namespace Corvane.Engine;

/// <summary>
/// One instrument's part of a song. Its bars are divided by "|" and begin again when they are through; a bar is divided evenly among its signs:
/// a number is that tone of the bar's chord, "+" joins tones, "-" holds the note on, "." is a rest. "x" and "o" strike an instrument without a pitch, hard and
/// softly.
/// </summary>
public sealed class SongPart(Instrument instrument, string bars)
{
    internal Instrument Instrument => instrument;
    internal string[][] Bars { get; } = bars.Split('|').Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();

    public int Octave { get; init; } = 4;
    public float Volume { get; init; } = 1;

    /// <summary>From -1 at the left to 1 at the right.</summary>
    public float Side { get; init; }

    /// <summary>How far its notes stand apart: they take turns on both sides.</summary>
    public float Width { get; init; }

    /// <summary>The part joins in when the mix is at least this hot; see <see cref="SoundMood.Heat"/>.</summary>
    public float Heat { get; init; }
}
